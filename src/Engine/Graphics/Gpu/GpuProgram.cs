using Silk.NET.OpenGL;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A program of the graphics card, made from the sources in <c>Shaders/</c> with the switches given.</summary>
internal sealed unsafe class GpuProgram
{
    private readonly uint id = Gl.Api.CreateProgram();
    private readonly Dictionary<string, int> places = [];

    public GpuProgram(string vertex, string fragment, params string[] switches)
    {
        uint[] stages = [Compile(ShaderType.VertexShader, vertex, switches), Compile(ShaderType.FragmentShader, fragment, switches)];
        foreach (uint stage in stages) Gl.Api.AttachShader(id, stage);
        Gl.Api.LinkProgram(id);
        foreach (uint stage in stages) Gl.Api.DeleteShader(stage);
        Judge($"{vertex} with {fragment}", switches, Gl.Api.GetProgram(id, ProgramPropertyARB.LinkStatus), Gl.Api.GetProgramInfoLog(id));
    }

    /// <summary>The pass for which the values that all meshes share were last set.</summary>
    public int Pass { get; set; }

    public void Use() => Gl.Api.UseProgram(id);

    public void Set(string name, float value) => Gl.Api.Uniform1(Place(name), value);
    public void Set(string name, Vector2 value) => Gl.Api.Uniform2(Place(name), value.X, value.Y);
    public void Set(string name, Vector3 value) => Gl.Api.Uniform3(Place(name), value.X, value.Y, value.Z);
    public void Set(string name, Vector4 value) => Gl.Api.Uniform4(Place(name), value.X, value.Y, value.Z, value.W);

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values) Gl.Api.Uniform4(Place(name), (uint)values.Length, (float*)first);
    }

    /// <summary>A matrix for row vectors, as the whole engine keeps them; the shader multiplies it from the left.</summary>
    public void Set(string name, Matrix4x4 value) => Gl.Api.UniformMatrix4(Place(name), 1, false, (float*)&value);

    /// <summary>Puts a texture on one of the card's slots for the shader to read.</summary>
    public void Set(string name, int slot, uint texture)
    {
        Gl.Api.ActiveTexture(TextureUnit.Texture0 + slot);
        Gl.Api.BindTexture(TextureTarget.Texture2D, texture);
        Gl.Api.ActiveTexture(TextureUnit.Texture0);
        Gl.Api.Uniform1(Place(name), slot);
    }

    /// <summary>-1 for a value that this program does not use: the card passes over it.</summary>
    private int Place(string name) => places.TryGetValue(name, out int place) ? place : places[name] = Gl.Api.GetUniformLocation(id, name);

    private static uint Compile(ShaderType kind, string name, string[] switches)
    {
        uint shader = Gl.Api.CreateShader(kind);
        Gl.Api.ShaderSource(shader, $"#version 330\n{string.Concat(switches.Select(s => $"#define {s}\n"))}#line 1\n{Source(name)}");
        Gl.Api.CompileShader(shader);
        Judge(name, switches, Gl.Api.GetShader(shader, ShaderParameterName.CompileStatus), Gl.Api.GetShaderInfoLog(shader));
        return shader;
    }

    private static void Judge(string name, string[] switches, int status, string remarks)
    {
        string said = $"{name} [{string.Join(' ', switches)}]: {remarks.Trim()}";
        if (status == 0) throw new InvalidOperationException("The graphics driver refuses the shader " + said);
        if (!string.IsNullOrWhiteSpace(remarks)) Log.Note("The graphics driver remarks on the shader " + said);
    }

    private static string Source(string name)
    {
        using var stream = typeof(GpuProgram).Assembly.GetManifestResourceStream("Shaders/" + name);
        using var reader = new StreamReader(stream ?? throw new FileNotFoundException($"There is no shader source {name}."));
        return reader.ReadToEnd();
    }
}
