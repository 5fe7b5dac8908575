using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shows the sign of one of the school's places.</summary>
public sealed class MoveCameraToSchoolObject : EventCall
{
    [Stored] public FsmCharacter Character = new();

    /// <summary>Half the height of the view; 0 leaves it.</summary>
    [Stored] public float Zoom;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration;

    [Stored] public Ease EaseType = Ease.InOutQuad;
    [Stored] public SchoolSceneState SceneType = SchoolSceneState.Schoolyard;

    protected override void Begin(Action onEnd)
    {
        EventManager.I.StopSkip();
        if (StageManager.I.SchoolMoveObjects.Find(sign => sign.SceneType == SceneType) is { } found)
            CommonEventAction.SetCamera(
                Character.Value, CommonEventAction.PosType.ABSOLUTE, found.GetPosition2D(), Zoom, Duration, false, EaseType, onEnd);
        else
            onEnd();
    }
}
