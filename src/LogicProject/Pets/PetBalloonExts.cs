/*
 * Carries a biscuit balloon from its launch to the crate and the offer of more biscuits. The sub
 * view takes a balloon from its pool, places it and only then initializes it, because the flight
 * height is read from the position. From then on a callback computes the position from the clock,
 * until a tap unloads the balloon and leaves its load to PetCrates. The dialog at the end grants
 * extra biscuits only once the payment reports no error.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

public static class PetBalloonsSubViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, PetBalloonsSubView sky) => sky.cam = Camera.Main;

    public static void SpawnBalloon(BaseGame game, BaseGameView gameView, PetBalloonsSubView sky, Vector3 position, PetBalloonView.Sizes size)
    {
        // Without a pool, or if it yields no balloon, nothing is spawned and no error is raised.
        if (sky.ballonsPool?.Get<PetBalloonView>() is not { } balloon)
            return;
        balloon.Transform.Position = position;
        balloon.Initialize(game, gameView, sky.cam, size);
    }
}

/// <summary>A balloon sails to and fro before the house until somebody taps it: nobody has to be quick.</summary>
public static class PetBalloonViewExt
{
    private const float Speed = 0.35f, Sway = 0.12f;

    public static void Initialize(BaseGame game, BaseGameView gameView, PetBalloonView balloon, Camera? camera, PetBalloonView.Sizes size)
    {
        // Sizes without a case of their own, such as SinglePlusCrate, show the small crate.
        balloon.VisibleSprite = size switch
        {
            PetBalloonView.Sizes.Single => balloon.SingleBalloon,
            PetBalloonView.Sizes.SuperPlusCrate => balloon.SuperCrateBalloon,
            _ => balloon.SmallCrateBalloon,
        };
        // Switches all three pictures, not just the chosen one, since a pooled balloon may still
        // show that of an earlier flight.
        foreach (SpriteRenderer? picture in (ReadOnlySpan<SpriteRenderer?>)[balloon.SingleBalloon, balloon.SmallCrateBalloon, balloon.SuperCrateBalloon])
            picture!.GameObject.SetActive(picture == balloon.VisibleSprite);
        balloon.SingleBalloonSelector!.selectedIndex = GlobalRandom.Range(0, balloon.SingleBalloonSelector.sprites.Length);
        balloon.SmallCrateSelector!.selectedIndex = size - PetBalloonView.Sizes.SinglePlusCrate;
        // A random phase, so that balloons don't bob in step.
        balloon.WindMapShift = new Vector3(0, GlobalRandom.Range(0f, MathF.Tau), 0);
        float height = balloon.Transform.Position.Y, side = GardenPlaces.FloorWidth / 2 - 0.4f;
        double begin = Clock.Time;
        // Derives the position from the time since the start, so the path doesn't depend on the
        // frame rate. At time 0 the sine is -1, which puts the balloon at the left end whatever X
        // it was spawned at; at 0.35 radians per second it reaches the right end after about 9
        // seconds (pi / 0.35).
        balloon.UpdatePositionFunc = (_, flying) =>
        {
            float time = (float)(Clock.Time - begin);
            return new Vector3(MathF.Sin(time * Speed - MathF.PI / 2) * side, height + MathF.Sin(time * 1.7f + flying.WindMapShift.Y) * Sway, 0);
        };
    }

    public static void OnClicked(BaseGame game, BaseGameView gameView, PetBalloonView balloon)
    {
        // Read before unloading, as the drop afterwards still needs the place.
        Vector3 from = balloon.Transform.Position;
        GardenEffects.Play(gameView, GardenEffects.LevelUp, from);
        balloon.Unload();
        PetCrates.Drop((GardenGame)game, new Vector2(from.X, from.Y));
    }
}

public static class PetBalloonCrateViewExt
{
    private const float Hop = 0.25f;

    public static void OnModelEventFloorChoosenGardener(BaseGame game, BaseGameView gameView, PetBalloonCrateView crate, ModelEventFloorChoosenGardenerData data)
    {
        if (data.floorId != crate.Item!.roomTemplateId)
            return;
        // Kept before the hop, so that the tween ends where the crate stood.
        Vector3 place = crate.Transform.LocalPosition;
        crate.Transform.LocalPosition = place with { Y = place.Y + Hop };
        Tween.Move(crate.Transform, place, 0.5f, Ease.OutBounce);
    }
}

/// <summary>What the crate held is the player's already: here is only more of it.</summary>
public static class PetBalloonRareFindDialogExt
{
    private const string Offer = "PetBalloon";
    private const int WithGems = 3;

    private static readonly BoostRow offer = BoostRow.All[Offer];

    internal static void Open(GardenGame game, GardenGameView gameView, IdleNum found) =>
        Panel.Open<PetBalloonRareFindDialog>("pets/rare_find", panel => panel.Initialize(game, gameView, found));

    public static void Initialize(GardenGame game, GardenGameView gameView, PetBalloonRareFindDialog dialog, IdleNum lootAmount)
    {
        dialog.CurrentAmountLabel!.Text = new StringParamLoc("PetEvent/Found", lootAmount);
        dialog.AnchorResourceList!.AddOrGetChild<ResourceView>()?.Initialize(game, gameView);
        CostButtons.Offer(game, gameView, dialog.TakeButton!, null, "Quest/Plain", 1, dialog.RequestClose);
        CostButtons.Offer(game, gameView, dialog.AdsButton!, TeaBreak.Price(Offer), "PetEvent/WithTea", offer.Value, () => Take(game, dialog, TeaBreak.Price(Offer), lootAmount, (int)offer.Value));
        CostButtons.Offer(game, gameView, dialog.GemsButton!, LootChest.ChestGems(offer.GemCost), "PetEvent/WithGems", WithGems, () => Take(game, dialog, LootChest.ChestGems(offer.GemCost), lootAmount, WithGems));
    }

    /// <summary>
    /// The multiplier counts the biscuits that the player already has: with 20 found and times 3,
    /// 20 * (3 - 1) = 40 are added, which makes 60. On an error the dialog stays open, so another
    /// button can still be used.
    /// </summary>
    private static void Take(GardenGame game, PetBalloonRareFindDialog dialog, LootChest price, IdleNum found, int times) =>
        Payment.Pay(CoreGameManager.instance!.gardenGameAI.context, price, AnalyticsSource.StartGrant, "PetBalloon", error =>
        {
            if (error != null)
            {
                Panel.Say(error);
                return;
            }
            game.petEventManager.ModPetFood(IdleNumUtil.RoundToInt(found) * (times - 1));
            dialog.RequestClose();
        });
}
