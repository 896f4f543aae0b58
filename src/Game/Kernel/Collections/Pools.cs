using System.Diagnostics;

namespace Tolvane;

/// <summary>An object pool for one class. The object returned last is reused first.</summary>
public static class ObjectPool<T> where T : class, new()
{
    private static readonly Stack<T> m_Stack = new();

    public static int countAll { get; private set; }

    public static int countInactive => m_Stack.Count;

    public static int countActive => countAll - countInactive;

    public static T Get()
    {
        if (m_Stack.TryPop(out T? idle))
            return idle;
        countAll++;
        return new T();
    }

    public static void Release(T element)
    {
        if (countAll == 0)
        {
            Lantern.Log.Error("Internal error. Trying to release to null pool.");
            return;
        }
        Debug.Assert(!m_Stack.Contains(element), "This object was returned before; two users would share it.");
        m_Stack.Push(element);
    }
}

/// <summary>Enumerates a list that may grow during the loop: items added meanwhile are visited too. Null items are skipped.</summary>
public struct LiveWalk<T>(List<T> list) where T : class
{
    private int next;

    public T Current { get; private set; } = null!;

    public readonly LiveWalk<T> GetEnumerator() => this;

    public bool MoveNext()
    {
        while (next < list.Count)
        {
            if (list[next++] is not { } entry)
                continue;
            Current = entry;
            return true;
        }
        return false;
    }
}

public static class LiveWalks
{
    public static LiveWalk<T> Live<T>(this List<T> list) where T : class => new(list);
}

/// <summary>A pool of lists, which are empty when taken out.</summary>
public static class ListPool<T>
{
    public static List<T> Get() => ObjectPool<List<T>>.Get();

    public static void Release(List<T>? toRelease)
    {
        if (toRelease == null)
        {
            Lantern.Log.Error("Internal error. Trying to release null list");
            return;
        }
        toRelease.Clear();
        ObjectPool<List<T>>.Release(toRelease);
    }
}
