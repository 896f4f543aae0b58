/*
 * Keeps a list of named objects that other code can search, either on a component or through the
 * static methods, which start from a game object. Lookups return null if the object, its
 * ObjectData, the name or the requested component is missing. Changes go through FindLast, which
 * also tidies the list.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Stores references to other objects by name.</summary>
public class ObjectData : Component
{
    public class Entry
    {
        public string name = "";
        public GameObject? data;

        public Entry() { }

        public Entry(string name, GameObject data) => (this.name, this.data) = (name, data);
    }

    public List<Entry> objectData = [];

    public static GameObject? GetObjectData(GameObject? go, string dataName) => go?.GetComponent<ObjectData>()?.GetData(dataName);

    public static T? GetObjectData<T>(GameObject? go, string dataName) where T : class => GetObjectData(go, dataName)?.GetComponent<T>();

    public GameObject? GetData(string name) => objectData.Find(e => e.name == name)?.data;

    public T? GetData<T>(string name) where T : class => GetData(name)?.GetComponent<T>();

    /// <summary>Adds an object. If the name exists already, its object is replaced only if <paramref name="force"/> is set.</summary>
    public bool AddData(string name, GameObject data, bool force)
    {
        // Adding a known name without force returns false and keeps the old object; with force it
        // returns true, and the entry keeps its place in the list.
        if (FindLast(name) is { } known)
        {
            if (force)
                known.data = data;
            return force;
        }
        objectData.Add(new Entry(name, data));
        return true;
    }

    public bool RemoveData(string name) => FindLast(name) is { } known && objectData.Remove(known);

    private Entry? FindLast(string name)
    {
        // Empty entries must go first, since the search below reads the name of each entry that it
        // tests.
        objectData.RemoveAll(static e => e == null);
        return objectData.FindLast(e => e.name == name);
    }
}
