using System.Collections.Generic;
using System.Linq;
using Vistrel;
using Vistrel.Actions;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>
/// わし先生 shows a new player how to hand a weapon to a pupil, when he comes to the party's place for the first time. Afterwards the place sends
/// him back to the field.
/// </summary>
static class PartyLesson
{
    /// <summary>Seconds that a player may take. Whoever skips the lesson takes none.</summary>
    const float LongTime = 3600;

    public static void AddTo(WorldBuilder world)
    {
        var dropped = new FsmBool { Name = "DropComplete" };        // told by the screen
        var pull = Step("Pull", Point(), new EnabledSkipButton { EnabledSkip = true });
        List<State> steps =
        [
            new() { Name = "Start", IsStartNode = true },
            Step("Come", new EnabledEventMask(), new ShowEventCharacter { BaseCharaId = Staff.All.Single(static one => one.Id == Staff.Washi).BaseCharacter }),
            Step("Tell", new ShowEventMessage { TalkMessage = "わし先生と もうします。\n武器を 手まで 引っぱって、\n持ちかえる れんしゅうですぞ。" }),
            Step("Go", new HideEventCharacter()),
            pull,
            Step("Cover", new MaskForceUIButton()),
            Step("Remember", new UpdateTutorialState { TutoStatus = TutorialStatus.UnlockDeck }),       // first, or he would be sent here again
            Step("Leave", new ClosePanelEditCharacter()),
            Step("End", new EndEvent()),
        ];
        foreach (var (step, next) in steps.Zip(steps.Skip(1)))
            if (step != pull)
                step.LeadTo(next, new CheckEndActions());
        var after = steps[steps.IndexOf(pull) + 1];
        pull.LeadTo(after, new CompareBool { Variable = dropped, Expected = new FsmBool { Value = true } });
        pull.LeadTo(after, new ExitTime { Time = new FsmFloat { Value = LongTime } });

        var name = $"{GuideLessons.Party:D8}";
        world.Add(
            AssetPath.EventData.Of(GuideLessons.Party),
            new VistrelAsset { Name = name, Root = new StateMachine { Name = name, Nodes = [.. steps], Variables = [dropped] } });
    }

    static State Step(string name, params List<StateAction> actions) => new() { Name = name, Actions = actions };

    /// <summary>Weapons and pupil stay bright. A finger draws from the ones to the other.</summary>
    static MaskForceUIButton Point() => new()
    {
        ObjectButtonAddress = "drop here", PositionOffset = new(-184, 0, 0), SizeOffset = new(144, 734, 0), MoveOffset = new(105, 345, 0),
    };
}
