/*
 * Open builds the stage once: first the solid ground from GroundMap.Trial, then scenery, player,
 * monsters and camera. After that the components run by themselves, with Director handing keys to
 * the Player. Nearly all pictures come from Picture, and their order numbers decide what covers
 * what: backdrops from -100 to -87, props 10, rope 15 and 16, tiles 20, the friend 25, monsters 30
 * and the player 40. Actors put their shadows one below themselves.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>A strip of the meadow, played with the arrow keys and space. Until a key is pressed, it plays by itself.</summary>
static class Field
{
    /// <summary>Units of the stage that a tile takes.</summary>
    const float Tile = 52;
    /// <summary>
    /// Applied to each picture by Picture, about 1.92, so that tiles drawn for this scale lie one
    /// unit apart.
    /// </summary>
    const float PictureScale = 100 / Tile;
    /// <summary>
    /// Height of the view in units, about 19.7.
    /// </summary>
    const float View = 1024 / Tile;

    /// <summary>Rows drawn below and above the map.</summary>
    const int Deep = 7;
    /// <summary>
    /// Empty cells yield no picture, so rows above the map cost little more than the look-up.
    /// </summary>
    const int High = 12;

    const float Ground = 2;

    static readonly (string Name, float X)[] Props =
    [
        ("tree", 5.2f), ("tuft", 7.2f), ("flowers", 11.6f), ("round_tree", 22), ("tuft", 23.6f), ("bush", 31.5f), ("fence", 34.5f),
        ("flowers", 36.6f), ("tree", 40.5f), ("sign", 44.6f), ("pinwheel", 50.5f), ("bush", 52), ("round_tree", 59),
    ];

    public static void Open(Stage stage)
    {
        var map = GroundMap.Trial;
        map.Build(new SceneObject("solid"), new SceneObject("platforms"));
        var scenery = new SceneObject("scenery").Transform;
        AddDistance(stage, scenery);
        AddTiles(stage.Kit, scenery, map);
        foreach (var (name, x) in Props)
            Picture(stage.Kit, scenery, $"prop/{name}", new Vector2(x, Ground), 10);
        // Hangs from height 9 and ends at 3, one unit above the ground.
        var rope = AddRope(stage.Kit, scenery, new Vector2(38, 9), 6);

        var player = new SceneObject("player").Add<Player>();
        player.Transform.Position = new Vector3(4, Ground, 0);
        // Dress sets the order of body and shadow, 40 and 39, so the shadow can be made without
        // one.
        player.Dress(HumanBody.Build(Cast.Hinata, Clips([.. HumanMotions.All, .. HumanStrikes.All])), Shadow(stage.Kit, scenery), 40);
        (player.Rope, player.Weapon) = (rope, WeaponBody.Build("sword"));
        player.Slash = Picture(stage.Kit, scenery, "effect/slash", new Vector2(0.3f, 1.25f), 0);
        player.Add<Director>();
        // One figure serves all three monsters, because Dress puts a copy of its template on each.
        var eraser = EraserBody.Build(Clips(EraserMotions.All));
        foreach (var x in new[] { 22.5f, 33.5f, 51 })
        {
            var monster = new SceneObject("monster").Add<Monster>();
            monster.Transform.Position = new Vector3(x, Ground, 0);
            monster.Territory = 1.5f;
            monster.Dress(eraser, Shadow(stage.Kit, scenery), 30);
        }

        AddFriend(stage.Kit, scenery, new Vector2(42.5f, Ground));
        // An orthographic camera's size is half its height, hence half of View.
        stage.Camera.Size = View / 2;
        var follow = stage.Camera.Add<FollowCamera>();
        (follow.Player, follow.Left, follow.Right) = (player, View * 9 / 32, map.Width - View * 9 / 32);
    }

    /// <summary>Somebody who stands there and waves.</summary>
    static void AddFriend(Kit kit, Transform scenery, Vector2 at)
    {
        // Not an Actor: it neither walks nor turns, so it gets a fixed shadow in place of one that
        // follows the ground.
        var friend = EngineObject.Instantiate(HumanBody.BuildFront(Cast.Sota, Clips(HumanMotions.Front)).Template, scenery);
        friend.Transform.Position = new Vector3(at, 0);
        friend.Get<SkinnedRenderer>()!.Order = 25;
        friend.Get<Animator>()!.Play(Crc32.Of("Wave"));
        Picture(kit, scenery, "prop/shadow", at, 24);
        // Hung below the figure's Weapon_R, so that the spear moves with it while the figure
        // waves.
        EngineObject.Instantiate(WeaponBody.Build("spear"), friend.Find("Weapon_R")!.Transform).Get<MeshRenderer>()!.Order = 25;
    }

    /// <summary>
    /// Each state takes the name of its clip, which is what Actor.Show and Play look for by
    /// checksum; a renamed clip has to be renamed there too.
    /// </summary>
    static ClipTable Clips(IReadOnlyList<Clip> clips)
    {
        var graph = new StateGraph("figure");
        foreach (var clip in clips)
            graph.State(clip.Name, clip: clip);
        return new ClipTable(graph);
    }

    /// <summary>
    /// Place and order are only a start: Dress sets the order, and Actor moves the shadow whenever
    /// it finds ground.
    /// </summary>
    static SpriteRenderer Shadow(Kit kit, Transform scenery) => Picture(kit, scenery, "prop/shadow", default, 0);

    static SpriteRenderer Picture(Kit kit, Transform parent, string name, Vector2 at, int order)
    {
        var picture = new SceneObject(name, parent).Add<SpriteRenderer>();
        (picture.Sprite, picture.Order) = (kit.Sprites[name], order);
        (picture.Transform.LocalPosition, picture.Transform.LocalScale) = (new Vector3(at, 0), new Vector3(PictureScale));
        return picture;
    }

    static void AddDistance(Stage stage, Transform scenery)
    {
        // Sky and sun are children of the camera, so they stand still in the picture. The camera
        // is at depth -10, and the local depths of 20 and 19 bring them in front of it.
        var sky = Picture(stage.Kit, stage.Camera.Transform, "backdrop/sky_day", default, -100);
        sky.Transform.LocalPosition = new Vector3(0, 0, 20);
        // Stretched sideways only, on top of the scale that Picture has set.
        sky.Transform.LocalScale *= new Vector3(60, 1, 1);
        Picture(stage.Kit, stage.Camera.Transform, "backdrop/sun", new Vector2(-1, 5.7f), -99).Transform.LocalPosition += new Vector3(0, 0, 19);
        (string Name, float Share, float Base, float Drift)[] layers =
            [("clouds", 0.9f, 7, -0.15f), ("far", 0.85f, 0.8f, 0), ("middle", 0.7f, 1.2f, 0), ("near", 0.5f, 1, 0)];
        for (var i = 0; i < layers.Length; i++)
        {
            var (name, share, height, drift) = layers[i];
            var layer = new SceneObject(name, scenery).Add<Distance>();
            (layer.Share, layer.Base, layer.Drift, layer.Width) = (share, height, drift, 1152 / Tile);
            // Three copies, one Width or about 22 units apart. Distance keeps the middle one
            // within half a Width of the camera, so its neighbours cover the view on both sides.
            foreach (var side in new[] { -1, 0, 1 })
                Picture(stage.Kit, layer.Transform, $"backdrop/plain_{name}", new Vector2(side * layer.Width, 0), i - 90);
        }
    }

    static void AddTiles(Kit kit, Transform scenery, GroundMap map)
    {
        // Goes beyond the map on all sides, so GroundMap has to answer for cells outside it, such
        // as column -1 or row -7.
        for (var row = -Deep; row < map.Height + High; row++)
            for (var column = -1; column <= map.Width; column++)
                if (TileAt(map, column, row) is { } name)
                    Picture(kit, scenery, $"chip/plain_{name}", new Vector2(column + 0.5f, row + 0.5f), 20);
    }

    /// <summary>
    /// Chooses a tile by the cell and its neighbours, or null where nothing is drawn. The cases for
    /// # go from special to general: grass on top, earth under a slope, then wall or inside.
    /// </summary>
    static string? TileAt(GroundMap map, int column, int row)
    {
        var (left, right) = (map.IsFree(column - 1, row), map.IsFree(column + 1, row));
        switch (map[column, row])
        {
            case '/':
                return "slope_up";
            case '\\':
                return "slope_down";
            case '=':
                // In a run of three, the cells become left, plain and right. The left side is
                // asked first, so a single cell counts as a left end.
                return map[column - 1, row] != '=' ? "platform_left" : map[column + 1, row] != '=' ? "platform_right" : "platform";
            // Grass grows where the cell above is free, and also under the foot of a block, so
            // that the meadow seems to run on behind it.
            case '#' when map.IsFree(column, row + 1) || map[column, row + 1] == '#' && IsFoot(map, column, row + 1):
                return left ? "top_left" : right ? "top_right" : "top";
            case '#' when map[column, row + 1] is '/' or '\\':
                return map[column, row + 1] == '/' ? "slope_up_below" : "slope_down_below";
            case '#':
                // Earth changes every two rows: rows 1 and 0 give 0, rows -1 and -2 give 1, and
                // row -7, the lowest drawn, gives (1 + 7) / 2 = 4. Higher rows would go below 0
                // and are held there.
                var depth = Math.Clamp((1 - row) / 2, 0, 4);
                return $"{(left ? "wall_left" : right ? "wall_right" : "inside")}_{depth}";
            default:
                return null;
        }
    }

    /// <summary>A block stands on the grass of the wider row below; what has a slope at its side grows out of the ground.</summary>
    static bool IsFoot(GroundMap map, int column, int row)
    {
        // Both walk outwards to the first cell that is not #, and may end just outside the map, at
        // -1 or map.Width.
        var (left, right) = (column, column);
        while (left >= 0 && map[left, row] == '#')
            left--;
        while (right < map.Width && map[right, row] == '#')
            right++;
        // For a block on columns 5 and 6 of row 2, the ends are 4 and 7. If both are free there
        // and cell 4 of row 1 is ground, the block is a foot, and the cells below it get grass.
        // One such side is enough, but a slope at either side rules it out.
        return map[left, row] is not ('/' or '\\') && map[right, row] is not ('/' or '\\')
            && (IsCorner(left) || IsCorner(right));

        // Free beside the block but not one row lower: here the lower row is wider. Halfway up a
        // wall both are free, so it does not count.
        bool IsCorner(int beside) => map.IsFree(beside, row) && !map.IsFree(beside, row - 1);
    }

    static Rope AddRope(Kit kit, Transform scenery, Vector2 top, int length)
    {
        var rope = new SceneObject("rope", scenery).Add<Rope>();
        (rope.Transform.LocalPosition, rope.Length) = (new Vector3(top, 0), length);
        // Pieces hang one unit apart from the top down to 1 - length, and the end piece follows at
        // -length.
        for (var i = 0; i < length; i++)
            Picture(kit, rope.Transform, "prop/rope", new Vector2(0, -i), 15);
        Picture(kit, rope.Transform, "prop/rope_end", new Vector2(0, -length), 15);
        // Knots lie 0.6 below the top and 0.2 above the end piece, at 5.8 for a length of 6, and
        // are drawn over the rope.
        foreach (var at in new[] { 0.6f, length - 0.2f })
            Picture(kit, rope.Transform, "prop/rope_knot", new Vector2(0, -at), 16);
        return rope;
    }
}
