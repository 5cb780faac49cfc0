using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Drumroad.Engine.Graphics.Gpu;

/// <summary>A program of the graphics card, made from the sources in <c>Shaders/</c> with the switches given.</summary>
internal sealed unsafe class GpuProgram
{
    private readonly uint id;
    private readonly Dictionary<string, int> places = [];

    public GpuProgram(string vertex, string fragment, params string[] switches)
    {
        string head = "#version 330\n" + string.Concat(switches.Select(s => $"#define {s}\n"));
        fixed (byte* v = Source(head, vertex), f = Source(head, fragment)) id = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)f);
        if (id == 0 || id == Rlgl.GetShaderIdDefault()) throw new InvalidOperationException($"The graphics driver refuses the shader {vertex}/{fragment} [{string.Join(' ', switches)}].");
    }

    /// <summary>The pass for which the values that all meshes share were last set.</summary>
    public int Pass { get; set; }

    public void Use() => Rlgl.EnableShader(id);

    public void Set(string name, float value) => Send(name, &value, ShaderUniformDataType.Float);
    public void Set(string name, Vector2 value) => Send(name, &value, ShaderUniformDataType.Vec2);
    public void Set(string name, Vector3 value) => Send(name, &value, ShaderUniformDataType.Vec3);
    public void Set(string name, Vector4 value) => Send(name, &value, ShaderUniformDataType.Vec4);

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* p = values) Send(name, p, ShaderUniformDataType.Vec4, values.Length);
    }

    /// <summary>A matrix for row vectors, as the whole engine keeps them; the shader multiplies it from the left.</summary>
    public void Set(string name, in Matrix4x4 value) => Rlgl.SetUniformMatrix(Place(name), Matrix4x4.Transpose(value));

    /// <summary>Puts a texture on one of the card's slots for the shader to read.</summary>
    public void Set(string name, int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Rlgl.ActiveTextureSlot(0);
        Send(name, &slot, ShaderUniformDataType.Int);
    }

    private void Send(string name, void* value, ShaderUniformDataType kind, int count = 1)
    {
        int place = Place(name);
        if (place >= 0) Rlgl.SetUniform(place, value, (int)kind, count);
    }

    private int Place(string name)
    {
        if (places.TryGetValue(name, out int place)) return place;
        fixed (byte* n = Encoding.UTF8.GetBytes(name + '\0')) place = Rlgl.GetLocationUniform(id, (sbyte*)n);
        return places[name] = place;
    }

    private static byte[] Source(string head, string name)
    {
        using var stream = typeof(GpuProgram).Assembly.GetManifestResourceStream("Shaders/" + name) ?? throw new FileNotFoundException($"There is no shader source {name}.");
        using var reader = new StreamReader(stream);
        return Encoding.UTF8.GetBytes(head + "#line 1\n" + reader.ReadToEnd() + '\0');
    }
}
