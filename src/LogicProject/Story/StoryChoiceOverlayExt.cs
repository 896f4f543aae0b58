/*
 * Asks the player a story's question and offers two answers, each with an optional price.
 * Initialize fills in the question and its speaker, then calls Offer once per button. A click
 * pays, marks the panel as answered, requests its closing and runs the callback, with which
 * StoryScene stores the answer and ends its wait.
 */
using Tolvane.Audio;
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

public static class StoryChoiceOverlayExt
{
    public static void Initialize(this StoryChoiceOverlay panel, BaseGame game, BaseGameView gameView,
        StoryChoiceOverlay.StoryChoiceData data)
    {
        // The player can't close the panel without an answer.
        panel.isAnswered = false;
        panel.title!.Text = data.title;
        VocalisePlayer.Reset(data.voice);
        panel.textTyper!.Type(data.question);
        if (panel.iconAnchor != null)
            StoryScene.ShowFigure(panel.iconAnchor, UnitTemplate.GetUnitById(data.unitTemplateId)!);
        panel.emotions?.Play(data.emotion);
        Offer(game, gameView, panel, panel.optionA!, data.optionA, data.priceA, data.callbackA);
        Offer(game, gameView, panel, panel.optionB!, data.optionB, data.priceB, data.callbackB);
    }

    public static void OnUnload() => VocalisePlayer.Stop();

    private static void Offer(BaseGame game, BaseGameView gameView, StoryChoiceOverlay panel, UICostButton button, string text,
        LootChest? price, Action? chosen)
    {
        button.Initialize(game, gameView, price);
        button.GetButtonText()!.Text = text;
        button.onClick = () =>
        {
            // A null price means that the answer is free. If the panel belongs to another game
            // mode, the garden game pays.
            if (price is not null)
                (game as GardenGame ?? GameModes.instance!.gardenGame).ConsumeCost(price, AnalyticsSource.Story_BeatReward, "Choice");
            panel.isAnswered = true;
            panel.RequestClose();
            chosen?.Invoke();
        };
    }
}
