using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Util;

public static class CommonUtil
{
    private static Material? _DefaultSpriteMaterial;

    /// <summary>Returns the shared default material, which draws sprites unchanged.</summary>
    public static Material DefaultSpriteMaterial() => _DefaultSpriteMaterial ??= new Material("Sprites/Default");

    /// <summary>Returns the text of a term in the player's language; the term itself if it has no text.</summary>
    public static string LString(string term) => TermTable.Find(term) is { Length: > 0 } text ? text : term;

    /// <summary>
    /// Logs an exception and its inner exceptions: their messages and stack traces as warnings, the outermost message as an error.
    /// </summary>
    public static void TraceLogError(string? functionName, Exception? error)
    {
        if (error == null)
            return;
        for (Exception? inner = error; inner != null; inner = inner.InnerException)
        {
            TolDebug.LogWarning("Error: " + inner.Message);
            TolDebug.LogWarning("StackTrace: " + inner.StackTrace);
        }
        TolDebug.LogError(functionName ?? "", error.Message);
    }

    /// <summary>Returns the names from the root object down to this one, for log messages.</summary>
    public static string? GetHierarchyString(GameObject? in_gameObject) => in_gameObject?.Transform.Parent is { } parent
        ? $"{GetHierarchyString(parent.GameObject)} -> {in_gameObject.Name}"
        : in_gameObject?.Name;

    // Callbacks without side effects, for parameters that require a callback.

    public static void EmptyCallback() { }

    public static bool TrueCallback() => true;

    public static bool FalseCallback() => false;

    public static bool IsNullable(Type type) => !type.IsValueType || Nullable.GetUnderlyingType(type) != null;

    /// <summary>Whether a class is derived from another one, or both are the same.</summary>
    public static bool IsSubClass(Type super, Type classToCheck) => classToCheck == super || classToCheck.IsSubclassOf(super);

    /// <summary>Returns all loaded classes that implement an interface, including abstract ones.</summary>
    public static List<Type>? GetClassesWithInterface(Type interfaceType)
    {
        if (!interfaceType.IsInterface)
        {
            Log.Error("Invalid interface: " + interfaceType.Name);
            return null;
        }
        IEnumerable<Type> all = AppDomain.CurrentDomain.GetAssemblies().SelectMany(static a => a.GetTypes());
        return [.. all.Where(t => !t.IsInterface && t.IsAssignableTo(interfaceType))];
    }

    /// <summary>Loads a shipped asset and passes it to the callback in the next frame; null if there is none.</summary>
    public static IEnumerator LoadResourceAsync<T>(string resourcePath, Action<T?> doneCallback) where T : EngineObject
    {
        yield return null;
        doneCallback(Assets.Exists(typeof(T), resourcePath) ? Assets.Load<T>(resourcePath) : null);
    }

    // Whether the left mouse button was pressed or released in this frame, anywhere in the window. For animations that a click skips.

    public static bool IsSkipOnButtonDown() => HasHappened(InputKind.Down);

    public static bool IsSkipOnButtonUp() => HasHappened(InputKind.Up);

    public static void DestroyChildren(Transform transform)
    {
        foreach (Transform child in transform.Children)
            GameObject.Destroy(child.GameObject);
    }

    /// <summary>
    /// Makes an object follow another one instead of its previous target. With isMultiFollow, the previous <see cref="FollowObject"/> is
    /// kept and a further one added.
    /// </summary>
    public static FollowObject SetFollowObject(
        GameObject sourceObject, Transform targetTransform, bool maintainOffset, bool isMultiFollow = false, Camera? targetCamera = null)
    {
        FollowObject follow = isMultiFollow ? sourceObject.AddComponent<FollowObject>() : sourceObject.GetOrAddComponent<FollowObject>();
        (follow.Enabled, follow.maintainOffset) = (true, maintainOffset);
        follow.SetTarget(targetTransform, targetCamera);
        return follow;
    }

    public static bool RemoveFollow(GameObject obj)
    {
        FollowObject? follow = obj.GetComponent<FollowObject>();
        follow?.Enabled = false;
        return follow != null;
    }

    /// <summary>Rotates an object the shortest way, until a local direction points along a world direction.</summary>
    public static void MatchRotation(Transform transform, Vector3 localVecToMatch, Vector3 targetWorldVec)
    {
        Vector3 from = Vector3.Normalize(Vector3.Transform(localVecToMatch, transform.Rotation)), to = Vector3.Normalize(targetWorldVec);
        float cosine = Vector3.Dot(from, to);
        // For opposite directions, the cross product is zero and gives no axis: use any axis perpendicular to them.
        Quaternion turn = cosine < -0.99999f
            ? Quaternion.CreateFromAxisAngle(
                Vector3.Normalize(Vector3.Cross(from, MathF.Abs(from.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY)), MathF.PI)
            : Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1 + cosine));
        transform.Rotation = turn * transform.Rotation;
    }

    public static void DestroyObjectWithDelay(GameObject gameObject, float delay) => GameObject.Destroy(gameObject, Math.Max(0, delay));

    /// <summary>Destroys an object when the target object is destroyed; at once if the target doesn't exist.</summary>
    public static DestroyObject? DestroyObjectWithTarget(GameObject toDestroy, GameObject? targetObject)
    {
        if (!targetObject.IsAlive())
        {
            GameObject.Destroy(toDestroy);
            return null;
        }
        DestroyObject bound = targetObject.AddComponent<DestroyObject>();
        bound.objectToDestroy = toDestroy;
        return bound;
    }

    /// <summary>
    /// Removes the event's listeners that were written in a template, not added by code, and whose target is a T. Returns these targets.
    /// Lazy: each listener is removed only when the caller's iteration reaches it.
    /// </summary>
    public static IEnumerable<T> DisableCallbacksOfTargetType<T>(SignalBase? evt) where T : class =>
        evt?.Silence(static target => target is T).Cast<T>() ?? [];

    /// <summary>
    /// Removes the event's listeners that were written in a template, not added by code, and whose target has one of these types.
    /// </summary>
    public static void DisableCallbacksOfTargetTypes(SignalBase? evt, List<Type> types) =>
        evt?.Silence(target => types.Exists(type => IsSubClass(type, target.GetType()))).Count();

    private static bool HasHappened(InputKind kind)
    {
        foreach (InputEvent e in InputState.Events)
            if (e.Kind == kind && e.Button == 0)
                return true;
        return false;
    }
}
