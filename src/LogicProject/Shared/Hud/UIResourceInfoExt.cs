namespace Tolvane.Merrowdale.View;

public static class UIResourceInfoExt
{
    extension(UIResourceInfo)
    {
        /// <summary>Kinds without a picture can't be shown.</summary>
        public static bool IsSupportedType(SpecType specType) => Icons.Of(specType) != null;
    }
}
