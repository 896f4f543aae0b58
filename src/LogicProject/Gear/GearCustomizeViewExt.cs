/*
 * Runs the gear panel from opening to closing. Open first makes sure that both bears and the
 * starting gear exist, then Initialize fills the dressing room and the tabs. After that the
 * model's events drive it, and each handler redraws only what its event can have changed: one
 * slot, one tab, the alerts or the lists. Tabs that were not yet initialized are left out when
 * lists are rebuilt and when gear is marked as seen.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The gear panel: the player's two bears with their gear slots, and tabs with all gear.</summary>
public static class GearCustomizeViewExt
{
    /// <summary>The gear that the player gets when opening the gear panel for the first time.</summary>
    private static readonly string[] firstGear =
    [
        "StrawHatGearTemplate", "PocketApronGearTemplate", "KnittedCapGearTemplate", "OverallsGearTemplate", "BarrowGearTemplate"
    ];

    internal static void GiveFirst(GardenGame game)
    {
        // The bears are checked on every call, before the early return, so a missing one is
        // created even if the first gear was already given.
        game.avatarManager.you ??= Avatar.CreateRandom("YouAvatarUnitTemplate");
        game.avatarManager.partner ??= Avatar.CreateRandom("PartnerAvatarUnitTemplate");
        if (game.gearManager.isFirstGearGiven)
            return;
        // Set before the loop, so a call that arrives while the pieces are being created returns
        // early and gives nothing twice.
        game.gearManager.isFirstGearGiven = true;
        foreach (string piece in firstGear)
            game.CreateNewGear(piece);
    }

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        GiveFirst(game);
        Panel.Open<GearCustomizeView>("gear/gear", panel => panel.Initialize(game, gameView));
    }

    public static void Initialize(GardenGame game, GardenGameView gameView, GearCustomizeView panel)
    {
        // Passes the lookup and not the bears themselves, so each slot asks for its bear when it
        // is filled.
        panel.dressingRoom!.Initialize(game, gameView, game.avatarManager.GetByIndex);
        panel.gearTabWidget!.Initialize(game, gameView);
    }

    /// <summary>Marks the gear of all opened tabs as seen, so that the player needn't tap every piece.</summary>
    public static void OnClose(GardenGame game, GardenGameView gameView, GearCustomizeView panel)
    {
        // Loops over a copy, because OnSeenEquipment may change the collection, and changing it
        // during the loop would throw.
        foreach (string kind in game.gearManager.unseenGearTemplateIds.ToArray())
            if (GearTemplate.GetById(kind) is { } gear && panel.gearTabWidget!.GetTab(gear.slot) is { IsInitialized: true })
                game.OnSeenEquipment(kind);
    }

    public static void OnModelEventGearAdded(GardenGame game, GardenGameView gameView, GearCustomizeView panel,
        ModelEventGearAddedData data) => ListAgain(game, gameView, panel);

    public static void OnModelEventEquipementRemoved(GardenGame game, GardenGameView gameView, GearCustomizeView panel,
        ModelEventEquipementRemovedData data) => ListAgain(game, gameView, panel);

    public static void OnModelEventGearSeenUpdated(GardenGame game, GardenGameView gameView, GearCustomizeView panel,
        ModelEventGearSeenUpdatedData data)
    {
        // Only the tab in view is redrawn, but the alerts are worked out again for the whole
        // widget.
        panel.gearTabWidget!.GetTab(panel.gearTabWidget!.GetCurrentTabSlot())?.Refresh();
        GearTabWidgetExt.ShowAlerts(game, panel.gearTabWidget!);
    }

    public static void OnModelEventGearEquipped(GardenGame game, GardenGameView gameView, GearCustomizeView panel,
        ModelEventGearEquippedData data)
    {
        // Both bears are redrawn, since a piece may have moved from one to the other. Only the
        // slot named by the event is refreshed.
        foreach (AvatarGearView? bear in panel.dressingRoom!.avatarGearViews)
        {
            bear?.avatarIcon?.Initialize(game, gameView, game.avatarManager.GetByIndex(bear.AvatarIndex));
            bear?.RefreshSlot(game, gameView, data.slot);
        }
        // Refreshes the tab of the changed slot, which needn't be the one in view.
        panel.gearTabWidget!.GetTab(data.slot)?.Refresh();
        OutfitCustomizeViewExt.DressInGarden(game, gameView);
    }

    public static void OnModelEventGearLvlUp(GardenGame game, GardenGameView gameView, GearCustomizeView panel,
        ModelEventGearLvlUpData data)
    {
        panel.dressingRoom!.Initialize(game, gameView, game.avatarManager.GetByIndex);
        panel.gearTabWidget!.GetTab(panel.gearTabWidget!.GetCurrentTabSlot())?.Refresh();
    }

    public static void OnAvatarGearSlotClick(GardenGame game, GardenGameView gameView, GearCustomizeView panel, int avatarIndex,
        GearSlot slot) => panel.gearTabWidget!.SetTab(slot);

    private static void ListAgain(GardenGame game, GardenGameView gameView, GearCustomizeView panel)
    {
        // GetTab may return null, and a tab that isn't initialized has no list to rebuild; the
        // pattern skips both.
        foreach (GearSlot slot in Wearables.GearSlots)
            if (panel.gearTabWidget!.GetTab(slot) is { IsInitialized: true } tab)
                tab.scroller!.Initialize(game, gameView, slot, isDelayLoad: false);
        GearTabWidgetExt.ShowAlerts(game, panel.gearTabWidget!);
    }
}
