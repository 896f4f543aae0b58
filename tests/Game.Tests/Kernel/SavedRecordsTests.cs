/*
 * Walks the type graph that starts at PlayerData by reflection and round-trips one default
 * instance of each concrete type it can construct. The local function Visit recurses through array
 * elements, generic arguments, subclasses, stored fields and writable properties. `seen` ends
 * cycles, and `faults` collects the failures so that one run reports them together after the walk.
 */
using System.Reflection;
using Tolvane;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Kernel;

/// <summary>Every class that a save can contain must be serializable, or players would lose their save.</summary>
public class SavedRecordsTests
{
    [Fact]
    public void Every_class_that_a_save_can_hold_can_be_written_and_read()
    {
        var faults = new List<string>();
        var seen = new HashSet<Type>();
        Visit(typeof(PlayerData));
        Assert.Empty(faults);
        // Without this, a walk that stopped too early would also leave `faults` empty and pass.
        Assert.True(seen.Count > 50, $"only {seen.Count} classes were reached");

        void Visit(Type type)
        {
            type = Nullable.GetUnderlyingType(type) ?? type;
            if (type.IsDefined(typeof(NotStoredAttribute)))
                return;
            if (type.IsArray)
                Visit(type.GetElementType()!);
            foreach (Type argument in type.GetGenericArguments())
                Visit(argument);
            // `seen.Add` is evaluated last, so just the model's own types are counted, and a type
            // met a second time ends the recursion.
            if (type.Assembly != typeof(PlayerData).Assembly || type.IsEnum || !seen.Add(type))
                return;
            foreach (Type subclass in type.Assembly.GetTypes().Where(t => t.IsSubclassOf(type) && !t.ContainsGenericParameters))
                Visit(subclass);
            const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
            foreach (FieldInfo field in type.GetFields(All)
                .Where(f => f.IsPublic && !f.IsDefined(typeof(NotStoredAttribute)) || f.IsDefined(typeof(StoredAttribute))))
                Visit(field.FieldType);
            foreach (PropertyInfo property in type.GetProperties(All)
                .Where(p => p.GetMethod is { IsPublic: true } && p.CanWrite && !p.IsDefined(typeof(NotStoredAttribute))))
                Visit(property.PropertyType);
            // Such a type can't be created here, but its members have already been visited above.
            if (type.IsAbstract || !type.IsValueType && type.GetConstructor([]) == null)
                return;
            try
            {
                string json = SerializerUtil.Serialize(type, Activator.CreateInstance(type));
                Assert.Equal(json, SerializerUtil.Serialize(type, SerializerUtil.Deserialize(type, json)));
            }
            catch (Exception e)
            {
                faults.Add($"{type.Name}: {e.Message}");
            }
        }
    }
}
