namespace Tolvane.Merrowdale.Model;

/// <summary>Base class for the rules' list of a unit's temporary buffs.</summary>
public class BuffManagerBase;
