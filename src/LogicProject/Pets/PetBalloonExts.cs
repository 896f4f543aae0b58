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
        if (sky.ballonsPool?.Get<PetBalloonView>() is not { } balloon)
            return;
        balloon.Transform.Position = position;
        balloon.Initialize(game, gameView, sky.cam, size);
    }
}

/// <summary>A balloon sails to and fro before the house until somebody taps it: nobody has to be quick. A golden one carries a heavy crate.</summary>
public static class PetBalloonViewExt
{
    private const float Speed = 0.35f, Sway = 0.12f;

    private static readonly string[] colours = ["pets/balloon", "pets/balloon@teal", "pets/balloon@lilac", "pets/balloon@moss"];

    private static bool IsHeavy(PetBalloonView balloon) => balloon.VisibleSprite!.Sprite == Assets.Load<Sprite>("pets/balloon@gold");

    public static void Initialize(BaseGame game, BaseGameView gameView, PetBalloonView balloon, Camera? camera, PetBalloonView.Sizes size)
    {
        balloon.crate!.GameObject.SetActive(size != PetBalloonView.Sizes.Single);
        balloon.VisibleSprite!.Sprite = Assets.Load<Sprite>(size == PetBalloonView.Sizes.SuperPlusCrate ? "pets/balloon@gold" : colours[GlobalRandom.Range(0, colours.Length)]);
        float height = balloon.Transform.Position.Y, side = GardenPlaces.FloorWidth / 2 - 0.4f;
        double begin = Clock.Time;
        balloon.UpdatePositionFunc = (_, _) =>
        {
            float time = (float)(Clock.Time - begin);
            return new Vector3(MathF.Sin(time * Speed - MathF.PI / 2) * side, height + MathF.Sin(time * 1.7f) * Sway, 0);
        };
    }

    public static void OnClicked(BaseGame game, BaseGameView gameView, PetBalloonView balloon)
    {
        var garden = (GardenGame)game;
        GardenEffects.Play(gameView, GardenEffects.LevelUp, balloon.Transform.Position);
        gameView.GetSubView<PetBalloonsSubView>()?.ballonsPool!.Release(balloon.GameObject);
        PetCrates.Drop(garden, new Vector2(balloon.Transform.Position.X, balloon.Transform.Position.Y), IsHeavy(balloon));
    }
}

public static class PetBalloonCrateViewExt
{
    private const float Hop = 0.25f;

    public static void OnModelEventFloorChoosenGardener(BaseGame game, BaseGameView gameView, PetBalloonCrateView crate, ModelEventFloorChoosenGardenerData data)
    {
        if (data.floorId != crate.Item!.roomTemplateId)
            return;
        Vector3 place = crate.Transform.LocalPosition;
        crate.Transform.LocalPosition = place with { Y = place.Y + Hop };
        Tween.Move(crate.Transform, place, 0.5f, Ease.OutBounce);
    }
}

/// <summary>However the dialog is left, what the crate held is the player's.</summary>
public static class PetBalloonRareFindDialogExt
{
    private const string Offer = "PetBalloon";
    private const int WithGems = 3;

    private static readonly BoostRow offer = BoostRow.All[Offer];

    private static bool isTaken;

    internal static void Open(GardenGame game, GardenGameView gameView) =>
        Panel.Open<PetBalloonRareFindDialog>("pets/rare_find", panel => panel.Initialize(game, gameView, new IdleNum(PetRaising.BiscuitsInTin)));

    public static void Initialize(GardenGame game, GardenGameView gameView, PetBalloonRareFindDialog dialog, IdleNum lootAmount)
    {
        isTaken = false;
        dialog.CurrentAmountLabel!.Text = new StringParamLoc("PetEvent/Found", lootAmount);
        AfkRewardsClaimViewExt.Offer(game, gameView, dialog.TakeButton!, null, "Quest/Plain", 1, dialog.RequestClose);
        AfkRewardsClaimViewExt.Offer(game, gameView, dialog.AdsButton!, TeaBreak.Price(Offer), "PetEvent/WithTea", offer.Value, () => Take(game, dialog, TeaBreak.Price(Offer), (int)offer.Value));
        AfkRewardsClaimViewExt.Offer(game, gameView, dialog.GemsButton!, LootChest.ChestGems(offer.GemCost), "PetEvent/WithGems", WithGems, () => Take(game, dialog, LootChest.ChestGems(offer.GemCost), WithGems));
    }

    public static void OnClose(GardenGame game, GardenGameView gameView, PetBalloonRareFindDialog dialog) => GiveOnce(game, 1);

    private static void Take(GardenGame game, PetBalloonRareFindDialog dialog, LootChest price, int times) =>
        Payment.Pay(CoreGameManager.instance!.gardenGameAI.context, price, AnalyticsSource.StartGrant, "PetBalloon", error =>
        {
            if (error != null)
                return;
            GiveOnce(game, times);
            dialog.RequestClose();
        });

    private static void GiveOnce(GardenGame game, int times)
    {
        if (isTaken)
            return;
        isTaken = true;
        PetCrates.Give(game, times);
    }
}
