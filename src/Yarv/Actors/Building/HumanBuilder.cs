/*
 * Gathers how a human shall look and builds it. The constructors choose the equipment and raise
 * the ShouldProcess flags; the chained options change fields and flags, and Build turns these into
 * work. Without a character it runs Process, which loads, instantiates, dresses and completes one;
 * with one it runs Update if a flag is raised. The weapon is kept twice, as the real one and as
 * the one shown, and the clips go by the one shown.
 */
using System.Collections;
using Dravik;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Builds a human with all that it wears. Later builds change the same human, as far as the options since then ask for it.
/// </summary>
public partial class HumanBuilder : CharacterBuilder
{
    readonly bool withoutAnimation;
    readonly bool isLoadVoice;
    bool isHDWeapon;
    UserCharacter? userCharacter;
    MasterEquipment? weaponModel;
    MasterEquipment? avatarWeaponModel;
    AssetLoadPriority priority = AssetLoadPriority.Normal;

    /// <param name="isHD">For a body that is seen from near.</param>
    /// <param name="isAvatar">Shows the clothes that were chosen for their looks.</param>
    public HumanBuilder(
        UserCharacter userCharacter, bool isHD = false, bool isHDWeapon = false, bool isAvatar = false, bool withoutAnimation = false,
        bool isLoadVoice = false) : base(userCharacter, isHD)
    {
        this.isHDWeapon = isHDWeapon;
        this.withoutAnimation = withoutAnimation;
        this.isLoadVoice = isLoadVoice;
        Dress(userCharacter, isAvatar);
        ProcessAll();
    }

    public HumanBuilder(
        MasterBaseCharacter baseCharacter, MasterPlayerCharacterJob? job = null, bool isHD = false, bool isHDWeapon = false,
        bool withoutAnimation = false, bool isLoadVoice = false) : base(baseCharacter, job, isHD)
    {
        this.isHDWeapon = isHDWeapon;
        this.withoutAnimation = withoutAnimation;
        this.isLoadVoice = isLoadVoice;
        weaponModel = avatarWeaponModel = GetMasterEquipment(DataSet.DefaultWeaponId);
        DefaultHead();
        DefaultBody();
        ProcessAll();
    }

    /// <summary>Null until it is built.</summary>
    public Human? Human => CharacterInstance as Human;

    /// <summary>The one that is shown.</summary>
    protected MasterEquipment? HeadModel { get; private set; }

    /// <inheritdoc cref="HeadModel"/>
    protected MasterEquipment? BodyModel { get; private set; }

    /// <summary>
    /// Without a shown weapon this is type 0, and clips are chosen for that.
    /// </summary>
    WeaponType ShownWeaponType => (WeaponType)(avatarWeaponModel?.WeaponType ?? 0);

    public static MasterEquipment? GetMasterEquipment(int id) => MasterDataManager.I.GetMasterDataEquipment(id);

    public HumanBuilder AllProcessFlags(bool flag)
    {
        ShouldProcessBodyTexture = ShouldProcessCommonAnimation = ShouldProcessAnimationClip = ShouldProcessAction = flag;
        return this;
    }

    public HumanBuilder HD(bool flag)
    {
        // Must compare before IsHD is overwritten. The |= keeps an earlier request: with IsHD
        // false, HD(true) raises the flag, and a second HD(true) finds no difference but leaves it
        // raised.
        ShouldProcessBodyTexture |= flag != IsHD;
        IsHD = flag;
        return this;
    }

    public HumanBuilder HDWeapon(bool flag)
    {
        isHDWeapon = flag;
        return this;
    }

    /// <param name="avatarWeapon">The one that is shown; the weapon itself without one.</param>
    public HumanBuilder Weapon(MasterEquipment? weapon, MasterEquipment? avatarWeapon)
    {
        // Taken before the fields change. When the shown type goes from 2 to 3, new clips are
        // asked for; from 2 to 2 the flag stays as it was.
        var before = ShownWeaponType;
        weaponModel = weapon;
        avatarWeaponModel = avatarWeapon ?? weapon;
        ShouldProcessAnimationClip |= !withoutAnimation && ShownWeaponType != before;
        return this;
    }

    /// <summary>
    /// When the second lookup gives null, the first weapon is also the one shown.
    /// </summary>
    public HumanBuilder Weapon(int equipmentId, int avatarEquipmentId = 0) =>
        Weapon(GetMasterEquipment(equipmentId), GetMasterEquipment(avatarEquipmentId));

    public HumanBuilder DefaultWeapon() => Weapon(DataSet.DefaultWeaponId);

    /// <summary>
    /// Raises no flag, and neither does Body. For a standing human, Build takes the piece up only
    /// if some flag is raised; UpdateArmor puts it on regardless.
    /// </summary>
    public HumanBuilder Head(MasterEquipment? head)
    {
        HeadModel = head;
        return this;
    }

    public HumanBuilder DefaultHead() => Head(GetMasterEquipment(DataSet.DefaultHeadId));

    public HumanBuilder Body(MasterEquipment? body)
    {
        BodyModel = body;
        return this;
    }

    public HumanBuilder DefaultBody() => Body(GetMasterEquipment(DataSet.DefaultBodyId));

