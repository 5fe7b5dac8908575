using System.Collections;
using System.Collections.Generic;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Loads and holds the clips of one character. Operations without anything to load answer null.</summary>
public interface IAnimationClipLoader
{
    IReadOnlyList<ReplaceNameAndAnimationPair> Pairs { get; }

    void Release();

    /// <summary>Adds references of their own, which keep the clips when the loader lets go.</summary>
    void CollectAssets(ICollection<AssetRef> assetList);

    /// <summary>Loads a single clip anew, in addition to the others.</summary>
    /// <param name="clipName">Name of the slot.</param>
    IEnumerator? UpdateClip(string clipName, WeaponType weaponType, CharacterDataSet data, bool isTalk);

    /// <summary>As <see cref="UpdateClip"/>, held as that very weapon is.</summary>
    IEnumerator? UpdateClipForEquip(string clipName, WeaponType weaponType, MasterEquipment? equipment, CharacterDataSet data, bool isTalk);

    /// <summary>As <see cref="UpdateClip"/>, for the way to stand with the weapon.</summary>
    IEnumerator? UpdateClipForEquipStance(WeaponType weaponType, CharacterDataSet data);

    IEnumerator? LoadClips(IReadOnlyList<string> clipNames, WeaponType weaponType, CharacterDataSet data, bool isTalk);

    IEnumerator? LoadAllClips(WeaponType weaponType, CharacterDataSet data, bool isTalk, AssetLoadPriority priority);
}
