/*
 * Connects the dressing room's slot clicks to a hook that receives the bear's index and the slot.
 * Opening, closing and clicking are each handled by a hook.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player changes the gear of both bears. Shows what they wear, and lists all gear by slot.</summary>
public class GearCustomizeView : GamePanel<GardenGame, GardenGameView>
{
    public enum Tab { Gear = 0, Avatar = 1 }

    public AvatarDressingRoomView? dressingRoom;
    public GearTabWidget? gearTabWidget;

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        if (dressingRoom != null)
        {
            // Removes the handler before adding it, so opening the panel again doesn't make one
            // click call the hook twice.
            dressingRoom.onSlotClick -= OnAvatarGearSlotClick;
            dressingRoom.onSlotClick += OnAvatarGearSlotClick;
        }
        this.Hook().Call(game, gameView, this);
    }

    public override void OnClose()
    {
        base.OnClose();
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    protected override void Unloading()
    {
        // Unsubscribes before unloading, so the dressing room no longer holds a reference to this
        // panel.
        dressingRoom?.onSlotClick -= OnAvatarGearSlotClick;
        dressingRoom?.Unload();
        gearTabWidget?.Unload();
    }

    private void OnAvatarGearSlotClick(int avatarIndex, GearSlot gearSlot) => this.Hook().Call(Game, GameView, this, avatarIndex, gearSlot);
}
