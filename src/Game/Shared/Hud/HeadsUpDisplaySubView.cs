using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The buttons at the edges of the screen. They slide out while at least one caller asks for them to be hidden.</summary>
public class HeadsUpDisplaySubView : BaseGameSubView
{
    /// <summary>A group of buttons, and the direction in which it slides off the screen.</summary>
    public struct Side
    {
        public RectTransform group;
        public Vector2 away;
    }

    private const float SlideSec = 0.28f;

    public Side[] sides = [];

    private readonly List<HeadsUpDisplayButton> hudButtons_ = [];
    private readonly HashSet<string> hideLocks_ = [];
    private int builtIn;
    private Vector2[] places = [];
    private float shown = 1;
    private Tween slide;
    private CanvasGroup? fade;

    public bool IsDisplayed => hideLocks_.Count == 0;

    /// <summary>
    /// Adds and initializes a button that was created later than the heads-up display. Does nothing if it was already added.
    /// </summary>
    public void AddButton(HeadsUpDisplayButton? button)
    {
        if (button == null || hudButtons_.Contains(button))
            return;
        button.Initialize(Game!, GameView!, this);
        button.OnPostInitialize(Game!, GameView!);
        hudButtons_.Add(button);
    }

    public bool RemoveButton(HeadsUpDisplayButton? button)
    {
        int place = button == null ? -1 : hudButtons_.IndexOf(button);
        if (place < 0)
            return false;
        hudButtons_.RemoveAt(place);
        if (place < builtIn)
            builtIn--;
        return true;
    }

    /// <summary>
    /// Returns the first button of a type, or null. Searches this display, then the others of the same game view, such as the
    /// <see cref="ResourcesSubView"/>.
    /// </summary>
    public T? GetButton<T>() where T : HeadsUpDisplayButton
    {
        if (hudButtons_.Find(static b => b is T) is T own)
            return own;
        foreach (BaseGameSubView part in GameView?.subViews ?? [])
            if (part is HeadsUpDisplaySubView display && display.hudButtons_.Find(static b => b is T) is T other)
                return other;
        return null;
    }

    public override void OnInitialize()
    {
        hudButtons_.Clear();
        FindButtons(Transform);
        builtIn = hudButtons_.Count;
        // Don't use foreach: a button may add others to the list while it is initialized, and foreach would then throw.
        for (int i = 0; i < builtIn; i++)
        {
            HeadsUpDisplayButton button = hudButtons_[i];
            try
            {
                button.Initialize(Game!, GameView!, this);
            }
            catch (Exception fault)
            {
                // Hide a button that fails to initialize, so that the garden opens without it.
                Log.Fault(fault, button, nameof(button.Initialize));
                EventBinding.Stop(button);
                button.GameObject.SetActive(false);
                hudButtons_.RemoveAt(i--);
                builtIn--;
            }
        }
        Game!.ModelEventPlayerStatUpdated.Subscribe(OnModelEventPlayerStatUpdated);
    }

    public override void OnPostInitialize()
    {
        for (int i = 0; i < builtIn; i++)
            hudButtons_[i].OnPostInitialize(Game!, GameView!);
    }

    /// <summary>Updates the buttons about four times a second, unless they are hidden.</summary>
    public override void OnUpdateFourFPS()
    {
        if (GameView is not { IsViewDisplayed: true } || !IsDisplayed)
            return;
        for (int i = 0; i < hudButtons_.Count; i++)
            hudButtons_[i].OnUpdateFourFPS(Game!, GameView!);
    }

    public override void OnUpdate(float deltaTime)
    {
        for (int i = 0; i < hudButtons_.Count; i++)
            hudButtons_[i].OnUpdate(Game!, GameView!, deltaTime);
    }

    public override void OnHeadsUpDisplayChanged(string requestId, bool isDisplay, bool isInstant, bool isIncludeResources)
    {
        bool was = IsDisplayed;
        if (isDisplay)
            hideLocks_.Remove(requestId);
        else
            hideLocks_.Add(requestId);
        if (IsDisplayed == was)
            return;
        Slide(isInstant);
        // Bring the buttons up to date when they come back.
        if (IsDisplayed && Game != null)
            OnUpdateFourFPS();
    }

    public override void OnUnload()
    {
        Game!.ModelEventPlayerStatUpdated.Unsubscribe(OnModelEventPlayerStatUpdated);
        for (int i = hudButtons_.Count - 1; i >= 0; i--)
            hudButtons_[i].Unload();
        hudButtons_.Clear();
        hideLocks_.Clear();
        slide.Stop();
        Place(1);
    }

    protected override void Created()
    {
        places = [.. sides.Select(s => s.group.AnchoredPosition)];
        fade = GameObject.GetOrAddComponent<CanvasGroup>();
    }

    /// <summary>
    /// Initializes the buttons again when the number of completed quests changes, since this may have unlocked some of them.
    /// </summary>
    private void OnModelEventPlayerStatUpdated(ModelEventPlayerStatUpdatedData data)
    {
        if (data.playerStat != PlayerStat.QuestCompleted)
            return;
        for (int i = 0; i < builtIn; i++)
            hudButtons_[i].OnInitialize();
        OnUpdateFourFPS();
    }

    /// <summary>
    /// Collects the buttons among the child objects at all levels. Buttons inside a group are left out, since the group updates them.
    /// </summary>
    private void FindButtons(Transform place)
    {
        foreach (Transform child in place.Children)
        {
            HeadsUpDisplayButton? button = child.GameObject.GetComponent<HeadsUpDisplayButton>();
            if (button != null)
                hudButtons_.Add(button);
            if (button is not HudButtonGroup)
                FindButtons(child);
        }
    }

    private void Slide(bool isInstant)
    {
        float from = shown, to = IsDisplayed ? 1 : 0;
        slide.Stop();
        if (isInstant)
            Place(to);
        else
            // Use no easing that overshoots: for a moment, it would leave a gap between the edge of the screen and the bars at the top and
            // bottom.
            slide = Tween.Run(this, SlideSec, IsDisplayed ? Ease.OutCubic : Ease.InQuad, t => Place(from + (to - from) * t));
    }

    private void Place(float visible)
    {
        shown = visible;
        if (fade == null)
            return;
        fade.Alpha = Math.Min(1, visible);
        for (int i = 0; i < sides.Length; i++)
            sides[i].group.AnchoredPosition = places[i] + sides[i].away * (1 - visible);
    }
}
