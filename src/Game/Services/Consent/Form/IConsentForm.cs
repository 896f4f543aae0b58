namespace Tolvane;

public enum ConsentStatus { Unknown = 0, NotRequired = 1, Required = 2, Obtained = 3 }

/// <summary>
/// The form in which players say what may be done with their data. It keeps their answers under the names that the advertising trade uses.
/// </summary>
public interface IConsentForm
{
    /// <summary>Whether the player is somebody who has to be asked.</summary>
    bool IsNeedGDPR { get; }

    void Start(bool isForChildren, Action<ConsentStatus> onStatus);

    /// <summary>The answer tells whether the form was filled in.</summary>
    void Show(Action<bool> onDone);

    string Read(string key);
}
