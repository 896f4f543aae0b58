using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Both bears before the mirror, and everything that can be changed about them.</summary>
public class AvatarGameSubView : BaseGameSubView
{
    public UIAvatarIcon? anchorYou, anchorPartner;
    public GameObject? selectedYou, selectedPartner;
    public UIButton? selectYouButton, selectPartnerButton, randomButton, confirmButton, backButton;
    public UIObjectPool? faceOptionPool, skinOptionPool, hairOptionPool, hairColorOptionPool;

    public int CurAvatarIndex { get; set; } = -1;

    public AvatarGame? AvatarGame => Game as AvatarGame;

    public AvatarGameView? AvatarGameView => GameView as AvatarGameView;

    public override void OnInitialize()
    {
        Listen(isListening: true);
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
        Listen(isListening: false);
        CurAvatarIndex = -1;
    }

    protected override void Activated() => ListenToButtons(true);

    protected override void Deactivated() => ListenToButtons(false);

    private void Listen(bool isListening)
    {
        if (AvatarGame is not { } game)
            return;
        game.ModelEventAvatarHairChanged.Set(OnModelEventAvatarHairChanged, isListening);
        game.ModelEventAvatarHairColorChanged.Set(OnModelEventAvatarHairColorChanged, isListening);
        game.ModelEventAvatarSkinColorChanged.Set(OnModelEventAvatarSkinColorChanged, isListening);
        game.ModelEventAvatarFaceChanged.Set(OnModelEventAvatarFaceChanged, isListening);
    }

    private void ListenToButtons(bool isListening)
    {
        selectYouButton?.onClick.Set(OnSelectYouButtonClick, isListening);
        selectPartnerButton?.onClick.Set(OnSelectPartnerButtonClick, isListening);
        randomButton?.onClick.Set(OnRandomButtonClick, isListening);
        confirmButton?.onClick.Set(OnConfirmButtonClick, isListening);
        backButton?.onClick.Set(OnBackButtonClick, isListening);
    }

    private void OnSelectYouButtonClick() => this.Hook().Call(AvatarGame, AvatarGameView, this);

    private void OnSelectPartnerButtonClick() => this.Hook().Call(AvatarGame, AvatarGameView, this);

    private void OnRandomButtonClick() => this.Hook().Call(AvatarGame, AvatarGameView, this);

    private void OnConfirmButtonClick() => this.Hook().Call(AvatarGame, AvatarGameView, this);

    private void OnBackButtonClick() => this.Hook().Call(AvatarGame, AvatarGameView, this);

    private void OnModelEventAvatarHairChanged(ModelEventAvatarHairChangedData data) => this.Hook().Call(AvatarGame, AvatarGameView, this, data);

    private void OnModelEventAvatarHairColorChanged(ModelEventAvatarHairColorChangedData data) => this.Hook().Call(AvatarGame, AvatarGameView, this, data);

    private void OnModelEventAvatarSkinColorChanged(ModelEventAvatarSkinColorChangedData data) => this.Hook().Call(AvatarGame, AvatarGameView, this, data);

    private void OnModelEventAvatarFaceChanged(ModelEventAvatarFaceChangedData data) => this.Hook().Call(AvatarGame, AvatarGameView, this, data);
}
