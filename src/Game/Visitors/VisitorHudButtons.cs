/*
 * Provides the garden's buttons for the investor, for offered and running boosts and for a crate
 * with a gardener, plus anchors for the two boost buttons. Setup and clicks go to hooks, which
 * receive the button and can read its fields. The anchors ask a hook whether their button is
 * shown.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Aunt Truffle is at the door.</summary>
public class InvestorHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}

/// <summary>Somebody offers to quicken the garden.</summary>
public class BoostHudButton : HeadsUpDisplayButton
{
    /// <summary>
    /// Tells the hook which boost this button stands for. Left unset it is HarvestSpd, the member
    /// with value 0.
    /// </summary>
    public BoostType boostType;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}

public class BoostHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    /// <summary>
    /// Has its own copy of the kind, so it must be set to match the button it holds.
    /// </summary>
    public BoostType boostType;

    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}

/// <summary>A boost that runs: what it does and how long still.</summary>
public class BuffBoostHudButton : HeadsUpDisplayButton
{
    public BoostType boostType;
    public Label? multText, timeText;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    /// <summary>
    /// Called again and again while the button is up, which lets the hook keep the remaining time
    /// current.
    /// </summary>
    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}

public class BuffBoostHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public BoostType boostType;

    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}

/// <summary>A crate with one more gardener stands on a floor.</summary>
public class ExtraGardenerHudButton : HeadsUpDisplayButton
{
    public string? CrateFloorId { get; set; }

    public long CrateInstanceId { get; set; }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);

    /// <summary>
    /// Floor and instance together point to one crate, so they are cleared together, back to the
    /// values of a new button.
    /// </summary>
    public override void OnUnload() => (CrateFloorId, CrateInstanceId) = (null, 0);
}
