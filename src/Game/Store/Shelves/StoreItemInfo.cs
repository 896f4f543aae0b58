/*
 * Widgets that each fill their labels, icon or pool from one offer. Initialize binds the game,
 * stores the offer and then calls OnInitialize, where the subclasses read both; their OnUnload
 * releases what they filled.
 */
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of widgets that each show one aspect of an offer.</summary>
public abstract class StoreItemInfo : InfoWidget
{
    public TolSpecialOffer? Offer { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, TolSpecialOffer? offer)
    {
        Bind(game, gameView);
        Offer = offer;
        // Must come last, because the overrides read Offer and the bound game.
        OnInitialize();
    }

    protected override void ClearSubject() => Offer = null;
}

public class StoreItemInfoNameDesc : StoreItemInfo
{
    public Label? nameText, descText;

    public override void OnInitialize()
    {
        // Without an offer the default value is assigned, so the previous offer's text does not
        // stay.
        nameText?.Text = Offer?.name ?? default(StringParamLoc);
        descText?.Text = Offer?.desc ?? default(StringParamLoc);
    }
}

public class StoreItemInfoIcon : StoreItemInfo
{
    public TolAssetSpriteRenderer? iconRndr;
    public Graphic? bgGraphic;

    public override void OnInitialize()
    {
        // With alpha 0 or no offer, bgGraphic keeps its current colour.
        if (Offer is { bgColor.A: > 0 })
            bgGraphic?.Color = Offer.bgColor;
        iconRndr?.SetAndUpdateSprite(Offer?.offerIconSprite);
    }

    public override void OnUnload() => iconRndr?.Unload();
}

/// <summary>Shows how much of a resource the offer contains. If it contains several, only the first is shown.</summary>
public class StoreItemInfoResource : StoreItemInfo
{
    public UIResourceInfo? resourceInfo;

    public override void OnInitialize()
    {
        // For the entries null, a chest, 50 of one resource and 20 of another, this finds the 50.
        // Without a match, resourceInfo is left untouched.
        if (Array.Find(Offer?.buy ?? [],
            static b => b != null && (b.specType.IsResource() || b.specType.IsFestivalResource())) is { } resource)
            resourceInfo?.Initialize(Game!, resource.specType, resource.dropCount);
    }

    public override void OnUnload() => resourceInfo?.Unload();
}

/// <summary>Shows everything that the offer contains.</summary>
public class StoreItemInfoRewards : StoreItemInfo
{
    public UIObjectPool? rewardPool;

    public override void OnInitialize()
    {
        if (rewardPool == null)
            return;
        // Empties the pool first, or a repeated Initialize would add to the earlier rewards.
        rewardPool.ReleaseAll();
        foreach (LootChest reward in Offer?.buy ?? [])
            rewardPool.Get<UIChestInfo>()?.Initialize(Game, GameView, reward);
    }

    public override void OnUnload() => rewardPool?.ReleaseAll();
}
