using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The view of a mode. Updates its sub-views, hides them while another mode or a panel fills the screen, and has the events for the
/// player's requests.
/// </summary>
public abstract partial class BaseGameView : Component, IUnloadable
{
    public const string Id_ViewStateChange = "ViewStateChange";

    public RectTransform? uiParent;
    public Raycaster[] graphicRaycasters = [];
    public List<BaseGameSubView> subViews = [];

    /// <summary>Template of the resource counters that panels in this mode show.</summary>
    public TolAssetPrefab purse = new();

    /// <summary>Name of the navigation graph for the mode's characters; empty if there are no obstacles.</summary>
    public string astarPathGraphName = "";

    private readonly HashSet<string> hideLocks_ = [];
    private UnitsSubView? units;
    private Ticker tickFourFPS = Ticker.FourFPS;

    public bool IsViewDisplayed { get; private set; }

    public BaseGame? Game { get; private set; }

    /// <summary>The parent of the mode's objects in the world.</summary>
    public Transform worldParent => GetSubView<RoomSubView>()?.roomParent ?? Transform;

    public uint AstarGraphMask { get; private set; }

    /// <summary>Binds the view to its game. Called again if the player's data are reloaded during the game.</summary>
    public void Initialize(BaseGame game)
    {
        bool isHidden = hideLocks_.Count > 0, isFirst = Game == null;
        hideLocks_.Clear();
        if (!isFirst)
            Unload();
        (Game, IsViewDisplayed) = (game, true);
        if (PathfindingUtil.GetGraphByName(astarPathGraphName) is { } ground)
        {
            if (isFirst)
                ground.Scale(AspectRatioScale.GetScale(AspectRatioScale.ScaleMode.Shrink, new Vector2(1080, 1920)));
            AstarGraphMask = ground.Mask;
        }
        units = GetSubView<UnitsSubView>();
        OnInitialize();
        foreach (BaseGameSubView part in subViews.Live())
            part.Initialize(game, this);
        if (isHidden)
            OnViewDisplayChanged(isDisplay: true);
    }

    public void PostInitialize()
    {
        OnPostInitialize();
        foreach (BaseGameSubView part in subViews.Live())
            part.PostInitialize();
        // At the start of a scene the view is already visible, so SetViewDisplay doesn't start its music.
        if (IsViewDisplayed)
            CallMusic();
    }

    /// <summary>Adds or removes one request to hide the view. The view is visible while there are no requests.</summary>
    public void SetViewDisplay(string requestId, bool isDisplay)
    {
        bool isChanged = isDisplay ? hideLocks_.Remove(requestId) : hideLocks_.Add(requestId);
        if (!isChanged || hideLocks_.Count == 0 == IsViewDisplayed)
            return;
        IsViewDisplayed = hideLocks_.Count == 0;
        if (IsViewDisplayed)
            TolDebug.Log("[BaseGameView].SetViewDisplay: Display on for " + Name, this);
        OnViewDisplayChanged(IsViewDisplayed);
        if (IsViewDisplayed)
            CallMusic();
    }

    public void OnViewEventGameViewStateChangeRequested(bool isDisplay) => SetViewDisplay(Id_ViewStateChange, isDisplay);

    /// <summary>Moves the view of a unit. For speed, this isn't done by a rule: units move in every frame.</summary>
    public void OnModelEventUnitMoved(ModelEventUnitMovedData data)
    {
        if (units?.GetUnitView(data.unit.instanceId) is { } figure)
            OnUnitMoved(figure, data.to);
    }

    /// <summary>Returns the sub-view of exactly this type or, if there is none, the first of a derived type.</summary>
    public T? GetSubView<T>() where T : class
    {
        foreach (BaseGameSubView part in subViews.Live())
            if (part.GetType() == typeof(T))
                return part as T;
        foreach (BaseGameSubView part in subViews.Live())
            if (part is T found)
                return found;
        return null;
    }

    public T? AddOrGetSubView<T>(TolAssetPrefab template) where T : BaseGameSubView
    {
        if (GetSubView<T>() is { } present)
            return present;
        if (template.GetPrefab<T>() is not { } original)
        {
            Log.Error("[CoreGameView].CreateOrGetSubView: Fail to create subview", this);
            return null;
        }
        T made = GameObject.Instantiate(original, Transform);
        made.Initialize(Game!, this);
        subViews.Add(made);
        return made;
    }

    public bool DestroySubView<T>() where T : BaseGameSubView
    {
        if (GetSubView<T>() is not { } part)
            return false;
        subViews.Remove(part);
        part.Unload();
        return true;
    }

    public Vector2 GetPositionInScreenSpace(Vector3 world) =>
        (GetSubView<CameraSubView>()?.targetCamera ?? Camera.Main)?.WorldToScreen(world) ?? default;

    public virtual void Unload()
    {
        foreach (BaseGameSubView part in subViews.Live())
            part.Unload();
        OnUnload();
    }

    /// <summary>Starts the music of this mode.</summary>
    private void CallMusic() => SoundEvents.Raise(GetType().Name);

    protected virtual void OnUnitMoved(UnitView figure, Vector2 to) => figure.MoveTo(to.X, to.Y);

    public virtual void OnInitialize() { }

    public virtual void OnPostInitialize() { }

    public virtual void OnUnload() { }

    public virtual void OnUpdate() { }

    public virtual void OnUpdateFourFPS() { }

    public virtual void OnViewDisplayChanged(bool isDisplay)
    {
        // Update the safe areas, since the window may have been resized while this view was hidden.
        if (isDisplay)
            UISafeArea.ForceUpdateSafeAreas();
        foreach (BaseGameSubView part in subViews.Live())
        {
            part.OnViewDisplayChanged(isDisplay);
            part.OnHeadsUpDisplayChanged(Id_ViewStateChange, isDisplay, isInstant: !isDisplay, isIncludeResources: true);
        }
        foreach (Raycaster raycaster in graphicRaycasters)
            raycaster.Enabled = isDisplay;
    }

    /// <summary>Hides the mode's buttons while a panel is open, or shows them again.</summary>
    public virtual void SetHeadsUpDisplay(string requestId, bool isDisplay, bool isInstant, bool isIncludeResources)
    {
        foreach (BaseGameSubView part in subViews.Live())
            part.OnHeadsUpDisplayChanged(requestId, isDisplay, isInstant, isIncludeResources);
    }

    protected override void EachFrame()
    {
        if (Game == null)
            return;
        if (tickFourFPS.Advance(Clock.Delta, out _))
        {
            foreach (BaseGameSubView part in subViews.Live())
                part.OnUpdateFourFPS();
            OnUpdateFourFPS();
        }
        foreach (BaseGameSubView part in subViews.Live())
            part.OnUpdate(Clock.Delta);
        OnUpdate();
    }

    protected override void Destroyed() => Unload();
}
