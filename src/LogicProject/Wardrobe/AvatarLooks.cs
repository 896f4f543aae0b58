using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's bears as they are dressed now.</summary>
internal static class AvatarLooks
{
    internal static RigLook Of(Avatar avatar)
    {
        RigLook look = Assets.Load<RigLook>(UnitTemplate.GetUnitById(avatar.templateId)?.look ?? "you")!;
        foreach (GearSlot slot in new[] { GearSlot.Head, GearSlot.Body })
            if (OutfitTemplate.GetById(avatar.GetOutfitBySlot(slot)) is { part: { Length: > 0 } part } outfit)
                look = slot == GearSlot.Head ? look.With(("hat", part, outfit.templateId)) : look.With([("outfit", part, outfit.templateId), .. Sleeves(part, outfit.templateId)]);
        return look;
    }

    private static (string, string, string)[] Sleeves(string part, string pictures) =>
        part == "sweater" ? [("sleeveN", "sleeve_near", pictures), ("sleeveF", "sleeve_far", pictures)] : [("sleeveN", "", ""), ("sleeveF", "", "")];
}
