namespace Lantern;

/// <summary>What runs on the graphics card. With MASKED defined, the alpha of a second picture decides what shows.</summary>
internal static class Shaders
{
    internal const string Version = "#version 330 core\n", Masked = "#define MASKED\n";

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
        uniform sampler2D texture0, texture1, texture2, texture3, texture4, texture5, texture6, texture7;
        out vec4 pixel;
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
            vec4 t;
            switch (look & 255u) {
                case 0u: t = texture(texture0, uv); break;
                case 1u: t = texture(texture1, uv); break;
                case 2u: t = texture(texture2, uv); break;
                case 3u: t = texture(texture3, uv); break;
                case 4u: t = texture(texture4, uv); break;
                case 5u: t = texture(texture5, uv); break;
                case 6u: t = texture(texture6, uv); break;
                default: t = texture(texture7, uv); break;
            }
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
