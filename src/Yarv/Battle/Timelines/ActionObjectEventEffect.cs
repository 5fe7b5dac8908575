using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Shows a visual effect on the character.</summary>
public sealed class ActionObjectEventEffect : ActionObjectEvent
{
    /// <summary>Seconds of a frame from which on decoration is left out.</summary>
    const double SlowFrame = 0.05;

    [Stored] public int Id;
    [Stored] public ActionEffectType Type;
    [Stored] public Vector3 Offset;

    /// <summary>In degrees.</summary>
    [Stored] public Vector3 Rotation;

    [Stored] public Vector3 Scale = Vector3.One;

    /// <summary>The bone that it is attached to; the character itself without one.</summary>
    [Stored] public string ParentName = "";

    [Stored] public bool IsDependPosition = true;
    [Stored] public bool IsDependRotation = true;
    [Stored] public bool IsDependScale;

    /// <summary>Plays on when the action is over.</summary>
    [Stored] public bool IsPlayFinish;

    public override void OnReach(ActionEventParam param)
    {
        var owner = param.Owner;
        if (IsPlayable(owner))
            owner.UpdateEffectFromAction(
                Id, true, ParentName, Offset, Rotation, Scale, IsDependScale, IsDependRotation, IsDependPosition, IsPlayFinish,
                owner.ActionObjectPlayer.AddEffect);
    }

    bool IsPlayable(Character owner)
    {
        var isUser = owner.CharacterType == CharacterControlType.User;
        var isSeen = owner.IsVisible || isUser && owner.CurrentStateType == CharacterStateType.Change;
        return isSeen && !(Type.IsHighQuality() && Clock.Delta > SlowFrame) && (isUser || !Type.IsMyself());
    }
}
