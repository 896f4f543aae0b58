namespace Tolvane.Merrowdale.Template;

/// <summary>A record of the catalogue. Without an id of its own it is called like its class.</summary>
public abstract class Template
{
    public string templateId;

    protected Template() => templateId = GetType().Name;
}
