/*
 * Displays an amount of a resource through widgets that share one entry point. Initialize stores
 * the game, type and count, then calls OnResourceChanged. The count and icon widgets pass that
 * call to a hook, while the list initializes its entries with the same values.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows some of a resource: as a number, as a picture, or both.</summary>
public abstract class UIResourceInfo : Component, IUnloadable
{
    public SpecType SpecType { get; protected set; }

    public IdleNum Count { get; protected set; }

    public BaseGame? Game { get; protected set; }

    public void Initialize(BaseGame game, SpecType specType, IdleNum count)
    {
        (Game, SpecType, Count) = (game, specType, count);
        // Comes after the assignment, because the overrides read these properties.
        OnResourceChanged();
    }

    public static bool IsSupportedType(SpecType specType) => Hook.For<UIResourceInfo>().Ask(false, specType);

    public virtual void Unload() => OnUnload();

    public virtual void OnUnload() { }

    public virtual void OnResourceChanged() { }
}

public class UIResourceInfoCount : UIResourceInfo
{
    public enum ColorChangeMode { None = 0, Free = 1, NotEnough = 2 }

    public Label? text;
    public bool showFreeOnZero, addSpecName;
    public ColorChangeMode colorChangeMode = ColorChangeMode.Free;
    /// <summary>
    /// The f suffix keeps the division fractional: 14 / 255f is about 0.055, while 14 / 255 would
    /// be 0.
    /// </summary>
    public Color defaultColor = Color.White, freeColor = new(14 / 255f, 242 / 255f, 232 / 255f, 1), enoughColor = Color.White, notEnoughColor = new(1, 92 / 255f, 92 / 255f, 1);

    public override void OnResourceChanged() => this.Hook().Call(Game, this);
}

public class UIResourceInfoIcon : UIResourceInfo
{
    public Image? image;

    public override void OnResourceChanged() => this.Hook().Call(Game, this);
}

/// <summary>Several that show the same.</summary>
public class UIResourceInfoList : UIResourceInfo
{
    public UIResourceInfo[] infos = [];

    public override void OnResourceChanged()
    {
        // Null entries are skipped; the others store the type and count themselves.
        foreach (UIResourceInfo? info in infos)
            info?.Initialize(Game!, SpecType, Count);
    }

    public override void OnUnload()
    {
        foreach (UIResourceInfo? info in infos)
            info?.OnUnload();
    }
}
