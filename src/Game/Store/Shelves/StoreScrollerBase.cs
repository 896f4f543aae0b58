using System.Numerics;
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of lists of offers. A list is rebuilt at most once in a frame, however often that is requested.</summary>
public abstract class StoreScrollerBase : RuledGridScroller
{
    private long lastInitializeFrame_ = -1;
    private bool isDirty_, isDelayLoad_, isKeepPosition_;

    public TolSpecialOfferType OfferType { get; private set; }

    /// <summary>The data of each cell, in order. The rules choose which types of objects they store here.</summary>
    [RuntimeOnly] public List<object> CellDatas = [];

    public string? StartOfferId { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOfferType offerType, string? startOfferId, bool isDelayLoad,
        bool isKeepPosition)
    {
        Bind(game, gameView);
        (StartOfferId, OfferType, isDelayLoad_, isKeepPosition_) = (startOfferId, offerType, isDelayLoad, isKeepPosition);
        isDirty_ = lastInitializeFrame_ >= Clock.FrameCount;
        if (isDirty_)
            return;
        InitializeData();
        OnInitialize(isDelayLoad_, isKeepPosition_);
        lastInitializeFrame_ = Clock.FrameCount;
    }

    /// <summary>Updates the visible cells in place. The list is rebuilt only if its rows have changed.</summary>
    public override void Refresh() => Rule("OnRefresh").Call(Game, GameView, this);

    public Vector2 GetScreenPosByOfferId(string offerId) => this.Hook().Ask(Vector2.Zero, Game, GameView, this, offerId);

    public override void OnPostInitialize()
    {
        Hook.For<StoreScrollerBase>().Call(Game, GameView, this);
        base.OnPostInitialize();
    }

    public override void OnUnload()
    {
        Rule("OnUnload").Call(Game, GameView, this);
        base.OnUnload();
        OfferType = TolSpecialOfferType.None;
        CellDatas.Clear();
    }

    protected override void EachFrame()
    {
        if (isDirty_ && Game != null)
            Initialize(Game, GameView!, OfferType, StartOfferId, isDelayLoad_, isKeepPosition_);
    }
}
