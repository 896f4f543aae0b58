namespace Tolvane;

/// <summary>Gives localised text the fonts that its language needs.</summary>
public class LocalizationSubManager : MetaSubManager
{
}
