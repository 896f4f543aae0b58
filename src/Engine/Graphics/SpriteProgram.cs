using System.Numerics;
using Silk.NET.OpenGL;

namespace Lantern;

/// <summary>The compiled shader program for sprites, with or without a mask, and its uniforms.</summary>
internal sealed unsafe class SpriteProgram
{
    /// <summary>The texture unit of the mask, after those of the sprites.</summary>
    internal const int MaskUnit = SpriteBatch.TexturesPerCommand;

    private readonly GL gl;
    private readonly uint program;
    private readonly int projection, maskFromWorld, maskArea, maskMode, single;

    internal SpriteProgram(GL gl, bool isMasked)
    {
        this.gl = gl;
        program = gl.CreateProgram();
        bool isES = gl.GetStringS(StringName.Version).StartsWith("OpenGL ES", StringComparison.Ordinal);
        string extension = isES ? "GL_EXT_gpu_shader5" : "GL_ARB_gpu_shader5";
        string renderer = gl.GetStringS(StringName.Renderer);
        HasSingleTexture = renderer.StartsWith("ANGLE", StringComparison.Ordinal);
        bool isSoftware = renderer.StartsWith("llvmpipe", StringComparison.Ordinal) && gl.IsExtensionPresent(extension);
        string head = Shaders.Head(isES, isSoftware ? extension : null, isMasked, HasSingleTexture);
        Compile(ShaderType.VertexShader, head + Shaders.SpriteVertex);
        Compile(ShaderType.FragmentShader, head + Shaders.SpriteFragment);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
            throw new NoGraphicsException($"The driver can't link the shaders. {gl.GetProgramInfoLog(program)}", hasScreen: true);

        gl.UseProgram(program);
        for (int i = 0; i < SpriteBatch.TexturesPerCommand; i++)
            gl.Uniform1(gl.GetUniformLocation(program, $"textures[{i}]"), i);
        single = gl.GetUniformLocation(program, "single");
        projection = gl.GetUniformLocation(program, "projection");
        if (!isMasked)
            return;
        gl.Uniform1(gl.GetUniformLocation(program, "mask"), MaskUnit);
        maskFromWorld = gl.GetUniformLocation(program, "maskFromWorld");
        maskArea = gl.GetUniformLocation(program, "maskArea");
        maskMode = gl.GetUniformLocation(program, "maskMode");
    }

    /// <summary>
    /// Whether each draw call can use only one texture, which <see cref="SetSlot"/> selects. With ANGLE, the shader would otherwise read all
    /// textures for each pixel, and the game would run at 2 frames a second.
    /// </summary>
    internal bool HasSingleTexture { get; }

    internal void Use(in Matrix3x2 fromWorld)
    {
        gl.UseProgram(program);
        Set(projection, fromWorld);
    }

    /// <summary>Selects the texture for the next draw calls of a program that <see cref="HasSingleTexture"/>.</summary>
    internal void SetSlot(uint slot) => gl.Uniform1(single, (int)slot);

    internal void SetMask(in AlphaMask mask)
    {
        Set(maskFromWorld, mask.FromWorld);
        gl.Uniform4(maskArea, mask.Area.X, mask.Area.Y, mask.Area.Width, mask.Area.Height);
        gl.Uniform4(maskMode, mask.CutOff, 1 / Math.Max(0.001f, mask.Softness), mask.IsFlipped ? 1f : 0f, mask.IsOpenOutside ? 1f : 0f);
    }

    private void Set(int location, in Matrix3x2 m)
    {
        float* values = stackalloc float[] { m.M11, m.M12, m.M21, m.M22, m.M31, m.M32 };
        gl.Uniform2(location, 3, values);
    }

    private void Compile(ShaderType type, string source)
    {
        uint shader = gl.CreateShader(type);
        gl.ShaderSource(shader, source);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new NoGraphicsException($"The driver can't compile the {type}. {gl.GetShaderInfoLog(shader)}", hasScreen: true);
        gl.AttachShader(program, shader);
        gl.DeleteShader(shader);
    }
}
