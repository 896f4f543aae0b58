namespace Tolvane;

/// <summary>Answers every request to show an ad.</summary>
public class TolAdsSubManager : MetaSubManager
{
    public static TolAdsSubManager? instance => MetaManager.instance?.GetSubManager<TolAdsSubManager>();

    public bool isCCPAOptOut { get; private set; }

    public void OnCCPAOptOutChanged(bool isOptOut) => isCCPAOptOut = isOptOut;
}
