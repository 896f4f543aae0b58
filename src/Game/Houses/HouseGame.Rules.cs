using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>What the rules of the houses answer.</summary>
public partial class HouseGame
{
    public override float GetMoveSpeed(Unit unit) => this.Hook().Ask(1f, this, unit);

    public override bool IsHaveEnough(LootChest cost) => this.Hook().Ask(false, this, cost);

    /// <summary>The garden knows who keeps what, furniture and the events' money included.</summary>
    public void GrantLoot(LootChest reward, AnalyticsSource src, string secondaryContext = "") => GrantInGarden!(reward, src, secondaryContext);

    public void ModifyResourceCount(SpecType specType, IdleNum delta, AnalyticsSource src, string secondaryContext = "", TemplateObject[]? fromObjs = null) =>
        ChangeResource(specType, delta, src, secondaryContext, fromObjs);

    public bool IsReadyToHeartLvlUp() => this.Hook().Ask(false, this);

    public int GetHouseAlertCount() => this.Hook().Ask(0, this);

    public bool IsHaveFestivalHouseDecorPurchasable() => this.Hook().Ask(false, this);

    public bool IsHaveMergeStoreAlert() => this.Hook().Ask(false, this);

    public void ModifyHouseDecorOwnedCount(string houseDecorTemplateId, int delta) => this.Hook().Call(this, houseDecorTemplateId, delta);

    public long CreateHouseDecorInstanceOnly(HouseType houseType, string houseDecorTemplateId, bool isPlayerOwned, bool isCanRemove, Vector2 pos, Vector2 scale, bool isPlayVfx) =>
        this.Hook().Ask(-1L, this, houseType, houseDecorTemplateId, isPlayerOwned, isCanRemove, pos, scale, isPlayVfx);

    public void UnlockAndSetSkin(string unitId, string skinId) => this.Hook().Call(this, unitId, skinId);

    public bool IsShowChallengeHouseVotePanel() => this.Hook().Ask(false, this);

    public int GetChallengeHouseNumVotesLeft() => this.Hook().Ask(0, this);
}
