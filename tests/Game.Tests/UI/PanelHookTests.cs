/*
 * Builds panels from short text templates, fires their buttons and model events, and checks which
 * rules ran. The static classes at the end are those rules: each is named after a component type
 * plus Ext, and no test calls one directly, so an entry that a rule writes to Calls.Log proves
 * that the component reached it. A test usually makes a component, hands game and view to its
 * Initialize, fires an event and compares the log in order. The scenes and the log are static and
 * outlive a panel, which is why Dispose clears the former and several tests empty the latter
 * before the step they check.
 */
using System.Collections;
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
    /// <summary>Panels work with the rules of a downloaded logic module, and without any rules.</summary>
    public sealed class PanelHookTests : GardenFixture
    {
        /// <summary>
        /// Templates name components by their type name as text, so the assembly that holds these
        /// types is registered before a test parses one.
        /// </summary>
        public PanelHookTests() => ComponentTypes.Add(typeof(UICostButton).Assembly);

        public override void Dispose()
        {
            // The objects go first, while what the base fixture set up is still there.
            Scenes.Clear();
            base.Dispose();
        }

        /// <summary>
        /// There is no UICostButtonExt among the rules below, so the click has to end in the
        /// button's own onClick.
        /// </summary>
        [Fact]
        public void A_price_button_without_a_rule_calls_its_own_click_handler()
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

        /// <summary>Panels with one or two prices call the rule of each price.</summary>
        [Fact]
        public void Each_price_button_of_a_panel_calls_its_own_rule()
        {
            (GardenGame game, _) = OpenGarden();
            GardenGameView view = new GameObject("View").AddComponent<GardenGameView>();
            // Drops whatever opening the garden has logged, because the whole log is compared at
            // the end.
            Calls.Log.Clear();
            Action nothing = static () => { };
            // Both buttons belong to one field and share one rule, so this panel logs "crate"
            // twice.
            Sell<GetExtraGardenersView>("costButtons=(@A,@B)", panel => panel.Initialize(game, view, "Maple", 1, nothing, nothing));
            // This dialog has no rule class here. Its entry comes from the callback given to
            // Initialize, and button B, which no field refers to, adds nothing.
            Sell<CostConfirmDialog>("altCostButton=@A", panel => panel.Initialize(null, null, () => Calls.Add("other way")));
            Sell<StoreOfferDetailsView>("purchaseButton=@A", panel => panel.Initialize(game, view, null!));
            // The dialog needs no Initialize for this: the lambda just stores the callback that
            // the press on A runs.
            Sell<StoreBuyConfirmDialog>("buyButton=@A", panel => panel.AcceptCallback = () => Calls.Add("bought"));
            Sell<BattlePassPurchaseDialog>("purchaseButton=@A elitePurchaseButton=@B", panel => panel.Initialize(game, view, "Spring"));
            Sell<AfkRewardsClaimView>("claimButton=@A gemClaimButton=@B", panel => panel.Initialize(game, view, 60, IdleNum.one));
            Sell<CookieCrackerMissedTreasuresDialog>("adsButton=@A gemsButton=@B", panel =>
                panel.Initialize(game, view, [], [], 3, 9, LootChest.ChestGems(15)));
            // This dialog belongs to the house game, and its rules declare HouseGame and
            // HouseGameView, so a garden would not fit their parameters.
            Sell<UIMergeEnergyBuyDialog>("adClaimButton=@A gemClaimButton=@B", panel =>
                panel.Initialize(new HouseGame(), new GameObject("Houses").AddComponent<HouseGameView>()));
            // Eight panels with two presses each make 16 presses. Three panels assign only A, so
            // 13 entries remain, in the order of the Sell calls and with A before B.
            Assert.Equal(
                "crate, crate, other way, offer, bought, pass, elite pass, chest, full chest, forks for tea, forks, spoons for tea, spoons",
                string.Join(", ", Calls.Log));
        }

        /// <summary>The rule gets the crop, story or box as its last argument, whatever it calls that parameter.</summary>
        [Fact]
        public void A_click_rule_gets_its_target_as_the_last_argument()
        {
            (GardenGame game, _) = OpenGarden();
            GardenGameView view = new GameObject("View").AddComponent<GardenGameView>();
            CropLevelUpView crop = Make<CropLevelUpView>("Crop\n  + CropLevelUpView levelUpButton=@\n  + UIButtonLongPress");
            // The rule for crops declares CoreGame and CoreGameView, so this panel gets its own
            // game and view instead of the garden's.
            crop.Initialize(new CoreGame(), new GameObject("Greenhouse").AddComponent<CoreGameView>(), "Turnip");
            StartNextStoryDialog story = Make<StartNextStoryDialog>("Story\n  + StartNextStoryDialog startButton=@\n  + UIButton");
            story.Initialize(game, view, "Picnic");
            UITowerGridBoxView box = Make<UITowerGridBoxView>("Box\n  + UITowerGridBoxView button=@\n  + UIButton");
            // The tower view is put on the story's object just to have one with a known name. The
            // rule logs that name and the box's coordinates, hence "Story 1 2".
            box.Initialize(game, view, story.GameObject.AddComponent<UITowerGameView>(), null!, new(1, 2), false, false);
            Calls.Log.Clear();
            // The three panels listen to different events of their buttons: a tick while pressed,
            // a release and a click. Firing another event than the one a panel listens to would
            // leave the log short.
            crop.levelUpButton!.onPressTick.Invoke();
            story.startButton!.onRelease.Invoke();
            box.button!.onClick.Invoke();
            Assert.Equal(["Turnip", "Picnic", "Story 1 2"], Calls.Log);
        }

        /// <summary>
        /// The button only calls the rule and claims nothing by itself. The panel in this test has no tabs and must work without them.
        /// </summary>
        [Fact]
        public void The_button_for_the_festival_bears_reward_only_calls_its_rule()
        {
            int claims = 0;
            HouseGameView view = new GameObject("Houses").AddComponent<HouseGameView>();
            // Counts claims that reach the view. The count must stay 0, since a claim by the
            // button itself would come on top of what the rule does.
            view.ViewEventFestivalAFKRewardClaimRequested = _ => claims++;
            UIFestivalEventView panel = Make<UIFestivalEventView>(
                "Festival\n  + UIFestivalEventView bearButton=@\n  + UIFestivalMamaBearAFKRewardButton button=@\n  + UIButton");
            panel.Initialize(new HouseGame(), view, "Winter", isLastChance: false);
            // The inner button has an Initialize of its own. It comes after the panel's, which
            // supplies panel.Game, and the 7 passed here is the number that the rule reads back as
            // UnitInstanceId.
            panel.bearButton!.Initialize(panel.Game!, view, 7);
            Calls.Log.Clear();
            panel.bearButton.button!.onClick.Invoke();
            Assert.Equal(["thanks 7"], Calls.Log);
            Assert.Equal(0, claims);
        }

        /// <summary>In the HUD the heart counter has a second component on the same button: only one of them may open the panel.</summary>
        [Fact]
        public void A_press_on_the_hearts_opens_one_panel()
        {
            (GardenGame game, _) = OpenGarden();
            GardenGameView view = new GameObject("View").AddComponent<GardenGameView>();
            // Both components refer to the same UIButton, so without an agreement between them one
            // press would run two rules.
            ResourceHeartLvlView hearts = Make<ResourceHeartLvlView>("""
                Hearts
                  + UIButton
                  + ResourceHeartLvlView button=@
                  + HeartLvlHudButton button=@
                """);
            hearts.Initialize(game, view);
            // So far only the counter is initialized, and it answers the press itself.
            hearts.button!.onClick.Invoke();
            // From here on the second component handles the press and the counter must keep quiet.
            // Two presses therefore give two entries, not three.
            hearts.GetComponent<HeartLvlHudButton>()!.Initialize(game, view, null!);
            hearts.button.onClick.Invoke();
            Assert.Equal(["counter", "button"], Calls.Log);
        }

        [Fact]
        public void Story_choices_and_cross_promotions_close_on_request()
        {
            var closed = new List<UIOverlay>();
            UIOverlay question = Make<UIOverlay>("Question\n  + StoryChoiceOverlay"),
                poster = Make<UIOverlay>("Poster\n  + CrossPromoAdView");
            // Both overlays report to one list, so its order also shows which of them asked first.
            question.onCloseRequested = poster.onCloseRequested = closed.Add;
            question.RequestClose();
            // The poster takes a longer way than the question: its click handler calls the rule in
            // CrossPromoAdViewExt, which calls RequestClose in turn.
            poster.OnCloseButtonClick();
            Assert.Equal([question, poster], closed);
        }

        [Fact]
        public void A_page_of_clothes_is_filled_cell_by_cell()
        {
            // The grid, the scroller and the page sit on one object and find each other through
            // the "@" references. The page measures 300 by 300 and a cell 100 by 100, so both
            // cells fit without scrolling.
            OutfitSlotWidget page = Make<OutfitSlotWidget>("""
                Page size=(300,300)
                  + VirtualGrid
                  + OutfitScroller enhancedGrid=@
                  + OutfitSlotWidget scroller=@
                """);
            page.scroller!.cellAnchorPrefab = new TolAssetPrefab();
            // Starts a chain of rules: the page's rule initializes the scroller, whose rules then
            // give the number of cells, the template and the content of each cell.
            page.Initialize(new GardenGame(), null, GearSlot.Head);
            Assert.Equal(["Head 0", "Head 1"], Calls.Log);
        }

        [Fact]
        public void A_shown_price_is_updated_when_the_players_resources_change()
        {
            (GardenGame game, _) = OpenGarden();
            var price = new GameObject("Price").AddComponent<StoreItemPriceFlyUpReciever>();
            price.Initialize(game, new GameObject("View").AddComponent<GardenGameView>(), LootChest.ChestGems(15));
            // The first change reaches the rule, which logs the 15 of the chest given to
            // Initialize, not the 5 gems added here.
            game.ModifyResourceCount(SpecType.Gems, 5, AnalyticsSource.Unknown);
            GameObject.Destroy(price.GameObject);
            // Destroy takes effect with the frame, so one has to pass before the next change. A
            // label that still listened would add a second "price 15".
            FrameLoop.Run(0.01f);
            game.ModifyResourceCount(SpecType.Gems, 5, AnalyticsSource.Unknown);
            Assert.Equal(["price 15"], Calls.Log);
        }

        [Fact]
        public void Objects_that_rules_show_in_a_garden_are_released_with_it()
        {
            (GardenGame game, _) = OpenGarden();
            GardenGameView view = new GameObject("View").AddComponent<GardenGameView>();
            GardenSubView garden = new GameObject("Garden").AddComponent<GardenSubView>();
            garden.Initialize(game, view);
            // The garden did not create this page. It was put into the field from outside, as a
            // rule would do, and must still go when the garden unloads.
            UIFloorLevelUpWidget page = garden.FloorLevelUpWidget = Make<UIFloorLevelUpWidget>("Page rect\n  + UIFloorLevelUpWidget");
            page.Initialize(game, view, "F1");
            Routine growing = page.LevelUpCoroutine = view.StartRoutine(Grow());
            CropFloorSubView floor = new GameObject("Floor").AddComponent<CropFloorSubView>();
            UIResourceInfo cost = floor.UnlockCostView = Make<UIResourceInfo>("Cost\n  + UIResourceInfoCount");
            // The two boxes differ in where their sum comes from: the first has it as a child in
            // its own template, the second gets a separate object assigned. Only the assigned one
            // is to be destroyed by OnUnload.
            ItemBoxView box = Make<ItemBoxView>("Box\n  + ItemBoxSingleView UiItemBoxView=@Sum\n  Sum\n    + UIItemBoxView"),
                otherBox = Make<ItemBoxView>("Box\n  + ItemBoxSingleView");
            UIItemBoxView ownSum = box.UiItemBoxView!, sum = otherBox.UiItemBoxView = Make<UIItemBoxView>("Sum\n  + UIItemBoxView");
            BattlePassTaskWidget today = new GameObject("Today").AddComponent<BattlePassTaskWidget>();
            today.Initialize(game, view);
            // The widget gets the manager's own list, not a copy, so the task added next is in
            // both. If Unload emptied the list, the player's tasks would be lost with the widget.
            today.Tasks = game.battlePassManager.tasks;
            today.Tasks.Add(new BPTask());

            garden.Unload();
            floor.OnUnload();
            box.OnUnload();
            otherBox.OnUnload();
            today.Unload();
            // Destroyed objects count as such after the frame, so the checks wait for one.
            FrameLoop.Run(0.01f);
            Assert.Single(game.battlePassManager.tasks);
            Assert.True(growing.IsDone);
            // The first three were assigned from outside and are gone. The last, the box's own
            // child, has to survive.
            Assert.Equal([true, true, true, false], new EngineObject[] { page, cost, sum, ownSum }.Select(static shown => shown.IsDestroyed));

            // Runs without end, so IsDone can become true only if unloading stops the routine.
            static IEnumerator Grow()
            {
                while (true)
                    yield return null;
            }
        }

        /// <summary>
        /// Opens a panel with two price buttons, A and B, and presses both. <paramref name="prices"/> assigns them to the panel's fields.
        /// </summary>
        private static void Sell<T>(string prices, Action<T> initialize) where T : UIOverlay
        {
            // Continues the line that starts with the child's name. The text ends with a line
            // break, so in the template below the two spaces before B become its indentation.
            const string price = " rect\n    + UIButton\n    + UICostButton button=@:UIButton\n";
            // The type's name doubles as the component's name in the template, so T must be the
            // concrete panel type and not a base class.
            T panel = Make<T>($"Panel\n  + {typeof(T).Name} {prices}\n  A{price}  B{price}");
            initialize(panel);
            // Presses A, then B, whether or not the panel uses them. A button without a panel or a
            // handler logs nothing, so unused ones do no harm to the expected list.
            foreach (Transform child in panel.Transform.Children)
                child.GetComponent<UICostButton>()!.button!.onClick.Invoke();
        }

        /// <summary>
        /// Looks on the root object only, so the template must put the component there. T may also
        /// be a base class, as with UIOverlay.
        /// </summary>
        private static T Make<T>(string template) where T : class => GameObject.Instantiate(Templates.Parse(template)).GetComponent<T>()!;
    }
}

