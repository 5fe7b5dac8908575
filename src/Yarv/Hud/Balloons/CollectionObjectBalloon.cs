/*
 * Cycles through weapon icons in a balloon over a collectable object. AttachOwner names the object
 * that the base class follows, and without one the balloon isn't placed. Open builds the list of
 * icons and colours and starts the base's pop animation, after which OnCompleteOpen lets the icon
 * pop up, too. OnLateFrame steps through that list, while loaded icons are kept from one opening
 * to the next until the balloon is destroyed.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Shows over something to be collected with which weapons that can be done, one after the other: first those that the party carries, in their
/// colours, then the others in grey.
/// </summary>
public sealed class CollectionObjectBalloon : BalloonBase
{
    const double ChangeIconDuration = 1;
    const double PopTime = 0.25;

    static readonly Color MissingColor = new Color32(130, 130, 130, 255);

    [Stored] public SpriteRenderer WeaponIcon;

    /// <summary>Each is loaded once.</summary>
    readonly Dictionary<WeaponType, AssetHolder<Sprite>> icons = [];

    readonly List<(AssetHolder<Sprite> Icon, Color Colour)> shown = new(6);
    CollectionObjectBase? owner;
    double nextChange;
    int index;

    public override BaseObject? Owner => owner == null ? null : owner;

    public void AttachOwner(CollectionObjectBase argOwner) => owner = argOwner;

    /// <summary>
    /// Ignored until an earlier opening has been closed completely, so other weapons can't replace
    /// those on show. An empty list opens nothing.
    /// </summary>
    public void Open(params IReadOnlyCollection<WeaponType> weaponTypes)
    {
        if (IsOpen() || weaponTypes.Count == 0)
            return;
        // A member without an EquipController adds null, which matches no weapon type.
        var carried = UserManager.I.MyUser.Charas.Select(static member => member.EquipController?.CurrentWeaponType).ToHashSet();
        shown.Clear();
        // True sorts above false, and the sort is stable: within both groups the weapons keep the
        // order in which they were given.
        foreach (var type in weaponTypes.OrderByDescending(type => carried.Contains(type)))
            shown.Add((IconOf(type), carried.Contains(type) ? WeaponTypeColor.GetWeaponTypeColor(type) : MissingColor));
        (index, nextChange) = (0, Clock.Time + ChangeIconDuration);
        // Hidden until OnCompleteOpen. The first icon's second already runs, so it is seen for
        // only about 0.75 of it.
        WeaponIcon.Object.Active = false;
        base.Open();        // or this would call itself, with no weapon
    }

    /// <summary>
    /// An immediate close goes through even if nothing is open, because it also switches the object
    /// off.
    /// </summary>
    public override void Close(bool isImmidiate = false)
    {
        if (isImmidiate || IsOpen())
            base.Close(isImmidiate);
    }

    protected override void OnCompleteOpen()
    {
        base.OnCompleteOpen();
        WeaponIcon.Object.Active = true;
        WeaponIcon.Transform.ScaleTo(1, PopTime).From(Vector3.Zero).Ease(Ease.OutBack);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        // Before the first Open the list is empty, and the modulo and the indexing below would
        // throw.
        if (shown.Count == 0)
            return;
        if (Clock.Time > nextChange)
            (index, nextChange) = ((index + 1) % shown.Count, Clock.Time + ChangeIconDuration);
        (WeaponIcon.Sprite, WeaponIcon.Colour) = (shown[index].Icon.Asset, shown[index].Colour);
    }

    protected override void OnDestroyed()
    {
        foreach (var icon in icons.Values)
            icon.Release();
        base.OnDestroyed();
    }

    AssetHolder<Sprite> IconOf(WeaponType type)
    {
        if (icons.TryGetValue(type, out var icon))
            return icon;
        icons[type] = icon = new AssetHolder<Sprite>();
        icon.Load(AssetPath.Equip.Weapon.CollectWeaponTypeIconOf(type));
        return icon;
    }
}
