/*
 * Keeps a character's weapon, wings, clothes texture and equipment effects in step with its body.
 * AttachWeapon and Wear bring pieces in, and Adopt gives a new weapon or wing the body's present
 * layer, colour, outline and sorting. After that the setters pass each change on to whatever is
 * worn, and to the effects where it concerns them. Cleanup lets go of everything, and the other
 * half of the class decides which body parts the clothes hide.
 */
using System;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a character wears and holds. All that happens to the body's looks happens to it too.</summary>
public sealed partial class CharacterEquipController(Character owner)
{
    const int HDAtlasWidth = 1024;

    static readonly int EquipTex = Shader.Id("_EquipTex");

    readonly EquipmentEffectController effectController = new();
    Wing? wing;
    /// <summary>
    /// Remembered so that a weapon or wing attached later gets the outline that is already on.
    /// </summary>
    float outlineSize;

    /// <summary>Null for bare hands.</summary>
    public Weapon? CurrentWeapon { get; private set; }

    /// <summary>
    /// Looked up by weapon type when a weapon is attached, and cleared together with it.
    /// </summary>
    public MasterWeaponType? CurrentMasterWeaponType { get; private set; }

    public WeaponType CurrentWeaponType => CurrentWeapon?.WeaponType ?? WeaponType.None;

    /// <summary>The clothes, drawn for this body.</summary>
    public RenderTexture? EquipRenderTexture { get; private set; }

    /// <summary>
    /// False without a texture; otherwise only a width of exactly 1024 counts.
    /// </summary>
    public bool IsHD => EquipRenderTexture != null && EquipRenderTexture!.Width == HDAtlasWidth;

    /// <summary>Told which clothes were drawn anew, as bits by <see cref="EquipArmorTextureType"/>; it calls back when it is done.</summary>
    public Action<int, Action?>? OnEquipArmorAfter { get; set; }

    public bool IsLongRangeWeapon() => CurrentWeaponType.IsLongRange();

    /// <summary>Puts the weapon into the hands. A body without them drops it.</summary>
    public void AttachWeapon(Weapon weapon)
    {
        // Gloves hang on bones of their own: "Weapon_L_Glove" and "Weapon_R_Glove" instead of
        // "Weapon_L" and "Weapon_R".
        var hand = weapon.WeaponType == WeaponType.Glove ? "_Glove" : "";
        var left = owner.GetKeepTransform("Weapon_L" + hand);
        if (left == null)
        {
            // The weapon was handed over, so it is cleaned up here; CurrentWeapon stays as it was.
            weapon.Cleanup();
            return;
        }

        weapon.SetupAttachTransform(left, owner.GetKeepTransform("Weapon_R" + hand));
        Adopt(weapon);
        // Only the reference changes, so a weapon held before has to be removed or cleared first.
        CurrentWeapon = weapon;
        CurrentMasterWeaponType = MasterDataManager.I.MasterWeaponTypes.Get((int)weapon.WeaponType);
    }

    public void RemoveWeapon()
    {
        // Cleanup needs the reference, so it is dropped afterwards.
        CurrentWeapon?.Cleanup();
        ClearCurrentWeapon();
    }

    /// <summary>Leaves it to whoever made it.</summary>
    public void ClearCurrentWeapon()
    {
        CurrentWeapon = null;
        CurrentMasterWeaponType = null;
    }

    /// <summary>Takes over the clothes and wings that were made.</summary>
    public void Wear(ArmorBuilder armor)
    {
        // What the builder didn't make leaves the present texture or wings in place.
        if (armor.AtlasTexture != null)
            SetEquipTextureAtlas(armor.AtlasTexture);
        if (armor.Wing is { } made)
            AttachWing(made);
    }

    public void SetActive(bool isActive)
    {
        CurrentWeapon?.SetActive(isActive);
        wing?.SetActive(isActive);
    }

    public void SetOutline(float size)
    {
        // Stored even when nothing is worn, for Adopt to use.
        outlineSize = size;
        CurrentWeapon?.SetOutline(size);
        wing?.SetOutline(size);
    }

