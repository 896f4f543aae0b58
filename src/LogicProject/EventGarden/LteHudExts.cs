/*
 * Shows a HUD button for the event whose garden can be entered, and handles its content and
 * clicks. Each update compares the running event's id with the row's keys, rebuilds the row if
 * they differ, and then refreshes the buttons. A click leads to a tower's panel or straight into
 * the greenhouse.
 */
using Lantern;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

/// <summary>The garden that the running event brings. One event follows the other while the game is open.</summary>
public static class LteHudButtonsExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, LteHudButtons row) => OnUpdateFourFPS(game, gameView, row);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, LteHudButtons row)
    {
        // Becomes null as soon as neither garden can be entered, which can be before the race
        // ends, so the button goes away early.
        LiveEventDef? running = Races.IsKnown(game) && (EventGarden.IsOpen(game) || Greenhouse.IsOpen(game)) ? LiveEventDef.GetActive() : null;
        if (running == null || !row.EventIdToButtons.ContainsKey(running.id))
        {
            row.OnUnload();
            if (running != null)
            {
                LteHudButton button = row.buttonPool!.Get<LteHudButton>()!;
                row.EventIdToButtons[running.id] = button;
                button.Initialize(game, gameView, running.id);
            }
            row.GameObject.SetActive(running != null);
        }
        // Runs also when the row was kept, because the time left changes between rebuilds.
        foreach (LteHudButton button in row.EventIdToButtons.Values)
            LteHudButtonExt.Refresh(button);
    }
}

public static class LteHudButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, LteHudButton button, string liveEventId) =>
        button.anchorIcon!.AddOrGetChild<Image>()!.Sprite = new TolAssetSprite(RaceRow.Of(LiveEventDef.GetById(liveEventId)!).Icon).GetSprite();

    /// <summary>It is new until the player has been there.</summary>
    internal static void Refresh(LteHudButton button)
    {
        // Both times are in seconds: an end 5400 seconds ahead gives a span of 1 hour 30 minutes.
        button.timerText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(LiveEventDef.GetById(button.LiveEventId)!.endAt - ServerTime.Unix));
        button.anchorNew!.AddOrRemoveChild(EventGarden.Save() == null);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, LteHudButton button)
    {
        HudDrawer.CloseOpened();
        // Checked again at the click, since the garden may have closed after the last refresh;
        // then only the drawer closes.
        if (EventGarden.IsOpen(game))
            EventGardenPanel.Open(game, gameView);
        else if (Greenhouse.IsOpen(game))
            Greenhouse.Enter();
    }
}
