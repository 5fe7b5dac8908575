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
    public void Layout(Transform panel)
    {
        if (!panel.TryGetInverse(out var toPanel))
            return;
        var showsOthers = !GlobalDataManager.IsValid || GlobalDataManager.I.SettingManager.IsVisibleOtherUserName;
        for (var i = 0; i < labels.Count; i++)
        {
            var label = labels[i];
            if (!showsOthers && label.IsOtherUser() || !label.TryGetPosition(out var place))
                label.SetVisible(false);
            else
                label.SetVisibleAndPosition(true, Clear(i, Vector3.Transform(place, toPanel)));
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

    /// <summary>The place, or one lower where it is taken.</summary>
    Vector3 Clear(int index, Vector3 place)
    {
        var size = labels[index].GetSize();
        for (var i = 0; i < index; i++)
        {
            var other = labels[i];
            if (!other.IsVisible)
                continue;
            var room = (size + other.GetSize()) / 2;
            var below = room.Y + WeaponsBelow(other);
            var drop = other.EndPosition.Y - place.Y;
            if (System.Math.Abs(place.X - other.EndPosition.X) < room.X && drop > -room.Y && drop < below)
                place.Y = other.EndPosition.Y - below;
        }

        return place;
    }

    float WeaponsBelow(LabelLevelAndName label) =>
        WeaponInfo.IsVisible && currentTarget != null && currentTarget.LabelLevelAndName == label ? WeaponInfo.Height : 0;
}
