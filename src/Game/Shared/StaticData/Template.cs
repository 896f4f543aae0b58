namespace Tolvane.Merrowdale.Template;

/// <summary>A record of the game data. Its ID is the name of its class, unless the data sets one.</summary>
public abstract class Template
{
    public string templateId;

    protected Template() => templateId = GetType().Name;
}
