/*
 * Defines the shore where one can fish, with its catches and the borders between their grades, and
 * builds the lure template. AddTo puts the lure together completely, with its trigger, pictures
 * and line, and then hands it to the world under the path "stage/lure".
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Where fish bite, and what is thrown to them.</summary>
static class FishingSpots
{
    /// <summary>Reaches from the sign to the water's edge, and not to who stands in the water.</summary>
    public static readonly Thing Shore = Thing.Of<FishingArea>(
        10108, area => area.TouchArea(new Vector2(3.4f, 2), new Vector2(-0.3f, 1)),
        new FishingAreaParams
        {
            State = PlacementObjectState.Active,
            Catches = [new() { Easy = Rewards.EasyFish, Normal = Rewards.NormalFish, Hard = Rewards.HardFish }],
            EasyBorder = 0.7f,
            NormalBorder = 0.9f,
        });

    public static void AddTo(WorldBuilder world)
    {
        var lure = SceneObject.Template("lure").Add<Lure>();
        var body = lure.Add<BoxCollider2D>();
        (body.Size, body.Trigger) = (new Vector2(0.3f), true);
        var picture = lure.Add<SpriteRenderer>();
        (picture.Sprite, picture.SortingLayerId, picture.Order) = (ThingParts.SpriteOf("fishing/lure"), SortingLayerID.FrontPlacementObject, 2);
        lure.Body = picture;
        // The index in the list is the size, from 0 to Sizes − 1. FishSignImages below is filled
        // by the same count, so one index means the same size in both.
        lure.CatchImages = [.. Enumerable.Range(0, FishingPictures.Sizes).Select(size => ThingParts.SpriteOf($"fishing/catch{size}"))];
        lure.Line = new SceneObject("line", lure.Transform).Add<FishingLine>();
        // Stroke hangs its objects under lure.Line, which must therefore be set before. The ink is
        // wider than the white by 0.04, which leaves a rim of 0.02 on either side.
        lure.Line.Strokes = [Stroke(0.07f, Palette.Ink), Stroke(0.03f, Palette.White)];
        lure.FishSignImages = [.. Enumerable.Range(0, FishingPictures.Sizes).Select(size => ThingParts.SpriteOf($"fishing/fish{size}"))];
        world.Add(AssetPath.TemplateAt("stage/lure"), lure.Object);

        LineRenderer Stroke(float width, Tone colour)
        {
            // In world space its points do not follow the lure, although it is a child of it.
            var stroke = new SceneObject("stroke", lure.Line.Transform).Add<LineRenderer>();
            (stroke.WorldSpace, stroke.StartWidth, stroke.EndWidth) = (true, width, width);
            stroke.StartColour = stroke.EndColour = colour.ToColor();
            (stroke.SortingLayerId, stroke.Order) = (SortingLayerID.FrontPlacementObject, 2);
            return stroke;
        }
    }
}
