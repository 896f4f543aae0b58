namespace Lantern;

/// <summary>An object of a template file as written: its attributes, components and children, each with its line.</summary>
internal sealed record TemplateNode(string Name, string Base, int Line)
{
    internal readonly List<TemplateField> Attributes = [];
    internal readonly List<TemplateComponent> Components = [];
    internal readonly List<TemplateNode> Children = [];
}

internal sealed record TemplateComponent(string Type, int Line)
{
    internal readonly List<TemplateField> Fields = [];
}

internal readonly record struct TemplateField(string Name, TemplateValue Value, int Line);

/// <summary>A written value: plain text, a list or a record. What it means is decided by the field that takes it.</summary>
internal sealed record TemplateValue(string Text, bool IsQuoted = false)
{
    internal List<TemplateValue>? Items { get; init; }

    internal List<TemplateField>? Fields { get; init; }
}

/// <summary>An error in a template, with its file and line.</summary>
public sealed class TemplateException(string file, int line, string message) : Exception($"{file}:{line}: {message}");
