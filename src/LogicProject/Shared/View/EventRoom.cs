using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows the room of an event, and the pieces that the player can still buy for it. A tap on a piece previews it in the room; the button
/// with its price buys it.
/// </summary>
internal static class EventRoom
{
    /// <param name="isDreamt">Whether pieces that the player lacks are shown in full, not as outlines, while none is previewed.</param>
    internal static void Show(EventRoomPanel panel, string houseTemplateId, Func<string, bool> isOwned, Action<string> buy,
        bool isDreamt = false)
    {
        HouseTemplate house = HouseTemplate.GetById(houseTemplateId)!;
        panel.decorPool!.ReleaseAll();
        foreach (StringIntPair piece in house.decorCount ?? [])
        {
            UIHouseDecorCell cell = panel.decorPool.Get<UIHouseDecorCell>()!;
            bool isThere = isOwned(piece.key);
            cell.Initialize(panel.Game!, panel.GameView!, HouseCategory.Festival, piece.key);
            cell.costButton!.GameObject.SetActive(!isThere);
            cell.costButton.onClick = () => buy(piece.key);
            cell.ownedPanel!.SetActive(isThere);
            cell.onClick = id =>
            {
                panel.TriedDecorId = isOwned(id) ? null : id;
                Paint(panel, house, isOwned, isDreamt);
            };
        }
        Paint(panel, house, isOwned, isDreamt);
    }

    /// <summary>Calls <paramref name="show"/> each time the player opens the tab that contains this shelf.</summary>
    internal static void WhenTabOpens(UIObjectPool shelf, Action show) =>
        shelf.GetComponentInParent<UIWidget>()!.onDisplayed.AddListener(show);

    /// <summary>Shows offers on an open tab. On a closed one, they would only slow down the frame in which the panel opens.</summary>
    internal static void ShowOffers(EventRoomPanel panel, UIObjectPool shelf, params ReadOnlySpan<TolSpecialOfferSetBase[]?> sets)
    {
        if (!shelf.GameObject.IsActive)
            return;
        shelf.ReleaseAll();
        foreach (TolSpecialOfferSetBase[]? shown in sets)
            foreach (TolSpecialOffer offer in (shown ?? []).SelectMany(static set => set.offers!))
                shelf.Get<StoreItemCell>()!.Initialize(panel.Game!, panel.GameView!, offer);
    }

    private static void Paint(EventRoomPanel panel, HouseTemplate house, Func<string, bool> isOwned, bool isDreamt)
    {
        UIHouseRenderExt.Render(panel.Game!, panel.GameView!, panel.houseRender!, house.templateId, isShowUnit: false,
            UIHouseRenderExt.Furnish(house,
                (house.decorCount ?? []).Where(piece => IsShown(piece.key)
                    || HouseDecorTemplate.GetById(piece.key)!.decorType is not (HouseDecorType.Flooring or HouseDecorType.Wallpaper))),
                    id => !IsShown(id));

        bool IsShown(string id) =>
            id == panel.TriedDecorId || isDreamt && panel.TriedDecorId == null || isOwned(id) || house.IsDefaultDecor(id);
    }
}
