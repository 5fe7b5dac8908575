using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What every boss's body has besides its picture: the table of its parts, and colliders on its bones.</summary>
sealed class BossBody
{
    readonly Figure figure;
    readonly CharacterActiveListenersData parts;

    /// <param name="size">With all that comes out of it; without that, the boss would fade at the edge of the view.</param>
    public BossBody(BossMonsterBase boss, Figure figure, Bounds size)
    {
        this.figure = figure;
        boss.ActiveListenersData = parts = HumanParts.Table(figure.Parts);
        boss.BodyCollider = figure.Template.Find("Root")!.Get<BoxCollider2D>();
        boss.CameraTransform = figure.Template.Find("EffectPoint")!.Transform;
        figure.Template.Get<SkinnedRenderer>()!.LocalBounds = size;
    }

    /// <summary>They move with the bones, so nothing may hold them up.</summary>
    public static void AddBox(SceneObject body, string bone, float width, float height)
    {
        var box = body.Find(bone)!.Add<BoxCollider2D>();
        (box.Size, box.Trigger) = (new Vector2(width, height), true);
    }

    /// <summary>The pieces that are drawn as one group.</summary>
    public int[] PartsOf(string group) => [.. parts.DataList.Index().Where(part => part.Item.Path == $"Body/{group}").Select(part => part.Index)];

    /// <summary>A part that can be broken, on a bone with a collider of its own.</summary>
    /// <param name="isSeat">An enemy sits there.</param>
    public MonsterPartsData Place(int part, string bone, bool isSeat = true)
    {
        var place = figure.Template.Find(bone)!;
        return new MonsterPartsData
        {
            PartsId = part, ParentObject = isSeat ? place : null, CollisionObject = place.Get<BoxCollider2D>() is { } box ? [box] : [], BreakPoint = isSeat,
        };
    }
}
