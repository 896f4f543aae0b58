namespace Tolvane.Merrowdale.View;

public static class UIResourceInfoExt
{
    extension(UIResourceInfo)
    {
        /// <summary>Whether the resource has an icon. Without one, it can't be shown.</summary>
        public static bool IsSupportedType(SpecType specType) => Icons.Of(specType) != null;
    }
}
