using System.Runtime.CompilerServices;

namespace Tolvane;

/// <summary>Called when the module has been loaded, before the player is signed in.</summary>
public static class MetaManagerExt
{
    /// <summary>
    /// Reads the tables in the background while the player is being signed in, so that the first frame of the garden needn't.
    /// </summary>
    public static void OnHotfixLoaderInitialized(MetaManager root) => Task.Run(static () =>
    {
        foreach (Type table in typeof(MetaManagerExt).Assembly.GetTypes())
            if (table.Namespace == typeof(Merrowdale.Balance.Rules).Namespace)
                RuntimeHelpers.RunClassConstructor(table.TypeHandle);
    });
}
