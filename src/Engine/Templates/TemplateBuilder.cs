/*
 * Turns the parsed nodes of a template into game objects in two passes. Create makes each object,
 * or copies its base template, and Fill gives it attributes, components and children, while the
 * setting of component fields is only queued. Build runs that queue once the tree stands, so that
 * references can be resolved by walking the finished tree. The queue is not emptied afterwards, so
 * each builder serves for one call of Build.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace Lantern;

/// <summary>
/// Builds the tree of one template file. All objects and components are created before any field is set, so that references may point
/// anywhere in the file. An error is reported with its line, and the rest is still built.
/// </summary>
internal sealed class TemplateBuilder(string file, Action<TemplateException> report)
{
    private readonly List<Action> fieldWork = [];
    /// <summary>
    /// The component whose fields are being set, and its object. Each queued action sets both
    /// before it reads a value, because relative references start from the object and signals take
    /// the component as owner.
    /// </summary>
    private Component? current;
    private GameObject? currentObject;

    internal GameObject Build(TemplateNode node)
    {
        // The queue runs in the order in which Fill met the components: those of an object before
        // those of its children.
        GameObject root = Create(node, null);
        foreach (Action work in fieldWork)
            work();
        return root;
    }

    /// <summary>
    /// If the base template is missing, this is reported and an empty object takes its place, so
    /// that the node's own components and children are still built.
    /// </summary>
    private GameObject Create(TemplateNode node, GameObject? parent)
    {
        GameObject target;
        GameObject? basis = node.Base == "" ? null : Templates.Load(node.Base);
        if (node.Base != "" && basis == null)
            Report(node.Line, $"there is no template \"{node.Base}\"");
        if (basis != null)
        {
            // Overrides are written into a copy, so that the loaded base stays as it is for others
            // who use it. The copy remains a template, like the rest of this tree.
            target = TemplateCopier.Copy(basis, asTemplate: true);
            target.Name = node.Name;
        }
        else
        {
            // Children of a rect become rects themselves, without any layout attribute. "world"
            // breaks this chain, and it wins even if layout attributes stand on the same line.
            bool isWorld = node.Attributes.Exists(a => a.Name == "world");
            bool isRect = !isWorld && (parent?.RectTransform != null || node.Attributes.Exists(a => RectAttributes.IsOne(a.Name)));
            target = new GameObject(node.Name, isRect, isTemplate: true);
        }
        // Parented before Fill, and with its local values kept, so that the attributes have the
        // last word on where the object sits below its parent.
        if (parent != null)
            target.Transform.SetParent(parent.Transform, keepWorldPosition: false);
        Fill(target, node, isOverride: basis != null);
        return target;
    }

    /// <summary>
    /// With isOverride, the target came from a base template: components and children that it
    /// already has are changed in place, and only missing ones are added.
    /// </summary>
    private void Fill(GameObject target, TemplateNode node, bool isOverride)
    {
        ApplyAttributes(target, node);
        foreach (TemplateComponent written in node.Components)
        {
            // An unknown component is left out together with its fields; the next ones are still
            // attached.
            if (ComponentTypes.Find(written.Type) is not { } type)
            {
                Report(written.Line, $"there is no component \"{written.Type}\"");
                continue;
            }
            // Only the exact class matches, not a subclass. In an override, two entries of the
            // same type therefore both set the first such component, whereas in a new object each
            // entry attaches its own.
            Component component = (isOverride ? target.Components.FirstOrDefault(c => c.GetType() == type) : null)
                ?? target.Attach((Component)Activator.CreateInstance(type)!);
            // Postponed because a field may refer to an object or component further down the file,
            // which does not exist yet.
            fieldWork.Add(() =>
            {
                (current, currentObject) = (component, target);
                foreach (TemplateField field in written.Fields)
                    SetField(component, written.Type, field);
            });
        }
        foreach (TemplateNode child in node.Children)
        {
            // Find returns the first child of that name, so the first passes and each later one is
            // reported. The report does not keep it from being built.
            if (node.Children.Find(c => c.Name == child.Name) != child)
                Report(child.Line, $"there is another \"{child.Name}\" beside it: references would only find the first");
            if (isOverride && target.Find(child.Name) is { } existing)
                Fill(existing, child, isOverride: true);
            else
                Create(child, target);
        }
    }

    private void ApplyAttributes(GameObject target, TemplateNode node)
    {
        // Attributes take effect in written order, and layout gets the first try: "pos" sets the
        // anchored position of a rect, but the local position of other objects. A malformed value
        // costs only its own attribute.
        foreach (TemplateField attribute in node.Attributes)
        {
            try
            {
                if (!RectAttributes.Apply(target, attribute.Name, attribute.Value))
                    ApplyPlain(target, attribute);
            }
            catch (FormatException e) { Report(attribute.Line, $"{attribute.Name}: {e.Message}"); }
        }
    }

    /// <summary>
    /// Converts art units to world units and flips y: (100,50) lies right of and below the parent's
    /// origin. Depth becomes 0, so "z" has to follow "px" on the line.
    /// </summary>
    private static Vector3 PixelPosition(TemplateValue value)
    {
        float[] at = TemplateValues.Floats(value, 2, 2);
        return new Vector3(at[0] / Sprite.UnitsPerWorld, -at[1] / Sprite.UnitsPerWorld, 0);
    }

    private void ApplyPlain(GameObject target, TemplateField attribute)
    {
        TemplateValue value = attribute.Value;
        switch (attribute.Name)
        {
            // Create has already acted on it; the case only keeps it from being reported as
            // unknown.
            case "world": break;
            case "inactive": target.SetActiveQuietly(false); break;
            case "active": target.SetActiveQuietly(bool.Parse(value.Text)); break;
            case "tag": target.Tag = value.Text; break;
            case "layer": target.Layer = int.Parse(value.Text, CultureInfo.InvariantCulture); break;
            case "scale": target.Transform.LocalScale = (Vector3)TemplateValues.Read(typeof(Vector3), value, this)!; break;
            case "angle": target.Transform.LocalAngle = float.Parse(value.Text, CultureInfo.InvariantCulture); break;
            case "rotation": target.Transform.LocalEulerAngles = (Vector3)TemplateValues.Read(typeof(Vector3), value, this)!; break;
            case "pos": target.Transform.LocalPosition = (Vector3)TemplateValues.Read(typeof(Vector3), value, this)!; break;
            // The position in art units (pixels of the 1080 x 1920 screen), from the parent's origin; y points down, as in an image editor.
            case "px": target.Transform.LocalPosition = PixelPosition(value); break;
            case "z":
                target.Transform.LocalPosition =
                    target.Transform.LocalPosition with { Z = float.Parse(value.Text, CultureInfo.InvariantCulture) };
                break;
            default: Report(attribute.Line, $"an object has no \"{attribute.Name}\""); break;
        }
    }

    /// <summary>Sets a field. "a.b=..." sets the field b of the record in the field a.</summary>
    internal void SetField(object target, string typeName, TemplateField written)
    {
        // For "a.b", the first round steps into the record in a, and the second sets b on it.
        // Fields are looked up on the runtime class of each target.
        string[] path = written.Name.Split('.');
        for (int i = 0; i < path.Length; i++)
        {
            if (FieldMap.Of(target.GetType()).Find(path[i]) is not { } field)
            {
                Report(written.Line, $"{typeName} has no field \"{path[i]}\"");
                return;
            }
            if (i < path.Length - 1)
            {
                object? inner = field.GetValue(target) ?? Activator.CreateInstance(field.FieldType);
                // A record that was null has just been created and must be stored in its field, or
                // the value would end up in an object that nothing refers to.
                field.SetValue(target, inner);
                target = inner!;
                continue;
            }
            // If the text can't be converted, SetValue is not reached, and the field keeps the
            // value from its constructor or base template.
            try
            {
                field.SetValue(target, TemplateValues.Read(field.FieldType, written.Value, this));
            }
            catch (Exception e) when (e is FormatException or OverflowException or MissingMethodException)
            {
                Report(written.Line, $"{typeName}.{path[i]}: {e.Message}");
            }
        }
    }

    /// <summary>
    /// Reads a reference. "@" is this object, "@a/b" an object below it, "/a/b" one below the root; ":Type" at the end chooses a component
    /// of the object. "^Type" is the nearest component of this type, on this object or above it. Without a type, that of the field is used.
    /// Anything else is the name of an asset or a template.
    /// </summary>
    internal object? ReadReference(Type type, TemplateValue value)
    {
        string text = value.Text;
        // Without one of these signs the text names something outside this tree, and the type of
        // the field decides where to look for it.
        if (text == "" || text[0] is not ('@' or '^' or '/'))
        {
            if (Assets.IsAssetType(type))
                return Assets.Exists(type, text)
                    ? Assets.Load(type, text)
                    : throw new FormatException($"there is no {type.Name} \"{text}\"");
            if (type == typeof(GameObject))
                return Templates.Load(text) ?? throw new FormatException($"there is no template \"{text}\"");
            if (typeof(Component).IsAssignableFrom(type))
                return Templates.Load(text)?.GetComponent(type)
                    ?? throw new FormatException($"there is no template \"{text}\" with a {type.Name}");
            throw new FormatException($"\"{text}\" is not a {type.Name}");
        }
        return Resolve(type, text);
    }

    private object Resolve(Type type, string text)
    {
        // Valid only while queued field work runs, since that sets currentObject.
        GameObject from = currentObject!;
        if (text[0] == '^')
        {
            // A bare "^" looks for the type of the field itself. The search begins at the object,
            // so its own component is found before one of a parent.
            Type wanted = text.Length > 1 ? TypeNamed(text[1..]) : type;
            for (Transform? t = from.Transform; t != null; t = t.Parent)
                if (t.GameObject.GetComponent(wanted) is { } found)
                    return found;
            throw new FormatException($"there is no {wanted.Name} above");
        }
        int colon = text.IndexOf(':');
        string path = colon < 0 ? text[1..] : text[1..colon];
        GameObject start = text[0] == '/' ? from.Transform.Root.GameObject : from;
        GameObject target = (path == "" ? start : start.Find(path)) ?? throw new FormatException($"there is no object \"{path}\"");
        if (type == typeof(GameObject) && colon < 0)
            return target;
        Type component = colon < 0 ? type : TypeNamed(text[(colon + 1)..]);
        return target.GetComponent(component) ?? throw new FormatException($"\"{text}\" has no {component.Name}");
    }

    /// <summary>Reads the listeners of a signal: "reference.Method" or "reference.Method(argument)", one or a list.</summary>
    internal object ReadSignal(Type type, TemplateValue value)
    {
        // The new signal replaces the one in the field, so listeners written in an override take
        // the place of those from the base template.
        var signal = (SignalBase)Activator.CreateInstance(type)!;
        signal.Owner = current;
        signal.Stored = [.. (value.Items ?? [value]).Select(ReadListener)];
        return signal;
    }

    private TemplateListener ReadListener(TemplateValue value)
    {
        string text = value.Text;
        int open = text.IndexOf('(');
        string call = open < 0 ? text : text[..open];
        int dot = call.LastIndexOf('.');
        if (dot < 0 || text.LastIndexOf(')') < open)
            throw new FormatException($"\"{text}\" should read target.Method or target.Method(argument)");
        string method = call[(dot + 1)..];
        object target = Resolve(typeof(GameObject), call[..dot]);
        // If the reference names an object, its components are tried in order and the first
        // fitting method wins; if it names a component, only that one is tried.
        Component[] candidates = target is GameObject o ? [.. o.Components] : [(Component)target];
        string? written = open < 0 ? null : text[(open + 1)..text.LastIndexOf(')')].Trim('"');
        foreach (Component component in candidates)
        {
            foreach (MethodInfo found in component.GetType()
                .GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.FlattenHierarchy))
            {
                ParameterInfo[] parameters = found.GetParameters();
                // A written argument needs a method with exactly one parameter. Without one,
                // methods with no or one parameter fit, and HasArgument stays false.
                if (found.Name != method || parameters.Length > 1 || written != null && parameters.Length == 0)
                    continue;
                object? argument = written == null
                    ? null
                    : TemplateValues.Read(parameters[0].ParameterType, new TemplateValue(written), this);
                return new TemplateListener { Target = component, Method = found, Argument = argument, HasArgument = written != null };
            }
        }
        throw new FormatException($"\"{text}\": there is no such method");
    }

    /// <summary>
    /// The names used in templates come first; FindBase then adds abstract classes and interfaces,
    /// so that "^Base" can find any class derived from it.
    /// </summary>
    private static Type TypeNamed(string name) =>
        ComponentTypes.Find(name) ?? ComponentTypes.FindBase(name) ?? throw new FormatException($"there is no component \"{name}\"");

    private void Report(int line, string message) => report(new TemplateException(file, line, message));
}
