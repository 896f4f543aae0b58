using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Common behaviour of the components in a unit's view.</summary>
public static class UnitViewCtrlExt
{
    /// <summary>
    /// Chance in each update that a speech bubble hops. With four updates a second, this happens about every six seconds.
    /// </summary>
    private const float HopChance = 0.04f;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, UnitView view, UnitViewCtrl ctrl)
    {
        if (ctrl is UnitViewCtrlIcon icon)
            icon.locIcon = ctrl is UnitViewCtrlCarryCrop or UnitViewCtrlCarryHoney ? view.locCarried : view.locIcon;
        // Only where guests appear at their places; into the garden's lounge they walk or drive. Wait a moment before playing the effect,
        // because the unit gets its place only after it was created.
        else if (ctrl is UnitViewCtrlEnterVfx && gameView is not GardenGameView)
            ctrl.CallLater(() => GardenEffects.Play(gameView, GardenEffects.Dust, ctrl.Transform.Position), 0.1f);
    }

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, UnitView view, UnitViewCtrl ctrl, float deltaTime)
    {
        if (ctrl is not UnitViewCtrlClickable { iconInstance: { ActiveSelf: true } bubble })
            return;
        if (view.Unit?.unitState is UnitStateBattlePassCDWait wait)
            bubble.GetComponent<BattlePassUnitHud>()!.timerText!.Text =
                TimeUtil.GetTimeSpanString(TimeSpan.FromSeconds(Math.Max(0, wait.waitUntil - ServerTime.Unix)),
                    TimeUtil.TimeSpanFormat.Mixed);
        else if (bubble.GetComponent<UnitViewStoryReqWidget>() is { } story && game is GardenGame garden)
            Stories.ShowRequirement(garden, story);
        else if (bubble.GetComponent<UnitViewDecorShopGuestBubbleWidget>() is { } seller)
            ShowTimeLeft(seller, DecorShop.NextWindowAt(game) - ServerTime.Unix);
        else if (view.Unit?.unitState is UnitStateFestAFKBearReward gathering)
            bubble.GetComponent<FestivalBasketHud>()!.Show(gathering);
        if (GlobalRandom.Range(0f, 1f) < HopChance)
            Tween.Punch(bubble.Transform, 0.18f, 0.5f);
    }

    private static void ShowTimeLeft(UnitViewDecorShopGuestBubbleWidget seller, long sec)
    {
        if (sec == seller.lastSecondsShown)
            return;
        seller.lastSecondsShown = sec;
        seller.resetTimer!.timerText!.Text = TimeLeft.Of(TimeSpan.FromSeconds(Math.Max(0, sec)));
    }

    public static void OnUnitClicked(BaseGame game, BaseGameView gameView, UnitView view, UnitViewCtrl ctrl)
    {
        if (ctrl is UnitViewCtrlIcon { iconInstance: { ActiveSelf: true } icon })
            Tween.Punch(icon.Transform, 0.15f);
    }

    public static void OnUnload(BaseGame game, BaseGameView gameView, UnitView view, UnitViewCtrl ctrl)
    {
        if (ctrl is UnitViewCtrlIcon icon)
            UnitIcons.PutAway(icon);
    }
}

public static class UnitViewCtrlAvatarHandler
{
    public static void OnModelEventGearEquipped(BaseGame game, BaseGameView gameView, UnitViewCtrlAvatar ctrl,
        ModelEventGearEquippedData data) => UnitViewExt.Dress(game, ctrl.UnitView!);

    public static void OnModelEventOutfitEquipped(BaseGame game, BaseGameView gameView, UnitViewCtrlAvatar ctrl,
        ModelEventOutfitEquippedData data) => UnitViewExt.Dress(game, ctrl.UnitView!);
}

public static class UnitViewCtrlPetHandler
{
    public static void OnModelEventOwnedPetUpdated(BaseGame game, BaseGameView gameView, UnitViewCtrlPet ctrl,
        ModelEventOwnedPetUpdatedData data) => UnitViewExt.Dress(game, ctrl.UnitView!);
}

/// <summary>Changes the look of a unit when it gets a new costume.</summary>
public static class UnitViewCtrlSkinHandler
{
    public static void OnModelEventSkinChanged(BaseGame game, BaseGameView gameView, UnitViewCtrlSkin ctrl, ModelEventSkinChangedData data)
    {
        if (ctrl.Unit?.templateId != data.unitId)
            return;
        UnitViewExt.Dress(game, ctrl.UnitView!);
        GardenEffects.Play(gameView, GardenEffects.Sparkle, ctrl.Transform.Position + new System.Numerics.Vector3(0, 0.5f, 0));
    }
}

/// <summary>Lets Mama Bear cheer when she has counted the coins in the till, and when she gets new clothes.</summary>
public static class UnitViewCtrlMamaBearAnimHandler
{
    private const float CheerSec = 1.2f;

    public static void OnModelEventItemBoxUpdated(BaseGame game, BaseGameView gameView, UnitViewCtrlMamaBearAnim ctrl,
        ModelEventItemBoxUpdatedData data)
    {
        if (data.newItemCount >= data.oldItemCount || ctrl.UnitView?.UnitSprite is not { } figure)
            return;
        Cheer(ctrl, figure);
    }

    /// <summary>Lets Mama Bear cheer when she gets new clothes.</summary>
    public static void OnSpriteChanged(BaseGame game, BaseGameView gameView, UnitViewCtrlMamaBearAnim ctrl)
    {
        if (ctrl.UnitView?.UnitSprite is { } figure)
            Cheer(ctrl, figure);
    }

    private static void Cheer(UnitViewCtrlMamaBearAnim ctrl, UnitSprite figure)
    {
        figure.Clips = ("cheer", "walk");
        ctrl.CallLater(() => figure.Clips = ("idle", "walk"), CheerSec);
    }
}
