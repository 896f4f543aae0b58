/*
 * Shows one bed and turns taps on it into an event that carries the crop's ID and the bed's index.
 * Initialize must come first, because the components and the event use the ID and index that it
 * stores. Components in the list are then updated and unloaded together with the bed, and can be
 * added later by type, at most one of each exact type through the creating method. The plant's
 * sprite is separate: it forwards its taps to the bed and follows its orientation.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One bed of a crop. What happens in it is shown by the components in <see cref="ctrls"/>.</summary>
public class CropSlotView : SelectableGardenObjectView
{
    public Anchor? anchorCropSprite;
    [RuntimeOnly] public List<CropSlotViewCtrl> ctrls = [];

    public Action<ViewEventCropClickedData>? ViewEventCropClicked;

    public int CropSlotIndex { get; private set; }

    public CropSprite? CropSprite { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, string cropTemplateId, int cropSlotIndex,
        PlacementSettings placementSettings)
    {
        OnInitialize(roomView, cropTemplateId, placementSettings);
        // Set before the components are initialized, because one of them may create another, and
        // CreateOrGetCropSlotViewCtrl passes this index on to it.
        CropSlotIndex = cropSlotIndex;
        // Copy the list, since a component may add others. Those are initialized when they are added.
        foreach (CropSlotViewCtrl? ctrl in ctrls.ToArray())
            ctrl?.Initialize(game, gameView, this, cropTemplateId, cropSlotIndex);
    }

    public void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime)
    {
        foreach (CropSlotViewCtrl ctrl in ctrls.Live())
            ctrl.OnUpdate(game, gameView, deltaTime);
    }

    /// <summary>Shows the given plant in the bed, and makes taps on the plant count as taps on the bed.</summary>
    public void SetSprite(TolAssetPrefab spritePrefab)
    {
        // Unsubscribe from the old sprite first. If the anchor returned the same sprite again, a
        // second listener would report one tap twice.
        CropSprite?.EventClicked.RemoveListener(OnClicked);
        anchorCropSprite?.SetPrefab(spritePrefab);
        CropSprite = anchorCropSprite?.AddOrGetChild<CropSprite>();
        CropSprite?.Initialize(this);
        CropSprite?.EventClicked.AddListener(OnClicked);
    }

    public override void SetOrientation(bool isFacingRight)
    {
        base.SetOrientation(isFacingRight);
        CropSprite?.OnOrientationChanged(isFacingRight);
    }

    public override void OnClicked()
    {
        base.OnClicked();
        Log.Info($"[CropSlotView].OnClicked: [{TemplateId}] Slot [{CropSlotIndex}]");
        ViewEventCropClicked?.Invoke(EventDataPool.instance.GetViewEventCropClickedData(TemplateId!, CropSlotIndex));
    }

    /// <summary>Returns the component of exactly this type, not of a derived one.</summary>
    public CropSlotViewCtrl? GetCropSlotViewCtrl(Type cropSlotViewCtrlType)
    {
        // A wrong type is only logged here. The search then finds nothing, since the list holds no
        // such objects, and the result is null.
        if (!cropSlotViewCtrlType.IsAssignableTo(typeof(CropSlotViewCtrl)))
            Log.Warning("[CropSlotView].GetCropSlotViewCtrl: Not a CropSlotViewCtrl type", this);
        return ctrls.Find(ctrl => ctrl?.GetType() == cropSlotViewCtrlType);
    }

    public T? GetCropSlotViewCtrl<T>() where T : CropSlotViewCtrl => (T?)GetCropSlotViewCtrl(typeof(T));

    public CropSlotViewCtrl? CreateOrGetCropSlotViewCtrl(BaseGame game, BaseGameView gameView, Type cropSlotViewCtrlType)
    {
        if (!cropSlotViewCtrlType.IsAssignableTo(typeof(CropSlotViewCtrl)))
        {
            Log.Warning("[CropSlotView].CreateOrGetCropSlotViewCtrl: Not a CropSlotViewCtrl type", this);
            return null;
        }
        // The match is exact: if only a component derived from the requested type is present, a
        // new one is still added beside it.
        if (GetCropSlotViewCtrl(cropSlotViewCtrlType) is { } present)
            return present;
        if (cropSlotViewCtrlType.IsAbstract)
        {
            Log.Warning("[CropSlotView].CreateOrGetCropSlotViewCtrl: Error adding CropSlotViewCtrl ctrlonent", this);
            return null;
        }
        var made = (CropSlotViewCtrl)GameObject.AddComponent(cropSlotViewCtrlType);
        // Initialized before it joins the list, so OnUpdate never meets it half set up; a lookup
        // made during its Initialize doesn't find it yet.
        made.Initialize(game, gameView, this, TemplateId!, CropSlotIndex);
        ctrls.Add(made);
        return made;
    }

    /// <summary>
    /// The constraints on T rule out foreign and abstract types, the two cases in which the other
    /// overload returns null.
    /// </summary>
    public T CreateOrGetCropSlotViewCtrl<T>(BaseGame game, BaseGameView gameView) where T : CropSlotViewCtrl, new() =>
        (T)CreateOrGetCropSlotViewCtrl(game, gameView, typeof(T))!;

    public override void OnUnload()
    {
        anchorCropSprite?.Unload();
        foreach (CropSlotViewCtrl ctrl in ctrls.Live())
            ctrl.Unload();
        // Drops the subscribers, so whoever wants taps after the bed is initialized again must
        // subscribe again.
        ViewEventCropClicked = null;
    }
}

/// <summary>The plant in a bed.</summary>
public class CropSprite : GardenObjectSprite;
