namespace Tolvane.Merrowdale.AI;

/// <summary>Perks of the garden and of its neighbours, and the boost that a break brings.</summary>
public class PerksAISubController : CoreGameAISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public void ConsumeCostToUnlockGardenPerk(string perkId) => this.Hook().Call(this, context, perkId);

    public bool IsCanWatchAdToBoost() => this.Hook().Ask(false, context);

    public void WatchAdToBoost(Action<bool> doneCallback) => this.Hook().Call(this, context, doneCallback);

    /// <summary>Empty when there is none left.</summary>
    public string GetNextNeighborPerkToUnlock() => this.Hook().Ask("", this, context);

    public void ConsumeCostToUnlockNeighborPerk(string neighborPerkId) => this.Hook().Call(this, context, neighborPerkId);
}
