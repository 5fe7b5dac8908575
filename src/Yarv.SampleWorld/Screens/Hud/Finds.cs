/*
 * Builds the small things that fly or lie about: coins, items, capsules, stars and points. Those
 * of the field start with Make, get their parts through Child, and are drawn by sprite or mesh
 * renderers. Star and Point are built with the kit instead and share AddStar. What differs from
 * one find to the next, such as the thumbnail, is left empty or made in several versions, and the
 * component on the root holds the references to pick from.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What flies from the field to the HUD, or from one character to another.</summary>
static class Finds
{
    /// <summary>Units of the field that a coin takes.</summary>
    const float CoinSize = 52;

    public static CatchCoin Coin()
    {
        var coin = Make<CatchCoin>("catchcoin");
        // One sprite for each turn of the coin, in order, so that running through them makes it
        // spin. The first is shown at once, so there must be at least one.
        coin.CoinSprites = [.. Enumerable.Range(0, HudPictures.CoinTurns).Select(turn => SpriteBook.Single(PictureBook.Get($"hud/coin{turn}"), CoinSize))];
        Show(coin, coin.CoinSprites[0], 0);
        return coin;
    }

    public static CatchItem Item()
    {
        var item = Make<CatchItem>("catchitem");
        AddTrail(item, 0.02f);
        (item.NormalRecipeBg, item.BlueRecipeBg) = (Board(item, "ui/recipe_brown"), Board(item, "ui/recipe_blue"));
        // There is no picture until the item is known. Order 1 draws it over the two recipe
        // boards, which have 0.
        item.Renderer = Show(Child(item, "thumbnail"), null, 1);
        // A child of its own beside the thumbnail, so it can be hidden when the picture has
        // arrived without touching that.
        item.LoadingSymbol = Child(item, "loading").Object;
        Show(item.LoadingSymbol.Transform, PaperSprites.Get(PictureBook.Get("icon/capsule_box_small")), 1);
        return item;
    }

    public static DeliverItem Delivery()
    {
        // The same thumbnail and loading symbol as in Item, without the trail and the boards.
        var item = Make<DeliverItem>("deliveritem");
        item.Renderer = Show(Child(item, "thumbnail"), null, 1);
        item.LoadingSymbol = Child(item, "loading").Object;
        Show(item.LoadingSymbol.Transform, PaperSprites.Get(PictureBook.Get("icon/capsule_box_small")), 1);
        return item;
    }

    /// <summary>Carries whatever effect is asked for.</summary>
    public static CatchEffectItem Effect() => Make<CatchEffectItem>("catcheffectitem");

    /// <summary>Its own picture comes with its kind; the rare ones look all the same.</summary>
    public static CatchCard Capsule()
    {
        var card = Make<CatchCard>("catchcapsule");
        AddTrail(card, 0.04f);
        // AddTrail returns nothing, so the trail is fetched from the card, and this has to come
        // after it.
        card.Trail = card.Get<TrailRenderer>()!;
        card.CapsuleRoot = Child(card, "capsule");
        card.Light = Part(card.CapsuleRoot, "effect/glow", 1.6f).Object;
        card.CapsuleSLight = Part(card.CapsuleRoot, "effect/glow", 2.4f).Object;
        // Three balls on the same spot, of which the kind decides the one to show. The rare one
        // and that for characters look alike but are separate objects.
        card.Capsule = Ball(card.CapsuleRoot, "common", "icon/capsule_red").Object;
        card.CapsuleS = Ball(card.CapsuleRoot, "rare", "icon/capsule_star").Object;
        card.CharaCapsule = Ball(card.CapsuleRoot, "character", "icon/capsule_star").Object;
        card.CapsuleSSprite = Part(card.CapsuleRoot, "effect/star", 2);
        // The position in the array is the rarity, and the sign grows with it: 0.3 for 0, 0.5 for
        // 2 and 0.7 for 4. The sign for events is as large as the last but is an object of its
        // own.
        card.RareSprites = [.. Enumerable.Range(0, 5).Select(rarity => Sign(rarity))];
        card.EventSprite = Sign(4);
        return card;

        SpriteRenderer Sign(int rarity)
        {
            var sign = Part(card, "effect/star", 0.3f + 0.1f * rarity);
            // Beside the capsule and slightly off its plane, so the two do not lie at the same
            // depth. It hangs in the card, so turning CapsuleRoot does not turn it.
            sign.Transform.LocalPosition = new Vector3(0.4f, -0.4f, -0.02f);
            return sign;
        }
    }

    /// <summary>A capsule that lies in the field until it is opened.</summary>
    public static DropCoreBox Box()
    {
        var box = Make<DropCoreBox>("dropcorebox");
        // The area stands on the ground point of the box: 1.2 high with its middle at 0.6, it
        // reaches from 0 to 1.2. As a trigger it notices who enters without blocking the way.
        var area = box.Add<BoxCollider2D>();
        (area.Size, area.Offset, area.Trigger) = (new Vector2(1.2f, 1.2f), new Vector2(0, 0.6f), true);
        // The ball hangs in a child half a unit up and turns around that point, while the shadow
        // belongs to the box and stays on the ground.
        box.CapsuleRotator = Child(box, "capsule");
        box.CapsuleRotator.LocalPosition = new Vector3(0, 0.5f, 0);
        box.Capsule = Ball(box.CapsuleRotator, "ball", "icon/capsule_red").Object;
        box.Shadow = Show(Child(box, "shadow"), PaperSprites.Get(PictureBook.Get("treasure/drop_shadow")), 0);
        return box;
    }

    public static CatchExp Star(Kit kit)
    {
        var star = kit.Part<CatchExp>("catchexp", Place.Middle(), 40, 40);
        AddStar(kit, star, Palette.Yuzu);
        star.GetNumText = kit.Text(star, "", HudParts.Free, Place.Middle(), TextAlignment.MiddleLeft);
        return star;
    }

    public static CatchScore Point(Kit kit)
    {
        var point = kit.Part<CatchScore>("catchscore", Place.Middle(), 40, 40);
        AddStar(kit, point, Palette.Coral);
        return point;
    }

    /// <summary>
    /// Takes the base type, so it serves stars and points alike, and the colour tells them apart.
    /// </summary>
    static void AddStar(Kit kit, CurvedFlier flier, Tone colour)
    {
        flier.Star = kit.Picture(flier, "effect/star", Place.Middle()).Object;
        flier.Trail = kit.Box(flier, "trail", Place.Middle()).Add<TrailRenderer>();
        // The trail is drawn by a renderer of its own and is put on the layer of the UI, where the
        // star is.
        flier.Trail.SortingLayerId = SortingLayer.Id("UI");
        (flier.Trail.Time, flier.Trail.MinDistance, flier.Trail.StartWidth) = (0.3f, 0.01f, 0.03f);
        (flier.Trail.StartColour, flier.Trail.EndColour) = (colour.ToColor(), colour.ToColor().Faded(0));
    }

    /// <summary>
    /// The component T sits on the root of the template, and the callers fill its fields
    /// afterwards.
    /// </summary>
    static T Make<T>(string name) where T : Component, new() => SceneObject.Template(name).Add<T>();

    static Transform Child(Component parent, string name) => new SceneObject(name, parent.Transform).Transform;

    /// <summary>A card whose picture can be exchanged.</summary>
    static MeshRenderer Ball(Component parent, string name, string picture)
    {
        var (ball, sprite) = (Child(parent, name).Add<MeshRenderer>(), PaperSprites.Get(PictureBook.Get(picture)));
        // The card is cut to the sprite. Its material is new for this ball, so changing the
        // texture or colour of one leaves the others as they are.
        ball.Mesh = PaperMeshes.Card(sprite);
        ball.SharedMaterial = new Material(Shaders.Flat) { Name = name };
        ball.SharedMaterial.Set(Shaders.MainTexture, sprite.Texture);
        return ball;
    }

    static SpriteRenderer Part(Component parent, string picture, float size)
    {
        // The picture's path is also the child's name. Two glows in one capsule thus have the same
        // name and are told apart by their fields.
        var part = Child(parent, picture);
        part.LocalScale = new Vector3(size);
        return Show(part, PaperSprites.Get(PictureBook.Get(picture)), 0);
    }

    static SceneObject Board(Component parent, string picture)
    {
        var board = Child(parent, picture);
        Show(board, PaperSprites.Get(PictureBook.Get(picture)), 0);
        // Returns the object and not the renderer, since a board is switched on or off as a whole.
        return board.Object;
    }

    /// <summary>
    /// The sprite may be null for parts whose picture comes later. The order counts within the one
    /// layer that these finds share.
    /// </summary>
    static SpriteRenderer Show(Component part, Sprite? sprite, int order)
    {
        var shown = part.Add<SpriteRenderer>();
        (shown.Sprite, shown.SortingLayerId, shown.Order) = (sprite, SortingLayer.Id("3DEffect"), order);
        return shown;
    }

    /// <summary>
    /// A trail lasts a quarter of a second and fades from white to clear. The width is in units of
    /// the field, and the capsule's is twice that of an item.
    /// </summary>
    static void AddTrail(Component part, float width)
    {
        var trail = part.Add<TrailRenderer>();
        (trail.Time, trail.MinDistance, trail.StartWidth) = (0.25f, 0.01f, width);
        (trail.StartColour, trail.EndColour) = (Color.White, Color.White.Faded(0));
    }
}
