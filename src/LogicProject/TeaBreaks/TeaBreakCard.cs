using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The panel of a tea break, which shows a bear who pours tea. A normal break takes six seconds. Leaving early forfeits the reward,
/// but spending a tea bag ends the break at once with the reward. A quick break takes three seconds and can't be left.
/// </summary>
public class TeaBreakCard : UIOverlay
{
    private const float Cup = 6, Sip = 3;
    private const int Talks = 20;

    private static int lastTalk;

    public Image? progress;
    public Label? talkText;
    [Calls("RequestClose")] public UIButton? leaveButton;
    public UICostButton? skipButton;
    public GameObject? sipNote;

    private Action<bool>? answer;
    private float length, passed;

    /// <summary>
    /// Starts a tea break. The callback gets true if the player stayed to the end. Returns false if the panel can't be opened.
    /// </summary>
    internal static bool Show(bool isQuick, Action<bool> onEnded) =>
        Panel.Open<TeaBreakCard>("tea_breaks/tea", card => card.Pour(isQuick, onEnded)) != null;

    public override void OnUpdate(float deltaTime)
    {
        passed += deltaTime;
        progress!.FillAmount = Math.Min(1, passed / length);
        if (passed >= length)
            End(true);
    }

    public override bool IsCanClose() => answer == null || length == Cup;

    public override void OnClose() => End(false);

    public override void OnUnload() => End(false);

    private void Pour(bool isQuick, Action<bool> onEnded)
    {
        answer = onEnded;
        Audio.AudioTrigger.PlaySound("kettle");
        length = isQuick ? Sip : Cup;
        leaveButton!.GameObject.SetActive(!isQuick);
        sipNote!.SetActive(isQuick);
        talkText!.Text = !isQuick && GameModes.instance?.gardenGame is { } drinker && SecretWords.Tell(drinker) is { } word
            ? new StringParamLoc("TeaTalk/Word", word)
            : NextTalk();
        if (isQuick || GameModes.instance?.gardenGame is not { } game)
            return;
        LootChest bag = LootChest.ChestSkipAdTix(1);
        skipButton!.GameObject.SetActive(game.IsCanSkipAds());
        skipButton.Initialize(game, null, bag);
        skipButton.onClick = () =>
        {
            if (!game.IsCanSkipAds())
                return;
            game.ConsumeCost(bag, AnalyticsSource.StartGrant, "TeaBreak");
            game.ModifyPlayerStatInt(PlayerStat.RVWithSkips, 1);
            End(true);
        };
    }

    private static string NextTalk()
    {
        lastTalk = lastTalk % Talks + 1;
        return CommonUtil.LString($"TeaTalk/{lastTalk:00}");
    }

    /// <summary>Closes the panel and reports the result. Does nothing the second time: closing the panel calls this method again.</summary>
    private void End(bool isEnjoyed)
    {
        if (answer is not { } callback)
            return;
        answer = null;
        if (isEnjoyed)
            Audio.AudioTrigger.PlaySound("tea");
        RequestClose();
        callback(isEnjoyed);
    }
}
