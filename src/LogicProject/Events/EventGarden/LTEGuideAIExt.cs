/*
 * Checks a few times a second whether the event of this garden is over, and if so leaves;
 * otherwise it opens the garden's panel once per save.
 */
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Tells about the event's garden at the first visit, and leads everybody home when the event is over.</summary>
public static class LTEGuideAIExt
{
    private const string Welcomed = "EventGardenWelcomed";

    private static Ticker tick = Ticker.FourFPS;

    public static void OnUpdate(LTEGuideAI guide, GardenLogicContext garden, YardLogicContext? yard, HouseLogicContext? house, float deltaTime)
    {
        // Nothing is done while a scene loads, so the goodbye isn't repeated during the switch.
        if (garden.View == null || !tick.Advance(deltaTime, out _) || TolSceneManager.instance is { isLoading: true })
            return;
        var game = (LTEGardenGame)garden.Game;
        if (EventGarden.IsOver(game))
        {
            Panel.Say("EventGarden/Over");
            EventGarden.Leave();
        }
        else if (!game.persistVarsManager.GetVar(Welcomed, false) && Panel.IsScreenFree)
        {
            // Set only when the panel can open; if the screen is busy, a later tick tries again.
            game.persistVarsManager.SetVar(Welcomed, true);
            EventGardenPanel.Open(game, garden.View);
        }
    }
}
