using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;

namespace Yarv;

/// <summary>The rest of the party in a ring around the face of who is played. Angles are degrees, counter-clockwise from the right.</summary>
public sealed class DeckInfo : BehaviourBase
{
    /// <summary>So far beside somebody, to either side, the finger still points at him.</summary>
    const float InputAngle = 30;

    /// <summary>The finger needn't go as far as the middle of a face.</summary>
    const float Margin = 30;

    [Stored] public FaceIcon[] Icons = [];

    /// <summary>Where the first one stands.</summary>
    [Stored] public float OffsetAngle;

    /// <summary>From each to the next.</summary>
    [Stored] public float Angle;

    /// <summary>Of all, from the middle.</summary>
    [Stored] public float Distance;

    readonly List<Character> charas = new(4);

    /// <summary>Way of a finger that chooses somebody.</summary>
    public float DragDistance => Distance - Margin;

    /// <summary>Shows who could step in now.</summary>
    public void Init()
    {
        charas.Clear();
        if (LocalPlayer.User() is { } user && !MmoManager.I.IsSingleDeckRoom())
            foreach (var chara in user.Charas)
                if (!LocalPlayer.IsMain(chara) && charas.Count < Icons.Length)
                    charas.Add(chara);
        for (var i = 0; i < Icons.Length; i++)
        {
            Icons[i].Object.Active = i < charas.Count;
            if (i < charas.Count)
                Icons[i].Attach(charas[i], false);
        }
    }

    /// <summary>Who stands nearest to a way from the middle and can fight; null if that is nobody.</summary>
    public Character? FindCharacter(Vector2 direction)
    {
        Character? found = null;
        var least = InputAngle;
        for (var i = 0; i < charas.Count; i++)
        {
            var off = MathF.Abs(MathF.IEEERemainder(Rotations.AngleOf(direction) - AngleOf(i), 360));
            if (off <= least && !charas[i].IsDead())
                (found, least) = (charas[i], off);
        }

        return found;
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < Icons.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(AngleOf(i)));
            Icons[i].Transform.LocalPosition = Distance * new Vector3(cos, sin, 0);
        }
    }

    float AngleOf(int index) => OffsetAngle + index * Angle;
}
