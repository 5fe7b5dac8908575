/*
 * Registers the two halves of a job's presentation: a card screen with a logo, the job and an OK
 * button, and a stage with its own camera on which a pupil drops down. AddTo adds both to the
 * world, the stage under its capsule path. Theatre builds the scenery and gives the pupil's
 * animator the graph from Drop, whose clip finds the sprite by the name "look".
 */
using System.Numerics;
using Engine;
using static Yarv.SampleWorld.StageBuilder;

namespace Yarv.SampleWorld;

/// <summary>How a job is presented that somebody has sent: its pupil comes down onto a stage, and a card tells about it.</summary>
static class JobPresent
{
    /// <summary>
    /// Chooses the asset path. The template's name in Theatre spells out the same number, so change
    /// both together.
    /// </summary>
    const int Stage = 3;

    /// <summary>
    /// Where the pupil lands, shared with its shadow. The field hides the type Place within this
    /// class, which is why Card writes SampleWorld.Place.
    /// </summary>
    static readonly Vector3 Place = At(288, 636);

    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen(Card(world.Kit));
        world.Add(AssetPath.CapsuleStage.Of(Stage), Theatre(world.Kit));
    }

    public static PanelPresentJobContent Card(Kit kit)
    {
        var panel = kit.Screen<PanelPresentJobContent>("PanelPresentJobContent");
        panel.Depth = PanelDepths.Window;
        var logo = kit.Box(panel, "logo", SampleWorld.Place.Around(288, 150).Sized(10, 10));
        kit.Tape(logo, "新しいジョブ！", SampleWorld.Place.Middle().Centred(), "coral_wide");
        panel.JobLogo = logo.Object;
        panel.JobContent = OpeningScreen.Job(kit, panel);
        panel.OkButton = kit.Button(panel, "OK", SampleWorld.Place.Bottom(24).Sized(240, 74), panel.OnClick, ButtonKind.Main);
        return panel;
    }

    /// <summary>
    /// The number given to Put is the drawing order: wall 0, shadow 12, pupil 60, valance 84. New
    /// pieces must be fitted in between, or they will cover the pupil or vanish behind the wall.
    /// </summary>
    static SceneObject Theatre(Kit kit)
    {
        var root = SceneObject.Template("stage_00000003").Transform;
        var builder = new StageBuilder(kit, "pieces");
        builder.Put("theatre/wall", 0, root);
        var light = builder.Put("theatre/white", 2, root);
        (light.Colour, light.Transform.LocalScale) = (Palette.Violet.ToColor().Faded(0.55f), new Vector3(80, 136, 1));
        var rays = builder.Put("theatre/rays", 4, root, At(288, 440));
        rays.Colour = Palette.Violet.Light.ToColor().Faded(0.5f);
        // A full turn in 24 seconds is 15 degrees a second. With that slope at both ends the speed
        // is even, and no jerk shows where the loop starts again.
        rays.Add<ClipPlayer>().Clips = [new Clip("round", 24, loops: true).Turn("", new Curve(new(0, 0, 15, 15), new(24, 360, 15, 15)))];
        builder.Put("theatre/boards", 10, root, new Vector3(0, 1.5f, 0));
        var foot = builder.Put("theatre/white", 11, root, At(288, 1000));
        (foot.Colour, foot.Transform.LocalScale) = (Palette.Board.Base.ToColor(), new Vector3(80, 24, 1));
        builder.Put("theatre/shadow", 12, root, Place);
        builder.Put("theatre/valance", 84, root);

        // The camera draws what lies between 1 and 200 in front of it and leaves out the UI layer,
        // so the card is not drawn a second time.
        var eye = builder.Group("camera", root, new Vector3(0, 0, -100)).Add<Camera>();
        (eye.Orthographic, eye.Size, eye.Near, eye.Far) = (true, 5.12f, 1, 200);
        (eye.Depth, eye.Clear, eye.Background, eye.Mask) = (5, ClearMode.Colour, Palette.Ink.ToColor(), ~(1 << LayerID.UI));

        var stage = root.Object.Add<PresentJobEffectStage>();
        var pupil = builder.Group("pupil", root, Place);
        stage.ResultAnim = pupil.Add<Animator>();
        stage.ResultAnim.Table = new ClipTable(Drop());
        // The name has to match the "look" in Drop. The clip moves this child, while the group
        // around it stays at the landing place.
        stage.CharaStandSprite = builder.Group("look", pupil.Transform).Add<SpriteRenderer>();
        stage.CharaStandSprite.Order = 60;
        // Hung on the group and not on the sprite, so the confetti does not fall and bounce with
        // the pupil.
        builder.Confetti(new Vector3(0, 2, 0), 66).Transform.SetParent(pupil.Transform);
        return root.Object;
    }

    /// <summary>The pupil jumps down from above and bounces once.</summary>
    static StateGraph Drop()
    {
        // The sprite falls from 9 to 0 in 0.55 seconds, rises to 0.5 at 0.75 and rests from 0.95.
        // At 0.62 it is squashed, 1.2 wide and 0.98 high, and by 0.75 it is back at 1.1.
        var graph = new StateGraph("pupil");
        graph.State("drop", clip: new Clip("drop", 1.1f)
            .Move("look", y: new Curve(new(0, 9), new(0.55f, 0, -30, 6), new(0.75f, 0.5f), new(0.95f, 0, -5)))
            .Scale("look", Keys((0, 1.1f), (0.55f, 1.1f), (0.62f, 1.2f), (0.75f, 1.1f)), Keys((0, 1.1f), (0.55f, 1.1f), (0.62f, 0.98f), (0.75f, 1.1f))));
        return graph;
    }
}
