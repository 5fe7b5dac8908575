using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Leads the camera for a moment. Only for the player's own character.</summary>
public sealed class ActionObjectEventCamera : ActionObjectEvent
{
    /// <summary>In seconds: all of it, the way in and the way back.</summary>
    [Stored] public float TotalDuration;

    [Stored] public float InDuration;
    [Stored] public float OutDuration;
    [Stored] public Ease InEase;
    [Stored] public Ease OutEase;

    /// <summary>From the character, as it faces. What is 0 isn't changed; as with the size and the angle.</summary>
    [Stored] public Vector2 Position;

    [Stored] public float Size;

    /// <summary>In degrees.</summary>
    [Stored] public float RotateZ;

    public override void OnReach(ActionEventParam param)
    {
        if (param.Owner.CharacterType == CharacterControlType.User && CameraManager.I.MainCamera != null)
            CameraManager.I.PlayActionCamera(this, param.Owner);
    }
}
