namespace Tolvane;

/// <summary>Starts the analytics and crash-reporting service, once it is allowed.</summary>
public class TolFirebaseBridgeSubManager : MetaSubManager
{
}
