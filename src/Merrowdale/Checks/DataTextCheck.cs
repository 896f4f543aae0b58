/*
 * Walks by reflection through the objects that each loaded data model refers to, and collects a
 * fault for each StringParamLoc that IsValid rejects. Run starts one walk per model with an empty
 * set of seen objects, and all walks add to the same list.
 */
using System.Collections;
using System.Reflection;
using Lantern;
using Tolvane;

namespace Merrowdale.Checks;

/// <summary>Checks the texts in the game data: a text with placeholders must come with values for them.</summary>
internal static class DataTextCheck
{
    internal static List<TemplateException> Run()
    {
        var faults = new List<TemplateException>();
        foreach (IStaticDataModel model in LoadedData.All)
            Visit(model.GetData(), model.GetType().Name, [], faults);
        return faults;
    }

    private static void Visit(object? value, string place, HashSet<object> seen, List<TemplateException> faults)
    {
        switch (value)
        {
            case null or string:
                return;
            case StringParamLoc text:
                if (text.IsValid() is { } fault)
                    faults.Add(new TemplateException(place + ".json", 0, $"{text.term}: {fault}"));
                return;
            case IEnumerable items:
                foreach (object? item in items)
                    Visit(item, place, seen, faults);
                return;
        }
        Type type = value.GetType();
        // Only Tolvane types are opened. Class instances go into the seen set, so that references
        // in a circle end the recursion. Structs are left out of it, because they can't form a
        // circle by themselves.
        if (type.IsPrimitive || type.IsEnum || type.Namespace?.StartsWith("Tolvane", StringComparison.Ordinal) != true
            || !type.IsValueType && !seen.Add(value))
            return;
        // GetFields doesn't return the private fields of base classes, so each level is asked for
        // its own.
        for (Type? level = type; level != null && level != typeof(object); level = level.BaseType)
            foreach (FieldInfo field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic
                | BindingFlags.DeclaredOnly))
                Visit(field.GetValue(value), place, seen, faults);
    }
}
