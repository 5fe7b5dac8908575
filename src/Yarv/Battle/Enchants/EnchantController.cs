using System;
using System.Collections.Generic;
using Yarv.MMO;
using Yarv.Network;
using Yarv.WebAPI.Model;
using Random = Engine.Random;

namespace Yarv;

/// <summary>
/// The enchants of one character, and what its abilities, its equipment and the player's titles add. Every number of a fight passes through
/// here.
/// </summary>
public sealed partial class EnchantController(Character owner)
{
    /// <summary>One new enchant of so many is remarked on.</summary>
    const int VoiceChance = 5;

    /// <summary>What each success leaves of the chance to give an ailment to anybody but the player.</summary>
    const float OthersLotteryRatio = 0.8f;

    // What an effect changes about other enchants, by its parameter 1.
    const int TimeOfEnchants = 1;
    const int StrengthOfEnchants = 2;

    readonly List<EnchantEntity> enchants = new(3);
    readonly EnchantBehaviorLists behaviors = new();
    readonly EnchantEffectSummarizer passives = new(owner);
    readonly Dictionary<int, EnchantLottery> lotteries = new(5);
    bool isMainChara = true;
    bool isMainCharaChanged;

    /// <summary>False while the character rides: its enchants wait.</summary>
    public bool Enabled { get; set; } = true;

    /// <param name="duration">In seconds; without one, the enchant's own.</param>
    /// <param name="enchantEffectValue">The strength; 0 for the enchant's own.</param>
    /// <returns>Null when the owner doesn't take it.</returns>
    public EnchantEntity? Add(int id, float? duration = null, float enchantEffectValue = 0)
    {
        if (DefenseStateController.IsNoHitInEvent(owner) || MasterDataManager.I.MasterDataEnchant.Get(id) is not { } model)
            return null;
        var defence = owner.DefenseStateController;
        var isFieldsOwn = duration is float.PositiveInfinity;
        if (EnchantUtils.IsBad(model) && !isFieldsOwn && (defence.IsAvoidDamage || defence.IsNoDamage))
            return null;
        return IsInvalidEnchant(model) || AcceptanceOf(model) == 0 || !EnchantUtils.HasJob(owner, model.TargetJobId)
            ? null
            : AddConfirm(model, duration, enchantEffectValue);
    }

    /// <summary>For as long as the owner stays in the field.</summary>
    public EnchantEntity? AddFieldEnchant(int id) => Add(id, float.PositiveInfinity);

    /// <summary>Whatever the owner's defence says.</summary>
    public void AddForce(int id)
    {
        if (MasterDataManager.I.MasterDataEnchant.Get(id) is { } model)
            AddConfirm(model, null, 0);
    }

    /// <param name="effectValue">Without one, all of that id go.</param>
    public bool Remove(int enchantId, int? effectValue = null)
    {
        EnchantEntity? last = null;
        for (var i = 0; i < enchants.Count; i++)
            if (enchants[i] is var enchant && enchant.Id == enchantId && (effectValue is null || enchant.EffectValue == 0 || enchant.EffectValue == effectValue))
            {
                RemoveAt(i--);
                last = enchant;
            }

        if (last is null)
            return false;
        OnChangeEnchantList();
        CharacterVoiceUtils.PlayVoiceRemoveEnchant(owner, last);
        return true;
    }

    public void Remove(Predicate<EnchantEntity> match)
    {
        var count = enchants.Count;
        for (var i = count - 1; i >= 0; i--)
            if (match(enchants[i]))
                Dismiss(enchants[i]);
        if (enchants.Count != count)
            OnChangeEnchantList();
    }

    public void Clear(bool onlyBattleEnchant)
    {
        var count = enchants.Count;
        for (var i = count - 1; i >= 0; i--)
            if (!onlyBattleEnchant || enchants[i].Remover.IsBattleOnly)
                RemoveAt(i);
        lotteries.Clear();
        if (enchants.Count != count)
            OnChangeEnchantList();
    }

    /// <summary>More skill points let go on for longer what they pay for.</summary>
    public void ResetEnchant(EnchantResetType resetType)
    {
        if (resetType != EnchantResetType.Sp)
            return;
        for (var i = 0; i < enchants.Count; i++)
            if (enchants[i].Remover.IsSpLack)
                Add(enchants[i].Id);
    }

    public EnchantEntity? Find(int enchantId)
    {
        foreach (var enchant in enchants)
            if (enchant.Id == enchantId)
                return enchant;
        return null;
    }

    public bool Contains(int enchantId) => Find(enchantId) is not null;

    public bool ContainsGroup(int group) => FindGroup(group) is not null;

    public bool HasEnchants() => enchants.Count > 0;

    public bool HasBadEnchant()
    {
        foreach (var enchant in enchants)
            if (enchant.IsBad)
                return true;
        return false;
    }

    /// <summary>There is something for a cure to heal.</summary>
    public bool IsEffectiveCure(EffectType effect) => effect == EffectType.CureAll && HasBadEnchant();

    /// <summary>Something keeps the owner from going where he wants to.</summary>
    public bool IsStopEnchant()
    {
        foreach (var enchant in enchants)
            if (enchant.IsStopping)
                return true;
        return false;
    }

