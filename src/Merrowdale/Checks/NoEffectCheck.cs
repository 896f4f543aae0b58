/*
 * Collects what code, templates and hook calls use, and then reports the declarations that are
 * missing from these sets. The constructor gathers everything first: one Note reads the IL of each
 * method, the other walks the objects of each template. Only then does Run judge each type,
 * because a finding means that something is absent from a set, and a half-filled set would give
 * false findings. Judge handles events, components and rules, JudgeMethods handles other methods,
 * and both report through Add, which drops what promised.txt lists.
 */
using System.Collections;
using System.Reflection;
using System.Reflection.Emit;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.EventsData;
using Tolvane.UI;

namespace Merrowdale.Checks;

/// <summary>
/// Finds declarations without effect: fields that code reads but no template sets, requests that are never sent or handled, events that are
/// never raised, components that are never used, and rules without a body.
/// </summary>
internal sealed class NoEffectCheck
{
    /// <summary>
    /// Fields and methods are kept as module and metadata token. Here filled means that at least
    /// one template has a value for the field.
    /// </summary>
    private readonly HashSet<(Module, int)> read = [], written = [], filled = [], called = [];
    /// <summary>
    /// The set made holds types that code creates or names in typeof, placed holds component types
    /// found in templates, and answered holds types that handlers take or code casts to.
    /// </summary>
    private readonly HashSet<Type> made = [], placed = [], answered = [];
    /// <summary>
    /// The set lent holds the names of types returned by those EventDataPool methods that other
    /// classes call, which is the sign that an event is raised.
    /// </summary>
    private readonly HashSet<string> lent = [], literals = [];
    /// <summary>
    /// Each hook call as class name, method name and number of arguments. The argument types aren't
    /// compared.
    /// </summary>
    private readonly HashSet<(string, string, int)> asked;
    private readonly List<(string Place, string What)> found = [];
    private readonly Type[] types;
    /// <summary>
    /// Words from folders whose code isn't read as IL here. A method whose name is among them
    /// counts as called.
    /// </summary>
    private readonly HashSet<string> elsewhere;
    private readonly SourcePlaces places;
    private readonly ModuleApiList promises = new(TextCheck.FindSources());

    private NoEffectCheck(LogicModule rules, SourcePlaces places)
    {
        this.places = places;
        Assembly game = typeof(EventData).Assembly;
        asked = [.. new[] { game, rules.Assembly, typeof(NoEffectCheck).Assembly }.SelectMany(HookCallSites.In)
            .Select(static call => (call.TypeName, call.Method, call.Arguments.Length))];
        // The engine and this assembly are read too, so that their calls and field reads count as
        // use, although only types of the game and the rules are judged.
        foreach (Type type in new[] { typeof(Component).Assembly, game, typeof(NoEffectCheck).Assembly }.SelectMany(a => a.GetTypes())
            .Concat(rules.Types))
            foreach (MethodBase method in CodeReader.MethodsOf(type))
                Note(method);
        foreach (GameObject root in Templates.All())
            Note(root);
        elsewhere = places.WordsIn("src/LocalBackend", "src/BackendHost", "tools", "tests", "content/templates", "content/animations");
        // Names with '<' belong to types that the compiler generates, such as closures. Their code
        // was read above, but they aren't judged.
        types = [.. game.GetTypes().Concat(rules.Types).Where(t => !t.Name.Contains('<'))];
    }

    /// <summary>Returns all findings with file and line.</summary>
    internal static List<(string Place, string What)> Run(LogicModule rules, SourcePlaces places)
    {
        var check = new NoEffectCheck(rules, places);
        foreach (Type type in check.types)
        {
            check.Judge(type);
            check.JudgeMethods(type);
        }
        return [.. check.found, .. check.promises.Broken(check.types)];
    }

    /// <summary>
    /// Reflection can return different FieldInfo objects for one field, for example when it is
    /// reached through a derived class. Module and token stay the same.
    /// </summary>
    private static (Module, int) Id(FieldInfo field) => (field.Module, field.MetadataToken);

