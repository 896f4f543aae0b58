using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of anything that stands in a house: a piece of decor, a bear or a pet.</summary>
public interface IHouseObjectView
{
    long GetInstanceId();

    /// <summary>Sets whether the object can be tapped and dragged.</summary>
    void SetIsInteractable(bool isInteractable);

    SortingGroup? GetSortingGroup();
}
