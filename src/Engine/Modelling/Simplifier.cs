/*
 * Thins out a triangle mesh by merging the two ends of an edge into one point wherever the surface
 * stays near enough to its old planes. Reduce sums up the planes around each point, then works in
 * rounds: it lists the triangles around each point, tries the edges, and drops the triangles that
 * collapsed. Place chooses the merged point and its cost, while Folds and SharedNeighbours can
 * refuse it. The lists hold for one round only, so whatever a merge touches rests until the next.
 * Compact finally renumbers the points still in use.
 */
namespace Drumroad.Engine.Modelling;

/// <summary>Saves triangles where a surface is nearly flat. Edges and corners stay, because each point remembers the planes that met in it.</summary>
internal static class Simplifier
{
    /// <summary>The tolerance grows over the first rounds, so that the flattest places go first.</summary>
    private const int RisingRounds = 10, Rounds = 40;
    /// <summary>No edge grows beyond this many tolerances, so that there are points enough for bends and baked shade.</summary>
    private const float LongestEdge = 90;

    /// <summary>Squared distances to a set of planes.</summary>
    private struct Planes
    {
        /// <summary>
        /// The upper half of a symmetric 4x4 matrix, summed over planes (x, y, z, w), so a set of
        /// planes takes the same space however large it grows.
        /// </summary>
        private float xx, xy, xz, xw, yy, yz, yw, zz, zw, ww, count;

        /// <summary>
        /// Adds the plane n·p + d = 0; n must have length 1 for the result to be a distance. The
        /// plane y = 2 is n = (0, 1, 0), d = -2, and At (0, 5, 0) then gives 5 * (5 - 4) + 4 = 9,
        /// the square of 3.
        /// </summary>
        public void Add(Vector3 n, float d)
        {
            xx += n.X * n.X; xy += n.X * n.Y; xz += n.X * n.Z; xw += n.X * d;
            yy += n.Y * n.Y; yz += n.Y * n.Z; yw += n.Y * d;
            zz += n.Z * n.Z; zw += n.Z * d; ww += d * d;
            count++;
        }

        public void Add(in Planes o)
        {
            xx += o.xx; xy += o.xy; xz += o.xz; xw += o.xw; yy += o.yy; yz += o.yz; yw += o.yw; zz += o.zz; zw += o.zw; ww += o.ww;
            count += o.count;
        }

        /// <summary>The mean over all planes.</summary>
        public readonly float At(Vector3 p) =>
            (p.X * (xx * p.X + 2 * (xy * p.Y + xz * p.Z + xw)) + p.Y * (yy * p.Y + 2 * (yz * p.Z + yw)) + p.Z * (zz * p.Z + 2 * zw) + ww) / count;

        /// <summary>The point nearest to all planes, or null where they leave it open.</summary>
        public readonly Vector3? Best()
        {
            // Solves for the point where the squared distance has no slope, by cofactors of the
            // symmetric 3x3 part.
            float a = yy * zz - yz * yz, b = xz * yz - xy * zz, c = xy * yz - xz * yy, det = xx * a + xy * b + xz * c;
            // The determinant grows with the cube of the count, and so does the limit. Three
            // planes at right angles give 1 against .0027 and are solved; planes that share one
            // normal, or meet in one straight line, give about 0 and fix no single point.
            if (MathF.Abs(det) < 1e-4f * count * count * count) return null;
            float e = xx * zz - xz * xz, f = xy * xz - xx * yz, g = xx * yy - xy * xy;
            return -new Vector3(a * xw + b * yw + c * zw, b * xw + e * yw + f * zw, c * xw + f * yw + g * zw) / det;
        }
    }

