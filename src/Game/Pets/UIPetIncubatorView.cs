using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The pet of the week: it is fed, grows, changes and moves in. Around it are all who help.</summary>
public class UIPetIncubatorView : GamePanel<GardenGame, GardenGameView>
{
    public Label? timerText, nameText, evolveAndLevelText, curXpText, foodCountText;
    public UIPetInfo? petInfo;
    public UIFillBarMulti? curLevelBar, evolutionBar;

    /// <summary>How full the bar is at the last change, and at the next.</summary>
    public float evolveBarStartOverride, evolveBarEndOverride = 1;

    [Calls("OnFeedLongPressStart", "onLongPressStart"), Calls("OnFeedLongPressEnd", "onLongPressEnd")] public UIButtonLongPress? feedButton;
    public UIAnchor? anchorFeedAlert, anchorAdoptLock;
    public UIButton? adoptButton, nameEditButton;

    // From the last change of its looks to the next one.
    public UIObjectPool? levelWidgetPool;
    public UIPetLevelWidget? curEvolveWidget, nextEvolveWidget;
    public UIPetInfo? curPetInfo, nextPetInfo;
    public GameObject? nextPetUnknownPanel, nextAdoptPanel;

    /// <summary>What is still to be fed when the week is over; then nobody helps any more.</summary>
    public GameObject? lastChancePanel, timerPanel, morePanel;

    // What comes each day.
    public Label? trainerTitleText, trainerValueText, cratesValueText;
    public UIButton? trainerButton;
    [Calls("OnCrateInfoButtonClick")] public UIButton? cratesInfoButton;
    public Transform? cratesInfoPosition;
    public UIPetGrandmaView? grandmaView;
    public StoreItemCell?[] offerCells = [];
    public GameObject? noOffersPanel, noFriendsPanel;

    /// <summary>Small cards of the pets that live here already.</summary>
    public UIObjectPool? homePool;

    public ItemStackView? foodStackView;
    public Transform? foodFlyUpSrc, foodFlyUpTarget;
    public UIObjectPool? foodFlyUpPool;

    /// <summary>How much the pet likes it.</summary>
    public ParticleSystem? heartsVFX;
    public PetPropView? propView;

    /// <summary>Single biscuits given one after the other by somebody who may not know that the button can be held.</summary>
    [RuntimeOnly] public int feedCounter;

    /// <summary>Begun by the rules; it ends when the panel goes.</summary>
    [RuntimeOnly] public Routine? holdFeedTooltip;

    /// <summary>Which of the next looks is shown now.</summary>
    public int ShownChoice { get; set; } = -1;

    public bool IsLastChance { get; private set; }

    // How far the rules are with feeding; kept by them.
    public bool IsFeedStarted { get; set; }

    public Routine? FeedCoroutine { get; set; }

    public Routine? FoodStackWaitCoroutine { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, bool isLastChance)
    {
        IsLastChance = isLastChance;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        this.Hook().Call(Game, GameView, this);
    }

    /// <summary>The rules close it.</summary>
    public override void OnCloseButtonClick() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook().Call(Game, GameView, this);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        holdFeedTooltip?.Stop();
    }

    protected override void Unloading()
    {
        this.Hook("OnUnload").Call(Game, GameView, this);
        petInfo?.Unload();
        curPetInfo?.Unload();
        nextPetInfo?.Unload();
        foodStackView?.Unload();
        foodFlyUpPool?.ReleaseAll();
        levelWidgetPool?.ReleaseAll();
        homePool?.ReleaseAll();
        foreach (StoreItemCell? cell in offerCells)
            cell?.Unload();
    }
}
