/*
 * Poses the bones below an object from weighted clips. A frame runs Begin, then for each layer
 * some calls of Add closed by EndLayer, then AddOnTop where wanted, and last Apply, the step that
 * writes to the objects. Until then the pose lives in the bone list, which the other methods
 * change in place through refs. Bones are looked up by path the first time a clip or Hold asks for
 * them and keep their index from then on.
 */
using System.Runtime.InteropServices;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Animation;

/// <summary>
/// Mixes clips, layer over layer, and puts the result on the bones below an object. A bone counts from the pose in which it was first met;
/// one that no clip holds any more returns there.
/// </summary>
internal sealed class Poser(SceneObject root)
{
    /// <summary>
    /// Turn and Move are kept relative to the rest pose, Size as a full scale. The sums and weights
    /// gather the present layer and are zero between layers.
    /// </summary>
    private struct Bone
    {
        public SceneObject Object;
        public Vector3 RestPlace, RestSize;
        public Quaternion RestTurn;
        /// <summary>
        /// Which parts of the pose Apply writes. Once set they stay set, so a bone that its clips
        /// have let go is still written, and so goes back to rest.
        /// </summary>
        public bool Turns, Moves, Sizes;
        public Quaternion Turn, TurnSum;
        public Vector3 Move, MoveSum, Size, SizeSum;
        public float TurnWeight, MoveWeight, SizeWeight;
    }

    private readonly List<Bone> bones = [];
    /// <summary>
    /// Index into the bone list by path, or -1 for a path that led nowhere. The failure is
    /// remembered too, so an object that appears there later is not picked up.
    /// </summary>
    private readonly Dictionary<string, int> known = [];
    /// <summary>
    /// For each track of a clip, in the same order, the index of its bone or -1.
    /// </summary>
    private readonly Dictionary<Clip, int[]> places = [];

    /// <summary>Gives a bone that no clip need ever touch a rest pose to return to each frame.</summary>
    public SceneObject? Hold(string path)
    {
        int place = Find(path);
        if (place < 0) return null;
        ref var bone = ref CollectionsMarshal.AsSpan(bones)[place];
        // Without this flag Apply would leave the rotation alone until some clip turned the bone.
        bone.Turns = true;
        return bone.Object;
    }

    public void Begin()
    {
        foreach (ref var bone in CollectionsMarshal.AsSpan(bones))
        {
            bone.Turn = Quaternion.Identity;
            bone.Move = Vector3.Zero;
            bone.Size = bone.RestSize;
        }
    }

    /// <summary>Adds a clip at a part (0 to 1) of its length to the present layer.</summary>
    public void Add(Clip clip, float part, float weight)
    {
        if (weight <= 0) return;
        var found = Places(clip);
        // Taken only after Places, which may append bones and make the list move to a new array;
        // an older span would write into the abandoned one.
        var span = CollectionsMarshal.AsSpan(bones);
        for (int i = 0; i < found.Length; i++)
        {
            if (found[i] < 0) continue;
            ref var bone = ref span[found[i]];
            var track = clip.Tracks[i];
            if (track.Turns is not null)
            {
                var turn = track.TurnAt(part);
                // A quaternion and its negative are the same turn, but with opposite signs they
                // would cancel in the sum. The first clip meets a zero sum, whose dot product is
                // 0, and goes in as it is.
                bone.TurnSum += turn * (Quaternion.Dot(turn, bone.TurnSum) < 0 ? -weight : weight);
                bone.TurnWeight += weight;
            }
            if (track.Moves is not null)
            {
                bone.MoveSum += track.MoveAt(part) * weight;
                bone.MoveWeight += weight;
            }
            if (track.Sizes is not null)
            {
                bone.SizeSum += track.SizeAt(part) * weight;
                bone.SizeWeight += weight;
            }
        }
    }

