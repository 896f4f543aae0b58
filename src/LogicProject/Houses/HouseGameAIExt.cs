/*
 * Drives the houses from the game loop and carries out the player's actions in them. The update
 * methods make sure that requests exist and pass time on to the dispatcher that moves the units. A
 * request goes from GetOrGenHouseRequests through ChooseHouseRequest, which builds the house, to
 * CompleteHouseRequest, which pays the rewards and draws new requests. Decor and pets are checked
 * against the house and the stock before they are placed. State lives in the game's houseManager,
 * which these methods read again on each call.
 */
using System.Numerics;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Updates the houses, creates their units, completes bears' requests for houses, and places decor and pets.</summary>
public static class HouseGameAIExt
{
    public static void FirstUpdate(HouseLogicContext context)
    {
        // Pick new house requests if one of the saved ones is no longer in the catalogue.
        if (context.Game.houseManager.houseOptions != null)
            context.Ai.GetOrGenHouseRequests();
        // Runs the slower update once with no time passed, so that missing requests and idle units
        // needn't wait for its next turn.
        OnUpdate10FPS(context, 0);
    }

    public static void OnUpdate(HouseLogicContext context, float deltaTime)
    {
        context.Ai.UpdateFeatures(deltaTime);
        context.Ai.aiDispatchCore.OnUpdate(context, deltaTime);
    }

    public static void OnUpdate10FPS(HouseLogicContext context, float deltaTime)
    {
        // Null options mean that nothing has been drawn yet. The draw waits until the gate is open
        // or the house view is on the screen.
        if (context.Game.houseManager.houseOptions == null && (HouseGate.IsOpen(context.Game) || context.View?.IsViewDisplayed == true))
            context.Ai.GetOrGenHouseRequests();
        context.Ai.aiDispatchCore.OnUpdate10FPS(context, deltaTime);
    }

    public static long CreateNewAvatar(this HouseGameAI ai, string unitTemplateId, string spawnPlacementId) =>
        Inhabitants.EnterOwn(ai.context, unitTemplateId, spawnPlacementId);

    public static long CreateNewStaff(this HouseGameAI ai, string unitTemplateId, string spawnPlacementId, string defaultAIDispatcherId) =>
        Inhabitants.Enter(ai.context, unitTemplateId, spawnPlacementId, defaultAIDispatcherId);

    /// <summary>
    /// Returns the saved requests while they are valid; otherwise it draws new ones and saves them
    /// first. Callers may therefore change the saved state just by asking.
    /// </summary>
    public static string[] GetOrGenHouseRequests(this HouseGameAI ai)
    {
        HouseLogicContext context = ai.context;
        if (!Wishes.AreValid(context.Game.houseManager.houseOptions))
            context.Game.SetHouseOptions(Wishes.Draw(context.Game));
        return context.Game.houseManager.houseOptions ?? [];
    }

    public static void ChooseHouseRequest(this HouseGameAI ai, string houseTemplateId)
    {
        HouseLogicContext context = ai.context;
        HouseGame game = context.Game;
        // Only one request house can be in progress, and the choice must be among the current
        // offers. If the saved offers were invalid, they are drawn again here, and an id from the
        // old list may be refused.
        if (game.houseManager.GetHouse(HouseType.Request) != null || !context.Ai.GetOrGenHouseRequests().Contains(houseTemplateId))
            return;
        game.SetHouse(HouseType.Request, Wishes.Build(game, HouseType.Request, houseTemplateId));
    }

    /// <summary>
    /// Completes the house that the player has furnished, and grants its rewards. The next wishes are picked at once, so that the player
    /// always has a goal.
    /// </summary>
    public static void CompleteHouseRequest(this HouseGameAI ai)
    {
        HouseLogicContext context = ai.context;
        HouseGame game = context.Game;
        // The check must come first, because the next step relies on a request house being there.
        if (!game.IsCanHouseComplete())
            return;
        House house = game.houseManager.GetHouse(HouseType.Request)!;
        List<LootChest> rewards = Wishes.Reward(game, house.houseTemplateId);
        // Must be read before the completion is recorded, or a first completion would look like a
        // replay.
        bool isReplay = game.houseManager.completedHouseCount.ContainsKey(house.houseTemplateId);
        game.houseManager.AddCompletedHouseId(house.houseTemplateId);
        // The sum is taken after recording, so it includes this house.
        TolAnalyticsSubManager.LogHouseCompleted(house.houseTemplateId, ServerTime.Unix - house.startAt, isReplay,
            game.houseManager.completedHouseCount.Values.Sum());
        foreach (LootChest reward in rewards)
            game.GrantLoot(reward, AnalyticsSource.HouseRequest_Reward, house.houseTemplateId);
        HouseCeremonies.Thank(context, house, rewards);
        // Units leave while the house is still set, because they are found through it. Clearing
        // the house first would leave nothing to move out.
        Inhabitants.MoveOut(game, HouseType.Request);
        game.SetHouse(HouseType.Request, null);
        game.SetHouseOptions(Wishes.Draw(game));
    }