// These classes stand for the rules of a downloaded logic module.
namespace Tolvane.Merrowdale.View
{
    public static class CrossPromoAdViewExt
    {
        /// <summary>
        /// Takes the poster alone, without game and view, and closes it by the same request that
        /// other overlays use.
        /// </summary>
        public static void OnCloseButtonClick(CrossPromoAdView poster) => poster.RequestClose();
    }

    public static class OutfitSlotWidgetExt
    {
        /// <summary>
        /// The page comes before the slot: what the component received in Initialize follows the
        /// component itself. Without delayed loading the cells are filled during this call.
        /// </summary>
        public static void Initialize(BaseGame game, BaseGameView view, OutfitSlotWidget page, GearSlot slot) =>
            page.scroller!.Initialize(game, view, slot, isDelayLoad: false);
    }

    public static class OutfitScrollerExt
    {
        /// <summary>
        /// Parsed once and handed out as the template for each cell, so it must not be changed or
        /// destroyed by a rule.
        /// </summary>
        private static readonly GameObject cell = Templates.Parse("""
            Cell size=(100,100)
              + EnhancedGridCell
            """);

        /// <summary>
        /// Two cells mean the data indices 0 and 1, which is why the test expects "Head 0" and
        /// "Head 1".
        /// </summary>
        public static int GetCellCount(BaseGame game, BaseGameView view, OutfitScroller list, VirtualGrid grid) => 2;

