using Lantern;

namespace Tolvane;

/// <summary>A component that shows sprites, in the interface or in the world.</summary>
public interface ISpriteRenderable
{
    bool IsSpriteRenderer();

    SpriteRenderer? GetSpriteRenderer();

    SpriteRenderer[] GetSpriteRenderers();

    Graphic? GetGraphic();

    Graphic[] GetGraphics();

    void SetColor(Color color);

    Color GetColor();

    void SetAlpha(float alpha);

    void SetEnabled(bool isEnabled);
}
