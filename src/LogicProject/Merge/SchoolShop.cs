using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Merge;

/// <summary>
/// The school's coins buy furniture. When school is out and some would still buy a piece, the shop opens once more before the next
/// school takes the coins away, however long the player was gone.
/// </summary>
internal static class SchoolShop
{
    private const string Closed = "ShopClosed";

    /// <summary>The coins would buy something that the player doesn't have yet.</summary>
    internal static bool HasSomething(HouseGame game) => game.GetResourceCount(SpecType.MergeCoinMagicSchool) is { isZero: false } coins
        && StaticData.Get<HouseDecorTemplateModel>().All.Any(d => d.cost is { specType: SpecType.MergeCoinMagicSchool } price && price.dropCount <= coins && game.houseManager.GetHouseDecorOwnedCount(d.templateId) == 0);

    /// <summary>The next school waits as long as this is so.</summary>
    internal static bool IsLastChance(HouseGame game) => OverlaySubView.instance?.GetOpenedOverlay<UIMergeEventStoreView>() is { IsLastChance: true }
        || MergeEventDef.GetById(game.mergeEventManager.eventId)?.IsActive() == false && !game.mergeEventManager.GetDataStoreValue(Closed, false) && HasSomething(game);

    internal static void OfferLastChance(HouseGame game, HouseGameView gameView)
    {
        if (Panel.IsFreeToOpen)
            Panel.Open<UIMergeEventStoreView>("merge/store", store => store.Initialize(game, gameView, game.mergeEventManager.eventId!, isLastChance: true));
    }

    internal static void Close(HouseGame game) => game.mergeEventManager.SetDataStoreValue(Closed, true);
}
