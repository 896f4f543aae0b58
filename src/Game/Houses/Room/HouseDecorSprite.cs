using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Draws a piece of decor and takes the touches for it.</summary>
public class HouseDecorSprite : TouchableSprite, IUnloadable
{
    public SpriteRenderer? spriteRndr;
    public SortingGroup? sortingGroup;

    /// <summary>Whether this piece can stand on narrower pieces, and whether objects on this piece can be wider than it.</summary>
    public bool isIgnoreParentSurfaceSizeCheck, isIgnoreChildSurfaceSizeCheck;

    /// <summary>Whether the main sprite is invisible, because other parts draw the piece.</summary>
    public bool isMainSpriteInvisible;

    /// <summary>The area on which other things can stand.</summary>
    public BoxCollider? surfaceColl;

    public Transform? childContainer;

    /// <summary>The front of the piece, drawn over a bear that sits or lies in it.</summary>
    public HouseDecorFrontOverlay? frontOverlay;

    /// <summary>The piece of decor itself, which receives the touches on this sprite.</summary>
    public HouseDecorContainer? DecorContainer
    {
        get;
        set
        {
            ForgetListeners();
            field = value;
            if (value == null)
                return;
            EventClicked.AddListener(value.OnClick);
            EventPressed.AddListener(value.OnPress);
            EventBeginDrag.AddListener(value.OnBeginDrag);
            EventDrag.AddListener(value.OnDrag);
            EventEndDrag.AddListener(value.OnEndDrag);
        }
    }

    public HouseView? HouseView { get; set; }

    public string? DecorId { get; set; }

    public HouseDecor? HouseDecor { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseView houseView, HouseDecorContainer container, string decorId)
    {
        (HouseView, DecorId, DecorContainer) = (houseView, decorId, container);
        this.Hook().Call(game, gameView, houseView, this, decorId);
    }

    public void Unload() => (DecorContainer, HouseView, DecorId, HouseDecor) = (null, null, null, null);
}

/// <summary>A stand in the shop that displays a sample of a floor or wallpaper. The sample is cut to the shape of the stand.</summary>
public class HouseDecorSpriteFramed : HouseDecorSprite
{
    public HouseDecorType covers;
    public TolAssetSpriteRenderer? coveringAssetRndr;
}
