using Lantern;

namespace Tolvane.UI;

/// <summary>Opens the legal text that a link refers to.</summary>
public class SmallPrint : Component
{
    public void Open(string id) => Show(id);

    internal static void Show(string id) =>
        new SystemDialog { Title = $"Legal/{id}", Content = $"Legal/{id}Text", Accept = "Word/Ok" }.Show();
}
