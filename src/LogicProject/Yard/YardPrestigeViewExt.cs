/*
 * Prepares the panel where the player confirms the move to the next yard, with its content
 * depending on whether the present yard is finished. The button closes the panel and raises an
 * event; YardViewEventAIHandler then starts the prestige.
 */
namespace Tolvane.Merrowdale.View;

public static class YardPrestigeViewExt
{
    public static void Initialize(YardGame game, YardGameView gameView, YardPrestigeView panel)
    {
        // Show the next yard once the player can move there.
        YardTemplate? yard = game.IsYardFullyUpgarded()
            ? YardTemplate.GetByIndex(game.yardLvl + 1)
            : YardTemplate.GetById(game.yardTemplateId);
        panel.titleText?.Text = yard?.name ?? "";
        panel.thumbnailRndr?.SetAndUpdateSprite(yard?.yardThumbnail);
        panel.hintText?.Text = game.IsYardFullyUpgarded()
            ? ScriptLocalization.Yard.Finished
            : new StringParamLoc("Yard/StepsLeft", YardPrestigeHudButtonExt.Steps(game));
        // In an unfinished yard the button is disabled, and the hint above shows the progress from
        // Steps, such as "3/8".
        panel.prestigeButton?.buttonState = game.IsYardFullyUpgarded() ? UI.ButtonState.Normal : UI.ButtonState.Disabled;
        foreach (LootChest reward in PrestigeYardAISubControllerExt.Rewards)
            panel.rewardsPool?.Get<UIResourceInfo>()?.Initialize(game, reward.specType, reward.dropCount);
    }

    public static void OnPrestigeButtonClick(YardGame game, YardGameView gameView, YardPrestigeView panel)
    {
        panel.RequestClose();
        gameView.ViewEventYardPrestigeRequested?.Invoke(EventDataPool.instance.GetViewEventYardPrestigeRequestedData());
    }
}
