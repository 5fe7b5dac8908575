/*
 * Builds the cursors that lead the player to things in the world and registers them as screens.
 * AddTo makes one call of Add for each kind, differing in icon, anchor and hiding rule. Add
 * assembles the part, gives the cursor references to what it must turn or fill, and registers it
 * last.
 */
using System.Numerics;

namespace Yarv.SampleWorld;

/// <summary>Cursors at the edge of the screen: an arrow, what is there, and how far it is.</summary>
static class NavigationCursors
{
    /// <summary>So far apart stand cursors that lead to one place.</summary>
    const float Size = 50;

    public static void AddTo(WorldBuilder world)
    {
        Add(world, "NPCPointCursor", "mark_talk", Vector2.Zero);
        Add(world, "SpawnPointCursor", "sword", new Vector2(0, 2));
        Add(world, "CollectionObjectCursor", "glove", new Vector2(0, 1.2f), hidesInPositionRect: true);
        Add(world, "CraftCursor", "craft", Vector2.Zero);
        Add(world, "DungeonCursor", "dungeon", new Vector2(0, 2));
        Add(world, "QuestTargetObjectCursor", "mark_quest", new Vector2(0, 2));
    }

    /// <param name="anchor">From the target's place.</param>
    static void Add(WorldBuilder world, string name, string icon, Vector2 anchor, bool hidesInPositionRect = false)
    {
        var kit = world.Kit;
        var cursor = kit.Part<QuestCursor>(name, Place.Middle(), Size, Size);
        (cursor.Anchor, cursor.HidesInPositionRect) = (anchor, hidesInPositionRect);
        // Only the arrow hangs in this box. Ring, disc, icon and text hang on the cursor itself,
        // so they stay upright when the box turns.
        cursor.RotateRoot = kit.Box(cursor, "way", Place.Middle());
        cursor.Cursor = kit.Box(cursor.RotateRoot, "arrow", Place.Middle());
        var arrow = kit.Picture(cursor.Cursor, "map/arrow", Place.Middle(24), 0.8f);
        // The picture's own quarter turn sits on the picture, so a rotation set on "way" adds to
        // it and does not overwrite it.
        arrow.Transform.LocalAngles = new Vector3(0, 0, -90);
        kit.Picture(cursor, "ui/face_ring", Place.Middle(), 0.48f);
        cursor.NaviCursor = kit.Picture(cursor, "quest/disc", Place.Middle(), 0.46f);
        cursor.TargetIcon = kit.Icon(cursor, icon, Place.Middle(), 28);
        cursor.LengthText = kit.Text(cursor, "", HudParts.Free with { Size = 18 }, Place.Middle(0, 16));
        // Starts disabled although its click is bound below, so something must enable it before it
        // answers.
        cursor.Button = cursor.Add<YarvButton>();
        (cursor.Button.ResouceSoundName, cursor.Button.Enabled) = (Buttons.Click, false);
        cursor.Button.OnClick.Bind(cursor.OnClick);
        world.AddScreen("NaviCursor/" + name, cursor);
    }
}
