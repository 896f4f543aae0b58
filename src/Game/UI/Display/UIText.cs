using Lantern;

namespace Tolvane.UI;

/// <summary>Lets other code find the label of an object.</summary>
public class UIText : Component
{
    public Label? text;
}
