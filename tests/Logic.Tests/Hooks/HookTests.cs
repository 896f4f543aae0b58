using System.Reflection;
using Merrowdale.Checks;
using Tolvane;

namespace Merrowdale.Tests.Hooks;

public class HookTests
{
    [Fact]
    public void The_parameters_of_every_rule_fit_the_arguments_of_its_hook()
    {
        LogicModule module = LogicModule.Use(Assembly.Load("LogicProject"));
        HookCall[] calls = [.. HookCallSites.In(typeof(Hook).Assembly)];
        Assert.True(calls.Length > 300, $"only {calls.Length} calls were found");
        Assert.Empty(calls.Where(c => module.FindMethod(c.TypeName, c.Method, c.Arguments.Length) is { } rule ? !Fits(c, rule)
            : module.FindType(c.TypeName)?.GetMember(c.Method) is { Length: > 0 })
            .Select(c => c.ToString()).Order(StringComparer.Ordinal));
    }

    private static bool Fits(HookCall call, MethodInfo rule) =>
        rule.IsStatic
        && rule.GetParameters().Zip(call.Arguments).All(p => IsConvertible(p.Second, p.First.ParameterType))
        && (rule.ReturnType == typeof(void) || call.Result == typeof(void) || IsConvertible(rule.ReturnType, call.Result));

    /// <summary>
    /// Whether a value of the given type may also be of the wanted type: one of them derives from the other or is an interface. Two value
    /// types must be the same.
    /// </summary>
    private static bool IsConvertible(Type given, Type wanted) =>
        given == wanted || given.IsGenericParameter || wanted.IsGenericParameter
        || !(given.IsValueType && wanted.IsValueType)
        && (given.IsAssignableTo(wanted) || wanted.IsAssignableTo(given) || given.IsInterface || wanted.IsInterface);
}
