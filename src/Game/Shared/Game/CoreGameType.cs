namespace Tolvane.Merrowdale.Model;

/// <summary>The mode in which a shared event was raised. Visited is a place outside the other modes, such as the greenhouse.</summary>
[Flags]
public enum CoreGameType { None = 0, Garden = 1, Yard = 2, House = 4, Visited = 8 }
