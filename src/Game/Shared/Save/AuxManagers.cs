namespace Tolvane.Merrowdale.Model;

/// <summary>A manager of the data that only the backend writes.</summary>
public abstract class AuxManager
{
    [NotStored] public bool isReady;
}

public class NameManager : AuxManager
{
    public int nameChangeCredits;
    public string? name;
    public string? safeName;
}
