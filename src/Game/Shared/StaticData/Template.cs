namespace Tolvane.Merrowdale.Template;

/// <summary>A record of the game data. Its ID is set in the data file; the default is the class name.</summary>
public abstract class Template
{
    public string templateId;

    protected Template() => templateId = GetType().Name;
}
