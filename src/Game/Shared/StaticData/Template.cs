namespace Tolvane.Merrowdale.Template;

/// <summary>A record of the game data. If the data sets no id, it is the name of the class.</summary>
public abstract class Template
{
    public string templateId;

    protected Template() => templateId = GetType().Name;
}
