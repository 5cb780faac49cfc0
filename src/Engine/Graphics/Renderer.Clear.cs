/*
 * Draws the see-through things that Gather has collected, once the solids and their depth are in
 * place. The list is sorted, the effects write their pieces into one batch in that order, and a
 * walk through the list then draws meshes singly and effects in runs.
 */
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Graphics.Gpu;

namespace Drumroad.Engine.Graphics;

public sealed partial class Renderer
{
    private readonly EffectBatch pieces = new();
    private readonly List<ClearThing> clear = [];

    /// <summary>Something see-through, and where the pieces of an effect stand in the batch.</summary>
    private readonly record struct ClearThing(Drawable Drawable, float Distance, int Order, int First = 0, int Count = 0);

    /// <summary>Draws glass, glow and effects from far to near. Effects in a row that share a texture are one call.</summary>
    private void DrawClear(Camera camera, in Viewpoint view, Atmosphere air)
    {
        // Returning here leaves the card's settings untouched.
        if (clear.Count == 0) return;
        // Order outweighs distance: orders 0 at 5, 0 at 9 and 1 at 20 draw as 9, 5, 20.
        clear.Sort(static (a, b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : b.Distance.CompareTo(a.Distance));
        // Must follow the sort, so that neighbours in the list are neighbours in the batch.
        Fill(view);
        Gl.Blend(true);
        Gl.WriteDepth(false);
        pass++;
        for (int i = 0; i < clear.Count; i++)
        {
            if (clear[i].Drawable is MeshRenderer mesh)
            {
                DrawClear(mesh, camera, view, air);
                continue;
            }
            var texture = ((Effect)clear[i].Drawable).Texture;
            // Neighbouring effects of 10, 4 and 6 pieces with one texture become a single call of
            // 20. A mesh between them ends the run, which keeps the order.
            int first = clear[i].First, count = clear[i].Count;
            while (i + 1 < clear.Count && clear[i + 1].Drawable is Effect next && next.Texture == texture) count += clear[++i].Count;
            DrawPieces(first, count, texture ?? ShapeSheet.Texture, view, air);
        }
        // Later depth clears and solids would write nothing without this.
        Gl.WriteDepth(true);
    }

    private void DrawClear(MeshRenderer mesh, Camera camera, in Viewpoint view, Atmosphere air)
    {
        bool glows = mesh.Material.Shade == Shade.Glow;
        // Comes before the glass program is put to use, as it uses another.
        if (!glows) HideInside(mesh, view);
        var shader = Shader(glows ? "glow" : "glass", mesh.IsSkinned);
        shader.Use();
        if (glows) shader.Set("glowCover", mesh.Material.Cover);
        DrawSurface(mesh, shader, camera, view, air);
    }

    /// <summary>Marks how near a see-through body begins, so that its own far side and insides do not show.</summary>
    private void HideInside(MeshRenderer mesh, in Viewpoint view)
    {
        // The shadow pass uses this program with the sun's view; the newer pass number brings in
        // the camera's.
        var shader = Shader("depth", mesh.IsSkinned);
        shader.Use();
        if (IsNew(shader)) shader.Set("view", view.Matrix);
        Gl.WriteColour(false);
        Gl.WriteDepth(true);
        DrawMesh(mesh, shader, Cull.Front);
        Gl.WriteDepth(false);
        Gl.WriteColour(true);
    }

    private void Fill(in Viewpoint view)
    {
        pieces.Clear();
        for (int i = 0; i < clear.Count; i++)
        {
            if (clear[i].Drawable is not Effect effect) continue;
            // An effect adding 4 pieces to a batch of 10 gets First 10 and Count 4.
            int first = pieces.Count;
            effect.Fill(pieces, view);
            clear[i] = clear[i] with { First = first, Count = pieces.Count - first };
        }
        pieces.Send();
    }

    private void DrawPieces(int first, int count, Texture texture, in Viewpoint view, Atmosphere air)
    {
        if (count == 0) return;
        var shader = Shader("effect");
        shader.Use();
        if (IsNew(shader)) SetView(shader, view, air);
        shader.Set("picture", 0, GpuTexture.Of(texture));
        Gl.Hide(Cull.None);
        pieces.Draw(first, count);
    }
}
