/*
 * Holds the outcome of one hit: its damage, the reactions it may cause, and how it looks and
 * sounds. One constructor reckons the hit from master data through SetUpDamageData, which lets
 * enchants alter the skill's effects before ConfirmDamage gets the numbers from BattleUtility. The
 * other takes finished numbers and leaves Args null. SetupNoDamage and SetupCounter alter a hit
 * that has already been set up. ParameterEffectManager later calls Apply, then PlayEffectInternal
 * and PlaySEInternal, which show whatever Value and HitEfficacy hold by then.
 */
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One hit that hurts: how much, how it went, and whether its target may keep its stand.</summary>
public sealed class DamageData : ParameterEffectData
{
    const float OthersScale = 0.5f;

    static readonly Color OtherUserColor = new(1, 1, 1, 0.75f);

    /// <summary>Reckons a hit of the attacker.</summary>
    /// <param name="enchant">Lent to an attacker that has lost its own since.</param>
    public DamageData(
        BaseObject? attacker, BaseObject target, MasterHit hit, Vector3 collisionPosition, EnchantController? enchant = null)
        : base(0, attacker)
    {
        AttackCollisionPosition = collisionPosition;
        // The lent controller is used only for a Character whose own is null. In all other cases
        // the hit is reckoned with the attacker as it stands.
        if (attacker is not Character character || character.EnchantController is not null || enchant is null)
        {
            SetUpDamageData(target, hit);
            return;
        }

        // SetUpDamageData and Reaction read the controller from the attacker, so it is put there
        // for the length of the call.
        character.EnchantController = enchant;
        try
        {
            SetUpDamageData(target, hit);
        }
        finally
        {
            // Runs even if the reckoning throws, or the attacker would keep what was only lent.
            // The check above made sure that null is what it held before.
            character.EnchantController = null!;
        }
    }

    /// <summary>Takes what the room tells of a hit that another client has reckoned.</summary>
    public DamageData(int value, BaseObject? attacker, bool reaction, bool knockBack, ElementType elementType, int elementValue)
        : base(value, attacker)
    {
        ElementDamageValue = elementValue;
        Element = elementType;
        // Only yes or no arrives here, not a strength: yes becomes the largest int, no becomes 0.
        // Down stays 0.
        Stagger = reaction ? int.MaxValue : 0;
        HitBack = knockBack ? int.MaxValue : 0;
        HasDamageEffect = value > 0;
        if (attacker != null)
            SkillId = attacker.CurrentSkill?.Id ?? 0;
    }

    public WeaponType WeaponType { get; set; }

    public ElementType Element { get; set; }

    public SkillType SkillType { get; set; }

    public int Stagger { get; set; }

    public int HitBack { get; set; }

    public int Down { get; set; }

    /// <summary>The hit is seen and heard.</summary>
    public bool HasDamageEffect { get; set; }

    /// <summary>How the damage came about, for the room. None for hits that came from there.</summary>
    public DamageArguments? Args { get; private set; }

    /// <summary>The part of <see cref="ParameterEffectData.Value"/> that the element did.</summary>
    public int ElementDamageValue { get; private set; }

    /// <summary>
    /// ParameterEffectManager reads this when the hit is queued, so a later change to Value or
    /// HitEfficacy doesn't alter whether the camera shakes.
    /// </summary>
    public override bool IsShakeCamera => HasDamageEffect && Value > 0 && !HitEfficacy.Contains(HitEfficacy.Guard);

    /// <summary>The target can't be hurt.</summary>
    public void SetupNoDamage()
    {
        Value = 0;
        if (Args is not null)
            Args.Guard = 0;
        InvalidateDamagemotion();
        // Replaces the whole set, so flags such as Critical or Killer are gone. Guard brings up
        // the guard label and keeps the camera still.
        HitEfficacy = HitEfficacy.Guard;
    }

