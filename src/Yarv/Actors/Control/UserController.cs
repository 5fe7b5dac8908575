/*
 * Links the player's character to the user, the pad and the network. It gives name, depth and
 * sorting order, passes damage on, and holds the button of the special skill, which
 * SetupSkillIcons fills and Cleanup drops. Each frame it renews the pad's icon from the owner's
 * state if the pad asks for it. Wishes go through State, which belongs to the owner, so there must
 * be an owner before any gesture arrives.
 */
using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Turns what the finger does into what the player's character wants. It moves nothing itself: the character's states act on the wishes.
/// </summary>
public abstract partial class UserController : ControllerBase
{
    /// <summary>Of skills that no ability has brought.</summary>
    public const int DefaultSkillIcon = 380101;

    readonly EffectiveCharaChanger effectiveCharaChanger = new();

    public override CharacterControlType CharacterType => CharacterControlType.User;

    /// <summary>The button of the special skill; null without one.</summary>
    public ActionSkill? SkillItem { get; private set; }

    protected CharacterStateParams State => Owner.StateParam;

    /// <summary>Looks up the special skill and loads its icon.</summary>
    public IEnumerator SetupSkillIcons(Action? onComplete = null)
    {
        if (Owner is Human human && MasterDataManager.I.MasterDataSkills.Get(human.GetSpecialSkillId()) is { } skill)
            yield return LoadSkillIcon(human, skill.Id);
        else
            SkillItem = null;
        // Called with or without a skill, and only after the icon's loading has ended, so whoever
        // waits for it isn't left hanging.
        onComplete?.Invoke();
    }

    public override string GetName() => UserManager.I.MyUserModel?.Name ?? "";

    /// <summary>
    /// The battle's depth goes first, then the school's; with neither the character keeps its own
    /// Z.
    /// </summary>
    public override float GetPositionZ() =>
        BattleDepth(BattleDepthType.UserCharacter)
        ?? (SchoolSceneManager.IsValid ? SchoolDepthValue.Get(BattleDepthType.UserCharacter) : Owner.Transform.Position.Z);

    /// <summary>
    /// The school's order by depth holds only while no battle scene is there. Otherwise it is 150
    /// when riding and 5 when not.
    /// </summary>
    public override int GetSortingOrder() =>
        SchoolSceneManager.IsValid && !BattleSceneManager.IsValid ? OrderByDepth() : Owner.CurrentStateType == CharacterStateType.Ride ? 150 : 5;

    public override void OnDamageEntry(DamageData damage)
    {
        if (Owner.IsDying)
            return;
        // Harm without another character behind it has no place to come from, so the hit is put
        // one unit ahead: at X 4, facing left, it is 3. This must be done before the damage is
        // sent.
        if (damage.Attacker is not Character || damage.Attacker == Owner)
            damage.AttackCollisionPosition = Owner.Transform.Position + new Vector3(Owner.IsLeft ? -1 : 1, 0, 0);
        HpPc.Send(damage, Owner, false);
        Owner.EnchantController?.OnDamageEntry(damage);
    }

    public override void OnDamaged(float value)
    {
        if (value <= 0 || Owner.EnchantController is not { } enchants)
            return;
        var seconds = enchants.ModifyDefenseValue(DefenseValueType.OnDamagedNoHitTime, 0);
        // Enchantments may grant seconds without hits, starting from 0. A protection that is
        // running already isn't started anew.
        if (seconds > 0 && !Owner.DefenseStateController.IsAvoidDamage)
            Owner.DefenseStateController.SetStateTimer(DefenseState.AvoidDamage, seconds);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        SkillItem?.Cleanup();
        SkillItem = null;
    }

    protected override void SetOwner(Character? value)
    {
        base.SetOwner(value);
        // The owner may be null when it is taken away, and the user may not be known yet; the id
        // is then left alone.
        if (value != null && UserManager.IsValid && UserManager.I.MyUserModel is { } user)
            value!.SyncId = user.Id;
    }

    protected override void OnFrame()
    {
        var pad = UIManager.I.PanelDabpad;
        if (Owner != null && pad != null && pad.IsNeedUpdateIcon())
            ShowOnPad(pad);
    }

    /// <summary>
    /// Otherwise the detector would go on calling a destroyed controller.
    /// </summary>
    protected override void OnDestroyed() => RemoveDabpadEvents();

    void ShowOnPad(PanelDabpad pad)
    {
        var icon = Owner.CurrentStateType switch
        {
            CharacterStateType.NormalAttack or CharacterStateType.JumpAttack or CharacterStateType.DiveAttack
                or CharacterStateType.SkillAttack => Dabpad.IconType.Attack,
            CharacterStateType.Walk or CharacterStateType.CrouchWalk => Dabpad.IconType.Walk,
            CharacterStateType.Run => Dabpad.IconType.Run,
            CharacterStateType.Roll => Dabpad.IconType.Roll,
            CharacterStateType.Jump or CharacterStateType.Fall => Dabpad.IconType.Jump,
            CharacterStateType.Crouch => Dabpad.IconType.Crouch,
            CharacterStateType.Climb => Dabpad.IconType.Parkour,
            CharacterStateType.Rope => Dabpad.IconType.Rope,
            _ => Dabpad.IconType.None,
        };
        // Icons of movement are mirrored when facing left; those for attack and none aren't.
        pad.SetIcon(icon, Owner.IsLeft && icon is not (Dabpad.IconType.Attack or Dabpad.IconType.None));
    }

    IEnumerator LoadSkillIcon(Human human, int skillId)
    {
        // No ability controller, no icon or an id of 0 all lead to the default.
        var iconId = UserManager.I.MyUser.GetAbilityController(Owner)?.GetSkillIconId(skillId) is > 0 and var own ? own : DefaultSkillIcon;
        yield return AssetManager.LoadAsync<Sprite>(
            AssetPath.Ability.Dabpad.Of(iconId),
            icon => SkillItem = new ActionSkill(human, icon));
    }
}
