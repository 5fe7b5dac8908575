using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A line that lays its enchants on whoever touches it, and again only some seconds after they are over.</summary>
public sealed class DamageLine : DamagePlacementObjectBase
{
    /// <summary>Seconds that the player has to get away.</summary>
    const float Pause = 3;

    const float CheckTime = 1;

    /// <summary>Particles a second on each unit of the line.</summary>
    const float Density = 6;

    [Stored] public SceneObject StartPoint;
    [Stored] public SceneObject EndPoint;
    [Stored] public LineRenderer LineRenderer;

    /// <summary>On an object of its own, together with the list of those inside, as it turns with the line.</summary>
    [Stored] public BoxCollider2D LineCollider;

    [Stored] public ParticleSystem LineEffect;
    [Stored] public int[] EnchantIds = [];

    /// <summary>Hundredths of a unit.</summary>
    [Stored] public float Width = 1;

    float time;

    public override int FloatParamNum => base.FloatParamNum + 6;

    public override int BoolParamNum => base.BoolParamNum + 2;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<DamageLineParams>();
        SetPoint(StartPoint, told.Start);
        SetPoint(EndPoint, told.Stop);
        Stretch();
        TaskCharas!.OnEnterAction = OnEvent;
    }

    protected override void OnUpdateToCharacter(Character target)
    {
        if (!target.IsOwnCharacter || MyState != PlacementObjectState.Active)
            return;
        time += (float)Clock.Delta;
        if (time > CheckTime && EnchantTouch.AddAll(target, EnchantIds) is { } longest)
            time = CheckTime - (longest + Pause);
    }

    /// <summary>Whoever comes anew is touched at once.</summary>
    void OnEvent(Collider2D coll)
    {
        if (coll.OwnCharacter() != null)
            time = CheckTime;
    }

    static void SetPoint(SceneObject point, DamageLineParams.End end)
    {
        point.Transform.LocalPosition = new Vector3(end.Place, 0);
        point.Transform.LocalAngles = new Vector3(0, 0, end.Angle);
        point.Active = end.IsShown;
    }

    void Stretch()
    {
        var (from, to) = (StartPoint.Transform.Position, EndPoint.Transform.Position);
        var way = (to - from).AsVector2();
        var angle = Rotations.AboutZ(Rotations.AngleOf(way));
        foreach (var part in (ReadOnlySpan<Transform>)[LineCollider.Transform, LineEffect.Transform])
            (part.Position, part.Rotation) = ((from + to) / 2, angle);
        LineCollider.Size = new Vector2(way.Length(), Width / 100);
        (LineEffect.Radius, LineEffect.RateOverTime) = (way.Length() / 2, way.Length() * Density);

        // The line moves with the object, so it is set once.
        LineRenderer.WorldSpace = false;
        LineRenderer.Points = [StartPoint.Transform.LocalPosition, EndPoint.Transform.LocalPosition];
    }
}
