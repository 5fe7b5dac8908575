using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// One end of a pipe. Whoever stands before its mouth and then moves into it comes out at the other end. Each client carries all players
/// that it shows, by what they do.
/// </summary>
public sealed class WarpPipe : PlacementObject
{
    /// <summary>Units a second.</summary>
    const float Speed = 1;

    /// <summary>Seconds inside, at each end.</summary>
    const float InsideTime = 0.5f;

    /// <summary>From the floor point: where a character vanishes, and where it is free again.</summary>
    const float Inside = 0.5f;

    const float Outside = 2;

    const float FloorDistance = 3;

    static readonly Hit2D[] Floors = new Hit2D[1];

    /// <summary>They stand before the mouth, and have stood still there.</summary>
    readonly List<Character> checkCharacter = [];

    /// <summary>They are on their way from here.</summary>
    readonly List<Character> moveCharas = [];

    int targetEventId;
    DirectionType moveType;

    /// <summary>Where the pipe's middle stands.</summary>
    Vector2 floor;

    /// <summary>The side to which the mouth opens.</summary>
    public enum DirectionType
    {
        Left = 0,
        Right = 1,
        Up = 2,
        Down = 3,
    }

    public override int IntParamNum => base.IntParamNum + 2;

    /// <summary>The other end, once it is known.</summary>
    internal WarpPipe? WarpTarget { get; set; }

    Vector2 Outward => moveType switch
    {
        DirectionType.Left => -Vector2.UnitX,
        DirectionType.Right => Vector2.UnitX,
        DirectionType.Up => Vector2.UnitY,
        _ => -Vector2.UnitY,
    };

    bool IsUpright => moveType is DirectionType.Up or DirectionType.Down;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<WarpPipeParams>();
        (targetEventId, moveType) = (told.OtherEnd, (DirectionType)told.Direction);
        WarpTarget = null;
    }

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        var place = GetPosition2D();
        const int floors = 1 << LayerID.Stage | 1 << LayerID.StagePassGround;
        floor = Physics2D.Raycast(place, -Vector2.UnitY, FloorDistance, floors, Floors) > 0 ? Floors[0].Point : place;
        FindTarget();
    }

    public override void FinalForCache()
    {
        checkCharacter.Clear();
        base.FinalForCache();
    }

    protected override bool IsExitEvent(Collider2D coll) => base.IsExitEvent(coll) && coll.Trigger;

    protected override void OnExitEvent(Collider2D coll)
    {
        if (coll.Get<Character>() is { } character)
            checkCharacter.Remove(character);
    }

    protected override void OnUpdateToCharacter(Character target)
    {
        if (target.CharacterType is not (CharacterControlType.User or CharacterControlType.OtherUser) || moveCharas.Contains(target))
            return;
        var isReady = checkCharacter.Contains(target) || moveType == DirectionType.Down;
        if (!isReady)
        {
            if (target.CurrentStateType == CharacterStateType.Idle)
                checkCharacter.Add(target);
        }
        else if (IsEntering(target) && FindTarget() is { } end)
        {
            checkCharacter.Remove(target);
            target.Run(Pass(target, end));       // it ends with the character, whatever becomes of the pipe
        }
        else if (target.CurrentStateType != CharacterStateType.Idle)
            checkCharacter.Remove(target);
    }

    /// <summary>Goes there step by step, as nothing else moves the character meanwhile.</summary>
    static IEnumerator Glide(Character character, Vector2 to)
    {
        for (var way = to - character.GetPosition2D(); way != Vector2.Zero; way = to - character.GetPosition2D())
        {
            var step = Speed * (float)Clock.Delta;
            var next = way.Length() <= step ? to : character.GetPosition2D() + Vector2.Normalize(way) * step;
            Place(character, next);
            yield return null;
        }
    }

    static void Place(Character character, Vector2 place) =>
        character.Transform.Position = new Vector3(place, character.Transform.Position.Z);

    /// <summary>The other end may stand in a field that comes later. One whose field has gone may be another pipe by now.</summary>
    WarpPipe? FindTarget()
    {
        if (WarpTarget == null || !WarpTarget.Working || WarpTarget.EventId != targetEventId)
            WarpTarget = Array.Find(PlacementObjectManager.I.FindBaseEvents(targetEventId), IsOtherEnd) as WarpPipe;
        return WarpTarget;
    }

    bool IsOtherEnd(BaseEvent found) => found is WarpPipe && found != this;

    bool IsEntering(Character character) => moveType switch
    {
        DirectionType.Left => IsWalking(character, 1),
        DirectionType.Right => IsWalking(character, -1),
        DirectionType.Up => character.CurrentStateType == CharacterStateType.Crouch,
        _ => character.CurrentStateType == CharacterStateType.Jump,
    };

    static bool IsWalking(Character character, float direction) =>
        character.StateParam.MoveType is CharacterMoveType.Walk or CharacterMoveType.Run && character.MoveDirection == direction;

    IEnumerator Pass(Character character, WarpPipe end)
    {
        // Both ends may be parked before the character is through.
        var (vanishing, free) = (floor + Outward * Inside, end.floor + end.Outward * Outside);
        var appearing = end.IsUpright ? end.GetPosition2D() : end.floor;
        if (IsUpright)
            vanishing.X = GetPosition2D().X;
        using var passage = new Passage(character, moveCharas);
        yield return Glide(character, vanishing);
        yield return Wait.Seconds(InsideTime);
        Place(character, appearing);
        yield return Wait.Seconds(InsideTime);
        if (!end.IsUpright)
            character.IsLeft = end.moveType == DirectionType.Left;
        yield return Glide(character, free);
    }

    /// <summary>Nothing but the pipe moves the character, until this is given back.</summary>
    sealed class Passage : IDisposable
    {
        readonly Character character;
        readonly List<Character> underWay;
        readonly LockingContext? input;

        public Passage(Character character, List<Character> underWay)
        {
            (this.character, this.underWay) = (character, underWay);
            underWay.Add(character);
            if (character.IsOwnCharacter)
                input = InputManager.I.Lock(this);
            character.SetState(CharacterStateType.Idle);
            Carry(true);
        }

        public void Dispose()
        {
            underWay.Remove(character);
            input?.Dispose();
            if (character != null)
                Carry(false);
        }

        void Carry(bool isCarried)
        {
            character.SetCarried(isCarried);
            character.StageHitCheck.IsCheckRayCast = !isCarried;
        }
    }
}
