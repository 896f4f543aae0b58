using System.Linq.Expressions;
using System.Reflection;
using Tolvane;

namespace Merrowdale.Tests.Hooks;

public class HookTests
{
    /// <summary>Hooks that need no rule.</summary>
    private static readonly HashSet<string> unneeded =
    [
        // It is filled by a rule of its own, which knows the player's level.
        "Tolvane.Merrowdale.View.HeartLvlScrollerExt.InitializeData",
        // Whoever plays the garden of an event knows the other one already.
        "Tolvane.Merrowdale.AI.LTEGuideAIExt.OnUpdate",
    ];

    [Fact]
    public void Rules_take_what_the_game_hands_them()
    {
        LogicModule module = LogicModule.Use(Assembly.Load("LogicProject"));
        HookCall[] calls = [.. HookCallSites.In(typeof(Hook).Assembly)];
        Assert.True(calls.Length > 300, $"only {calls.Length} calls were found");
        Assert.Empty(calls.Where(c => !unneeded.Contains($"{c.TypeName}.{c.Method}") && (module.FindMethod(c.TypeName, c.Method, c.Arguments.Length) is not { } rule || !Fits(c, rule)))
            .Select(c => c.ToString()).Order(StringComparer.Ordinal));
    }

    private static bool Fits(HookCall call, MethodInfo rule) =>
        rule.IsStatic
        && rule.GetParameters().Zip(call.Arguments).All(p => IsConvertible(p.Second, p.First.ParameterType))
        && (rule.ReturnType == typeof(void) || call.Result == typeof(void) || IsConvertible(rule.ReturnType, call.Result));

    private static bool IsConvertible(Type given, Type wanted)
    {
        if (given.IsGenericParameter || wanted.IsGenericParameter)
            return true;
        try
        {
            Expression.Convert(Expression.Parameter(given), wanted);
            return true;
        }
        catch (InvalidOperationException)
        {
            return false;
        }
    }
}
