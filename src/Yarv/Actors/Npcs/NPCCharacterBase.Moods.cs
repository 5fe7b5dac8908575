using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// What it does about others: blows, shots, and what it shows of its moods.
public abstract partial class NPCCharacterBase
{
    /// <summary>Shots that make it angry.</summary>
    const int Patience = 10;

    const float ProbeReach = 0.05f;

    static readonly Collider2D[] Chips = new Collider2D[3];
    static readonly int Surprise = Crc32.Of("Surprise");
    static readonly int Angry = Crc32.Of("Angry");
    static readonly int[] NormalAttackSkillIds = [80001, 80002, 80003];
    static readonly int[] EmotionSkillIds = [81000, 81001, 81002, 81003, 81004];

    int shotCnt;

    /// <summary>For those who fight beside the player.</summary>
    public static List<int> PartnerSkillIds => [.. NormalAttackSkillIds, .. EmotionSkillIds];

    /// <summary>0 behind the end of the combo.</summary>
    public static int GetNormalAttackSkillId(int comboCount) => NormalAttackSkillIds.ElementAtOrDefault(comboCount);

    public override void Emotion(int emotionIndex, bool isPlayVoice)
    {
        base.Emotion(emotionIndex, isPlayVoice);
        if (CurrentStateType == CharacterStateType.Idle && GetSkillModel(GetSkillId(SkillType.Emotion, emotionIndex)) is { } skill)
            PlayEmotion(skill.ActionId);
    }

    /// <summary>It only minds the player's shots, and takes the tenth one ill.</summary>
    public override void OnTriggerEnterDamage(Collider2D collider)
    {
        if (CharacterType == CharacterControlType.User)
            base.OnTriggerEnterDamage(collider);
        else if (collider.Get<BulletBase>() is { Attacker: { CharacterType: CharacterControlType.User } })
        {
            shotCnt = (shotCnt + 1) % Patience;
            PlayAnime(shotCnt == 0 ? Angry : Surprise, false);
        }
    }

    public override void Death()
    {
        base.Death();
        IsLeft = HitBackAttackX < GetCenterPosition().X;
        HoldDirection = false;
        UpdatePosture();
    }

    protected override DamageData? SetObjectDamageData(AttackCollision attack)
    {
        var damage = attack.CreateDamageData(this);
        CheckReactionNodeDamage(damage);
        Damage(damage);
        CheckDamageReaction(damage);
        return damage;
    }

    protected override void ApplySpecialEffect(ParameterEffectData effect)
    {
        if (Controller is BattleAIController mind && mind.NowOwnerType == OwnerType.Myself)
            base.ApplySpecialEffect(effect);
    }

    protected override void SetupOrderingActionDelegates() =>
        OrderingActionDelegates["fadeCharacter"] = args => BaseMulColor = BaseMulColor with { A = (float)args[0] };

    /// <summary>Ground that rises under it or beside it is not in its way.</summary>
    bool IsAtSlope(Collider2D body)
    {
        if (MoveController.Velocity.X == 0 && CurrentStateType is not (CharacterStateType.Walk or CharacterStateType.Run))
            return body.Trigger;        // nothing has changed since it stopped
        var half = body.Bounds.Width / 2;
        return !StageHitCheck.IsHitWall && (IsSlopeAt(half) || IsSlopeAt(-half));
    }

    /// <summary>The highest chip counts, up to the animal's own height.</summary>
    bool IsSlopeAt(float side)
    {
        var foot = GetPosition2D() + new Vector2(side, -0.5f);
        var count = Physics2D.OverlapBox(
            foot - new Vector2(ProbeReach, 0), foot + new Vector2(ProbeReach, ColliderHeight), CommonLayerMask.StageLayerMask, Chips);
        ChipInfo? highest = null;
        for (var i = 0; i < count; i++)
            if (CharacterStageHitCheck.GetMapChip(Chips[i]) is { } chip && (highest is null || chip.MaxHeight > highest.MaxHeight))
                highest = chip;
        return highest is { IsSlope: true };
    }
}
