/*
 * Ties a pooled icon to one object of the field and moves it over the map. SetupTarget links the
 * two both ways, MiniMap calls Follow each frame, and FinalForCache undoes the link so that the
 * icon can serve another target.
 */
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The sign on the map that follows something of the field.</summary>
public sealed class MiniMapIcon : CacheableObject
{
    [Stored] public Image Image;

    /// <summary>Null when it is gone.</summary>
    public BaseEvent? Target => target == null ? null : target;

    public MiniMapIconDispType DispType { get; private set; }

    BaseEvent? target;

    public void SetupTarget(BaseEvent obj)
    {
        // The old target may have been given another icon since; only a link to this one is
        // cleared.
        if (target != null && ReferenceEquals(target.MiniMapIcon, this))
            target.MiniMapIcon = null;
        target = obj;
        obj.MiniMapIcon = this;
        DispType = GetIconDispType(obj);
    }

    public override void FinalForCache()
    {
        if (target != null && ReferenceEquals(target.MiniMapIcon, this))
            target.MiniMapIcon = null;
        target = null;
        base.FinalForCache();
    }

    /// <param name="centre">What the middle of the map shows.</param>
    /// <param name="scale">Canvas units for each unit of the field.</param>
    internal void Follow(Vector2 centre, float scale)
    {
        // Hidden when the target is gone, or is a collection object that isn't active now.
        Image.Enabled = target != null && target.Alive() is not CollectionObjectBase { IsActiveState: false };
        if (target == null)
            return;
        // With the centre at (10, 5) and a scale of 4, a target at (13, 7) stands at (12, 8).
        var place = target.GetCenterPosition();
        ((RectTransform)Transform).AnchoredPosition = (new Vector2(place.X, place.Y) - centre) * scale;
    }

    /// <summary>
    /// The first match wins: a character under a UserController is Myself even if it has a
    /// SpawnModel.
    /// </summary>
    static MiniMapIconDispType GetIconDispType(BaseEvent obj) => obj switch
    {
        Character { Controller: UserController } => MiniMapIconDispType.Myself,
        Character { SpawnModel: not null, TeamId: not TeamID.NPC } => MiniMapIconDispType.Enemy,
        Character character when character.Get<NpcData>() is { } => MiniMapIconDispType.NPC,
        Character => MiniMapIconDispType.OtherUser,
        CollectionObjectBase => MiniMapIconDispType.Collection,
        RecoveryObject => MiniMapIconDispType.Heal,
        _ => MiniMapIconDispType.Unknown,
    };
}
