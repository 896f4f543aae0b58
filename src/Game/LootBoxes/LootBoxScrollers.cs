namespace Tolvane.Merrowdale.View;

/// <summary>What there is to say about one kind of box, row by row.</summary>
public abstract class LootBoxListScroller : ShortRuledGridScroller
{
    public TolAssetPrefab cellPrefab = new();

    public string? LootboxTemplateId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string lootboxTemplateId, bool isDelayLoad)
    {
        LootboxTemplateId = lootboxTemplateId;
        Fill(game, gameView, isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        LootboxTemplateId = null;
        base.OnUnload();
    }
}

/// <summary>How often each thing comes out of a box.</summary>
public class LootBoxChanceScroller : LootBoxListScroller
{
    public TolAssetPrefab headerPrefab = new();

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>How many pieces of clothes come at once.</summary>
public class LootBoxShardCountScroller : LootBoxListScroller
{
    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>What was won. It shows its caller's list and only lets go of it in the end.</summary>
public class LootScroller : RuledGridScroller
{
    public TolAssetPrefab cellPrefab = new();

    public List<LootChest> Chests { get; private set; } = [];

    public void Initialize(GardenGame game, GardenGameView gameView, List<LootChest> chests, bool isDelayLoad)
    {
        Chests = chests;
        Fill(game, gameView, isDelayLoad, isKeepPosition: true);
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

    public void Initialize(BaseGame game, BaseGameView gameView, IEnumerable<string> outfitIds, bool isDelayLoad)
    {
        CellDatas.Clear();
        CellDatas.AddRange(outfitIds);
        Fill(game, gameView, isDelayLoad, isKeepPosition: true);
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
