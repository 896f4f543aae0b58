using Lantern;

namespace Tolvane.Merrowdale.Loot;

public enum ChestIconType { XSmall = -1, Small = 0, Large = 1 }

/// <summary>Methods that classify a <see cref="SpecType"/>. The rules define the classification.</summary>
public static class SpecTypeExtension
{
    private const string Rules = "Tolvane.Merrowdale.Loot.SpecTypeExt";

    public static bool IsResource(this SpecType specType) => Hook.Named(Rules).Ask(false, specType);

    public static bool IsFestivalResource(this SpecType specType) => Hook.Named(Rules).Ask(false, specType);

    public static bool IsLootBoxKey(this SpecType specType) => Hook.Named(Rules).Ask(false, specType);
}

/// <summary>Holds a <see cref="SpecType"/> that a template file (.tpl) gives by name.</summary>
public class SpecTypeEnum
{
    [Configured] private string specTypeName = nameof(SpecType.None);

    public SpecType specType
    {
        get
        {
            if (Enum.TryParse(specTypeName, ignoreCase: true, out SpecType found))
                return found;
            Log.Warning("[SpecTypeEnum] Invalid spec type: " + specTypeName);
            return SpecType.None;
        }
        set => specTypeName = value.ToString();
    }
}