        public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView view, OutfitScroller list, int dataIndex) =>
            cell.GetComponent<EnhancedGridCell>();

        /// <summary>
        /// The parameter cell hides the field of the same name. The slot is read from the scroller,
        /// so it has to be stored there before the first cell is filled.
        /// </summary>
        public static void UpdateChildCell(
            BaseGame game, BaseGameView view, OutfitScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex,
            GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
            Calls.Add($"{list.GearSlot} {dataIndex}");
    }

    public static class StoreItemPriceFlyUpRecieverExt
    {
        /// <summary>
        /// Receives the chest that the label was initialized with, so the logged number is the
        /// price and not the player's balance.
        /// </summary>
        public static void OnModelEventResourceUpdated(
            BaseGame game, BaseGameView view, StoreItemPriceFlyUpReciever label, LootChest price) =>
            Calls.Add($"price {price.dropCount}");
    }

    // Rules of panels that sell something.

    public static class GetExtraGardenersViewExt
    {
        /// <summary>
        /// Declares the garden types, while the next rule declares the base types for the same game
        /// and view. Both forms must be accepted.
        /// </summary>
        public static void OnConfirmButtonClick(GardenGame game, GardenGameView view, GetExtraGardenersView panel) => Calls.Add("crate");
    }

    public static class StoreOfferDetailsViewExt
    {
        public static void OnPurchaseButtonClick(BaseGame game, BaseGameView view, StoreOfferDetailsView panel) => Calls.Add("offer");
    }

