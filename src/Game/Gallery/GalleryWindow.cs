using System.Numerics;
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows every widget and panel pattern with sample data, so that a change to the look can be checked in one place.</summary>
public class GalleryWindow : Component
{
    private const float Step = 0.5f, BarEnd = 9, WaitSec = 2;

    public ResourceView[] counters = [];
    public UICostButton[] prices = [];
    public UIChestInfoList[] rewards = [];
    public UIFillBarMulti[] bars = [];
    public RenderToUITargetAnchor? stage;
    public TolAssetPrefab bearPrefab = new();

    /// <summary>The game's model for a new player, which gives the widgets their sample data. Created in the first frame.</summary>
    private GameModes modes = null!;

    private uint portrait;

    // The public methods below are called by the buttons in the layout file, content/templates/scenes/Gallery.tpl.

    public void Earn()
    {
        modes.gardenGame.ModifyResourceCount(SpecType.Gold, new IdleNum(777), AnalyticsSource.Cheat_Panel);
        foreach (UIFillBarMulti bar in bars)
            bar.UpdateValue(0, (bar.GetValue(0) + Step) % BarEnd, instant: false);
    }

    public void Say() => SystemTextSubView.instance?.ShowSystemText(ScriptLocalization.Gallery.Toast);

    public void SayWhyNot() => SystemTextSubView.instance?.ShowSystemTextCritical(ScriptLocalization.Gallery.WhyNot);

    public void Rise() => SystemTextSubView.instance?.ShowFloatingText("+777", new Vector2(Camera.ScreenSize.X, Camera.ScreenSize.Y) / 2);

    public void Explain(Transform target) =>
        TooltipSubView.instance?.OpenTooltip(target, ScriptLocalization.Loot.Gold, ScriptLocalization.Loot.GoldDes);

    public void Ask() => Ask(isCritical: false);

    public void AskAtOnce() => Ask(isCritical: true);

    public void AskBoth()
    {
        Ask();
        AskAtOnce();
    }

    public void Wait()
    {
        WaitScreenSubView? screen = MetaManager.MetaView?.GetSubView<WaitScreenSubView>();
        screen?.SetWaitScreenDisplay(true);
        CallLater(() => screen?.SetWaitScreenDisplay(false), WaitSec);
    }

    /// <summary>
    /// Switches to the next language and updates all texts at once. In the settings, a new language restarts the game instead.
    /// </summary>
    public void NextLanguage() =>
        TermTable.CurrentLanguage =
            TermTable.Languages[(TermTable.Languages.ToList().IndexOf(TermTable.CurrentLanguage) + 1) % TermTable.Languages.Count];

    public void Talk()
    {
        if (StorySubView.instance?.StoryView?.anchorStorySpeechDialog?.AddOrGetChild<UIStorySpeechDialog>() is not { } speech)
            return;
        speech.SetName("Gallery/Speaker", new VoiceConfig(0, 1, 0, 0));
        speech.SetIcon(static place => place.AddOrGetChild<RigImage>()!.Look = Assets.Load<RigLook>("maple"));
        speech.SetEmotion(DialogEmotions.Happy);
        speech.Show(["Gallery/Speech", "TeaTalk/02"]);
    }

    protected override void FirstFrame()
    {
        modes = new GameModes();
        modes.Load(new Model.PlayerData());
        modes.PostInitialize();
        GardenGame game = modes.gardenGame;
        game.ModifyResourceCount(SpecType.Gems, new IdleNum(40), AnalyticsSource.Cheat_Panel);
        Fill<ResourceView, SpecType>(counters, [SpecType.Gold, SpecType.Gems], (counter, kind) =>
        {
            counter.specType = kind;
            // Counters can be initialized without a game view, which the gallery doesn't have.
            counter.Initialize(game, null!);
            // Show every counter: for a new player, Initialize hides the one for gems.
            counter.GameObject.SetActive(true);
        });
        Fill<UICostButton, LootChest>(prices,
            [new(SpecType.Gems, new IdleNum(15)), new(SpecType.Gold, new IdleNum(2.5, 2)), new(SpecType.WatchAd, IdleNum.one, "AdBoost")],
            (button, price) => button.Initialize(game, null, price));
        Fill<UIChestInfoList, LootChest>(rewards,
            [
                new(SpecType.Gold, new IdleNum(1200)), new(SpecType.Gems, new IdleNum(25)), new(SpecType.Heart, new IdleNum(3)),
                new(SpecType.LootboxKeyMid, IdleNum.one), new(SpecType.Honey, new IdleNum(8))
            ],
            (card, reward) => card.Initialize(game, null, reward));
        portrait = RenderToUISubView.instance?.Render(stage, () => GameObject.Instantiate(bearPrefab.GetPrefab()!)) ?? 0;
    }

    protected override void Destroyed() => RenderToUISubView.instance?.Unload(portrait);

    private static void Fill<TPart, TData>(TPart[] parts, TData[] data, Action<TPart, TData> fill)
    {
        for (int i = 0; i < parts.Length; i++)
            fill(parts[i], data[i % data.Length]);
    }

    private static void Ask(bool isCritical) =>
        MetaManager.MetaView?.GetSubView<PopupDialogSubView>()?.ShowPopupDialog(isCritical ? "Gallery/Critical" : "Gallery/Dialog",
            "Gallery/Question", "Word/Ok", footnote: "Gallery/Footnote",
            isShowRejectButton: true, rejectButtonText: ScriptLocalization.Button.Later, isCritical: isCritical);
}
