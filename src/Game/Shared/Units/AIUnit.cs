namespace Tolvane.Merrowdale.AI;

/// <summary>Base class of a unit's actions, such as a walk.</summary>
public class AIActionBase
{
    public long instanceId = 1;
    public bool isCompleted;
    public string? actionType;

    public virtual void OnUpdate(LogicContext context, float deltaTime, Unit unit) { }
}

/// <summary>A unit's current work: a list of actions, of which the first unfinished one runs.</summary>
public class AIUnit : IDataStore
{
    private Dictionary<string, object>? dataStore;

    public long lastAIActionInstanceId = -1;
    public List<AIActionBase> aiActions = [];
    public string? defaultAIDispatcher;
    public List<string> completedDispatch = [];
    public long aiRequestId;
    public float awakeSecLeft = -1;
    public PathCursor pathfindingCursor;

    /// <summary>Whether the unit has nothing left to do and may be given work. Actions run in order, so the last one ends last.</summary>
    public bool IsIdle => aiActions.Count == 0 || aiActions[^1].isCompleted;

    public void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        awakeSecLeft -= deltaTime;
        if (IsIdle)
            return;
        for (int i = 0; i < aiActions.Count; i++)
        {
            if (aiActions[i].isCompleted)
                continue;
            aiActions[i].OnUpdate(context, deltaTime, unit);
            return;
        }
    }

    public AIActionBase? GetAIActionOfType(string aiActionType) => aiActions.Find(a => a.actionType == aiActionType);

    /// <summary>Removes all actions. Clears the path, too: an interrupted walk must not affect the next one.</summary>
    public void ClearAIActions()
    {
        aiActions.Clear();
        pathfindingCursor = default;
    }

    public virtual T GetDataStoreValue<T>(string key, T defaultValue) =>
        dataStore?.GetValueOrDefault(key) is { } value ? (T)value : defaultValue;

    public virtual void SetDataStoreValue(string key, object value) => (dataStore ??= [])[key] = value;
}
