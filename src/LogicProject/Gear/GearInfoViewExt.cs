/*
 * Shows one piece of gear, or just its template, and lets the player wear, remove or upgrade it.
 * Initialize finds the wearer and picks the buttons from that; a level-up event runs it again.
 * Wearing goes through PutOn, which first frees the piece from its present wearer, and then the
 * panel closes. Bear 0 is the player's and bear 1 the partner's throughout.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The panel of one piece of gear.</summary>
public static class GearInfoViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GearInfoView panel, string? gearTemplateId, long gearInstanceId)
    {
        // Ids above 0 name an owned piece; others show the template only.
        if (gearInstanceId > 0)
            panel.gearInfo!.Initialize(game, gameView, gearInstanceId);
        else
            panel.gearInfo!.Initialize(game, gameView, gearTemplateId);
        Gear? gear = game.gearManager.GetGear(gearInstanceId);
        // The value -1 stands for no wearer. If bear 0 wears the piece, the button for bear 0
        // hides, while those for bear 1 and for removal show.
        int wearer = gear == null ? -1 : game.GetGearEquippedAvatarIndex(gear.gid);
        panel.buttonsPanel!.SetActive(gear != null);
        panel.upgradeButton!.GameObject.SetActive(gear != null && !GearTemplate.GetById(gear.templateId)!.IsAtMaxLvl(gear.lvl));
        panel.equipYouButton!.GameObject.SetActive(wearer != 0);
        panel.equipPartnerButton!.GameObject.SetActive(wearer != 1);
        panel.removeGearButton!.GameObject.SetActive(wearer >= 0);
        panel.avatarIconYou?.Initialize(game, gameView, game.avatarManager.you);
        panel.avatarIconPartner?.Initialize(game, gameView, game.avatarManager.partner);
        panel.changeYouText!.Text = Change(game, gear, game.avatarManager.you);
        panel.changePartnerText!.Text = Change(game, gear, game.avatarManager.partner);
        if (wearer >= 0)
            panel.avatarIconRemove?.Initialize(game, gameView, game.avatarManager.GetByIndex(wearer));
    }

    public static void OnModelEventGearLvlUp(GardenGame game, GardenGameView gameView, GearInfoView panel, ModelEventGearLvlUpData data) =>
        Initialize(game, gameView, panel, panel.GearTemplateId, panel.GearInstanceId);

    public static void OnUpgradeButtonClick(GardenGame game, GardenGameView gameView, GearInfoView panel)
    {
        // Read before the panel closes, so the callback below doesn't depend on the closed panel.
        long gid = panel.GearInstanceId;
        panel.RequestClose();
        Panel.Open<GearLevelUpView>(panel.levelUpViewPrefab.path, view => view.Initialize(game, gameView, gid));
    }

    public static void OnEquipYouButtonClick(GardenGame game, GardenGameView gameView, GearInfoView panel) => Wear(game, panel, 0);

    public static void OnEquipPartnerButtonClick(GardenGame game, GardenGameView gameView, GearInfoView panel) => Wear(game, panel, 1);

    public static void OnRemoveGearButtonClick(GardenGame game, GardenGameView gameView, GearInfoView panel)
    {
        TakeOff(game, panel.GearInstanceId, SlotOf(panel));
        panel.RequestClose();
    }

    /// <summary>
    /// Compares the bonus of what the bear wears in this slot with that of the shown piece. From 10
    /// to 25 percent, the text gets 10 and 25. An empty slot counts as 0, and with no piece to
    /// compare the text is empty.
    /// </summary>
    private static string Change(GardenGame game, Gear? gear, Avatar? bear)
    {
        if (GearTemplate.GetById(gear?.templateId) is not { } template)
            return "";
        Gear? worn = bear?.GetGearBySlot(game, template.slot);
        int now = GearTemplate.GetById(worn?.templateId) is { } old ? GearTexts.Percent(old, worn!.lvl) : 0;
        return new StringParamLoc("HeartPerk/Change", Gold(now), Gold(GearTexts.Percent(template, gear!.lvl)));

        static string Gold(int percent) => new StringParamLoc("Streak/Percent", percent);
    }

    private static void Wear(GardenGame game, GearInfoView panel, int avatarIndex)
    {
        PutOn(game, avatarIndex, panel.GearInstanceId, SlotOf(panel));
        panel.RequestClose();
    }

    /// <summary>
    /// The order matters: for a piece on bear 1 that goes to bear 0, bear 1's slot is emptied
    /// first, then bear 0 gets it.
    /// </summary>
    internal static void PutOn(GardenGame game, int avatarIndex, long gid, GearSlot slot)
    {
        TakeOff(game, gid, slot);
        game.EquipGear(avatarIndex, gid, slot);
    }

    /// <summary>Takes a piece off the bear that wears it, if any. Two bears can't wear the same piece at once.</summary>
    private static void TakeOff(GardenGame game, long gid, GearSlot slot)
    {
        // A negative index means that nobody wears the piece, so nothing changes.
        if (game.GetGearEquippedAvatarIndex(gid) is >= 0 and var wearer)
            game.EquipGear(wearer, Avatar.NoGear, slot);
    }

    /// <summary>
    /// The template must be in the catalogue, or this throws.
    /// </summary>
    private static GearSlot SlotOf(GearInfoView panel) => GearTemplate.GetById(panel.GearTemplateId)!.slot;
}
