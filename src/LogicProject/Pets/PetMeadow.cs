using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>Where the young pet lives: its bowl of biscuits and what it has been given as it grew.</summary>
internal static class PetMeadow
{
    internal static void Show(GardenGame game, UIPetIncubatorView view)
    {
        // A piece for each bite, so that every one that is eaten shows.
        ItemStackViewExt.SetCount(view.foodStackView!,
            (PetRaising.Biscuits(game) + UIPetIncubatorViewExt.Bite - 1) / UIPetIncubatorViewExt.Bite);
        ShowProps(view.propView!, game.petEventManager.eventPet!);
    }

    internal static void ShowProps(PetPropView view, Pet pet)
    {
        foreach (PetProp prop in view.props)
            prop.GameObject.SetActive(pet.tier >= prop.minTier && (prop.maxTier < 0 || pet.tier <= prop.maxTier));
    }

    /// <summary>A biscuit flies from the bowl to the mouth in a bow, and the pet enjoys it.</summary>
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
