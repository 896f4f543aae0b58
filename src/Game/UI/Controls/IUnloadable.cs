namespace Tolvane;

/// <summary>Something that lets go of what it holds when it is put away, also more than once.</summary>
public interface IUnloadable
{
    void Unload();
}