    /// <summary>
    /// Works within the given arrays and overwrites both, so a caller should go on with the
    /// returned ones only.
    /// </summary>
    public static (Vector3[] Points, int[] Triangles) Reduce(Vector3[] points, int[] triangles, float tolerance)
    {
        // Squared once here, to be compared with squared lengths in Folds. A tolerance of .006
        // allows edges up to .54.
        float longest = LongestEdge * tolerance;
        longest *= longest;
        // Sums stay exact enough only near the origin.
        var centre = points.Length == 0 ? default : points[0];
        for (int i = 0; i < points.Length; i++) points[i] -= centre;

        var planes = new Planes[points.Length];
        for (int t = 0; t < triangles.Length; t += 3)
        {
            Vector3 a = points[triangles[t]], n = Vector3.Cross(points[triangles[t + 1]] - a, points[triangles[t + 2]] - a);
            // A triangle with next to no area has no direction to rely on, so it adds no plane.
            if (n.LengthSquared() < 1e-20f) continue;
            n = Vector3.Normalize(n);
            for (int k = 0; k < 3; k++) planes[triangles[t + k]].Add(n, -Vector3.Dot(n, a));
        }

        var first = new int[points.Length + 1];
        var around = new int[triangles.Length];
        var touched = new bool[points.Length];
        var seen = new int[points.Length];
        int stamp = 0;
        for (int round = 1; round <= Rounds; round++)
        {
            // Costs are squared distances, hence the squared tolerance. The factor is .001 in
            // round 1, .125 in round 5 and 1 from round 10. It limits the mean over the planes, so
            // a single plane may be further off.
            float limit = tolerance * tolerance * MathF.Pow(Math.Min((float)round / RisingRounds, 1), 3);
            ListNeighbours(triangles, first, around);
            Array.Clear(touched);
            int gone = 0;
            for (int t = 0; t < triangles.Length; t += 3) for (int k = 0; k < 3; k++)
            {
                int a = triangles[t + k], b = triangles[t + (k + 1) % 3];
                // Equal ends belong to a triangle that collapsed earlier in this round and is
                // still in the array.
                if (a == b || touched[a] || touched[b]) continue;
                var sum = planes[a];
                sum.Add(planes[b]);
                var p = Place(sum, points[a], points[b], out float cost);
                // The checks need the old places of both points, so they come before points[a] is
                // set. Both ends move to p, so the triangles around each are tested.
                if (cost > limit || Folds(a, b, p) || Folds(b, a, p) || SharedNeighbours(a, b) > 2) continue;
                points[a] = p;
                // The merged point inherits the planes of both, so later merges are still measured
                // against the surface as it was at the start and errors cannot creep.
                planes[a] = sum;
                // All around both stay as they are until the lists are made anew.
                foreach (int v in new[] { a, b })
                    for (int i = first[v]; i < first[v + 1]; i++)
                    {
                        int f = around[i];
                        for (int c = 0; c < 3; c++)
                        {
                            touched[triangles[f + c]] = true;
                            if (triangles[f + c] == b) triangles[f + c] = a;
                        }
                    }
                gone++;
            }
            // Triangles that held both ends now name a twice and go here, before the next lists
            // are made.
            triangles = Living(triangles);
            // Stops when a round merges fewer edges than 1% of the triangles left: below 30 for
            // 3000. Earlier rounds do not count, as their stricter limit may find little while the
            // next finds more.
            if (round >= RisingRounds && gone * 100 < triangles.Length / 3) break;
        }

        // Whether moving v to p would spoil a triangle around it: an edge too long, a sliver, or a
        // turn of more than 60 degrees.
        bool Folds(int v, int other, Vector3 p)
        {
            for (int i = first[v]; i < first[v + 1]; i++)
            {
                int f = around[i], at = triangles[f] == v ? 0 : triangles[f + 1] == v ? 1 : 2;
                int b = triangles[f + (at + 1) % 3], c = triangles[f + (at + 2) % 3];
                // A triangle with both ends in it vanishes in the merge, so its shape does not
                // matter.
                if (b == other || c == other) continue;
                Vector3 toB = points[b] - p, toC = points[c] - p;
                if (toB.LengthSquared() > longest || toC.LengthSquared() > longest) return true;
                Vector3 now = Vector3.Cross(toB, toC), before = Vector3.Cross(points[b] - points[v], points[c] - points[v]);
                float area = now.Length(), side = MathF.Max((points[b] - points[c]).LengthSquared(), MathF.Max(toB.LengthSquared(), toC.LengthSquared()));
                // The cross product is base times height, so the first test refuses a height below
                // .08 of the longest side. The second compares the cosine between the old and new
                // normals with .5.
                if (area < side * .08f || Vector3.Dot(now, before) < .5f * area * before.Length()) return true;
            }
            return false;
        }

        // Counts the points joined to both ends. An edge inside a plain surface has two, one for
        // each triangle beside it; merging with more would pinch the surface together.
        int SharedNeighbours(int a, int b)
        {
            // Two values a call spare clearing seen: the first call marks points around a with 2
            // and raises them to 3 once counted, and the next starts at 4, which no old mark
            // equals.
            stamp += 2;
            for (int i = first[a]; i < first[a + 1]; i++) for (int c = 0; c < 3; c++) seen[triangles[around[i] + c]] = stamp;
            // The ends are no neighbours of themselves, and 0 does not match the stamp.
            seen[a] = seen[b] = 0;
            int shared = 0;
            for (int i = first[b]; i < first[b + 1]; i++) for (int c = 0; c < 3; c++)
            {
                ref int mark = ref seen[triangles[around[i] + c]];
                if (mark != stamp) continue;
                mark++;
                shared++;
            }
            return shared;
        }

        for (int i = 0; i < points.Length; i++) points[i] += centre;
        return Compact(points, triangles);
    }

