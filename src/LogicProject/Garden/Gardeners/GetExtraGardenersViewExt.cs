/*
 * Fills the crate panel with the gardener, the text and one button for each price, or a single
 * button without a price if the list is empty. A tap stores the price index in ChosenCost and
 * calls AcceptCallback; OnClose calls RejectCallback.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of a crate: the extra gardener in it, and the prices for opening it.</summary>
public static class GetExtraGardenersViewExt
{
    private const float FreeHeight = 940;

    public static void Initialize(GardenGame game, GardenGameView gameView, GetExtraGardenersView view, string unitTemplateId,
        int unitCount)
    {
        view.unitInfo!.Initialize(game, gameView, unitTemplateId);
        LootChest[] prices = Crates.Prices(game);
        string inside = new StringParamLoc("Crate/Text", FloorNames.Of(Crates.FloorId(game))).ToString();
        view.descText!.Text = prices.Length == 0 ? $"{inside}\n{ScriptLocalization.Crate.First}" : inside;
        // Spare buttons are hidden below, so the first one takes the last one's vertical position
        // and the panel's height is adapted.
        if (prices.Length < view.costButtons.Length)
        {
            Panel.SetHeight(view.costButtons[0], FreeHeight);
            var button = (RectTransform)view.costButtons[0].Transform;
            button.AnchoredPosition =
                button.AnchoredPosition with { Y = ((RectTransform)view.costButtons[^1].Transform).AnchoredPosition.Y };
        }
        for (int i = 0; i < view.costButtons.Length; i++)
        {
            // Each handler keeps its own copy, since i goes on changing after the handler is made.
            int cost = i;
            bool isShown = i < Math.Max(1, prices.Length);
            view.costButtons[i].GameObject.SetActive(isShown);
            if (!isShown)
                continue;
            view.costButtons[i].Initialize(game, gameView, i < prices.Length ? prices[i] : null);
            view.costButtons[i].onClick = () =>
            {
                // Has to be set first: AcceptCallback takes no argument, so the index is available
                // only from the view.
                view.ChosenCost = cost;
                view.AcceptCallback?.Invoke();
            };
        }
    }

    public static void OnClose(GardenGame game, GardenGameView gameView, GetExtraGardenersView view) => view.RejectCallback?.Invoke();
}
