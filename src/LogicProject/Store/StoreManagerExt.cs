using System.Reflection;

namespace Tolvane.Merrowdale.Model;

public static class StoreManagerExt
{
    /// <summary>All that a save holds of the other one, as a copy; what holds for this run of the game alone stays.</summary>
    public static void Copy(StoreManager store, StoreManager copyFrom)
    {
        StoreManager copy = SerializerUtil.Deserialize<StoreManager>(SerializerUtil.Serialize(copyFrom))!;
        foreach (FieldInfo field in typeof(StoreManager).GetFields())
            if (!field.IsDefined(typeof(NotStoredAttribute)))
                field.SetValue(store, field.GetValue(copy));
    }
}
