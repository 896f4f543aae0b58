namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Mama Bear in the greenhouse. When she wakes up, she orders lunch; once it is served, the player may choose one of three presents.
/// </summary>
public static class MamaBearAISubControllerExt
{
    private const string MamaBear = "MamaBearGuestUnitTemplate";
    private const int Gems = 5, Honey = 10;

    /// <summary>Key of a flag that is set when Mama Bear offers her presents, and reset when the player has chosen one.</summary>
    private const string Offered = "MamaBearServed";

    public static void Initialize(MamaBearAISubController feature, GameLogicContext context) =>
        context.Game.GetUnit(context.Ai.CreateNewGuest(MamaBear,
            CropBeds.Garden(context.Game).loungeFloorDef.GetMamaBearTablePlacementId(), null))!.MoveTo(GardenPlaces.BehindCounter);

    /// <summary>
    /// Updates Mama Bear's state: she sleeps, orders lunch when she wakes up, then offers the presents. While no crop grows, she offers
    /// them without lunch. Returns null if she isn't in the greenhouse.
    /// </summary>
    internal static Unit? ComeToTheTable(GameLogicContext context, bool isAnythingThere)
    {
        if (context.Game.GetUnit(context.Game.GetUnitIdByTemplateId(MamaBear)) is not { } mama)
            return null;
        MamaBearAISubController feature = context.Ai.GetAISubController<MamaBearAISubController>()!;
        if (mama.unitState is not (null or UnitStateMamaBearHibernate))
            return mama;
        if (ServerTime.Unix < feature.GetMamaBearReadyAtUnix())
        {
            if (mama.unitState == null)
                mama.SetUnitState(new UnitStateMamaBearHibernate(feature.GetMamaBearReadyAtUnix()));
        }
        else if (isAnythingThere && !context.Game.persistVarsManager.GetVar(Offered, false))
            mama.SetUnitState(new UnitStateWaitToOrder());
        else
            feature.GetOrGenMamaBearReward();
        return mama;
    }

    /// <summary>
    /// Returns what Mama Bear still owes after the race: gems if she has offered her presents but the player hasn't chosen one, otherwise
    /// nothing.
    /// </summary>
    internal static LootChest[] TakeOwed(LTEGardenSaveGame garden)
    {
        if (!garden.persistVarsManager.GetVar(Offered, false))
            return [];
        garden.persistVarsManager.SetVar(Offered, false);
        return [LootChest.ChestGems(Gems)];
    }

    internal static void OnServed(GameLogicContext context, Unit mama)
    {
        mama.SetUnitState(new UnitStateIdle());
        context.Ai.GetAISubController<MamaBearAISubController>()!.GetOrGenMamaBearReward();
    }

    /// <summary>
    /// The presents to choose from; empty while Mama Bear sleeps or waits for her lunch. They stay the same until the player has chosen.
    /// </summary>
    public static LootChoice[] GetOrGenMamaBearReward(this MamaBearAISubController feature)
    {
        GameLogicContext context = feature.context;
        if (ServerTime.Unix < feature.GetMamaBearReadyAtUnix()
            || context.Game.GetUnit(
                context.Game.GetUnitIdByTemplateId(MamaBear)) is not { unitState: not (UnitStateWait or UnitStateOrdering) } mama)
            return [];
        if (mama.unitState is not UnitStateMamaBearReward reward)
        {
            mama.SetUnitState(reward = new UnitStateMamaBearReward([
                new LootChoice(CropBeds.GoldOf(context.Game, BoostRow.All["Investor"].Value)),
                new LootChoice(LootChest.ChestGems(Gems)),
                new LootChoice(new LootChest(SpecType.Honey, new IdleNum(Honey))),
            ]));
            context.Game.persistVarsManager.SetVar(Offered, true);
        }
        return reward.choice;
    }

    public static void ClaimMamaBearReward(this MamaBearAISubController feature, int selection, Action<string?, LootChest[]?>? doneCallback)
    {
        GameLogicContext context = feature.context;
        LootChoice[] choices = feature.GetOrGenMamaBearReward();
        if (!ArrayUtil.IsValidIndex(selection, choices.Length))
        {
            doneCallback?.Invoke("Error/NoChoice", null);
            return;
        }
        LootChest[] presents = choices[selection].rewards!;
        long awakeAt = ServerTime.Unix + (long)BoostRow.All["Investor"].RefillSec;
        feature.SetMamaBearReadyAtUnix(awakeAt);
        context.Game.persistVarsManager.SetVar(Offered, false);
        context.Game.GetUnit(context.Game.GetUnitIdByTemplateId(MamaBear))!.SetUnitState(new UnitStateMamaBearHibernate(awakeAt));
        foreach (LootChest present in presents)
            context.Game.GrantLoot(present, AnalyticsSource.Bear_MamaHoneyGrant);
        doneCallback?.Invoke(null, presents);
    }
}
