using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.View;

/// <summary>Lays out the yard, and hangs a price over what can be done next.</summary>
public static class YardSubViewExt
{
    private static readonly Vector3 atItsFoot = new(0, -0.2f, 0);

    public static void OnInitialize(YardGame game, YardGameView gameView, YardSubView subView)
    {
        if (YardTemplate.GetById(game.yardTemplateId)?.yardPrefab?.GetPrefab<YardView>() is not { } template)
            return;
        subView.YardView = GameObject.Instantiate(template, subView.roomParent ?? subView.Transform);
        subView.YardView.Initialize(game, gameView, game.yardTemplateId!);
        ShowButtons(game, gameView, subView);
    }

    public static void OnPostInitialize(YardGame game, YardGameView gameView, YardSubView subView) => subView.YardView?.PostInitialize();

    public static void OnModelEventDecorUpgradeChoiceChanged(YardGame game, YardGameView gameView, YardSubView subView, ModelEventDecorUpgradeChoiceChangedData data) => ShowButtons(game, gameView, subView);

    /// <summary>Things like to be noticed. Where a next step can be had, its price hops as well.</summary>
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
            if (pool.Get<DecorSlotUpgradeButton>() is not { } button || yard.GetDecorSlotView(slotId) is not { } place)
                continue;
            button.Initialize(game, gameView, slotId, choice);
            button.Transform.Position = place.Transform.Position + atItsFoot;
        }
        // Others are cleared now.
        foreach (DecorSlotTemplate place in Places.Of(game))
            if (game.decorSlotsManager.GetDecorSlotById(place.templateId)?.curDecorId == null)
                yard.UpdateDecorSlotView(place.templateId);
    }
}
