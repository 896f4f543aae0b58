/*
 * Scrolls through decor for one loot box. Initialize binds the game, stores the template ID,
 * builds the data and only then runs OnInitialize. OnUnload drops the ID again.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIChallengeGachaDecorScroller : ShortRuledGridScroller
{
    public EnhancedGridCell? cellPrefab;

    public new HouseGame? Game => base.Game as HouseGame;

    public new HouseGameView? GameView => base.GameView as HouseGameView;

    public string? LootboxTemplateId { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string? lootboxTemplateId, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        // Must be set before InitializeData, so that code building the list can already read it.
        LootboxTemplateId = lootboxTemplateId;
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    public override void OnUnload()
    {
        LootboxTemplateId = null;
        base.OnUnload();
    }

    /// <summary>
    /// Routes the base class's rules, by method name, to hooks on this object.
    /// </summary>
    protected override HookRef Rule(string method) => this.Hook(method);
}
