namespace Tolvane;

/// <summary>Polls for debug actions in development builds.</summary>
public class TolDebugSubManager : MetaSubManager
{
}
