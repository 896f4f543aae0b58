using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A label above a guest with a story: shows the crop levels that the guest is waiting for, or that the story can start.</summary>
public class UnitViewStoryReqWidget : Component
{
    public GameObject? cropsLvlReq, alertAnchor;
    public Label? cropsLvlReqText;
}
