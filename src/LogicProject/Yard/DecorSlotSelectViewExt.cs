using System.Numerics;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Panel in which the player chooses a look for a place of the yard. Each look can be previewed in the yard behind the panel.
/// </summary>
public static class DecorSlotSelectViewExt
{
    /// <summary>
    /// For places below <see cref="LowerHalf"/>, in world units from the yard's upper edge, the panel opens at the top of the screen, so
    /// that it doesn't cover them. <see cref="BelowCounters"/> is its offset there, in canvas units.
    /// </summary>
    private const float LowerHalf = -4.3f, BelowCounters = -200;

    internal static void Open(YardLogicContext context, string slotId)
    {
        if (context.View is { } view
            && context.Ai.GetAISubController<DecorSlotAISubController>()!.GetSecondaryChoices(slotId) is { } choices)
            Panel.Open<DecorSlotSelectView>("yard/choose", panel => panel.Initialize(context.Game, view, slotId, choices));
    }

    public static void Initialize(YardGame game, YardGameView gameView, DecorSlotSelectView panel, string slotId, LootChoice[] choices)
    {
        if (gameView.GetSubView<YardSubView>()?.YardView?.GetDecorSlotView(slotId)?.GetPositionInRoomSpace().Y < LowerHalf
            && panel.GameObject.Find("Foot/Panel")?.RectTransform is { } sheet)
            sheet.Set(new Vector2(0.5f, 1), new Vector2(0.5f, 1), new Vector2(0.5f, 1), new Vector2(0, BelowCounters), sheet.SizeDelta);
        for (int i = 0; i < panel.lootChoiceViews.Length; i++)
        {
            DecorLootChoiceView look = panel.lootChoiceViews[i]!;
            look.GameObject.SetActive(i < choices.Length);
            if (i >= choices.Length)
                continue;
            look.Initialize(game, gameView, choices[i], i);
            look.picture?.Sprite = DecorTemplate.GetById(DecorOf(choices[i]))?.sprite?.GetSprite();
            look.onPreviewRequested = decorId =>
                gameView.ViewEventDecorPreviewRequested?.Invoke(
                    EventDataPool.instance.GetViewEventDecorPreviewRequestedData(slotId, decorId));
            look.onSelected = (choice, cost) => Choose(gameView, slotId, choices[choice], choice, cost);
        }
    }

    public static void OnOpen(YardGame game, YardGameView gameView, DecorSlotSelectView panel)
    {
        ShowPrices(gameView, isShown: false);
        DecorLootChoiceViewExt.OnPreviewButtonClick(game, gameView, panel.lootChoiceViews[0]!);
    }

    /// <summary>Closes the panel when the player has chosen a look.</summary>
    public static void OnModelEventDecorUpdated(YardGame game, YardGameView gameView, DecorSlotSelectView panel,
        ModelEventDecorUpdatedData data)
    {
        if (data.decorSlotId == panel.DecorSlotId)
            panel.RequestClose();
    }

    /// <summary>If the player closes the panel without a choice, uses the free look, because the step is already paid for.</summary>
    public static void OnClose(YardGame game, YardGameView gameView, DecorSlotSelectView panel)
    {
        ShowPrices(gameView, isShown: true);
        if (panel.DecorSlotId is not { } slotId || game.decorSlotsManager.GetDecorSlotById(slotId) is not { } slot
            || slot.choosenTier >= slot.curTier)
            return;
        DecorLootChoiceView free = Array.Find(panel.lootChoiceViews, static l => l!.LootChoice?.GetCostCount() == 0)
            ?? panel.lootChoiceViews[0]!;
        Choose(gameView, slotId, free.LootChoice!, free.ChoiceIndex, 0);
    }

    internal static string DecorOf(LootChoice choice) => choice.rewards!.First(static r => r.specType == SpecType.Unlock_Decor).dropType!;

    /// <summary>Shows or hides the price signs in the yard. They are hidden during the choice, as they would cover the preview.</summary>
    private static void ShowPrices(YardGameView gameView, bool isShown) =>
        gameView.GetSubView<YardSubView>()?.decorUpgradeButtonPool?.GameObject.SetActive(isShown);

    private static void Choose(YardGameView gameView, string slotId, LootChoice choice, int index,
        int cost) => gameView.ViewEventDecorSlotChoiceSelected?.Invoke(
        EventDataPool.instance.GetViewEventDecorSlotChoiceSelectedData(slotId, choice, index, cost));
}
