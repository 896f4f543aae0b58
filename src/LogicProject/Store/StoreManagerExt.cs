using System.Reflection;

namespace Tolvane.Merrowdale.Model;

public static class StoreManagerExt
{
    /// <summary>Copies everything that is stored in a save. Fields that are not stored keep their values.</summary>
    public static void Copy(StoreManager store, StoreManager copyFrom)
    {
        StoreManager copy = SerializerUtil.Deserialize<StoreManager>(SerializerUtil.Serialize(copyFrom))!;
        foreach (FieldInfo field in typeof(StoreManager).GetFields())
            if (!field.IsDefined(typeof(NotStoredAttribute)))
                field.SetValue(store, field.GetValue(copy));
    }
}
