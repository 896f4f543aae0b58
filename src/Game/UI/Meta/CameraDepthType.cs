namespace Tolvane.UI;

/// <summary>The three cameras that draw the UI over the game, in drawing order.</summary>
public enum CameraDepthType { Depth0 = 0, Depth10 = 10, Depth20 = 20 }
