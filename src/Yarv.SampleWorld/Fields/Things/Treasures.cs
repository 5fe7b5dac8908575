using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What players collect and open.</summary>
static class Treasures
{
    const string Tick = Cues.Blow;

    /// <summary>Seconds until a collecting spot has grown back, and until a chest is full again.</summary>
    const float GrowTime = 60;

    const float ChestTime = 600;

    public static readonly Thing CrayonStone = Spot<CollectionObject>(
        10101, "crayon_stone", CollectionType.MetalMining, Rewards.CrayonStones, GrowTime);

    public static readonly Thing PaperFlower = Spot<CollectionObject>(
        10102, "paper_flower", CollectionType.PlantFelling, Rewards.PaperFlowers, GrowTime);

    public static readonly Thing PaintTube = Spot<CollectionObject>(10103, "paint_tube", CollectionType.All, Rewards.PaintTubes, GrowTime);

    public static readonly Thing NoteBush = Spot<CollectionObject>(
        10104, "note_bush", CollectionType.PlantFelling, Rewards.NoteBushes, GrowTime);

    /// <summary>Only its fruit can be picked.</summary>
    public static readonly Thing PencilTree = Thing.Of<CollectionObjectTree>(10105, tree =>
    {
        Prepare(tree, CollectionType.HightPlace, new Vector2(4, 3));
        tree.Picture("treasure/pencil_tree");
        tree.DeativeOnCompletedAllObjects = [InFront(tree, "treasure/pencil_fruit")];
    }, Told(Rewards.PencilTrees, CollectionType.HightPlace, GrowTime));

    /// <summary>A school satchel that somebody has hidden.</summary>
    public static readonly Thing Satchel = Thing.Of<ChestObjectBase>(10106, chest =>
    {
        Prepare(chest, CollectionType.TreasureBox, new Vector2(4, 2));
        Open(chest, "treasure/satchel");
        chest.MaxNum = 2;
    }, Told(Rewards.Satchels, CollectionType.TreasureBox, ChestTime));

    /// <summary>In a dungeon, where nobody waits until it is full again.</summary>
    public static PlacedThing LostSatchel => Satchel.Placed(Told(Rewards.Satchels, CollectionType.TreasureBox, 0));

    /// <summary>
    /// Hangs in the air and opens over whoever strikes it. Whoever aims at it is offered nothing to collect, so it needs some ten units for itself.
    /// </summary>
    public static readonly Thing SurpriseBall = Thing.Of<CollectionObject>(10107, ball =>
    {
        Prepare(ball, CollectionType.TreasureBox, new Vector2(1.4f, 1.4f));
        Open(ball, "treasure/surprise_ball");
        ball.IsChest = ball.IsTargetable = true;
        ball.Get<BoxCollider2D>()!.Offset = new Vector2(0, -0.8f);
        AddString(ball);
        var shadow = ball.Picture("treasure/drop_shadow", name: "shadow").Add<CircleShadow>();
        shadow.Parent = ball.Transform;
    }, Told(Rewards.Satchels, CollectionType.TreasureBox, ChestTime));

    /// <summary>The upper pieces go when it is used up.</summary>
    static Thing Spot<T>(int number, string picture, CollectionType type, int rewards, float time) where T : CollectionObjectBase, new() =>
        Thing.Of<T>(number, spot =>
        {
            Prepare(spot, type, new Vector2(type == CollectionType.MetalMining ? 5 : 3.6f, 2));
            spot.Picture($"treasure/{picture}_used");
            spot.ActivateInActiveObjects = [InFront(spot, $"treasure/{picture}")];
        }, Told(rewards, type, time));

    static void Prepare(CollectionObjectBase spot, CollectionType type, Vector2 area)
    {
        spot.TouchArea(area, new Vector2(0, area.Y / 2));
        (spot.CollectionType, spot.ReactionSeName) = (type, Tick);
        spot.ReactionEffectId = type == CollectionType.MetalMining ? Effects.Splinters : 0;
    }

    static void Open(CollectionObjectBase chest, string picture)
    {
        chest.MySpriteRenderer = chest.Picture(picture);
        chest.Sprites = [ThingParts.SpriteOf(picture), ThingParts.SpriteOf(picture + "_open")];
    }

    /// <summary>To pull it open.</summary>
    static void AddString(PlacementObject ball)
    {
        var pull = new SceneObject("string", ball.Transform).Add<BezierCurveLine3D>();
        pull.Transform.LocalPosition = new Vector3(0, -1.4f, 0.01f);
        pull.Curve = new BezierPath(default, new(0.22f, -0.3f, 0), new(-0.22f, -0.6f, 0), new(0.04f, -0.9f, 0));
        (pull.SplitNum, pull.Width, pull.Color) = (10, 0.07f, Palette.Coral.ToColor());
    }

    static SceneObject InFront(PlacementObject thing, string picture)
    {
        var shown = thing.Picture(picture, name: "whole");
        shown.Transform.LocalPosition = new Vector3(0, 0, -0.01f);
        return shown.Object;
    }

    static CollectionObjectBaseParams Told(int rewards, CollectionType type, float time) =>
        new() { State = PlacementObjectState.Active, Rewards = rewards, Type = type, GrowTime = time };
}
