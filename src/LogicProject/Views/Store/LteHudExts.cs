/*
 * Keeps the HUD row in line with the live event that is running, and opens the matching garden on
 * a click. The periodic update swaps the button when another event takes over, then refreshes the
 * remaining time. EventIdToButtons, keyed by event ID, tells whether the running event already has
 * its button.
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
        LiveEventDef? running = Races.IsKnown(game) ? LiveEventDef.GetActive() : null;
        // If event A gives way to B, B has no entry yet, so the row is unloaded and a button for B
        // is taken from the pool. While B runs, later updates skip this block. With no event, the
        // row is unloaded and hidden.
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
        foreach (LteHudButton button in row.EventIdToButtons.Values)
            LteHudButtonExt.ShowTime(button);
    }
}

public static class LteHudButtonExt
{
    /// <summary>A garden is known by what grows there first.</summary>
    public static void Initialize(BaseGame game, BaseGameView gameView, LteHudButton button, string liveEventId)
    {
        // Needs a known event ID and a garden with at least one crop floor, as the first one
        // supplies the icon.
        GardenTemplate garden = GardenTemplate.GetGardenTemplateById(LiveEventDef.GetById(liveEventId)!.eventType.ToLTEGardenTemplateId())!;
        button.anchorIcon!.AddOrGetChild<Image>()!.Sprite = CropTemplate.GetCropById(garden.cropFloorDefs[0].defId)!.iconSprite?.GetSprite();
    }

    internal static void ShowTime(LteHudButton button) =>
        button.timerText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(LiveEventDef.GetById(button.LiveEventId)!.endAt - ServerTime.Unix));

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, LteHudButton button)
    {
        // The event garden wins if both are open; if neither is, the click does nothing.
        if (EventGarden.IsOpen(game))
            EventGardenPanel.Open(game, gameView);
        else if (Greenhouse.IsOpen(game))
            Greenhouse.Enter();
    }
}
