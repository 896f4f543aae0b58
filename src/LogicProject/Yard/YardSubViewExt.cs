using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Yards;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Creates the yard, and a price sign at each place where the player can buy the next step.</summary>
public static class YardSubViewExt
{
    private static readonly Vector3 atItsFoot = new(0, -0.12f, 0), aboveOutline = new(0, 0.37f, 0);

    /// <summary>Smallest distance between price signs and the edges of the screen, in canvas units.</summary>
    private const float Edge = 20;

    public static void OnInitialize(YardGame game, YardGameView gameView, YardSubView subView)
    {
        if (YardTemplate.GetById(game.yardTemplateId)?.yardPrefab?.GetPrefab<YardView>() is not { } template)
            return;
        subView.YardView = GameObject.Instantiate(template, subView.roomParent ?? subView.Transform);
        subView.YardView.Initialize(game, gameView, game.yardTemplateId!);
        ShowButtons(game, gameView, subView);
        subView.decorUpgradeButtonPool?.GetComponentInParent<UISafeArea>()?.onSafeAreaChanged.Set(() => PlaceButtons(subView), true);
    }

    public static void OnPostInitialize(YardGame game, YardGameView gameView, YardSubView subView) => subView.YardView?.PostInitialize();

    public static void OnModelEventDecorUpgradeChoiceChanged(YardGame game, YardGameView gameView, YardSubView subView,
        ModelEventDecorUpgradeChoiceChangedData data) => ShowButtons(game, gameView, subView);

    /// <summary>Animates a tapped place, and its price sign if it has one.</summary>
    internal static void Answer(YardSubView subView, string slotId)
    {
        Audio.AudioTrigger.PlaySound("sparkle");
        if (subView.YardView?.GetDecorSlotView(slotId) is { } place)
            Tween.Punch(place.Transform, 0.1f, 0.45f);
        foreach (DecorSlotUpgradeButton button in subView.decorUpgradeButtonPool!.GetActiveObjects<DecorSlotUpgradeButton>())
            if (button.DecorSlotId == slotId)
                Tween.Punch(button.Transform, 0.12f, 0.45f);
    }

    private static void ShowButtons(YardGame game, YardGameView gameView, YardSubView subView)
    {
        if (subView.decorUpgradeButtonPool is not { } pool || subView.YardView is not { } yard)
            return;
        pool.ReleaseAll();
        foreach (LootChoice choice in game.decorUpgradeChoices ?? [])
        {
            string slotId = choice.GetReward(0)!.dropType!;
            if (yard.GetDecorSlotView(slotId) != null)
                pool.Get<DecorSlotUpgradeButton>()?.Initialize(game, gameView, slotId, choice);
        }
        PlaceButtons(subView);
        // Update the empty places: they look different if the player can buy a step for them now.
        foreach (DecorSlotTemplate place in Places.Of(game))
            if (game.decorSlotsManager.GetDecorSlotById(place.templateId)?.curDecorId == null)
                yard.UpdateDecorSlotView(place.templateId);
    }

    /// <summary>
    /// Positions the price signs: each at the foot of its place, or above the outline of an empty place. Then moves them so that they don't
    /// overlap and are completely on the screen.
    /// </summary>
    private static void PlaceButtons(YardSubView subView)
    {
        var steps = (RectTransform)subView.decorUpgradeButtonPool!.Transform;
        float edge = Edge * steps.LossyScale.X;
        Lantern.Rect room = steps.GetWorldRect();
        room = new Lantern.Rect(room.X + edge, room.Y + edge, room.Width - 2 * edge, room.Height - 2 * edge);
        var others = new List<Lantern.Rect>();
        foreach (DecorSlotUpgradeButton button in subView.decorUpgradeButtonPool.GetActiveObjects<DecorSlotUpgradeButton>())
        {
            if (subView.YardView?.GetDecorSlotView(button.DecorSlotId!) is not { } place)
                continue;
            bool isEmpty = place.Game!.decorSlotsManager.GetDecorSlotById(place.DecorSlotId!)?.curDecorId == null;
            button.Transform.Position = place.Transform.Position + (isEmpty ? aboveOutline : atItsFoot);
            var sign = (RectTransform)button.Transform;
            foreach (Lantern.Rect other in others)
                sign.Position += new Vector3(UIRects.ShiftBeside(sign.GetWorldRect(), other, edge), 0);
            sign.Position += new Vector3(UIRects.ShiftInto(sign.GetWorldRect(), room), 0);
            others.Add(sign.GetWorldRect());
        }
    }
}
