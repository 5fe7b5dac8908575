/*
 * Registers the beasts with the world and fits out their bodies. AddTo hands Add, for each kind,
 * its class, its number, a method that puts boxes on the body, its mind and, where needed, a graph
 * and a Complete method. The Complete methods then fill the fields that the game's class expects,
 * finding parts by path. Several of them look for boxes at the very paths where the matching solid
 * method puts them, so the paths in both have to agree.
 */
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;

namespace Yarv.SampleWorld;

/// <summary>The parcel beasts: what each kind needs of its body.</summary>
static class BeastContent
{
    /// <summary>
    /// The class in angle brackets also picks the Complete overload: with Golem, the name Complete
    /// means the one that takes a Golem. A new kind without an overload of its own has to leave the
    /// argument out or give a lambda, as the jumper does.
    /// </summary>
    public static void AddTo(WorldBuilder world)
    {
        Add<Golem>(world, Beasts.Golem, AddGolemSolid, BeastMind.Golem, MonsterGraph.BuildWatching(), Complete);
        // Both arms are the same in all but their number, and only the hand can be hit.
        foreach (var arm in new[] { Beasts.Arm, Beasts.UpperArm })
            Add<GolemArm>(world, arm, static body => BossBody.AddBox(body, BeastCast.Hand, 1, 1.2f), BeastMind.Drawing(), MonsterGraph.BuildWatching());
        Add<BossMonster>(world, Beasts.Dragon, AddDragonSolid, BeastMind.Dragon, MonsterGraph.BuildWatching(), Complete);
        // Bow and ribbon get no boxes from here, so their method is empty.
        Add<MonsterParts>(world, Beasts.Bow, static _ => { }, BeastMind.Drawing());
        Add<MonsterWeakPointParts>(world, Beasts.Ribbon, static _ => { }, BeastMind.Drawing());
        Add<BossElement>(world, Beasts.Star, AddStarSolid, BeastMind.Star, MonsterGraph.BuildWatching(), Complete);
        Add<ElementMonsterParts>(world, Beasts.Bit, static body => BossBody.AddBox(body, "Root", 0.7f, 0.7f), BeastMind.Drawing(), complete: Complete);
        Add<Hyades>(world, Beasts.Witch, Box(0.9f, 1.4f), BeastMind.Witch);
        Add<ElementMonster>(world, Beasts.Lantern, Box(0.9f, 1), BeastMind.Drawing((0, 70), (1, 30)), complete: Complete);
        Add<Magician>(world, Beasts.Wizard, Box(0.9f, 1), BeastMind.Drawing((0, 100)));
        Add<OrcMonster>(world, Beasts.Jumper, Box(0.9f, 1), BeastMind.Drawing((0, 100)), complete: static (hat, _) => hat.SpecialEffectId = Effects.Burning);
        Add<WallBirdMonster>(world, Beasts.Bird, static body => BossBody.AddBox(body, "Root", 0.8f, 0.7f), BeastMind.Bird, complete: Complete);
    }

    /// <summary>He is a parcel: blows on the card do nothing. Who jumps reaches his head.</summary>
    static void AddGolemSolid(SceneObject body)
    {
        // Complete looks up the core's box by its path and makes it the body's collider. The
        // head's box serves both eyes there, and the shoulders' boxes belong to the arms.
        BossBody.AddBox(body, "Root/j_breast/j_head", 1, 0.8f);
        BossBody.AddBox(body, "Root/j_breast/j_core", 1, 1.5f);
        foreach (var shoulder in BeastCast.Shoulders)
            BossBody.AddBox(body, shoulder, 1.2f, 1.4f);
    }

    public static void Complete(Golem golem, Figure figure)
    {
        var body = new BossBody(golem, figure, new Bounds(new Vector3(-3, -0.5f, 0), new Vector3(3, 4, 0)));
        // A missing path fails right here with a null reference, not later in play.
        golem.BodyCollider = figure.Template.Find("Root/j_breast/j_core")!.Get<BoxCollider2D>();
        golem.NormalHead = body.PartsOf("face");
        golem.AngryHead = body.PartsOf("face_angry");
        golem.CoreSkin = body.PartsOf("core");
        // Four slots, each with a part and three states below it: slot 2 takes "arm2",
        // "arm2/Open", "arm2/Close" and "arm2/Break".
        golem.ArmSkins = [.. Enumerable.Range(0, 4).Select(slot => new GolemArmSkin
        {
            Arm = body.PartsOf($"arm{slot}"), Open = body.PartsOf($"arm{slot}/Open"), Close = body.PartsOf($"arm{slot}/Close"), Break = body.PartsOf($"arm{slot}/Break"),
        })];
        golem.EyeSkins = [new(), new()];
        // A shoulder's slot is its index in BeastCast.Shoulders, so a new order there renumbers
        // the arms. Eyes and core take their numbers from the game's enum instead.
        golem.PartsBreakList =
        [
            .. BeastCast.Shoulders.Select((shoulder, slot) => body.Place(slot, shoulder)),
            body.Place((int)Golem.PartsName.RightEye, "Root/j_breast/j_head", isSeat: false), body.Place((int)Golem.PartsName.LeftEye, "Root/j_breast/j_head", isSeat: false),
            body.Place((int)Golem.PartsName.Core, "Root/j_breast/j_core", isSeat: false),
        ];
        // The change to anger hangs on this stopper: its AfterAction is what calls
        // AngryChangeAction.
        var anger = new MonsterlifeStopper { LifePer = 50 };
        anger.AfterAction.Bind(golem.AngryChangeAction);
        golem.LifeStopper = [anger];
        golem.DeathStandbyEffectId = Effects.Shower;
    }

