using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of the buttons and signs in the heads-up display.</summary>
public abstract class HeadsUpDisplayButton : Component, IUnloadable
{
    public UIButton? button;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public HeadsUpDisplaySubView? HudSubView { get; private set; }

    public GardenGame? GardenGame => Game as GardenGame;

    public GardenGameView? GardenGameView => GameView as GardenGameView;

    /// <summary>Whether something that the button opens needs the player's attention.</summary>
    public virtual bool HasAlert => false;

    /// <summary>Whether the button has something to show now; by default, whether its object is active.</summary>
    public virtual bool IsWanted => GameObject.ActiveSelf;

    public void Initialize(BaseGame game, BaseGameView gameView, HeadsUpDisplaySubView hudSubView)
    {
        (Game, GameView, HudSubView) = (game, gameView, hudSubView);
        EventBinding.Start(this, game, gameView);
        Listen(isListening: true);
        OnInitialize();
    }

    /// <summary>Replaces the UI button whose clicks this component handles.</summary>
    public void SetButton(UIButton? toSet)
    {
        if (toSet != null)
            NamedListeners.Replace(this, nameof(button), toSet);
    }

    public virtual void Unload()
    {
        if (Game == null)
            return;
        EventBinding.Stop(this);
        Listen(isListening: false);
        OnUnload();
        (Game, GameView, HudSubView) = (null, null, null);
    }

    public virtual void OnPostInitialize(BaseGame game, BaseGameView gameView) { }

    public virtual void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) { }

    public virtual void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime) { }

    public virtual void OnInitialize() { }

    public virtual void OnUnload() { }

    /// <summary>Adds the button to the layout of its column, or takes it out, so that a hidden button leaves no gap.</summary>
    protected void SetInLayout(bool isTaken)
    {
        LayoutElement element = GetComponent<LayoutElement>() ?? GameObject.AddComponent<LayoutElement>();
        if (element.ignoreLayout != isTaken)
            return;
        element.ignoreLayout = !isTaken;
        Layouts.Mark(Transform);
    }

    /// <summary>
    /// Subscribes this class's own methods to events, or unsubscribes them. Rules that handle events are subscribed by
    /// <see cref="EventBinding"/>.
    /// </summary>
    protected virtual void Listen(bool isListening) { }
}

/// <summary>A placeholder in the heads-up display for a button that is created only while it is needed.</summary>
public abstract class HeadsUpDisplayButtonAnchor : HeadsUpDisplayButton
{
    public bool isCheckDisplayOnUpdate = true;
    public UIAnchor? anchorButton;

    public HeadsUpDisplayButton? HudButton { get; private set; }

    public override bool IsWanted => HudButton != null;

    public override bool HasAlert => HudButton is { HasAlert: true };

    public virtual bool IsDisplayButton() => false;

    /// <summary>Adds the button to the heads-up display, which initializes it. <c>GetButton</c> then finds it.</summary>
    public virtual void InitializeHudButton() => HudSubView?.AddButton(HudButton);

    public void CheckAndUpdateButtonDisplay()
    {
        bool isWanted = IsDisplayButton();
        if (isWanted && HudButton == null)
            DisplayButton();
        else if (!isWanted && HudButton != null)
            HideButton();
    }

    /// <summary>Shows the button regardless of its condition, until the condition is checked again.</summary>
    public void DisplayButton()
    {
        HudButton ??= anchorButton?.AddOrGetChild<HeadsUpDisplayButton>();
        // Add the button first: overrides of InitializeHudButton may need its game, which AddButton sets. Adding it again has no effect.
        HudSubView?.AddButton(HudButton);
        InitializeHudButton();
        SetInLayout(HudButton != null);
    }

    public void HideButton()
    {
        if (HudButton != null)
        {
            HudSubView?.RemoveButton(HudButton);
            HudButton.Unload();
            HudButton = null;
            anchorButton?.RemoveChild();
        }
        SetInLayout(false);
    }

    public override void OnInitialize()
    {
        SetInLayout(HudButton != null);
        HudSubView?.AddButton(HudButton);
        if (isCheckDisplayOnUpdate)
            CheckAndUpdateButtonDisplay();
    }

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        if (isCheckDisplayOnUpdate)
            CheckAndUpdateButtonDisplay();
    }

    public override void OnUnload() => HideButton();
}
