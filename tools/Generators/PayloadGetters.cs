/*
 * Writes one part of the class EventDataPool with a getter for each payload class found in the
 * compilation. A cheap look at the syntax picks candidates by name, then GetterOf checks their
 * base classes and builds the method's text. The texts are collected into a single generated
 * source.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Merrowdale.Generators;

/// <summary>
/// Generates a getter in EventDataPool for each event payload: <c>GetViewEventFloorLevelUpRequestedData(floorId, lvlDelta)</c> takes the
/// payload's fields in their order. Getters that are already written by hand are left out.
/// </summary>
[Generator]
public sealed class PayloadGetters : IIncrementalGenerator
{
    private const string Space = "Tolvane.Merrowdale.EventsData";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        // Passes on plain strings rather than symbols, so that unchanged getters compare equal and
        // the output isn't generated again.
        IncrementalValuesProvider<string> getters = context.SyntaxProvider
            .CreateSyntaxProvider(
                static (node, _) => node is ClassDeclarationSyntax { BaseList: not null } type
                && (type.Identifier.Text.EndsWith("Data") || type.Identifier.Text.Contains("Event")),
                static (found, stop) => found.SemanticModel.GetDeclaredSymbol(found.Node, stop) is INamedTypeSymbol type
                ? GetterOf(type, found.SemanticModel.Compilation)
                : null)
            .Where(static getter => getter != null)!;
        // A partial class can be found once for each declaration with a base list; Distinct keeps
        // one of its identical getters.
        context.RegisterSourceOutput(getters.Collect(), static (output, all) => output.AddSource(
            "EventDataPool.Getters.g.cs",
            $"#nullable enable\nnamespace {Space};\n\npublic partial class EventDataPool\n{{\n{string.Join("\n", all.Distinct())}}}\n"));
    }

    private static string? GetterOf(INamedTypeSymbol type, Compilation compilation)
    {
        bool isShared = false;
        var fields = new List<IFieldSymbol>();
        // Climbs from the class to EventData and returns null if the chain ends without it. Fields
        // of base classes go in front: if A has x and B : A has y, the getter of B takes (x, y).
        for (INamedTypeSymbol? at = type; at?.ToDisplayString() != Space + ".EventData"; at = at.BaseType)
        {
            if (at == null)
                return null;
            if (at.Name == "SharedEventData")
                isShared = true;
            else
                fields.InsertRange(0, at.GetMembers().OfType<IFieldSymbol>()
                    .Where(f => f.DeclaredAccessibility == Accessibility.Public && !f.IsStatic && !f.IsConst && !f.IsReadOnly));
        }
        // A LentBy attribute replaces the default name with its first argument.
        string name = type.GetAttributes()
            .FirstOrDefault(a => a.AttributeClass?.Name == "LentByAttribute")?.ConstructorArguments[0].Value as string ?? "Get" + type.Name;
        // Any member of that name in the pool suppresses the getter, whatever its parameters.
        if (type.IsAbstract || compilation.GetTypeByMetadataName(Space + ".EventDataPool")?.GetMembers(name).Length > 0)
            return null;

        string full = type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);
        var code = new StringBuilder();
        code.Append($"    public {full} {name}({string.Join(", ", fields.Select(f => $"{TypeOf(f)} {f.Name}"))})\n    {{\n        {full} data = GetFromPool<{full}>();\n");
        // Assigns every field that was collected, so none of them depends on the state in which
        // GetFromPool hands over the object.
        foreach (IFieldSymbol field in fields)
            code.Append($"        data.{field.Name} = {field.Name};\n");
        if (isShared)
            code.Append("        data.src = default;\n");
        return code.Append("        return data;\n    }\n").ToString();
    }

    /// <summary>
    /// The fully qualified format alone drops the "?" of reference types, which would make a
    /// nullable field's parameter non-nullable in the generated code.
    /// </summary>
    private static string TypeOf(IFieldSymbol field) =>
        field.Type.ToDisplayString(
            SymbolDisplayFormat.FullyQualifiedFormat.AddMiscellaneousOptions(
                SymbolDisplayMiscellaneousOptions.IncludeNullableReferenceTypeModifier));
}
