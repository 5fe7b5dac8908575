using System.Collections.Generic;
using System.Linq;
using Engine;
using Vistrel.Actions.YarvCharacter;
using Vistrel.Actions.YarvEvent;
using static Yarv.SampleWorld.Speaker;

namespace Yarv.SampleWorld;

/// <summary>What is said in the cellar while the parcels are on their way. Each scene is an event, and its talks stand beside it.</summary>
static class ParcelScenes
{
    public const int Entrance = 20000071, Snoring = 20000072, ThisSideUp = 20000073, Sign = 20000074, Perishable = 20000075, Signed = 20000076,
        Arrow = 20000078;

    /// <summary>The group of the postman as he sits there when he has been beaten.</summary>
    public const int PostmanGroup = 1;

    /// <summary>Said when the spell has been cast.</summary>
    const int AfterSpell = 20000077;

    /// <summary>How far the view goes down, as a share of half its height: the talk covers the lower half.</summary>
    const float LowerHalf = -0.28f;

    /// <summary>Half the height of a view of the pupil alone, and of one with the fight around him.</summary>
    const float Near = 7, Far = 9;

    public static IEnumerable<(int Id, TalkScript Script)> Talks =>
    [
        (Arrow, Talk().Say(Sota, "かべに、矢じるしが あるぞ！").HoldUp("arrow").Tell("「四年一組の 小包は、この下」")
            .Say(Hinata, "この下？ ここ、もう 地下だよ？")),
        (Entrance, Talk().Say(Tsumugi, "とびらが、あかないの……。").Say(Hinata, "まかせて！ とっておきの\nじゅもんが ある！")),
        (AfterSpell, Talk().Say(Sota, "引いたら、あいたぞ！").Say(Hinata, "ずっと、おしてた！")),
        (Snoring, Talk().Say(Sota, "小包の 山が、いびきを\nかいてるぞ！")),
        (ThisSideUp, Talk().Say(Postman, "こちらが、上です。").Say(Sota, "しゃべった！")),
        (Sign, Talk().Say(Postman, "はんこ、おねがいします！").Say(Tsumugi, "うでを のばすのは……\nわたして くれて いるの？")
            .Say(Sota, "なぐられてると 思ってた！").Say(Tsumugi, "ときどき、むねが 光るの。\nそこを、トントンって……。")),
        (Perishable, Talk().Say(Postman, "なまものです。おはやめに！")),
        (Signed, Talk().Say(Postman, "……われもの、でした。").Say(Hinata, "はい、はんこ！ 親ゆびだけど！").Say(Postman, "たしかに！")),
    ];

    public static void AddTo(WorldBuilder world)
    {
        AtTheDoor(Entrance)
            .Then(new PlayStory { StoryID = Entrance }).Then(new ShowCastSpellOnScreen()).Then(new PlayStory { StoryID = AfterSpell }).Write(world);
        AtTheDoor(Snoring).Then(new PlayStory { StoryID = Snoring }).Write(world);
        Look(new(Arrow), Near).Then(new PlayStory { StoryID = Arrow }).Write(world);
        foreach (var scene in (int[])[ThisSideUp, Sign, Perishable])
            WithGolem(Look(scene == Sign ? new EventPlan(Sign).After(ThisSideUp) : new(scene), Far)).Then(new PlayStory { StoryID = scene }).Write(world);
        AddSigned(world);
    }

    /// <summary>He is gone by then, so scenery speaks for him.</summary>
    static void AddSigned(WorldBuilder world)
    {
        const float beside = 3.4f;
        var plan = new EventPlan(Signed);
        var leader = plan.Call(0);
        plan.Then(new MoveCamera { Character = leader, Position = new(beside / 2, LowerHalf * Far), Zoom = Far },
                new MoveEventCharacter { Character = leader },      // to where he is, but looking to the right
                new MoveAnimationEventObjectGroup { GroupId = PostmanGroup, PosType = CommonEventAction.PosType.BY_PLAYER, Position = new(beside, 0) })
            .Then(new PlayAnimationEventObjectGroup { GroupId = PostmanGroup, AnimationName = "Here" })
            .Then(new PlayStory { StoryID = Signed })
            .Then(new PlayAnimationEventObjectGroup { GroupId = PostmanGroup, AnimationName = "Hidden" })
            .Write(world);
    }

    /// <summary>An event clears the stage, but he is the one who speaks.</summary>
    static EventPlan WithGolem(EventPlan plan)
    {
        var golem = plan.Add(new FsmCharacter { Name = "Golem" });
        return plan
            .Then(new SetEventMonster { Character = golem, CharacterId = Monsters.All.First(static kind => kind.Id == Beasts.Golem).BaseCharacter })
            .Then(new FadeChara { Character = golem, Type = CommonEventAction.FadeType.IN, Duration = 0.2f });
    }

    /// <summary>Begins before the room is seen.</summary>
    static EventPlan AtTheDoor(int id) => Look(new(id), Near).Then(Guide.Uncover(Color.Black));

    /// <summary>Brings the pupil above what is said.</summary>
    static EventPlan Look(EventPlan plan, float zoom)
    {
        var leader = plan.Call(0);
        return plan.Then(new MoveCamera { Character = leader, Position = new(0, LowerHalf * zoom), Zoom = zoom });
    }

    static TalkScript Talk() => new(isOverField: true);
}
