using Lantern;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel with the player's letters: those with rewards first, then plain notes; in each group the newest first.</summary>
public class LettersPanel : GamePanel<GardenGame, GardenGameView>
{
    private const int Shown = 4;
    private const float LetterHeight = 206, Between = 14, GoneSec = 0.1f;

    /// <summary>
    /// Seconds after opening a letter in which presses are ignored. The next letter moves under the pointer, and the second click of a
    /// double click would open it before the player has seen it.
    /// </summary>
    private const float SeenSec = 0.5f;

    public UIObjectPool? letterPool;
    public GameObject? emptyText;

    internal static void Open(GardenGame game, GardenGameView gameView) => Panel.Open<LettersPanel>("post/letters", panel =>
    {
        panel.Bind(game, gameView);
        panel.Show();
        // Give the list a fixed height. The panel is centred, so the list would move if the panel shrank with each opened letter.
        var pile = (RectTransform)panel.letterPool!.Transform;
        int shown = Math.Max(1, panel.letterPool.inUseCount);
        pile.SizeDelta = pile.SizeDelta with { Y = LetterHeight * shown + Between * (shown - 1) };
    });

    /// <summary>
    /// Opens a letter. The results of races and rooms have panels of their own, in which the player takes the reward; for all other
    /// letters, grants the rewards at once.
    /// </summary>
    private void Read(LetterCard card, Mail letter)
    {
        if (letter is MailRaceResult race)
        {
            Panel.Open<UIRaceRewardClaimDialog>("race/prize",
                dialog => dialog.Initialize(Game!, GameView!, race.eventId!, race.rank, Letters.Presents(race)));
            return;
        }
        if (letter is MailChallengeHouseResult { challengeHouseResult: { } told }
            && Challenges.Verdict(Game!, told) is { normalizedRating: >= 0 } verdict)
        {
            Game!.mailboxManager.RemoveMail(letter.instanceId);
            UIChallengeResultViewExt.Show(GameModes.instance!.houseGame, GameModes.instance.houseGameView!, verdict);
            return;
        }
        LootGain.FlyFrom(card, Game!, GameView!, Letters.Presents(letter));
        Take(GameView!, letter);
        this.CallLater(Show, GoneSec);
        Pointer.HoldBackAll(SeenSec);
    }

    internal static void Take(GardenGameView gameView, Mail letter)
    {
        Audio.GardenSounds.Unwrap();
        gameView.StartRoutine(GameModes.instance!.gardenGameAI.GetAISubController<MailboxGardenAISubController>()!.ClaimMailbox(
            letter.instanceId));
    }

    protected override void Unloading() => letterPool?.ReleaseAll();

    /// <summary>Refreshes the list when the player comes back from another panel: the letter shown there may be gone.</summary>
    public override void OnFocus()
    {
        base.OnFocus();
        Show();
    }

    private void Show()
    {
        letterPool!.ReleaseAll();
        List<Mail> letters = Game!.mailboxManager.mails.FindAll(static letter => letter.IsKnown);
        emptyText!.SetActive(letters.Count == 0);
        letterPool.GameObject.SetActive(letters.Count > 0);
        foreach (Mail letter in letters.AsEnumerable().Reverse().OrderBy(static letter => Letters.TaskOf(letter) != null).Take(Shown))
        {
            LetterCard card = letterPool.Get<LetterCard>()!;
            card.Show(Game, GameView!, letter, () => Read(card, letter));
        }
    }
}

/// <summary>A letter in the list: its title and its rewards.</summary>
public class LetterCard : Component, IUnloadable
{
    public Label? titleText, lineText, noteText;
    public UIObjectPool? presentPool;
    public UIButton? openButton;

    private Action? open;

    internal void Show(GardenGame game, GardenGameView gameView, Mail letter, Action onOpen)
    {
        var race = letter as MailRaceResult;
        titleText!.Text = letter switch
        {
            MailRaceResult => UIRaceEventViewExt.TitleOf(LiveEventDef.GetById(race!.eventId)),
            MailChallengeHouseResult => ScriptLocalization.Post.Room,
            MailChallengeHouseSubmitted => ScriptLocalization.Post.RoomIsIn,
            MailChallengeHouseVoted => ScriptLocalization.Post.Judged,
            _ => ScriptLocalization.Post.Present,
        };
        lineText!.Text = race != null ? new StringParamLoc("Race/Rank", race.rank + 1) : "";
        noteText!.Text = Letters.TaskOf(letter) != null ? new StringParamLoc("Post/Verdict", WaitTime.Until(letter.ttl)) : "";
        foreach (Label words in (ReadOnlySpan<Label>)[lineText, noteText])
            words.GameObject.SetActive(words.Text != "");
        foreach (LootChest present in Letters.Presents(letter))
            presentPool!.Get<UIChestInfo>()!.Initialize(game, gameView, present);
        open = onOpen;
    }

    public void Unload()
    {
        presentPool?.ReleaseAll();
        open = null;
    }

    private void OnOpenButtonClick() => open?.Invoke();
}

/// <summary>HUD button for the mailbox, shown while there are letters, and always once the post's other buttons are unlocked.</summary>
public class LettersHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    public override bool HasAlert => anchorAlert is { IsHaveChild: true };

    public override void OnInitialize() => OnUpdateFourFPS(Game!, GameView!);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        GameObject.SetActive(PostHudButtonExt.IsOpen(GardenGame!) || game.mailboxManager.mails.Exists(static letter => letter.IsKnown));
        // Show an alert only for letters with a reward. TaskOf returns an ID only for the others, which confirm a submitted room or vote.
        anchorAlert?.AddOrRemoveChild(game.mailboxManager.mails.Exists(static letter => letter.IsKnown && Letters.TaskOf(letter) == null));
    }

    public void OnButtonClick() => LettersPanel.Open(GardenGame!, GardenGameView!);

    public override void OnUnload() => anchorAlert?.Unload();
}
