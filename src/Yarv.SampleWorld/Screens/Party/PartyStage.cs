/*
 * Builds the party's stage as one template: the background, a shadow for each member and two
 * swinging clouds. Places are given as points of the drawing, and At turns them into world units
 * around the drawing's anchor, 1024 / 12 = 85.33 points to a unit. Hang adds each cloud's swing to
 * one shared clip, which the ClipPlayer on the template holds.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The puppet stage as it stands in the world.</summary>
static class PartyStage
{
    const float Cycle = 24;

    /// <summary>Units of the drawing in one of the world: the camera sees 12 of these.</summary>
    const float Unit = 1024 / 12f;

    /// <summary>Where the members' feet are in the drawing, and how wide their shadows.</summary>
    static readonly (Vector2 Place, float Width)[] Feet = [(new(162, 777), 150), (new(433, 712), 112), (new(280, 288), 0)];

    public static SceneObject Build()
    {
        var template = SceneObject.Template("model_partytop_0001");
        var stage = template.Add<PartyEditBG>();
        stage.BgSprite = Add(template, "stage", SpriteBook.Single(PartyPictures.Stage, Unit), 0);
        var shadow = SpriteBook.Single(PictureBook.Get("prop/shadow"), Unit);
        // A width of 0 scales the third shadow to nothing, yet the array keeps one entry for each
        // member.
        stage.Shadows = [.. Feet.Select(feet => Shadow(template, shadow, feet.Place, feet.Width))];

        var clip = new Clip("clouds", Cycle, loops: true);
        // Three and four whole rounds in a cycle of 24 give periods of 8 and 6, so both clouds end
        // where they began and the loop shows no jump.
        Hang(template, clip, "party/cloud", new(116, 306), 1.8f, 3, 0);
        Hang(template, clip, "party/cloud_small", new(470, 420), 1.4f, 4, 0.4f);
        template.Add<ClipPlayer>().Clips = [clip];
        return template;
    }

    static void Hang(SceneObject stage, Clip clip, string picture, Vector2 place, float degrees, int rounds, float phase)
    {
        // Named by what follows the slash, such as "cloud_small". The names must differ, since the
        // clip addresses each thread by its name.
        var thread = new SceneObject(picture[(picture.IndexOf('/') + 1)..], stage.Transform);
        // The pivot lies 10 above the drawing's top edge. The cloud hangs below it by that much
        // more, 316 / 85.33 = 3.70 for the first, so at rest it is at the given place, and turning
        // the thread swings it.
        thread.Transform.LocalPosition = new Vector3(At(place with { Y = -10 }), 0);
        Add(thread, "cloud", SpriteBook.Single(PictureBook.Get(picture), Unit), 1).Transform.LocalPosition = new Vector3(0, -(place.Y + 10) / Unit, 0);
        clip.Turn(thread.Name, Sway.Curve(Cycle, 0, degrees, rounds, phase));
    }

    static SpriteRenderer Add(SceneObject parent, string name, Sprite sprite, int order)
    {
        var renderer = new SceneObject(name, parent.Transform).Add<SpriteRenderer>();
        (renderer.Sprite, renderer.SortingLayerId, renderer.Order) = (sprite, SortingLayerID.BackStage, order);
        return renderer;
    }

    static MeshRenderer Shadow(SceneObject stage, Sprite picture, Vector2 feet, float width)
    {
        var shadow = new SceneObject("shadow", stage.Transform).Add<MeshRenderer>();
        (shadow.Mesh, shadow.SharedMaterial, shadow.Order) = (PaperMeshes.Card(picture), new Material(Shaders.Flat), 2);
        shadow.SharedMaterial.Set(Shaders.MainTexture, picture.Texture);
        shadow.Transform.LocalPosition = new Vector3(At(feet), 0);
        // One factor for both axes keeps the picture's proportions: the wanted width in world
        // units, 150 / 85.33 = 1.76 for the first, divided by the picture's own.
        shadow.Transform.LocalScale = new Vector3(new Vector2(width / Unit / picture.Area.Width), 1);
        return shadow;
    }

    /// <summary>From a point of the drawing, y down.</summary>
    static Vector2 At(Vector2 place) => new Vector2(place.X - PartyPictures.Stage.Anchor.X, PartyPictures.Stage.Anchor.Y - place.Y) / Unit;
}
