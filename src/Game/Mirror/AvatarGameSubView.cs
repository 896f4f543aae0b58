/*
 * The rules fill this panel in OnInitialize; OnUnload clears the icons, returns the options to
 * their pools and forgets the selected bear.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the player's two bears in front of the mirror, and the options for their looks.</summary>
public class AvatarGameSubView : BaseGameSubView
{
    public UIAvatarIcon? anchorYou, anchorPartner;
    public GameObject? selectedYou, selectedPartner;
    public UIButton? selectYouButton, selectPartnerButton, randomButton, confirmButton, backButton;
    public UIObjectPool? faceOptionPool, skinOptionPool, hairOptionPool, hairColorOptionPool;

    /// <summary>
    /// 0 or 1, as in AvatarGame.GetAvatarByIndex, or -1 while no bear is selected; that method
    /// throws for -1.
    /// </summary>
    public int CurAvatarIndex { get; set; } = -1;

    /// <summary>
    /// Null if the panel is bound to another kind of game.
    /// </summary>
    public AvatarGame? AvatarGame => Game as AvatarGame;

    public AvatarGameView? AvatarGameView => GameView as AvatarGameView;

    public override void OnInitialize()
    {
        this.Hook().Call(AvatarGame, AvatarGameView, this);
    }

    public override void OnUnload()
    {
        anchorYou?.Unload();
        anchorPartner?.Unload();
        faceOptionPool?.ReleaseAll();
        skinOptionPool?.ReleaseAll();
        hairOptionPool?.ReleaseAll();
        hairColorOptionPool?.ReleaseAll();
        CurAvatarIndex = -1;
    }
}
