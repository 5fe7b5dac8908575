using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>What the end of the event is to do. It stands in the setting state.</summary>
public sealed class SettingEndEvent : EventStep
{
    /// <summary>The event doesn't count as seen.</summary>
    [Stored] public bool NotSetPlayedFlag;

    /// <summary>The HUD stays away, as the next ones do.</summary>
    [Stored] public bool IsNonBattleUI;

    [Stored] public bool IsNonTargetNavi;
    [Stored] public bool IsNonQuestTarget;
    [Stored] public bool IsNonCharacterInformation;

    /// <summary>The first lessons are over, and the player comes to the field that he shares with others.</summary>
    [Stored] public bool IsEndTutorial;

    protected override void Do()
    {
        var events = EventManager.I;
        events.WillSetPlayedFlag = !NotSetPlayedFlag;
        events.Leftovers = Of(IsNonBattleUI, EventLeftovers.Hud) | Of(IsNonTargetNavi, EventLeftovers.TargetNavi)
            | Of(IsNonQuestTarget, EventLeftovers.QuestTarget) | Of(IsNonCharacterInformation, EventLeftovers.CharacterInformation);
        if (IsEndTutorial)
            events.ActionEndEvent = events.EndTutorial;
    }

    static EventLeftovers Of(bool isLeft, EventLeftovers part) => isLeft ? part : EventLeftovers.None;
}
