namespace Tolvane;

/// <summary>Owns the save document, keeps it on disk and in step with the backend.</summary>
public class PlayerDataSubManager : MetaSubManager
{
}
