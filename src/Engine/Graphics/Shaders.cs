using Silk.NET.OpenGL;

namespace Lantern;

/// <summary>The programs that run on the graphics card.</summary>
internal static class Shaders
{
    internal const string SpriteVertex = """
        #version 330 core
        layout(location = 0) in vec4 place;
        layout(location = 1) in vec4 tint;
        layout(location = 2) in uint slot;
        uniform vec2 projection[3];
        out vec2 uv;
        out vec4 color;
        flat out uint look;
        void main() {
            uv = place.zw;
            color = tint;
            look = slot;
            gl_Position = vec4(projection[0] * place.x + projection[1] * place.y + projection[2], 0.0, 1.0);
        }
        """;

    internal const string SpriteFragment = """
        #version 330 core
        in vec2 uv;
        in vec4 color;
        flat in uint look;
        uniform sampler2D texture0, texture1, texture2, texture3, texture4, texture5, texture6, texture7;
        out vec4 pixel;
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
            uint effect = look >> 8;
            if (effect == 0u) pixel = t * color;
            else if (effect == 1u) pixel = vec4(t.rgb + color.rgb * t.a, t.a);
            else if (effect == 2u) pixel = color * t.a;
            else pixel = vec4(vec3(dot(t.rgb, vec3(0.3, 0.59, 0.11))), t.a) * color;
        }
        """;

    internal static uint Build(GL gl, string vertex, string fragment)
    {
        uint program = gl.CreateProgram();
        foreach ((ShaderType type, string source) in new[] { (ShaderType.VertexShader, vertex), (ShaderType.FragmentShader, fragment) })
        {
            uint shader = gl.CreateShader(type);
            gl.ShaderSource(shader, source);
            gl.CompileShader(shader);
            if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
                throw new InvalidOperationException($"{type}: {gl.GetShaderInfoLog(shader)}");
            gl.AttachShader(program, shader);
            gl.DeleteShader(shader);
        }
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException(gl.GetProgramInfoLog(program));
        return program;
    }
}
