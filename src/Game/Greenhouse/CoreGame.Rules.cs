namespace Tolvane.Merrowdale.Model;

/// <summary>What the rules of the one room answer.</summary>
public partial class CoreGame
{
    public override bool IsHaveEnough(LootChest chest) => this.Hook().Ask(false, this, chest);

    /// <summary>Takes exactly the price. It answers nothing: whoever pays asks first.</summary>
    public void ConsumeCost(LootChest chest, AnalyticsSource src, string secondaryContext = "") => this.Hook().Call(this, chest, src, secondaryContext);

    public void GrantLoot(LootChest chest, AnalyticsSource src, string secondaryContext = "") => this.Hook().Call(this, chest, src, secondaryContext);

    public void UpdatePerk(string perkId, PerkStatus status, int lvl, KeyValueGeneric[]? customVars = null) => this.Hook().Call(this, perkId, status, lvl, customVars);

    /// <summary>Whether the crop's turn has come, whatever it costs.</summary>
    public bool IsCanUnlockCropNoCostCheck(string cropTemplateId) => this.Hook().Ask(false, this, cropTemplateId);

    public bool IsCropUnlocked(string cropTemplateId) => this.Hook().Ask(false, this, cropTemplateId);

    public LootChest GetCropUnlockCost(string cropTemplateId) => this.Hook().Ask(new LootChest(), this, cropTemplateId);

    public LootChest GetCropLvlUpCost(string cropTemplateId) => this.Hook().Ask(new LootChest(), this, cropTemplateId);

    public IdleNum GetCropBaseValueByLvl(string cropTemplateId, int lvl) => this.Hook().Ask(IdleNum.zero, this, cropTemplateId, lvl);

    public IdleNum GetCropHarvestValue(string cropTemplateId) => this.Hook().Ask(IdleNum.zero, this, cropTemplateId);

    public TimeSpan GetCropHarvestTime(string cropTemplateId) => this.Hook().Ask(TimeSpan.Zero, this, cropTemplateId);

    public void UnlockCrop(string cropTemplateId, PlacementSettings placementSettings) => this.Hook().Call(this, cropTemplateId, placementSettings);

    public void UnlockCropSlot(string cropTemplateId, int slotIndex) => this.Hook().Call(this, cropTemplateId, slotIndex);

    public void CropLevelUp(string cropTemplateId) => this.Hook().Call(this, cropTemplateId);

    /// <summary>What the levels between two bring besides a better crop.</summary>
    public LootChest[]? GetCropLevelUpLootDisplay(string cropTemplateId, int prevLvl, int newLvl) => this.Hook().Ask((LootChest[]?)null, this, cropTemplateId, prevLvl, newLvl);

    public LootChest GetTableUnlockCost(int tableSetIndex) => this.Hook().Ask(new LootChest(), this, tableSetIndex);

    public void UnlockTableSet(int tableSetIndex, DecorStatus newStatus) => this.Hook().Call(this, tableSetIndex, newStatus);

    public IdleNum GetXpToNextLvl(int curLvl) => this.Hook().Ask(IdleNum.zero, this, curLvl);
}
