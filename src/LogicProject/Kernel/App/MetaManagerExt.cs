using System.Runtime.CompilerServices;

namespace Tolvane;

/// <summary>Rules that run as soon as the module has been loaded, before the player is signed in.</summary>
public static class MetaManagerExt
{
    /// <summary>
    /// Reads all tables in a background thread while the player is being signed in, so that the garden's first frame doesn't have to.
    /// </summary>
    public static void OnHotfixLoaderInitialized(MetaManager root) => Task.Run(static () =>
    {
        foreach (Type table in typeof(MetaManagerExt).Assembly.GetTypes())
            if (table.Namespace == typeof(Merrowdale.Balance.Rules).Namespace)
                RuntimeHelpers.RunClassConstructor(table.TypeHandle);
    });
}
