/*
 * Narrows a rule-driven grid list to the garden: Initialize passes its arguments to Fill, and Rule
 * supplies this class's hook for a given method name.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>List of the perks for sale in this garden.</summary>
public class UIGardenPerksScroller : ShortRuledGridScroller
{
    public TolAssetPrefab cellPrefab = new();

    /// <summary>
    /// Null while the base class holds no game or one of another type.
    /// </summary>
    public new GardenGame? Game => base.Game as GardenGame;

    public new GardenGameView? GameView => base.GameView as GardenGameView;

    public Action<int>? onPerkBuyRequested { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, bool isDelayLoad, bool isKeepPosition) =>
        Fill(game, gameView, isDelayLoad, isKeepPosition);

    public override void OnUnload()
    {
        onPerkBuyRequested = null;
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