    /// <summary>
    /// Head and tail have boxes of their own because Complete names these two paths as the parts
    /// that can break.
    /// </summary>
    static void AddDragonSolid(SceneObject body)
    {
        BossBody.AddBox(body, "Root", 1.3f, 1.6f);
        BossBody.AddBox(body, "Root/j_breast/j_neck/j_f_head", 1.1f, 0.9f);
        BossBody.AddBox(body, BeastCast.Tail, 1, 0.7f);
    }

    static void Complete(BossMonster dragon, Figure figure)
    {
        var body = new BossBody(dragon, figure, new Bounds(new Vector3(-2.5f, -0.5f, 0), new Vector3(2.5f, 3.5f, 0)));
        (dragon.Heads, dragon.HeadsBack, dragon.Eyes) = (body.PartsOf("head"), body.PartsOf("head_back"), body.PartsOf("eye"));
        (dragon.Tails, dragon.TailsBroken) = (body.PartsOf("tail"), body.PartsOf("tail_torn"));
        // The slots are the enum's numbers, not the places in this list.
        dragon.PartsBreakList =
        [
            body.Place((int)BossMonster.PartsName.Head, "Root/j_breast/j_neck/j_f_head"), body.Place((int)BossMonster.PartsName.Tail, BeastCast.Tail),
        ];
        dragon.DeathStandbyEffectId = Effects.Shower;
    }

    /// <summary>
    /// So narrow that nobody stops too far from its bits. Their places lie in its midst, too: whoever runs up stops at the first box, be it
    /// switched off, and has to reach the star from there.
    /// </summary>
    static void AddStarSolid(SceneObject body)
    {
        const float width = 0.4f;
        BossBody.AddBox(body, "Root", width, 1.6f);
        foreach (var bit in BeastCast.Orbit)
        {
            BossBody.AddBox(body, bit, width, 0.7f);
            // Shifts the box back by the place's own x: a bit at x 1.5 gets an offset of -1.5,
            // which brings its box over the parent's middle. The height stays that of the place.
            // AddBox has to come first, since this changes the box that it made.
            var place = body.Find(bit)!;
            place.Get<BoxCollider2D>()!.Offset = new Vector2(-place.Transform.LocalPosition.X, 0);
        }

        // Complete takes this box as the star's core.
        BossBody.AddBox(body, "EffectPoint", width, 0.8f);
    }

    /// <summary>Nothing gives the star its size in the game: it has it from here.</summary>
    static void Complete(BossElement star, Figure figure)
    {
        var body = new BossBody(star, figure, new Bounds(new Vector3(-2, -0.5f, 0), new Vector3(2, 3.5f, 0)));
        // A bit's slot is its index in BeastCast.Orbit, the same list from which AddStarSolid
        // makes the boxes.
        star.PartsBreakList = [.. BeastCast.Orbit.Select((place, slot) => body.Place(slot, place))];
        star.CoreCollider = figure.Template.Find("EffectPoint")!.Get<BoxCollider2D>();
        star.DeathStandbyEffectId = Effects.Shower;
        // Whatever hangs below the template moves out with it: a child at x 2 comes to lie at 2.5.
        // The tiny z keeps the figure flat.
        figure.Template.Transform.LocalScale = new Vector3(1.25f, 1.25f, 0.01f);
    }

    /// <summary>All bits look alike but for what comes off them.</summary>
    static void Complete(ElementMonsterParts bit, Figure figure) => bit.WeakEffectList =
    [
        new() { ElementType = ElementType.Fire, BackEffectID = Effects.Burning },
        new() { ElementType = ElementType.Water, BackEffectID = Effects.Drops },
        new() { ElementType = ElementType.Wood, BackEffectID = Effects.Leaves },
    ];

    /// <summary>
    /// The lantern has one weakness, fire, which also paralyses, where the bits list three
    /// elements.
    /// </summary>
    static void Complete(ElementMonster lantern, Figure figure)
    {
        lantern.BarrierEffectID = Effects.Barrier;
        lantern.WeakEffectList = [new() { ElementType = ElementType.Fire, WeakEnchant = GimmickType.Paralysis, BackEffectID = Effects.Burning }];
    }

    static void Complete(WallBirdMonster bird, Figure figure)
    {
        bird.ActiveListenersData = HumanParts.Table(figure.Parts);
        // The wings are given as row numbers of the table just made, counted from 0, so they hold
        // only for that table. The path has to match exactly; if no row does, the list is empty
        // and nothing fails.
        bird.WingIDs = [.. bird.ActiveListenersData.DataList.Index().Where(part => part.Item.Path == "Body/wing").Select(part => part.Index)];
        bird.NeckLimitSize = 5;
        bird.Add<ChainSolver>();
        // Each bone becomes the parent of the next, which gives a chain of six below "bone_parent"
        // and not six siblings. As all six have the same name, only their depth tells them apart.
        var bone = new SceneObject("bone_parent", bird.Transform);
        for (var i = 0; i < 6; i++)
            bone = new SceneObject("bone", bone.Transform);
        // The neck is a line with its points in world space, so it doesn't follow the bird's
        // transform by itself. Only its look is set here, not its points.
        var neck = bird.Add<LineRenderer>();
        (neck.WorldSpace, neck.StartWidth, neck.EndWidth, neck.SharedMaterial) = (true, 0.34f, 0.5f, StageContent.ClearMaterial);
        neck.StartColour = neck.EndColour = Palette.Kraft.ToColor();
    }
}
