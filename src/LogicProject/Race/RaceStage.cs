using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A picture of the race: the player and those around them, the first one in front, and in boats if the race is on water.
/// </summary>
public class RaceStage : Component
{
    /// <summary>Ordered from the last place to the first.</summary>
    public UIUnitInfo[] racers = [];
    public Image[] boats = [];
    public Label[] places = [];
    public Image? ground;

    /// <summary>Marks the player's boat.</summary>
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

    /// <summary>Names a rival who has passed the player since they last looked; otherwise says what the race is about.</summary>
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
