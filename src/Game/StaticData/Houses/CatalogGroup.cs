/*
 * Groups decor ids under a type, with a daily store maximum that stays at -1 until one is set.
 */
namespace Tolvane.Merrowdale.Template;

public enum CatalogGroupType { None = 0, General = 1, Specific = 2, Festival = 3 }

/// <summary>Decor that belongs together in the catalogue.</summary>
public class CatalogGroup
{
    public const int NO_DAILY_STORE_MAX = -1;

    public string id = "";
    public CatalogGroupType type;
    public int dailyStoreMax = NO_DAILY_STORE_MAX;
    public string[] decorIds = [];
}
