namespace Drumroad.Game.Art.World;

/// <summary>Many models put together into one, so that the card draws them in one go.</summary>
internal sealed class MeshPile
{
    private static readonly Vector3 faded = new(0.78f, 0.78f, 0.74f);

    private readonly List<(MeshData Mesh, Matrix4x4 Pose, Vector3 Tint, float Pallor)> members = [];

    /// <param name="pallor">From 0 to 1: how far its colours fade.</param>
    public void Add(MeshData mesh, in Matrix4x4 pose, Vector3 tint, float pallor = 0) => members.Add((mesh, pose, tint, pallor));

    public MeshData? Merge()
    {
        if (members.Count == 0) return null;
        int points = members.Sum(m => m.Mesh.Points.Length), corners = members.Sum(m => m.Mesh.Triangles.Length);
        var merged = new MeshData { Points = new Vector3[points], Normals = new Vector3[points], Colours = new Colour[points], Triangles = new int[corners] };
        int first = 0, next = 0;
        foreach (var (mesh, pose, tint, pallor) in members)
        {
            for (int i = 0; i < mesh.Points.Length; i++)
            {
                merged.Points[first + i] = Vector3.Transform(mesh.Points[i], pose);
                merged.Normals[first + i] = Vector3.Normalize(Vector3.TransformNormal(mesh.Normals[i], pose));
                var c = mesh.Colours[i].ToVector();
                merged.Colours[first + i] = Colour.From(Vector3.Lerp(new Vector3(c.X, c.Y, c.Z) * tint, faded, pallor), c.W);
            }
            foreach (int corner in mesh.Triangles) merged.Triangles[next++] = corner + first;
            first += mesh.Points.Length;
        }
        return merged;
    }
}
