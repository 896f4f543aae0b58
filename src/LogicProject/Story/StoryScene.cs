using System.Collections;
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Template;

/// <summary>
/// A dialogue between Mama Bear and a visitor. The last line can depend on an answer that the player has chosen, in this garden or an
/// earlier one.
/// </summary>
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
        // Wait until the bubble has faded out.
        yield return Wait.UnscaledSeconds(0.25f);
        stage.Unload();
    }

    private string Term(string name) => $"Story/{row.Story}/{name}";

    private void Speak(LogicContext context, UIStorySpeechDialog dialog, int line)
    {
        UnitTemplate speaker = UnitTemplate.GetUnitById(SpeakerOf(line))!;
        dialog.SetName(speaker.name, VoiceOf(line));
        dialog.SetIconPosition(row.IsHost[line] ? UISpeechDialog.Position.Right : UISpeechDialog.Position.Left);
        dialog.SetIcon(place => ShowFigure(place, speaker));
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
        // Which version of this line is shown depends on the player's answer to the last question, even if that was asked in an earlier
        // garden.
        StoryRow asked = StoryRow.All[..(Array.IndexOf(StoryRow.All, row) + 1)].Last(static r => r.Choices.Length > 0);
        return term + asked.Choices[Math.Max(0, context.game.storyManager.GetChoice(asked.Story))];
    }

    /// <summary>Lets the player choose an answer. The question is the given line of the dialogue.</summary>
    private IEnumerator Choose(LogicContext context, int line)
    {
        // If the game was closed after the player had answered, don't ask again: the answer is stored, and it may have cost honey.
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

    internal static void ShowFigure(UIAnchor place, UnitTemplate speaker)
    {
        bool isHost = speaker.templateId == Host;
        var template = new TolAssetPrefab(isHost ? "story/host" : "story/figure");
        // The former figure is destroyed only after this frame, so hide it now.
        if (place.prefab != template)
            place.Child?.GameObject.SetActive(false);
        place.SetPrefab(template);
        if (place.AddOrGetChild<RigImage>() is { } figure && !isHost)
            figure.Look = Assets.Load<RigLook>(speaker.look);
    }
}
