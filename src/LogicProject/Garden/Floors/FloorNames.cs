using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

/// <summary>Names floors after their crop, in the garden's own wording if it has one.</summary>
internal static class FloorNames
{
    /// <summary>The floor's name in the garden that the player is in.</summary>
    internal static StringParamLoc Of(string? cropTemplateId)
    {
        if (CropTemplate.GetCropById(cropTemplateId) is not { } crop)
            return "";
        string term = "FloorOf/" + GameModes.instance?.gardenGame.gardenTemplateId.Replace("GardenTemplate", "");
        return TermTable.Find(term) != null ? new StringParamLoc(term, crop.name) : crop.floorName;
    }
}
