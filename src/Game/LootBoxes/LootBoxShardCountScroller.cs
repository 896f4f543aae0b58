namespace Tolvane.Merrowdale.View;

/// <summary>Lists how many shards of an outfit a box can contain, with the probability of each number.</summary>
public class LootBoxShardCountScroller : LootBoxListScroller
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
