using System.Numerics;

namespace Tolvane.UI;

public enum TextureSize { Square_256 = 0, Square_512 = 1 }

/// <summary>
/// How a world object is framed when it is shown in the UI: half the visible height, and the object's position below the camera.
/// </summary>
public struct RenderToUISettings(float renderCameraSize, Vector2 anchorPos, TextureSize textureSize)
{
    public float renderCameraSize = renderCameraSize;
    public Vector2 anchorPos = anchorPos;
    public TextureSize textureSize = textureSize;
}
