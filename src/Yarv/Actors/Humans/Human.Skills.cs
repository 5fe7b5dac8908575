/*
 * Picks the skill for each action, checks and takes its cost, and keeps hit and skill points in
 * step with their maximums. Most actions look up a skill by type and index, store its id or action
 * in StateParam and then change the state through context or SetState. The cost is paid only in
 * OnEnterSkillAttack, not when the skill is chosen. Effect values received for another player's
 * skill are kept for the latest skill alone and added when its effect is built.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The chain of plain blows, skills and the points that they cost, and moods.</summary>
public sealed partial class Human
{
    /// <summary>Voices that go with the first emotions.</summary>
    static readonly int[] EmotionVoices = [218, 220, 223, 215, 212, 225];

    /// <summary>
    /// Belongs together with the list below; each message replaces both.
    /// </summary>
    int receivedSkillId;
    List<int>? receivedSkillEffectValues;

    public int Sp
    {
        get;
        set
        {
            field = value;
            // Worked out only when Sp is set, so MaxSp must be set first. 37 of 80 gives 46;
            // without a maximum, or with int.MaxValue, it is 100.
            SpPercent = MaxSp < 1 || value == int.MaxValue ? 100 : (int)MathF.Floor(value * 100f / MaxSp);
        }
    }

    public int MaxSp { get; set; }

    /// <summary>In whole percent.</summary>
    public float SpPercent { get; private set; } = 100;

    /// <summary>Played when the human uses something.</summary>
    public int UseItemSkillId { get; internal set; }

    public int DiveAttackSkillId => GetSkillId(SkillType.NormalAttackDive, 0);

    public bool HasDiveAttack => HasSkill(SkillType.NormalAttackDive);

    public int RollingAttackSkillId => GetSkillId(SkillType.RollingAttack, 0);

    public bool HasRollingAttack => HasSkill(SkillType.RollingAttack);

    public override bool IsFullOfHealth() => base.IsFullOfHealth() && Sp == MaxSp;

    public override void FullRecover()
    {
        base.FullRecover();
        Sp = MaxSp;
    }

    /// <param name="value">Negative takes some away.</param>
    public void AddSp(int value)
    {
        var before = Sp;
        Sp = System.Math.Clamp(before + value, 0, MaxSp);
        if (IsUser && LocalPlayer.Hud().Alive() is { } panel)
            panel.OnUpdateSp();
        // Only a real gain counts: adding to full points changes nothing and resets no enchant.
        if (value > 0 && Sp != before)
            EnchantController.ResetEnchant(EnchantResetType.Sp);
    }

    public void UseSp(MasterSkill? skill) => AddSp(-EnchantController.ModifyUseSp(skill));

    /// <summary>Fills hit and skill points up to what the record says.</summary>
    public void CalcStatus()
    {
        // Both pools are filled from the base values first, so CalcCurrentStatus sees a full share
        // and full stays full under the current maximums.
        Hp = MaxHp = BaseStatus.BaseParams.GetValue(BaseParamType.Hp);
        MaxSp = BaseStatus.BaseParams.GetValue(BaseParamType.Sp);
        Sp = MaxSp;
        CalcCurrentStatus();
        ResetDeadFlags();
    }

    /// <summary>When the most changes, what is left changes in proportion. The room does it for other players.</summary>
    public override void CalcCurrentStatus()
    {
        if (CharacterType == CharacterControlType.OtherUser)
            return;
        base.CalcCurrentStatus();
        var (maxHp, maxSp) = (CurrentStatus.BaseParams.GetValue(BaseParamType.Hp), CurrentStatus.BaseParams.GetValue(BaseParamType.Sp));
        var (hpChanges, spChanges) = (maxHp != MaxHp, maxSp != MaxSp);
        if (hpChanges)
        {
            // Taken before MaxHp changes. 50 of 200 becomes 75 of 300. Whoever lives keeps at
            // least 1, so a smaller maximum can't kill, and the dead stay at 0.
            var share = MaxHp > 0 ? (double)Hp / MaxHp : 1;
            MaxHp = maxHp;
            if (Hp > 0)
                Hp = (int)System.Math.Clamp(System.Math.Round(share * maxHp), 1, System.Math.Max(maxHp, 1));
        }

        if (spChanges)
        {
            // Unlike hit points these are cut off, not rounded, and may fall to 0: 33 of 100
            // becomes 16 of 50. From a maximum of 0 they start empty.
            var share = MaxSp > 0 ? (float)Sp / MaxSp : 0;
            MaxSp = maxSp;
            Sp = System.Math.Clamp((int)(share * maxSp), 0, maxSp);
        }

        var panel = IsUser ? LocalPlayer.Hud() : null;
        if (panel == null)
            return;
        if (hpChanges)
            panel.OnUpdateHp(true);
        if (spChanges)
            panel.OnUpdateSp();
    }

    protected override void CalcBuffStatus() => EnchantController.CalcBuffStatus(CurrentWeaponType);

    public void SetupSkill(IReadOnlyList<int> targetSkillIds)
    {
        SetSkills(MasterDataManager.I.GetMasterSkillDatas(targetSkillIds));
        // Without such a skill in the list the former UseItemSkillId stays.
        if (TryGetSkillId(SkillType.UseItem, 0, out var useItem))
            UseItemSkillId = useItem;
    }

    public int GetSkillNum(SkillType type) => TryGetSkillIds(type, out var ids) ? ids.Count : 0;

    /// <summary>
    /// Skill of a step of the chain; 0 behind its end. The player learns the steps one by one; whoever knows all ends with a final blow.
    /// </summary>
    public int GetNormalAttackSkillId(int comboIndex)
    {
        var type = IsGround ? SkillType.NormalAttackGround : SkillType.NormalAttackAerial;
        // At least 1, so that step 0 is looked up even when the human has no skill of the type.
        var count = System.Math.Max(1, GetSkillNum(type));
        if (IsUser && CurrentWeaponType != WeaponType.None)
        {
            var learnt = EnchantController.ClampMaxComboCount(count, type);
            // With four steps, all learnt, indices 0 to 3 are plain blows, 4 is the final one and
            // 5 gives 0. With two learnt, index 2 already gives 0. In the air there is no final
            // blow.
            if (comboIndex == count && IsGround && learnt == count)
                return GetSkillId(SkillType.FinalAttack, 0);
            count = learnt;
        }

        return comboIndex < count ? GetSkillId(type, comboIndex) : 0;
    }

    /// <summary>The chain begins anew, unless something lets it go on after a jump or roll.</summary>
    public override void ResetNormalAttackComboCount()
    {
        if (!IsUser || NormalAttackComboCount == 0)
            return;
        // The enchant is asked last, only when a next step exists and the chain could really go
        // on.
        if (!IsNormalJumpAttack && GetNormalAttackSkillId(NormalAttackComboCount) != 0 && EnchantController.EnchantComboContinuation())
            return;
        NormalAttackComboCount = 0;
        IsNormalJumpAttack = false;
    }

    public int GetSpecialSkillId() => GetSkillId(SkillType.SpecialSkill, 0);

    public ActionUsableType CheckUsableSpecialSkill() => CheckUsableSkill(GetSkillModel(GetSpecialSkillId()));

    public bool PlaySpecialSkill()
    {
        if (GetSkillModel(GetSpecialSkillId()) is not { } skill || !IsUsableSkill(skill))
            return false;
        // The skill is stored before the transition is worked out; its points are taken later, on
        // entering the attack.
        StateParam.SkillId = skill.Id;
        context.UpdateTransition();
        return true;
    }

    public ActionUsableType CheckUsableSkill(MasterSkill? skill)
    {
        if (skill is null)
            return ActionUsableType.Null;
        // Comes before the lock, so a lack of points is reported even when skills are forbidden
        // too. The price is the one after enchants, the same that UseSp takes.
        if (Sp < EnchantController.ModifyUseSp(skill))
            return ActionUsableType.NotEnoughSp;
        return StateParam.Locks.ForbiddenSkill ? ActionUsableType.ForbiddenSkill : ActionUsableType.Usable;
    }

    public override bool IsUsableSkill(MasterSkill skill) => CheckUsableSkill(skill) == ActionUsableType.Usable;

    public override void OnEnterSkillAttack(MasterSkill? skill)
    {
        if (skill is not null)
            UseSp(skill);
    }

    /// <summary>The skill takes the place of all others of its type.</summary>
    public IEnumerator ChangeSpecialSkill(int skillId)
    {
        if (GetSkillModel(skillId) is { } skill)
            yield return LoadAction(skill.ActionId, _ => ReplaceSkills(skill));
    }

    /// <summary>Takes the skill on if it is better than the one that is there.</summary>
    public IEnumerator AddExSkill(int skillId)
    {
        if (GetSkillModel(skillId) is not { } skill)
            yield break;
        // With equal priority the present skill stays; an empty place is filled in any case.
        if (GetSkillModel(GetSkillId((SkillType)skill.Type, 0)) is not { } present || present.Priority < skill.Priority)
            yield return ChangeSpecialSkill(skillId);
    }

    public override void Emotion(int emotionIndex, bool isPlayVoice)
    {
        if (CurrentStateType is not (CharacterStateType.Idle or CharacterStateType.Unbalance)
            || GetSkillModel(GetSkillId(SkillType.Emotion, emotionIndex)) is not { } skill)
            return;
        // Emotions from index 6 on have no voice here but are still acted.
        if (isPlayVoice && emotionIndex < EmotionVoices.Length)
            PlayVoice(EmotionVoices[emotionIndex]);
        Act(skill, CharacterStateType.Emotion);
    }

    public void Collect(int collectIndex) => Act(GetSkillModel(GetSkillId(SkillType.Collect, collectIndex)), CharacterStateType.Collecting);

    /// <summary>
    /// Opening a chest borrows the action of the first ground blow but enters the collecting state.
    /// </summary>
    public void OpenChest() => Act(GetSkillModel(GetSkillId(SkillType.NormalAttackGround, 0)), CharacterStateType.Collecting);

    /// <summary>Makes room for another of the party.</summary>
    public void PlayChangeAction()
    {
        StateParam.SkillId = GetSkillId(SkillType.Change, 0);
        context.SetState(CharacterStateType.Change);
    }

    public override void OnReceiveSkillEffectValues(int skillId, List<int>? effectValues) =>
        (receivedSkillId, receivedSkillEffectValues) = (skillId, effectValues);

    public override bool GetSkillEffectValues(int skillId, ref float effectValue, ref float enchantValue)
    {
        if (skillId != receivedSkillId || receivedSkillEffectValues is not { } values)
            return false;
        // A list with fewer than two values still counts as received and leaves the caller's
        // numbers as they were.
        if (values is [var effect, var enchant, ..])
            (effectValue, enchantValue) = (effect, enchant);
        return true;
    }

    /// <summary>A skill of another player is as much stronger here as it was there.</summary>
    public override void SetSkillEffectValues(ParameterEffectData data, int skillId)
    {
        // Starting from zero means that a short list adds nothing. Received values of 30 and 5 add
        // 30 to the effect and 5 to the enchant, each only if the data has one.
        var (effect, enchant) = (0f, 0f);
        if (!GetSkillEffectValues(skillId, ref effect, ref enchant))
            return;
        if (data.Effect != EffectType.None && effect > 0)
            data.EffectValue += (int)effect;
        if (data.Enchant.Id > 0 && enchant > 0)
            data.Enchant.Value += enchant;
    }

    /// <summary>
    /// Takes null so that callers can pass on a lookup that found nothing; the human then stays in
    /// its state.
    /// </summary>
    void Act(MasterSkill? skill, CharacterStateType state)
    {
        if (skill is null)
            return;
        StateParam.ActionId = skill.ActionId;
        SetState(state);
    }
}
