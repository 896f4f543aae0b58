/*
 * Keeps the row of HUD buttons in step with the running event by comparing its id with the keys of
 * EventIdToButtons, four times a second and once at the start.
 */
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a HUD button for the running event's garden, and replaces it when another event starts while the game is open.</summary>
public static class LteHudButtonsExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, LteHudButtons row) => OnUpdateFourFPS(game, gameView, row);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, LteHudButtons row)
    {
        bool isOpen = Races.IsKnown(game) && EventGarden.IsAnyOpen(game) && HudGate.IsOpen(game, "EventGarden");
        LiveEventDef? running = isOpen ? LiveEventDef.GetActive() : null;
        // If B starts while A's button is shown, B's id is no key yet, so the row is unloaded
        // before B's button is added. Without an event this branch runs at every update.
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
            LteHudButtonExt.Refresh(button);
    }
}
