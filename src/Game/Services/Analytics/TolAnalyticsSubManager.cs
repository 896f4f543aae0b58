namespace Tolvane;

/// <summary>Hands what is worth counting to the analytics providers.</summary>
public class TolAnalyticsSubManager : MetaSubManager
{
    public static bool isCCPAOptOut { get; private set; }

    public static void OnCCPAOptOutChanged(bool isOptOut) => isCCPAOptOut = isOptOut;
}
