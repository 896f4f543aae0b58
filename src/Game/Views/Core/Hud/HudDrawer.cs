/*
 * Folds several HUD buttons into a sheet that one button opens and closes. The drawer finds the
 * buttons in its content, initialises them, and passes updates and unloading on to them, so they
 * depend on it for all of these calls. After each update it derives its own visibility and alert
 * from theirs. A static field lets one drawer close another.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A button of the bar that holds several others. They come out above it; a tap beside them puts them away. A drawer shows while
/// one of its buttons does, and passes their badges on.
/// </summary>
public class HudDrawer : HeadsUpDisplayButton
{
    private const float OpenSec = 0.2f;

    /// <summary>
    /// Shared by all drawers, so that opening one can close the one before it.
    /// </summary>
    private static HudDrawer? opened;

    public GameObject? sheet;
    public UIButton? outside;
    public RectTransform? content;
    public UIAnchor? anchorAlert;

    private readonly List<HeadsUpDisplayButton> inside = [];

    public override void OnInitialize()
    {
        // Buttons that are hidden now may be shown later, so they need initialising as well.
        content!.GameObject.GetComponentsInChildren(inside, includeInactive: true);
        foreach (HeadsUpDisplayButton button in inside)
        {
            button.Initialize(Game!, GameView!, HudSubView!);
            // A tap on any inner button also closes the sheet.
            button.button?.onClick.AddListener(Close);
        }
        sheet!.SetActive(false);
        ShowAlerts();
    }

    public override void OnPostInitialize(BaseGame game, BaseGameView gameView)
    {
        foreach (HeadsUpDisplayButton button in inside)
            button.OnPostInitialize(game, gameView);
    }

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        foreach (HeadsUpDisplayButton button in inside)
            button.OnUpdateFourFPS(game, gameView);
        // Comes after the buttons' updates, which may show or hide them or change their alerts.
        ShowAlerts();
    }

    public override void OnButtonClick()
    {
        if (sheet!.ActiveSelf)
        {
            Close();
            return;
        }
        opened?.Close();
        opened = this;
        sheet.SetActive(true);
        // OutBack overshoots, so the content grows slightly past full size before it settles at 1.
        Tween.Run(this, OpenSec, Ease.OutBack, t => content!.LocalScale = new(t, t, 1));
    }

    public override void OnUnload()
    {
        foreach (HeadsUpDisplayButton button in inside)
        {
            button.button?.onClick.RemoveListener(Close);
            button.Unload();
        }
        inside.Clear();
        // Another drawer may be the open one, and its entry must stay.
        if (opened == this)
            opened = null;
        anchorAlert?.Unload();
    }

    protected override void Activated()
    {
        base.Activated();
        outside?.onClick.AddListener(Close);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        outside?.onClick.RemoveListener(Close);
    }

    private void Close()
    {
        sheet!.SetActive(false);
        if (opened == this)
            opened = null;
    }

    private void ShowAlerts()
    {
        bool isAnyShown = false, isAnyAlert = false;
        foreach (HeadsUpDisplayButton button in inside)
        {
            // ActiveSelf ignores the parents. With the closed sheet counted in, every button would
            // seem hidden and the drawer would vanish.
            isAnyShown |= button.GameObject.ActiveSelf;
            // A hidden button's alert doesn't count: with one hidden button that has an alert and
            // one shown without, the drawer shows but has no alert.
            isAnyAlert |= button.GameObject.ActiveSelf && button.HasAlert;
        }
        // This can switch off the drawer's own object, so it only comes back if OnUpdateFourFPS is
        // still called while it is inactive.
        if (GameObject.ActiveSelf != isAnyShown)
            GameObject.SetActive(isAnyShown);
        anchorAlert?.AddOrRemoveChild(isAnyAlert);
    }
}