    public void OnUpdate()
    {
        PauseLooksForTalk();
        var isUpdating = Enabled && !DefenseStateController.IsNoHitInEvent(owner);
        var isStill = EnchantUtils.IsDungeonStill;
        var count = enchants.Count;
        for (var i = count - 1; i >= 0; i--)
        {
            var enchant = enchants[i];
            var isRunning = (isUpdating || enchant.Remover.IsDeckElapse) && (!isStill || enchant.IsStopping);
            if ((isRunning || enchant.IsByServer) && !(isMainChara ? enchant.OnUpdateMainChara() : enchant.OnUpdateDeckChara()))
                RemoveAt(i);
        }

        if (enchants.Count != count)
            OnChangeEnchantList();
        if (!isUpdating)
            return;
        passives.OnUpdate(isMainChara);
        foreach (var lottery in lotteries.Values)
            lottery.OnUpdate();
        if (isMainCharaChanged)
            OnChangeEnchantList();
        isMainCharaChanged = false;
    }

    public void OnChangeMainChara(bool isMainChara)
    {
        this.isMainChara = isMainChara;
        isMainCharaChanged |= isMainChara;
        behaviors.OnChangeMainChara();
        passives.OnChangeMainChara();
        if (isMainChara && owner.IsOwnCharacter && LocalPlayer.Hud() is { } hud)
            hud.EtherBonus.OnChangeMainChara(enchants);
        InvokeActivateFlag();
    }

    /// <summary>The owner takes part of a hit: its enchants may end, new ones may begin.</summary>
    public void OnApplyDamage(ParameterEffectData effect)
    {
        if (effect is DamageData)
            foreach (var enchant in enchants)
                enchant.Remover.OnHit();
        if (MasterDataManager.I.MasterDataEnchant.Get(effect.Enchant.Id) is not { } model || !EnchantUtils.HasJob(owner, model.TargetJobId))
            return;

        float duration = model.EffectiveTime;
        var isBad = EnchantUtils.IsBad(model);
        if (isBad && !TryInflict(model, effect.Enchant, ref duration))
            return;
        var attacker = effect.Attacker;
        if (AddConfirm(model, duration, effect.Enchant.Value, attacker == null ? 0 : attacker.SyncId, isLevelup: true) is null)
            return;
        HealOnEnchant(model);
        if (isBad && owner.TeamId == TeamID.Enemy && attacker is Character { EnchantController: { } attacking })
            attacking.HealOnCurse();
    }

    /// <summary>The effects of a kind that are at work.</summary>
    EnchantBehaviorWalk Of(EnchantEffectType type) => new(owner, behaviors[type], passives[type]);

    /// <summary>In percent, without its fraction.</summary>
    int AcceptanceOf(MasterEnchant model) => owner.CurrentStatus.ResDebuffs.GetValue(model.ResistType);

    EnchantEntity? FindGroup(int group)
    {
        foreach (var enchant in enchants)
            if (enchant.Group == group)
                return enchant;
        return null;
    }

    /// <summary>Of a kind without a group, those of different strengths stand beside each other.</summary>
    EnchantEntity? Find(int enchantId, int strength)
    {
        if (strength < 1)
            return Find(enchantId);
        foreach (var enchant in enchants)
            if (enchant.Id == enchantId && enchant.EffectValue == strength)
                return enchant;
        return null;
    }

    /// <summary>The owner can't get it now, or never.</summary>
    bool IsInvalidEnchant(MasterEnchant model)
    {
        if (owner.IsDead() || model.ResistType != ResistType.None && AcceptanceOf(model) == 0)
            return true;
        if (EnchantUtils.IsBad(model)
            && (owner.CurrentStateType.IsInvalidBadEnchant() || owner.CurrentSkill?.Type == (int)SkillType.EnemySpecialAttack))
            return true;
        if (model.Group > 0)
            foreach (var effect in Of(EnchantEffectType.InvalidEnchant))
                if (effect[0] == model.Group && (effect[1] < 1 || effect[1] >= model.Priority))
                    return true;
        return false;
    }

    /// <summary>Draws whether the owner gets an ailment.</summary>
    bool TryInflict(MasterEnchant model, ParameterEffectData.EnchantData offer, ref float duration)
    {
        if (Contains(model.Id) || IsInvalidEnchant(model) || AcceptanceOf(model) is var acceptance && acceptance < 1)
            return false;
        if (!lotteries.TryGetValue(model.Id, out var lottery))
            lotteries.Add(model.Id, lottery = new EnchantLottery(owner.IsOwnCharacter ? 1 : OthersLotteryRatio, acceptance));
        lottery.Lottery(offer.Value);
        lottery.UpdateDurationRatio(offer.DurationRatio);
        if (!lottery.IsSucceed)
            return false;
        duration = lottery.ModifyDuration(duration);
        lottery.OnAction();
        return true;
    }

