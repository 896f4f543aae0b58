namespace Tolvane.Merrowdale.Model;

/// <summary>A manager of the data that only the backend writes.</summary>
public abstract class AuxManager
{
    [NotStored] public bool isReady;
}
