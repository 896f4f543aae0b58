using System.Numerics;

namespace Tolvane.UI;

public enum TextureSize { Square_256 = 0, Square_512 = 1 }

/// <summary>
/// How a thing from the world is framed for the screen: half the height seen, and where the thing stands below the camera.
/// </summary>
public struct RenderToUISettings(float renderCameraSize, Vector2 anchorPos, TextureSize textureSize)
{
    public float renderCameraSize = renderCameraSize;
    public Vector2 anchorPos = anchorPos;
    public TextureSize textureSize = textureSize;
}
