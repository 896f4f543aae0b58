/*
 * Opens the wardrobe and keeps it in step with the game. Model events don't redraw anything
 * themselves: they add the slot concerned to the panel's DirtySlots. OnUpdate then redraws these
 * slots for the bears, the tabs, the alerts and the garden, and empties the collection. A new
 * event that changes what a slot shows has to mark that slot too, or the panel stays as it was.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The wardrobe panel: both bears with their slots, and tabs with all clothes.</summary>
public static class OutfitCustomizeViewExt
{
    /// <summary>The clothes that every player has from the first visit to the wardrobe on.</summary>
    private static readonly string[] firstSet = ["HdGardenerOutfitTemplate", "BdGardenerOutfitTemplate", "HnGardenerOutfitTemplate"];

    /// <summary>Grants the pieces of the first set that the player hasn't found in boxes yet.</summary>
    internal static void GiveFirst(GardenGame game)
    {
        // Pieces already unlocked are skipped, so opening the wardrobe again doesn't raise their
        // level.
        foreach (string piece in firstSet)
            if (!game.outfitManager.IsOutfitUnlocked(piece))
                game.OutfitLvlUpOnly(piece, 1);
    }

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        // Looks and first clothes must exist before the panel opens, because its views read them
        // while they are initialised.
        game.avatarManager.CreateDefaultLooks();
        GiveFirst(game);
        Panel.Open<OutfitCustomizeView>("wardrobe/wardrobe", panel => panel.Initialize(game, gameView));
    }

    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel)
    {
        // Passes the lookup instead of the avatars, so the views can ask for a bear by its index.
        panel.dressingRoom!.Initialize(game, gameView, game.avatarManager.GetByIndex);
        panel.nameChangeView?.Initialize(game, gameView);
        panel.outfitTabWidget!.Initialize(game, gameView);
    }

    /// <summary>Updates the slots that have changed. This happens at most once in a frame, however many events there were.</summary>
    public static void OnUpdate(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel, float deltaTime)
    {
        if (panel.DirtySlots.Count == 0)
            return;
        // Both bears are redrawn for each slot, since moving clothes from one to the other changes
        // both.
        foreach (AvatarOutfitView bear in panel.dressingRoom!.avatarOutfitViews)
        {
            bear.avatarIcon?.Initialize(game, gameView, panel.dressingRoom.GetAvatarByIndex(bear.AvatarIndex));
            foreach (GearSlot slot in panel.DirtySlots)
                bear.RefreshSlot(game, gameView, slot);
        }
        // Tabs that haven't been initialised are passed over, as they have nothing to refresh yet.
        foreach (GearSlot slot in panel.DirtySlots)
            if (panel.outfitTabWidget!.GetTab(slot) is { IsInitialized: true } tab)
                tab.Refresh();
        OutfitTabWidgetExt.ShowAlerts(game, panel.outfitTabWidget!);
        // Cleared only after both loops have read it; any earlier, and the tabs would miss the
        // change.
        panel.DirtySlots.Clear();
        DressInGarden(game, gameView);
    }

    /// <summary>
    /// Moving a piece between bears equips twice, once to take it off and once to put it on;
    /// marking the slot leaves a single redraw for both.
    /// </summary>
    public static void OnModelEventOutfitEquipped(GardenGame game, BaseGameView gameView, OutfitCustomizeView panel,
        ModelEventOutfitEquippedData data) => panel.DirtySlots.Add(data.slot);

    public static void OnModelEventEquippedPetChanged(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel,
        ModelEventEquippedPetChangedData data) => panel.DirtySlots.Add(GearSlot.Pet);

    public static void OnModelEventOwnedPetUpdated(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel,
        ModelEventOwnedPetUpdatedData data) => panel.DirtySlots.Add(GearSlot.Pet);

    public static void OnModelEventPetNameChanged(GardenGame game, BaseGameView gameView, OutfitCustomizeView panel,
        ModelEventPetNameChangedData data) => panel.DirtySlots.Add(GearSlot.Pet);

    public static void OnModelEventOutfitLvlUp(
        GardenGame game, BaseGameView gameView, OutfitCustomizeView panel, ModelEventOutfitLvlData data) =>
        MarkSlotOf(panel, data.templateId);

    public static void OnModelEventOutfitShardCountChanged(GardenGame game, BaseGameView gameView, OutfitCustomizeView panel,
        ModelEventOutfitShardCountChangedData data) => MarkSlotOf(panel, data.templateId);

    /// <summary>
    /// Only the slot matters here: the same tab opens whichever bear was clicked.
    /// </summary>
    public static void OnAvatarOutfitSlotClick(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel, int avatarIndex,
        GearSlot slot) => panel.outfitTabWidget!.SetTab(slot);

    /// <summary>Updates the clothes of the bears that are walking in the garden.</summary>
    internal static void DressInGarden(BaseGame game, BaseGameView gameView)
    {
        // Does nothing if there is no view or it has no units to dress.
        if (gameView?.GetSubView<UnitsSubView>() is { } units)
            UnitsSubViewExt.DressAll(game, units);
    }

    /// <summary>
    /// Level and shard events carry only an outfit id, so the slot comes from the template. An id
    /// without a template marks nothing.
    /// </summary>
    private static void MarkSlotOf(OutfitCustomizeView panel, string outfitId)
    {
        if (OutfitTemplate.GetById(outfitId) is { } template)
            panel.DirtySlots.Add(template.slot);
    }
}
