/*
 * Answers both age requests at once from a script that the constructor parses, so callers polling
 * IsDone don't wait. The text before the first semicolon is the preset, which picks the answer;
 * the rest is one detail, "code=" or "sig=". TolStoreAgeSignalManager asks for access first and
 * for the age only if the status is Shared.
 */
using System.Globalization;

namespace Tolvane;

/// <summary>
/// The age signals on desktops, where there is no store: no age is shared. Development builds can simulate other results with an argument
/// such as "+tolAgeDebug sharedminor;sig=pending".
/// </summary>
public sealed class NoStoreAgeSignals : IAgeSignals
{
    public const string ARG_AGE_DEBUG = "+tolAgeDebug";

    private const int UsualError = -100;

    private readonly string preset, detail;

    public NoStoreAgeSignals(string? script)
    {
        // Outside debug builds the script counts as empty, so the access request then yields
        // NotShared.
        string[] parts = (TolDebug.isDebugBuild ? script ?? "" : "").Split(';', 2);
        (preset, detail) = (parts[0].Trim().ToLowerInvariant(), parts.ElementAtOrDefault(1)?.Trim() ?? "");
        if (preset is not ("" or "sharedadult" or "sharedminor" or "notshared" or "verificationrequired" or "error"))
            TolDebug.LogWarning("[NoStoreAgeSignals] Unknown debug preset: " + parts[0]);
    }

    public TolAgeSignalsAccessOp RequestAgeSignalsAccess()
    {
        var op = new TolAgeSignalsAccessOp
        {
            Status = preset switch
            {
                "sharedadult" or "sharedminor" => TolAgeSignalsStatus.Shared,
                "verificationrequired" => TolAgeSignalsStatus.VerificationRequired,
                _ => TolAgeSignalsStatus.NotShared,
            },
        };
        // With "error;code=7" the error code is 7; without a readable number it is -100.
        if (preset == "error")
            op.Fail(int.TryParse(Detail("code="), CultureInfo.InvariantCulture, out int code) ? code : UsualError, "as asked for");
        op.IsDone = true;
        return op;
    }

    public TolAgeSignalsCheckOp CheckAgeSignals()
    {
        // 12 is below the limit of 18 in TolAgeSignalsCheckOp, so "sharedminor" counts as a minor.
        int age = preset == "sharedadult" ? 23 : 12;
        return new TolAgeSignalsCheckOp
        {
            AgeLower = age,
            AgeUpper = age,
            SignificantChangeStatus = EnumUtil.TryParseEnum(Detail("sig="), out TolSignificantChangeStatus change)
                ? change
                : TolSignificantChangeStatus.None,
            IsDone = true,
        };
    }

    private string? Detail(string name) => detail.StartsWith(name, StringComparison.OrdinalIgnoreCase) ? detail[name.Length..] : null;
}
