namespace Tolvane.Merrowdale.View;

/// <summary>Button in the garden that opens the merge board.</summary>
public class MergeHudButton : RuledHudButton
{
    public string? MergeEventId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string mergeEventId)
    {
        MergeEventId = mergeEventId;
        Initialize(game, gameView, HudSubView!);
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
