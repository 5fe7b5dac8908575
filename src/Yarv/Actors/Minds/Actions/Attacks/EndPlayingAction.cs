/*
 * Clears the action player's playing flag on entry, but only in the SkillAttack state, so other
 * states stay untouched.
 */
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Breaks the running attack off.</summary>
public sealed class EndPlayingAction : CharacterAction
{
    protected override void OnEnter(Character chara)
    {
        if (chara.CurrentStateType == CharacterStateType.SkillAttack)
            chara.ActionObjectPlayer.IsPlaying = false;
    }
}
