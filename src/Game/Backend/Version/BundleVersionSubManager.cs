namespace Tolvane;

/// <summary>Checks at start, and after a long pause, whether the backend still speaks this build's language.</summary>
public class BundleVersionSubManager : MetaSubManager
{
}
