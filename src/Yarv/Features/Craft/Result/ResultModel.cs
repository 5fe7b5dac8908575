/*
 * Builds the 3D view of a piece of equipment under a holder: a weapon alone, or clothes on a
 * sample person. Build chooses the way, and both ways wait for a build that takes several frames.
 * Each remembers its job in a field, and Clear empties that field, so a job that finishes late can
 * tell that it is no longer wanted. The finished model is then placed, scaled and sorted for the
 * canvas.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A weapon as it is, or clothes on somebody who wears them.</summary>
sealed class ResultModel
{
    /// <summary>
    /// The sample people are rows of the base character table, which must hold both ids.
    /// </summary>
    const int SampleMaleBaseCharaId = 6999990;
    const int SampleFemaleBaseCharaId = 5999990;
    const int SortingOrder = 9;

    /// <summary>In units of the canvas, as the weapon's.</summary>
    const float HumanScale = 120;

    static readonly Vector3 HumanPlace = new(0, -146, -1);

    WeaponBuilder? builder;
    CharacterBuildEntry? entry;

    /// <summary>
    /// Doesn't clear what was built before, so Clear has to be called first.
    /// </summary>
    public IEnumerator Build(MasterEquipment piece, Transform holder) => EquipmentUtil.IsWeapon(piece.Type) ? BuildWeapon(piece, holder) : BuildHuman(piece, holder);

    public void Clear()
    {
        builder?.Cleanup();
        builder = null;
        // The manager may already be gone, and then there is nothing left to cancel with.
        if (CharacterManager.IsValid)
            entry?.Cancel();
        entry = null;
    }

    /// <summary>Where the grip is, how the weapon is turned, and how large it is. Weapons lie along x.</summary>
    static (Vector2 Place, float Turn, float Scale) PoseOf(WeaponType type) => type switch
    {
        WeaponType.Sword => (new(-84, -84), 45, 280),
        WeaponType.Glove => (default, 20, 300),
        WeaponType.LargeSword => (new(-84, -84), 45, 180),
        WeaponType.Spear => (default, 45, 200),
        WeaponType.Bow => (default, 45, 235),
        WeaponType.Rod => (new(-60, -60), 45, 250),
        _ => (default, 0, 145),
    };

    IEnumerator BuildWeapon(MasterEquipment piece, Transform holder)
    {
        builder = new WeaponBuilder();
        // Kept apart from the field, which may have changed by the time the build ends.
        var own = builder;
        yield return own.Build(piece, isHD: true).End;
        // Stops when Clear or another build came in between, when no weapon came out, or when the
        // holder was destroyed meanwhile.
        if (own != builder || own.Weapon?.AttachmentObject is not { } weapon || holder == null)
            yield break;
        var (place, turn, scale) = PoseOf((WeaponType)piece.WeaponType);
        weapon.AttachTo(holder);
        // A sword's grip goes to (-84, -84), about 119 units down and left from the holder's
        // origin, and its turn of 45 lays it along the diagonal.
        weapon.Transform.LocalPosition = new Vector3(place, 0);
        weapon.Transform.LocalAngles = new Vector3(0, 0, turn);
        weapon.Transform.LocalScale = new Vector3(scale, scale, 1);
        weapon.SetLayer(LayerID.UI);
        weapon.SetSortingLayerId(SortingLayerID.UI);
        weapon.SetSortingOrder(SortingOrder);
        weapon.SetActive(true);
    }

    IEnumerator BuildHuman(MasterEquipment piece, Transform holder)
    {
        // Only a limit to men takes the male sample; pieces for women and for everybody are shown
        // on the female one.
        var model = MasterDataManager.I.MasterDataBaseCharas.Get(piece.GenderLimit == (int)Gender.Male ? SampleMaleBaseCharaId : SampleFemaleBaseCharaId)!;
        // Empty hands, so that no weapon hides the clothes.
        var human = new HumanBuilder(model, isHD: true).Weapon(null, null).Body(piece);
        var own = entry = CharacterManager.I.EnqueueHumanBuild(human, TeamID.Character);
        yield return own;
        // The same test as for weapons, and the person built must still be alive.
        if (own != entry || human.Human.Alive() is not { } sample || holder == null)
            yield break;
        sample.Transform.SetParent(holder, false);
        // The place is given relative to the holder, so it has to be turned into a point by it
        // first.
        sample.StandOnScreen(holder.Point(HumanPlace), HumanScale, SortingOrder);
    }
}
