namespace Tolvane;

/// <summary>
/// Data of an account that only the backend writes. The names of the class and its members are part of the stored format.
/// </summary>
public class dbPlayerAux
{
    public string? pid;
    public PlayerAuxData? playerAuxData;
}
