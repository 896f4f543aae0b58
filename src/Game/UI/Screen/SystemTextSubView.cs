using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Tolvane.UI;

/// <summary>Shows short messages that disappear by themselves: at an edge of the screen, or rising from a point on it.</summary>
public class SystemTextSubView : MetaSubView
{
    private const float FromTop = 295, FromBottom = 55;

    /// <summary>
    /// Distance of the messages from the lower edge of the screen in the garden, in canvas units. It leaves room for the large upgrade
    /// button and the level shown above it. The upper edge is taken by the resource counters and the quest.
    /// </summary>
    private const float OverGardenButtons = 389;

    private const float Gap = 14;

    /// <summary>The visible messages, from the edge of the screen inwards.</summary>
    private readonly List<UISystemText> lines = [];
    private bool isAtFoot;

    public float defaultDuration = 1.75f;
    public UIObjectPool? systemTextPool, systemTextCriticalPool, floatingTextPool;

    public static SystemTextSubView? instance => MetaManager.MetaView?.GetSubView<SystemTextSubView>();

    public override void OnInitialize()
    {
        base.OnInitialize();
        TextField.SignsLeftOut += TellLeftOut;
        if (MetaView?.GetSubView<OverlaySubView>() is not { } overlays)
            return;
        overlays.onOpen -= OnPanelOpen;
        overlays.onOpen += OnPanelOpen;
        overlays.onClose -= OnPanelClose;
        overlays.onClose += OnPanelClose;
    }

    public override void OnViewDestroy()
    {
        base.OnViewDestroy();
        TextField.SignsLeftOut -= TellLeftOut;
        if (MetaView?.GetSubView<OverlaySubView>() is not { } overlays)
            return;
        overlays.onOpen -= OnPanelOpen;
        overlays.onClose -= OnPanelClose;
    }

    public void ShowSystemText(string text, float overrideDuration = -1) => ShowAtTop(systemTextPool, text, overrideDuration);

    /// <summary>Shows a message about a topic. A newer one about the same topic replaces it, and TakeBack hides it.</summary>
    public void ShowNews(string topic, string text, float overrideDuration = -1) =>
        ShowAtTop(systemTextPool, text, overrideDuration, topic);

    public void TakeBack(string topic)
    {
        foreach (UISystemText line in lines)
            if (IsShown(line) && line.Topic == topic)
                line.Vanish();
    }

    /// <summary>Shows an error message.</summary>
    public void ShowSystemTextCritical(string text, float overrideDuration = -1) =>
        ShowAtTop(systemTextCriticalPool, text, overrideDuration);

    /// <summary>
    /// Shows a message that rises from a position, given in pixels from the lower left corner. It is kept inside the screen.
    /// </summary>
    public void ShowFloatingText(string text, Vector2 screenPos, Canvas? canvas = null, float overrideDuration = -1)
    {
        if (floatingTextPool?.Get<UISystemText>() is not { } message)
            return;
        if (canvas != null)
            message.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        if (message.GetComponentInParent<Canvas>()?.DrawingCamera is { } camera)
        {
            message.SetText(text);
            Layouts.Run();
            Vector2 need = message.Room * message.Transform.LossyScale.X;
            Vector3 place = camera.ScreenToWorld(screenPos);
            float aside = Math.Max(0, (camera.WorldSize.X - need.X) / 2), middle = camera.WorldRect.Center.X;
            message.Transform.Position = new Vector3(Math.Clamp(place.X, middle - aside, middle + aside),
                Math.Min(place.Y, camera.WorldRect.Max.Y - need.Y), place.Z);
        }
        Play(message, text, overrideDuration);
    }