    /// <summary>Puts an enchant in its place: beside the others, into the place of one of its group, or as a new start of itself.</summary>
    /// <param name="isLevelup">Together with one of its group it becomes one of a higher level.</param>
    EnchantEntity? AddConfirm(MasterEnchant model, float? duration, float strength, long attackerSyncId = 0, bool isLevelup = false)
    {
        var same = Find(model.Id, EnchantUtils.IsBad(model) ? 0 : (int)strength);
        var rival = same ?? (model.Group > 0 ? FindGroup(model.Group) : null);
        if (same is null && model.Priority < rival?.Priority)
            return null;

        var left = 0f;
        if (isLevelup && rival is { Level: >= 1, Group: >= 1 } && model.Priority == rival.Priority)
        {
            model = MasterDataManager.I.MasterDataEnchant.Get(model.Group, rival.Level + model.Level) ?? model;
            left = rival.RemainingTime;
        }

        var isNew = same is null || same.Id != model.Id;
        if (isNew && rival is not null)
            Dismiss(rival);
        var enchant = isNew ? File(model) : same!;
        enchant.Remover.Duration = duration ?? model.EffectiveTime;
        if (isNew)
        {
            ShowArrival(enchant, model);
            enchant.OnAdd();
        }
        else
            enchant.Restart();

        Strengthen(enchant, strength);
        Lengthen(enchant, model, left);
        if (isNew)
            OnChangeEnchantList();
        if (owner.CharacterType == CharacterControlType.Enemy)
            MmoManager.I.AddChangeStateData(owner.SyncId, attackerSyncId, false, false, false, enchant);
        return enchant;
    }

    /// <summary>Gives an enchant its strength, and what other effects add to it.</summary>
    void Strengthen(EnchantEntity enchant, float strength)
    {
        enchant.SetStrength(strength);
        foreach (var effect in Of(EnchantEffectType.ModifyEnchant))
            if (effect[1] == StrengthOfEnchants && Concerns(effect, enchant))
                enchant.Modify(effect.Strength, effect.IsShare);
    }

    /// <summary>Other effects let an enchant last longer, also beyond its usual limit.</summary>
    /// <param name="left">Seconds of the one before it.</param>
    void Lengthen(EnchantEntity enchant, MasterEnchant model, float left)
    {
        var (duration, longest) = (enchant.Remover.Duration + left, (float)model.MaxEffectiveTime);
        foreach (var effect in Of(EnchantEffectType.ModifyEnchant))
            if (effect[1] == TimeOfEnchants && Concerns(effect, enchant))
                (duration, longest) = (duration + effect.AmountOf(model.EffectiveTime), longest + effect.AmountOf(model.MaxEffectiveTime));
        if (float.IsFinite(enchant.Remover.Duration))
            enchant.Remover.Duration = MathF.Min(duration, longest);
    }

    /// <summary>By group, and by being an ailment or from a meal.</summary>
    static bool Concerns(EnchantBehavior effect, EnchantEntity enchant) =>
        (effect[0] == 0 || effect[0] == enchant.Group) && enchant.IsBad == ((effect[4] & 1) != 0) && enchant.IsFood == ((effect[4] & 2) != 0);

    EnchantEntity File(MasterEnchant model)
    {
        var enchant = new EnchantEntity(model, owner);
        enchants.Add(enchant);
        foreach (var behavior in enchant.Behaviors)
            behaviors.Add(behavior);
        return enchant;
    }

    void ShowArrival(EnchantEntity enchant, MasterEnchant model)
    {
        if (owner.IsOwnCharacter && Random.Int(0, VoiceChance) == 0)
            CharacterVoiceUtils.PlayVoiceAddEnchant(owner, enchant);
        if (owner.CharacterType is CharacterControlType.User or CharacterControlType.Enemy && EnchantUtils.HasJob(owner, model.TargetJobId))
            owner.PlayAssociatedEffect(enchant.IsBad ? Effects.Weakened : Effects.Strengthened);
    }

    void RemoveAt(int index)
    {
        var enchant = enchants[index];
        enchants.RemoveAt(index);
        foreach (var behavior in enchant.Behaviors)
            behaviors.Remove(behavior);
        enchant.OnRemove();
    }

    void Dismiss(EnchantEntity enchant)
    {
        RemoveAt(enchants.IndexOf(enchant));
        CharacterVoiceUtils.PlayVoiceRemoveEnchant(owner, enchant);
    }

    void OnChangeEnchantList()
    {
        ApplyBaseColor();
        EnableStrongest();
        owner.CalcCurrentStatus();
        InvokeActivateFlag();
        if (!BattleSceneManager.IsValid)
            return;
        if (owner.IsOwnCharacter)
            UpdateEnchantIcons();
        UpdateLabelNameEnchantIcons();
    }

    /// <summary>Of several of one id only the strongest works; of equals the first.</summary>
    void EnableStrongest()
    {
        for (var i = 0; i < enchants.Count; i++)
        {
            var isStrongest = true;
            for (var k = 0; k < enchants.Count; k++)
                if (enchants[k].Id == enchants[i].Id && k != i)
                    isStrongest &= enchants[i].EffectValue > enchants[k].EffectValue || enchants[i].EffectValue == enchants[k].EffectValue && i < k;
            enchants[i].IsEnabledEffect = isStrongest;
        }
    }
}
