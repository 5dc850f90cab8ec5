/*
 * Builds a program from the shared corner shader and one pixel shader, both read from the
 * assembly's resources. The constructor looks up the uniforms once, and Use then enables the
 * program and sets window size and shade for the draw calls that follow.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A small program that colours pixels on the graphics card.</summary>
internal sealed unsafe class Shader
{
    private readonly uint program;
    private readonly int windowSize, shade;

    /// <param name="file">Which one; all share the part that places corners.</param>
    public Shader(string file)
    {
        fixed (byte* corners = Read("surface.vert"), pixels = Read(file)) program = Rlgl.LoadShaderCode((sbyte*)corners, (sbyte*)pixels);
        (windowSize, shade) = (Find("window"), Find("shade"));
        // A uniform goes to the program in use, so this must come before SetUniform. The program
        // remembers the texture unit, so Use need not set it again.
        Rlgl.EnableShader(program);
        var unit = LookTable.Unit;
        Rlgl.SetUniform(Find("looks"), &unit, (int)ShaderUniformDataType.Int, 1);
    }

    public void Use(Vector2 window, Vector4 shade)
    {
        Rlgl.EnableShader(program);
        Rlgl.SetUniform(windowSize, &window, (int)ShaderUniformDataType.Vec2, 1);
        Rlgl.SetUniform(this.shade, &shade, (int)ShaderUniformDataType.Vec4, 1);
    }

    private int Find(string uniform)
    {
        fixed (byte* name = Encoding.ASCII.GetBytes(uniform + "\0")) return Rlgl.GetLocationUniform(program, (sbyte*)name);
    }

    private static byte[] Read(string name)
    {
        using var stream = typeof(Shader).Assembly.GetManifestResourceStream(name)!;
        var text = new byte[stream.Length + 1]; // ends with a zero
        stream.ReadExactly(text, 0, text.Length - 1);
        return text;
    }
}
