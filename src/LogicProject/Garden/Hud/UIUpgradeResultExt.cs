using Lantern;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the result of an upgrade: a banner for stars and perks, or just the new value of a basket for single levels.</summary>
public static class UIUpgradeResultExt
{
    private const float InSec = 0.28f, MajorSec = 1.9f, MinorSec = 0.9f;

    /// <summary>
    /// Layout in pixels of the 1080 wide design. For the panel with a basket's new value: distance above the finger, how far it rises, and
    /// the least distance of its middle from the screen's sides. For the banner: distance from the top, just below the quest.
    /// </summary>
    private const float OverFinger = 96, Rise = 44, Edge = 235, BannerTop = 282;

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, UIUpgradeResult view, ModelEventFloorLvlUpData data)
    {
        CropTemplate crop = CropTemplate.GetCropById(data.floorId)!;
        if (data.rewards is { Length: > 0 })
        {
            ShowMajor(gameView, view, data.floorId, new StringParamLoc("Upgrade/Star", crop.name),
                Events.EventCards.Of(game.Template, data.floorId) is { } card
                ? new StringParamLoc("EventGarden/Card", UnitTemplate.GetUnitById(card.staffTemplateId)!.name)
                : new StringParamLoc("Toast/Star", crop.name));
            return;
        }
        if (data.newLvl == 0)
            return;
        // The basket's value before the upgrade is the present one divided by the growth of the levels just bought.
        IdleNum now = GardenIncome.Of(game).Delivery(data.floorId);
        var def = (CropFloorDef)game.Template.GetFloorDefById(data.floorId)!;
        view.minorDescText!.Text = crop.name;
        view.minorOldValText!.Text =
            (now / IdleNumUtil.Pow(GardenIncome.GrowthOf(game.gardenLvl, def), data.newLvl - data.oldLvl)).ToString();
        view.minorNewValText!.Text = now.ToString();
        if (!view.minorPanel!.ActiveSelf)
            RiseFromFinger(view.minorPanel);
        view.MinorShow = Show(view, view.minorPanel, MinorSec, view.MinorShow);
    }

    public static void OnModelEventFloorPerkLvlUp(GardenGame game, GardenGameView gameView, UIUpgradeResult view,
        ModelEventFloorPerkLvlUpData data)
    {
        PerkDef def = game.Template.GetFloorDefById(data.floorId)!.GetPerkDefBySpecType(data.perkSpecType)![data.newPerkLvl];
        ShowMajor(gameView, view, data.floorId, def.GetName(), def.GetDescription());
    }

    /// <summary>Places the panel above the player's finger, and lets it rise a little.</summary>
    private static void RiseFromFinger(GameObject panel)
    {
        if (panel.GetComponentInParent<Canvas>()?.DrawingCamera is not { } camera)
            return;
        float unit = Canvas.PixelsPerUnit;
        System.Numerics.Vector2 finger = Pointer.Current.PressPosition;
        panel.Transform.Position =
            camera.ScreenToWorld(new(Math.Clamp(finger.X, Edge * unit, Camera.ScreenSize.X - Edge * unit), finger.Y + OverFinger * unit));
        Tween.Move(panel.Transform, panel.Transform.LocalPosition + new System.Numerics.Vector3(0, Rise, 0), MinorSec, Ease.OutCubic);
    }

    private static void ShowMajor(GardenGameView gameView, UIUpgradeResult view, string floorId, StringParamLoc title, StringParamLoc text)
    {
        (view.majorTitleText!.Text, view.majorText!.Text) = (title, text);
        if (gameView.GetSubView<GardenSubView>()?.GardenView?.GetFloorView(floorId) is { } floor)
            LeaveFree(floor.GetBounds(), view.majorPanel!);
        view.MajorShow = Show(view, view.majorPanel!, MajorSec, view.MajorShow);
    }

    /// <summary>Places the banner below the quest or, if it would cover the upgraded floor there, below that floor.</summary>
    private static void LeaveFree(Rect floor, GameObject banner)
    {
        var place = (RectTransform)banner.Transform;
        place.AnchoredPosition = new(0, -BannerTop);
        if (banner.GetComponentInParent<Canvas>()?.DrawingCamera is not { } camera || Camera.Main is not { } eye)
            return;
        float top = place.Position.Y, height = place.Size.Y * place.Parent!.WorldMatrix.M22;
        float foot = camera.ScreenToWorld(eye.WorldToScreen(new(floor.Min, 0))).Y,
            head = camera.ScreenToWorld(eye.WorldToScreen(new(floor.Max, 0))).Y;
        if (foot < top && head > top - height)
            place.Position = place.Position with { Y = foot };
    }

    /// <summary>
    /// Pops the panel up, keeps it for a moment and fades it out. If it is still visible from the last upgrade, the time starts again.
    /// </summary>
    private static Tween Show(UIUpgradeResult view, GameObject panel, float sec, Tween last)
    {
        last.Stop();
        CanvasGroup group = panel.GetComponent<CanvasGroup>()!;
        float grown = panel.ActiveSelf ? 1 : 0;
        panel.SetActive(true);
        return Tween.Run(view, sec, Ease.Linear, t =>
        {
            float size = Math.Max(grown, Ease.OutBack.At(Math.Min(1, t * sec / InSec)));
            panel.Transform.LocalScale = new System.Numerics.Vector3(size, size, 1);
            group.Alpha = Math.Min(1, (1 - t) * sec / InSec);
        }, () => panel.SetActive(false));
    }
}
