using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Positions in the garden house. Vectors are in units from the middle of the house's lower edge; floor 0 is the lounge at the bottom.
/// The x positions of planters, seats and the like are in pixels of the floor's 1080 x 560 sprite. They are read from the floors'
/// templates, so that bears still find a planter that was moved there.
/// </summary>
public static class GardenPlaces
{
    public const float PixelsPerUnit = 280, FloorHeight = 2, FloorWidth = 1080 / PixelsPerUnit;

    /// <summary>Height above a floor's lower edge at which units walk.</summary>
    public const float WalkLine = (560 - 505) / PixelsPerUnit;

    /// <summary>Height of the beam's middle above a floor's lower edge.</summary>
    public const float Beam = (560 - 536) / PixelsPerUnit;

    public const float TillQueueStep = 115;

    private static readonly FloorView floor = Templates.Load<FloorView>("garden/floor")!,
        lounge = Templates.Load<FloorView>("garden/lounge")!;

    public static readonly float Ladder = PixelOf(floor.GetPlacementPoint("Ladder")!);
    public static readonly float Table = PixelOf(lounge.GetPlacementPoint("MamaBear")!), Till = PixelOf(lounge.GetPlacementPoint("Till")!),
        Exit = PixelOf(lounge.GetPlacementPoint("Exit")!);

    public static readonly float[] Planters = PixelsOf(floor.GetPlacementPointByType<PlacementCropSet>()!.crops);

    private static readonly float[] staff = PixelsOf(floor.GetPlacementPointByType<PlacementStaffSet>()!.staffSpawnPoints);
    private static readonly float[] seats = SetOf("Seats"), rests = SetOf("Rest"), avatars = SetOf("Avatars");

    /// <summary>Returns the index of the planter closest to an x position, given in units.</summary>
    public static int NearestPlanter(float x)
    {
        int nearest = 0;
        for (int i = 1; i < Planters.Length; i++)
            if (MathF.Abs(X(Planters[i]) - x) < MathF.Abs(X(Planters[nearest]) - x))
                nearest = i;
        return nearest;
    }

    public static float X(float pixel) => (pixel - 540) / PixelsPerUnit;

    /// <summary>The position of Mama Bear behind her counter, high enough that bears who pass in front of it don't hide her.</summary>
    public static readonly Vector2 BehindCounter = new(X(Table), (560 - 370) / PixelsPerUnit);

    /// <summary>The position of the coins on the counter.</summary>
    public static readonly Vector2 TillTop = new(X(Table + 88), 1.04f);

    public static Vector2 At(int floorIndex, float pixel) => new(X(pixel), floorIndex * FloorHeight + WalkLine);

    public static int FloorAt(float y) => (int)MathF.Floor(y / FloorHeight);

    public static float Staff(int index) => staff[index % staff.Length];

    /// <summary>
    /// Height above the floor's lower edge, and scale, of the bears who wait in the back row of the lounge. Working bears pass in front of
    /// them.
    /// </summary>
    public const float BackLine = (560 - 448) / PixelsPerUnit, BackScale = 0.85f;

    public static Vector2 Behind(float pixel) => new(X(pixel), BackLine);

    public static int Seats => seats.Length;

    /// <summary>Returns the x position, in pixels, of a seat in the back of the lounge. Seat 0 is the closest to the counter.</summary>
    public static float Seat(int index) => seats[index % seats.Length];

    /// <summary>Returns the x position, in pixels, of a place next to the counter where a bear can rest.</summary>
    public static float Rest(int index) => rests[index % rests.Length];

    public static float Avatar(int index) => avatars[index % avatars.Length];

    private static float[] SetOf(string placementId) => PixelsOf(((PlacementSet)lounge.GetPlacementPoint(placementId)!).setPlacements);

    private static float[] PixelsOf(PlacementPt[] points) => Array.ConvertAll(points, PixelOf);

    /// <summary>Returns the x position, in pixels, of a point in a template, whose origin is the floor's upper left corner.</summary>
    public static float PixelOf(PlacementPt point) => MathF.Round(point.GetPositionInWorldSpace().X * PixelsPerUnit);
}
