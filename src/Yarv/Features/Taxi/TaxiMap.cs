using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// A province in relief. Each of its fields has a point; whatever stands in a field is shown on the straight line from there to the point of
/// the nearest field on that side.
/// </summary>
public sealed class TaxiMap : Component
{
    static readonly int Power = Shader.Id("_HightPower");
    static readonly int Alpha = Shader.Id("_Alpha");

    [Stored] public TaxiMapPathPoint[] Points = [];
    [Stored] public MeshRenderer MeshRenderer;

    readonly PropertyBlock values = new();

    public void SetTexture(Texture picture)
    {
        values.Set(Shaders.MainTexture, picture);
        MeshRenderer.SetBlock(values);
    }

    /// <param name="power">Height of the relief; 0 is flat.</param>
    public void SetHightPower(float power) => Set(Power, power);

    public void SetAlpha(float alpha) => Set(Alpha, alpha);

    /// <summary>Marks a place of the fields; null if the map doesn't know any field.</summary>
    public SceneObject? CreateObject(Vector2 position2DWorld, string name)
    {
        if (CalculateMapPosition(position2DWorld) is not { } place)
            return null;
        var marker = new SceneObject(name, Transform);
        marker.Transform.LocalPosition = place;
        return marker;
    }

    /// <summary>Where a place of the fields is on the map. Beyond the outermost fields the line goes on.</summary>
    public Vector3? CalculateMapPosition(Vector2 worldPos2D)
    {
        var place = Vector2.Create(float.Floor(worldPos2D.X), float.Floor(worldPos2D.Y));
        if (FindField(place) is not { MapInfo: { } field } here)
            return null;
        var start = here.Transform.LocalPosition;
        if (SearchNearestPoint(here, place) is not { MapInfo: { } neighbour } next)
            return start;
        var share = Vector2.Distance(place, field.Centre) / Vector2.Distance(neighbour.Centre, field.Centre);
        return start + (next.Transform.LocalPosition - start) * share;
    }

    /// <summary>The neighbour that is nearest on the side of the target; null if there is none.</summary>
    public TaxiMapPathPoint? SearchNearestPoint(TaxiMapPathPoint basePoint, Vector2 targetPos)
    {
        if (basePoint.MapInfo is not { } here)
            return null;
        var (nearest, least) = ((TaxiMapPathPoint?)null, float.MaxValue);
        foreach (var point in Points)
        {
            if (point.MapInfo is not { } field || ReferenceEquals(point, basePoint) || !here.IsNeighbour(field))
                continue;
            var way = field.Centre - here.Centre;
            var length = way.LengthSquared();
            if (length > 0 && length < least && Vector2.Dot(way, targetPos - here.Centre) >= 0)
                (nearest, least) = (point, length);
        }

        return nearest;
    }

    /// <summary>The field around a place, or the one whose middle is nearest.</summary>
    TaxiMapPathPoint? FindField(Vector2 place)
    {
        var (nearest, least) = ((TaxiMapPathPoint?)null, float.MaxValue);
        foreach (var point in Points)
        {
            if (point.MapInfo is not { } field)
                continue;
            if (field.FieldRect.Contains(place))
                return point;
            var distance = Vector2.DistanceSquared(field.Centre, place);
            if (distance < least)
                (nearest, least) = (point, distance);
        }

        return nearest;
    }

    void Set(int property, float value)
    {
        if (values.Has(property) && values.Float(property) == value)
            return;
        values.Set(property, value);
        MeshRenderer.SetBlock(values);
    }
}
