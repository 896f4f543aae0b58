/*
 * Clicks buttons of the garden's windows and checks through Calls.Log which rule each click
 * reached. The components are built from text templates, initialized with an open game and a view,
 * and then clicked or told of an event. The static classes at the end are the rules: each only
 * logs a word, with the texts it was given. The tests don't call them directly, so an entry in the
 * log proves that the component found its rule.
 */
using Lantern;
using Merrowdale.Tests.Logic;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Tests.Logic
{
    /// <summary>Clicks in the garden must call the rules of a downloaded logic module, whatever names their parameters have.</summary>
    public sealed class VisitorRulesTests : GardenFixture
    {
        private readonly GardenGame game;
        private readonly GardenGameView view = new GameObject("View").AddComponent<GardenGameView>();

        public VisitorRulesTests()
        {
            // Templates name components by text, so the assembly of the UI components must be
            // known before Make parses one.
            ComponentTypes.Add(typeof(UICostButton).Assembly);
            game = OpenGarden().Game;
            // Opening the garden may log calls of its own, and the tests compare the whole log.
            Calls.Log.Clear();
        }

        public override void Dispose()
        {
            Scenes.Clear();
            base.Dispose();
        }

        [Fact]
        public void Each_price_button_of_a_visitor_or_a_locked_floor_calls_its_own_rule()
        {
            BoostConfirmDialog visitor = Make<BoostConfirmDialog>("""
                Visitor
                  + BoostConfirmDialog adClaimButton=@Tea gemClaimButton=@Gems
                  Tea
                    + UICostButton
                  Gems
                    + UICostButton
                """);
            visitor.Initialize(game, view, BoostConfirmDialog.BoostType.MvSpd, LootChest.ChestGems(15), "Sip", "Pay");
            visitor.adClaimButton!.onClick!();
            visitor.gemClaimButton!.onClick!();
            UIFloorUnlockWidget floor = Make<UIFloorUnlockWidget>("""
                Floor
                  + UIFloorUnlockWidget unlockButton=@
                  + UIButton
                """);
            // This click comes before Initialize and must do nothing: the log has a single "open",
            // the one for F2.
            floor.unlockButton!.onClick.Invoke();
            floor.Initialize(game, view, "F2");
            floor.unlockButton.onClick.Invoke();
            Assert.Equal(["offer Sip Pay", "tea", "gems", "open F2"], Calls.Log);
        }

        [Fact]
        public void The_post_button_checks_after_each_completed_quest_whether_it_is_unlocked()
        {
            HeadsUpDisplaySubView display = Make<HeadsUpDisplaySubView>("""
                Hud
                  + HeadsUpDisplaySubView
                  Post
                    + PostHudButton
                """);
            display.Initialize(game, view);
            game.ModelEventPlayerStatUpdated.Invoke(new ModelEventPlayerStatUpdatedData { playerStat = PlayerStat.QuestCompleted });
            // One call comes from Initialize and the second from the completed quest, which runs
            // the same rule again.
            Assert.Equal(["post", "post"], Calls.Log);
        }

        /// <summary>
        /// The component must sit on the root object of the template, because it is looked up there
        /// and the result is not checked for null.
        /// </summary>
        private static T Make<T>(string template) where T : class => GameObject.Instantiate(Templates.Parse(template)).GetComponent<T>()!;
    }
}

// These classes stand for the rules of a downloaded logic module.
namespace Tolvane.Merrowdale.View
{
    /// <summary>
    /// The parameter names are free, but the order is not: "Sip" must arrive as tea and "Pay" as
    /// pay to give "offer Sip Pay".
    /// </summary>
    public static class BoostConfirmDialogExt
    {
        public static void Initialize(GardenGame game, GardenGameView view, BoostConfirmDialog visitor, BoostConfirmDialog.BoostType kind,
            LootChest gems, string tea, string pay) =>
            Calls.Add($"offer {tea} {pay}");

        public static void OnClaimButtonClick(GardenGame game, GardenGameView view, BoostConfirmDialog visitor) => Calls.Add("tea");

        public static void OnPremiumClaimButtonClick(GardenGame game, GardenGameView view, BoostConfirmDialog visitor) => Calls.Add("gems");
    }

    public static class UIFloorUnlockWidgetExt
    {
        /// <summary>
        /// The last argument is the floor id that the widget was given in Initialize.
        /// </summary>
        public static void OnUnlockButtonClick(GardenGame game, GardenGameView view, UIFloorUnlockWidget widget, string which) =>
            Calls.Add("open " + which);
    }

    public static class PostHudButtonExt
    {
        public static void OnInitialize(GardenGame game, GardenGameView view, PostHudButton button) => Calls.Add("post");
    }
}
