using System.Collections.Generic;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>In the order of the weapon types, from the sword on.</summary>
public sealed class CharacterWeaponTypeIconCollection : SpriteCollection
{
    readonly List<int> tempWeaponTypes = new(2);

    /// <summary>Hides the icon of what is no weapon.</summary>
    public void SetWeaponIconActive(Image icon, WeaponType weaponType)
    {
        var sprite = GetByIndex((int)weaponType - 1);
        icon.Object.Active = sprite != null;
        if (sprite != null)
            icon.Sprite = sprite;
    }

    /// <summary>Shows the weapons of the character's job; icons that are left over are hidden.</summary>
    public void SetEquippableWeaponIconsActive(Image[] icons, UserCharacter userCharacter)
    {
        FindEquippableWeaponTypes(userCharacter);
        for (var i = 0; i < icons.Length; i++)
            SetWeaponIconActive(icons[i], i < tempWeaponTypes.Count ? (WeaponType)tempWeaponTypes[i] : WeaponType.None);
    }

    void FindEquippableWeaponTypes(UserCharacter character)
    {
        tempWeaponTypes.Clear();
        if (character.TryGetPlayerCharacterJob(out var job))
            tempWeaponTypes.AddRange([job.WeaponType1, job.WeaponType2]);
        else if (MasterDataManager.I.MasterDataPlayerCharas.Get(character.PlayerCharaId) is { } row)
            tempWeaponTypes.Add(row.WeaponType);
        tempWeaponTypes.RemoveAll(type => type <= 0);
    }
}
