namespace Lantern;

internal static class Arrays
{
    /// <summary>
    /// Resizes an array like <c>Array.Resize</c>, which can't be compiled ahead of time for the engine's own structs: compiling it at the
    /// first long text would delay a frame.
    /// </summary>
    internal static void Grow<T>(ref T[] array, int length) where T : struct
    {
        var larger = new T[length];
        Array.Copy(array, larger, array.Length);
        array = larger;
    }
}
