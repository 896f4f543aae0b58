using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

/// <summary>Floors are called after their crop, and in each garden after what the house is, too.</summary>
internal static class FloorNames
{
    /// <summary>In the garden that is played.</summary>
    internal static StringParamLoc Of(string? cropTemplateId)
    {
        if (CropTemplate.GetCropById(cropTemplateId) is not { } crop)
            return "";
        string term = "FloorOf/" + GameModes.instance?.gardenGame.gardenTemplateId.Replace("GardenTemplate", "");
        return TermTable.Find(term) != null ? new StringParamLoc(term, crop.name) : crop.floorName;
    }
}
