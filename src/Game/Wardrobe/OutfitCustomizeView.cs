using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The wardrobe, a panel in which the player dresses both bears.</summary>
public class OutfitCustomizeView : GamePanel<BaseGame, BaseGameView>
{
    public OutfitDressingRoomView? dressingRoom;
    public UINameChangeView? nameChangeView;
    public OutfitTabWidget? outfitTabWidget;
    [Calls("OpenMirror")] public UIButton? mirrorButton;

    /// <summary>Slots whose list must be refreshed.</summary>
    public HashSet<GearSlot> DirtySlots { get; } = [];

    public void Initialize(BaseGame game, BaseGameView? gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (Game != null)
            this.Hook().Call(Game, GameView, this, deltaTime);
    }

    public override void OnUnload()
    {
        dressingRoom?.Unload();
        nameChangeView?.Unload();
        DirtySlots.Clear();
        base.OnUnload();
    }

    /// <summary>Switches to the scene of the mirror, where the player changes the bears' looks.</summary>
    public void OpenMirror() => TolSceneManager.instance?.SetTolScene(TolScene.ChooseAvatar, allowSceneActivation: true);

    protected override void Listen(bool isListening)
    {
        if (Game is GardenGame garden)
            garden.ModelEventOutfitLvl.Set(OnModelEventOutfitLvl, isListening);
        if (dressingRoom == null)
            return;
        dressingRoom.onSlotClick -= OnAvatarOutfitSlotClick;
        if (isListening)
            dressingRoom.onSlotClick += OnAvatarOutfitSlotClick;
    }

    /// <summary>The rule has a different name than this method, so <c>Hook</c> can't find it by itself.</summary>
    private void OnModelEventOutfitLvl(ModelEventOutfitLvlData data) =>
        this.Hook("OnModelEventOutfitLvlUp").Call(Game, GameView, this, data);

    private void OnAvatarOutfitSlotClick(int avatarIndex, GearSlot slot) => this.Hook().Call(Game, GameView, this, avatarIndex, slot);
}
