using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The room of the yard, with a view for each place for decor.</summary>
public class YardView : BaseRoomView
{
    public GameObjectPool? vfxDecorLevelUpPool;

    public Dictionary<string, DecorSlotView>? DecorSlotViews { get; set; }

    public new YardGame? Game { get; private set; }

    public new YardGameView? GameView { get; private set; }

    /// <summary>Returns the sorting order for a y position: objects closer to the viewer cover those behind.</summary>
    public static int OrderAt(float roomY) => (int)(-roomY * 100);

    public override void OnInitialize()
    {
        base.OnInitialize();
        (Game, GameView) = (base.Game as YardGame, base.GameView as YardGameView);
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnPostInitialize()
    {
        base.OnPostInitialize();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        vfxDecorLevelUpPool?.ReleaseAll();
        foreach (DecorSlotView slot in DecorSlotViews?.Values.ToArray() ?? [])
        {
            if (!slot.IsAlive())
                continue;
            slot.Unload();
            GameObject.Destroy(slot.GameObject);
        }
        DecorSlotViews?.Clear();
        (Game, GameView) = (null, null);
        base.OnUnload();
    }
}
