using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Dying takes two steps, so that the manager's lists stay whole: the first when the hit points are gone, the second in its late step.
public abstract partial class Character
{
    /// <summary>The first step is done.</summary>
    public bool IsDying { get; private set; }

    public override void PreDeath()
    {
        if (IsDying)
            return;
        IsDying = true;
        CleanupAdditionalObject();
        EnchantController?.Clear(true);
        DefenseStateController.SetStateForce(DefenseState.None);
        if (CharacterType != CharacterControlType.User)
            SetEnabledColliders(false);
        CharacterManager.I.AddDyingCharas(this);
        StateParam.Enabled = false;
    }

    public override void Death()
    {
        DefenseStateController.SetStateForce(DefenseState.None);
        SetState(CharacterStateType.Dying);
        if (Controller != null)
            Controller!.OnDeath();
        EnchantController?.UninjuredDamage();
    }

    /// <summary>The room confirms a death that the character waits for.</summary>
    public virtual void SyncDeath()
    {
    }

    /// <summary>Waits until the room confirms the death.</summary>
    public void ReservationDeath()
    {
        if (CurrentStateType is not (CharacterStateType.ReservationDeath or CharacterStateType.Dying or CharacterStateType.SkillAttack))
            SetState(CharacterStateType.ReservationDeath);
    }

    /// <summary>The character lies still. Players wait there for help; all others vanish.</summary>
    public void OnCompleteDying()
    {
        if (CharacterType is CharacterControlType.User or CharacterControlType.OtherUser)
        {
            Log.Info($"{GetName()} has fallen");
            return;
        }

        if (CharacterType != CharacterControlType.None && IsInView)
            CreateVanishEffect();
        Log.Info($"{GetName()} has vanished");
        CharacterManager.I.InvalidateCharacter(this);
    }

    public void CreateVanishEffect()
    {
        if (GetVanishEffectId() is >= 0 and var id)
            EffectManager.I.Create(id, GetCenterPosition(), Quaternion.Identity);
        SESoundSource?.SetVolume(GetSEVolume());
        SESoundSource?.Play(Preload.VanishSeName);
    }

    /// <summary>Negative for none.</summary>
    protected virtual int GetVanishEffectId() => Effects.Vanishes;
}
