/*
 * Gives a game the first gear and ten more pieces, and equips four of those, two for index 0 and
 * two for index 1. GivePattern creates a blueprint and returns its gid.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Gives a game some gear, so that its panels have something to show in pictures.</summary>
internal static class GearPreview
{
    internal static void Fill(GardenGame game)
    {
        GearCustomizeViewExt.GiveFirst(game);
        // A prefix of the template id is enough. The first match wins, and First throws if there
        // is none.
        long Give(string piece) =>
            game.CreateNewGear(LoadedData.Get<GearTemplateModel>().All.First(t =>
                t.templateId.StartsWith(piece, StringComparison.Ordinal)).templateId).gid;
        game.EquipGear(0, Give("FlowerCrown"), GearSlot.Head);
        game.EquipGear(1, Give("SundayApron"), GearSlot.Body);
        game.EquipGear(0, Give("Tricycle"), GearSlot.Transport);
        game.EquipGear(1, Give("RollerSkates"), GearSlot.Transport);
        foreach (string piece in new[] { "HeadscarfGear", "StrawHat", "PatchworkKite", "Barrow", "KnittedCap", "RibbonBow" })
            Give(piece);
    }

    internal static long GivePattern(GardenGame game) => game.CreateNewBlueprint("GoldenStrawHatGearTemplate").gid;
}
