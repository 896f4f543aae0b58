namespace Tolvane.Merrowdale.Model;

/// <summary>A piece of gear, or the blueprint for one. Both take their IDs from the same counter.</summary>
public class Equipment
{
    public long gid;
    public string templateId = "";

    protected Equipment() { }

    protected Equipment(long gid, string templateId) => (this.gid, this.templateId) = (gid, templateId);
}

public class Gear : Equipment
{
    public int lvl;
    public IdleNum xp;

    public Gear() { }

    public Gear(long gid, string templateId) : base(gid, templateId) { }
}

public class Blueprint : Equipment
{
    public Blueprint() { }

    public Blueprint(long gid, string templateId) : base(gid, templateId) { }
}