    public static class BattlePassPurchaseDialogExt
    {
        /// <summary>
        /// This panel has two rules, one for each price. The different words in the log reveal it
        /// if the buttons are mixed up.
        /// </summary>
        public static void OnPurchaseButtonClick(GardenGame game, GardenGameView view, BattlePassPurchaseDialog panel) => Calls.Add("pass");

        public static void OnElitePurchaseButtonClick(GardenGame game, GardenGameView view, BattlePassPurchaseDialog panel) =>
            Calls.Add("elite pass");
    }

    public static class AfkRewardsClaimViewExt
    {
        public static void OnClaimButtonClick(GardenGame game, GardenGameView view, AfkRewardsClaimView panel) => Calls.Add("chest");

        /// <summary>
        /// Belongs to gemClaimButton, although the names differ: button B of the panel leads here,
        /// button A to the rule above.
        /// </summary>
        public static void OnPremiumClaimButtonClick(GardenGame game, GardenGameView view, AfkRewardsClaimView panel) =>
            Calls.Add("full chest");
    }

    public static class CookieCrackerMissedTreasuresDialogExt
    {
        /// <summary>
        /// Belongs to adsButton, which the test assigns to A, so this entry comes before "forks".
        /// </summary>
        public static void OnWatchAdsButtonClick(BaseGame game, BaseGameView view, CookieCrackerMissedTreasuresDialog panel) =>
            Calls.Add("forks for tea");

