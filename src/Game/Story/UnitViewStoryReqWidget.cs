using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shown above a guest with a story: the crop levels that the guest is waiting for, or that the story can start.</summary>
public class UnitViewStoryReqWidget : Component
{
    public GameObject? cropsLvlReq, alertAnchor;
    public Label? cropsLvlReqText;
}