    public void SetSortingLayerId(int layerId)
    {
        CurrentWeapon?.SetSortingLayerId(layerId);
        wing?.SetSortingLayerId(layerId);
        // The effects are told only whether this is the UI layer, not which layer it is.
        effectController.SetUILayer(layerId == SortingLayerID.UI);
    }

    public void SetSortingOrder(int orderId)
    {
        CurrentWeapon?.SetSortingOrder(orderId);
        wing?.SetSortingOrder(orderId);
        effectController.SetSortingOrder(orderId);
    }

    /// <summary>
    /// Goes to weapon and wings alone; they hold the new colour back until their values are next
    /// applied, so SetPositionOffset should follow.
    /// </summary>
    public void SetColor(Color mul, Color add)
    {
        CurrentWeapon?.SetColor(mul, add);
        wing?.SetColor(mul, add);
    }

    public void SetPositionOffset(Vector3 offset)
    {
        CurrentWeapon?.SetPositionOffset(offset);
        wing?.SetPositionOffset(offset);
        effectController.SetPositionOffset(offset);
    }

    /// <summary>Shows the lights that come with what the character's record says it wears.</summary>
    public void UpdateEquipmentEffect()
    {
        // An avatar piece wins over the one really worn, slot by slot: an avatar head with no
        // avatar body shows the effects of that head and of the real body. Without a user record
        // the effects stay unchanged.
        if (owner.DataSet.UserCharacter is { } user)
            UpdateEquipmentEffect(
                Master(user.AvatarWeapon ?? user.Weapon), Master(user.AvatarHead ?? user.Head), Master(user.AvatarBody ?? user.Body));
    }

    public void UpdateEquipmentEffect(MasterEquipment? weapon, MasterEquipment? head, MasterEquipment? body) =>
        effectController.Setup(owner, weapon, head, body);

    public void SetEnabledEffect(bool value) => effectController.SetEnabled(value);

    public void OnHitOwnAttack(BaseObject target) => effectController.OnHitOwnAttack(target);

    public void OnDamaged() => effectController.OnDamaged();

    public void OnJump() => effectController.OnJump();

    public void SetActiveRunningEffect(bool value) => effectController.SetActiveRunning(value);

    public void SetActiveRollingEffect(bool value) => effectController.SetActiveRolling(value);

    /// <summary>
    /// Leaves the controller empty but usable. The clothes texture is only let go, not released,
    /// and the outline returns to 0 so that the next weapon doesn't inherit it.
    /// </summary>
    public void Cleanup()
    {
        OnEquipArmorAfter = null;
        EquipRenderTexture = null;
        RemoveWeapon();
        wing?.Cleanup();
        wing = null;
        effectController.Cleanup();
        outlineSize = 0;
    }

    /// <summary>
    /// An empty slot gives null, without a lookup.
    /// </summary>
    static MasterEquipment? Master(UserEquipment? piece) => piece is null ? null : MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId);

    void AttachWing(Wing made)
    {
        wing = made;
        wing.SetupAttachTransform(owner.GetKeepTransform("Wing_L"), owner.GetKeepTransform("Wing_R"));
        Adopt(wing);
    }

    /// <summary>Draws what is new on the body like the body.</summary>
    void Adopt(Attachment made)
    {
        made.SetLayer(owner.Object.Layer);
        // Set ahead of the sorting layer because alpha has a part in choosing it: below 1, the
        // parts go to the transparent variant of the layer.
        made.SetColor(owner.BaseMulColor, owner.BaseAddColor);
        if (outlineSize > 0)
            made.SetOutline(outlineSize);
        // Without a body mesh there is no order or layer to copy, so the piece keeps its own.
        if (owner.MySkinnedMeshRenderer == null)
            return;
        made.SetSortingOrder(owner.MySkinnedMeshRenderer.Order);
        made.SetSortingLayerId(owner.MySkinnedMeshRenderer.SortingLayerId);
    }

    void SetEquipTextureAtlas(RenderTexture atlas)
    {
        EquipRenderTexture = atlas;
        // The body's material reads the clothes from this block; here the value is only written
        // into it.
        owner.MaterialPropertyBlock.Set(EquipTex, atlas);
    }
}
