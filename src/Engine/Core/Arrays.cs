namespace Lantern;

internal static class Arrays
{
    /// <summary>
    /// Does the same as <c>Array.Resize</c>, which can't be compiled ahead of time for the engine's own structs and would delay the frame
    /// in which it is first called.
    /// </summary>
    internal static void Grow<T>(ref T[] array, int length) where T : struct
    {
        var larger = new T[length];
        Array.Copy(array, larger, array.Length);
        array = larger;
    }
}
