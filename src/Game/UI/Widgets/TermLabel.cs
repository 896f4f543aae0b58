using Lantern;

namespace Tolvane.UI;

/// <summary>Writes a term of the localisation table into a label, and again when the language changes.</summary>
public class TermLabel : Component
{
    public string term = "";
    public Label? label;

    public void SetTerm(string newTerm)
    {
        term = newTerm;
        Write();
    }

    private void Write() => (label ?? GetComponent<Label>())?.Text = CommonUtil.LString(term);

    protected override void Activated()
    {
        TermTable.Changed += Write;
        Write();
    }

    protected override void Deactivated() => TermTable.Changed -= Write;
}
