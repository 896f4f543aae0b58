/*
 * Fills a race's HUD button with its icon, time left and mark for a new garden, and opens the
 * garden's panel on a click.
 */
using Lantern;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

public static class LteHudButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, LteHudButton button, string liveEventId) =>
        button.anchorIcon!.AddOrGetChild<Image>()!.Sprite =
            new TolAssetSprite(RaceRow.Of(LiveEventDef.GetById(liveEventId)!).Icon).GetSprite();

    /// <summary>Shows the time left, and marks the garden as new until the player has visited it.</summary>
    internal static void Refresh(LteHudButton button)
    {
        button.timerText!.Text = TimeLeft.Until(LiveEventDef.GetById(button.LiveEventId)!.endAt);
        // Save is null too if the last visited garden belongs to another event, so the mark comes
        // back with each new event.
        button.anchorNew!.AddOrRemoveChild(EventGarden.Save() == null);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, LteHudButton button)
    {
        if (EventGarden.IsAnyOpen(game))
            EventGardenPanel.Open(game, gameView);
    }
}
