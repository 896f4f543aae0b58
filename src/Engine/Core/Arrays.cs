namespace Lantern;

internal static class Arrays
{
    /// <summary>
    /// What the framework has for this can't be compiled ahead for structs of ours: the first long text of a run would make a frame wait.
    /// </summary>
    internal static void Grow<T>(ref T[] array, int length) where T : struct
    {
        var larger = new T[length];
        Array.Copy(array, larger, array.Length);
        array = larger;
    }
}
