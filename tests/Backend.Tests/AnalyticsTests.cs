/*
 * Sends events through the game's analytics service and reads the journal file they end up in,
 * under changing consent and for a child. The Notes property ties the steps together: it runs
 * frames, flushes the journal and returns the whole file, so every read covers all that was logged
 * before it.
 */
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>Which events are written to the analytics file, and which are not.</summary>
public sealed class AnalyticsTests : IDisposable
{
    /// <summary>
    /// Stands first in the list of providers and throws, so the test shows that one failing
    /// provider doesn't keep events from the others.
    /// </summary>
    private sealed class Broken : TolGameAnalyticsMMPProvider
    {
        public override void LogQuestCompleted(int mainChapter, int subChapter, int questIndex, double questSec) =>
            throw new InvalidOperationException("as always");
    }

    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    private static TolAnalyticsSubManager Service => MetaManager.instance!.GetSubManager<TolAnalyticsSubManager>()!;

    private static string Notes
    {
        get
        {
            // Runs 20 frames of 0.05 s, one second of game time, so that queued events reach the
            // journal before it is flushed.
            for (int i = 0; i < 20; i++)
                Lantern.FrameLoop.Run(0.05f);
            AnalyticsJournal.FlushAndWait();
            return File.Exists(AnalyticsJournal.FileName) ? File.ReadAllText(AnalyticsJournal.FileName) : "";
        }
    }

    private void Start(int age)
    {
        game.Begin();
        TolConsentManager.DeclareAge(age);
        game.Until(() => GameRun.IsStarted);
    }

    [Fact]
    public void Analytics_events_are_logged_only_while_the_player_consents()
    {
        Start(30);
        game.Until(() => Service.IsInit() && TolFirebaseBridgeSubManager.IsReadyToUse());
        Service.mmps.Insert(0, new Broken());
        TolAnalyticsSubManager.LogQuestCompleted(1, 2, 3, 60);
        TolAnalyticsSubManager.LogGardenPrestige(1, 1, 1, 2);
        TolAnalyticsSubManager.LogNetRevChanged(new TolAnalyticsRevChangedData(0, 0.34, 0, 0, 0, 4.9, 5.9));
        string notes = Notes;
        foreach (string expected in new[]
        {
            "Quest03", "\"to\":\"Adjust\",\"event\":\"QuestCompleted\"", "\"to\":\"Firebase\"", "PrestigeSmall", "PrestigeAny"
        })
            Assert.Contains(expected, notes);
        // Splitting gives one part more than there are matches, so this counts one RevThresholdRv
        // and two RevThresholdHybrid.
        Assert.Equal((1, 2), (notes.Split("RevThresholdRv").Length - 1, notes.Split("RevThresholdHybrid").Length - 1));

        LocalConsentForm.Answer(false);
        TolAnalyticsSubManager.LogQuestCompleted(1, 2, 4, 60);
        // The file held events a moment ago, so refusing consent also removes what was already
        // written.
        Assert.Equal("", Notes);
        LocalConsentForm.Answer(true);
        game.Save.playerData.metaSave.settingsManager.isCCPAOptOut = true;
        TolAnalyticsSubManager.OnCCPAOptOutChanged(true);
        TolAnalyticsSubManager.LogQuestCompleted(1, 2, 5, 60);
        Assert.DoesNotContain("\"quest\":5", Notes);
        game.Save.playerData.metaSave.settingsManager.isCCPAOptOut = false;
        TolAnalyticsSubManager.OnCCPAOptOutChanged(false);
        TolAnalyticsSubManager.LogQuestCompleted(1, 2, 6, 60);
        // Quest 6 is written once, while quest 5, logged during the opt-out, is not delivered
        // late.
        Assert.Equal(1, Notes.Split("\"questIndex\":6").Length - 1);
        Assert.DoesNotContain("\"questIndex\":5", Notes);
    }

    [Fact]
    public void No_analytics_events_are_logged_for_children()
    {
        Start(9);
        TolAnalyticsSubManager.LogQuestCompleted(1, 2, 3, 60);
        Assert.Equal("", Notes);
    }
}
