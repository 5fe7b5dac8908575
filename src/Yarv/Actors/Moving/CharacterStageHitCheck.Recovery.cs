using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;
using Math = Dravik.Math;

namespace Yarv;

// Helps a player out who is stuck in a fall or inside a wall.
public sealed partial class CharacterStageHitCheck
{
    const MessageKey ReturnMessage = (MessageKey)10175;
    const float AnnouncedBefore = 6;
    const double PatienceInWall = 0.5;

    static readonly List<MapChip> Chips = new(3);

    float returnTime = 15;
    float recoveryTime;
    float? savePlayerPosY;
    bool isAnnounced;
    bool wasInWall;
    double inWallSince;

    /// <summary>Where the character last stood outside of any wall; zero when it is to stand somewhere first.</summary>
    public Vector2 LastStandPoint { get; set; }

    /// <summary>True when the character has been inside a wall for half a second.</summary>
    public bool CheckInWall(Field? field)
    {
        if (!owner.IsEnabledColliders())
            return false;
        var was = wasInWall;
        wasInWall = field != null && IsInWall(field);
        if (!was)
            inWallSince = Clock.Time;
        return wasInWall && inWallSince + PatienceInWall < Clock.Time;
    }

    /// <summary>Whoever falls without getting lower is put back to a safe place after some time.</summary>
    void CheckFallReturnRecoveryPosition()
    {
        if (owner.CurrentStateType != CharacterStateType.Fall)
            return;

        var height = owner.Transform.Position.Y;
        if (savePlayerPosY is not { } before || !Math.FloatEqual(before, height))
        {
            recoveryTime = returnTime;
            savePlayerPosY = height;
            isAnnounced = false;
            return;
        }

        recoveryTime -= (float)Clock.Delta;
        if (recoveryTime < 0)
        {
            owner.Transform.Position = new Vector3(StageManager.I.GetRecoveryPosition(), 0);
            recoveryTime = returnTime;
        }
        else if (recoveryTime < AnnouncedBefore && !isAnnounced)
        {
            PanelBattle.InformationManager.Play(MessageManager.I.Get(ReturnMessage), InformationType.Info, 5, JingleType.News);
            isAnnounced = true;
        }
    }

    /// <summary>Outside of walls, the place is kept for later.</summary>
    bool IsInWall(Field field)
    {
        var place = owner.Transform.Position.AsVector2();
        field.GetMapChips(place - field.Transform.Position.AsVector2(), Chips);
        MapChip? wall = null;
        foreach (var chip in Chips)
        {
            if (chip.IsStealth)
                continue;
            if (chip.IsPassGround)
            {
                KeepStandPoint(place);
                return false;
            }

            if (chip.EdgeColliderPoints.Length > 0)
            {
                wall = chip;
                break;
            }

            if (chip.IsCeilingHit)
                return true;
        }

        // On a flat floor the feet are already in the empty cell above it.
        if (wall == null)
        {
            if (centre.MapChip is not null)
                KeepStandPoint(place);
            return false;
        }

        if (wall.IsSlope || left.MapChip is { IsSlope: true } || right.MapChip is { IsSlope: true })
        {
            KeepStandPoint(place + new Vector2(0, 0.01f));
            return false;
        }

        if (IsBelow(wall, place + new Vector2(0, 0.01f)))
            return true;
        if (!wall.IsCeilingHit)
            KeepStandPoint(place);
        return false;
    }

    void KeepStandPoint(Vector2 place)
    {
        if (owner.IsGround)
            LastStandPoint = place;
    }

    /// <summary>Whether a point lies on the inner side of all edges of a chip. They run from left to right above it.</summary>
    static bool IsBelow(MapChip chip, Vector2 point)
    {
        var points = chip.EdgeColliderPoints;
        point -= chip.Transform.Position.AsVector2();
        for (var i = 1; i < points.Length; i++)
        {
            var (edge, way) = (points[i] - points[i - 1], point - points[i - 1]);
            if (edge.X * way.Y - edge.Y * way.X >= 0)
                return false;
        }

        return true;
    }
}
