// The engine's scenes, clock and assets are one set for the whole process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Merrowdale.Tests;

internal static class Beginning
{
    /// <summary>As in the game, the content is there before anything asks for it, whichever test comes first.</summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void OpenContent()
    {
        Tolvane.GameContent.Open(Tolvane.GameContent.FindFolder());
        Tolvane.LogicModule.Rehearsal = Path.Combine(AppContext.BaseDirectory, "Rehearsal.dll");
        Tolvane.LogicModule.Use(System.Reflection.Assembly.Load("LogicProject"));
        System.Runtime.CompilerServices.RuntimeHelpers.RunClassConstructor(typeof(Tolvane.Merrowdale.Model.GardenPlaces).TypeHandle);
    }
}
