/*
 * Meets the loader's contract without loading: Pairs passes on the info's array, and the calls
 * that would load or update answer null, which a caller must check for before running the result.
 */
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Nothing to load: the clips came with the info.</summary>
public sealed class MonsterAnimationClips(MonsterCommonAnimationInfo info) : IAnimationClipLoader
{
    /// <summary>
    /// The info's own array, not a copy, so a change to an entry shows in each loader made from the
    /// same info.
    /// </summary>
    public IReadOnlyList<ReplaceNameAndAnimationPair> Pairs => info.Pairs;

    public void Release()
    {
    }

    public void CollectAssets(ICollection<AssetRef> assetList)
    {
    }

    public IEnumerator? UpdateClip(string clipName, WeaponType weaponType, CharacterDataSet data, bool isTalk) => null;

    public IEnumerator? UpdateClipForEquip(
        string clipName, WeaponType weaponType, MasterEquipment? equipment, CharacterDataSet data, bool isTalk) => null;

    public IEnumerator? UpdateClipForEquipStance(WeaponType weaponType, CharacterDataSet data) => null;

    public IEnumerator? LoadClips(IReadOnlyList<string> clipNames, WeaponType weaponType, CharacterDataSet data, bool isTalk) => null;

    public IEnumerator? LoadAllClips(WeaponType weaponType, CharacterDataSet data, bool isTalk, AssetLoadPriority priority) => null;
}
