using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What things are put together from.</summary>
static class ThingParts
{
    /// <summary>A picture that stands on the thing's place, or hangs from it.</summary>
    public static SpriteRenderer Picture(this PlacementObject thing, string picture, Vector2 place = default, string name = "picture") =>
        thing.Part(name, picture, new Vector3(place, 0));

    /// <summary>A picture that moves on its own, or has its own depth.</summary>
    public static SpriteRenderer Part(this Component parent, string name, string picture, Vector3 place = default)
    {
        var part = new SceneObject(name, parent.Transform).Add<SpriteRenderer>();
        part.Transform.LocalPosition = place;
        (part.Sprite, part.SharedMaterial) = (SpriteOf(picture), StageContent.ClearMaterial);
        return part;
    }

    /// <summary>In units of the field.</summary>
    public static Sprite SpriteOf(string picture) => SpriteBook.Single(PictureBook.Get(picture), GroundDrawing.Tile);

    /// <summary>The area in which characters are noticed, and the list of those inside.</summary>
    /// <param name="place">Of the middle, from the thing's own.</param>
    public static BoxCollider2D TouchArea(this PlacementObject thing, Vector2 size, Vector2 place)
    {
        var area = thing.Add<BoxCollider2D>();
        (area.Size, area.Offset, area.Trigger) = (size, place, true);
        thing.TouchEventMask = 1 << LayerID.PlayerCharacter;
        thing.TaskCharas = thing.Add<GimmickTaskCharacterListManager>();
        return area;
    }

    /// <summary>Plays one clip or the other, as the thing shows that it is in use.</summary>
    public static void Switching(this Component thing, Clip off, Clip on)
    {
        var graph = new StateGraph("switch").Switch("IsActive");
        graph.State(off.Name, clip: off).To(on.Name).When("IsActive");
        graph.State(on.Name, clip: on).To(off.Name).Unless("IsActive");
        thing.Add<Animator>().Table = new ClipTable(graph);
    }
}
