namespace Tolvane;

/// <summary>Buys products at the platform's store.</summary>
public class TolStoreSubManager : MetaSubManager
{
}
