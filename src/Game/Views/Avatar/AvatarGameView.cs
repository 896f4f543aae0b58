/*
 * Offers the choices made at the mirror as delegates that are null until assigned, and narrows the
 * base view's game to AvatarGame.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The mirror on the screen.</summary>
public class AvatarGameView : BaseGameView
{
    public Action<ViewEventAvatarHairChangeData>? ViewEventAvatarHairChange;
    public Action<ViewEventAvatarHairColorChangeData>? ViewEventAvatarHairColorChange;
    public Action<ViewEventAvatarSkinColorChangeData>? ViewEventAvatarSkinColorChange;
    public Action<ViewEventAvatarFaceChangeData>? ViewEventAvatarFaceChange;
    public Action<ViewEventAvatarFinalizeData>? ViewEventAvatarFinalize;

    /// <summary>
    /// Null if the base has no game, and also if its game is of another type.
    /// </summary>
    public new AvatarGame? Game => base.Game as AvatarGame;
}
