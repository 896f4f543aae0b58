/*
 * Builds the previews of the houses: the rooms, furniture, a pet at home, the decor shop and a
 * wished piece in the store. GoToOwnRoom changes to the player's own houses, mostly as a Before
 * step, and Furnish then places pieces in the first room. The house game, its AI and its view come
 * from GameModes and have to exist, so the previews need the garden at home.
 */
using System.Numerics;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

internal sealed class HousePreviews : FeaturePreviews
{
    internal override bool IsAtHome => true;

    internal override Preview[] All { get; } =
    [
        new("houses", static (_, view) => GoTo(view, GameViewState.HouseGame)) { IsPlace = true, HasNoPanel = true },
        new("new rooms", static (_, _) => NewRooms.Tell(GameModes.instance!.houseGame, GameModes.instance.houseGameView!))
        {
            Before = static game =>
            {
                GoToOwnRoom(game);
                GameModes.instance!.houseGame.SetPlayerStat(PlayerStat.GardenMainChapter, 1);
                // Sets the house of each room with a mainChap above 0 to null, before
                // NewRooms.Tell runs. Rooms at 0 keep theirs.
                foreach (OurRoomDef room in OurHouseDef.GetAll().SelectMany(static house => house.roomDefs))
                    if (room.mainChap > 0)
                        GameModes.instance.houseGame.houseManager.SetHouse(HouseType.Ours(room.index), null);
            }
        },
        new("bath", static (_, _) =>
            Furnish(("BathtubFItem", 1.1f, -2.9f), ("BedBerryFItem", 2.7f, -2.9f), ("LittleTreeFItem", 1.9f, -2.9f)))
        {
            Before = GoToOwnRoom,
            HasNoPanel = true,
        },
        new("tables", static (_, _) =>
            Furnish(("DresserFItem", 0.5f, -2.3f), ("PianoFItem", 1.6f, -2.3f), ("SewingTableFItem", 2.65f, -2.3f),
                ("TrunkSunFItem", 3.4f, -2.5f), ("TeaTableFItem", 1.1f, -3f),
                ("TulipsAcc", 0.5f, -1.25f), ("CandleAcc", 1.6f, -1.42f), ("CakeAcc", 2.8f, -1.88f), ("BooksAcc", 3.4f, -2.1f),
                ("TeapotAcc", 1.2f, -2.73f), ("RadioAcc", 2.3f, -1.2f)))
        {
            Before = GoToOwnRoom,
            HasNoPanel = true,
        },
        new("pet at home", static (game, _) =>
        {
            // The change of place comes first, because the pet is created in whichever house the
            // view reports below. Its template is that of the first pet, which Raise has to have
            // provided.
            GoToOwnRoom(game);
            HouseGameView houses = GameModes.instance!.houseGameView!;
            houses.ViewEventHouseUnitInstanceCreateRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseUnitInstanceCreateRequestedData(
                    houses.GetHouseType(), game.petManager.GetAllPets()[0].templateId, RoomSpace.Start(HouseDecorType.FloorItem),
                    Vector2.One));
        }) { Before = PetPreviews.Raise(3), HasNoPanel = true },
        new("decor_shop", static (_, view) => OpenShop(view)),
        new("decor_shop floor", static (_, view) => OpenShop(view, "PlanksWalnutFloorHDecorTemplate")),
        new("decor_shop wall", static (_, view) => OpenShop(view, "HeartsLilacWallHDecorTemplate")),
        new("store wished", static (game, view) =>
        {
            HouseGameAI homes = GameModes.instance!.houseGameAI;
            // Matches only if there is a first request and it isn't null. Otherwise no wish is
            // chosen and the store opens all the same.
            if (homes.GetOrGenHouseRequests() is [{ } wish, ..])
                homes.ChooseHouseRequest(wish);
            StoreViewExt.Open(game, view, "Greenhouse_4");
        }),
    ];

    /// <summary>
    /// Takes a game only to fit as a Before step. The view comes from GameModes.
    /// </summary>
    private static void GoToOwnRoom(GardenGame _)
    {
        // The view has to change to the houses before a category can be shown there. With
        // ignoreLock, the player's own houses appear even if they are still locked.
        GoTo(GameModes.instance!.gardenGameView!, GameViewState.HouseGame);
        GameModes.instance.houseGameView!.SetDisplayHouseCategory(HouseCategory.Ours, ignoreLock: true);
    }

    /// <summary>Places furniture in the player's first room.</summary>
    private static void Furnish(params (string Piece, float X, float Y)[] pieces)
    {
        HouseGameAI ai = GameModes.instance!.houseGameAI;
        foreach ((string piece, float x, float y) in pieces)
        {
            // Placing takes the piece from the inventory, so one is added first. The suffix
            // completes the template id: "PianoFItem" becomes "PianoFItemHDecorTemplate".
            ai.context.Game.ModifyHouseDecorOwnedCount(piece + "HDecorTemplate", 1);
            ai.PlaceHouseDecorFromInventory(piece + "HDecorTemplate", HouseType.Ours(0), new Vector2(x, y), Vector2.One);
        }
    }

    /// <summary>Opens the furniture shop, with a piece selected if one is given.</summary>
    private static void OpenShop(GardenGameView view, string? piece = null)
    {
        view.ViewEventDecorShopOverlayOpen?.Invoke(
            EventDataPool.instance.GetViewEventDecorShopOverlayOpenData(AnalyticsSource.DecorShopGuest_Open));
        // Comes after the overlay has been requested, since the piece is selected in the shop.
        // Without a piece, the shop opens with nothing chosen here.
        if (piece != null)
            DecorShopRoom.Show(GameModes.instance!.houseGameView!, piece);
    }
}
