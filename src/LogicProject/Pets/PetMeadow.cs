using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>Draws the young pet's surroundings: the bowl of biscuits, and things that appear as the pet grows.</summary>
internal static class PetMeadow
{
    internal static void Show(GardenGame game, UIPetIncubatorView view)
    {
        // Show one piece for each bite, so that the pile gets visibly smaller with every bite.
        ItemStackViewExt.SetCount(view.foodStackView!,
            (PetRaising.Biscuits(game) + UIPetIncubatorViewExt.Bite - 1) / UIPetIncubatorViewExt.Bite);
        ShowProps(view.propView!, game.petEventManager.eventPet!);
    }

    internal static void ShowProps(PetPropView view, Pet pet)
    {
        foreach (PetProp prop in view.props)
            prop.GameObject.SetActive(pet.tier >= prop.minTier && (prop.maxTier < 0 || pet.tier <= prop.maxTier));
    }

    /// <summary>Lets a biscuit fly in a curve from the bowl to the pet's mouth.</summary>
    internal static void FlyBiscuit(UIPetIncubatorView view)
    {
        if (view.foodFlyUpPool!.Get<ItemStackFlyUp>() is not { } flight)
            return;
        Transform path = flight.curve!.Transform;
        Vector3 from = path.InverseTransformPoint(view.foodFlyUpSrc!.Position),
            to = path.InverseTransformPoint(view.foodFlyUpTarget!.Position);
        Vector3 up = new(0, 190, 0);
        flight.curve.points = [new() { place = from, handleOut = up }, new() { place = to, handleIn = up }];
        flight.onDone = () =>
        {
            view.foodFlyUpPool.Release(flight.GameObject);
            Tween.Punch(view.petInfo!.Transform, 0.06f, 0.2f);
            view.heartsVFX!.Play();
        };
    }
}
