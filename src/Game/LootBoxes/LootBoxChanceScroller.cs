namespace Tolvane.Merrowdale.View;

/// <summary>Lists the contents of a loot box with their probabilities.</summary>
public class LootBoxChanceScroller : LootBoxListScroller
{
    public TolAssetPrefab headerPrefab = new();

    protected override HookRef Rule(string method) => this.Hook(method);
}
