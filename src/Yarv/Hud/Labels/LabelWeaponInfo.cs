/*
 * Splits the weapon types by the target's resistance into two rows of icons and keeps them at the
 * target's label. LabelLevelAndNameManager calls SetTarget when the target changes, and
 * SyncPosition at the end of its layout, when the labels have their places. SetTarget decides
 * whether there is anything to show, and SyncPosition whether it is seen now, as it follows the
 * label's own visibility. The manager also reads IsVisible and Height, to keep room for the icons
 * below the name.
 */
using System;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.LabelNames;

/// <summary>Tells beside the name of the player's target which weapons hurt it more, and which less.</summary>
public sealed class LabelWeaponInfo : BehaviourBase
{
    /// <summary>Resistance to a weapon that is neither.</summary>
    const int Usual = 100;

    [Stored] public Icons EffectiveIcons = new();
    [Stored] public Icons GuardIcons = new();

    /// <summary>What the icons take below the name.</summary>
    [Stored] public float Height;

    readonly List<WeaponType> effectiveWeaponTypes = new(6);
    readonly List<WeaponType> guardWeaponTypes = new(6);
    Character? currentTarget;
    bool isNeedDisplay;

    public bool IsVisible
    {
        get;
        set
        {
            field = value;
            EffectiveIcons.CanvasGroup.Alpha = GuardIcons.CanvasGroup.Alpha = value ? 1 : 0;
        }
    }

    /// <param name="target">Null hides the icons.</param>
    public void SetTarget(Character? target)
    {
        currentTarget = target;
        effectiveWeaponTypes.Clear();
        guardWeaponTypes.Clear();
        if (target == null)
        {
            IsVisible = false;
            return;
        }

        // Bosses and parts leave both lists empty, so slots becomes 0 and nothing is shown. The
        // loop counts through the enum, so it relies on the weapons lying in a row from Sword to
        // Rod.
        if (!target.EnemyCharaType.IsBoss() && !target.EnemyCharaType.IsParts())
            for (var type = WeaponType.Sword; type <= WeaponType.Rod; type++)
                Sort(type, target.CurrentStatus.ResWeapons.GetRawValue(type));
        var slots = System.Math.Max(effectiveWeaponTypes.Count, guardWeaponTypes.Count);
        EffectiveIcons.SetIcons(effectiveWeaponTypes, slots);
        GuardIcons.SetIcons(guardWeaponTypes, slots);
        isNeedDisplay = slots > 0;
        // This can only hide the icons; SyncPosition turns them on when the label is seen.
        IsVisible = isNeedDisplay && IsVisible;
        SyncPosition();
    }

    /// <summary>Keeps to the target's label.</summary>
    public void SyncPosition()
    {
        if (!isNeedDisplay)
            return;
        var label = currentTarget == null ? null : currentTarget.LabelLevelAndName;
        var isShown = label != null && label.IsVisible;
        if (isShown != IsVisible)
            IsVisible = isShown;
        if (isShown)
            Transform.LocalPosition = label!.Transform.LocalPosition;
    }

    void Sort(WeaponType type, float resistance)
    {
        // A value of 120 goes to the effective row, 80 to the guard row, and exactly 100 to
        // neither.
        if (resistance > Usual)
            effectiveWeaponTypes.Add(type);
        else if (resistance < Usual)
            guardWeaponTypes.Add(type);
    }

    /// <summary>A row of weapons, filled from the right.</summary>
    public sealed class Icons
    {
        [Stored] public AlphaGroup CanvasGroup;
        [Stored] public LoadAsyncImage[] IconImages = [];

        WeaponType[] currentWeaponTypes = [];

        /// <param name="slots">With the empty ones at the left.</param>
        public void SetIcons(List<WeaponType> weaponTypes, int slots)
        {
            CanvasGroup.Object.Active = weaponTypes.Count > 0;
            if (weaponTypes.Count == 0)
                return;
            Array.Resize(ref currentWeaponTypes, IconImages.Length);
            // With 3 slots and 2 types, blank is 1: image 0 is active but empty, images 1 and 2
            // take the types, and the rest are switched off.
            var blank = slots - weaponTypes.Count;
            for (var i = 0; i < IconImages.Length; i++)
            {
                IconImages[i].Object.Active = i < slots;
                SetIcon(i, i >= blank && i < slots ? weaponTypes[i - blank] : WeaponType.None);
            }
        }

        void SetIcon(int slot, WeaponType type)
        {
            // An icon that is already there isn't loaded again for the next target.
            if (currentWeaponTypes[slot] == type)
                return;
            currentWeaponTypes[slot] = type;
            if (type == WeaponType.None)
                IconImages[slot].Cleanup();
            else
                IconImages[slot].LoadAsync(AssetPath.Equip.Weapon.WeaponTypeIconOf(type));
        }
    }
}
