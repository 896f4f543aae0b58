namespace Tolvane.Merrowdale.AI;

/// <summary>The places of the yard: what can be opened next, and what to put there.</summary>
public class DecorSlotAISubController : YardAISubController
{
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public LootChoice[]? GetOrGenNextDecorUnlocks() => this.Hook().Ask((LootChoice[]?)null, this, context);

    /// <summary>Why a choice can't be bought; nothing when it can.</summary>
    public string? PurchaseDecorCheck(LootChoice primaryChoice) => this.Hook().Ask((string?)null, this, context, primaryChoice);

    public string? PurchaseDecorUnlock(LootChoice primaryChoice) => this.Hook("PurchaseDecor").Ask((string?)null, this, context, primaryChoice);

    public LootChoice[]? GetSecondaryChoices(string decorSlotId) => this.Hook().Ask((LootChoice[]?)null, this, context, decorSlotId);

    public void ChooseDecor(string decorSlotId, LootChoice choice, int costIndex, Action<string?, LootChest[]?> doneCallback) =>
        this.Hook().Call(this, context, decorSlotId, choice, costIndex, doneCallback);
}
