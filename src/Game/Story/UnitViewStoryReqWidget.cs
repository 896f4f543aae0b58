using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Above the head of a guest with a story: how far the crops are that they came to see, or that they are ready to tell.</summary>
public class UnitViewStoryReqWidget : Component
{
    public GameObject? cropsLvlReq, alertAnchor;
    public Label? cropsLvlReqText;
}
