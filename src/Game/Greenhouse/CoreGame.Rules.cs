/*
 * Forwards the greenhouse's questions about costs, loot and levels to rule hooks, so the formulas
 * can change without touching the model, which passes itself along as context.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>What the rules of the one room answer.</summary>
public partial class CoreGame
{
    public override bool IsHaveEnough(LootChest chest) => this.Hook().Ask(false, this, chest);

    public void GrantLoot(LootChest chest, AnalyticsSource src, string secondaryContext = "") => this.Hook().Call(this, chest, src, secondaryContext);

    public IdleNum GetXpToNextLvl(int curLvl) => this.Hook().Ask(IdleNum.zero, this, curLvl);
}
