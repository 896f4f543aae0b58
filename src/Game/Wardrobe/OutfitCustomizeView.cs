using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The wardrobe: the player dresses both bears.</summary>
public class OutfitCustomizeView : UIOverlay
{
    public OutfitDressingRoomView? dressingRoom;
    public UINameChangeView? nameChangeView;
    public OutfitTabWidget? outfitTabWidget;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    /// <summary>Places that have changed and are to be drawn anew.</summary>
    public HashSet<GearSlot> DirtySlots { get; } = [];

    public void Initialize(BaseGame game, BaseGameView? gameView)
    {
        (Game, GameView) = (game, gameView);
        Listen(isListening: true);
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
        if (Game != null)
            Listen(isListening: false);
        (Game, GameView) = (null, null);
        DirtySlots.Clear();
        base.OnUnload();
    }

    /// <summary>The bears themselves are changed in another scene.</summary>
    public void OpenMirror() => MetaManager.instance?.ForceReloadGame(TolScene.ChooseAvatar);

    private void Listen(bool isListening)
    {
        Hearing.Set(this, Game!, GameView, isListening);
        if (Game is GardenGame garden)
        {
            garden.ModelEventOutfitLvl.Set(OnModelEventOutfitLvl, isListening);
            garden.ModelEventOutfitShardCountChanged.Set(OnModelEventOutfitShardCountChanged, isListening);
        }
        if (dressingRoom == null)
            return;
        dressingRoom.onSlotClick -= OnAvatarOutfitSlotClick;
        if (isListening)
            dressingRoom.onSlotClick += OnAvatarOutfitSlotClick;
    }

    private void OnModelEventOutfitLvl(ModelEventOutfitLvlData data) => this.Hook("OnModelEventOutfitLvlUp").Call(Game, GameView, this, data);

    private void OnModelEventOutfitShardCountChanged(ModelEventOutfitShardCountChangedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnAvatarOutfitSlotClick(int avatarIndex, GearSlot slot) => this.Hook().Call(Game, GameView, this, avatarIndex, slot);
}
