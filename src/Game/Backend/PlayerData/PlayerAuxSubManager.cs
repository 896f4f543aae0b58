namespace Tolvane;

/// <summary>The player's data that only the backend writes: name, races, house challenges.</summary>
public class PlayerAuxSubManager : MetaSubManager
{
}
