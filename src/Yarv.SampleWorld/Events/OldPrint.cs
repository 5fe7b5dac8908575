using Vistrel.Actions.YarvEvent;
using static Yarv.SampleWorld.Mood;
using static Yarv.SampleWorld.Speaker;

namespace Yarv.SampleWorld;

/// <summary>ミケガミ lets go of the print that she carries in the clip of her tail.</summary>
static class OldPrint
{
    /// <summary>Of the event, and of the talk that it tells.</summary>
    public const int Id = 20000064;

    public static TalkScript Script => new TalkScript().Enter(Cat, Hinata)
        .Say(Cat, "ニャー。\n（クリップが、ひらいた）")
        .Say(Hinata, "プリントだ。「おうちの方へ。\nあしたは、遠足です」……えっ！", Surprise)
        .Say(Hinata, "……十年前の、あしただった。", Sad)
        .Turn(Cat, "L")
        .Say(Cat, "ゴロゴロ……。\n（しっぽが、かるくなった）");

    public static void AddTo(WorldBuilder world) => new EventPlan(Id).Then(new PlayStory { StoryID = Id }).Write(world);
}
