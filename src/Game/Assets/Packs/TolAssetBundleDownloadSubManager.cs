namespace Tolvane;

/// <summary>Brings asset packs that are missing or newer at the backend.</summary>
public class TolAssetBundleDownloadSubManager : MetaSubManager
{
}
