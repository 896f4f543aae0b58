/*
 * Tests the age signal, the start of the game and the analytics consent by replacing the store and
 * the consent form with fakes. Both are held in static members, so each test sets
 * TolStoreAgeSignalManager.Signals or TolConsentManager.Form before it acts, and Dispose puts the
 * usual ones back. Fetch runs the age check without a game start, while the test of the start goes
 * through GameRun. The consent checks only need the form's stored strings.
 */
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>Which players count as minors, what a player's consent allows, and what the start of the game waits for.</summary>
public sealed class ConsentTests : IDisposable
{
    /// <summary>
    /// With isSilent the access request is never done, so a fetch can only end by running out of
    /// patience. Both bounds are -1 unless a test gives them.
    /// </summary>
    private sealed class Store(TolAgeSignalsStatus access, int lower = -1, int upper = -1, TolSignificantChangeStatus change = default,
        bool isSilent = false) : IAgeSignals
    {
        public TolAgeSignalsAccessOp RequestAgeSignalsAccess() => new() { Status = access, IsDone = !isSilent };

        public TolAgeSignalsCheckOp CheckAgeSignals() =>
            new() { AgeLower = lower, AgeUpper = upper, SignificantChangeStatus = change, IsDone = true };
    }

    /// <summary>
    /// Start reports Status at once and Show calls back at once, so the form never keeps a test
    /// waiting. Read throws on a key it doesn't know, so a consent check that asks for another
    /// string fails visibly.
    /// </summary>
    private sealed class Form(string purposes = "", string interests = "", string vendors = "", string vendorInterests = "",
        string others = "") : IConsentForm
    {
        internal ConsentStatus Status;

        public bool IsNeedGDPR => true;

        public void Start(bool isForChildren, Action<ConsentStatus> onStatus) => onStatus(Status);

        public void Show(Action<bool> onDone) => onDone(false);

        public string Read(string key) => key switch
        {
            "IABTCF_PurposeConsents" => purposes,
            "IABTCF_PurposeLegitimateInterests" => interests,
            "IABTCF_VendorConsents" => vendors,
            "IABTCF_VendorLegitimateInterests" => vendorInterests,
            "IABTCF_AddtlConsent" => others,
            _ => throw new ArgumentException(key),
        };
    }

    private readonly GameRun game = new();
    /// <summary>
    /// Taken before a test replaces them, because later the static members hold only the fakes.
    /// </summary>
    private readonly IAgeSignals usualStore = TolStoreAgeSignalManager.Signals;
    private readonly IConsentForm usualForm = TolConsentManager.Form;

    public void Dispose()
    {
        (TolStoreAgeSignalManager.Signals, TolConsentManager.Form) = (usualStore, usualForm);
        // CurrentSignal still holds the result from the test's fake. Fetching again after the
        // usual store is back replaces it, so the order of these two steps matters.
        Fetch();
        game.Dispose();
    }

    /// <summary>
    /// Runs the coroutine to its end by hand, because no game loop does it here. The pause between
    /// steps lets real time pass without a busy loop. The short default patience keeps the silent
    /// case quick.
    /// </summary>
    private static TolStoreAgeSignal Fetch(float patience = 0.05f)
    {
        System.Collections.IEnumerator steps = TolStoreAgeSignalManager.FetchStoreAgeSignal(patience);
        while (steps.MoveNext())
            Thread.Sleep(1);
        return TolStoreAgeSignalManager.CurrentSignal!.Value;
    }

    /// <summary>
    /// A single bound is enough: an upper one of 17 makes a minor, a lower one of 18 an adult.
    /// Without either the player counts as an adult. Ages are ignored if the status is NotShared,
    /// hence the adult with 12, and a declined change outweighs even an age of 40.
    /// </summary>
    [Theory]
    [InlineData(TolAgeSignalsStatus.NotShared, 12, 12, TolStoreAgeSignal.TreatAsAdult)]
    [InlineData(TolAgeSignalsStatus.Shared, 13, 15, TolStoreAgeSignal.TreatAsMinor)]
    [InlineData(TolAgeSignalsStatus.Shared, -1, 17, TolStoreAgeSignal.TreatAsMinor)]
    [InlineData(TolAgeSignalsStatus.Shared, 18, -1, TolStoreAgeSignal.TreatAsAdult)]
    [InlineData(TolAgeSignalsStatus.Shared, -1, -1, TolStoreAgeSignal.TreatAsAdult)]
    [InlineData(TolAgeSignalsStatus.Shared, 40, 40, TolStoreAgeSignal.VerificationRequired, TolSignificantChangeStatus.Declined)]
    [InlineData(TolAgeSignalsStatus.VerificationRequired, -1, -1, TolStoreAgeSignal.VerificationRequired)]
    public void The_stores_age_signal_decides_who_is_a_minor(TolAgeSignalsStatus access, int lower, int upper, TolStoreAgeSignal expected,
        TolSignificantChangeStatus change = default)
    {
        TolStoreAgeSignalManager.Signals = new Store(access, lower, upper, change);
        Assert.Equal(expected, Fetch());
    }

