using Lantern;

namespace Tolvane.UI;

/// <summary>Escape closes the panel on top. With none open it asks whether to quit.</summary>
public class AndroidBackButtonSubView : MetaSubView
{
    private readonly List<AndroidBackButtonHandler> handlers_ = [];

    public void RegisterBackButtonHandler(AndroidBackButtonHandler handler) => handlers_.Add(handler);

    public void UnregisterBackButtonHandler(AndroidBackButtonHandler handler) => handlers_.Remove(handler);

    public void OnBackButtonClick()
    {
        OverlaySubView overlays = MetaView!.GetSubView<OverlaySubView>()!;
        for (int i = handlers_.Count - 1; i >= 0; i--)
            if (handlers_[i].Overlay is not { } overlay || overlays.IsFrontOverlay(overlay))
            {
                handlers_[i].OnBackButtonClick();
                return;
            }
        if (overlays.GetAllOpenedOverlays().FirstOrDefault() is { } front)
            front.RequestClose();
        else
            MetaView.GetSubView<PopupDialogSubView>()!.ShowPopupDialog("UI/QuitTitle", "UI/QuitText", "UI/QuitYes", isShowRejectButton: true, rejectButtonText: CommonUtil.LString("UI/QuitNo"),
                acceptedCallback: () => GameHost.Current?.Stop());
    }

    protected override void EachFrame()
    {
        if (InputState.WasPressed(Key.Escape))
            OnBackButtonClick();
    }
}

/// <summary>Answers Escape for the panel that it stands in.</summary>
public class AndroidBackButtonHandler : Component
{
    public UIOverlay? overlay;

    public readonly Signal onBackButtonClick = new();

    public UIOverlay? Overlay => overlay ??= GetComponentInParent<UIOverlay>();

    public void OnBackButtonClick() => onBackButtonClick.Invoke();

    protected override void Activated() => MetaManager.MetaView?.GetSubView<AndroidBackButtonSubView>()?.RegisterBackButtonHandler(this);

    protected override void Deactivated() => MetaManager.MetaView?.GetSubView<AndroidBackButtonSubView>()?.UnregisterBackButtonHandler(this);
}
