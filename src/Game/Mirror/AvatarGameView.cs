/*
 * Carries the player's requests out to whoever subscribes, and adds the panel with the options
 * when it is initialized.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The view of the mirror, with the events for the player's requests.</summary>
public class AvatarGameView : BaseGameView
{
    public Action<ViewEventAvatarHairChangeData>? ViewEventAvatarHairChange;
    public Action<ViewEventAvatarHairColorChangeData>? ViewEventAvatarHairColorChange;
    public Action<ViewEventAvatarSkinColorChangeData>? ViewEventAvatarSkinColorChange;
    public Action<ViewEventAvatarFaceChangeData>? ViewEventAvatarFaceChange;
    public Action<ViewEventAvatarFinalizeData>? ViewEventAvatarFinalize;

    public TolAssetPrefab avatarSubViewPrefab = new();

    /// <summary>
    /// Hides the base property to spare callers the cast; null if the base holds another kind of
    /// game.
    /// </summary>
    public new AvatarGame? Game => base.Game as AvatarGame;

    public override void OnInitialize()
    {
        base.OnInitialize();
        // Without uiParent, the panel stays under its present parent. With it, the panel keeps its
        // local placement, so it is laid out relative to uiParent.
        if (AddOrGetSubView<AvatarGameSubView>(avatarSubViewPrefab) is { } panel && uiParent != null)
            panel.Transform.SetParent(uiParent, keepWorldPosition: false);
    }
}
