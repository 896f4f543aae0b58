using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>What the rules of the houses answer.</summary>
public partial class HouseGame
{
    public override float GetMoveSpeed(Unit unit) => this.Hook().Ask(1f, this, unit);

    public override bool IsHaveEnough(LootChest cost) => this.Hook().Ask(false, this, cost);

    public void GrantLoot(LootChest reward, AnalyticsSource src, string secondaryContext = "") => this.Hook().Call(this, reward, src, secondaryContext);

    public void ModifyResourceCount(SpecType specType, IdleNum delta, AnalyticsSource src, string secondaryContext = "", TemplateObject[]? fromObjs = null) =>
        this.Hook().Call(this, specType, delta, fromObjs, src, secondaryContext);

    public void ConsumeCost(LootChest chest, AnalyticsSource src, string secondaryContext = "") => this.Hook().Call(this, chest, src, secondaryContext);

    public bool IsReadyToHeartLvlUp() => this.Hook().Ask(false, this);

    public int GetHouseAlertCount() => this.Hook().Ask(0, this);

    public bool IsHaveFestivalHouseDecorPurchasable() => this.Hook().Ask(false, this);

    public bool IsHaveMergeStoreAlert() => this.Hook().Ask(false, this);

    public bool IsCanHouseComplete() => this.Hook().Ask(false, this);

    public int GetHouseUnlockAtMainChapter(HouseType houseType) => this.Hook().Ask(0, this, houseType);

    public void ModifyHouseDecorOwnedCount(string houseDecorTemplateId, int delta) => this.Hook().Call(this, houseDecorTemplateId, delta);

    public void ModifyHouseDecorUsedCount(string houseDecorTemplateId, int delta, HouseType houseType) => this.Hook().Call(this, houseDecorTemplateId, delta, houseType);

    public long CreateHouseDecorInstanceOnly(HouseType houseType, string houseDecorTemplateId, bool isPlayerOwned, bool isCanRemove, Vector2 pos, Vector2 scale, bool isPlayVfx) =>
        this.Hook().Ask(-1L, this, houseType, houseDecorTemplateId, isPlayerOwned, isCanRemove, pos, scale, isPlayVfx);

    public void RemoveHouseDecorInstanceOnly(long houseDecorInstanceId) => this.Hook().Call(this, houseDecorInstanceId);

    public void CreateHouseDecorPreview(HouseType houseType, string houseDecorTemplateId, Vector2 pos, Vector2 scale) =>
        this.Hook().Call(this, houseType, houseDecorTemplateId, pos, scale);

    public void RemoveHouseDecorPreview(HouseType houseType) => this.Hook().Call(this, houseType);

    public void MoveHouseDecorInstance(long houseDecorInstanceId, Vector2 newPos) => this.Hook().Call(this, houseDecorInstanceId, newPos);

    public void ModifyHouseDecorSorting(HouseType houseType, long decorInstanceId, TolSortLayerType sortLayer, int sortOrder) =>
        this.Hook().Call(this, houseType, decorInstanceId, sortLayer, sortOrder);

    public void ModifyHousePetUsedCount(string petTemplateId, int delta, HouseType houseType) => this.Hook().Call(this, petTemplateId, delta, houseType);

    public void UnlockAndSetSkin(string unitId, string skinId) => this.Hook().Call(this, unitId, skinId);

    public bool IsShowChallengeHouseVotePanel() => this.Hook().Ask(false, this);

    public int GetChallengeHouseNumVotesLeft() => this.Hook().Ask(0, this);

    public long GetChallengeHouseNextVoteAt() => this.Hook().Ask(0L, this);
}
