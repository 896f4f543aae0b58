namespace Tolvane.Merrowdale.View;

/// <summary>Lists how many pieces of an outfit can come at once.</summary>
public class LootBoxShardCountScroller : LootBoxListScroller
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
