namespace Tolvane.Merrowdale.View;

/// <summary>Base class of lists with details about one kind of loot box.</summary>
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
