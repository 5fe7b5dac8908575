using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character shows an emotion. Other players see that of the player's own.</summary>
public sealed class CharacterStateEmotion : CharacterStateWithoutSkillBase<Character>
{
    public override CharacterStateType Type => CharacterStateType.Emotion;

    public override void OnEnter()
    {
        base.OnEnter();
        if (IsUser)
            Chat.SendEmotion(Param.ActionId);
        Param.ActionId = 0;
    }
}
