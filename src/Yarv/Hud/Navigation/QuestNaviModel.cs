using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A quest that the player is led through, and its cursors.</summary>
public sealed class QuestNaviModel(PanelTargetNavi panel, UserOpenQuest quest, MasterOpenQuest master)
{
    /// <summary>Null while a cursor is loading, or its place can't be found.</summary>
    readonly Dictionary<NaviWay, QuestCursor?> cursors = [];

    /// <summary>When the player's eye is to be drawn to the first cursor, which isn't there yet.</summary>
    double? effectAt;

    public UserOpenQuest Quest { get; private set; } = quest;

    public MasterOpenQuest Master => master;

    /// <summary>Gets a cursor that was tapped.</summary>
    public Action<QuestCursor>? NaviTapAction { get; set; }

    /// <summary>Something of the quest can be found from here.</summary>
    public bool IsFound => Cursors.Any();

    /// <summary>Where the first cursor leads; null without one.</summary>
    public Vector2? Goal => Cursors.FirstOrDefault() is { } cursor ? cursor.Target!.GetPosition2D() : null;

    public IEnumerable<QuestCursor> Cursors => cursors.Values.OfType<QuestCursor>().Where(cursor => cursor != null);

    /// <summary>Brings the cursors in line with the quest, and each to the nearest place of its kind.</summary>
    public void Update(UserOpenQuest latest)
    {
        Quest = latest;
        var ways = NaviWay.Of(latest, master);
        foreach (var (way, cursor) in cursors)
            if (!ways.Contains(way))
            {
                cursors.Remove(way);
                Remove(cursor);
            }

        foreach (var way in ways)
            Lead(way);
    }

    /// <summary>Each cursor goes to the nearest place of its kind.</summary>
    public void Retarget()
    {
        foreach (var way in cursors.Keys)
            Lead(way);
    }

    /// <summary>Draws the player's eye to the cursors. Without one yet, to the first that comes.</summary>
    /// <param name="delay">In seconds.</param>
    public void PlayEffect(float delay)
    {
        if (!IsFound)
            effectAt = Clock.Time + delay;
        foreach (var cursor in Cursors)
            cursor.CursorEffect(delay);
    }

    public void RemoveAll()
    {
        foreach (var cursor in cursors.Values)
            Remove(cursor);
        cursors.Clear();
    }

    /// <summary>Shows the ways that were closed, and draws the player's eye to them.</summary>
    public void OpenCursor()
    {
        foreach (var cursor in Cursors)
        {
            if (cursor.IsView)
                continue;
            cursor.OpenCursor();
            cursor.CursorEffect(0);
        }
    }

    void Lead(NaviWay way)
    {
        var target = panel.CreateNaviTarget(way.Type, way.Value, Quest.QuestId);
        if (!cursors.TryGetValue(way, out var cursor))
        {
            if (target == null)
                return;
            cursors[way] = null;
            panel.CreateNaviCursor(target!, way.CursorName!, made => Take(way, (QuestCursor)made));
        }
        else if (cursor != null && target == null)
        {
            cursors.Remove(way);
            Remove(cursor);
        }
        else if (cursor != null && !ReferenceEquals(cursor.Target, target))
            cursor.Attach(target);
    }

    /// <summary>The quest may have gone on while the cursor was loading.</summary>
    void Take(NaviWay way, QuestCursor cursor)
    {
        if (!cursors.TryGetValue(way, out var present) || present != null)
        {
            Remove(cursor);
            return;
        }

        cursors[way] = cursor;
        cursor.SetQuestData(Quest, way, panel.GetCursorIcon(Quest), PanelTargetNavi.GetCursorIconColor(Quest));
        cursor.OnClickFunc = () => NaviTapAction?.Invoke(cursor);
        if (LocalPlayer.Hud() is { } hud)
            hud.AddNavi(cursor);
        if (effectAt is { } due)
            cursor.CursorEffect((float)System.Math.Max(due - Clock.Time, 0));
        effectAt = null;
    }

    void Remove(QuestCursor? cursor)
    {
        if (cursor == null)
            return;
        if (LocalPlayer.Hud() is { } hud)
            hud.RemoveNavi(cursor);
        panel.RemoveNaviCursor(cursor);
    }
}
