using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Core;

namespace Tolvane.UI;

/// <summary>Short messages that come and go by themselves: near an edge of the screen, or rising from a point of it.</summary>
public class SystemTextSubView : MetaSubView
{
    private const float FromTop = 350, FromBottom = 110;

    /// <summary>In the garden prices and quests stand above, and the finger is at the big button below, over which levels are counted.</summary>
    private const float OverGardenButtons = 444;

    /// <summary>From one message to the next.</summary>
    private const float LineHeight = 124;

    private readonly List<UISystemText?> lines = [];
    private bool isAtFoot;

    public float defaultDuration = 1.75f;
    public UIObjectPool? systemTextPool, systemTextCriticalPool, floatingTextPool;

    public static SystemTextSubView? instance => MetaManager.MetaView?.GetSubView<SystemTextSubView>();

    public override void OnInitialize()
    {
        base.OnInitialize();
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
        if (MetaView?.GetSubView<OverlaySubView>() is not { } overlays)
            return;
        overlays.onOpen -= OnPanelOpen;
        overlays.onClose -= OnPanelClose;
    }

    public void ShowSystemText(string text, float overrideDuration = -1) => ShowAtTop(systemTextPool, text, overrideDuration);

    /// <summary>What is true for the moment only: newer news of the same thing take its place, and it can be taken back.</summary>
    public void ShowNews(string topic, string text, float overrideDuration = -1) => ShowAtTop(systemTextPool, text, overrideDuration, topic);

    public void TakeBack(string topic)
    {
        foreach (UISystemText? line in lines)
            if (IsShown(line) && line!.Topic == topic)
                line.Vanish();
    }

    /// <summary>The same for what went wrong.</summary>
    public void ShowSystemTextCritical(string text, float overrideDuration = -1) => ShowAtTop(systemTextCriticalPool, text, overrideDuration);

    /// <summary>The position is in pixels from the lower left corner. What would reach over a side of the screen moves in.</summary>
    public void ShowFloatingText(string text, Vector2 screenPos, Canvas? canvas = null, float overrideDuration = -1)
    {
        if (floatingTextPool?.Get<UISystemText>() is not { } message)
            return;
        if (canvas != null)
            message.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        if (message.GetComponentInParent<Canvas>()?.DrawingCamera is { } camera)
        {
            message.SetText(text);
            Vector3 place = camera.ScreenToWorld(screenPos);
            float room = Math.Max(0, camera.WorldSize.X / 2 - message.Width / 2), middle = camera.WorldRect.Center.X;
            message.Transform.Position = place with { X = Math.Clamp(place.X, middle - room, middle + room) };
        }
        Play(message, text, overrideDuration);
    }

    /// <summary>Each is read to its end: the next one comes below it. What is said again while it can still be read only stays longer.</summary>
    private void ShowAtTop(UIObjectPool? pool, string text, float overrideDuration, string topic = "")
    {
        if (lines.Find(l => IsShown(l) && (l!.systemText?.Text == text || topic != "" && l.Topic == topic)) is { } same)
        {
            Play(same, text, overrideDuration);
            return;
        }
        if (!lines.Exists(IsShown))
            ChooseEdge(OverlaySubView.instance?.GetAllOpenedOverlays().LastOrDefault());
        if (pool?.Get<UISystemText>() is not { } message)
            return;
        // It may have stood in another line before.
        int line = lines.FindIndex(l => l == message || !IsShown(l));
        if (line < 0)
        {
            line = lines.Count;
            lines.Add(null);
        }
        lines[line] = message;
        message.Topic = topic;
        for (int i = line + 1; i < lines.Count; i++)
            if (lines[i] == message)
                lines[i] = null;
        PutInLine(line);
        Audio.AudioTrigger.PlaySound("toast");
        Play(message, text, overrideDuration);
    }

    /// <summary>An open panel keeps its title and its buttons free: then messages stand at the lower edge, and the next one above, unless the panel itself stands there.</summary>
    private void ChooseEdge(UIOverlay? open)
    {
        bool isInGarden = open == null && GameModes.instance?.gardenGameAI.context.View is { IsViewDisplayed: true };
        isAtFoot = isInGarden || open != null && open.GetComponent<PanelEntrance>()?.panel is not RectTransform { AnchorMax.Y: 0 };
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

    private void PutInLine(int line) => lines[line]?.GameObject.RectTransform?.AnchoredPosition = new Vector2(0, isAtFoot ? LineHeight * line : -LineHeight * line);

    private void OnPanelOpen(UIOverlay opened) => MakeWay(opened, opened);

    private void OnPanelClose(UIOverlay closed) => MakeWay(closed, OverlaySubView.instance?.GetAllOpenedOverlays().LastOrDefault(o => o != closed));

    /// <summary>What can still be read when a panel comes or goes moves to where it is in nobody's way now.</summary>
    private void MakeWay(UIOverlay changed, UIOverlay? front)
    {
        if (!lines.Exists(IsShown) || changed.GetComponent<PanelEntrance>() == null)
            return;
        ChooseEdge(front);
        for (int line = 0; line < lines.Count; line++)
            if (IsShown(lines[line]))
                PutInLine(line);
    }

    private static bool IsShown(UISystemText? message) => message.IsAlive() && message.GameObject.IsActive;

    /// <summary>Whoever is taken back early stops with it.</summary>
    private void Play(UISystemText message, string text, float overrideDuration)
    {
        message.StopAllRoutines();
        message.SetText(text);
        message.StartRoutine(message.Play(overrideDuration > 0 ? overrideDuration : defaultDuration));
    }
}
