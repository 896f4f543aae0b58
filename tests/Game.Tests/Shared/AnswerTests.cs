using Tolvane;

namespace Merrowdale.Tests.Logic;

public class AnswerTests
{
    public AnswerTests() => LogicModule.Use(typeof(AnswerTests).Assembly);

    /// <summary>Another module may answer with something that the game can't use there.</summary>
    [Fact]
    public void An_object_of_another_kind_counts_as_none()
    {
        Assert.Equal("text", Rule("Text").Ask("none"));
        Assert.Null(Rule("Number").Ask("none"));
        Assert.Null(Rule("TextAsObject").Ask(new Version()));
        Assert.Equal(3, Rule("NumberAsObject").Ask(0));
        Assert.Throws<InvalidCastException>(() => Rule("TextAsObject").Ask(0));
    }

    private static HookRef Rule(string method) => Hook.Named("Merrowdale.Tests.Logic.OtherRules", method);
}

public static class OtherRules
{
    public static string Text() => "text";

    public static int Number() => 3;

    public static object TextAsObject() => "text";

    public static object NumberAsObject() => 3;
}
