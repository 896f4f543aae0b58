using Lantern;

namespace Tolvane.UI;

/// <summary>Opens the small print that a text leads to.</summary>
public class SmallPrint : Component
{
    public void Open(string id) => Show(id);

    internal static void Show(string id) =>
        new SystemDialog { Title = $"Legal/{id}", Content = $"Legal/{id}Text", Accept = "Word/Ok" }.Show();
}
