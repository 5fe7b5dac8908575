/*
 * Swaps armour, weapon, body texture and moves on a human that is already built. The public
 * methods store the new choice in the builder's own fields or take it as arguments, then run a
 * coroutine; most go through ForHuman, which hands back a completed task while there is no human.
 * After their loads the coroutines look again whether the human is still there, since it may be
 * gone by then. Update does the whole round; Build starts it for a standing character, and it
 * needs CharacterInstance to be set.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Changes of a human that stands already. Without one nothing happens.</summary>
public partial class HumanBuilder
{
    public Task Update() => Start(UpdateProcess());

    public Task UpdateBodyTexture() => Step(ProcessBodyTexture());

    /// <summary>Puts on what the human's own record says.</summary>
    public Task UpdateArmor(bool isAvatar) => ForHuman(human => UpdateArmor(
        human.DataSet.GetEquippedEquipment(EquipPositionType.Head, true, isAvatar),
        human.DataSet.GetEquippedEquipment(EquipPositionType.Body, true, isAvatar)));

    public Task UpdateArmor(MasterEquipment? head, MasterEquipment? body)
    {
        // Stored before the check for a human, so that a later build wears them even if there is
        // none yet.
        HeadModel = head;
        BodyModel = body;
        return ForHuman(human => Step(ChangeArmor(human)));
    }

    /// <inheritdoc cref="UpdateArmor(bool)"/>
    public Task UpdateWeapon(bool isAvatar) => ForHuman(human => UpdateWeapon(
        human.DataSet.GetEquippedEquipment(EquipPositionType.Weapon, true, false),
        human.DataSet.GetEquippedEquipment(EquipPositionType.Weapon, true, isAvatar)));

    public Task UpdateWeapon(MasterEquipment? weapon, MasterEquipment? avatarWeapon)
    {
        weaponModel = weapon;
        // Without an avatar weapon the real one is shown, and ShownWeaponType follows it. No clips
        // are loaded here; UpdateAnimation fetches those for the type now shown.
        avatarWeaponModel = avatarWeapon ?? weapon;
        return ForHuman(human => Step(ChangeWeapon(human)));
    }

    public Task UpdateAnimation(string clipName) =>
        ChangeClips(() => CharacterAsset.UpdateClip(clipName, ShownWeaponType, DataSet, false));

    /// <summary>Moves as that very weapon is held.</summary>
    public Task UpdateAnimationForEquip(string clipName) =>
        ChangeClips(() => CharacterAsset.UpdateClipForEquip(clipName, ShownWeaponType, avatarWeaponModel, DataSet, false));

    public Task UpdateAnimationForEquipStance() =>
        ChangeClips(() => CharacterAsset.UpdateClipForEquipStance(ShownWeaponType, DataSet));

    /// <summary>Gives the human the moves of a screen.</summary>
    public Task SetAnimation(string animationSuffix, IReadOnlyList<string> clipNames) =>
        ForHuman(human => Step(ChangeMoves(human, animationSuffix, clipNames)));

    public void RemoveArmorHead()
    {
        // HeadModel keeps the piece, so a later Update hands it to ArmorBuilder again.
        ArmorBuilder.RemoveHead();
        ShowParts();
    }

    public void RemoveArmorBody()
    {
        ArmorBuilder.RemoveBody();
        ShowParts();
    }

    IEnumerator UpdateProcess()
    {
        var character = CharacterInstance!;
        // The old weapon is hidden and let go before the new one loads; ApplyEquipment attaches
        // the new one further down.
        character.EquipController?.CurrentWeapon?.SetActive(false);
        character.EquipController?.ClearCurrentWeapon();
        var weapon = ProcessWeapon();
        var armor = ArmorBuilder.Update(DataSet, HeadModel, BodyModel, IsHD, priority);
        // The array is filled before the loop begins, so all four tasks exist before the first
        // wait, and the loop is through when the slowest has ended.
        foreach (var step in (Task[])[weapon, armor, Step(ProcessMotion(character)), Step(ProcessBodyTexture())])
            yield return step.End;
        yield return LightYield.Instance;
        if (character == null)
            yield break;

        ApplyEquipment(character);
        if (character is Human human)
        {
            if (userCharacter is not null)
                human.SetupUserCharacterModel(userCharacter);
            yield return TellOfArmor(human);
        }

        UpdateEquipmentEffect(character);
    }

    IEnumerator TellOfArmor(Human human)
    {
        if (human.EquipController?.OnEquipArmorAfter is not { } tell)
            yield break;
        // The listener gets a callback to say that it is ready; UpdateProcess renews the effects
        // after that.
        yield return new WaitForCallback(done => tell(ArmorBuilder.ChangedTextureBit, done));
    }

    IEnumerator ChangeArmor(Human human)
    {
        yield return ArmorBuilder.Update(DataSet, HeadModel, BodyModel, IsHD, AssetLoadPriority.Normal).End;
        if (human == null || human.EquipController is not { } equip)
            yield break;
        equip.Wear(ArmorBuilder);
        equip.UpdateDisplayAttributeFlags(HeadModel, BodyModel);
        human.UpdateVisible();
        UpdateEquipmentEffect(human);
    }

    IEnumerator ChangeWeapon(Human human)
    {
        if (human.EquipController?.CurrentWeapon is not null)
            human.RemoveWeapon();
        // The fields hold the new choice already, so the effects change before the new weapon has
        // loaded.
        UpdateEquipmentEffect(human);
        yield return WeaponBuilder.Build(weaponModel, IsHD, avatarWeaponModel, priority).End;
        if (human == null)
            yield break;
        if (WeaponBuilder.Weapon is { } weapon)
            human.AttachWeapon(weapon);
        else
            human.RemoveWeapon();
        human.UpdateVisible();
    }

    Task ForHuman(Func<Human, Task> change) => Human == null ? Task.Completed : change(Human);

    void ShowParts()
    {
        // Reads the masters of ArmorBuilder, because HeadModel and BodyModel still name a piece
        // that was just removed.
        if (Human != null)
            Human.EquipController?.UpdateDisplayAttributeFlags(ArmorBuilder.HeadMaster, ArmorBuilder.BodyMaster);
    }

    /// <summary>
    /// The load comes as a function, so that nothing is requested without a human and
    /// ShownWeaponType is read when the coroutine gets there.
    /// </summary>
    Task ChangeClips(Func<IEnumerator?> load) => ForHuman(human => Step(ChangeClips(human, load)));

    IEnumerator ChangeClips(Human human, Func<IEnumerator?> load)
    {
        yield return load();
        yield return AttachAnimation(human);
        if (human != null)
            human.Setup();
    }

    IEnumerator ChangeMoves(Human human, string suffix, IReadOnlyList<string> clipNames)
    {
        yield return CharacterAsset.LoadCommonAnimation(human, suffix);
        yield return CharacterAsset.LoadClips(clipNames, ShownWeaponType, DataSet, false);
        yield return RenewAnimation(human);
        if (human != null)
            human.Setup();
    }
}
