namespace Lantern;

/// <summary>
/// The sprite shaders. MASKED adds a second texture whose alpha decides what is visible. INDEXED selects the texture by an array index
/// instead of a switch, which makes the software renderer six times faster. Other renderers can't use it: they may draw several quads at
/// once, and the index would have to be the same for all of them. SINGLE has only one texture for each draw call.
/// </summary>
internal static class Shaders
{
    private const string Masked = "#define MASKED\n", Indexed = "#define INDEXED\n", Single = "#define SINGLE\n";

    /// <summary>
    /// Returns the first lines of a shader for OpenGL or OpenGL ES. <paramref name="indexExtension"/> is the extension that allows INDEXED;
    /// null selects the texture by a switch.
    /// </summary>
    internal static string Head(bool isES, string? indexExtension, bool isMasked, bool isSingle)
    {
        string version = !isES ? "330 core" : indexExtension == null ? "300 es" : "310 es";
        return $"#version {version}\n"
            + (indexExtension == null ? "" : $"#extension {indexExtension} : require\n{Indexed}")
            + (isES ? "precision highp float;\nprecision highp int;\n" : "")
            + (isMasked ? Masked : "")
            + (isSingle ? Single : "");
    }

    internal const string SpriteVertex = """
        layout(location = 0) in vec4 place;
        layout(location = 1) in vec4 tint;
        layout(location = 2) in uint slot;
        uniform vec2 projection[3];
        out vec2 uv;
        out vec4 color;
        flat out uint look;
        #ifdef MASKED
        uniform vec2 maskFromWorld[3];
        out vec2 maskAt;
        #endif
        void main() {
            uv = place.zw;
            color = tint;
            look = slot;
            gl_Position = vec4(projection[0] * place.x + projection[1] * place.y + projection[2], 0.0, 1.0);
        #ifdef MASKED
            maskAt = maskFromWorld[0] * place.x + maskFromWorld[1] * place.y + maskFromWorld[2];
        #endif
        }
        """;

    internal const string SpriteFragment = """
        in vec2 uv;
        in vec4 color;
        flat in uint look;
        out vec4 pixel;
        #ifdef SINGLE
        uniform sampler2D single;
        vec4 texel() {
            return texture(single, uv);
        }
        #else
        uniform sampler2D textures[15];
        vec4 texel() {
            int slot = int(look & 255u);
        #ifdef INDEXED
            return texture(textures[slot], uv);
        #else
            #define TEXEL(i) case i: return texture(textures[i], uv);
            switch (slot) {
                TEXEL(0) TEXEL(1) TEXEL(2) TEXEL(3) TEXEL(4) TEXEL(5) TEXEL(6)
                TEXEL(7) TEXEL(8) TEXEL(9) TEXEL(10) TEXEL(11) TEXEL(12) TEXEL(13)
                default: return texture(textures[14], uv);
            }
        #endif
        }
        #endif
        #ifdef MASKED
        in vec2 maskAt;
        uniform sampler2D mask;
        uniform vec4 maskArea, maskMode; // corner and size in the texture; cut-off, gain, flipped, open outside
        float shown() {
            vec2 at = clamp(maskAt, 0.0, 1.0);
            float alpha = texture(mask, maskArea.xy + vec2(at.x, 1.0 - at.y) * maskArea.zw).a;
            alpha = clamp((alpha - maskMode.x) * maskMode.y, 0.0, 1.0);
            if (maskMode.z > 0.5) alpha = 1.0 - alpha;
            return at == maskAt ? alpha : maskMode.w;
        }
        #endif
        void main() {
            vec4 t = texel();
            uint effect = look >> 8 & 255u;
            if (effect == 0u) pixel = t * color;
            else if (effect == 1u) pixel = vec4(color.rgb * t.a, 0.0);
            else if (effect == 2u) pixel = color * t.a;
            else if (effect == 3u) pixel = vec4(dot(t.rgb, vec3(0.3, 0.59, 0.11)) * vec3(1.0, 0.88, 0.97), t.a) * color;
            else pixel = vec4(t.rgb * color.rgb, 0.0);
        #ifdef MASKED
            pixel *= shown();
        #endif
        }
        """;
}
