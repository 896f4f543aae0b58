namespace Tolvane.Merrowdale.View;

/// <summary>One piece of gear.</summary>
public static class GearInfoViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GearInfoView panel, string? gearTemplateId, long gearInstanceId)
    {
        if (gearInstanceId > 0)
            panel.gearInfo!.Initialize(game, gameView, gearInstanceId);
        else
            panel.gearInfo!.Initialize(game, gameView, gearTemplateId);
        Gear? gear = game.gearManager.GetGear(gearInstanceId);
        int wearer = gear == null ? -1 : game.GetGearEquippedAvatarIndex(gear.gid);
        panel.buttonsPanel!.SetActive(gear != null);
        panel.upgradeButton!.GameObject.SetActive(gear != null && !GearTemplate.GetById(gear.templateId)!.IsAtMaxLvl(gear.lvl));
        panel.equipYouButton!.GameObject.SetActive(wearer != 0);
        panel.equipPartnerButton!.GameObject.SetActive(wearer != 1);
        panel.removeGearButton!.GameObject.SetActive(wearer >= 0);
        panel.avatarIconYou?.Initialize(game, gameView, game.avatarManager.you);
        panel.avatarIconPartner?.Initialize(game, gameView, game.avatarManager.partner);
        if (wearer >= 0)
            panel.avatarIconRemove?.Initialize(game, gameView, game.avatarManager.GetByIndex(wearer));
    }

    public static void OnModelEventGearLvlUp(GardenGame game, GardenGameView gameView, GearInfoView panel, ModelEventGearLvlUpData data) =>
        Initialize(game, gameView, panel, panel.GearTemplateId, panel.GearInstanceId);

    public static void OnUpgradeButtonClick(GardenGame game, GardenGameView gameView, GearInfoView panel)
    {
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

    private static void Wear(GardenGame game, GearInfoView panel, int avatarIndex)
    {
        TakeOff(game, panel.GearInstanceId, SlotOf(panel));
        game.EquipGear(avatarIndex, panel.GearInstanceId, SlotOf(panel));
        panel.RequestClose();
    }

    /// <summary>There is only one of each piece: who else wears it gives it up.</summary>
    private static void TakeOff(GardenGame game, long gid, GearSlot slot)
    {
        if (game.GetGearEquippedAvatarIndex(gid) is >= 0 and var wearer)
            game.EquipGear(wearer, Avatar.NoGear, slot);
    }

    private static GearSlot SlotOf(GearInfoView panel) => GearTemplate.GetById(panel.GearTemplateId)!.slot;
}
