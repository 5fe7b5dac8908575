/*
 * Loads a weapon's template, texture and bullet and turns them into a Weapon with a place in the
 * shared weapon atlas. Build returns the running task or keeps the present weapon if either will
 * do; otherwise it cancels and starts the coroutine Process, which replaces Weapon only once
 * loading is over. RegisterWeaponTexture in Process is matched by UnregisterWeaponTexture in Drop,
 * so a weapon has to be removed through Drop.
 */
using System.Collections;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Makes the weapon that a human holds. Whoever gets it puts it into the hand and shows it.</summary>
public sealed class WeaponBuilder
{
    readonly AssetHolder<SceneObject> templateHolder = new();
    readonly AssetHolder<Texture> textureHolder = new();
    DynamicAtlas.MappingData? atlasMappingData;
    Task? buildingTask;
    MasterEquipment? weaponModel;
    MasterEquipment? avatarWeaponModel;
    bool isHD;
    int bulletId = -1;

    /// <summary>Null for bare hands, and for a weapon that couldn't be loaded.</summary>
    public Weapon? Weapon { get; private set; }

    /// <summary>Does nothing when the weapon is there already.</summary>
    /// <param name="weapon">Decides how it strikes.</param>
    /// <param name="avatarWeapon">The one that is shown; the weapon itself without one.</param>
    public Task Build(
        MasterEquipment? weapon, bool isHD, MasterEquipment? avatarWeapon = null, AssetLoadPriority priority = AssetLoadPriority.Normal)
    {
        avatarWeapon ??= weapon;
        var isSame = this.isHD == isHD && BuilderUtil.MasterIsEquals(weaponModel, weapon)
            && BuilderUtil.MasterIsEquals(avatarWeaponModel, avatarWeapon);
        // The same request shares the running task, whose priority stays that of the first call.
        if (isSame && buildingTask is { Ended: false } running)
            return running;
        // After a failed load Weapon is null, so asking again for the same one tries again.
        if (isSame && Weapon is not null && Weapon.AttachmentObject != null)
            return Task.Completed;

        // Comes before the fields change, so that an aborted Process can't put the former choice
        // into Weapon.
        Cancel();
        (weaponModel, avatarWeaponModel, this.isHD) = (weapon, avatarWeapon, isHD);
        if (weapon is not { WeaponType: not 0 })
        {
            Drop();
            return Task.Completed;
        }

        return buildingTask = TaskGroupManager.I.RunTask(Process(weapon, avatarWeapon!, priority));
    }

    public void Cancel()
    {
        buildingTask?.Abort();
        buildingTask = null;
    }

    public void Cleanup()
    {
        Cancel();
        templateHolder.Release();
        textureHolder.Release();
        Drop();
        weaponModel = null;
    }

    static IEnumerator LoadBullet(int id)
    {
        if (MasterDataManager.I.MasterDataBullets.Get(id) is not { } bullet)
            yield break;
        yield return BulletManager.I.LoadRequestBulletObj(bullet.TemplateId).End;
    }

    IEnumerator Process(MasterEquipment weapon, MasterEquipment shown, AssetLoadPriority priority)
    {
        // Not yielded yet, so that the texture can load alongside; the wait for the template
        // follows below.
        var template = templateHolder.Load(
            AssetPath.Equip.Weapon.TemplateOf(shown.ModelId),
            priority: priority);
        if (shown.TextureBaseId != 0)
            yield return textureHolder.Load(AssetPath.Equip.Weapon.TextureOf(shown.ModelId, shown.TextureBaseId), priority: priority);
        yield return template;
        if (!template.IsCompleted)
        {
            Drop();
            yield break;
        }

        // Two weapons in a row with bullet 7 request it once; one without a bullet between them
        // makes it load again.
        if (weapon.BulletId > 0 && weapon.BulletId != bulletId)
            yield return LoadBullet(weapon.BulletId);
        bulletId = weapon.BulletId;

        // The old weapon stays while the new one loads, and gives up its atlas place before the
        // new one takes its own.
        Drop();
        var texture = shown.TextureBaseId != 0 ? textureHolder.Asset : AttachmentObject.TextureOf(templateHolder.Asset!);
        atlasMappingData = AttachmentObjectManager.I.RegisterWeaponTexture(texture, isHD ? 512 : 256, isHD ? 256 : 128);
        Weapon = new Weapon(weapon, shown);
        Weapon.AttachObject(AttachmentObject.Create(templateHolder.Asset!, AttachmentObjectManager.I.WeaponAtlas, atlasMappingData));
        Weapon.SetActive(false);
    }

    /// <summary>Removes the weapon and gives its place in the atlas free.</summary>
    void Drop()
    {
        Weapon?.Cleanup();
        Weapon = null;
        if (atlasMappingData is not null && AttachmentObjectManager.IsValid)
            AttachmentObjectManager.I.UnregisterWeaponTexture(atlasMappingData);
        atlasMappingData = null;
    }
}
