using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv.LabelNames;

/// <summary>Makes the names under characters and keeps them from lying on each other. The first in its list keep their place.</summary>
public sealed class LabelLevelAndNameManager
{
    [Stored] public LabelWeaponInfo WeaponInfo;
    [Stored] public ElementTypeIconCollection ElementTypeIconCollection;

    readonly List<LabelLevelAndName> labels = new(32);
    readonly CachedObjectPool<LabelLevelAndName> pool = new(1, 10);
    readonly WaitedTemplate template = new("LabelLevelAndName");
    Transform? userRoot;
    Transform? otherRoot;
    Character? currentTarget;

    /// <param name="parent">The panel that the labels stand on.</param>
    public void Initialize(Transform parent)
    {
        pool.CreateHangingRootObject(parent);
        userRoot = MakeRoot("UserRoot", parent);
        otherRoot = MakeRoot("OtherRoot", parent);
        otherRoot.SiblingIndex = 0;
        userRoot.SiblingIndex = int.MaxValue;
        WeaponInfo.IsVisible = false;
    }

    /// <param name="isUser">One of the player's own; their names lie above the others and keep their place.</param>
    public void Create(Character attachChara, bool isUser) => template.Get(asset =>
    {
        if (attachChara == null || attachChara.Controller == null || attachChara.LabelLevelAndName != null)
            return;     // somebody who has left meanwhile waits for another life, with another name
        var label = CacheableObject.InstantiateOrDequeue<LabelLevelAndName>(pool, asset, isUser ? userRoot : otherRoot)!;
        (label.Transform.LocalPosition, label.Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        label.Transform.LocalScale = Vector3.One;
        label.SetupResources(ElementTypeIconCollection);
        label.Attach(attachChara);
        labels.Insert(isUser ? 0 : labels.Count, label);
    });

    public bool Remove(LabelLevelAndName label) => labels.Remove(label);

    public void SetActive(bool active)
    {
        if (userRoot != null)
            userRoot.Object.Active = active;
        if (otherRoot != null)
            otherRoot.Object.Active = active;
    }

    public void OnChangeTarget(Character? target)
    {
        if (currentTarget == target)
            return;
        currentTarget = target;
        WeaponInfo.SetTarget(target);
    }

    /// <summary>Puts every label under its character, or below a label that is there already. To be called after the cameras have moved.</summary>
    /// <param name="lowerEdge">Nothing is to be seen below it, in the world of the interface: labels go upwards there.</param>
    public void Layout(Transform panel, float lowerEdge)
    {
        if (!panel.TryGetInverse(out var toPanel))
            return;
        var floor = float.IsFinite(lowerEdge) ? Vector3.Transform(new Vector3(0, lowerEdge, 0), toPanel).Y : lowerEdge;
        var showsOthers = !GlobalDataManager.IsValid || GlobalDataManager.I.SettingManager.IsVisibleOtherUserName;
        for (var i = 0; i < labels.Count; i++)
        {
            var label = labels[i];
            if (!showsOthers && label.IsOtherUser() || !label.TryGetPosition(out var place))
                label.SetVisible(false);
            else
                label.SetVisibleAndPosition(true, FindRoom(i, Vector3.Transform(place, toPanel), floor));
        }

        if (currentTarget != null)
            WeaponInfo.SyncPosition();
    }

    static Transform MakeRoot(string name, Transform parent)
    {
        var root = new SceneObject(name).MakeRect();
        root.SetParent(parent, keepWorld: false);
        return root;
    }

    /// <summary>The next free place below, or above where there is none.</summary>
    Vector3 FindRoom(int index, Vector3 place, float floor)
    {
        var lowest = floor + labels[index].GetSize().Y / 2 + WeaponsBelow(labels[index]);
        var below = Clear(index, place, isUpwards: false);
        return below.Y >= lowest ? below : Clear(index, place with { Y = MathF.Max(place.Y, lowest) }, isUpwards: true);
    }

    Vector3 Clear(int index, Vector3 place, bool isUpwards)
    {
        for (var i = 0; i < index; i++)
            if (labels[i].IsVisible && Covers(labels[i], labels[index], place, out var below, out var above))
                (place.Y, i) = (isUpwards ? above : below, -1);        // another one may be there
        return place;
    }

    /// <param name="below">The highest place under it that is free.</param>
    /// <param name="above">The lowest one over it.</param>
    bool Covers(LabelLevelAndName other, LabelLevelAndName label, Vector3 place, out float below, out float above)
    {
        const float touch = 0.01f;
        var room = (label.GetSize() + other.GetSize()) / 2;
        below = other.EndPosition.Y - room.Y - WeaponsBelow(other);
        above = other.EndPosition.Y + room.Y + WeaponsBelow(label);
        return MathF.Abs(place.X - other.EndPosition.X) < room.X && place.Y < above - touch && place.Y > below + touch;
    }

    float WeaponsBelow(LabelLevelAndName label) =>
        WeaponInfo.IsVisible && currentTarget != null && currentTarget.LabelLevelAndName == label ? WeaponInfo.Height : 0;
}
