// Scenes, clock and assets of the engine are static, so tests can't run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Merrowdale.Tests;

internal static class Beginning
{
    /// <summary>Loads the content and the rules before any test runs, as the game does at its start.</summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void OpenContent()
    {
        Tolvane.GameContent.Open(Tolvane.GameContent.FindFolder());
        Tolvane.LogicModule.RehearsalPath = Path.Combine(AppContext.BaseDirectory, "Rehearsal.dll");
        Tolvane.LogicModule.Use(System.Reflection.Assembly.Load("LogicProject"));
        System.Runtime.CompilerServices.RuntimeHelpers.RunClassConstructor(typeof(Tolvane.Merrowdale.Model.GardenPlaces).TypeHandle);
    }
}
