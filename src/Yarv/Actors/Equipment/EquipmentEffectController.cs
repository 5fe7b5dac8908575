/*
 * Keeps the effects of a character's weapon, head and body piece in two lists: StayEffect for
 * those that are attached and switched on and off, OnceEffect for those played per event. Setup
 * compares the ids of the pieces with what is worn, clears both lists and refills them through
 * Create, which turns the flags in the tables into effects. SetEnabled, SetUILayer and
 * SetPositionOffset also store their value for effects made later. Events such as OnJump go
 * through Play, movement through SetActive.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The effects that come with what a character wears: some stay on it, others flash when something happens.</summary>
public sealed class EquipmentEffectController
{
    /// <summary>
    /// A type listed here makes a StayEffect, one in OnceTypes a OnceEffect; a new flag shows
    /// nothing until it is in one of the two.
    /// </summary>
    static readonly EquipmentEffectTypeFlag[] StayTypes =
        [EquipmentEffectTypeFlag.Always, EquipmentEffectTypeFlag.Running, EquipmentEffectTypeFlag.Rolling];

    /// <summary>With how many may be seen at a time.</summary>
    static readonly (EquipmentEffectTypeFlag Type, int Limit)[] OnceTypes =
        [(EquipmentEffectTypeFlag.OnHitOwnAttack, 3), (EquipmentEffectTypeFlag.OnDamaged, 1), (EquipmentEffectTypeFlag.OnJump, 1)];

    readonly List<StayEffect> stayEffects = new(1);
    readonly List<OnceEffect> onceEffects = new(1);
    (int Weapon, int Head, int Body) worn;
    bool isEnabled = true;
    bool isUILayer;
    Vector3 offset;

    /// <summary>Does nothing when the character wears what it wore. In a fight only the player's own effects show at the lowest level.</summary>
    public void Setup(Character character, MasterEquipment? masterWeapon, MasterEquipment? masterHead, MasterEquipment? masterBody)
    {
        if (BattleSceneManager.IsValid
            && character.CharacterType != CharacterControlType.User
            && GlobalDataManager.I.SettingManager.ParticleUpdateLevel == GraphicsLevel.Low)
        {
            // Also resets worn, so that the next Setup outside these conditions builds the effects
            // again even for the same pieces.
            ClearEffects();
            return;
        }

        // A missing piece counts as 0, so a character without any equals the cleared state and
        // returns below.
        var ids = (masterWeapon?.Id ?? 0, masterHead?.Id ?? 0, masterBody?.Id ?? 0);
        if (ids == worn)
            return;
        ClearEffects();
        // Has to follow ClearEffects, which sets worn back to default; otherwise the ids would be
        // lost and the same pieces be built anew.
        worn = ids;
        Create(character, masterWeapon, "Weapon_R");
        Create(character, masterHead, "j_head");
        Create(character, masterBody, "j_spine2");
    }

    public void SetEnabled(bool value)
    {
        isEnabled = value;
        foreach (var effect in stayEffects)
            effect.SetEnabled(value);
    }

    /// <summary>On screens the effects are drawn with the character.</summary>
    public void SetUILayer(bool value)
    {
        isUILayer = value;
        foreach (var effect in stayEffects)
            effect.SetUILayer(value);
    }

    public void SetSortingOrder(int ownerSortingOrder)
    {
        // Not stored: a stay effect that arrives later takes the order from its owner's body
        // renderer when it enters the UI layer.
        foreach (var effect in stayEffects)
            effect.SetSortingOrder(ownerSortingOrder);
    }

    public void SetPositionOffset(Vector3 value)
    {
        if (value == offset)
            return;
        offset = value;
        foreach (var effect in stayEffects)
            effect.SetPositionOffset(value);
    }

    /// <summary>Shows at whom the character hit.</summary>
    public void OnHitOwnAttack(BaseObject target)
    {
        if (target != null && target.CharacterType == CharacterControlType.Enemy)
            Play(EquipmentEffectTypeFlag.OnHitOwnAttack, target.Transform);
    }

    public void OnDamaged() => Play(EquipmentEffectTypeFlag.OnDamaged);

    public void OnJump() => Play(EquipmentEffectTypeFlag.OnJump);

    public void SetActiveRunning(bool value) => SetActive(EquipmentEffectTypeFlag.Running, value);

    public void SetActiveRolling(bool value) => SetActive(EquipmentEffectTypeFlag.Rolling, value);

    public void Cleanup()
    {
        ClearEffects();
        (isEnabled, isUILayer, offset) = (true, false, Vector3.Zero);
    }

    /// <summary>
    /// Always is 0, so the mask test can't find it and only equality does, when no flag is set. 12
    /// matches Running (4) and OnJump (8), but not Always.
    /// </summary>
    static bool Matches(EquipmentEffectTypeFlag flags, EquipmentEffectTypeFlag type) => flags == type || (flags & type) != 0;

    void Create(Character owner, MasterEquipment? piece, string boneName)
    {
        if (piece is null)
            return;
        var bone = owner.SearchTransform(boneName);
        Create(owner, piece.EquipEffectId, (EquipmentEffectTypeFlag)piece.EquipEffectType, bone);
        Create(owner, piece.EquipEffectId2, (EquipmentEffectTypeFlag)piece.EquipEffectType2, bone);
    }

    void Create(Character owner, int id, EquipmentEffectTypeFlag flags, Transform? bone)
    {
        if (id <= 0)
            return;
        foreach (var type in StayTypes)
            if (Matches(flags, type))
            {
                // One object per matching type: 20 gives two with the same id, one for Running and
                // one for Rolling, each switched by itself.
                var effect = new StayEffect(id, type, owner);
                effect.SetEnabled(isEnabled);
                effect.SetUILayer(isUILayer);
                effect.SetPositionOffset(offset);
                effect.Play(bone);
                stayEffects.Add(effect);
            }

        foreach (var (type, limit) in OnceTypes)
            if (Matches(flags, type))
                onceEffects.Add(new OnceEffect(id, type, bone, limit));
    }

    void SetActive(EquipmentEffectTypeFlag type, bool value)
    {
        foreach (var effect in stayEffects)
            if (effect.Type == type)
                effect.SetActive(value);
    }

    void Play(EquipmentEffectTypeFlag type, Transform? target = null)
    {
        if (!isEnabled)
            return;
        foreach (var effect in onceEffects)
            if (effect.Type == type)
                effect.Play(target);
    }

    void ClearEffects()
    {
        // Runs before the lists are emptied: it also marks stay effects that are still loading, so
        // that a late arrival is cleaned up at once.
        foreach (var effect in stayEffects)
            effect.Cleanup();
        foreach (var effect in onceEffects)
            effect.Cleanup();
        stayEffects.Clear();
        onceEffects.Clear();
        worn = default;
    }
}
