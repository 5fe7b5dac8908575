/*
 * Builds an enemy from the data it was announced with, as one coroutine that Build starts. Process
 * loads the template, makes the character and keeps it inactive while motion, texture and voice
 * come in, then lets Arm dress a human before Complete ends the build. If there is no character or
 * its motion is lacking, GiveUp ends it instead.
 */
using System.Collections;
using Dravik;
using Yarv.Network;
using Yarv.WebAPI.Model;
using Enemy = Yarv.Proto.Game2room.Enemy;

namespace Yarv;

/// <summary>Builds an enemy: a monster, or a human in the clothes of its kind. It shows itself when all is in place.</summary>
public sealed class EnemyBuilder : CharacterBuilder
{
    readonly Enemy enemyData;

    /// <param name="enemyData">Its base character must be known.</param>
    public EnemyBuilder(Enemy enemyData) : base(GetMasterBaseChara(enemyData.BaseCharaId)!, null, false)
    {
        this.enemyData = enemyData;
        ShouldProcessBodyTexture = ShouldProcessCommonAnimation = ShouldProcessAnimationClip = true;
        SkillIds(enemyData.AtkSkillIds);
    }

    public override Task Build() => Start(Process());

    /// <summary>A monster's clips come with its moves.</summary>
    protected override IEnumerator? LoadAllClips()
    {
        CharacterAsset.InitClipLoader();
        // The same weapon that Arm attaches later, so the clips fit it. An unknown one counts as
        // type 0.
        var weapon = MasterDataManager.I.GetMasterDataEquipment(DataSet.DefaultWeaponId);
        return CharacterInstance is Human ? CharacterAsset.LoadAllClips((WeaponType)(weapon?.WeaponType ?? 0), DataSet, false) : null;
    }

    IEnumerator Process()
    {
        // Started ahead of the template and awaited only after the motion, so that the texture can
        // load meanwhile.
        var texture = Step(ProcessBodyTexture());
        yield return LoadTemplate();
        var character = InstantiateCharacter();
        if (character == null)
        {
            GiveUp();
            yield break;
        }

        character.Object.Active = false;
        character.SpawnModel = enemyData;
        yield return Step(ProcessMotion(character)).End;
        yield return texture.End;
        // Asked again because the character may have been destroyed during the waits.
        if (character == null || LacksMotion)
        {
            GiveUp();
            yield break;
        }

        yield return LoadVoice(character, true);
        if (character is Human human)
            yield return Arm(human);
        Complete(character);
    }

    IEnumerator Arm(Human human)
    {
        human.SetupCollision(true);
        yield return WeaponBuilder.Build(MasterDataManager.I.GetMasterDataEquipment(DataSet.DefaultWeaponId), false).End;
        if (WeaponBuilder.Weapon is { } weapon)
            human.AttachWeapon(weapon);
        else
            human.RemoveWeapon();

        // Either id is enough to build armour: head 0 with body 5 goes on, 0 with 0 stops here.
        if (DataSet.DefaultHeadId < 1 && DataSet.DefaultBodyId < 1)
            yield break;
        yield return ArmorBuilder.Build(DataSet, null, null, false, false, AssetLoadPriority.Normal).End;
        human.EquipController?.Wear(ArmorBuilder);
    }
}
