using Lantern;

namespace Tolvane.UI;

/// <summary>Opens the legal text that a link refers to.</summary>
public class SmallPrint : Component
{
    public void Open(string id) => Show(id);

    internal static void Show(string id) =>
        new SystemDialog
        {
            Title = $"Legal/{id}",
            Content = $"Legal/{id}Text",
            Footnote = id == "Privacy" && !AppSettings.IsBackendOwn ? SharedDataLabel.Term : (StringParamLoc?)null,
            Accept = "Word/Ok"
        }.Show();
}

/// <summary>Label with another text in games that send the player's data to a shared backend.</summary>
public class SharedDataLabel : TermLabel
{
    internal const string Term = "Settings/Shared";

    protected override void Activated()
    {
        if (!AppSettings.IsBackendOwn)
            term = Term;
        base.Activated();
    }
}
