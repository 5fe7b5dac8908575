using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character collects something or opens a chest. Once it has it, it may run off.</summary>
public sealed class HumanStateCollecting : CharacterStateWithoutSkillBase<Human>
{
    public override CharacterStateType Type => CharacterStateType.Collecting;

    public override void OnEnter()
    {
        Owner.FinishFlg = false;
        base.OnEnter();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (Param.IsCompletedCollect && Param.TriedMoveType == CharacterMoveType.Run)
            Finished = true;
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.EquipController?.CurrentWeapon?.SetActive(true);
        Owner.AttachToolController.DeactivateAll();
    }
}
