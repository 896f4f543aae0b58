using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>HUD buttons for limited offers: one for each set from which the player can still buy something.</summary>
public static class StoreOfferHudButtonsExt
{
    private const string Gate = "Offers";
    private const int FromGarden = 1;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreOfferHudButtons row) => Show(game, gameView, row);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreOfferHudButtons row)
    {
        if (!row.GameObject.ActiveSelf && IsAnyOffered(game) && HudGate.IsOpen(game, Gate))
            Show(game, gameView, row);
    }

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreOfferHudButtons row,
        ModelEventTolStoreUpdatedData data) => Show(game, gameView, row);

    private static bool IsAnyOffered(BaseGame game) =>
        HudGate.IsReached(game, quests: 0, FromGarden) && game.storeManager.tolStoreData?.limitedTimeOffers is { } sets
        && Array.Exists(sets, static set => FirstLeft(set) != null);

    private static void Show(BaseGame game, BaseGameView gameView, StoreOfferHudButtons row)
    {
        row.OfferToButton ??= [];
        bool isOpen = IsAnyOffered(game) && HudGate.IsOpen(game, Gate);
        Fill(game, gameView, row.buttonPool!, row.OfferToButton, isOpen ? game.storeManager.tolStoreData?.limitedTimeOffers : []);
        row.GameObject.SetActive(row.OfferToButton.Count > 0);
    }

    /// <summary>
    /// Creates a button for each set of offers. It leads to the first offer that the player can still buy, even if the player has already
    /// seen it.
    /// </summary>
    internal static void Fill(BaseGame game, BaseGameView gameView, UIObjectPool pool, Dictionary<string, StoreOfferHudButton> buttons,
        TolSpecialOfferSetBase[]? sets)
    {
        pool.ReleaseAll();
        buttons.Clear();
        foreach (TolSpecialOfferSetBase set in sets ?? [])
            if (FirstLeft(set) is { } offer)
            {
                StoreOfferHudButton button = pool.Get<StoreOfferHudButton>()!;
                button.Initialize(game, gameView, set, offer.id);
                buttons[offer.id] = button;
            }
    }

    private static TolSpecialOffer? FirstLeft(TolSpecialOfferSetBase set) => Array.Find(set.offers!, static o => !o.IsLimitReached());
}
