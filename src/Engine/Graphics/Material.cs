using System.Globalization;
using System.Numerics;

namespace Lantern;

/// <summary>
/// Effects on a drawable: a flash of light, another colour, a rotation, a scrolling texture and a soft mask. Each is off until set. Files
/// and components set them by property names such as <c>_Rotation</c>. Copies are independent.
/// </summary>
public sealed class Material : EngineObject
{
    private bool isAdditive, isOverriding;
    private Color additiveColor = Color.White, overrideColor = Color.White;
    private float additiveBlend = 1f, rotation;
    private Vector2 textureOffset;
    private Texture? alphaMask;
    private Rect maskArea = new(0, 0, 1, 1);
    private Matrix3x2 maskTrim = Matrix3x2.Identity;
    private Vector2 maskOffset, maskScale = Vector2.One;
    private float cutOff, blend = 1f;
    private bool isHard, isFlipped, isOpenOutside;

    public Material(string name = "") => Name = name;

    public Material(Material original)
    {
        Name = original.Name;
        (isAdditive, additiveColor, additiveBlend) = (original.isAdditive, original.additiveColor, original.additiveBlend);
        (isOverriding, overrideColor) = (original.isOverriding, original.overrideColor);
        (rotation, textureOffset) = (original.rotation, original.textureOffset);
        (alphaMask, maskOffset, maskScale, cutOff, blend) = (original.alphaMask, original.maskOffset, original.maskScale, original.cutOff,
            original.blend);
        (maskArea, maskTrim) = (original.maskArea, original.maskTrim);
        (isHard, isFlipped, isOpenOutside) = (original.isHard, original.isFlipped, original.isOpenOutside);
    }

    /// <summary>Makes the materials of a file loadable by name.</summary>
    public static void Open(string file)
    {
        Lazy<Dictionary<string, string[]>> lines = new(() => File.ReadLines(file).Where(static l => l != "" && l[0] != '#')
            .Select(static l => l.Split(' ')).ToDictionary(static l => l[0]));
        Assets.Register(name => lines.Value.TryGetValue(name, out string[]? words) ? Read(words) : null,
            exists: name => lines.Value.ContainsKey(name));
    }

    private static Material Read(string[] words)
    {
        var material = new Material(words[0]);
        foreach (string[] value in words.Skip(1).Select(static w => w.Split('=')))
        {
            if (Color.TryParse(value[1], out Color color))
                material.SetColor(value[0], color);
            else if (float.TryParse(value[1], CultureInfo.InvariantCulture, out float number))
                material.SetFloat(value[0], number);
            else
                material.SetTexture(value[0], Assets.Load<Sprite>(value[1]));
        }
        return material;
    }

    public static bool HasProperty(string name) => name is "_AdditiveColor" or "_AdditiveBlend" or "_OverrideColor"
        or "_EnableAdditiveColor" or "_EnableOverrideColor"
        or "_Rotation" or "_MainTex" or "_AlphaMask" or "_CutOff" or "_Blend" or "_HardBlend" or "_FlipAlphaMask" or "_NoOuterClip";

    public void SetKeyword(string name, bool isOn)
    {
        switch (name)
        {
            case "ENABLE_ADDITIVE_COLOR": isAdditive = isOn; break;
            case "ENABLE_OVERRIDE_COLOR": isOverriding = isOn; break;
            default: throw Unknown(name);
        }
    }

    /// <summary>
    /// Sets the colour of the flash (<c>_AdditiveColor</c>) or the colour that covers the texture (<c>_OverrideColor</c>). Its alpha is the
    /// strength.
    /// </summary>
    public void SetColor(string name, Color value)
    {
        switch (name)
        {
            case "_AdditiveColor": additiveColor = value; break;
            case "_OverrideColor": overrideColor = value; break;
            default: throw Unknown(name);
        }
    }

