/*
 * Tests panels whose behaviour comes from static classes outside them, and panels for which there
 * is no such class. The tests act on the components, which pass control to the classes ending in
 * Ext at the bottom; no test calls those directly. Two of these methods write to Calls.Log, so the
 * log shows which of them ran, in what order and with which values. Make builds a component from a
 * text template and expects it on the template's root object.
 */
using Lantern;
using Merrowdale.Tests.Logic;
using Tolvane;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Tests.UI
{
    /// <summary>Panels work with rules that others wrote, too, and with none.</summary>
    public sealed class OtherRulesTests : GardenFixture
    {
        public OtherRulesTests() => ComponentTypes.Add(typeof(UICostButton).Assembly);

        public override void Dispose()
        {
            Scenes.Clear();
            base.Dispose();
        }

        /// <summary>
        /// No class below handles a cost button, so the click has to reach the onClick action by
        /// itself.
        /// </summary>
        [Fact]
        public void A_price_that_no_rule_answers_for_runs_what_it_is_for()
        {
            UICostButton price = Make<UICostButton>("""
                Price rect
                  + UIButton
                  + UICostButton button=@:UIButton
                """);
            int pressed = 0;
            price.onClick = () => pressed++;
            price.button!.onClick.Invoke();
            Assert.Equal(1, pressed);
        }

        [Fact]
        public void A_question_and_a_poster_close_as_soon_as_a_rule_wants_it()
        {
            var closed = new List<UIOverlay>();
            UIOverlay question = Make<UIOverlay>("Question\n  + StoryChoiceOverlay"),
                poster = Make<UIOverlay>("Poster\n  + CrossPromoAdView");
            // Both panels report to the same list. The question is asked to close directly, the
            // poster through its close button, which leads to CrossPromoAdViewExt and from there
            // to RequestClose.
            question.onCloseRequested = poster.onCloseRequested = closed.Add;
            question.RequestClose();
            poster.OnCloseButtonClick();
            Assert.Equal([question, poster], closed);
        }

        [Fact]
        public void A_page_of_clothes_is_filled_cell_by_cell()
        {
            // All three components sit on one object and refer to each other through @. The page
            // is 300 x 300 and a cell 100 x 100, so both cells fit into view.
            OutfitSlotWidget page = Make<OutfitSlotWidget>("""
                Page size=(300,300)
                  + VirtualGrid
                  + OutfitScroller enhancedGrid=@
                  + OutfitSlotWidget scroller=@
                """);
            page.scroller!.cellAnchorPrefab = new TolAssetPrefab();
            // Initialize leads through OutfitSlotWidgetExt to the scroller, which asks
            // OutfitScrollerExt for the number of cells and fills each one. With isDelayLoad false
            // this is done by the time the call returns, so no frame is run.
            page.Initialize(new GardenGame(), null, GearSlot.Head);
            Assert.Equal(["Head 0", "Head 1"], Calls.Log);
        }

        [Fact]
        public void Who_shows_a_price_hears_which_it_is_when_the_purse_changes()
        {
            (GardenGame game, _) = OpenGarden();
            var price = new GameObject("Price").AddComponent<StoreItemPriceFlyUpReciever>();
            price.Initialize(game, new GameObject("View").AddComponent<GardenGameView>(), LootChest.ChestGems(15));
            game.ModifyResourceCount(SpecType.Gems, 5, AnalyticsSource.Unknown);
            // The frame after Destroy lets the removal finish. The second change must then go
            // unheard, which is why the log holds a single line although the gems change twice.
            GameObject.Destroy(price.GameObject);
            FrameLoop.Run(0.01f);
            game.ModifyResourceCount(SpecType.Gems, 5, AnalyticsSource.Unknown);
            Assert.Equal(["price 15"], Calls.Log);
        }

        private static T Make<T>(string template) where T : class => GameObject.Instantiate(Templates.Parse(template)).GetComponent<T>()!;
    }
}

// The rules of somebody else.
namespace Tolvane.Merrowdale.View
{
    public static class CrossPromoAdViewExt
    {
        public static void OnCloseButtonClick(CrossPromoAdView poster) => poster.RequestClose();
    }

    public static class OutfitSlotWidgetExt
    {
        public static void Initialize(BaseGame game, BaseGameView view, OutfitSlotWidget page, GearSlot slot) =>
            page.scroller!.Initialize(game, view, slot, isDelayLoad: false);
    }

    public static class OutfitScrollerExt
    {
        private static readonly GameObject cell = Templates.Parse("""
            Cell size=(100,100)
              + EnhancedGridCell
            """);

        /// <summary>
        /// The count decides how often UpdateChildCell runs: 2 gives the indexes 0 and 1.
        /// </summary>
        public static int GetCellCount(BaseGame game, BaseGameView view, OutfitScroller list, VirtualGrid grid) => 2;

        public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView view, OutfitScroller list, int dataIndex) =>
            cell.GetComponent<EnhancedGridCell>();

        /// <summary>
        /// Logging the slot with the index shows that the slot given to the page has reached the
        /// scroller.
        /// </summary>
        public static void UpdateChildCell(
            BaseGame game, BaseGameView view, OutfitScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex,
            GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
            Calls.Add($"{list.GearSlot} {dataIndex}");
    }

    public static class StoreItemPriceFlyUpRecieverExt
    {
        /// <summary>
        /// The price is the chest handed to Initialize, so its dropCount of 15 shows that the label
        /// passes on its own item and not the 5 gems that were added.
        /// </summary>
        public static void OnModelEventResourceUpdated(
            BaseGame game, BaseGameView view, StoreItemPriceFlyUpReciever label, LootChest price) =>
            Calls.Add($"price {price.dropCount}");
    }
}
