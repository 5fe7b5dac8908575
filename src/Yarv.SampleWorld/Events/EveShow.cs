/*
 * Writes the script of one event and builds the paper ball that it uses. AddTo registers the ball
 * as a template, then chains the steps: camera and drum beats, the clown's call, the ball, a
 * title, and healing at the close. The script refers to the ball by its path and to its clip by
 * the name Open, so these must match between AddTo and BuildBall.
 */
using System.Numerics;
using Engine;
using Vistrel.Actions.YarvEvent;

namespace Yarv.SampleWorld;

/// <summary>Whoever comes to the drum's tower for the first time is greeted with a show.</summary>
static class EveShow
{
    public const int Id = 20000063;

    /// <summary>The group of the clown in his box.</summary>
    public const int Clown = 1;

    const int Leader = 0;
    const string Ball = "Event/Eve/PaperBall.prefab";

    /// <summary>Between clown and tower, and as high as the view always is.</summary>
    static readonly Vector2 Middle = new(66, CameraManager.DefaultCameraSize);

    /// <summary>Above the clown.</summary>
    static readonly Vector2 BallPlace = new(63.5f, 14.2f);

    public static void AddTo(WorldBuilder world)
    {
        world.Add(AssetPath.OfFile(Ball), BuildBall());
        var plan = new EventPlan(Id);
        // Call adds a step that waits for the leader, so it comes before the camera moves. The
        // ball variable is filled by CreateTemplate, then read by WaitAnimationEnd and
        // DestroyObject.
        var (leader, ball) = (plan.Call(Leader), plan.Add(new FsmSceneObject { Name = "Ball" }));
        // Actions within one Then start together and the next step waits for the last of them, so
        // each drum beat falls together with its shake. The shakes grow from 0.1 over 0.15 to
        // 0.25.
        plan.Then(new MoveCamera { IsAbsolute = true, Position = Middle, Duration = 1 }, new FadeBGM { StopSound = Number(0.3f), Duration = Number(0.5f) })
            .Then(Beat(), Shake(0.1f)).Then(Beat(), Shake(0.15f)).Then(Beat(), Shake(0.25f))
            .Then(Move("Out"), new PlayAnimationEventObject2Particles { GroupId = Clown, IsDraw = true, ParticleIndexs = [0] }, Sound(Cues.BoxOpens))
            .Then(new PopCustomBalloonMessage
            {
                Message = "よってらっしゃい、\n見てらっしゃい！", Position = new FsmVector2 { Value = new(-90, -50) }, Edge01Position = new(0.35f, 0),
                DisplayMode = EventMessageCustomBalloon.DisplayMode.POP_SEQUENCE, TextColor = Palette.Ink.ToColor(),
            })
            .Then(new CreateTemplate { TemplatePass = Ball, CreatedObject = ball })
            .Then(new WaitAnimationEnd { Target = ball, AnimeName = new FsmString { Value = "Open" }, CheckNormalizeTime = 0.5f })
            .Then(new PlayEventCharacterEffect { Character = leader, EffectId = Effects.Shower, Offset = new FsmVector3 { Value = new(2, 8, 0) } }, Beat())
            .Then(new PopNoBalloonMessage
            {
                Message = "前夜祭、はじまり はじまり！", Position = new FsmVector2 { Value = new(0, 330) }, TextSize = 40, DisplayMessageTime = Number(2.5f),
                DisplayMode = EventMessageCustomBalloon.DisplayMode.NOMAL_SEQUENCE, FadeDuration = Number(0.3f),
                TextOutLineSize = new FsmVector2 { Value = new(3, 3) }, TextOutLineColor = new FsmColor { Value = Palette.Ink.ToColor() },
            })
            .Then(new DestroyObject { Target = ball }, new PlayAnimationCrossFadeEventObjectGroup { GroupId = Clown, AnimationName = "Hidden", Duration = 0.3f },
                new FadeBGM { StopSound = Number(1), Duration = Number(1) })
            .Then(new UserRecovery { Type = UserRecovery.HealType.AllRecovery }, new ShowHealEffect { Character = leader, Damage = 100 })
            .Say(leader, "たいこの 音で、\n元気が 出てきた！")
            .Write(world);
    }

    static PlayEventSound Beat() => Sound(Cues.Drum);

    static PlayEventSound Sound(string name) => new() { SoundType = SoundType.SE, SoundName = name };

    /// <summary>
    /// Only up and down, as the sideways part is 0.
    /// </summary>
    static PlayCameraShakeEffect Shake(float way) => new() { ShakeRate = new(0, way), Duration = 0.45f, IsAttenuation = true };

    static PlayAnimationEventObjectGroup Move(string clip) => new() { GroupId = Clown, AnimationName = clip };

    static FsmFloat Number(float value) => new() { Value = value };

    /// <summary>It comes down on a thread and opens.</summary>
    static SceneObject BuildBall()
    {
        // In seconds. The script waits for 0.5 of the clip, 0.5 * 2.4 = 1.2, which is when the
        // halves stand widest; changing open or end alone would pull the two apart.
        const float closed = 0.9f, open = 1.2f, end = 2.4f;
        var ball = SceneObject.Template("PaperBall");
        ball.Transform.LocalPosition = new Vector3(BallPlace, 0);
        // The clip moves this child and leaves the root at BallPlace: it starts 9 above, dips to
        // 0.4 below at 0.7 s and rests from 0.9 s on.
        var hanging = new SceneObject("hanging", ball.Transform).Transform;
        var strip = Part("area/ball_strip", 0);
        // As a child of the strip the text is scaled along with it, so it stays flat until the
        // strip unrolls. Its order 1 lies between the strip's 0 and the halves' 2.
        var label = new SceneObject("text", strip.Transform).Add<WorldLabel>();
        label.Transform.LocalPosition = new Vector3(0, -1.9f, -0.01f);
        (label.Text, label.Size, label.Colour, label.Weight, label.Markup) = ("前\n夜\n祭", 0.8f, Palette.Ink.ToColor(), 0.05f, false);
        (label.SortingLayerId, label.Order) = (SortingLayerID.FrontPlacementObject, 1);
        Part("area/ball_left", 2);
        Part("area/ball_right", 2);
        ball.Add<ClipPlayer>().Clips =
        [
            new Clip("Open", end)
                .Move("hanging", y: Clip.Smooth((0, 9), (0.7f, -0.4f), (closed, 0), (end, 0)))
                .Turn("hanging/ball_left", Clip.Smooth((0, 0), (closed, 0), (open, -62), (end, -52)))
                .Turn("hanging/ball_right", Clip.Smooth((0, 0), (closed, 0), (open, 62), (end, 52)))
                .Scale("hanging/ball_strip", y: Clip.Smooth((0, 0), (closed, 0), (open, 1.1f), (1.5f, 1), (end, 1))),
        ];
        return ball;

        SpriteRenderer Part(string picture, int order)
        {
            // The name is what follows the slash, area/ball_left becoming ball_left, and the paths
            // in the clip rely on it.
            var part = new SceneObject(picture[(picture.IndexOf('/') + 1)..], hanging).Add<SpriteRenderer>();
            (part.Sprite, part.SharedMaterial, part.SortingLayerId, part.Order) =
                (ThingParts.SpriteOf(picture), StageContent.ClearMaterial, SortingLayerID.FrontPlacementObject, order);
            return part;
        }
    }
}
