/*
 * Extends the chest opening panel with a loot box ID and a hook after each base step. Initialize
 * stores the ID, lets the base class set up the chests, then calls the hook, which therefore finds
 * the panel prepared.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel that shows what was drawn from the challenge's loot box. The player keeps it or draws again.</summary>
public class UIChallengeGachaOpeningView : UIChestOpeningView
{
    public UICostButton? rerollButton, buyButton;
    public GameObject? rerollTimerPanel;
    public Label? rerollTimerText, endTimerText;

    public string? LootboxTemplateId { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, IEnumerable<LootChest> chests, string? lootboxTemplateId,
        bool showItemListOnly)
    {
        LootboxTemplateId = lootboxTemplateId;
        // An ID without a template yields a null ceremony prefab instead of an exception. Opening
        // a next box is switched off here.
        Initialize(game, gameView, chests, null, showItemListOnly, isCanOpenNextBox: false,
            LootboxTemplate.GetLootboxTemplateById(lootboxTemplateId)?.openCeremonyPrefab);
        this.Hook().Call(game, gameView, this, chests, lootboxTemplateId, showItemListOnly);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnChestOpen()
    {
        base.OnChestOpen();
        this.Hook().Call(Game, GameView, this);
    }
}
