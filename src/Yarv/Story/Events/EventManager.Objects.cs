using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Vistrel;
using Vistrel.Actions.YarvEvent;
using Yarv.WebAPI.Model;

namespace Yarv;

// Things that an event puts onto the stage: effects, cursors and objects. They go with it.
public sealed partial class EventManager
{
    readonly List<EffectTicket> eventPlayEffects = [];
    readonly Dictionary<int, NaviCursor> cursorList = [];

    /// <summary>Objects that the script has made, also by a talk.</summary>
    public List<SceneObject> AnimeObjects { get; } = [];

    /// <param name="scale">On all axes.</param>
    public void PlayCharacterEffect(int effectId, Vector3 position, Quaternion rotation, float scale)
    {
        var era = eventEra;
        EffectManager.I.Create(effectId, position, rotation, effect =>
        {
            if (playing is null || era != eventEra)
            {
                EffectManager.I.Destroy(effect);
                return;
            }

            effect.LocalScale = new Vector3(scale);
            eventPlayEffects.Add(new EffectTicket(effect));
        });
    }

    /// <summary>The event is over.</summary>
    public void DeleteEventEffects()
    {
        foreach (var ticket in eventPlayEffects)
            EffectManager.I.Destroy(ticket.Effect);
        eventPlayEffects.Clear();
    }

    /// <summary>A script may show a cursor again under a number that it has used before.</summary>
    public void AddCursor(int id, NaviCursor cursor)
    {
        RemoveCursor(id);
        cursorList[id] = cursor;
    }

    public void RemoveCursor(int id)
    {
        if (cursorList.Remove(id, out var cursor) && cursor != null && UIManager.I.PanelTargetNavi.Alive() is { } panel)
            panel.RemoveNaviCursor(cursor!);
    }

    /// <summary>Shows the buttons of the signs of a place, wherever the player is.</summary>
    public void ForceOpenSigns(SchoolSceneState place, bool isOpen)
    {
        foreach (var sign in StageManager.I.SchoolMoveObjects)
            if (sign.SceneType == place)
                sign.ForceOpenUI(isOpen);
    }

    /// <summary>A copy that is only to be looked at.</summary>
    public Character CreateCloneCharacter(Character character)
    {
        var clone = CharacterCamera.CreateCharacterClone(character);
        AnimeObjects.Add(clone.Object);
        return clone;
    }

    /// <summary>Flies to a boss, lets him enter, and flies back.</summary>
    /// <param name="endAction">Always runs.</param>
    public static void PlayTargetEvent(Character? character, Action? endAction) => CameraManager.I.Run(
        CharacterCamera.QuestTargetZoomBossEnumerator(LocalPlayer.IsInEvent ? CameraManager.I.MainCamera as CharacterCamera : null, character, endAction));

    /// <summary>A story has its own time of day and weather.</summary>
    public void SetEnvironment(int hour, int minute, bool isTimeLock, Weather weather, bool isWeatherLock)
    {
        Remember(nameof(SetEnvironment), () => ResetEnvironment(true));
        var stage = StageManager.I;
        stage.HoldGameTime(hour, minute);
        stage.TimeScale = isTimeLock ? 0 : 1;
        stage.IsLockWeather = false;
        stage.ChangeWeather(weather, true);
        stage.IsLockWeather = isWeatherLock;
    }

    public void ResetEnvironment(bool isImmediate)
    {
        Remember(nameof(SetEnvironment), null);
        StageManager.I.ResetEnvironment(isImmediate);
        StageManager.I.ResetEnvironmentNotify();
    }

    /// <summary>Has the effects there before the script shows them.</summary>
    static IEnumerator SetUpCharacterEffects(StateMachine script)
    {
        int[] effects = [.. Actions(script).OfType<PlayEventCharacterEffect>().Where(static a => a.Enabled).Select(static a => a.EffectId).Distinct()];
        if (effects.Length > 0)
            yield return EffectManager.I.BulkLoadRequest(effects);
    }

    static IEnumerable<Vistrel.Actions.StateAction> Actions(StateMachine machine) =>
        machine.Nodes.SelectMany(static node => node is StateMachine inner ? Actions(inner) : (node as State)?.Actions ?? []);

    void CleanCursors()
    {
        foreach (var id in cursorList.Keys.ToArray())
            RemoveCursor(id);
    }

    static void CloseSigns()
    {
        if (StageManager.IsValid)
            foreach (var sign in StageManager.I.SchoolMoveObjects)
                sign.ForceOpenUI(false);
    }

    void CleanObjects()
    {
        foreach (var thing in AnimeObjects)
            if (thing != null)
            {
                if (thing.Get<Character>().Alive() is { } clone)
                    clone.Cleanup();
                Destroy(thing);
            }

        AnimeObjects.Clear();
    }
}
