using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The neck: a chain of bones from the head to the hole, and a band that is drawn through them.
public sealed partial class WallBirdMonster
{
    /// <summary>In degrees, with the head right before its hole.</summary>
    const float NeckMaxRotation = 110;

    /// <summary>Seconds in which the band follows when the neck is held or let go.</summary>
    const float TweenMoveTime = 0.5f;

    ChainSolver? neck;
    LineRenderer? band;
    Transform? neckRoot;
    FsmBool? neckLock;
    bool oldNeckLock;

    /// <summary>How far the band still is behind the bones, from 1 to 0.</summary>
    float lag;

    /// <summary>The longest that the neck gets.</summary>
    [Stored] public float NeckLimitSize = 3;

    /// <summary>A held neck folds; one that is let go stretches straight to the hole. All clients know it through the graph.</summary>
    bool IsNeckLocked
    {
        get => neckLock is { Value: true };
        set
        {
            if (neckLock is { } flag)
                flag.Value = value;
        }
    }

    void CreateNeck()
    {
        neck = Get<ChainSolver>();
        band = Get<LineRenderer>();
        var root = Object.Find("bone_parent");
        if (neck == null || root == null)
            return;
        neckRoot = root.Transform;
        for (var bone = root.Find("bone"); bone != null; bone = bone.Find("bone"))
            neck.Add(bone.Transform);
    }

    void SetUpNeck()
    {
        neckLock = MyVistrel == null ? null : MyVistrel.StateMachine.GetVariable(VistrelDataManager.ActionFlg) as FsmBool;
        oldNeckLock = false;
        if (band == null)
            return;
        band.SortingLayerId = SortingLayerID.MiddlePlacementObject;
        band.Order = 1;
        HideNeck();
    }

    void HideNeck()
    {
        if (band != null)
            band.Enabled = false;
        if (neck != null)
            neck.Target = null;
    }

    void TieNeck(Transform hole)
    {
        if (neck == null || band == null)
            return;
        neck.Target = hole;
        band.Points.Clear();
        for (var i = 0; i <= neck.Bones.Count; i++)
            band.Points.Add(hole.Position);
    }

    void NeckUpdate()
    {
        if (HoleObject == null || neck == null || band == null)
            return;
        if (IsNeckLocked)
            FoldNeck();
        else
            StretchNeck();
        if (IsNeckLocked != oldNeckLock)
            (oldNeckLock, lag) = (IsNeckLocked, 1);
        DrawNeck(band.Points);
        band.Enabled = IsVisible;
        ShakeHole();
    }

    void FoldNeck()
    {
        var bend = MathF.Max(1 - DistanceFromHole() / NeckLimitSize, 0) * NeckMaxRotation;
        neckRoot!.LocalRotation = Rotations.AboutZ(IsLeft ? bend : -bend);
    }

    /// <summary>Spreads the bones evenly from the head to the hole.</summary>
    void StretchNeck()
    {
        neckRoot!.LocalRotation = Quaternion.Identity;
        var step = neckRoot.InversePoint(HoleObject!.Transform.Position) / neck!.Bones.Count;
        for (var i = 1; i < neck.Bones.Count; i++)
            neck.Bones[i].DefaultPosition = step;
    }

    void DrawNeck(List<Vector3> points)
    {
        var before = lag;
        lag = MathF.Max(lag - (float)Clock.Delta / TweenMoveTime, 0);
        var share = before == 0 ? 1 : 1 - lag / before;
        for (var i = 0; i < neck!.Bones.Count; i++)
            points[i] = Vector3.Lerp(points[i], neck.Bones[i].Position, share);
        points[^1] = HoleObject!.Transform.Position;
    }

    /// <summary>The hole shakes while the bird struggles in it; not while it waits for somebody.</summary>
    void ShakeHole()
    {
        if (CurrentStateType == CharacterStateType.Walk || !IsNeckLocked || TargetController.HasTargetObject)
            HoleObject!.ShakeActionStart();
        else
            HoleObject!.ShakeActionStop();
    }
}
