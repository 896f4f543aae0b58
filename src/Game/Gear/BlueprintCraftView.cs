using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of a blueprint and the gear that it needs.</summary>
public class BlueprintCraftView : GamePanel<GardenGame, GardenGameView>
{
    public UIGearInfo? gearInfo;
    public UIObjectPool? recipeViewPool;
    public GameObject? buttonPanel;
    public UIButton? craftButton;

    public string? GearTemplateId { get; private set; }

    public long GearInstanceId { get; private set; }

    /// <summary>IDs of the pieces of gear that crafting would use up.</summary>
    public List<long> FeederGids { get; } = [];

    public void Initialize(GardenGame game, GardenGameView gameView, long gid, bool isShowButton)
    {
        (GearInstanceId, GearTemplateId) = (gid, game.gearManager.GetEquipment(gid)?.templateId);
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, GearTemplateId, gid, isShowButton);
    }

    protected override void Unloading()
    {
        gearInfo?.Unload();
        recipeViewPool?.ReleaseAll();
        FeederGids.Clear();
    }
}
