using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Drops a crate on a floor now and then. It contains one more gardener for that floor; the first crate of every garden is free.
/// </summary>
internal static class Crates
{
    private const string CrateFloor = "CrateFloor", CrateSince = "CrateSince", Extra = "CrateExtra-", Group = "Crate";

    /// <summary>Seconds after which an unopened crate is removed: three times the wait between two tea breaks for crates.</summary>
    private const long PatienceSec = 12 * 3600;

    /// <summary>ID of the floor that has a crate now; empty if there is none.</summary>
    internal static string FloorId(GardenGame game) => game.persistVarsManager.GetVar(CrateFloor, "");

    /// <summary>How many gardeners a floor has got from crates.</summary>
    internal static int ExtraOn(GardenGame game, string floorId) => game.persistVarsManager.GetVar(Extra + floorId, 0);

    private const int FromQuest = 10, LeastLvl = 10;
    private const float Place = 860;

    private static readonly PerGame<double> secTillNext = new(120);

    /// <summary>Puts back a crate that was not opened before the game was closed, if its floor still exists.</summary>
    internal static void Restore(GardenLogicContext context)
    {
        if (FloorId(context.Game) is not { Length: > 0 } floorId)
            return;
        if (context.Game.Template.GetFloorIndex(floorId) > 0)
            Drop(context.Game, floorId);
        else
            context.Game.persistVarsManager.ClearVar(CrateFloor);
    }

    internal static void OnUpdate(GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        SendOn(game);
        bool isKnown = GardenProgress.QuestsDone(game) >= FromQuest || GardenProgress.GardensFinished(game) > 0;
        if (!isKnown || game.persistVarsManager.GetVar(CrateFloor, "") != "" || (secTillNext[game] -= deltaTime) > 0)
            return;
        secTillNext[game] = Rules.CrateEverySec;
        for (int i = game.Template.cropFloorDefs.Length - 1; i >= 0; i--)
        {
            string floorId = game.Template.cropFloorDefs[i].defId;
            if (game.floorManager.GetOrAddFloor(floorId) is { lvl: >= LeastLvl - 1, staffId.Length: > 0 }
                && ExtraOn(game, floorId) < Rules.MaxExtraGardeners && IsOfUse(game, i))
            {
                game.persistVarsManager.SetVar(CrateFloor, floorId);
                game.persistVarsManager.SetVar(CrateSince, ServerTime.Unix);
                Drop(game, floorId);
                return;
            }
        }
    }

    /// <summary>The prices to choose from: a tea break or gems. Empty for the first crate of a garden, which is free.</summary>
    internal static LootChest[] Prices(GardenGame game) =>
        game.Template.cropFloorDefs.All(d => ExtraOn(game, d.defId) == 0)
            ? []
            : [TeaBreak.Price("ExtraGardener"), LootChest.ChestGems(BoostRow.All["ExtraGardener"].GemCost)];

    internal static void Open(GardenLogicContext context, int costIndex, Action<string?>? done)
    {
        GardenGame game = context.Game;
        string floorId = game.persistVarsManager.GetVar(CrateFloor, "");
        LootChest[] prices = Prices(game);
        if (floorId == "")
            return;
        Payment.Pay(context, prices.Length == 0 ? null : prices[Math.Clamp(costIndex, 0, prices.Length - 1)],
            AnalyticsSource.Floor_ChosenGardener, floorId, error =>
        {
            if (error == null && game.persistVarsManager.GetVar(CrateFloor, "") == floorId)
            {
                TakeAway(game, floorId);
                game.persistVarsManager.SetVar(Extra + floorId, ExtraOn(game, floorId) + 1);
                GardenersAtWork.AddOne(context, game.floorManager.GetFloor(floorId)!);
            }
            done?.Invoke(error);
        });
    }

    /// <summary>
    /// Whether one more gardener on this crop floor would bring gold that the player can use. If the till can't take more coins, gardeners
    /// only wait longer.
    /// </summary>
    private static bool IsOfUse(GardenGame game, int cropFloor) =>
        GardenIncome.Of(game).GainOfPerk(cropFloor, SpecType.Perk_Gardener) > IdleNum.zero && GardenProgress.IsGoldOfUse(game);

    /// <summary>
    /// Removes a crate that was not opened in time, or whose gardener is no longer of use, unless it is free or its panel is open.
    /// </summary>
    private static void SendOn(GardenGame game)
    {
        if (FloorId(game) is not { Length: > 0 } floorId
            || ServerTime.Unix - game.persistVarsManager.GetVar(CrateSince, ServerTime.Unix) < PatienceSec
                && IsOfUse(game, game.Template.GetFloorIndex(floorId) - 1)
            || Prices(game).Length == 0 || UI.OverlaySubView.instance?.GetOpenedOverlay<View.GetExtraGardenersView>() != null)
            return;
        TakeAway(game, floorId);
    }

    private static void TakeAway(GardenGame game, string floorId)
    {
        game.persistVarsManager.ClearVar(CrateFloor);
        ItemsManager items = game.floorManager.GetFloor(floorId)!.itemsManager;
        foreach (Item crate in items.GetItemsByGroupId(Group))
            items.RemoveItem(crate.instanceId);
    }

    private static void Drop(GardenGame game, string floorId)
    {
        Floor floor = game.floorManager.GetFloor(floorId)!;
        Item crate = floor.itemsManager.Create(ItemTemplate.Crate, Group, LootChest.ChestAddGardenerCount(floorId, 1), null);
        floor.Drop(crate, GardenPlaces.At(game.Template.GetFloorIndex(floorId), Place));
    }
}
