namespace Tolvane.Merrowdale.View;

public static class UIResourceInfoExt
{
    extension(UIResourceInfo)
    {
        /// <summary>Whether the resource can be shown. This needs an icon.</summary>
        public static bool IsSupportedType(SpecType specType) => Icons.Of(specType) != null;
    }
}
