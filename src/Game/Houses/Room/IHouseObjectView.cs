using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Anything that stands in a house: a piece of decor or somebody.</summary>
public interface IHouseObjectView
{
    long GetInstanceId();

    /// <summary>Whether it takes taps and drags.</summary>
    void SetIsInteractable(bool isInteractable);

    SortingGroup? GetSortingGroup();
}
