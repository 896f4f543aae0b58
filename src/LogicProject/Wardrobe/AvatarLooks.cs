using Lantern;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>Puts together the look of a character, with everything that it wears.</summary>
internal static class AvatarLooks
{
    /// <summary>
    /// Slot of the rig for the headwear that the player has chosen in the mirror. Gear and clothes for the head are drawn over it.
    /// </summary>
    private const string Headwear = "hair";

    /// <summary>The avatar of a unit, if it is one of the player's bears or a neighbour who is visiting; otherwise null.</summary>
    internal static Avatar? Find(BaseGame game, string unitTemplateId) => game.avatarManager.FindByTemplateId(unitTemplateId)
        ?? unitTemplateId switch
        {
            NeighborMaker.First => (game.avatarManager.invNeighbor ?? game.avatarManager.waitingNeighbor)?.neighbor01,
            NeighborMaker.Second => game.avatarManager.invNeighbor?.neighbor02,
            _ => null,
        };

    /// <summary>The look of a character. Costumes from events replace all other clothes.</summary>
    internal static RigLook Of(BaseGame game, string? unitTemplateId)
    {
        if (UnitTemplate.GetUnitById(unitTemplateId) is not { } template)
            return Assets.Load<RigLook>("maple")!;
        if (SkinTemplate.GetById(game.GetSkinId(template.templateId)) is { } skin)
            return Assets.Load<RigLook>(skin.look)!;
        if (Find(game, template.templateId) is { } avatar)
            return Of(game, avatar);
        return template is PetUnitTemplate && PetLooks.Find(game, template.templateId) is { } pet
            ? PetLooks.Of(pet)
            : Assets.Load<RigLook>(template.look)!;
    }

    /// <summary>The look of an avatar. If it has both clothes and gear in a slot, the clothes are shown.</summary>
    internal static RigLook Of(BaseGame game, Avatar avatar)
    {
        RigLook look = Bare(avatar);
        foreach (GearSlot slot in new[] { GearSlot.Head, GearSlot.Body, GearSlot.Hand, GearSlot.Transport })
        {
            if (OutfitTemplate.GetById(avatar.GetOutfitBySlot(slot)) is { part: { Length: > 0 } cloth } outfit)
                look = Dress(Uncovered(look, outfit.isRemoveHair, outfit.isRemoveFace), slot, cloth, outfit.templateId);
            else if (GearTemplate.GetById(avatar.GetGearBySlot(game, slot)?.templateId) is { part: { Length: > 0 } part } gear)
                look = Dress(Uncovered(look, gear.isRemoveHair, isRemoveFace: false), slot, part, gear.templateId);
        }
        return look;
    }

    /// <summary>
    /// Removes what would not fit under clothes or gear: the hat from the mirror (the code calls it "hair"), or glasses and marks on the
    /// face.
    /// </summary>
    private static RigLook Uncovered(RigLook look, bool isRemoveHair, bool isRemoveFace)
    {
        if (isRemoveHair)
            look = look.With((Headwear, "", ""));
        return isRemoveFace ? look.With(("glasses", "", ""), ("mark", "", "")) : look;
    }

    private static RigLook Dress(RigLook look, GearSlot slot, string part, string pictures) => slot switch
    {
        GearSlot.Head => look.With(("hat", part, pictures)),
        GearSlot.Hand => look.With(("toolF", part, pictures)),
        GearSlot.Transport => look.With(part switch
        {
            "skates" => [("shoeN", "skate_near", pictures), ("shoeF", "skate_far", pictures)],
            "kite" => [("back", part, pictures)],
            _ => [("ride", part, pictures)],
        }),
        _ => look.With([("outfit", part, pictures), .. Sleeves(part, pictures)]),
    };

    /// <summary>The bear as the player has designed it in the mirror, without clothes and gear.</summary>
    private static RigLook Bare(Avatar avatar)
    {
        RigLook look = Assets.Load<RigLook>(UnitTemplate.GetUnitById(avatar.templateId)?.look ?? "you")!;
        if (!avatar.IsValid())
            return look;
        (string fur, string cloth, string face, string hair) = (avatar.skinColorDefId!, avatar.hairColorDefId!, avatar.faceDefId!,
            avatar.hairDefId!);
        return look.Recoloured(fur).Recoloured(cloth).With(
            ("glasses", face == "glasses" ? face : "", cloth),
            ("mark", face.StartsWith("mark_", StringComparison.Ordinal) ? face : "", fur),
            (Headwear, hair.StartsWith("hat_", StringComparison.Ordinal) ? hair : "", cloth));
    }

    private static (string, string, string)[] Sleeves(string part, string pictures) =>
        part == "sweater"
            ? [("sleeveN", "sleeve_near", pictures), ("sleeveF", "sleeve_far", pictures)]
            : [("sleeveN", "", ""), ("sleeveF", "", "")];
}
