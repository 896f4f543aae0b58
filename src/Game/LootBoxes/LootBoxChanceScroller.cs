namespace Tolvane.Merrowdale.View;

/// <summary>How often each thing comes out of a box.</summary>
public class LootBoxChanceScroller : LootBoxListScroller
{
    public TolAssetPrefab headerPrefab = new();

    protected override HookRef Rule(string method) => this.Hook(method);
}
