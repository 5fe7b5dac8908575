using Vistrel.Actions.YarvEvent;

namespace Yarv.SampleWorld;

/// <summary>ミケガミ lets go of the print that she carries in the clip of her tail.</summary>
static class OldPrint
{
    public const int Id = 20000064;

    const int Leader = 0;

    public static void AddTo(WorldBuilder world)
    {
        var plan = new EventPlan(Id);
        var (cat, leader) = (plan.Call(Animals.Cat), plan.Call(Leader));
        plan.Then(new FadeChara { Character = cat, Type = CommonEventAction.FadeType.IN, Duration = 0.2f })     // an event hides everybody at first
            .Say(cat, "ニャー。\n（クリップが、パチンと ひらいた）")
            .Say(leader, "プリントだ。「おうちの方へ。\nあしたは、遠足です」……えっ！")
            .Say(leader, "……十年前の、あしただった。")
            .Say(cat, "ゴロゴロ……。\n（しっぽが、かるくなった）")
            .Write(world);
    }
}
