using Lantern;
using Tolvane;

namespace Merrowdale.Tests.Logic;

public class AnswerTests
{
    public AnswerTests() => LogicModule.Use(typeof(AnswerTests).Assembly);

    /// <summary>If a rule returns an object of the wrong type, the caller gets null, or an exception if it expects a value type.</summary>
    [Fact]
    public void A_rule_that_returns_an_object_of_the_wrong_type_counts_as_returning_null()
    {
        Assert.Equal("text", Rule("Text").Ask("none"));
        Assert.Null(Rule("Number").Ask("none"));
        Assert.Null(Rule("TextAsObject").Ask(new Version()));
        Assert.Equal(3, Rule("NumberAsObject").Ask(0));
        Assert.Throws<InvalidCastException>(() => Rule("TextAsObject").Ask(0));
    }

    /// <summary>If a rule declares a parameter of the wrong number type, the log names the rule and both types.</summary>
    [Fact]
    public void A_rule_with_a_parameter_of_the_wrong_number_type_is_named_in_the_log()
    {
        var errors = new List<string>();
        Log.Written += Remember;
        try
        {
            Assert.Throws<ArgumentException>(() => Rule("Half").Ask(0f, 1f));
        }
        finally
        {
            Log.Written -= Remember;
        }
        Assert.Contains(errors, static e => e.Contains("OtherRules method: Half", StringComparison.Ordinal));
        Assert.Contains(errors, static e => e.Contains("System.Single is given, System.Double is wanted", StringComparison.Ordinal));

        void Remember(LogLevel level, string message, EngineObject? context) => errors.Add(message);
    }

    private static HookRef Rule(string method) => Hook.Named("Merrowdale.Tests.Logic.OtherRules", method);
}

public static class OtherRules
{
    public static string Text() => "text";

    public static int Number() => 3;

    public static object TextAsObject() => "text";

    public static float Half(double number) => (float)number / 2;

    public static object NumberAsObject() => 3;
}
