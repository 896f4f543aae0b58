/*
 * Works out by reflection which fields and properties of a class are stored, so that ValueWriter
 * and ValueReader use the same set. Of builds the form at the first request for a type and keeps
 * it in a shared dictionary, guarded by a lock. ValueWriter goes through Members in order, and
 * ValueReader looks up names from the JSON with Find.
 */
using System.Reflection;

namespace Tolvane;

/// <summary>The stored members of a class, found once.</summary>
internal sealed class TypeForm
{
    internal sealed record Member(string Name, Type Type, Func<object, object?> Get, Action<object, object?> Set);

    private static readonly Dictionary<Type, TypeForm> known = [];

    private readonly Dictionary<string, Member> byName = [];

    internal readonly Member[] Members;

    private TypeForm(Type type)
    {
        var members = new List<Member>();
        // Goes from the class up through its bases, since reflection doesn't list a base's private
        // members for a derived class. The first member with a name wins, so one that hides or
        // overrides a base's member is stored once.
        for (Type? t = type; t != null && t != typeof(object) && t != typeof(ValueType); t = t.BaseType)
        {
            var own = new List<Member>();
            foreach (MemberInfo member in t.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (Read(member) is { } stored && byName.TryAdd(stored.Name, stored))
                    own.Add(stored);
            // Puts the bases first: for C : B : A, the order is the members of A, then B, then C.
            members.InsertRange(0, own);
        }
        Members = [.. members];
    }

    internal static TypeForm Of(Type type)
    {
        lock (known)
        {
            if (!known.TryGetValue(type, out TypeForm? form))
                known[type] = form = new TypeForm(type);
            return form;
        }
    }

    internal Member? Find(string name) => byName.GetValueOrDefault(name);

    private static Member? Read(MemberInfo member)
    {
        // NotStored wins, even over Stored on the same member.
        if (member.IsDefined(typeof(NotStoredAttribute)))
            return null;
        bool isMarked = member.IsDefined(typeof(StoredAttribute));
        switch (member)
        {
            case FieldInfo field when (field.IsPublic && !field.IsInitOnly || isMarked) && !typeof(Delegate).IsAssignableFrom(field.FieldType):
                return new Member(field.Name, field.FieldType, field.GetValue!, field.SetValue);
            // A public getter is enough, because CanWrite is also true for a private setter. A
            // property without a setter isn't stored, even if marked.
            case PropertyInfo { CanRead: true, CanWrite: true } property
                when (property.GetMethod!.IsPublic || isMarked) && property.GetIndexParameters().Length == 0 && !typeof(Delegate).IsAssignableFrom(property.PropertyType):
                return new Member(property.Name, property.PropertyType, property.GetValue!, property.SetValue);
            default:
                return null;
        }
    }
}