    private void Note(MethodBase method)
    {
        // Handlers are recognized by the prefix On, and lambdas and local functions by '<' at the
        // start of their compiled names.
        foreach (ParameterInfo parameter in method.GetParameters())
            if (method.Name.StartsWith("On", StringComparison.Ordinal) || method.Name.StartsWith('<'))
                answered.Add(parameter.ParameterType);
        foreach ((OpCode code, object? named) in CodeReader.StepsOf(method))
        {
            if (named is FieldInfo field)
            {
                // Anything but a store is a read, including taking the field's address. Stores in
                // constructors don't count as written, because field initializers are compiled
                // into them and only give a default.
                if (code != OpCodes.Stfld && code != OpCodes.Stsfld)
                    read.Add(Id(field));
                else if (!method.IsConstructor)
                    written.Add(Id(field));
            }
            else if (named is string literal)
                literals.Add(literal);
            else if (named is Type type)
                (code == OpCodes.Ldtoken ? made : answered).Add(type);
            else if (named is MethodBase target)
            {
                called.Add((target.Module, target.MetadataToken));
                // Type arguments of a generic call count as made, as in AddComponent<T>(). Methods
                // named Get or Find only look something up, so they don't count, except for
                // GetOrAddComponent.
                if (target.IsConstructor)
                    made.Add(target.DeclaringType!);
                else if (target.IsGenericMethod
                    && (target.Name == "GetOrAddComponent" || !target.Name.StartsWith("Get", StringComparison.Ordinal))
                    && !target.Name.StartsWith("Find", StringComparison.Ordinal))
                    made.UnionWith(target.GetGenericArguments());
                else if (target.DeclaringType == typeof(EventDataPool) && method.DeclaringType != typeof(EventDataPool))
                    lent.Add(((MethodInfo)target).ReturnType.Name);
            }
        }
    }

    private void Note(GameObject thing)
    {
        foreach (Component component in thing.Components)
        {
            // Base classes are noted as well, so a base component counts as placed if only a
            // derived one stands in a template, and its fields are filled under the class that
            // declares them.
            for (Type? type = component.GetType(); type != null && type != typeof(Component); type = type.BaseType)
            {
                placed.Add(type);
                foreach (FieldInfo field in type.GetFields(CodeReader.All))
                    if (!field.IsStatic && IsFilled(field.GetValue(component)))
                        filled.Add(Id(field));
            }
        }
        for (int i = 0; i < thing.Transform.ChildCount; i++)
            Note(thing.Transform.GetChild(i).GameObject);
    }

    /// <summary>
    /// An asset with an empty path and a collection without items count as unfilled, just like
    /// null.
    /// </summary>
    private static bool IsFilled(object? value) => value switch
    {
        null => false,
        TolAssetPrefab prefab => prefab.path != "",
        TolAssetSprite sprite => sprite.path != "",
        ICollection items => items.Count > 0,
        _ => true,
    };

