using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>How often each thing comes out of a box.</summary>
public class LootBoxChanceScroller : ShortRuledGridScroller
{
    public TolAssetPrefab headerPrefab = new(), cellPrefab = new();

    public string? LootboxTemplateId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string lootboxTemplateId, bool isDelayLoad)
    {
        Bind(game, gameView);
        LootboxTemplateId = lootboxTemplateId;
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        LootboxTemplateId = null;
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>How many pieces of clothes come at once.</summary>
public class LootBoxShardCountScroller : ShortRuledGridScroller
{
    public TolAssetPrefab cellPrefab = new();

    public string? LootboxTemplateId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string lootboxTemplateId, bool isDelayLoad)
    {
        Bind(game, gameView);
        LootboxTemplateId = lootboxTemplateId;
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        LootboxTemplateId = null;
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>What was won. It shows its caller's list and only lets go of it in the end.</summary>
public class LootScroller : RuledGridScroller
{
    public TolAssetPrefab cellPrefab = new();

    public List<LootChest> Chests { get; private set; } = [];

    public void Initialize(GardenGame game, GardenGameView gameView, List<LootChest> chests, bool isDelayLoad)
    {
        Bind(game, gameView);
        Chests = chests;
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        Chests = [];
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>Clothes that a box favours.</summary>
public class FeaturedOutfitScroller : ShortRuledGridScroller
{
    public TolAssetPrefab outfitCellPrefab = new();

    public List<string> OutfitIds { get; private set; } = [];

    public void Initialize(BaseGame game, BaseGameView gameView, IEnumerable<string> outfitIds, bool isDelayLoad)
    {
        Bind(game, gameView);
        OutfitIds = [.. outfitIds];
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        OutfitIds = [];
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
