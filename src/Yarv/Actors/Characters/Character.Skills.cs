using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using System.Numerics;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// Which skills the character has, and how they begin.
public abstract partial class Character
{
    /// <summary>Shot where no weapon says otherwise.</summary>
    const int DefaultBulletId = 3;

    bool isLockedMotionSpeed;

    readonly Dictionary<SkillType, List<int>> skillIds = [];

    /// <summary>Those that the character can choose from. A slot is null where the tables don't know the skill.</summary>
    public MasterSkill?[] SkillModels { get; private set; } = [];

    public MasterSkill? GetSkillModel(int skillId) => MasterDataManager.I.MasterDataSkills[skillId];

    public bool HasSkill(SkillType type) => skillIds.ContainsKey(type);

    public bool TryGetSkillIds(SkillType type, [NotNullWhen(true)] out List<int>? ids) => skillIds.TryGetValue(type, out ids);

    /// <summary>0 for none.</summary>
    public int GetSkillId(SkillType type, int index) => TryGetSkillId(type, index, out var id) ? id : 0;

    public bool TryGetSkillId(SkillType type, int index, out int id)
    {
        var found = TryGetSkillIds(type, out var ids) && index >= 0 && index < ids.Count;
        id = found ? ids![index] : 0;
        return found;
    }

    public bool IsUsableSkill(int skillIndex) =>
        skillIndex >= 0 && skillIndex < SkillModels.Length && SkillModels[skillIndex] is { } skill && IsUsableSkill(skill);

    public virtual bool IsUsableSkill(MasterSkill skill) => true;

    public virtual void PlayAttack(int skillIndex) => PlaySkillFromIndex(skillIndex);

    /// <summary>Begins a skill by the character's own decision. False when it can't.</summary>
    public bool PlaySkillFromIndex(int skillIndex)
    {
        if (!IsUsableSkill(skillIndex))
            return false;
        var skill = SkillModels[skillIndex]!;
        StateParam.SkillId = skill.Id;
        if (NeedsCharge(skill) && !IsDying)
            SetState(CharacterStateType.Charge);
        StateContext.UpdateTransition();
        return true;
    }

    /// <summary>Begins a skill because somebody else has decided so: the client that runs the character, or a script.</summary>
    public void PlaySkillFromID(int skillId, List<int>? effectValues = null)
    {
        if (!IsCompleteSetup)
            return;
        StateParam.SkillId = skillId;
        var skill = GetSkillModel(skillId);
        if (CharacterType is CharacterControlType.OtherUser or CharacterControlType.Enemy)
            FollowSkill(skill, skillId, effectValues);
        else if (CharacterType == CharacterControlType.User && skill is not null)
        {
            PlayEmotion(skill.ActionId);
            StateParam.SkillId = 0;
        }

        StateContext.UpdateTransition();
    }

    /// <summary>Plays an action that has no skill.</summary>
    public void PlayEmotion(int emotionActionId)
    {
        StateParam.ActionId = emotionActionId;
        StateContext.SetState(CharacterStateType.Emotion, null);
    }

    public virtual void Emotion(int emotionIndex, bool isPlayVoice)
    {
    }

    /// <summary>A skill begins; humans pay for it.</summary>
    public virtual void OnEnterSkillAttack(MasterSkill? skillModel)
    {
    }

    /// <summary>Values that another player's abilities give to a skill.</summary>
    public virtual void OnReceiveSkillEffectValues(int skillId, List<int> effectValues)
    {
    }

    /// <summary>Makes the area in which a hit of the current skill counts. Null when this client doesn't decide on that hit.</summary>
    /// <param name="lifetime">In seconds; −1 without end.</param>
    public virtual AttackCollision? CreateAttackCollision(
        int hitIndex, float lifetime, bool isOnce, string parentName, Vector3 offset, Vector3 size)
    {
        if (CurrentSkill?.Hits is not { } hits || hitIndex < 0 || hitIndex >= hits.Count)
            return null;
        if (CharacterType == CharacterControlType.OtherUser && !hits[hitIndex].Target.Contains(AttackTarget.Friend))
            return null;
        var attack = AttackCollision.CreateAttackBoxCollision(this, hits[hitIndex], lifetime, isOnce, parentName, offset, size);
        attack.Skill = CurrentSkill;
        return attack;
    }

    /// <summary>Shoots a bullet of the current skill.</summary>
    /// <inheritdoc cref="Shoot"/>
    public virtual void ShootBullet(int bulletId, int hitId, float speed, float rotate, string parentName, Vector3 offset, int lifeTime) =>
        Shoot(CurrentSkill, bulletId, hitId, speed, rotate, parentName, offset, lifeTime);

    /// <param name="bulletId">0 for the bullet of the weapon.</param>
    /// <param name="rotation">In degrees.</param>
    /// <param name="lifeTime">In seconds; below 1, the bullet's own.</param>
    public void Shoot(
        MasterSkill? skill, int bulletId, int hitId, float speed, float rotation, string startTransformName, Vector3 offset, int lifeTime)
    {
        if (bulletId == 0)
        {
            var weapon = DataSet.GetEquippedEquipment(EquipPositionType.Weapon, isDefault: true, isAvatar: false);
            bulletId = weapon?.BulletId ?? DefaultBulletId;
        }

        BulletManager.I.CreateBullet(this, skill, hitId, bulletId, speed, rotation, startTransformName, offset, lifeTime);
    }

    /// <summary>Other players' chains are told by the room.</summary>
    public void IncrementNormalAttackComboCount()
    {
        if (CharacterType != CharacterControlType.OtherUser)
            NormalAttackComboCount++;
    }

    public virtual void ResetNormalAttackComboCount()
    {
    }

    /// <summary>Gives the character its skills, in place of those it had.</summary>
    public void SetSkills(MasterSkill?[] skills)
    {
        SkillModels = skills;
        skillIds.Clear();
        foreach (var skill in skills)
        {
            if (skill is null)
                continue;
            if (!TryGetSkillIds((SkillType)skill.Type, out var ids))
                skillIds.Add((SkillType)skill.Type, ids = []);
            ids.Add(skill.Id);
        }
    }

    /// <summary>The skill becomes the only one of its type.</summary>
    protected void ReplaceSkills(MasterSkill skill) => SetSkills([.. SkillModels.Where(other => other?.Type != skill.Type), skill]);

    bool NeedsCharge(MasterSkill? skill) => skill is { Type: (int)SkillType.EnemySpecialAttack } && SkillCastTime > 0;

    void FollowSkill(MasterSkill? skill, int skillId, List<int>? effectValues)
    {
        if (NeedsCharge(skill))
        {
            SetState(CharacterStateType.Charge);
            return;
        }

        if (effectValues is not null)
            OnReceiveSkillEffectValues(skillId, effectValues);
        var isRolling = skill is { Type: (int)SkillType.RollingAttack };
        StateContext.SetState(isRolling ? CharacterStateType.RollingAttack : CharacterStateType.SkillAttack, null);
    }
}
