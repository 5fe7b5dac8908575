using System;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Where somebody looks for targets: a rectangle to both sides, a circle in front, or a sector in front and, mirrored, behind. A target
/// that is being followed may be a little farther away. What counts is the collider that is nearest.
/// </summary>
public sealed class SearchRange
{
    /// <summary>For bullets that choose their own targets.</summary>
    public static SearchRange SearchBulletRange { get; } = new(ShapeType.Rect, Vector2.Zero, new Vector2(30, 8), Vector2.One);

    ShapeType shapeType;

    /// <summary>Of the shape's centre from the owner's, to the right.</summary>
    Vector2 offset;

    /// <summary>Width and height, or the radius.</summary>
    Vector2 size;

    /// <summary>What a followed target may have more.</summary>
    Vector2 chaseScale = Vector2.One;

    /// <summary>Of a sector, in degrees from the right, counter-clockwise.</summary>
    float startAngle;

    float span;

    public SearchRange()
    {
    }

    SearchRange(ShapeType shapeType, Vector2 offset, Vector2 size, Vector2 chaseScale) =>
        (this.shapeType, this.offset, this.size, this.chaseScale, IsSetuped) = (shapeType, offset, size, chaseScale, true);

    /// <summary>There is a range.</summary>
    public bool IsSetuped { get; private set; }

    public void Setup(MasterSkillRange? model, float ownerScale)
    {
        if (model is not null)
            Setup((ShapeType)model.Type, model.OffsetX, model.OffsetY, model.Width, model.Height, model.ChaseX, model.ChaseY, ownerScale);
    }

    /// <summary>Takes the range in which an enemy becomes aware of players.</summary>
    public void Setup(Enemy? model, float ownerScale)
    {
        if (model is { Range: [var x, var y, var width, var height, ..], RangeChase: [var chaseX, var chaseY, ..] })
            Setup((ShapeType)model.RangeType, x, y, width, height, chaseX, chaseY, ownerScale);
    }

    /// <summary>Takes an area around the owner.</summary>
    /// <param name="width">And height, in units.</param>
    public void Setup(ShapeType shape, float width) =>
        (shapeType, offset, size, chaseScale, IsSetuped) = (shape, Vector2.Zero, new Vector2(width), Vector2.One, true);

    /// <summary>With more room for the owner's current target.</summary>
    public bool Contains(BaseObject owner, BaseObject target) =>
        owner.TargetController.IsMatchTarget(target) ? ChaseContains(owner, target) : SearchContains(owner, target);

    /// <summary>A target that is being followed is still near enough.</summary>
    public bool ChaseContains(BaseObject owner, BaseObject target) => RangeContains(owner, target, Vector2.Zero);

    public bool SearchContains(BaseObject owner, BaseObject target) => Contains(owner, NearRect(owner, target), Vector2.One);

    /// <summary>As <see cref="ChaseContains"/>, as if the owner stood a way off.</summary>
    public bool RangeContains(BaseObject owner, BaseObject target, Vector2 fixRange)
    {
        var rect = NearRect(owner, target);
        return Contains(owner, rect with { X = rect.X - fixRange.X, Y = rect.Y - fixRange.Y }, chaseScale);
    }

    static Rect NearRect(BaseObject owner, BaseObject target) => target.GetNearColliderRect(owner.GetCenterPosition());

    /// <summary>All values are in hundredths.</summary>
    void Setup(ShapeType shape, int offsetX, int offsetY, int width, int height, int chaseX, int chaseY, float ownerScale)
    {
        (shapeType, IsSetuped) = (shape, true);
        offset = new Vector2(offsetX, offsetY) / 100 * ownerScale;
        size = new Vector2(width, shape == ShapeType.Rect ? height : width) / 100 * ownerScale;
        chaseScale = new Vector2(chaseX, shape == ShapeType.Rect ? chaseY : chaseX) / 100;
        startAngle = height / 100f;
        var turn = chaseY / 100f - startAngle;
        span = turn != 0 && turn % 360 == 0 ? 360 : Positive(turn);
    }

    bool Contains(BaseObject owner, Rect target, Vector2 scale)
    {
        var centre = owner.GetCenterPosition();
        var isLeft = owner.IsLeft;
        return ContainsAt(new Vector2(centre.X, centre.Y), isLeft, target, scale)
            || shapeType != ShapeType.Circle && ContainsAt(new Vector2(centre.X, centre.Y), !isLeft, target, scale);
    }

    bool ContainsAt(Vector2 centre, bool isLeft, Rect target, Vector2 scale)
    {
        var place = centre + (isLeft ? offset with { X = -offset.X } : offset);
        if (shapeType == ShapeType.Rect)
            return Rect.Around(place, size * scale).Overlaps(target);
        for (var x = 0; x <= 2; x++)
            for (var y = 0; y <= 2; y++)
                if ((x != 1 || y != 1) && Reaches(target.Min + target.Size * new Vector2(x, y) / 2 - place, isLeft, size.X * scale.X))
                    return true;
        return false;
    }

    bool Reaches(Vector2 way, bool isLeft, float radius)
    {
        if (way.LengthSquared() > radius * radius)
            return false;
        var angle = MathF.Atan2(way.Y, isLeft ? -way.X : way.X) * 180 / MathF.PI;
        return shapeType == ShapeType.Circle || Positive(angle - startAngle) <= span;
    }

    static float Positive(float angle) => (angle % 360 + 360) % 360;
}
