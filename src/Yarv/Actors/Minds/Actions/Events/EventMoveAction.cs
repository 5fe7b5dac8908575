using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets a character walk or run to a place of the event. If the player skips the event, it is there at once.</summary>
public abstract class EventMoveAction : EventCharacterAction
{
    [Stored] public Vector2 Position;

    /// <summary>How it faces in the end.</summary>
    [Stored] public bool IsLeft;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration;

    /// <summary>It takes as long as it needs instead.</summary>
    [Stored] public bool IsModeCharacterSpeed;

    [Stored] public FsmBool EndBool = new();

    TweenSequence? move;

    /// <summary>Who moves; null for nobody.</summary>
    protected virtual Character? Mover => Actor;

    public override void OnSkip()
    {
        if (move is null)
            Finish();
        else
            move.Complete();
    }

    protected sealed override void OnEnter()
    {
        EndBool.Value = false;
        if (Mover.Alive() is not { } mover)
        {
            Finish();
            return;
        }

        move = mover.MoveController.PlayAutoMove(
            new Vector3(Choose(mover), 0),
            new MoveController.AutoMoveParam
            {
                CompleteDirectionLeft = IsLeft, IsIgnoreY = false, IsPlayFootStepSE = true,
                Duration = IsModeCharacterSpeed ? null : Duration,
            }, Arrive);
    }

    /// <summary>Of whom the variable names; without anybody, of the mover.</summary>
    protected static Vector2 PlaceOf(FsmCharacter? other, Character mover) =>
        (other?.Value.Alive() is { } named ? named : mover).GetPosition2D();

    /// <summary>Where it goes.</summary>
    protected abstract Vector2 Choose(Character mover);

    protected virtual void Arrive()
    {
        move = null;
        EndBool.Value = true;
        Finish();
    }
}
