namespace Tolvane;

/// <summary>An object that releases what it holds when it is no longer used. Unload may be called more than once.</summary>
public interface IUnloadable
{
    void Unload();
}
