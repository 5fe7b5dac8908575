namespace Yarv;

/// <summary>Plays the skill that the character was asked for.</summary>
public abstract class CharacterStateSpecialActionBase<T> : CharacterStateSkillBase<T> where T : Character
{
    protected override int SkillId => Param.SkillId;
}
