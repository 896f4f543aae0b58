namespace Tolvane.Merrowdale.Model;

/// <summary>Counts of resources by kind.</summary>
public class ResourceManager : AuxDataManager<ResourceManager>
{
    public Dictionary<SpecType, IdleNum> resources = [];

    public IdleNum Get(SpecType specType) => resources.GetValueOrDefault(specType);

    /// <summary>Adds to a count; it never falls below zero.</summary>
    public void Modify(SpecType specType, IdleNum delta) => resources[specType] = IdleNumUtil.Max(IdleNum.zero, Get(specType) + delta);

    public void Reset() => resources.Clear();
}
