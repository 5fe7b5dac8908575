using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Knows whether there is room above a head. The trigger area on its object reaches as high as the body does when it stands.</summary>
public sealed class HeadCollider : Component
{
    readonly List<Collider2D> above = [];

    public bool CanStandUp => above.Count == 0;

    protected override void OnTriggerBegin(Collider2D other)
    {
        if (CharacterStageHitCheck.GetMapChip(other) is { } chip && Transform.Position.Y < chip.GetChipPositionY())
            above.Add(other);
    }

    protected override void OnTriggerEnd(Collider2D other) => above.Remove(other);
}
