/*
 * Builds the template of every picture that the field plans and the seasons name, once for each
 * location, and one template of grass beside them. AddTo walks through the locations and passes
 * each picture to Add, which begins with a still sprite and then looks the picture up in the
 * tables below for what else it does; one that stands in none of them stays still. Add sets the
 * drawn area, the renderer and its material first, because the later steps widen or replace them.
 * Whoever asks for a template must get its name from NameOf, as the location is part of it.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What stands in the fields only to be seen, and the grass.</summary>
static class DecorationContent
{
    /// <summary>
    /// Moves a blade sideways by its height in the picture, so that its foot stays where it is. The
    /// red of its colour gives a fixed lean of up to 0.08 to either side. The player pushes it away
    /// when he is less than 1 beside it and at most 1.5 above or below: a tip 0.5 to his right goes
    /// 0.2 further right.
    /// </summary>
    const string GrassVertex = """
        out vec2 texel;
        out vec4 tint;
        uniform vec4 _PlayerPosition, _AmbientEquator;
        void main()
        {
            texel = uv;
            tint = vec4(mix(vec3(1), _AmbientEquator.rgb, _AmbientEquator.a), 1);
            vec4 place = _Object * vec4(position, 1);
            vec2 way = place.xy - _PlayerPosition.xy;
            float push = max(0.0, 1.0 - abs(way.x)) * step(abs(way.y), 1.5) * 0.4;
            place.x += ((colour.r - 0.5) * 0.16 + sign(way.x) * push) * uv.y;
            gl_Position = _ViewProjection * place;
        }
        """;

    const string GrassFragment = """
        in vec2 texel;
        in vec4 tint;
        out vec4 result;
        uniform sampler2D _MainTex;
        void main()
        {
            result = texture(_MainTex, texel) * tint;
        }
        """;

    static readonly Material DriftingMaterial = new(StageShaders.ClearDrifting) { Name = "drifting" };

    /// <summary>Those that float, and how far.</summary>
    static readonly Dictionary<string, Vector2> Floating = new() { ["area/paper_boat"] = new(1.4f, 0.06f) };

    /// <summary>Those on which something turns: its picture, how high its middle is, and seconds for a turn.</summary>
    static readonly Dictionary<string, (string Part, float Height, float Time)> Turning =
        new() { ["deco/great_mast"] = ("deco/great_wheel", GreatWheel.Height, GreatWheel.Time) };

    /// <summary>These stand before everybody, and turn pale when the player is behind them.</summary>
    static readonly HashSet<string> Piles = ["deco/parcel_pile", "deco/heap"];

    /// <summary>On this one a film runs.</summary>
    const string FilmStand = "deco/film_stand";

    /// <summary>On this one somebody has painted the field itself, in watercolours.</summary>
    const string Easel = "deco/easel";

    /// <summary>Those that sway in the wind, and how fast.</summary>
    static readonly Dictionary<string, float> Swaying =
        new() { ["deco/reed_red"] = 1, ["deco/reed_yellow"] = 0.8f, ["deco/dandelion"] = 1.2f };

    /// <summary>
    /// One graph for all that sways; each decoration gets a clip table of its own over it.
    /// </summary>
    static readonly StateGraph Wind = MakeWind();

    /// <summary>The name by which a field's data ask for a picture.</summary>
    public static string NameOf(Fields.Field field, string picture) => $"deco_{field.Location:D4}_{picture[(picture.IndexOf('/') + 1)..]}";

    public static void AddTo(WorldBuilder world)
    {
        AddGrass(world);
        // Plans that share a location share their decorations, so any plan of the group gives the
        // same name. At location 14, "deco/easel" becomes "deco_0014_easel". What stands before
        // the slash is lost, so two pictures of a location must differ after it.
        foreach (var plans in FieldPlans.All.GroupBy(plan => plan.Field.Location))
        {
            var sprites = new SpriteBook(world.Cache) { Unit = GroundDrawing.Tile };
            foreach (var picture in plans.SelectMany(plan => plan.Props.Values).Concat(Seasons.PicturesOf(plans.Key)).Distinct())
                Add(world, NameOf(plans.First().Field, picture), plans.Key, picture, sprites[picture]);
            // Closed only when the location's last picture has been taken from the book.
            sprites.ClosePages();
        }
    }

    static void Add(WorldBuilder world, string name, int location, string source, Sprite sprite)
    {
        var decoration = SceneObject.Template(name).Add<DecorationObject>();
        // Only the picture's own area; a part that reaches beyond it has to widen this, as Turn
        // does.
        decoration.DrawRect = sprite.Area;
        // A pile's renderer sits on a child, so that the picture alone changes its depth and the
        // decoration keeps its own.
        var picture = (Piles.Contains(source) ? InFront(decoration) : decoration.Object).Add<SpriteRenderer>();
        (picture.Sprite, picture.SharedMaterial) = (sprite, StageContent.ClearMaterial);
        if (Turning.TryGetValue(source, out var turning))
            Turn(decoration, turning.Part, turning.Height, turning.Time);
        if (source == FilmStand)
            AddFilm(decoration);
        if (source == Easel)
            AddPainting(decoration);
        if (Piles.Contains(source))
        {
            picture.Add<SetSortingLayer>().LayerName = "FrontPlacementObject";
            var paling = decoration.Add<HitTranslucentEffect>();
            (paling.TargetSpriteRenderer, paling.OverlayRect) = (picture, sprite.Area);
        }

        if (Swaying.TryGetValue(source, out var pace))
        {
            // The start is random, so that neighbours don't swing in step. At a pace of 0.8, the
            // swing of 3 seconds takes 3.75.
            decoration.Add<Animator>().Table = new ClipTable(Wind);
            var own = decoration.Add<AnimatorShifter>();
            (own.IsRandomStartTime, own.SpeedScale) = (true, pace);
        }

        if (Floating.TryGetValue(source, out var way))
        {
            // Replaces the clear material set above, so it has to come after it.
            picture.SharedMaterial = DriftingMaterial;
            decoration.Add<DecorationPartCircleMove>().MoveSize = way;
            var sound = decoration.Add<EnvironmentalSoundComponent>();
            (sound.LoopSoundNames, sound.RandomSoundNames) = ([PlaceSounds.Ripples], [PlaceSounds.Frog]);
        }

        StageContent.Add(world, $"stage/decorationobject/{location:D4}/{name}", decoration);
    }

    static SceneObject InFront(DecorationObject decoration)
    {
        var front = new SceneObject("front", decoration.Transform);
        front.Transform.LocalPosition = new Vector3(0, 0, BattleDepthValue.Get(BattleDepthType.FrontPlacementObject));
        return front;
    }

    /// <summary>Without its sound: the field has music of its own.</summary>
    static void AddFilm(DecorationObject stand)
    {
        var screen = stand.Part("screen", "deco/film_sheet", new Vector3(0, 0.8f, -0.01f));
        var film = screen.Add<Movie>();
        (film.Loops, film.Volume) = (true, 0);
        screen.Add<MovieDecoComponent>().MovieName = "festival" + AssetPath.Movie.Extension;
    }

    static void AddPainting(DecorationObject easel)
    {
        var painting = new SceneObject("painting", easel.Transform).Add<MeshRenderer>();
        // The quad is centred on its object, so 1.48 is the height of the painting's middle. The
        // small step in depth keeps it out of the easel's plane.
        painting.Transform.LocalPosition = new Vector3(0, 1.48f, -0.01f);
        painting.Mesh = Mesh.Quad("painting", Rect.Around(Vector2.Zero, new Vector2(2, 1)));
        painting.SharedMaterial = new Material(StageShaders.Wet) { Name = "wet" };
        painting.Add<WaterSurface>();
    }

    /// <summary>
    /// The swing ends at the angle where it began, -3.5 degrees, so the loop has no jump.
    /// </summary>
    static StateGraph MakeWind()
    {
        const float degrees = 3.5f, seconds = 3;
        var graph = new StateGraph("wind");
        graph.State("sway", clip: new Clip("sway", seconds, loops: true).Turn(
            "", Clip.Smooth((0, -degrees), (seconds / 2, degrees), (seconds, -degrees))));
        return graph;
    }

    static void Turn(DecorationObject decoration, string picture, float height, float time)
    {
        // The clip below finds the part by the name "wheel", so both must change together.
        var wheel = decoration.Part("wheel", picture, new Vector3(0, height, 0.01f));
        var area = wheel.Sprite!.Area;
        // The wheel's area counts from its own middle, so it is raised by the height before the
        // two are joined. With a height of 5, an area from -3 to 3 would reach from 2 to 8.
        decoration.DrawRect = Rect.Between(
            Vector2.Min(decoration.DrawRect.Min, area.Min + new Vector2(0, height)), Vector2.Max(decoration.DrawRect.Max, area.Max + new Vector2(0, height)));
        decoration.Add<ClipPlayer>().Clips = [new Clip("turning", time, loops: true).Turn("wheel", Clip.Smooth((0, 0), (time, 360)))];
    }

    static void AddGrass(WorldBuilder world)
    {
        var material = new Material(new Shader("Grass", new ShaderPass(GrassVertex, GrassFragment))) { Name = "grass" };
        var grass = SceneObject.Template("0001").Add<Grass>();
        // The spread runs Blades to its end here, which also hangs both particle systems under the
        // grass before it is stored.
        grass.Particles = [.. Blades()];
        StageContent.Add(world, "grass/0001", grass);

        IEnumerable<Grass.Blade> Blades()
        {
            foreach (var (picture, layer) in new[] { ("prop/tuft", "BackGrass"), ("prop/tuft", "FrontPlacementObject") })
            {
                // Nothing is emitted by itself, as the rate is 0 and it doesn't play when enabled;
                // each layer holds at most 200 blades.
                var blades = new SceneObject(layer, grass.Transform).Add<ParticleSystem>();
                (blades.Maximum, blades.RateOverTime, blades.LaunchSpeed, blades.PlayOnEnable) = (200, 0, 0, false);
                (blades.Sprite, blades.SharedMaterial) = (SpriteBook.Single(PictureBook.Get(picture), GroundDrawing.Tile), material);
                // The offset is never above 0, so a blade sinks into the ground by up to 0.06 but
                // doesn't float over it.
                yield return new Grass.Blade
                {
                    ParticleSystem = blades, ScaleMin = 0.7f, ScaleMax = 1, OffsetYMin = -0.06f, OffsetYMax = 0, SortingLayerName = layer,
                };
            }
        }
    }
}
