using System;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Brings somebody before the player, larger than in the field. A skip waits until he is there, so that he can go again.</summary>
public sealed class ShowEventCharacter : EventCall
{
    [Stored] public int BaseCharaId;
    [Stored] public Vector2 Offset;
    [Stored] public float Scale = 175;

    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd) => EventManager.I.ShowEventCharacter(BaseCharaId, Offset, Scale, onEnd);
}