    private void Judge(Type type)
    {
        if (type.IsAssignableTo(typeof(EventData)) && !type.IsAbstract)
        {
            if (!lent.Contains(type.Name))
                Add(type, type, "nobody raises it");
            else if (type.Name.StartsWith("ViewEvent", StringComparison.Ordinal) && !answered.Contains(type))
                Add(type, type, "nobody answers it");
        }
        else if (type.IsAssignableTo(typeof(Component)) && !type.ContainsGenericParameters)
        {
            // Fields are judged only for components that stand in a template, since a component
            // made by code alone has no template to fill them.
            if (!placed.Contains(type) && !made.Contains(type) && !type.IsAbstract)
                Add(type, type, "it stands in no template, and no code makes it");
            else if (placed.Contains(type))
                JudgeMembers(type);
        }
        // Abstract and sealed together is how a static class appears in metadata.
        if (type is { IsAbstract: true, IsSealed: true } && type.Name.EndsWith("Ext", StringComparison.Ordinal))
            foreach (MethodInfo rule in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly))
            {
                // Debug builds emit Nop even for an empty body, so Nop and Ret together still mean
                // that the rule does nothing.
                if (rule.ReturnType == typeof(void) && CodeReader.StepsOf(rule).All(s => s.Code == OpCodes.Nop || s.Code == OpCodes.Ret))
                    Add(type, rule, "this rule does nothing");
                else if (!called.Contains((rule.Module, rule.MetadataToken))
                    && !asked.Contains((type.FullName!, rule.Name, rule.GetParameters().Length)) && !Hears(type, rule))
                    Add(type, rule, "nobody asks this rule");
            }
    }

    private void JudgeMembers(Type type)
    {
        (FieldInfo Control, string Method)[] heard = [.. NamedListeners.Of(type)];
        foreach (FieldInfo field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
        {
            // A control with a named listener counts as read, even if no code touches its field.
            Judge(type, field, isHeard: heard.Any(h => h.Control.Name == field.Name));
            foreach (CallsAttribute call in field.GetCustomAttributes<CallsAttribute>())
                if (!heard.Any(h => h.Method == call.Method))
                    Add(type, field, $"it calls {call.Method}, which nobody has");
        }
    }

    /// <summary>Finds methods that are never called. A developer could change one and wonder why nothing happens.</summary>
    private void JudgeMethods(Type type)
    {
        // Judge covers the static classes ending in Ext, so their methods aren't reported twice.
        if (type.IsInterface || type.IsAssignableTo(typeof(Delegate))
            || type is { IsAbstract: true, IsSealed: true } && type.Name.EndsWith("Ext", StringComparison.Ordinal))
            return;
        // Calls through an interface carry the token of the interface's method, so the
        // implementing methods would look uncalled.
        HashSet<int> promised = [.. type.GetInterfaces().SelectMany(i => type.GetInterfaceMap(i).TargetMethods)
            .Select(static m => m.MetadataToken)];
        (FieldInfo Control, string Method)[] heard = type.IsAssignableTo(typeof(Component)) && !type.ContainsGenericParameters
            ? [.. NamedListeners.Of(type)]
            : [];
        // Overrides are skipped because calls usually name the base declaration. A name with a dot
        // is an explicit interface implementation. A string literal equal to the name counts as
        // use, since the method may be looked up by name.
        foreach (MethodInfo method in type.GetMethods(CodeReader.All))
            if (!method.IsSpecialName && !method.Name.Contains('<') && !method.Name.Contains('.') && method.GetBaseDefinition() == method
                && !method.IsDefined(typeof(System.Runtime.CompilerServices.CompilerGeneratedAttribute))
                && !called.Contains((method.Module, method.MetadataToken)) && !elsewhere.Contains(method.Name)
                && !promised.Contains(method.MetadataToken) && !literals.Contains(method.Name) && !heard.Any(h => h.Method == method.Name))
                Add(type, method, "nobody calls it");
    }

    private void Judge(Type type, FieldInfo field, bool isHeard)
    {
        // Arrays and generic types are judged by what they hold: both Sprite[] and List<Sprite>
        // give Sprite.
        Type kind = field.FieldType.IsArray ? field.FieldType.GetElementType()! : field.FieldType.IsGenericType
            ? field.FieldType.GetGenericArguments()[0]
            : field.FieldType;
        // Only engine objects and assets are expected to come from templates. A field is exempt if
        // an attribute says so, or if code sets it outside a constructor.
        if (!kind.IsAssignableTo(typeof(EngineObject)) && !kind.IsAssignableTo(typeof(TolAssetPrefab))
            && !kind.IsAssignableTo(typeof(TolAssetSprite))
            || field.IsDefined(typeof(MayBeMissingAttribute)) || field.IsDefined(typeof(RuntimeOnlyAttribute))
            || written.Contains(Id(field)))
            return;
        // With both flags set there is no finding. A field that is read but not filled, or not
        // read at all, gets its own message.
        bool isRead = isHeard || read.Contains(Id(field)), isFilled = filled.Contains(Id(field));
        if (!isRead)
            Add(type, field, isFilled ? "templates fill it and nobody reads it" : "nobody fills or reads it");
        else if (!isFilled)
            Add(type, field, "code reads it, and no template fills it");
    }

    /// <summary>
    /// Looks for the type whose hook name is the full name of the rules' class. The rule is heard
    /// if an event source fits its first parameter, or if a named listener has its name. A rule
    /// without parameters is never heard.
    /// </summary>
    private bool Hears(Type type, MethodInfo rule) =>
        types.FirstOrDefault(t => Hook.TypeNameOf(t) == type.FullName) is { } view && rule.GetParameters() is { Length: > 0 } parameters
        && (EventBinding.SourceOf(rule, view, parameters[0].ParameterType) != null
            || NamedListeners.Of(view).Any(h => h.Method == rule.Name));

    /// <summary>
    /// Reports the member, unless promised.txt lists it. The report includes the line to add to promised.txt if another logic module needs
    /// the member.
    /// </summary>
    private void Add(Type type, MemberInfo member, string what)
    {
        // An empty member name asks for the place of the type itself.
        if (!promises.Holds(member))
            found.Add((places.OfMember(type.Name, member == type ? "" : member.Name), $"{what} [{ModuleApiList.LineOf(member)}]"));
    }
}
