/*
 * Lets a part's death finish at the first check, with no wait for a motion, and adds a vanish
 * effect on entry if the part isn't visible.
 */
namespace Yarv;

/// <summary>A part just goes.</summary>
public sealed class MonsterPartsStateDying : CharacterStateDying
{
    public override void OnEnter()
    {
        base.OnEnter();
        if (!Owner.IsVisible)
            Owner.CreateVanishEffect();
    }

    protected override bool CheckFinish() => true;
}
