namespace Tolvane.Merrowdale.View;

public static class UIResourceInfoExt
{
    extension(UIResourceInfo)
    {
        /// <summary>Whether the resource can be shown, for which it needs an icon.</summary>
        public static bool IsSupportedType(SpecType specType) => Icons.Of(specType) != null;
    }
}
