using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a reward or a price. If it is null, the widget is hidden, so that a reused widget never shows an old price.</summary>
public abstract class UIChestInfo : Component, IUnloadable
{
    public LootChest? Chest { get; set; }

    public BaseGame? Game { get; set; }

    public BaseGameView? GameView { get; set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, LootChest? chest)
    {
        (Game, GameView) = (game, gameView);
        if (chest is null)
            Unload();
        Chest = chest;
        GameObject.SetActive(chest is not null);
        if (chest is not null)
            OnInitialize();
    }

    public virtual void Unload()
    {
        OnUnload();
        Chest = null;
    }

    public virtual T? GetChestInfo<T>() where T : class => this as T;

    public virtual void OnInitialize() { }

    public virtual void OnUnload() { }
}