    /// <summary>
    /// Takes the best point only if it lies within an edge's length of the middle, since nearly
    /// parallel planes can meet far away. Otherwise the cheapest of middle and ends wins, with the
    /// middle first on a tie, as on a flat surface.
    /// </summary>
    private static Vector3 Place(in Planes planes, Vector3 a, Vector3 b, out float cost)
    {
        var middle = (a + b) / 2;
        if (planes.Best() is { } best && Vector3.DistanceSquared(best, middle) < Vector3.DistanceSquared(a, b))
        {
            cost = planes.At(best);
            return best;
        }
        float atA = planes.At(a), atB = planes.At(b), atMiddle = planes.At(middle);
        cost = MathF.Min(atMiddle, MathF.Min(atA, atB));
        return cost == atMiddle ? middle : cost == atA ? a : b;
    }

    /// <summary>
    /// Fills around so that the triangles at point v stand from first[v] up to first[v + 1].
    /// Triangles 0 1 2 and 0 2 3 give first = 0 2 3 5 6 and around = 0 3, 0, 0 3, 3. Around keeps
    /// its first length, so later rounds fill only its beginning.
    /// </summary>
    private static void ListNeighbours(int[] triangles, int[] first, int[] around)
    {
        Array.Clear(first);
        foreach (int v in triangles) first[v + 1]++;
        for (int i = 1; i < first.Length; i++) first[i] += first[i - 1];
        // The copy moves on as places are filled, while first must keep the starts.
        var next = first.ToArray();
        // Dividing and multiplying by 3 rounds down to the triangle's first corner: 5 becomes 3.
        for (int i = 0; i < triangles.Length; i++) around[next[triangles[i]]++] = i / 3 * 3;
    }

    /// <summary>
    /// Closes the gaps in place, which works because kept never overtakes t, and returns a shorter
    /// copy.
    /// </summary>
    private static int[] Living(int[] triangles)
    {
        int kept = 0;
        for (int t = 0; t < triangles.Length; t += 3)
        {
            int a = triangles[t], b = triangles[t + 1], c = triangles[t + 2];
            if (a == b || b == c || c == a) continue;
            (triangles[kept], triangles[kept + 1], triangles[kept + 2]) = (a, b, c);
            kept += 3;
        }
        return triangles[..kept];
    }

    /// <summary>
    /// Numbers points in the order triangles first use them and leaves out the rest: 5 2 7 becomes
    /// 0 1 2. Places holds the new number plus one, so that 0 can mean not yet placed.
    /// </summary>
    private static (Vector3[], int[]) Compact(Vector3[] points, int[] triangles)
    {
        var places = new int[points.Length];
        var kept = new List<Vector3>();
        for (int i = 0; i < triangles.Length; i++)
        {
            int v = triangles[i];
            if (places[v] == 0)
            {
                kept.Add(points[v]);
                places[v] = kept.Count;
            }
            triangles[i] = places[v] - 1;
        }
        return ([.. kept], triangles);
    }
}
