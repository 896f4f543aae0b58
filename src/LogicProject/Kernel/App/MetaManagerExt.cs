using System.Runtime.CompilerServices;

namespace Tolvane;

/// <summary>The rules have just been loaded; nobody is signed in yet.</summary>
public static class MetaManagerExt
{
    /// <summary>Reads the tables while the player is being signed in, so that the first frame of the garden need not.</summary>
    public static void OnHotfixLoaderInitialized(MetaManager root) => Task.Run(static () =>
    {
        foreach (Type table in typeof(MetaManagerExt).Assembly.GetTypes())
            if (table.Namespace == typeof(Merrowdale.Balance.Rules).Namespace)
                RuntimeHelpers.RunClassConstructor(table.TypeHandle);
    });
}
