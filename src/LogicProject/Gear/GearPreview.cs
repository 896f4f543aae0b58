namespace Tolvane.Merrowdale.View;

/// <summary>Gives a game some gear, so that its panels have something to show in pictures.</summary>
internal static class GearPreview
{
    internal static long Fill(GardenGame game)
    {
        GearCustomizeViewExt.GiveFirst(game);
        foreach (string piece in new[] { "FlowerCrown", "HeadscarfGear", "SundayApron", "StrawHat", "Tricycle", "KnittedCap", "RibbonBow" })
            if (StaticData.Get<GearTemplateModel>().All.FirstOrDefault(t => t.templateId.StartsWith(piece, StringComparison.Ordinal)) is { } template)
                game.CreateNewGear(template.templateId);
        game.EquipGear(0, 1, GearSlot.Head);
        game.EquipGear(1, 4, GearSlot.Body);
        return game.CreateNewBlueprint("GoldenStrawHatGearTemplate").gid;
    }
}
