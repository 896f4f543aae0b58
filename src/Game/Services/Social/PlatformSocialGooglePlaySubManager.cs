namespace Tolvane;

/// <summary>Links the account to the platform's sign-in.</summary>
public class PlatformSocialGooglePlaySubManager : MetaSubManager
{
}
