using Lantern;

namespace Tolvane;

/// <summary>Hands what is worth counting to the analytics providers. Without one, it goes to the log alone.</summary>
public class TolAnalyticsSubManager : MetaSubManager
{
    public static bool isCCPAOptOut { get; private set; }

    public static void OnCCPAOptOutChanged(bool isOptOut) => isCCPAOptOut = isOptOut;

    public static void LogCustomEvent(string eventName, params ReadOnlySpan<(string Name, string Value)> args) =>
        Log.Info($"[Analytics] {eventName} {string.Join(", ", args.ToArray().Select(static a => $"{a.Name}={a.Value}"))}");

    public static void LogTutorialCompleted(string tutorialId) => LogCustomEvent("TutorialCompleted", ("id", tutorialId));

    public static void OnFirstUpdate(int gardenMainChap, int gardenSubChap, string gardenTemplate, string yardTemplate) =>
        LogCustomEvent("FirstUpdate", ("garden", $"{gardenMainChap}-{gardenSubChap} {gardenTemplate}"), ("yard", yardTemplate));
}
