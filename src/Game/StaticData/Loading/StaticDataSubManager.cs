namespace Tolvane;

/// <summary>Loads the static data files and finds each model by its type.</summary>
public class StaticDataSubManager : MetaSubManager
{
}