    /// <summary>
    /// Sets a property that is a number or a switch (1 is on, 0 is off). <c>_Rotation</c> is in degrees, counter-clockwise.
    /// </summary>
    public void SetFloat(string name, float value)
    {
        switch (name)
        {
            case "_AdditiveBlend": additiveBlend = value; break;
            case "_EnableAdditiveColor": isAdditive = value > 0.5f; break;
            case "_EnableOverrideColor": isOverriding = value > 0.5f; break;
            case "_Rotation": rotation = value; break;
            case "_CutOff": cutOff = value; break;
            case "_Blend": blend = value; break;
            case "_HardBlend": isHard = value > 0.5f; break;
            case "_FlipAlphaMask": isFlipped = value > 0.5f; break;
            case "_NoOuterClip": isOpenOutside = value > 0.5f; break;
            default: throw Unknown(name);
        }
    }

    public void SetTexture(string name, Texture? value)
    {
        alphaMask = name == "_AlphaMask" ? value : throw Unknown(name);
        (maskArea, maskTrim) = (new Rect(0, 0, 1, 1), Matrix3x2.Identity);
    }

    /// <summary>
    /// Sets a sprite as the mask. Only the sprite's part of the atlas page is used, and its trimmed margins count as transparent.
    /// </summary>
    public void SetTexture(string name, Sprite? value)
    {
        SetTexture(name, value?.Texture);
        if (value == null)
            return;
        maskArea = Rect.FromMinMax(value.UvMin, value.UvMax);
        Vector2 scale = value.Size / value.Area.Size, margin = value.Area.Min - value.Canvas.Min;
        maskTrim = new Matrix3x2(scale.X, 0, 0, scale.Y, -margin.X / value.Area.Width, -margin.Y / value.Area.Height);
    }

    /// <summary>
    /// Sets the offset of the texture (<c>_MainTex</c>) or of the mask (<c>_AlphaMask</c>), as a fraction of its width and height.
    /// </summary>
    public void SetTextureOffset(string name, Vector2 value)
    {
        switch (name)
        {
            case "_MainTex": textureOffset = value; break;
            case "_AlphaMask": maskOffset = value; break;
            default: throw Unknown(name);
        }
    }

    public void SetTextureScale(string name, Vector2 value) => maskScale = name == "_AlphaMask" ? value : throw Unknown(name);

    /// <summary>
    /// Returns the soft mask; null if there is none. The mask is fixed to the canvas: it stays in place when the drawable moves.
    /// </summary>
    internal AlphaMask? MaskFor(Drawable drawable)
    {
        if (alphaMask == null)
            return null;
        Matrix3x2 canvas = drawable.GetComponentInParent<Canvas>()?.Transform.WorldMatrix ?? Matrix3x2.Identity;
        if (!Matrix3x2.Invert(canvas, out Matrix3x2 fromWorld))
            return null;
        Matrix3x2 toMask = new(maskScale.X, 0, 0, maskScale.Y, maskOffset.X, maskOffset.Y);
        return new AlphaMask(alphaMask, fromWorld * toMask * maskTrim, maskArea)
        {
            CutOff = cutOff,
            Softness = isHard ? 0.001f : blend,
            IsFlipped = isFlipped,
            IsOpenOutside = isOpenOutside,
        };
    }

    /// <summary>Applies the effects to the quads that the drawable has just written.</summary>
    internal void Apply(SpriteBatch batch, int firstQuad, Drawable drawable, float alpha)
    {
        int end = batch.QuadCount;
        if (textureOffset != Vector2.Zero)
            QuadEffects.Scroll(batch, firstQuad, end, textureOffset);
        end = batch.QuadCount;
        if (rotation != 0)
            QuadEffects.Turn(batch, firstQuad, end, drawable.Transform.Position, rotation);
        if (isOverriding)
            QuadEffects.Cover(batch, firstQuad, end, Effect.Override, overrideColor.WithAlpha(overrideColor.A * alpha).Packed);
        if (isAdditive)
            QuadEffects.Cover(batch, firstQuad, end, Effect.Additive,
                additiveColor.WithAlpha(additiveColor.A * additiveBlend * alpha).Packed);
    }

    private static ArgumentException Unknown(string name) => new($"Materials have no \"{name}\"");
}