    /// <summary>Buys a missing piece for a room and places it there.</summary>
    public static void ConsumeCostToUnlockAndPlaceHouseDecor(this HouseGameAI ai, HouseType houseType, string decorId,
        Action<string?, LootChest?> done)
    {
        HouseLogicContext context = ai.context;
        HouseGame game = context.Game;
        // The piece must still be missing from the house. This also stops a second purchase after
        // the piece has been placed.
        if (game.houseManager.GetHouse(houseType) is not { } house || !Wishes.Missing(house).Contains(decorId))
        {
            done("House/NotWanted", null);
            return;
        }
        // For a price in WatchAd this is the number still to go, at least 1: a cost of 3 with 1
        // already counted gives 2.
        LootChest price = HouseDecorTemplate.GetById(decorId)!.GetCost(game.houseManager)!;
        DecorPurchase.Buy(context, decorId, price, AnalyticsSource.HouseDecor_Unlock, (error, hearts) =>
        {
            // The piece is placed before the caller hears of the result, so done can already rely
            // on it. After an error nothing is placed.
            if (error == null)
                Wishes.Put(game, houseType, decorId);
            done(error, hearts);
        }, isForOthers: houseType == HouseType.Request);
    }

    /// <summary>Places a piece from the player's stock. A new wallpaper or floor replaces the old one.</summary>
    public static void PlaceHouseDecorFromInventory(this HouseGameAI ai, string decorId, HouseType houseType, Vector2 pos, Vector2 scale)
    {
        HouseGame game = ai.context.Game;
        // Needs an existing house, a known template and at least one free piece in stock.
        if (game.houseManager.GetHouse(houseType) is not { } house || HouseDecorTemplate.GetById(decorId) is not { } decor
            || Stock.Free(game, decorId, houseType) <= 0)
            return;
        // The old pieces go back to stock before the new one is created, so they aren't mistaken
        // for it. The copy is needed because putting a piece back changes the list.
        if (decor.decorType is HouseDecorType.Flooring or HouseDecorType.Wallpaper)
            foreach (HouseDecor old in house.GetUsedHouseDecorsByType(decor.decorType)?.ToArray() ?? [])
                Stock.PutBack(game, houseType, old);
        // Creating the instance doesn't touch the counts, so the used count is raised separately.
        // Keep the two calls together, or the stock will no longer match the room.
        game.CreateHouseDecorInstanceOnly(houseType, decorId, isPlayerOwned: true, isCanRemove: true, pos, scale, isPlayVfx: true);
        game.ModifyHouseDecorUsedCount(decorId, 1, houseType);
    }

    public static void PlaceHouseDecorPreview(this HouseGameAI ai, HouseType houseType, string decorId, Vector2 pos, Vector2 scale) =>
        ai.context.Game.CreateHouseDecorPreview(houseType, decorId, pos, scale);

    public static void RemoveHouseDecorPreview(this HouseGameAI ai, HouseType houseType) =>
        ai.context.Game.RemoveHouseDecorPreview(houseType);

    public static void PlacePetFromInventory(this HouseGameAI ai, HouseType houseType, string petId, Vector2 pos, Vector2 scale)
    {
        HouseLogicContext context = ai.context;
        HouseGame game = context.Game;
        // A pet can be placed only once per house category, so one that is already in another room
        // of the same category is refused.
        if (game.houseManager.GetHouse(houseType) is not { } house || game.petManager.GetPet(petId) is not { } pet
            || game.houseManager.GetPetUsedCount(petId, houseType.category) > 0)
            return;
        // Pets and decor take their ids from the same counter, so an id isn't shared between them.
        var placed = new HouseUnit(game.houseManager.instanceId++, petId, pos, scale, isFaceRight: true, isPlayerOwned: true,
            isCanRemove: true, pet);
        // Settles where the pet ends up. The steps below use placed.pos instead of pos, so that
        // the unit and the event agree with the save.
        Surfaces.Bring(house, placed, pos);
        house.AddHouseUnit(placed);
        game.ModifyHousePetUsedCount(petId, 1, houseType);
        Inhabitants.Enter(context, house, petId, placed.pos, placed.isFaceRight);
        game.ModelEventHousePetInstanceCreated.Invoke(
            EventDataPool.instance.GetModelEventHousePetInstanceCreatedData(houseType, placed.instanceId, petId, placed.pos,
                isPlayerOwned: true, isCanRemove: true, isPlayVfx: true));
    }

    public static void RemoveHousePet(this HouseGameAI ai, HouseType houseType, long petInstanceId)
    {
        HouseLogicContext context = ai.context;
        // An unknown house or pet id is ignored.
        if (context.Game.houseManager.GetHouse(houseType)?.GetHouseUnit(petInstanceId) is { } pet)
            Stock.PutBack(context.Game, houseType, pet);
    }
}