        public static void OnUseGemsButtonClick(BaseGame game, BaseGameView view, CookieCrackerMissedTreasuresDialog panel) =>
            Calls.Add("forks");
    }

    public static class UIMergeEnergyBuyDialogExt
    {
        public static void OnClaimButtonClick(HouseGame game, HouseGameView view, UIMergeEnergyBuyDialog panel) =>
            Calls.Add("spoons for tea");

        public static void OnPremiumClaimButtonClick(HouseGame game, HouseGameView view, UIMergeEnergyBuyDialog panel) =>
            Calls.Add("spoons");
    }

    public static class ResourceHeartLvlViewExt
    {
        /// <summary>
        /// Logs another word than the rule of the HUD button below, so the test can tell which of
        /// the two components answered.
        /// </summary>
        public static void OnButtonClick(BaseGame game, BaseGameView view, ResourceHeartLvlView hearts) => Calls.Add("counter");
    }

    public static class HeartLvlHudButtonExt
    {
        public static void OnButtonClick(BaseGame game, BaseGameView view, HeartLvlHudButton hearts) => Calls.Add("button");
    }

    // Rules that receive what was clicked.

    public static class CropLevelUpViewExt
    {
        /// <summary>
        /// Logs its last argument as it came, so the log shows the very name that was passed to
        /// Initialize.
        /// </summary>
        public static void OnLevelUpButtonClick(CoreGame game, CoreGameView view, CropLevelUpView panel, string which) => Calls.Add(which);
    }

    public static class StartNextStoryDialogExt
    {
        public static void OnStartButtonClick(BaseGame game, BaseGameView view, StartNextStoryDialog panel, string which) =>
            Calls.Add(which);
    }

    public static class UIFestivalMamaBearAFKRewardButtonExt
    {
        public static void OnButtonClick(BaseGame game, BaseGameView view, UIFestivalMamaBearAFKRewardButton button) =>
            Calls.Add($"thanks {button.UnitInstanceId}");
    }

    public static class UITowerGridBoxViewExt
    {
        /// <summary>
        /// The box is the last argument here too, but the view of the tower comes before it, unlike
        /// in the other click rules.
        /// </summary>
        public static void OnButtonClick(BaseGame game, BaseGameView view, UITowerGameView where, UITowerGridBoxView box) =>
            Calls.Add($"{where.Name} {box.Coord.X} {box.Coord.Y}");
    }
}
