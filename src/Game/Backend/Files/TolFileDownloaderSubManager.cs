namespace Tolvane;

/// <summary>Fetches the file manifest and whatever files are newer than the ones at hand.</summary>
public class TolFileDownloaderSubManager : MetaSubManager
{
}
