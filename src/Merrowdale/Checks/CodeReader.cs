/*
 * Decodes the IL bytes of a method and yields its instructions in order, each with the member or
 * string that its token resolves to. MethodsOf lists the methods and constructors that a type
 * declares, and StepsOf reads one of them lazily. The opCodes table maps an instruction's numeric
 * value to its description, from which StepsOf learns how many bytes to move on.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Merrowdale.Checks;

/// <summary>One IL instruction, with the member or string that it refers to.</summary>
internal readonly record struct CodeStep(OpCode Code, object? Named);

/// <summary>Reads the IL of compiled methods, so that checks see what the program does, not how the source is written.</summary>
internal static class CodeReader
{
    /// <summary>
    /// DeclaredOnly leaves out inherited members, so callers that need them must walk the base
    /// types themselves.
    /// </summary>
    internal const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic
        | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<short, OpCode> opCodes =
        typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static).Select(f => (OpCode)f.GetValue(null)!)
        .ToDictionary(c => c.Value);

    internal static IEnumerable<MethodBase> MethodsOf(Type type) =>
        type.GetMethods(All).Cast<MethodBase>().Concat(type.GetConstructors(All));

    internal static IEnumerable<CodeStep> StepsOf(MethodBase method)
    {
        // A method without a body, such as an abstract one, yields no steps.
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } code)
            yield break;
        // Tokens in generic code can refer to type parameters, which ResolveMember can only
        // resolve with these arguments.
        Type[]? typeArguments = method.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null;
        Type[]? methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (int at = 0; at < code.Length;)
        {
            // The byte 0xFE starts a two-byte instruction. The bytes FE 01 become the short
            // 0xFE01, which is the key of ceq in the table.
            OpCode instruction = code[at] == 0xFE ? opCodes[(short)(0xFE00 | code[at + 1])] : opCodes[code[at]];
            at += instruction.Size;
            yield return new CodeStep(instruction, instruction.OperandType switch
            {
                OperandType.InlineString => method.Module.ResolveString(BitConverter.ToInt32(code, at)),
                OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok =>
                    method.Module.ResolveMember(BitConverter.ToInt32(code, at), typeArguments, methodArguments),
                _ => null,
            });
            // A wrong operand length would make the next step start in the middle of an operand. A
            // switch stores a count and then its targets: three targets take 4 + 4 * 3 = 16 bytes.
            at += instruction.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }
}