    /// <summary>
    /// Shows a message at the upper or lower edge of the screen. If a visible message has the same text or topic, that one is updated
    /// instead and stays longer.
    /// </summary>
    private void ShowAtTop(UIObjectPool? pool, string text, float overrideDuration, string topic = "")
    {
        lines.RemoveAll(static l => !IsShown(l));
        if (lines.Find(l => l.systemText?.Text == text || topic != "" && l.Topic == topic) is { } same)
        {
            Play(same, text, overrideDuration);
            return;
        }
        if (lines.Count == 0)
            ChooseEdge(OverlaySubView.instance?.GetAllOpenedOverlays().LastOrDefault());
        if (pool?.Get<UISystemText>() is not { } message)
            return;
        lines.Remove(message);
        message.Topic = topic;
        Audio.AudioTrigger.PlaySound("toast");
        Play(message, text, overrideDuration);
        TakeLine(message);
    }

    /// <summary>Places a message where there is room for it, without moving the visible messages.</summary>
    private void TakeLine(UISystemText message)
    {
        Layouts.Run();
        int line = 0;
        message.FromEdge = 0;
        for (; line < lines.Count && lines[line].FromEdge < message.FromEdge + message.Room.Y + Gap; line++)
            message.FromEdge = lines[line].FromEdge + lines[line].Room.Y + Gap;
        lines.Insert(line, message);
        Place(message);
    }

    /// <summary>
    /// Chooses the edge of the screen at which messages appear. This is the lower edge in the garden and while a panel is open, unless the
    /// panel itself is at the lower edge, or is a gift box, which lies there; otherwise it is the upper edge.
    /// </summary>
    private void ChooseEdge(UIOverlay? open)
    {
        bool isInGarden = open == null && GameModes.instance?.gardenGameAI.context.View is { IsViewDisplayed: true };
        isAtFoot = isInGarden || open is not (null or UIChestOpeningView)
            && open.GetComponent<PanelEntrance>()?.panel is not RectTransform { AnchorMax.Y: 0 };
        Place(systemTextPool);
        Place(systemTextCriticalPool);

        void Place(UIObjectPool? pool)
        {
            if (pool?.Transform is not RectTransform place)
                return;
            place.AnchorMin = place.AnchorMax = new Vector2(0.5f, isAtFoot ? 0 : 1);
            place.AnchoredPosition = new Vector2(0, isInGarden ? OverGardenButtons : isAtFoot ? FromBottom : -FromTop);
        }
    }

    private void Place(UISystemText message)
    {
        float middle = message.FromEdge + message.Room.Y / 2;
        message.GameObject.RectTransform?.AnchoredPosition = new Vector2(0, isAtFoot ? middle : -middle);
    }

    private void TellLeftOut()
    {
        string text = CommonUtil.LString("Settings/NoSuchSign");
        ShowSystemText(text, ReadingTime.Of(text));
    }

    private void OnPanelOpen(UIOverlay opened) => MakeWay(opened, opened);

    private void OnPanelClose(UIOverlay closed) =>
        MakeWay(closed, OverlaySubView.instance?.GetAllOpenedOverlays().LastOrDefault(o => o != closed));

    /// <summary>
    /// Moves the visible messages out of the way when a panel opens or closes. Those that rise from a position end: what they are about is
    /// no longer there.
    /// </summary>
    private void MakeWay(UIOverlay changed, UIOverlay? front)
    {
        if (changed is not UIChestOpeningView && changed.GetComponent<PanelEntrance>() == null)
            return;
        floatingTextPool?.ReleaseAll();
        lines.RemoveAll(static l => !IsShown(l));
        if (lines.Count == 0)
            return;
        ChooseEdge(front);
        lines.ForEach(Place);
    }

    private static bool IsShown(UISystemText message) => message.IsAlive() && message.GameObject.IsActive;

    /// <summary>
    /// Shows a message and hides it after a while. Its animation is a coroutine of the message, so that it stops when the message is
    /// deactivated.
    /// </summary>
    private void Play(UISystemText message, string text, float overrideDuration)
    {
        message.StopAllRoutines();
        message.SetText(text);
        message.StartRoutine(message.Play(overrideDuration > 0 ? overrideDuration : defaultDuration));
    }
}
