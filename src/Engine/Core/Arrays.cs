namespace Lantern;

internal static class Arrays
{
    /// <summary>
    /// Does what <c>Array.Resize</c> does. That can't be compiled ahead for structs of ours, and compiling it at the first long text would
    /// delay a frame.
    /// </summary>
    internal static void Grow<T>(ref T[] array, int length) where T : struct
    {
        var larger = new T[length];
        Array.Copy(array, larger, array.Length);
        array = larger;
    }
}
