using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's bears as they are dressed now.</summary>
internal static class AvatarLooks
{
    internal static RigLook Of(Avatar avatar)
    {
        RigLook look = Bare(avatar);
        foreach (GearSlot slot in new[] { GearSlot.Head, GearSlot.Body })
            if (OutfitTemplate.GetById(avatar.GetOutfitBySlot(slot)) is { part: { Length: > 0 } part } outfit)
                look = slot == GearSlot.Head ? look.With(("hat", part, outfit.templateId)) : look.With([("outfit", part, outfit.templateId), .. Sleeves(part, outfit.templateId)]);
        return look;
    }

    /// <summary>As the mirror made them: fur, face, hat and the colour of their clothes.</summary>
    private static RigLook Bare(Avatar avatar)
    {
        RigLook look = Assets.Load<RigLook>(UnitTemplate.GetUnitById(avatar.templateId)?.look ?? "you")!;
        if (!avatar.IsValid())
            return look;
        (string fur, string cloth, string face, string hair) = (avatar.skinColorDefId!, avatar.hairColorDefId!, avatar.faceDefId!, avatar.hairDefId!);
        return look.Recoloured(fur).Recoloured(cloth).With(
            ("glasses", face == "glasses" ? face : "", cloth),
            ("mark", face.StartsWith("mark_", StringComparison.Ordinal) ? face : "", fur),
            ("hat", hair.StartsWith("hat_", StringComparison.Ordinal) ? hair : "", cloth));
    }

    private static (string, string, string)[] Sleeves(string part, string pictures) =>
        part == "sweater" ? [("sleeveN", "sleeve_near", pictures), ("sleeveF", "sleeve_far", pictures)] : [("sleeveN", "", ""), ("sleeveF", "", "")];
}