    /// <summary>The target counters: half of the hit arrives.</summary>
    public void SetupCounter()
    {
        // The division rounds down, and the floor of 1 keeps a hit that hurts from vanishing: 7
        // becomes 3, 1 stays 1, 0 stays 0.
        Value = Value > 0 ? System.Math.Max(1, Value / 2) : 0;
        if (Args is not null)
            Args.Counter /= 2;
        InvalidateDamagemotion();
        HitEfficacy = HitEfficacy.Counter;
    }

    /// <summary>The target keeps its stand.</summary>
    public void InvalidateDamagemotion() => Stagger = HitBack = Down = 0;

    public override void Apply(BaseObject target) => target.ApplyDamage(this);

    public override void PlayEffectInternal(BaseObject target) => PlayHitEffect(target, true);

    /// <param name="withNumbers">False where the number has been shown already.</param>
    public void PlayHitEffect(BaseObject target, bool withNumbers)
    {
        if (!HasDamageEffect || target.IsInvisibleDamageEffect)
            return;
        if (withNumbers && Value > 0)
            ShowNumbers(target);
        // The guard label doesn't depend on withNumbers or on Value, so a guarded hit of 0 still
        // shows it.
        if (HitEfficacy.Contains(HitEfficacy.Guard))
            UIManager.I.InstantiateLabelDamage(target, static label => label.SetupGuard());
        if (HitEffect >= 1)
            CreateHitEffect(target);
    }

    public override void PlaySEInternal(BaseObject target)
    {
        if (target is not Character { SESoundSource: { } sound })
            return;
        // A target of type User gets this one sound only, however the hit went.
        if (target.CharacterType == CharacterControlType.User)
        {
            sound.Play(Cues.PlayerHit);
            return;
        }

        // Any one of these flags is enough. The sounds add up: a guarded hit plays Guarded and
        // then the attacker's sound below.
        if (target.DefenseStateController.IsCutDamage || (HitEfficacy & (HitEfficacy.Guard | HitEfficacy.ResistWeapon)) != 0)
            sound.Play(Cues.Guarded);
        if (HitEfficacy.Contains(HitEfficacy.EffectiveWeapon))
            sound.Play(Cues.Hurts);
        var name = Attacker == null ? "" : Attacker!.GetAttackDamageSEName();
        sound.Play(name.Length > 0 ? name : Cues.Blow);
    }

    /// <param name="isOthers">Another player did it: the number is small and pale.</param>
    public static void CreateLabelDamage(
        int damageValue, int elementDamageValue, ElementType element, HitEfficacy efficacy, BaseObject target, bool isOthers,
        bool isImmidiate)
    {
        var colour = target.CharacterType == CharacterControlType.Enemy ? ColorType.ToEnemyDamage : ColorType.ToUserDamage;
        UIManager.I.InstantiateLabelDamage(target, label =>
        {
            label.Setup(damageValue, efficacy, colour, elementDamageValue, element, isOthers ? OthersScale : null);
            if (isOthers)
                label.SetColor(OtherUserColor);
        }, isImmidiate);
    }

    public static void CreateLabelDamageOthers(int damageValue, int elementDamageValue, ElementType element, BaseObject target) =>
        CreateLabelDamage(damageValue, elementDamageValue, element, HitEfficacy.Normal, target, true, false);

