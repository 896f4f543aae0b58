namespace Tolvane.Merrowdale.View;

public static class UIResourceInfoExt
{
    public static bool IsSupportedType(SpecType specType) => Icons.Of(specType) != null;
}
