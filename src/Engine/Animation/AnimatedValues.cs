/*
 * Finds the component behind a property name once and returns a closure that only writes the
 * value. Bind tries the built-in names of transforms and groups first, then those of a Drawable,
 * and finally "Component.field", for which Setter compiles a delegate. Animator binds a state's
 * tracks when it first writes that state, then calls the delegates in each frame. A name that fits
 * nothing raises a FormatException, which Animator logs before it goes on without the track.
 */
using System.Linq.Expressions;
using System.Numerics;
using System.Reflection;

namespace Lantern;

/// <summary>Turns the name of an animated property into a delegate that sets it, so that the name isn't looked up in each frame.</summary>
internal static class AnimatedValues
{
    /// <summary>
    /// Compiled setters by concrete component class and member name. They take the component as an
    /// argument, so all instances of a class share one.
    /// </summary>
    private static readonly Dictionary<(Type, string), Action<Component, float>> fields = [];

    /// <summary>Whether a property jumps from the value of one key to that of the next, since values between them make no sense.</summary>
    internal static bool IsStepped(string property) => property is "active" or "sprite";

    internal static Action<float> Bind(GameObject target, string property, Sprite[] sprites)
    {
        Transform t = target.Transform;
        RectTransform? rect = target.RectTransform;
        switch (property)
        {
            // Each write reads the present vector and replaces one part, so that tracks for pos.x
            // and pos.y don't undo each other.
            case "pos.x":
                return rect != null
                    ? v => rect.AnchoredPosition = rect.AnchoredPosition with { X = v }
                    : v => t.LocalPosition = t.LocalPosition with { X = v };
            case "pos.y":
                return rect != null
                    ? v => rect.AnchoredPosition = rect.AnchoredPosition with { Y = v }
                    : v => t.LocalPosition = t.LocalPosition with { Y = v };
            case "pos.z": return v => t.LocalPosition = t.LocalPosition with { Z = v };
            case "size.x" when rect != null: return v => rect.SizeDelta = rect.SizeDelta with { X = v };
            case "size.y" when rect != null: return v => rect.SizeDelta = rect.SizeDelta with { Y = v };
            case "angle": return v => t.LocalAngle = v;
            case "scale": return v => t.LocalScale = new Vector3(v);
            case "scale.x": return v => t.LocalScale = t.LocalScale with { X = v };
            case "scale.y": return v => t.LocalScale = t.LocalScale with { Y = v };
            case "active": return v => target.SetActive(v > 0.5f);
            // A CanvasGroup takes precedence; without one, "alpha" falls through to the Drawable's
            // colour below.
            case "alpha" when target.GetComponent<CanvasGroup>() is { } group: return v => group.Alpha = v;
        }
        if (target.GetComponent<Drawable>() is { } drawable)
        {
            switch (property)
            {
                case "alpha": return v => drawable.Color = drawable.Color with { A = v };
                case "color.r": return v => drawable.Color = drawable.Color with { R = v };
                case "color.g": return v => drawable.Color = drawable.Color with { G = v };
                case "color.b": return v => drawable.Color = drawable.Color with { B = v };
                // The value is an index into the track's sprites: "0:ui/a 0.5:ui/b" is parsed into
                // keys with the values 0 and 1, so from 0.5 s on sprites[1] is shown. This needs
                // stepped values, see IsStepped.
                case "sprite" when drawable is Image image: return v => image.Sprite = sprites[(int)v];
                case "sprite" when drawable is SpriteRenderer renderer: return v => renderer.Sprite = sprites[(int)v];
            }
        }
        return property.Split('.') is [var type, var field] && Component(target, type) is { } component
            && Setter(component.GetType(), field) is { } set
            ? v => set(component, v)
            : throw new FormatException($"{target.Path} has no \"{property}\" to animate");
    }

    /// <summary>
    /// Compares the class's own name, without namespace or base classes; the first match wins.
    /// </summary>
    private static Component? Component(GameObject target, string type) => target.Components.FirstOrDefault(c => c.GetType().Name == type);

    /// <summary>
    /// Returns a delegate that sets a component's number or bool, which is a public property or a field that templates can set; null if the
    /// class has no such member.
    /// </summary>
    private static Action<Component, float>? Setter(Type type, string name)
    {
        if (fields.TryGetValue((type, name), out Action<Component, float>? known))
            return known;
        MemberInfo? member = type.GetProperty(name, BindingFlags.Instance | BindingFlags.Public) is { CanWrite: true } property
            ? property
            : FieldMap.Of(type).Find(name);
        if (member == null)
            return null;
        ParameterExpression component = Expression.Parameter(typeof(Component)), value = Expression.Parameter(typeof(float));
        // The delegate receives a plain Component, so it must be cast to the class that declares
        // the member, which may be a base class of the component's.
        MemberExpression place = Expression.MakeMemberAccess(Expression.Convert(component, member.DeclaringType!), member);
        // A bool is true above 0.5. Other types are converted as by a cast, so an int loses its
        // fraction: 2.9 becomes 2.
        Expression written = place.Type == typeof(bool)
            ? Expression.GreaterThan(value, Expression.Constant(0.5f))
            : Expression.Convert(value, place.Type);
        return fields[(type, name)] = Expression.Lambda<Action<Component, float>>(Expression.Assign(place, written), component, value)
            .Compile();
    }
}