    /// <summary>Lays the clips added since the last call over everything below.</summary>
    public void EndLayer(float weight)
    {
        foreach (ref var bone in CollectionsMarshal.AsSpan(bones))
        {
            if (bone.TurnWeight > 0)
            {
                // Weights below 1 in total cover the lower layers only in part: a single clip at
                // 0.3 in a full layer goes 0.3 of the way, two at 0.5 go all of it.
                bone.Turn = Quaternion.Lerp(bone.Turn, Quaternion.Normalize(bone.TurnSum), MathF.Min(1, bone.TurnWeight) * weight);
                (bone.TurnSum, bone.TurnWeight) = (default, 0);
            }
            if (bone.MoveWeight > 0)
            {
                // Dividing by the weight gives the mean, so weights of 0.5 and 1.5 count as a
                // quarter and three quarters.
                bone.Move = Vector3.Lerp(bone.Move, bone.MoveSum / bone.MoveWeight, MathF.Min(1, bone.MoveWeight) * weight);
                (bone.MoveSum, bone.MoveWeight) = (default, 0);
            }
            if (bone.SizeWeight > 0)
            {
                bone.Size = Vector3.Lerp(bone.Size, bone.SizeSum / bone.SizeWeight, MathF.Min(1, bone.SizeWeight) * weight);
                (bone.SizeSum, bone.SizeWeight) = (default, 0);
            }
        }
    }

    /// <summary>Adds what a clip changes from its first moment on to everything below.</summary>
    public void AddOnTop(Clip clip, float part, float weight)
    {
        var found = Places(clip);
        var span = CollectionsMarshal.AsSpan(bones);
        for (int i = 0; i < found.Length; i++)
        {
            if (found[i] < 0) continue;
            ref var bone = ref span[found[i]];
            var track = clip.Tracks[i];
            // The conjugate of the first key takes the clip's starting turn away, and the Slerp
            // from identity scales what is left. This goes straight into the pose, so a layer
            // ended afterwards would cover it.
            if (track.Turns is not null) bone.Turn *= Quaternion.Slerp(Quaternion.Identity, Quaternion.Conjugate(track.Turns[0]) * track.TurnAt(part), weight);
            if (track.Moves is not null) bone.Move += (track.MoveAt(part) - track.Moves[0]) * weight;
            if (track.Sizes is not null) bone.Size += (track.SizeAt(part) - track.Sizes[0]) * weight;
        }
    }

    public void Apply()
    {
        foreach (ref var bone in CollectionsMarshal.AsSpan(bones))
        {
            // The entry of a destroyed object stays in the list, as removing it would shift the
            // indices that others hold.
            if (bone.Object.IsDestroyed) continue;
            if (bone.Turns) bone.Object.LocalRotation = bone.RestTurn * bone.Turn;
            if (bone.Moves) bone.Object.LocalPosition = bone.RestPlace + bone.Move;
            if (bone.Sizes) bone.Object.LocalScale = bone.Size;
        }
    }

    private int[] Places(Clip clip)
    {
        if (places.TryGetValue(clip, out var found)) return found;
        places[clip] = found = new int[clip.Tracks.Length];
        for (int i = 0; i < found.Length; i++)
        {
            var track = clip.Tracks[i];
            if ((found[i] = Find(track.Path)) < 0) continue;
            // Fetched anew for each track, because Find may just have made the list grow.
            ref var bone = ref CollectionsMarshal.AsSpan(bones)[found[i]];
            bone.Turns |= track.Turns is not null;
            bone.Moves |= track.Moves is not null;
            bone.Sizes |= track.Sizes is not null;
        }
        return found;
    }

    /// <summary>The empty path is the object itself.</summary>
    private int Find(string path)
    {
        if (known.TryGetValue(path, out int place)) return place;
        var found = path == "" ? root : root.Find(path);
        if (found is not null)
            bones.Add(new()
            {
                Object = found,
                RestPlace = found.LocalPosition, RestTurn = found.LocalRotation, RestSize = found.LocalScale,
                Turn = Quaternion.Identity, Size = found.LocalScale,
            });
        // A new bone is the last in the list. It starts out at rest, just as Begin would leave it,
        // so it can join in the middle of a frame.
        return known[path] = found is null ? -1 : bones.Count - 1;
    }
}
