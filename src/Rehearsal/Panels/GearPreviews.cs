/*
 * Lists the gear previews: the gear panel, the ceremony for a new piece, a single piece, practice
 * and a pattern. Each has Fill as its Before step, because the opening actions look up gear that
 * has to exist, such as the first piece for the head or the one being worn there. The pattern
 * preview creates its blueprint as it opens.
 */
namespace Tolvane.Merrowdale.View;

internal sealed class GearPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("gear", GearCustomizeViewExt.Open) { Before = Fill },
        new("gear new", static (game, view) => Panel.Open<GearUnlockCeremony>("gear/unlock",
            panel => panel.Initialize(game, view, game.gearManager.GetGidsBySlot(GearSlot.Head).First()))) { Before = Fill },
        new("gear piece", static (game, view) => GearScrollerExt.OpenPiece(game, view, game.avatarManager.you!.gHeadId)) { Before = Fill },
        new("gear practice", static (game, view) => Panel.Open<GearLevelUpView>("gear/levelup",
            panel => panel.Initialize(game, view, game.gearManager.GetGearListByType(GearSlot.Head).Keys.First()))) { Before = Fill },
        new("gear pattern", static (game, view) =>
            GearScrollerExt.OpenPiece(game, view, game.CreateNewBlueprint("GoldenStrawHatGearTemplate").gid)) { Before = Fill },
    ];

    private static void Fill(GardenGame game)
    {
        GearCustomizeViewExt.GiveFirst(game);
        // Creates a piece from the first template whose id begins with this text, and returns the
        // gid that EquipGear needs.
        long Give(string piece) =>
            game.CreateNewGear(LoadedData.Get<GearTemplateModel>().All.First(t =>
                t.templateId.StartsWith(piece, StringComparison.Ordinal)).templateId).gid;
        game.EquipGear(0, Give("FlowerCrown"), GearSlot.Head);
        game.EquipGear(1, Give("SundayApron"), GearSlot.Body);
        game.EquipGear(0, Give("Tricycle"), GearSlot.Transport);
        game.EquipGear(1, Give("RollerSkates"), GearSlot.Transport);
        // These six are created but not equipped, so the player also has pieces to change into.
        foreach (string piece in new[] { "HeadscarfGear", "StrawHat", "PatchworkKite", "Barrow", "KnittedCap", "RibbonBow" })
            Give(piece);
    }
}
