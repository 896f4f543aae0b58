namespace Tolvane.Merrowdale.View;

/// <summary>The front part of a piece of furniture, drawn over a unit that sits in it.</summary>
public static class HouseDecorFrontOverlayExt
{
    /// <summary>Drawing order, higher than that of everything that can be in the piece.</summary>
    private const int Front = 1000;

    public static void OnInitialize(HouseDecorFrontOverlay overlay) => OnUpdate(overlay, 0);

    public static void OnUpdate(HouseDecorFrontOverlay overlay, float deltaTime)
    {
        if (overlay.sortingGroup is { } front)
            (front.SortingLayer, front.SortingOrder) = ("Default", Front);
    }
}
