using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Util;

public static class CommonUtil
{
    private static Material? _DefaultSpriteMaterial;

    /// <summary>One for all, which draws pictures as they are.</summary>
    public static Material DefaultSpriteMaterial() => _DefaultSpriteMaterial ??= new Material("Sprites/Default");

    /// <summary>The text of a term in the player's language; the term itself when the table lacks it.</summary>
    public static string LString(string term) => TermTable.Find(term) is { Length: > 0 } text ? text : term;

    /// <summary>Logs an error with all errors behind it; only the outermost message counts as an error of its own.</summary>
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

    /// <summary>The way down to an object, for messages.</summary>
    public static string? GetHierarchyString(GameObject? in_gameObject) => in_gameObject?.Transform.Parent is { } parent
        ? $"{GetHierarchyString(parent.GameObject)} -> {in_gameObject.Name}"
        : in_gameObject?.Name;

    // For whoever has to hand over a callback.

    public static void EmptyCallback() { }

    public static bool TrueCallback() => true;

    public static bool FalseCallback() => false;

    public static bool IsNullable(Type type) => !type.IsValueType || Nullable.GetUnderlyingType(type) != null;

    /// <summary>Also for a class and itself.</summary>
    public static bool IsSubClass(Type super, Type classToCheck) => classToCheck == super || classToCheck.IsSubclassOf(super);

    /// <summary>All classes with an interface in whatever is loaded, also those that others only derive from.</summary>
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

    /// <summary>Hands over something that came with the game, or nothing, in one of the next frames.</summary>
    public static IEnumerator LoadResourceAsync<T>(string resourcePath, Action<T?> doneCallback) where T : EngineObject
    {
        yield return null;
        doneCallback(Assets.Exists(typeof(T), resourcePath) ? Assets.Load<T>(resourcePath) : null);
    }

    // For what a tap anywhere shortens.

    public static bool IsSkipOnButtonDown() => HasHappened(InputKind.Down);

    public static bool IsSkipOnButtonUp() => HasHappened(InputKind.Up);

    public static void DestroyChildren(Transform transform)
    {
        foreach (Transform child in transform.Children)
            GameObject.Destroy(child.GameObject);
    }

    /// <summary>Lets an object follow another one from now on, beside what it follows already if that is asked for.</summary>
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

    /// <summary>Turns something the shortest way, until one of its own directions points along one of the world's.</summary>
    public static void MatchRotation(Transform transform, Vector3 localVecToMatch, Vector3 targetWorldVec)
    {
        Vector3 from = Vector3.Normalize(Vector3.Transform(localVecToMatch, transform.Rotation)), to = Vector3.Normalize(targetWorldVec);
        float cosine = Vector3.Dot(from, to);
        // Opposite directions have no axis between them: any one across will do.
        Quaternion turn = cosine < -0.99999f
            ? Quaternion.CreateFromAxisAngle(
                Vector3.Normalize(Vector3.Cross(from, MathF.Abs(from.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY)), MathF.PI)
            : Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1 + cosine));
        transform.Rotation = turn * transform.Rotation;
    }

    public static void DestroyObjectWithDelay(GameObject gameObject, float delay) => GameObject.Destroy(gameObject, Math.Max(0, delay));

    /// <summary>Lets an object go together with another one; at once when there is no other.</summary>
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
    /// Switches off what a template lets an event call on things of one kind: one call with each step of the answer, which says whose.
    /// </summary>
    public static IEnumerable<T> DisableCallbacksOfTargetType<T>(SignalBase? evt) where T : class =>
        evt?.Silence(static target => target is T).Cast<T>() ?? [];

    /// <summary>The same for several kinds, at once.</summary>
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
