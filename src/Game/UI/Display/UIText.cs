using Lantern;

namespace Tolvane.UI;

/// <summary>Holds a reference to the label of an object, so that other code can find it.</summary>
public class UIText : Component
{
    public Label? text;
}
