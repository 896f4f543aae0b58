using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Panel about a kind of gear, or about a piece that the player owns. For an owned piece, it has buttons to wear it and to level it up.
/// </summary>
public class GearInfoView : GamePanel<GardenGame, GardenGameView>
{
    public UIGearInfo? gearInfo;
    public GameObject? buttonsPanel;
    public UIButton? upgradeButton, equipYouButton, equipPartnerButton, removeGearButton;
    public UIAvatarIcon? avatarIconYou, avatarIconPartner, avatarIconRemove;

    /// <summary>Labels that compare the gold bonus of a bear's current gear with that of this piece; one label for each bear.</summary>
    public Label? changeYouText, changePartnerText;

    public TolAssetPrefab levelUpViewPrefab = new();

    public string? GearTemplateId { get; private set; }

    public long GearInstanceId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string gearTemplateId) =>
        Initialize(game, gameView, gearTemplateId, 0);

    public void Initialize(GardenGame game, GardenGameView gameView, long gearInstanceId) =>
        Initialize(game, gameView, game.gearManager.GetGear(gearInstanceId)?.templateId, gearInstanceId);

    public void Initialize(GardenGame game, GardenGameView gameView, string? gearTemplateId, long gearInstanceId)
    {
        (GearTemplateId, GearInstanceId) = (gearTemplateId, gearInstanceId);
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, gearTemplateId, gearInstanceId);
    }

    protected override void Unloading()
    {
        gearInfo?.Unload();
        avatarIconYou?.Unload();
        avatarIconPartner?.Unload();
        avatarIconRemove?.Unload();
    }
}
