using System.Collections;
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Template;

/// <summary>A dialogue of two, line by line. What the player chose, here or in an earlier garden, changes a later line.</summary>
internal sealed class StoryScene : StoryDef
{
    private const string Host = "MamaBearStoryUnitTemplate";
    private const float HostVoice = -3;

    private readonly StoryRow row;

    internal StoryScene(StoryRow row)
    {
        this.row = row;
        (templateId, title, specialGuestId) = (row.Story, Term("Title"), row.VisitorId);
        unlockReq = [LootChest.ChestTotalCropLevel(row.CropLvls)];
        GardenTemplate.GetChapterByGardenTemplate(row.GardenId, out mainChapter, out subChapter);
    }

    public override IEnumerator TellStory(LogicContext context)
    {
        if (StorySubView.instance?.StoryView is not { } stage
            || stage.anchorStorySpeechDialog?.AddOrGetChild<UIStorySpeechDialog>() is not { } dialog)
            yield break;
        stage.SpeechDialog = dialog;
        bool isSkipped = false;
        StorySkipButtonOverlay? skip = OverlaySubView.instance?.Create<StorySkipButtonOverlay>("story/skip");
        skip?.Initialize(() => isSkipped = true);
        OverlaySubView.instance?.Open(skip);

        for (int line = 0; line < row.IsHost.Length && !isSkipped; line++)
        {
            if (row.Choices.Length > 0 && line == row.IsHost.Length - 1)
                yield return Choose(context, line - 1);
            Speak(context, dialog, line);
            for (IEnumerator said = dialog.WaitUntilHidden(); !isSkipped && said.MoveNext();)
                yield return null;
        }
        dialog.Hide();
        skip?.RequestClose();
        // Let the bubble fade out before it is removed.
        yield return Wait.UnscaledSeconds(0.25f);
        stage.Unload();
    }

    private string Term(string name) => $"Story/{row.Story}/{name}";

    private void Speak(LogicContext context, UIStorySpeechDialog dialog, int line)
    {
        UnitTemplate speaker = UnitTemplate.GetUnitById(SpeakerOf(line))!;
        dialog.SetName(speaker.name, VoiceOf(line));
        dialog.SetIconPosition(row.IsHost[line] ? UISpeechDialog.Position.Right : UISpeechDialog.Position.Left);
        dialog.SetIcon(place => ShowFigure(place, speaker.look));
        dialog.Show([LineOf(context, line)]);
        dialog.SetEmotion(row.Moods[line]);
    }

    private string SpeakerOf(int line) => row.IsHost[line] ? Host : row.VisitorId;

    private VoiceConfig VoiceOf(int line) => new(row.IsHost[line] ? HostVoice : row.Voice, 1, 0, 0);

    private string LineOf(LogicContext context, int line)
    {
        string term = Term($"{line + 1}");
        if (TermTable.Find(term) != null)
            return term;
        // The line depends on the last question that was asked, here or in an earlier garden.
        StoryRow asked = StoryRow.All[..(Array.IndexOf(StoryRow.All, row) + 1)].Last(static r => r.Choices.Length > 0);
        return term + asked.Choices[Math.Max(0, context.game.storyManager.GetChoice(asked.Story))];
    }

    /// <summary>Lets the player choose an answer. The speaker of the line before asks.</summary>
    private IEnumerator Choose(LogicContext context, int line)
    {
        // The game may have been closed after the answer, which is then already stored and paid for.
        if (context.game.storyManager.GetChoice(row.Story) >= 0
            || OverlaySubView.instance?.Create<StoryChoiceOverlay>("story/choice") is not { } panel)
            yield break;
        bool isChosen = false;
        panel.Initialize(context.game, context.view!,
            new StoryChoiceOverlay.StoryChoiceData(title, SpeakerOf(line), row.Moods[line], VoiceOf(line), Term($"{line + 1}"),
            Term("Choose" + row.Choices[0]), PriceOf(0), () => Remember(0), Term("Choose" + row.Choices[1]), PriceOf(1),
            () => Remember(1)));
        OverlaySubView.instance.Open(panel);
        while (!isChosen && panel.IsAlive())
            yield return null;

        LootChest? PriceOf(int answer) => row.HoneyPrices[answer] > 0 ? LootChest.ChestHoney(row.HoneyPrices[answer]) : null;

        void Remember(int answer)
        {
            context.game.storyManager.AddChoice(row.Story, answer);
            isChosen = true;
        }
    }

    internal static void ShowFigure(UIAnchor place, string look)
    {
        place.SetPrefab(new TolAssetPrefab("story/figure"));
        if (place.AddOrGetChild<RigImage>() is { } figure)
            figure.Look = Assets.Load<RigLook>(look);
    }
}
