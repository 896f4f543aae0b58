namespace Tolvane.Merrowdale.Model;

/// <summary>Named variables of a garden or a yard. A value can only be read as the type that it was stored as.</summary>
public class PersistVarsManager : AuxDataManager<PersistVarsManager>, ICustomVars
{
    public Dictionary<string, object>? customVars = [];

    public bool IsHasVar<T>(string key) => customVars.TryGet(key, out T _);

    public T GetVar<T>(string key, T defaultValue) => customVars.Get(key, defaultValue);

    public void SetVar(string key, object value) => (customVars ??= [])[key] = value;

    public void ClearVar(string key) => customVars?.Remove(key);
}
