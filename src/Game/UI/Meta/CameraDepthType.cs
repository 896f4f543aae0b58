namespace Tolvane.UI;

/// <summary>The three screen cameras, drawn in this order over the game's own.</summary>
public enum CameraDepthType { Depth0 = 0, Depth10 = 10, Depth20 = 20 }