    void SetUpDamageData(BaseObject target, MasterHit hit)
    {
        FontColorType = target.CharacterType == CharacterControlType.Enemy ? ColorType.ToEnemyDamage : ColorType.ToUserDamage;
        HasDamageEffect = hit.AtkFactor > 0;
        // OverElement puts the attacker's element in place of the hit's own. Without an attacker
        // the hit's element stands.
        Element = hit.OverElement && Attacker != null ? Attacker.AttackElementType : hit.Element;
        SkillType = SkillTypeOf(hit);
        WeaponType = BattleUtility.GetWeaponType(Attacker);
        SetEffectAndEnchant(hit, Attacker);
        if (Attacker is Character attacker && attacker.EnchantController is { } enchants)
        {
            // Has to follow SetEffectAndEnchant, which assigns EffectValue and Enchant from the
            // hit and would overwrite changes made to them here.
            enchants.ModifyEffectValue(this, SkillType, hit);
            enchants.AddEnchantValue(this, SkillType, hit);
        }

        // Must exist before ConfirmDamage, which hands this object to CalculateDamage. Each factor
        // starts at 100; a Counter still at 100 becomes 50 in SetupCounter.
        Args = new DamageArguments
        {
            Factor = 100, Weapon = 100, Killer = 100, Element = 100, Guard = 100, Critical = 100, Handicap = 100, Random = 100,
            Enchant = 100, Counter = 100,
        };
        ConfirmDamage(hit, target);
        // Comes last because the choice depends on HitEfficacy, which ConfirmDamage sets.
        HitEffect = DamageEffectUtil.GetEffectId(this);
    }

    void ConfirmDamage(MasterHit hit, BaseObject target)
    {
        BattleUtility.CalculateDamage(
            hit, Attacker, target, Element, WeaponType, out var efficacy, out var total, out var element, Args);
        (Value, ElementDamageValue) = (total, element);
        // A hit that did nothing, in total and by element, counts as guarded whatever efficacy was
        // reported.
        HitEfficacy = total == 0 && element == 0 ? HitEfficacy.Guard : efficacy;
        // Guarded and countered hits leave here, so Stagger, HitBack and Down keep their 0.
        if (HitEfficacy.IsInvalidReaction())
        {
            SpecialEffectProcessor.OnInvalidReaction(this);
            return;
        }

        Stagger = Reaction(hit, ReactionType.Stagger, hit.Stagger);
        HitBack = Reaction(hit, ReactionType.HitBack, hit.HitBack);
        Down = Reaction(hit, ReactionType.Down, hit.Down);
    }

    /// <summary>
    /// Without an attacking Character that has enchants, the value from the master data goes
    /// through unchanged.
    /// </summary>
    int Reaction(MasterHit hit, ReactionType type, int value) =>
        Attacker is Character attacker && attacker.EnchantController is { } enchants ? enchants.ModifyReactionValue(type, value, hit) : value;

    void ShowNumbers(BaseObject target)
    {
        if (!HitEfficacy.Contains(HitEfficacy.Counter))
        {
            ShowNumber(HitEfficacy, target);
            return;
        }

        // A countered hit makes two labels, but the Counter one is left out when the target's Hp
        // is no more than Value: with both at 50 only the normal one appears.
        if (target.Hp > Value)
            ShowNumber(HitEfficacy.Counter, target);
        ShowNumber(HitEfficacy.Normal, target);
    }

    void ShowNumber(HitEfficacy efficacy, BaseObject target)
    {
        var isOthers = target.CharacterType == CharacterControlType.Enemy && Attacker != null &&
            Attacker.CharacterType == CharacterControlType.OtherUser;
        // Value includes the element's part, so that is taken off for the main number: 100 with 30
        // by element shows as 70 and 30.
        CreateLabelDamage(Value - ElementDamageValue, ElementDamageValue, Element, efficacy, target, isOthers, isOthers);
    }

    void CreateHitEffect(BaseObject target)
    {
        var place = (target.HitPosition ?? target.GetCenterPosition()) - target.Transform.Position;
        // The effect hangs on the target's transform, so the distance is divided by its scale and
        // X is flipped for a target with IsLeft. A place of (2, 1) at scale 2 gives (-1, 0.5)
        // there.
        var offset = new Vector3(target.IsLeft ? -place.X : place.X, place.Y, 0) / target.BaseScale;
        EffectManager.I.Create(HitEffect, target.Transform, effect =>
        {
            effect.LocalPosition = offset;
            target.SetHitEffect(effect);
        });
    }
}
