using System.Reflection;

namespace Tolvane.Merrowdale.Model;

public static class StoreManagerExt
{
    /// <summary>Copies all fields that are stored in a save. The others keep their values.</summary>
    public static void Copy(StoreManager store, StoreManager copyFrom)
    {
        StoreManager copy = SerializerUtil.Deserialize<StoreManager>(SerializerUtil.Serialize(copyFrom))!;
        foreach (FieldInfo field in typeof(StoreManager).GetFields())
            if (!field.IsDefined(typeof(NotStoredAttribute)))
                field.SetValue(store, field.GetValue(copy));
    }
}
