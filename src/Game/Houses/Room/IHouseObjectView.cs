using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of anything that stands in a house: a piece of decor, a bear or a pet.</summary>
public interface IHouseObjectView
{
    long GetInstanceId();

    /// <summary>Whether it takes taps and drags.</summary>
    void SetIsInteractable(bool isInteractable);

    SortingGroup? GetSortingGroup();
}