    /// <summary>
    /// The game starts even if the store or the consent form doesn't answer. It does wait for a parent's approval if the store requires
    /// one. If the store reports a child, the player counts as one, whatever age was entered in the game.
    /// </summary>
    [Fact]
    public void The_start_waits_only_for_a_parents_approval()
    {
        TolStoreAgeSignalManager.Signals = new Store(default, isSilent: true);
        Assert.Equal(TolStoreAgeSignal.TreatAsAdult, Fetch());
        TolConsentManager.CheckAndReportErrors();
        Assert.Contains(game.Errors, static e => e.Contains("requestAgeSignalsAccess timed out"));

        // The declared age of 30 doesn't end the wait for approval. Begin is used with Until,
        // because this start is expected to stop at the dialog.
        TolStoreAgeSignalManager.Signals = new Store(TolAgeSignalsStatus.Shared, change: TolSignificantChangeStatus.Pending);
        game.Begin();
        TolConsentManager.DeclareAge(30);
        game.Until(() => game.Dialogs.Count > 0);
        Assert.Equal("Account/ParentApprovalRequired", game.Dialogs[0].Content.term);
        Assert.False(GameRun.IsStarted);
        GameRun.Stop();

        // Now the store reports 12 and the form is required but answers false. The start must
        // still complete, with analytics left uninitialized.
        TolStoreAgeSignalManager.Signals = new Store(TolAgeSignalsStatus.Shared, 12, 12);
        TolConsentManager.Form = new Form { Status = ConsentStatus.Required };
        game.Start();
        Assert.True(TolConsentManager.IsPlayerAgeMinor());
        Assert.False(MetaManager.instance!.GetSubManager<TolAnalyticsSubManager>()!.IsInit());
    }

    /// <summary>
    /// The second row has a 0 as its seventh purpose and lacks 2822, which leaves only product
    /// analytics. In the third, 28220 merely contains the digits 2822 and must not be taken for it.
    /// In the fifth, the vendor string "111" ends long before position 755, so reading it must cope
    /// with short strings.
    /// </summary>
    public static TheoryData<string, string, string, string, string, bool, bool, bool> Answers => new()
    {
        // Columns: purposes, legitimate interests, vendors, their legitimate interests, other vendors; then whether product analytics,
        // attribution and events are allowed.
        { "11111111", "000000001", Vendor(755, '1'), "", "2~1267.2822~dv.", true, true, true },
        { "11111101", "", Vendor(755, '1'), "", "2~1267~dv.", true, false, false },
        { "111111222", "", Vendor(755, '2'), "", "2~28220~dv.", false, false, false },
        { "111111111", "", Vendor(755, '0'), Vendor(755, '1'), "1~2822.1301~dv.3", false, true, true },
        { "111111111", "", "111", Vendor(755, '1'), "", false, false, false },
        { "", "", "", "", "", false, false, false },
    };

    [Theory, MemberData(nameof(Answers))]
    public void Each_analytics_provider_follows_the_consent_form(string purposes, string interests, string vendors, string vendorInterests,
        string others, bool product, bool attribution, bool events)
    {
        TolConsentManager.Form = new Form(purposes, interests, vendors, vendorInterests, others);
        Assert.Equal(
            (product, attribution, events),
            (TolConsentManager.IsGDPRAnalyticsGameAnalyticsConsent(), TolConsentManager.IsGDPRAnalyticsAdjustConsent(),
                TolConsentManager.IsGDPRAnalyticsFirebaseAnalyticsConsent()));
    }

    /// <summary>
    /// Puts the mark at position id, counted from 1: Vendor(755, '1') is 754 zeros followed by a 1.
    /// The id must be at least 1, since a negative count throws.
    /// </summary>
    private static string Vendor(int id, char mark) => new string('0', id - 1) + mark;
}
