using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>A field that holds a sprite. The pose has the sprite's number in a list of all that clips put there.</summary>
sealed class SpriteTarget(Component owner, StoredField<Sprite> field) : PoseTarget
{
    readonly List<Sprite> known = [];

    public override Mixing Mixing => Mixing.Step;

    public override bool Gone => owner.Destroyed;

    public override Vector4 Read()
    {
        known.Add(field.Get(owner));
        return Vector4.Zero;
    }

    public override void Write(Vector4 value)
    {
        var sprite = known[(int)value.X];
        if (!ReferenceEquals(field.Get(owner), sprite))
            field.Set(owner, sprite);
    }

    public override Vector4 Take(ClipTrack track, Vector4 rest)
    {
        known.AddRange(track.Sprites);
        return new Vector4(known.Count - track.Sprites.Length, 0, 0, 0);
    }
}
