namespace Tolvane.Merrowdale.View;

/// <summary>The mirror on the screen.</summary>
public class AvatarGameView : BaseGameView
{
    public GameEvent<ViewEventAvatarHairChangeData> ViewEventAvatarHairChange;
    public GameEvent<ViewEventAvatarHairColorChangeData> ViewEventAvatarHairColorChange;
    public GameEvent<ViewEventAvatarSkinColorChangeData> ViewEventAvatarSkinColorChange;
    public GameEvent<ViewEventAvatarFaceChangeData> ViewEventAvatarFaceChange;
    public GameEvent<ViewEventAvatarFinalizeData> ViewEventAvatarFinalize;

    public new AvatarGame? Game => base.Game as AvatarGame;
}
