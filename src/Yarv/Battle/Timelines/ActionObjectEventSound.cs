using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class ActionObjectEventSound : ActionObjectEvent
{
    /// <summary>Plain attacks never sound quite the same. In hundredths of a semitone.</summary>
    const float AttackPitch = 400;

    [Stored] public string Name = "";

    /// <summary>Sounds the same wherever the character is.</summary>
    [Stored] public bool Disable3d;

    public override void OnReach(ActionEventParam param)
    {
        if (!param.Owner.IsInView)
            return;
        var isAttack = param.Owner.CurrentStateType == CharacterStateType.NormalAttack;
        ActionObjectPlayer.PlaySE(Name, !Disable3d, isAttack ? Random.Float(-AttackPitch, AttackPitch) : 0, param);
    }
}
