namespace Lantern;

/// <summary>Drawing layers by name, back to front. The game defines its own layers at the start.</summary>
public static class SortingLayers
{
    private static string[] names = ["Background", "Default", "Foreground", "UI_Back", "UI_Mid", "UI_Front"];

    public static IReadOnlyList<string> Names => names;

    public static void Set(params string[] backToFront) => names = backToFront;

    /// <summary>Returns the layer's index in the drawing order; an unknown name counts as "Default".</summary>
    public static int IndexOf(string name)
    {
        int index = Array.IndexOf(names, name);
        return index >= 0 ? index : Math.Max(0, Array.IndexOf(names, "Default"));
    }
}
