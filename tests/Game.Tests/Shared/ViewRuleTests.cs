/*
 * Checks how rules, static methods in a class named after the view, are matched to events and
 * clicks. The tests put a Sign into the scene and use this assembly as the logic module, so
 * SignExt supplies the rules. EventBinding connects the events of a game to them, and
 * RuleControlHandlers finds the one for a click. What a rule received ends up in Heard, which the
 * tests compare.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Logic;

/// <summary>
/// A view's rules are called even if they declare base types as parameters or return a value. Rules whose parameters don't fit are skipped.
/// </summary>
public sealed class ViewRuleTests : Model.GameFixture
{
    private readonly Sign sign = new GameObject("Sign").AddComponent<Sign>();

    public ViewRuleTests() => LogicModule.Use(typeof(ViewRuleTests).Assembly);

    public override void Dispose()
    {
        Scenes.Clear();
        base.Dispose();
    }

    [Fact]
    public void Events_also_call_rules_with_base_types_or_a_return_value_until_their_view_is_destroyed()
    {
        var game = new HouseGame();
        EventBinding.Start(sign, game, null);
        game.ModelEventResourceUpdated.Invoke(new ModelEventResourceUpdatedData());
        // The rule for this event wants a string, which the payload isn't, so nothing is added to
        // Heard.
        game.ModelEventHeartLvlUp.Invoke(new ModelEventHeartLvlUpData());
        Assert.Equal(["ModelEventResourceUpdatedData"], sign.Heard);
        GameObject.Destroy(sign.GameObject);
        // A frame runs before the next event, so that the destruction can take effect and the
        // view's subscription ends.
        FrameLoop.Run(0.1f);
        game.ModelEventResourceUpdated.Invoke(new ModelEventResourceUpdatedData());
        Assert.Equal((1, true), (sign.Heard.Count, game.ModelEventResourceUpdated.IsEmpty));
    }

    [Fact]
    public void A_click_calls_the_first_rule_whose_parameters_fit()
    {
        Action<Component, object?> click = RuleControlHandlers.Find(typeof(Sign), "OnButtonClick", null)!;
        // The house game doesn't fit a YardGame parameter, so three clicks give only two entries.
        // No game at all does fit, because null is passed on.
        foreach (BaseGame? game in (BaseGame?[])[null, new HouseGame(), new YardGame()])
        {
            sign.Game = game;
            click(sign, null);
        }
        Assert.Equal(["clicked without a yard", "clicked in the yard"], sign.Heard);
    }
}

/// <summary>A view whose base class handles some of the events itself. The rules in SignExt must receive them, too.</summary>
public class Sign : FloorView
{
    /// <summary>
    /// Hides the member of the base class, so that a test can set the game directly.
    /// </summary>
    public new BaseGame? Game { get; set; }

    public List<string> Heard { get; } = [];
}

public static class SignExt
{
    /// <summary>
    /// Takes the view twice, as Component and as Sign, and the event as its base type. The returned
    /// value isn't needed by the tests.
    /// </summary>
    public static bool OnModelEventResourceUpdated(BaseGame game, Component view, Sign sign, EventData data)
    {
        sign.Heard.Add(data.GetType().Name);
        return true;
    }

    public static void OnModelEventHeartLvlUp(BaseGame game, Component view, Sign sign, string data) => sign.Heard.Add(data);

    /// <summary>
    /// Comes first but never fits, because a click supplies no int. The search must go on to the
    /// next overload.
    /// </summary>
    public static void OnButtonClick(Sign sign, int height) => sign.Heard.Add($"{height}");

    public static void OnButtonClick(YardGame? game, Sign sign) => sign.Heard.Add(game == null ? "clicked without a yard" : "clicked in the yard");
}
