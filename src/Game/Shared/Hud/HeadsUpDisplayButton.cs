using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One button, or sign, of the heads-up display.</summary>
public abstract class HeadsUpDisplayButton : Component, IUnloadable
{
    public UIButton? button;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public HeadsUpDisplaySubView? HudSubView { get; private set; }

    public GardenGame? GardenGame => Game as GardenGame;

    public GardenGameView? GardenGameView => GameView as GardenGameView;

    /// <summary>Something can be done there now.</summary>
    public virtual bool HasAlert => false;

    /// <summary>It has something to show just now.</summary>
    public virtual bool IsWanted => GameObject.ActiveSelf;

    public void Initialize(BaseGame game, BaseGameView gameView, HeadsUpDisplaySubView hudSubView)
    {
        (Game, GameView, HudSubView) = (game, gameView, hudSubView);
        Hearing.Start(this, game, gameView);
        Listen(isListening: true);
        OnInitialize();
    }

    /// <summary>From now on this one is answered, and the one before no more.</summary>
    public void SetButton(UIButton? toSet)
    {
        if (toSet != null)
            NamedListeners.Replace(this, nameof(button), toSet);
    }

    public virtual void Unload()
    {
        if (Game == null)
            return;
        Hearing.Stop(this);
        Listen(isListening: false);
        OnUnload();
        (Game, GameView, HudSubView) = (null, null, null);
    }

    public virtual void OnPostInitialize(BaseGame game, BaseGameView gameView) { }

    public virtual void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) { }

    public virtual void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime) { }

    public virtual void OnInitialize() { }

    public virtual void OnUnload() { }

    /// <summary>An empty place in a column closes.</summary>
    protected void TakeRoom(bool isTaken)
    {
        LayoutElement element = GetComponent<LayoutElement>() ?? GameObject.AddComponent<LayoutElement>();
        if (element.ignoreLayout != isTaken)
            return;
        element.ignoreLayout = !isTaken;
        Layouts.Mark(Transform);
    }

    /// <summary>Subscribes to what the button shows, and later unsubscribes from the same.</summary>
    protected virtual void Listen(bool isListening) { }
}

/// <summary>A place for a button that is there only while it has something to do.</summary>
public abstract class HeadsUpDisplayButtonAnchor : HeadsUpDisplayButton
{
    public bool isCheckDisplayOnUpdate = true;
    public UIAnchor? anchorButton;

    public HeadsUpDisplayButton? HudButton { get; private set; }

    public override bool IsWanted => HudButton != null;

    public override bool HasAlert => HudButton is { HasAlert: true };

    public virtual bool IsDisplayButton() => false;

    /// <summary>The display then knows the real button, tells it all it needs, and finds it for whoever looks for it.</summary>
    public virtual void InitializeHudButton() => HudSubView?.AddButton(HudButton);

    public void CheckAndUpdateButtonDisplay()
    {
        bool isWanted = IsDisplayButton();
        if (isWanted && HudButton == null)
            DisplayButton();
        else if (!isWanted && HudButton != null)
            HideButton();
    }

    /// <summary>Whatever the condition says, until it is looked at again.</summary>
    public void DisplayButton()
    {
        HudButton ??= anchorButton?.AddOrGetChild<HeadsUpDisplayButton>();
        // One that begins in a way of its own belongs to the display all the same, and knows its game by then.
        HudSubView?.AddButton(HudButton);
        InitializeHudButton();
        TakeRoom(HudButton != null);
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
        TakeRoom(false);
    }

    public override void OnInitialize()
    {
        TakeRoom(HudButton != null);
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
