using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>What a piece of decor looks like.</summary>
public class HouseDecorSprite : TouchableSprite, IUnloadable
{
    public SpriteRenderer? spriteRndr;
    public SortingGroup? sortingGroup;

    /// <summary>Left out when it is asked whether something is too wide for what it stands on.</summary>
    public bool isIgnoreParentSurfaceSizeCheck, isIgnoreChildSurfaceSizeCheck;

    /// <summary>Its looks are made of other parts.</summary>
    public bool isMainSpriteInvisible;

    /// <summary>Where other things can stand on it.</summary>
    public BoxCollider? surfaceColl;

    public Transform? childContainer;

    /// <summary>What stands before whoever is in it.</summary>
    public HouseDecorFrontOverlay? frontOverlay;

    /// <summary>The piece itself. Whoever touches its picture touches it.</summary>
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

/// <summary>A stand in the shop: floors, or wallpapers, are shown on it by a sample that is cut to its shape.</summary>
public class HouseDecorSpriteFramed : HouseDecorSprite
{
    public HouseDecorType covers;
    public TolAssetSpriteRenderer? coveringAssetRndr;
}
