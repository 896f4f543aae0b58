using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Six quiet seconds with a bear who pours tea. Whoever stays to the end gets what was offered; leaving costs nothing and can be
/// done from the first moment. A tea bag from the tin makes it a quick one.
/// </summary>
public class TeaBreakCard : UIOverlay
{
    private const float Length = 6;
    private const int Talks = 20;

    private static int lastTalk;

    public Image? progress;
    public Label? talkText;
    public UIButton? leaveButton;
    public UICostButton? skipButton;

    private Action<AdViewState>? answer;
    private float passed;

    internal static void Show(string offer, Action<AdViewState> doneCallback)
    {
        if (Panel.Open<TeaBreakCard>("panels/tea", card => card.Pour(doneCallback)) == null)
            doneCallback(AdViewState.Unavailable);
    }

    public override void OnUpdate(float deltaTime)
    {
        passed += deltaTime;
        progress!.FillAmount = Math.Min(1, passed / Length);
        if (passed >= Length)
            End(AdViewState.Success);
    }

    public override void OnClose() => End(AdViewState.Failed);

    public override void OnUnload() => End(AdViewState.Failed);

    protected override void Activated()
    {
        base.Activated();
        leaveButton!.onClick.AddListener(RequestClose);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        leaveButton!.onClick.RemoveListener(RequestClose);
    }

    private void Pour(Action<AdViewState> doneCallback)
    {
        answer = doneCallback;
        lastTalk = lastTalk % Talks + 1;
        talkText!.Text = CommonUtil.LString($"TeaTalk/{lastTalk:00}");
        if (CoreGameManager.instance?.gardenGame is not { } game)
            return;
        LootChest bag = LootChest.ChestSkipAdTix(1);
        skipButton!.GameObject.SetActive(game.IsHaveEnough(bag));
        skipButton.Initialize(game, null, bag);
        skipButton.onClick = () =>
        {
            game.ConsumeCost(bag, AnalyticsSource.StartGrant, "TeaBreak");
            End(AdViewState.Success);
        };
    }

    /// <summary>Answers once, and only then goes: closing asks again.</summary>
    private void End(AdViewState state)
    {
        if (answer is not { } callback)
            return;
        answer = null;
        RequestClose();
        callback(state);
    }
}
