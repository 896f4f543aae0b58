/*
 * Duplicates a tree of game objects, both for templates based on others and for live instances.
 * CopyObjects first builds all objects and components and notes in twins which copy belongs to
 * which original. CopyFields then fills the components, and CopyValue uses twins to turn
 * references within the tree towards the copy. A reference without an entry there leads out of the
 * tree and is kept.
 */
using System.Collections;
using System.Reflection;

namespace Lantern;

/// <summary>
/// Copies a tree: objects, components and their configured fields. References inside the tree point into the copy, assets
/// and other templates stay shared, lists and plain records are copied.
/// </summary>
internal static class TemplateCopier
{
    internal static GameObject Copy(GameObject original, bool asTemplate = false)
    {
        var twins = new Dictionary<EngineObject, EngineObject>();
        GameObject copy = CopyObjects(original, asTemplate, twins, isRoot: true);
        // Runs after CopyObjects because a field may refer to any object of the tree, and its twin
        // must be known by then. Transforms are skipped: CopyObjects has already set their values.
        foreach ((EngineObject from, EngineObject to) in twins)
            if (from is Component and not Transform)
                CopyFields(from, to, twins);
        return copy;
    }

    private static GameObject CopyObjects(GameObject from, bool asTemplate, Dictionary<EngineObject, EngineObject> twins, bool isRoot)
    {
        // The copy is built as a template, so that no callback runs before the whole tree is complete.
        var to = new GameObject(from.Name, from.RectTransform != null, isTemplate: true) { Tag = from.Tag, Layer = from.Layer };
        to.SetActiveQuietly(from.ActiveSelf);
        // Fields may refer to the object or to its transform, so both need an entry.
        twins[from] = to;
        twins[from.Transform] = to.Transform;
        to.Transform.LocalRotation = from.Transform.LocalRotation;
        to.Transform.LocalScale = from.Transform.LocalScale;
        if (from.RectTransform is { } rect)
        {
            // Set covers the two layout axes only, so depth is carried over separately.
            to.RectTransform!.Set(rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.AnchoredPosition, rect.SizeDelta);
            to.Transform.LocalPosition = to.Transform.LocalPosition with { Z = from.Transform.LocalPosition.Z };
        }
        else
        {
            to.Transform.LocalPosition = from.Transform.LocalPosition;
        }
        // The new object already has its transform. Other components are created through their
        // parameterless constructor, and destroyed ones are left out.
        foreach (Component component in from.Components)
            if (component is not Transform && !component.IsDestroyed)
                twins[component] = to.Attach((Component)Activator.CreateInstance(component.GetType())!);
        foreach (Transform child in from.Transform.Children)
            CopyObjects(child.GameObject, asTemplate: true, twins, isRoot: false).Transform.SetParent(to.Transform,
                keepWorldPosition: false);
        // Children are copied with isRoot false, so this happens once, after all descendants have
        // been attached.
        if (isRoot && !asTemplate)
            BringToLife(to);
        return to;
    }

    private static void BringToLife(GameObject root)
    {
        // The scene adopts the tree while its objects still count as templates; only then is the
        // mark removed, parents before children.
        Scenes.Adopt(root);
        Unmark(root);

        static void Unmark(GameObject target)
        {
            target.IsTemplate = false;
            foreach (Transform child in target.Transform.Children)
                Unmark(child.GameObject);
        }
    }

    /// <summary>
    /// Serves components as well as plain records. Fields that FieldMap leaves out keep what the
    /// constructor of the copy gave them.
    /// </summary>
    private static void CopyFields(object from, object to, Dictionary<EngineObject, EngineObject> twins)
    {
        foreach (FieldInfo field in FieldMap.Of(from.GetType()).Fields)
        {
            object? value = field.GetValue(from);
            // A signal is not replaced: the copy's own one receives the listeners, and is created
            // only if the field is null.
            if (value is SignalBase signal)
                CopyListeners(signal, (SignalBase?)field.GetValue(to) ?? NewSignal(field, to), to, twins);
            else
                field.SetValue(to, CopyValue(value, twins));
        }
    }

    private static SignalBase NewSignal(FieldInfo field, object owner)
    {
        var signal = (SignalBase)Activator.CreateInstance(field.FieldType)!;
        field.SetValue(owner, signal);
        return signal;
    }

    private static void CopyListeners(SignalBase from, SignalBase to, object owner, Dictionary<EngineObject, EngineObject> twins)
    {
        // Null if the signal sits in a plain record instead of a component.
        to.Owner = owner as Component;
        if (from.Stored.Length == 0)
            return;
        // A listener on a component of the tree is moved to its twin; one on a component outside
        // still calls the same target.
        to.Stored = [.. from.Stored.Select(l => new TemplateListener
        {
            Target = (Component)twins.GetValueOrDefault(l.Target, l.Target),
            Method = l.Method,
            Argument = CopyValue(l.Argument, twins),
            HasArgument = l.HasArgument,
        })];
    }

    private static object? CopyValue(object? value, Dictionary<EngineObject, EngineObject> twins)
    {
        // Arrays and generic lists are new, but their items pass through here as well, so a list
        // of components from the tree becomes a list of their twins.
        switch (value)
        {
            case null or string or Delegate or Type:
                return value;
            case EngineObject reference:
                return twins.GetValueOrDefault(reference, reference);
            case Array array:
                var items = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                for (int i = 0; i < array.Length; i++)
                    items.SetValue(CopyValue(array.GetValue(i), twins), i);
                return items;
            case IList list when value.GetType().IsGenericType:
                var copy = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (object? item in list)
                    copy.Add(CopyValue(item, twins));
                return copy;
        }
        Type type = value.GetType();
        // Returning such a value is enough, as it shares nothing. A struct with a reference in it
        // goes on to be copied field by field.
        if (type.IsPrimitive || type.IsEnum || type.IsValueType && !HoldsReferences(type))
            return value;
        // Without a public parameterless constructor no second instance can be made, so original
        // and copy share this one.
        if (!type.IsValueType && type.GetConstructor(Type.EmptyTypes) == null)
            return value;
        object record = Activator.CreateInstance(type)!;
        CopyFields(value, record, twins);
        return record;
    }

    /// <summary>
    /// False for a struct of plain numbers such as Vector2, true for one with a string or an array
    /// among its fields.
    /// </summary>
    private static bool HoldsReferences(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Any(f => !f.FieldType.IsValueType);
}
