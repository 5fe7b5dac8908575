using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>What new players learn on the way: a line or two, and it is over. Each plays once.</summary>
static class FieldLessons
{
    /// <summary>Leads to the quest board.</summary>
    public const int Board = 20000001;

    public static void AddTo(WorldBuilder world) => AddBoard(world);

    /// <summary>The board's own button can't be pressed while an event plays, so the tap only says that the player has understood.</summary>
    static void AddBoard(WorldBuilder world)
    {
        const int firstQuest = 1001;
        var plan = new EventPlan(Board);
        plan.EndWhen(new IsQuesting { QuestingId = firstQuest });
        plan.Say(plan.Call(Staff.Kei), "画びょうが にげました！\nけいじばんを 見てください。")
            .Then(Signs(true), new MaskForceUIButton { ObjectButtonAddress = "BoardLogoButton", IsForceButtonAction = true })
            .Then(Signs(false), new OpenQuestBoard { BoardId = 1 })
            .Write(world);
    }

    static PlayAnimationEventSchoolObject Signs(bool isOpen) => new() { SceneType = SchoolSceneState.TeamQuestSerect, IsOpenAnimation = isOpen };
}
