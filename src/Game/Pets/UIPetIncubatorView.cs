using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of the pet event: the player feeds the pet, sees it grow and adopts it. Also shows the sources of food.</summary>
public class UIPetIncubatorView : GamePanel<GardenGame, GardenGameView>
{
    public Label? timerText, nameText, evolveAndLevelText, curXpText, foodCountText;
    public UIPetInfo? petInfo;
    public UIFillBarMulti? curLevelBar, evolutionBar;

    /// <summary>
    /// How full <see cref="evolutionBar"/> is right after an evolution of the pet (start) and right before the next one (end). 1 is full.
    /// </summary>
    public float evolveBarStartOverride, evolveBarEndOverride = 1;

    [Calls("OnFeedLongPressStart", "onLongPressStart"), Calls("OnFeedLongPressEnd", "onLongPressEnd")] public UIButtonLongPress? feedButton;
    public UIAnchor? anchorFeedAlert, anchorAdoptLock;
    public UIButton? adoptButton, nameEditButton;

    // Pool for the widgets of the levels between the pet's last evolution and the next one.
    public UIObjectPool? levelWidgetPool;
    public UIPetLevelWidget? curEvolveWidget, nextEvolveWidget;
    public UIPetInfo? curPetInfo, nextPetInfo;
    public GameObject? nextPetUnknownPanel, nextAdoptPanel;

    /// <summary>
    /// After the event, the player gets a last chance to feed the pet with the food that is left. <see cref="lastChancePanel"/> then
    /// replaces <see cref="morePanel"/>, which contains the sources of food.
    /// </summary>
    public GameObject? lastChancePanel, timerPanel, morePanel;

    // Texts and button for the daily sources of food.
    public Label? trainerTitleText, trainerValueText, cratesValueText;
    public UIButton? trainerButton;
    [Calls("OnCrateInfoButtonClick")] public UIButton? cratesInfoButton;
    public Transform? cratesInfoPosition;
    public UIPetGrandmaView? grandmaView;
    public StoreItemCell?[] offerCells = [];
    public GameObject? noOffersPanel, noFriendsPanel;

    /// <summary>Pool for small cards of the pets that the player has adopted.</summary>
    public UIObjectPool? homePool;

    public ItemStackView? foodStackView;
    public Transform? foodFlyUpSrc, foodFlyUpTarget;
    public UIObjectPool? foodFlyUpPool;

    /// <summary>Particle effect that is played when the pet is fed.</summary>
    public ParticleSystem? heartsVFX;
    public PetPropView? propView;

    /// <summary>
    /// How many biscuits were fed with single taps. After a few of them, a tooltip explains that the player can also hold the feed button.
    /// </summary>
    [RuntimeOnly] public int feedCounter;

    /// <summary>The routine that shows the tooltip about holding the feed button. Not used by the shipped logic module.</summary>
    [RuntimeOnly] public Routine? holdFeedTooltip;

    /// <summary>Index of the look shown in the preview of the pet's next evolution, which alternates between the possible looks.</summary>
    public int ShownChoice { get; set; } = -1;

    public bool IsLastChance { get; private set; }

    // Whether the pet is being fed, and the routine that feeds it. Not used by the shipped logic module.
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

    /// <summary>Lets the rules decide whether the panel closes.</summary>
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
