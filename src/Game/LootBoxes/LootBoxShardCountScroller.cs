namespace Tolvane.Merrowdale.View;

/// <summary>How many pieces of clothes come at once.</summary>
public class LootBoxShardCountScroller : LootBoxListScroller
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
