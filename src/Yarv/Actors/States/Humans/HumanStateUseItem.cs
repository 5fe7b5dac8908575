using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character eats or uses what the player has chosen.</summary>
public sealed class HumanStateUseItem : CharacterStateSkillBase<Human>
{
    public override CharacterStateType Type => CharacterStateType.UseItem;

    protected override int SkillId => Owner.UseItemSkillId;
}
