/*
 * Turns a touch into a jump just fast enough to reach targetHeight above this object.
 * SetupSaveData reads that height and, like ChangeState, has Show switch sprites and colliders by
 * the state, so a hidden one isn't touched. OnTouchEvent checks where the character is, starts the
 * jump, and leaves a routine with CharacterManager that may let the character speak on landing.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Throws the player's own character up to a certain height, or along its tilt. One with an event id is there only while it is active.
/// </summary>
public sealed class Trampoline : PlacementObject
{
    /// <summary>Who comes from farther below isn't thrown.</summary>
    const float LowestFeet = -0.25f;

    [Stored] public Animator Animator;

    float targetHeight;
    ISoundSource? jumpSe;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        targetHeight = data.Read<TrampolineParams>().Height;
        Show(MyState);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        Animator.Running = IsInView;
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        MyState = state;
        Show(state);
        if (state == PlacementObjectState.Active && EventId >= 0)
            PopEffect.Show(this);
    }

    protected override void OnFirstFrame() => jumpSe = SoundManager.IsValid ? SoundManager.I.Load(SoundType.SE, Cues.Trampoline) : null;

    protected override void OnDestroyed()
    {
        jumpSe?.Release();
        base.OnDestroyed();
    }

    protected override bool IsTouchEvent(Collider2D coll) =>
        TryGetTouchEventUserCharacter(coll, out var character) && character.CurrentStateType != CharacterStateType.SkillAttack;

    protected override void OnTouchEvent(Collider2D coll)
    {
        var character = coll.Get<Character>()!;
        var height = character.GetPosition2D().Y - Transform.Position.Y;
        // From targetHeight upwards there is nothing left to rise, and the root below would be
        // taken of zero or a negative number.
        if (height < LowestFeet || height >= targetHeight)
            return;

        Animator.Set(AnimationID.IsActive, true);
        character.MoveController.GravityScale = 1;
        // From v² = 2gh, with Gravity.Y negative: 5 units to rise at −10 give √100 = 10. The
        // rotation then tilts this speed; at 60° only half of it points up, which gives a quarter
        // of the rise.
        var speed = MathF.Sqrt((targetHeight - height) * -2 * character.MoveController.Gravity.Y);
        var jump = Vector3.Transform(new Vector3(0, speed, 0), Transform.Rotation);
        character.CharacterGimmickValue.GimmickMoveSpeed = 0;
        character.StateParam.MoveType = CharacterMoveType.Force;
        jumpSe?.Play();
        character.ForceJump(jump.Y, jump.X);
        // The routine is static and run by CharacterManager, so it needs nothing of this object.
        CharacterManager.I.Run(SpeakOnLanding(character));
    }

    static IEnumerator SpeakOnLanding(Character character)
    {
        while (character != null && !character.IsGround)
        {
            // Any other state, such as a skill attack begun in the air, ends the wait without a
            // word.
            if (character.CurrentStateType is not (CharacterStateType.Jump or CharacterStateType.Fall))
                yield break;
            yield return null;
        }

        if (character != null && Engine.Random.Int(0, 3) == 0)
            character.PlayOneShotVoice(CharacterVoiceUtils.voiceIdJump);
    }

    /// <summary>Other states than these two leave it as it is.</summary>
    void Show(PlacementObjectState state)
    {
        if (state is not (PlacementObjectState.Active or PlacementObjectState.Wait))
            return;
        var isShown = state == PlacementObjectState.Active;
        foreach (var renderer in MySpriteRenderers)
            renderer.Object.Active = isShown;
        SetEnabledColliders(isShown);
    }
}
