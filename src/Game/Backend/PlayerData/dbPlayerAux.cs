namespace Tolvane;

/// <summary>What the backend alone writes of an account. Its name and those of its members are its stored form.</summary>
public class dbPlayerAux
{
    public string? pid;
    public PlayerAuxData? playerAuxData;
}
