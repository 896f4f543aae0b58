using System.Numerics;

namespace Tolvane.UI;

public enum TextureSize { Square_256 = 0, Square_512 = 1 }

/// <summary>
/// How a world object is rendered for the UI: half the height that the camera sees, the offset of the object from the camera, and the size
/// of the texture.
/// </summary>
public struct RenderToUISettings(float renderCameraSize, Vector2 anchorPos, TextureSize textureSize)
{
    public float renderCameraSize = renderCameraSize;
    public Vector2 anchorPos = anchorPos;
    public TextureSize textureSize = textureSize;
}
