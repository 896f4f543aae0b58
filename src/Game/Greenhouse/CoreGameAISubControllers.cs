/*
 * Connects the greenhouse's features to their rules. CoreGameAI creates one controller of each
 * kind, and the controllers forward requests and updates to hooks, mostly with themselves and the
 * shared context as arguments. Little state is kept here: Mama Bear's time goes into the garden
 * save's persistent variables, while the partner's countdown and ID are plain fields of the
 * controller.
 */
namespace Tolvane.Merrowdale.AI;

/// <summary>A feature of the one-room garden.</summary>
public abstract class CoreGameAISubController : ControllerFeature<GameLogicContext>;

public class CropAISubController : CoreGameAISubController
{
    public void ConsumeCostAndUnlockCrop(string cropTemplateId) => this.Hook().Call(this, context, cropTemplateId);

    public void ConsumeCostToLvlUpCrop(string cropTemplateId) => this.Hook().Call(this, context, cropTemplateId);
}

public class TableAISubController : CoreGameAISubController
{
    public int lastCachedGuestsUnlocked;

    /// <summary>
    /// Passes no deltaTime, unlike the partner's update, so the rule can't measure elapsed time
    /// from its arguments.
    /// </summary>
    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context);

    public void ConsumeCostAndUnlockTable(int tableSetIndex) => this.Hook().Call(this, context, tableSetIndex);
}

/// <summary>Perks of the garden and of its neighbours, and the boost that a break brings.</summary>
public class PerksAISubController : CoreGameAISubController
{
    /// <summary>
    /// Names its hook explicitly, so the string must stay equal to the name that the rule uses.
    /// </summary>
    public override void OnFirstUpdate() => this.Hook("FirstUpdate").Call(this, context);

    public void ConsumeCostToUnlockGardenPerk(string perkId) => this.Hook().Call(this, context, perkId);

    /// <summary>
    /// The rule receives only the context, not this controller, unlike the other hooks of this
    /// class.
    /// </summary>
    public bool IsCanWatchAdToBoost() => this.Hook().Ask(false, context);

    public void WatchAdToBoost(Action<bool> doneCallback) => this.Hook().Call(this, context, doneCallback);

    /// <summary>Empty when there is none left.</summary>
    public string GetNextNeighborPerkToUnlock() => this.Hook().Ask("", this, context);

    public void ConsumeCostToUnlockNeighborPerk(string neighborPerkId) => this.Hook().Call(this, context, neighborPerkId);
}

/// <summary>Mama Bear wakes now and then and lets the player choose a present.</summary>
public class MamaBearAISubController : CoreGameAISubController
{
    /// <summary>
    /// Key in the garden's save. Changing it would make existing saves answer -1, as if no time had
    /// been set.
    /// </summary>
    public const string KEY_MAMA_BEAR_READY_UNIX = "MamaReadyUnix";

    public override void Initialize(GameLogicContext context)
    {
        // The base runs before the hook, so that a rule which calls back into this controller
        // finds the base's setup done.
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    /// <summary>When she has her next present; -1 before the first.</summary>
    public long GetMamaBearReadyAtUnix() => context.Game.persistVarsManager.GetVar(KEY_MAMA_BEAR_READY_UNIX, -1L);

    public void SetMamaBearReadyAtUnix(long unixAt) => context.Game.persistVarsManager.SetVar(KEY_MAMA_BEAR_READY_UNIX, unixAt);

    public LootChoice[] GetOrGenMamaBearReward() => this.Hook().Ask(Array.Empty<LootChoice>(), this, context);

    /// <summary>
    /// Both callback arguments can be null, so callers must handle a claim that brings no loot.
    /// </summary>
    public void ClaimMamaBearReward(int selection, Action<string?, LootChest[]?> doneCallback) => this.Hook().Call(this, context, selection, doneCallback);
}

/// <summary>A visitor who pays the garden a present.</summary>
public class PartnerAISubController : CoreGameAISubController
{
    public float secTillPartner;
    public long partnerInstanceId = -1;

    public override void Initialize(GameLogicContext context)
    {
        base.Initialize(context);
        this.Hook().Call(this, context);
    }

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    /// <summary>
    /// The result can be null, so callers must check it before showing a present.
    /// </summary>
    public LootChest? GetOrGenPartnerReward() => this.Hook().Ask((LootChest?)null, this, context);

    public void ClaimPartnerReward(Action<string?, LootChest?> doneCallback) => this.Hook().Call(this, context, doneCallback);

    public void DismissPartner() => this.Hook().Call(this, context);
}
