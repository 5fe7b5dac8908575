using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// What an event does with the view, the scenery and the doors of the field.
public static partial class CommonEventAction
{
    /// <summary>Seconds between two things that are handed over.</summary>
    const double DeliverPause = 0.1;

    const double DeliverFlight = 0.3;

    /// <summary>So many are shown one by one; of more, one of each kind.</summary>
    const int MostDelivered = 5;

    /// <param name="position">From the character, or as the type says.</param>
    /// <param name="zoom">Half the height of the view; 0 leaves it.</param>
    /// <param name="isLookingCharacter">The view goes with the character from now on.</param>
    /// <param name="onEndAction">Always runs.</param>
    public static void SetCamera(
        Character? character, PosType posType, Vector2 position, float zoom, float duration, bool isLookingCharacter, Ease easeType,
        Action? onEndAction)
    {
        var events = EventManager.I;
        events.TakeCamera();
        if (!Dravik.Math.FloatEqual(zoom, 0))
            EventManager.SetCameraZoom(zoom, duration, easeType);
        if (character != null && isLookingCharacter)
        {
            events.SetLookCameraCharacter(character!, position);
            onEndAction?.Invoke();
            return;
        }

        events.StopLookCameraCharacter();
        EventManager.FreezeCamera();
        if (character != null)
            events.SetCameraPosition(character!, duration, position, onEndAction);
        else
            MoveCamera(posType, position, duration, easeType, onEndAction);
    }

    public static void MoveCamera(PosType posType, Vector2 position, float duration, Ease easeType, Action? onEndAction)
    {
        if (posType == PosType.BY_SELF)
            EventManager.I.SetCameraRelativePosition(position, duration, easeType, onEndAction);
        else
            EventManager.I.SetCameraPosition(ConvertPosition(Vector2.Zero, position, posType), duration, easeType, onEndAction);
    }

    /// <summary>Turns the view in space.</summary>
    public static void SetCamera3D(
        float fieldOfView, float nearClipPlane, Vector2 overallOffset, Vector3 rotation, float duration, Action? onEndAction)
    {
        EventManager.I.TakeCamera();
        if (CameraManager.I.MainCamera is CharacterCamera camera)
        {
            camera.SetRotation(rotation, duration);
            camera.EaseOverallOffset(overallOffset);
        }

        EventManager.I.SetLens(fieldOfView, nearClipPlane, duration);
        Tween.Call(duration, onEndAction ?? (static () => { }));
    }

    /// <summary>Seats a character on scenery of the field.</summary>
    public static void AttachCharacterToObject(Character character, int attachObjectId, int attachTransformIndex)
    {
        foreach (var scenery in StageManager.I.GetPlacementObjects<EventAnimationObject>())
            scenery.AttachCharacter(attachObjectId, attachTransformIndex, character);
    }

    public static void PlayAnime(int groupId, string animationName)
    {
        foreach (var scenery in StageManager.I.GetPlacementObjects<EventAnimationObject>())
            scenery.PlayAnimation(groupId, animationName);
    }

    public static TouchWarpBox? FindWarpBox(int warpObjectEventId) =>
        Array.Find(StageManager.I.GetPlacementObjects<TouchWarpBox>(), box => box.EventId == warpObjectEventId);

    /// <summary>Sends the player through a door, and ends when the next field is ready. It tries until the room hears it.</summary>
    public static IEnumerator WarpToField(TouchWarpBox door)
    {
        var battle = BattleSceneManager.I;
        battle.BeforeWarp = BattleSceneManager.BeforeWarpType.NoneEffect;
        while (door != null && !door.SendParamater())
            yield return null;
        if (door == null)
            yield break;
        var isReady = false;
        Action told = () => isReady = true;
        battle.OnReadyToWarp += told;
        try
        {
            while (!isReady)
                yield return null;
        }
        finally
        {
            battle.OnReadyToWarp -= told;
        }
    }

    /// <summary>Things fly from one to the other, as long as both are there.</summary>
    public static IEnumerator PlayDeliverAction(IReadOnlyList<ConsumeItem> items, Character from, Character to)
    {
        var total = 0L;
        foreach (var item in items)
            total += item.Value;
        foreach (var item in items)
            for (var i = total <= MostDelivered ? item.Value : 1; i > 0 && from != null && to != null && LocalPlayer.Hud() is { } hud; i--)
            {
                hud.DeliverItem(item, from, to);
                yield return Wait.Seconds(DeliverPause);
            }

        yield return Wait.Seconds(DeliverPause * (total <= MostDelivered ? total : items.Count) + DeliverFlight);
    }
}
