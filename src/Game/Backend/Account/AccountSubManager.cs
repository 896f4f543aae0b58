namespace Tolvane;

/// <summary>Signs the player in and keeps the accounts of this device.</summary>
public class AccountSubManager : MetaSubManager
{
}