    /// <summary>Makes the human another character, or dresses it anew.</summary>
    public HumanBuilder UserCharacter(UserCharacter character, bool isAvatar)
    {
        // Remembers the old values, since the new DataSet and Dress overwrite them before the
        // comparisons below.
        var (textureId, motionType, weapon) = (DataSet.TextureId, DataSet.MotionType, avatarWeaponModel);
        DataSet = new CharacterDataSet();
        DataSet.Setup(character);
        if (CharacterInstance != null)
            CharacterInstance.SetupCharacterDataSet(DataSet);
        Dress(character, isAvatar);

        // Assigned and not joined with |=, so this replaces what HD or Weapon raised earlier; call
        // those afterwards. ShouldProcessAction stays as it was.
        ShouldProcessBodyTexture = DataSet.TextureId != textureId;
        ShouldProcessCommonAnimation = !withoutAnimation && DataSet.MotionType != motionType;
        // Another motion type needs other clips even when the weapon stays the same.
        ShouldProcessAnimationClip = !withoutAnimation
            && (ShouldProcessCommonAnimation || weapon?.Type != avatarWeaponModel?.Type);
        return this;
    }

    public HumanBuilder Priority(AssetLoadPriority loadPriority)
    {
        // Set in two places: CharacterAsset keeps its own, while weapon and armour get the field
        // as an argument.
        priority = CharacterAsset.LoadPriority = loadPriority;
        return this;
    }

    public override Task Build()
    {
        if (CharacterInstance == null)
            return Start(Process());
        return ShouldProcessBodyTexture || ShouldProcessCommonAnimation || ShouldProcessAnimationClip || ShouldProcessAction
            ? Update()
            : Task.Completed;
    }

    protected override IEnumerator? LoadAllClips() => CharacterAsset.LoadAllClips(ShownWeaponType, DataSet, false);

    /// <summary>
    /// Both Process and UpdateProcess come through here, so the empty override of TalkHumanBuilder
    /// holds for first builds and for updates.
    /// </summary>
    protected virtual Task ProcessWeapon() => WeaponBuilder.Build(weaponModel, isHDWeapon, avatarWeaponModel, priority);

    /// <summary>
    /// Serves the first build; UpdateProcess calls ArmorBuilder.Update directly, so an override
    /// does not reach it.
    /// </summary>
    protected virtual Task ProcessArmor() => ArmorBuilder.Build(DataSet, HeadModel, BodyModel, IsHD, false, priority);

    protected IEnumerator Process()
    {
        var template = LoadTemplate();
        // Begun before the wait for the template, as none of these needs the character.
        var (texture, weapon, armor) = (Step(ProcessBodyTexture()), ProcessWeapon(), ProcessArmor());
        yield return template;
        yield return LightYield.Instance;
        var character = InstantiateCharacter();
        if (character == null)
        {
            GiveUp();
            yield break;
        }

        // Motion and voice are given the character, so they have to follow its creation. The voice
        // is left out when VoiceId is 0 or there is no master character.
        var motion = Step(ProcessMotion(character));
        var voice = DataSet.MasterBaseCharacter is { VoiceId: not 0 } ? Step(LoadVoice(character, isLoadVoice)) : Task.Completed;
        foreach (var step in (Task[])[weapon, armor, motion, texture, voice])
            yield return step.End;
        yield return LightYield.Instance;
        // The character may have gone during the waits, and one that lacks its motion is given up
        // as well instead of being completed.
        if (character == null || LacksMotion)
        {
            GiveUp();
            yield break;
        }

        if (character is Human human && userCharacter is not null)
            human.SetupUserCharacterModel(userCharacter);
        ApplyEquipment(character);
        character.Setup();
        Complete(character);
        UpdateEquipmentEffect(character);
    }

    void ProcessAll()
    {
        ShouldProcessBodyTexture = true;
        // With withoutAnimation set, the body texture alone is requested. Clips and common
        // animation also depend on HasMotion; actions do not.
        ShouldProcessCommonAnimation = ShouldProcessAnimationClip = !withoutAnimation && HasMotion;
        ShouldProcessAction = !withoutAnimation;
    }

    void Dress(UserCharacter character, bool isAvatar)
    {
        userCharacter = character;
        // The fixed false asks for the real weapon whatever isAvatar says. Head and body have no
        // second field, so for them just the shown piece is kept.
        weaponModel = character.CurrentOrDefaultEquipmentMaster(EquipPositionType.Weapon, DataSet, false);
        avatarWeaponModel = character.CurrentOrDefaultEquipmentMaster(EquipPositionType.Weapon, DataSet, isAvatar);
        HeadModel = character.CurrentOrDefaultEquipmentMaster(EquipPositionType.Head, DataSet, isAvatar);
        BodyModel = character.CurrentOrDefaultEquipmentMaster(EquipPositionType.Body, DataSet, isAvatar);
        SkillIds(character.SkillIds);
    }

    void ApplyEquipment(Character character)
    {
        if (character.EquipController is not { } equip)
            return;
        // A null weapon takes away what the character held, so bare hands need no case of their
        // own.
        if (WeaponBuilder.Weapon is { } weapon)
            equip.AttachWeapon(weapon);
        else
            equip.RemoveWeapon();
        equip.Wear(ArmorBuilder);
        equip.UpdateDisplayAttributeFlags(HeadModel, BodyModel);
        character.UpdateVisible();
    }

    /// <summary>
    /// Effects go by what is seen; the real weapon steps in when no shown one is set.
    /// </summary>
    void UpdateEquipmentEffect(Character character) =>
        character.EquipController?.UpdateEquipmentEffect(avatarWeaponModel ?? weaponModel, HeadModel, BodyModel);
}
