namespace Tolvane;

/// <summary>The clock of the game: the backend's time.</summary>
public class ServerTimeSubManager : MetaSubManager
{
}
