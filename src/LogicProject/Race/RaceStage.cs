using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Picture of the race with the player and the nearest rivals, ordered by their places. They sit in boats if the race is on water.
/// </summary>
public class RaceStage : Component
{
    /// <summary>The figures in drawing order: the one with the best place comes last, so that it stands in front.</summary>
    public UIUnitInfo[] racers = [];
    public Image[] boats = [];
    public Label[] places = [];
    public Image? ground;

    /// <summary>Flag on the player's boat.</summary>
    public GameObject? flag;
    public Label? newsText;

    internal void Show(BaseGame game, BaseGameView? gameView, LiveEventDef race, dbLeaderboardEntry<Avatar>[]? entries, int place)
    {
        RaceRow row = RaceRow.Of(race);
        ground!.Sprite = new TolAssetSprite(row.Ground).GetSprite();
        int first = Math.Clamp(place - racers.Length / 2, 0, Math.Max(0, (entries?.Length ?? 0) - racers.Length));
        for (int i = 0; i < racers.Length; i++)
        {
            int at = first + racers.Length - 1 - i;
            bool runs = at < entries?.Length;
            racers[i].GameObject.SetActive(runs);
            if (!runs)
                continue;
            if (at == place && game.avatarManager.you is { } you)
                racers[i].Initialize(game, gameView, you);
            else
                racers[i].Initialize(game, gameView, Races.Bear(entries![at])?.templateId);
            if (at == place)
            {
                flag!.SetActive(row.Boat != "");
                flag.Transform.SetParent(racers[i].Transform, keepWorldPosition: false);
                flag.Transform.SetAsFirstSibling();
            }
            boats[i].GameObject.SetActive(row.Boat != "");
            if (row.Boat != "")
                boats[i].Sprite = new TolAssetSprite(row.Boat).GetSprite();
            places[i].Text = (at + 1).ToString(CultureInfo.InvariantCulture);
        }
    }

    /// <summary>
    /// Shows a text: if rivals have overtaken the player since the leaderboard was last open, it names one of them; otherwise it explains
    /// the race.
    /// </summary>
    internal void Tell(dbLeaderboardEntry<Avatar>[]? entries, int place, int passed)
    {
        newsText!.Text = ScriptLocalization.Race.HowTo;
        if (passed > 0 && Races.Bear(entries![place - 1]) is { } rival)
            newsText.Text = passed == 1
                ? new StringParamLoc("Race/PassedOne", rival.name)
                : new StringParamLoc("Race/Passed", rival.name, passed - 1);
    }

    protected override void Destroyed()
    {
        foreach (UIUnitInfo racer in racers)
            racer.Unload();
    }
}
