using System.Numerics;

namespace Engine;

/// <summary>
/// A track that knows its place in the pose. Its curves start from the angles at rest where it turns, and from the first of its sprites.
/// </summary>
readonly record struct BoundTrack(int Place, ClipTrack Track, Vector4 Start, Mixing Mixing)
{
    /// <summary>Parts without a curve stay as they are.</summary>
    public Vector4 At(float time, Vector4 value) => Mixing switch
    {
        Mixing.Step => new Vector4(Track.Part(0, time, 0) + Start.X, 0, 0, 0),
        Mixing.Turn => Turn(Track.Part(0, time, Start.X), Track.Part(1, time, Start.Y), Track.Part(2, time, Start.Z)),
        _ => new Vector4(
            Track.Part(0, time, value.X), Track.Part(1, time, value.Y), Track.Part(2, time, value.Z), Track.Part(3, time, value.W)),
    };

    static Vector4 Turn(float x, float y, float z) =>
        (x == 0 && y == 0 ? Rotations.AboutZ(z) : Rotations.FromAngles(new Vector3(x, y, z))).AsVector4();
}
