/*
 * Keeps the race's id for the rules from Initialize to OnUnload, while the base class runs the
 * grid.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Lists the bonuses for wearing several of the race's outfits.</summary>
public class UIRaceSetBonusScroller : ShortRuledGridScroller
{
    public UIRaceSetBonusCell? cellPrefab;

    public string? EventId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string eventId, bool isDelayLoad, bool isKeepPosition)
    {
        // Set before Fill, so that the id is there for code that runs during the fill.
        EventId = eventId;
        Fill(game, gameView, isDelayLoad, isKeepPosition);
    }

    public override void OnUnload()
    {
        EventId = null;
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
