/*
 * Runs scripts of commands through the talk system and checks that they reach their end and leave
 * camera, music and player as they should be. Prepare registers, loads one talk and writes the
 * test's commands over its text; StartStory then plays that talk by its number, so Prepare has to
 * come first. A closing line, おわり, is added to each script, and seeing it proves that no command
 * before it got stuck or ended the script.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What scripts of talks can do besides talking. Each of these comes to its last line, and the field is as it was.</summary>
public sealed class TalkCommandTests : GameTest
{
    /// <summary>Any talk: its script gives way to those below.</summary>
    const string Talk = "talk_00010011";

    /// <summary>
    /// Order matters: dan, twin and washi have to be brought in before the lines that name them,
    /// and dan is taken away only after his last one. The paper ball is likewise made before it is
    /// deleted.
    /// </summary>
    const string InField = """
        POPCHARAINGAME,,,4100000,,,dan,3,0,
        MOVECHARAINGAME,,,true,,,dan,-1,0,0.5,1,0,
        FADECHARAINGAME,,,1,,,dan,0.2,
        FADECHARAINGAME,,,0,,,dan,0.2,
        CHARAEFFECTINGAME,,,,,,dan,1011,0,1,0,
        FACIALEFECTPLAYINGAME,,,,436,true,dan,update,
        PLAYANIMATIONINGAME,,,ONCE,,,dan,Happy,
        PLAYANIMATIONINGAMEBYID,,,TRUE,,,dan,1,
        SHAKECHARAINGAME,,,true,true,,dan,0.2,0,0.4,
        SETCHARAFACEMODEINGAME,,,,Close,Open,dan,
        WARP,,,BY_SELF,,,dan,1,0,
        PLAYSKILLEVENTCHARACTER,,,,,,dan,90001,
        CHARADELETEINGAME,,,,,,dan,0.2,
        FORCEDPOPCHARAINGAME,,,1000100,,,twin,2,0,
        ETHERDROP,,,,,,twin,0.5,
        POPNPCINGAME,,,,,,somebody,1,2,0,
        POPCHARAINGAMECANSETFADETIME,,,4100100,,,washi,0.1,4,0,
        ATTACHEVENTCHARATOEVENTANIMATIONOBJECT,,,,,,washi,1,0,
        PLAYEVENTANIMATIONGROUP,,,,,,1,Out,
        CREATEOBJECT,,,,,,Event/Eve/PaperBall.prefab,
        DELETEOBJECT,,,,,,Event/Eve/PaperBall.prefab,
        """;

    /// <summary>
    /// What is switched off is followed by its counterpart: the characters are drawn again after a
    /// short wait. The test asks at the end that the player is visible.
    /// </summary>
    const string View = """
        MOVECAMERA,,,false,BY_PLAYER,true,5,3,8,0.5,
        MOVECAMERA,,,false,BY_SELF,true,1,0,0,0.3,
        SETCHARAINGAME,,,,,,me,0,
        MOVECAMERA,,,true,BY_SELF,true,me,0,2,0,0.3,
        SHAKECAMERA,,,true,true,,0.2,0.2,0.4,
        DRAWUSERCHARA,,,DisableAllUser,,,
        WAIT,,,,,,0.2,
        DRAWUSERCHARA,,,EnableAllUser,,,
        MOVEPLAYERELSEPOPTARGET,,,,,,player,-2,0,0.5,1,
        RECOVERYCHARA,,,,,,
        ENABLEBATTLEUI,,,true,true,,
        ENABLEBATTLEUI,,,false,true,,
        APPEARCHARAINDECK,,,2000100,true,,spear,
        APPEARCHARAINDECK,,,1000200,true,,rod,
        CHANGETALKSTARTPOS,,,,,,5,
        MOVETALKSTARTPOS,,,,,,5,
        DRAWCUSTOMBALLOON,,,true,,,むかし、むかし,
        """;

    /// <summary>
    /// CHARAPOSCHANGE goes from LM to RM, so the lines after it speak to RM, and the last POPCHARA
    /// can use LM again. PLAYACTION comes after the change because the test looks for the action on
    /// the right.
    /// </summary>
    const string Stage = """
        POPCHARA,LM,,4100000,R,,
        ANIM,,,4100000,,,Happy,
        CHANGECHARACOLOR,,,4100000,,,0.2,1,0.5,0.5,1,
        CHANGEEXPRESSION,,,4100000,blush,,
        CHARADIR,LM,,L,,,
        CHARAEFFECT,LM,,,,,1011,TRUE,1,
        CHARAPOSCHANGE,,,LM,RM,TRUE,
        FACIALEFECTPLAY,,,4100000,436,true,update,
        OVERRIDEANIMATION,,,,,,4100000,00000001_talk/00000001_talk@wave,
        PLAYACTION,RM,,,,,998001,
        PLAYCHARAANIME,,,4100000,00000602,,
        FINISHCHARALOOPMOTION,,,4100000,,,
        SETCHARAFACEMODE,,,4100000,Close,Open,
        SHAKECHARA,RM,,,,,
        SHAKETALK,RM,,,,,
        NAME,RM,,,,,だんさん,
        CHARACUTIN,,,1000100,,,
        POPCHARA,LM,,10003001,R,,
        CHARADIR,LM,,L,,,
        """;

    /// <summary>
    /// A texture line without a name follows those that set a picture. The wait for the video has
    /// to stand between its start and its stop.
    /// </summary>
    const string Pictures = """
        SETFGTEXTURE,,,,,,gallery_0004_00,0,0,
        MOVETEXTURE,,,false,true,,0,0,50,0,0.3,
        SETFGTEXTURE,,,,,,,
        SETBGTEXTURE,,,,,,pond,
        VIEWTEXTURE,,,TRUE,ZOOM_OUT,FALSE,fold,0.3,
        VIEWTEXTURE,,,,SLIDE_BY_LEFT,,dance,0.3,
        VIEWBACKTEXTURE,,,,,,dance,dance,0,290,
        SETBGTEXTURE,,,,,,,
        SETBLUR,,,false,,,
        SETBLUR,,,true,,,
        SHAKECAMERAOUTGAME,,,true,10,0.3,1,0,
        PLAYEFFECT,,,,,,1011,
        PLAYLOGO,,,1,,,
        PLAYMOVIE,,,FALSE,,,Event/Eve/PaperBall.prefab,Open,,0,5,
        PLAYVIDEO,,,festival.film,,,
        MVSUBTITLE,,,0.5,文化祭,1,1,
        MVSUBTITLEREFLESH,,,1,,,
        WAITFORVIDEO,,,2,,,
        STOPVIDEO,,,,,,
        """;

    /// <summary>
    /// The END after a JUMP, JUMPITEM or JUMPPARTY is a trap: if the jump of 2 isn't taken, the
    /// script ends there and おわり is never seen. The dialog in the last line waits for the tap on
    /// とじる that the test gives.
    /// </summary>
    const string Game = """
        FADE,,,1,,,0.2,0,0,0,
        FADE,,,0,,,0.2,0,0,0,
        FADE,,,2,,,0.2,255,0,0,128,
        FADEBGM,,,true,,,0.2,0.2,
        BGM,,,false,,,BGM_dungeon,
        BGM,,,false,,,None,
        PLACEMENTSE,,,,,,frog,
        ENABLEDSKIPBUTTON,,,FALSE,,,
        ENABLEDTALKUI,,,FALSE,TRUE,,
        ENABLEDTALKUI,,,TRUE,TRUE,,
        CLEARALLBALOON,,,,,,
        JUMP,,,,,,2,
        END,,,,,,
        JUMPITEM,,,Gold,Equal,,1,0,2,
        END,,,,,,
        JUMPPARTY,,,IsMain,1000100,,2,
        END,,,,,,
        JUMPQUESTING,,,,,,99999,2,
        ADDARRIVALPROVINCE,,,,,,2,
        STARTQUEST,,,,,,1001,0,
        OPENCONFIRMDIALOG,,,true,,,おしらせです。,おしらせ,
        """;

    public TalkCommandTests() => StartPlace = (101, 45, 8);

    static TalkManager Talks => TalkManager.I;

    [Theory]
    [InlineData("INFRAME", InField)]
    [InlineData("INFRAME", View)]
    [InlineData("OUTFRAME", Stage)]
    [InlineData("OUTFRAME", Pictures)]
    [InlineData("OUTFRAME", Game)]
    public void A_script_comes_to_its_last_line(string frame, string commands)
    {
        Prepare(frame, commands);
        // The position is read before the talk begins, as commands of the script move the player.
        var (isOver, hasEnded, hasActed, start) = (false, false, false, UserManager.I.MyUser.MainChara.Transform.Position.X);
        // Cuts off talk_ and parses the rest, so 00010011 becomes talk 10011.
        Talks.StartStory(int.Parse(Talk[5..]), () => isOver = true);
        Until(() =>
        {
            // Both flags keep what any poll has seen, because the line and the clip are gone again
            // by the time the talk is over.
            hasEnded |= Sees("おわり");
            hasActed |= Talks.Panel.Alive() is { } panel && panel.GetCharacter(TargetPosition.Right) is { } person
                && person.AnimationController?.MyCharacterAnimator is { LatestClip: { Name: "FrontStart" } };
            if (Texts().Find(static label => label.Text == "とじる").Alive() is { } close)
                Tap(close);
            // Pressing and letting go are three frames apart, so the game gets to see each of
            // them. The taps lead the talk on, and go on until it reports its end.
            Input.Press(0, new Vector2(Screen.Width / 2, Screen.Height * 0.3f));
            Frames(3);
            Input.Release(0, new Vector2(Screen.Width / 2, Screen.Height * 0.3f));
            Frames(3);
            return isOver;
        }, "the end of the talk");
        // Gives whatever outlasts the talk time to finish, or to log a fault, before the checks.
        Frames(200);
        Assert.True(hasEnded);
        // Checked both ways: the stage script has to show the clip, and the other scripts must
        // not.
        Assert.Equal(commands == Stage, hasActed);
        if (frame == "INFRAME")
            Assert.Equal(start, CommonEventAction.PlayerPosAtEventStarted.X);       // from where its places count
        GetFree();
        // Fixed values, not a comparison with the time before: full volume, the camera's size of
        // 11.5 and no offset, whatever the script did to them.
        Assert.Equal((1, 11.5f, Vector2.Zero), (SoundManager.I.GetBGMVolume(), CameraManager.I.MainCamera!.CameraSize, CameraManager.I.MainCamera.OverallOffset.Value));
        Assert.True(UserManager.I.MyUser.MainChara.IsVisible);
        Assert.DoesNotContain(Logged, IsFault);
    }

    /// <summary>The player taps once to skip, and never again.</summary>
    [Theory]
    [InlineData("FADE,,,2,,,0.2,255,0,0,128,")]
    [InlineData("VIEWTEXTURE,,,TRUE,ZOOM_OUT,TRUE,fold,0.3,")]
    public void A_skip_runs_on_to_the_end(string command)
    {
        // The spoken line comes first so that there is something to skip from; the command then
        // runs while the talk is being skipped.
        Prepare("OUTFRAME", "TALK,C,ひなた,Normal,,0,はじめ,\n" + command);
        Talks.StartStory(int.Parse(Talk[5..]));
        Until(static () => Sees("はじめ") && Talks.Panel!.IsOpened, "the first line");
        // Nothing is tapped after this, so a command that waited for a tap would keep the talk
        // playing until the wait below fails.
        Talks.Panel!.Reset();
        Until(static () => !Talks.IsPlayingStory, "the end");
        GetFree();
    }

    [Fact]
    public void A_mark_goes_with_a_head_on_the_stage_and_later_stands_in_the_field()
    {
        const int dan = 4100000;
        // The shake comes after the mark, so the head moves while the mark is on it.
        Prepare("OUTFRAME", $"POPCHARA,LM,,{dan},R,,\nFACIALEFECTPLAY,,,{dan},{Effects.ExclamationMark},,update,\nSHAKECHARA,LM,,,,,");
        Talks.StartStory(int.Parse(Talk[5..]));
        TalkEffectController? mark = null;
        // The assignment inside the condition keeps the mark from the poll that first finds it.
        Until(() => (mark = EffectManager.I.Get<TalkEffectController>(Scope.Children)) != null, "the mark");
        Frames(10);
        var head = Talks.Panel!.GetTalkHuman(dan)!.GetFaceRootPosition("FrontLocator");
        // Holds only if the mark has followed the head through the ten frames.
        Assert.InRange(Vector3.Distance(head, mark!.Transform.Position), 0, 0.1f);
        Assert.Equal(SortingLayerID.UI, mark.Get<Renderer>(Scope.Children)!.SortingLayerId);

        Until(static () => Sees("おわり"), "the last line");
        Talks.Panel.Reset();
        Until(static () => !Talks.IsPlayingStory, "the end");
        GetFree();
        EffectController? again = null;
        EffectManager.I.Create(Effects.ExclamationMark, new Vector3(3, 4, 0), onComplete: effect => again = effect);
        Frames(5);
        // The same object has to serve again, now at the given place. Had it kept its tie to the
        // head, its position would differ from (3, 4, 0).
        Assert.Equal((mark.Object, new Vector3(3, 4, 0)), (again!.Object, again.Transform.Position));
    }

    [Fact]
    public void A_pupil_stands_on_the_stage_in_the_hat_that_the_player_chose()
    {
        const int hinata = 1000100, crown = 620000401;
        Prepare("OUTFRAME", $"POPCHARA,LM,,{hinata},R,,");
        var (player, isKnown) = (UserManager.I.MyUser, false);
        // Loading the characters takes a routine of its own, and the list may be searched only
        // after its callback.
        player.Run(player.SetupPlayableCharacters(() => isKnown = true));
        Until(() => isKnown, "the player's characters");
        // Single also demands that the pupil is in the list exactly once. The crown is set before
        // the talk starts, as the figure on the stage is made during it.
        player.PlayableCharacters.Single(static one => one.BaseCharaId == hinata).AvatarHead = new UserEquipment { EquipmentId = crown };

        Talks.StartStory(int.Parse(Talk[5..]));
        Until(static () => Talks.Panel.Alive()?.GetTalkHuman(hinata) is { } large && FallFrom(large.SearchTransform("j_head")), "the leaves of her crown");

        static bool FallFrom(Transform? head)
        {
            // Leaves count only if this head is their parent, so the same effect on another body
            // doesn't pass.
            List<EffectController> effects = [];
            EffectManager.I.GetAll(Scope.Children, effects);
            return effects.Exists(effect => effect.EffectId == Effects.Leaves && effect.ParentTransform == head);
        }
    }

    /// <summary>
    /// Changes the text in the loaded asset itself, and so works only as long as the talk system is
    /// handed that same object. The frame kind comes first and the closing line last, with the
    /// commands between them on lines of their own.
    /// </summary>
    static void Prepare(string frame, string commands)
    {
        Register("ひなた");
        ArriveInField();
        Frames(60);
        TextAsset? script = null;
        AssetManager.LoadAsync<TextAsset>(new("talk/" + Talk, Talk + ".txt"), loaded => script = loaded.Asset, _ => { });
        Until(() => script != null, "the script");
        script!.Text = $"TALKFRAME,,,{frame},,,\n{commands}\nTALK,C,ひなた,Normal,,0,おわり,";
    }
}
