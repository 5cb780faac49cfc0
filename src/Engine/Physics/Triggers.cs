/*
 * Finds which colliders touch and reports it to the components on both objects. Step measures the
 * colliders, compares the layers that meet, collects the pairs that were not renewed in this pass,
 * and only then calls the receivers. The contacts dictionary carries pairs from frame to frame;
 * the pass number in each shows whether it still holds. Indices in layers, shapes and moves match
 * the colliders list only until the receivers are called, as these may show or hide colliders.
 */
using System.Runtime.InteropServices;

namespace Drumroad.Engine.Physics;

/// <summary>
/// Tells colliders of each other, once a frame after all moves. A pair enters once until it parts; both sides are told, the earliest contact first.
/// Whoever is hidden by an earlier contact has no further ones, and hiding tells no exit.
/// </summary>
public sealed class Triggers
{
    /// <summary>A longer way within one frame is a new place, not a flight.</summary>
    private const float LongestFlight = 12;
    private const int FinestSweep = 48;

    private struct Contact
    {
        public Collider A, B;
        public int ShowingA, ShowingB, Pass;

        /// <summary>
        /// Hiding and showing again gives a collider a new number, so an old contact no longer
        /// stands even though both sides are shown.
        /// </summary>
        public readonly bool Stands => A.IsShown && B.IsShown && A.Showing == ShowingA && B.Showing == ShowingB;
    }

    private readonly List<Collider> colliders = [];
    private readonly List<Shape> shapes = [];
    private readonly List<Vector3> moves = [];
    private readonly List<int>[] layers = [.. Enumerable.Range(0, LayerMatrix.Count).Select(_ => new List<int>())];
    private readonly Dictionary<(int, int), Contact> contacts = [];
    private readonly List<(float When, int Order, Contact Contact)> entering = [];
    private readonly List<Contact> leaving = [];
    private int showings, pass;

    internal IReadOnlyList<Collider> Colliders => colliders;

    internal int Add(Collider collider)
    {
        colliders.Add(collider);
        return ++showings;
    }

    internal void Remove(Collider collider) => colliders.Remove(collider);

    internal void Step()
    {
        pass++;
        Measure();
        for (int a = 0; a < LayerMatrix.Count; a++)
            for (int b = a; b < LayerMatrix.Count; b++)
                if (layers[a].Count > 0 && layers[b].Count > 0 && LayerMatrix.Meets(a, b)) Compare(layers[a], layers[b]);
        FindParted();
        Tell();
    }

    private void Measure()
    {
        foreach (var layer in layers) layer.Clear();
        shapes.Clear();
        moves.Clear();
        for (int i = 0; i < colliders.Count; i++)
        {
            var collider = colliders[i];
            var shape = collider.Measure();
            var move = shape.Centre - (collider.Before ?? shape.Centre);
            shapes.Add(shape);
            // A jump counts as no move, so nothing on the way is swept; the shape is still tested
            // at its new place.
            moves.Add(move.LengthSquared() > LongestFlight * LongestFlight ? Vector3.Zero : move);
            collider.Before = shape.Centre;
            if (shape.Reach > 1e-4f) layers[collider.Object.Layer].Add(i);
        }
    }

    private void Compare(List<int> some, List<int> others)
    {
        var shapes = CollectionsMarshal.AsSpan(this.shapes);
        var moves = CollectionsMarshal.AsSpan(this.moves);
        for (int i = 0; i < some.Count; i++)
        {
            ref readonly var a = ref shapes[some[i]];
            // Within one layer, starting at i + 1 meets each pair once and no collider with
            // itself.
            for (int j = some == others ? i + 1 : 0; j < others.Count; j++)
            {
                ref readonly var b = ref shapes[others[j]];
                var way = b.Centre - a.Centre;
                var move = moves[others[j]] - moves[some[i]];
                // The way is taken at the frame's end, so the move's length widens the check to
                // the whole flight: reaches of .5 and .5 with a move of 3 give 4.
                float room = a.Reach + b.Reach + move.Length();
                if (way.LengthSquared() < room * room) Meet(some[i], others[j], a, b, way, move);
            }
        }
    }

    private void Meet(int i, int j, in Shape a, in Shape b, Vector3 way, Vector3 move)
    {
        var (first, second) = (colliders[i], colliders[j]);
        if (first.Object == second.Object) return;
        var key = (Math.Min(first.Showing, second.Showing), Math.Max(first.Showing, second.Showing));
        bool known = contacts.ContainsKey(key);
        // A known pair needs only to touch at the frame's end; if it doesn't, it goes unrenewed
        // and FindParted takes it. A new pair is swept, so one that flies right through enters now
        // and parts in a later pass.
        if ((known ? Shape.Touch(a, b, way) ? 1 : null : Sweep(a, b, way, move)) is not { } when) return;
        var contact = new Contact { A = first, B = second, ShowingA = first.Showing, ShowingB = second.Showing, Pass = pass };
        contacts[key] = contact;
        if (!known) entering.Add((when, entering.Count, contact));
    }

    /// <summary>The part of the frame after which two shapes first touch.</summary>
    private static float? Sweep(in Shape a, in Shape b, Vector3 way, Vector3 move)
    {
        float step = MathF.Max(MathF.Max(a.Thickness, b.Thickness), 0.05f);
        // A move of 3 with a thickness of .25 takes 12 steps, tested from 1/12 of the frame to its
        // end.
        int steps = Math.Clamp((int)MathF.Ceiling(move.Length() / step), 1, FinestSweep);
        for (int i = 1; i <= steps; i++)
        {
            float when = (float)i / steps;
            if (Shape.Touch(a, b, way - move * (1 - when))) return when;
        }
        return null;
    }

    private void FindParted()
    {
        foreach (var (key, contact) in contacts)
        {
            if (contact.Pass == pass) continue;
            // Dictionary permits Remove while it is enumerated; adding a new key here would make
            // the loop throw.
            contacts.Remove(key);
            if (contact.Stands) leaving.Add(contact);
        }
    }

    private void Tell()
    {
        foreach (var contact in leaving)
        {
            // A receiver called earlier in this loop may have hidden either side since the contact
            // was collected.
            if (!contact.Stands) continue;
            TellExit(contact.A, contact.B);
            TellExit(contact.B, contact.A);
        }
        leaving.Clear();

        // List.Sort does not keep the order of equals, so the order of discovery settles ties.
        entering.Sort(static (x, y) => x.When != y.When ? x.When.CompareTo(y.When) : x.Order.CompareTo(y.Order));
        foreach (var (_, _, contact) in entering)
        {
            if (!contact.Stands) continue;
            TellEnter(contact.A, contact.B);
            TellEnter(contact.B, contact.A);
        }
        entering.Clear();
    }

    private static void TellEnter(Collider own, Collider other)
    {
        var receivers = own.Object.Components;
        for (int i = 0; i < receivers.Count; i++) receivers[i].Meet(own, other);
    }

    private static void TellExit(Collider own, Collider other)
    {
        var receivers = own.Object.Components;
        for (int i = 0; i < receivers.Count; i++) receivers[i].Part(own, other);
    }
}
