using System.Linq.Expressions;
using System.Reflection;
using Merrowdale.Checks;
using Tolvane;

namespace Merrowdale.Tests.Hooks;

public class HookTests
{
    [Fact]
    public void Rules_take_what_the_game_hands_them()
    {
        LogicModule module = LogicModule.Use(Assembly.Load("LogicProject"));
        HookCall[] calls = [.. HookCallSites.In(typeof(Hook).Assembly)];
        Assert.True(calls.Length > 300, $"only {calls.Length} calls were found");
        Assert.Empty(calls.Where(c => module.FindMethod(c.TypeName, c.Method, c.Arguments.Length) is { } rule && !Fits(c, rule))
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
