namespace Tolvane;

public enum ConsentStatus { Unknown = 0, NotRequired = 1, Required = 2, Obtained = 3 }

/// <summary>The form in which players decide how their data may be used. Stores the answers under the standard IAB TCF keys.</summary>
public interface IConsentForm
{
    /// <summary>Whether this player must be asked for consent (GDPR).</summary>
    bool IsNeedGDPR { get; }

    void Start(bool isForChildren, Action<ConsentStatus> onStatus);

    /// <summary>Shows the form; the callback tells whether it was completed.</summary>
    void Show(Action<bool> onDone);

    string Read(string key);
}
