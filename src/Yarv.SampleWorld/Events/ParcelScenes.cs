using System.Collections.Generic;
using Engine;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;
using static Yarv.SampleWorld.Speaker;

namespace Yarv.SampleWorld;

/// <summary>What is said in the cellar while the parcels are on their way. Each scene is an event, and its talks stand beside it.</summary>
static class ParcelScenes
{
    public const int Entrance = 20000071, Snoring = 20000072, ThisSideUp = 20000073, Sign = 20000074, Perishable = 20000075, Signed = 20000076;

    /// <summary>Said when the spell has been cast.</summary>
    const int AfterSpell = 20000077;

    public static IEnumerable<(int Id, TalkScript Script)> Talks =>
    [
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
        foreach (var scene in (int[])[ThisSideUp, Signed])
            new EventPlan(scene).Then(new PlayStory { StoryID = scene }).Write(world);

        // A fight asks neither who is on the quest nor who knows them. A quest that waits at the board counts as well: only whoever has taken it hears the postman first.
        new EventPlan(Sign).OnlyIf([[new IsQuesting { QuestingId = LateParcels.Delivery }]]).After(ThisSideUp).Once().Then(new PlayStory { StoryID = Sign }).Write(world);
        new EventPlan(Perishable).Once().Then(new PlayStory { StoryID = Perishable }).Write(world);
    }

    /// <summary>Begins before the room is seen, with the pupil above what is said.</summary>
    static EventPlan AtTheDoor(int id)
    {
        var plan = new EventPlan(id);
        var leader = plan.Call(0);
        return plan.Then(new MoveCamera { Character = leader, Position = new(0, -2), Zoom = 7 }).Then(Guide.Uncover(Color.Black));
    }

    static TalkScript Talk() => new(isOverField: true);
}
