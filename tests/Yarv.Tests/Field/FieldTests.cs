/*
 * Checks a field from its loading to its clean-up: the ground that carries, the chips that are
 * shown and the things that stand on it. StoreField puts the data in place and has to come before
 * Build or CreateAsyncField asks for it. OnChangeValidateRect then tells the field which cells are
 * near, and the tests count chips after a frame or ask which things are working. Colliders do not
 * depend on that view, while chips and things come and go with it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;

namespace Yarv.Tests;

public sealed class FieldTests : StageTest
{
    /// <summary>
    /// It hangs at height 6, above ground whose top is at 2, so that the start position has to be
    /// brought down.
    /// </summary>
    static readonly PlacementSaveData Start =
        new() { Name = "PlayerStart", EventType = PlacementType.PlayerStart, Position = new Vector3(5, 6, 0), BooleanParams = [true, true] };

    [Fact]
    public void A_field_carries_everywhere_and_shows_only_what_is_near()
    {
        StoreField(1, null, Start);
        var field = Build(1);

        var hits = new Hit2D[1];
        // No view has been set yet, and still the ray meets the ground at column 17, row 1.
        Assert.Equal(1, Physics2D.Raycast(new Vector2(17.5f, 6), -Vector2.UnitY, 10, CommonLayerMask.StageLayerMask, hits));
        Assert.Equal(2, hits[0].Point.Y, 0.001);
        Assert.Equal((17, 1, 2f), field.GetChipInfo(hits[0].Collider) is { } chip ? (chip.X, chip.Y, chip.MaxHeight) : default);
        Assert.Equal(new Vector3(5, 2, 0), PlacementObjectManager.I.GetAllEvents().PlayerStarts[0].CalcStartPosition());

        Assert.Equal(0, ShownChips);
        field.OnChangeValidateRect(new RectInt(-3, -2, 8, 6));
        Frame();
        // The view runs from -3 to 4 and from -2 to 3; of that the field has columns 0 to 4 and
        // rows 0 and 1.
        Assert.Equal(5 * 2, ShownChips);
        field.OnChangeValidateRect(new RectInt(4, 1, 8, 6));
        Frame();
        // Now columns 4 to 11 are near, but of the rows only row 1, as row 0 lies below the view
        // and the field ends above row 1.
        Assert.Equal(8 * 1, ShownChips);
        Assert.True(field.IsExistChipData(new Vector2(19.5f, 0.5f)));
        Assert.False(field.IsExistChipData(new Vector2(20.5f, 0.5f)));       // not the next row's first cell

        Stage.Cleanup();
        Frame();
        Assert.Equal((0, 0), (ShownChips, Stage.Fields.Count));
        // The same ray meets nothing, so the clean-up has taken the colliders away along with the
        // chips.
        Assert.Equal(0, Physics2D.Raycast(new Vector2(17.5f, 6), -Vector2.UnitY, 10, CommonLayerMask.StageLayerMask, hits));
    }

    [Fact]
    public void Who_asks_for_a_field_hears_of_it_once_whatever_happens()
    {
        StoreField(1);
        StoreField(3);
        StoreField(4);
        // The bundles of field 2 are there but empty, so the field fails for want of its contents
        // and has to be reported as null.
        ShippedBundles.Add(AssetPath.FieldData.GetAssetBundleName(2), new BundleWriter());
        ShippedBundles.Add(AssetPath.NewFieldObjectData.GetAssetBundleName(2, 1), new BundleWriter());
        ShippedBundles.Add(AssetPath.FieldData.MiniMap.GetAssetBundleName(2), new BundleWriter());

        List<string> heard = [];
        // Field 1 is asked for twice, and each of the two requests gets an answer of its own.
        foreach (var id in (int[])[1, 1, 2, 3, 4])
            Stage.CreateAsyncField(Map(id), true, field => heard.Add(field != null ? $"{id} stands" : $"{id} is none"));
        Until(() => heard.Count == 4);
        // The request for field 4 is still open here; the clean-up has to answer it with null and
        // leave no half-built field behind.
        Stage.Cleanup();
        Frames(5);
        Assert.Equal(["1 stands", "1 stands", "2 is none", "3 stands", "4 is none"], heard);
        Assert.Equal(0, Stage.Transform.Find("FieldRoot")!.Transform.ChildCount);
    }

    [Fact]
    public void The_edges_go_on_until_another_field_covers_them()
    {
        StoreField(1, data => (data.IsRightExtension, data.IsBottomExtension, data.BottomExtendLength) = (true, true, 2));
        StoreField(2);
        var field = Build(1);
        // Only the last column is near, so the chips beyond it come from the extensions and not
        // from the view.
        field.OnChangeValidateRect(new RectInt(Width - 1, 0, 1, 10));
        Frame();
        Assert.Equal(2 + 2 * 9 + 2 + 2 * 9, ShownChips);       // two cells, each to the right, and the lower with its row downwards

        Build(2);
        Frame();
        // Field 2 covers the 2 * 9 chips to the right and the 2 * 9 below them. The field's own
        // two cells and the two under them remain.
        Assert.Equal(2 + 2, ShownChips);
    }

    [Fact]
    public void A_deeper_field_beside_sees_ground_where_the_own_view_ends()
    {
        StoreField(1, data => data.HiddenDepth = 2);
        var field = Build(1);
        field.OnChangeValidateRect(new RectInt(Width - 3, 0, 3, 10));
        Frame();
        // Three columns with two rows of their own and two hidden ones make 12. The hidden rows
        // are drawn, but the bottom of the field stays at 0.
        Assert.Equal((3 * (2 + 2), 0f), (ShownChips, field.Bottom));
    }

    [Fact]
    public void Things_live_near_the_player_and_a_broken_one_stays_away_until_he_was_gone()
    {
        // The name has to be the one that Thing gives, since the template is found by it.
        ShippedBundles.Add(AssetPath.TemplateAt("stage/placementobject/0001/obj_00010001"), Template<PlacementObject>("obj_00010001"));
        StoreField(1, null, Thing(2), Thing(17));
        var field = Build(1);
        // Before a first view is set, both things are working.
        Assert.Equal("2 17", Things());
        field.OnChangeValidateRect(new RectInt(0, 0, 8, 10));
        Assert.Equal("2", Things());

        // One thing is in view at this time, the one at 2, and it is the first of the list.
        PlacementObjectManager.I.GetAllEvents().PlacementObjects[0].Death();
        field.OnChangeValidateRect(new RectInt(0, 0, 19, 10));       // the broken one now stands at the other place
        Assert.Equal("17", Things());
        // The place at 2 has to leave the view once before it may be filled again; the wider view
        // before kept it inside.
        field.OnChangeValidateRect(new RectInt(12, 0, 8, 10));
        Assert.Equal("17", Things());
        field.OnChangeValidateRect(new RectInt(0, 0, 8, 10));
        Assert.Equal("2", Things());
    }

    [Fact]
    public void Chips_that_a_hideout_has_faded_may_leave_view_before_it()
    {
        var template = Template<FieldLayerAlphaChange>("obj_00010001");
        var hideout = template.Get<FieldLayerAlphaChange>()!;
        (hideout.MapChipMaterial, hideout.TaskCharas) = (new Material(Shaders.Flat) { Name = "clear" }, template.Add<GimmickTaskCharacterListManager>());
        template.Add<BoxCollider2D>();
        ShippedBundles.Add(AssetPath.TemplateAt("stage/placementobject/0001/obj_00010001"), template, hideout.MapChipMaterial);
        var place = Thing(6);
        place.Vector2Params.AddRange([Vector2.One, Vector2.Zero, new(20, 20), Vector2.Zero]);
        StoreField(1, null, place);
        var field = Build(1);
        field.OnChangeValidateRect(new RectInt(0, 0, 8, 10));

        // Up to here the variable held the template; now it is the copy that stands on the field.
        hideout = (FieldLayerAlphaChange)PlacementObjectManager.I.GetAllEvents().PlacementObjects[0];
        hideout.FieldId = 1;
        // Puts a human on the hideout's list directly, so nobody has to walk in for the chips to
        // fade.
        hideout.TaskCharas!.AddTaskCharacterList(new SceneObject("human").Add<Human>());
        Frame();
        Assert.Equal(8 * 2, FadedChips());
        // Columns 0 to 4 leave while the hideout at 6 stays in view, so faded chips go before it
        // does. The next view leaves the hideout behind as well.
        field.OnChangeValidateRect(new RectInt(5, 0, 3, 10));
        Frame();
        field.OnChangeValidateRect(new RectInt(12, 0, 8, 10));
        Frame();
        // Chips that are used again must have lost the fading, and nothing may have been logged on
        // the way.
        Assert.Equal((0, 8 * 2, 0), (FadedChips(), ShownChips, Logged.Count));

        // An entry may be null, so that is asked before IsStealth.
        int FadedChips() => field.MapChipRootObjects[0].ViewChips.Count(chip => chip != null && chip.IsStealth);
    }

    /// <summary>Walking must neither allocate nor make chips.</summary>
    [Fact]
    public void Walking_uses_the_same_chips_again()
    {
        StoreField(1);
        var field = Build(1);
        field.OnChangeValidateRect(new RectInt(0, 0, 8, 10));
        var x = 0;
        // The left edge goes 1, 2 and so on to 9 and back to 0. With 8 columns the view stays
        // inside the field, so the number of chips needed does not change.
        Assert.Equal(0, AllocatedWhile(() => field.OnChangeValidateRect(new RectInt(++x % 10, 0, 8, 10))));
    }

    /// <summary>
    /// Height 2 is the top of the ground, so a thing stands on it; x is what Things later reports.
    /// </summary>
    static PlacementSaveData Thing(int x) => new()
    {
        Name = "obj_00010001", EventType = PlacementType.PlacementObject, Position = new Vector3(x, 2, 0),
    };

    /// <summary>Where things stand.</summary>
    static string Things() => string.Join(
        ' ', PlacementObjectManager.I.GetAllEvents().PlacementObjects.Where(thing => thing.Working).Select(thing => thing.GetPosition2D().X));

    static long AllocatedWhile(Action step)
    {
        // The least of 20 steps counts, so what is paid once, such as compiling a method or
        // growing a list, does not spoil the result. The counter covers the current thread alone.
        var least = long.MaxValue;
        for (var i = 0; i < 20; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            step();
            least = System.Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }
}
