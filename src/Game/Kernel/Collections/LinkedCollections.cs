using System.Collections;

namespace Tolvane.Collections;

/// <summary>Base class of the linked queue and stack. The front of the list is the head of the queue and the top of the stack.</summary>
public abstract class LinkedCollection<T> : IReadOnlyCollection<T>, ICollection
{
    protected readonly LinkedList<T> list;

    protected LinkedCollection() => list = new LinkedList<T>();

    protected LinkedCollection(IEnumerable<T> items) => list = new LinkedList<T>(items);

    public int Count => list.Count;

    public void Clear() => list.Clear();

    public bool Remove(T item) => list.Remove(item);

    public bool Contains(T item) => list.Contains(item);

    public void CopyTo(Array array, int index) => ((ICollection)list).CopyTo(array, index);

    /// <summary>Not supported: these collections are used by one thread only.</summary>
    public bool IsSynchronized => throw new NotImplementedException();

    /// <inheritdoc cref="IsSynchronized"/>
    public object SyncRoot => throw new NotImplementedException();

    public LinkedList<T>.Enumerator GetEnumerator() => list.GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    protected T TakeFirst()
    {
        T item = list.First!.Value;
        list.RemoveFirst();
        return item;
    }
}

public class ListQueue<T> : LinkedCollection<T>
{
    public ListQueue() { }

    public ListQueue(IEnumerable<T> items) : base(items) { }

    public void Enqueue(T item) => list.AddLast(item);

    /// <summary>Puts an item at the head, to be taken next.</summary>
    public void InsertFirst(T item) => list.AddFirst(item);

    public T Dequeue() => TakeFirst();

    public T Peek() => list.First!.Value;

    public void RemoveFirst() => list.RemoveFirst();
}

/// <summary>A stack whose items can also be moved, or removed from the middle. Enumerates from the top down.</summary>
public class ListStack<T> : LinkedCollection<T>
{
    public ListStack() { }

    public ListStack(IEnumerable<T> items) : base(items) { }

    public void Push(T item) => list.AddFirst(item);

    public T Pop() => TakeFirst();

    public T? Peek() => list.First == null ? default : list.First.Value;

    public void MoveToTop(T item)
    {
        if (!IsOnTop(item) && list.Remove(item))
            list.AddFirst(item);
    }

    /// <summary>If the item is on top, moves it down by one place (not to the bottom); otherwise does nothing.</summary>
    public void MoveToBack(T item)
    {
        if (list.Count < 2 || !IsOnTop(item))
            return;
        list.RemoveFirst();
        list.AddAfter(list.First!, item);
    }

    private bool IsOnTop(T item) => list.First != null && EqualityComparer<T>.Default.Equals(list.First.Value, item);
}
