using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What events and talks have in common.</summary>
public static partial class CommonEventAction
{
    const double FadeResetTime = 0.5;

    static readonly Dictionary<int, Vector2> EventPosMarker = [];

    static CommonEventAction() => World.OnReload(static () =>
    {
        InitEventPosMarker();
        PlayingFacialEffects.Clear();
        characterBeforeChange = null;
    });

    public static bool IsPlayingStory => TalkManager.I.IsPlayingStory;

    public static bool IsPlayingEventOrTalk() => EventManager.I.IsPlayingVistrelEvent || IsPlayingStory;

    public static void InitEventPosMarker() => EventPosMarker.Clear();

    /// <summary>A place of the field that scripts know by a number.</summary>
    public static void SetEventPosMarker(int key, Vector2 position) => EventPosMarker[key] = position;

    /// <summary>The origin for a number that nobody has set.</summary>
    public static Vector2 GetEventPosMarker(int key) => EventPosMarker.GetValueOrDefault(key);

    /// <summary>Ends when the character has finished its jump or blow.</summary>
    public static IEnumerator WaitPlayerIdle(Character player)
    {
        while (player != null && player.CurrentStateType is CharacterStateType.Jump or CharacterStateType.Fall or CharacterStateType.JumpAttack
            or CharacterStateType.SkillAttack or CharacterStateType.DiveAttack or CharacterStateType.NormalAttack)
            yield return null;
    }

    /// <summary>Covers or uncovers the screen. Nobody sees that while the player skips.</summary>
    /// <param name="type"><see cref="TransitionType.Custom"/> only tints the field, below all that is said.</param>
    /// <param name="onEndAction">Always runs.</param>
    public static void StartFade(
        TransitionType type, Color fadeColor, float duration, Action? onEndAction = null, bool isLoad = true, bool useTips = false)
    {
        var isSkip = EventManager.I.IsSkip;
        if (type == TransitionType.Custom)
            UIManager.I.StartFade(type, fadeColor, isSkip ? 0 : duration, onEndAction);
        else if (isSkip)
            onEndAction?.Invoke();
        else
        {
            ScreenTransitionManager.I.SetTexture("Default", null);
            ScreenTransitionManager.I.Fade(type, fadeColor, duration, onEndAction, isLoad, useTips);
        }
    }

    /// <summary>Takes back what <see cref="TransitionType.Custom"/> has left.</summary>
    public static void ResetFade() => UIManager.I.StartFade(TransitionType.Custom, default, FadeResetTime);
}
