using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// A step of a story. Clients keep the first row of a quest that they see, so a changed quest gets a new number while it is being tried out.
/// </summary>
/// <param name="Ready">In place of the flavour when all is done.</param>
sealed record StoryQuest(int Id, string Name, TargetParam Target, string Flavor, string Ready)
{
    public QuestStartType StartsBy { get; init; } = QuestStartType.BoardTalk;
    public QuestFinishType EndsBy { get; init; } = QuestFinishType.BoardTalk;

    /// <summary>What it asks for besides.</summary>
    public TargetParam[] Also { get; init; } = [];

    /// <summary>Said when it begins; null for nothing.</summary>
    public TalkScript? Start { get; init; }

    /// <summary>Said when it ends.</summary>
    public TalkScript? End { get; init; }

    /// <summary>In place of a talk, where it begins by phone.</summary>
    public Chat? StartCall { get; init; }

    /// <inheritdoc cref="StartCall"/>
    public Chat? EndCall { get; init; }

    /// <summary>What the phone brings after it.</summary>
    public Chat[] Messages { get; init; } = [];

    /// <summary>What people say of it after its end. Their lines break where it is written.</summary>
    public Dictionary<int, string> Gossip { get; init; } = [];

    /// <summary>What people say while it is under way, in that state.</summary>
    public (QuestState State, int Person, string Line)[] Reminders { get; init; } = [];

    /// <summary>An enemy that is there only while somebody looks for it; null for none.</summary>
    public Quarry? Prey { get; init; }

    /// <summary>The group of dungeons to which it leads; 0 for none.</summary>
    public int DungeonGroup { get; init; } = Target.TargetType == TargetType.ClearDungeonGroup ? Target.TargetValue : 0;

    /// <summary>The dungeon that lists mark; 0 for none.</summary>
    public int Dungeon { get; init; } = Target.TargetType == TargetType.ClearDungeonGroup ? Dungeons.Alone(Target.TargetValue) : 0;

    /// <summary>The talk or call with which it begins; 0 for none. That of its end has the next number.</summary>
    public int StartId => Start is null && StartCall is null ? 0 : Id * 10;

    /// <inheritdoc cref="StartId"/>
    public int EndId => End is null && EndCall is null ? 0 : Id * 10 + 1;

    /// <param name="X">From the left end of the field.</param>
    public sealed record Quarry(int Field, float X, int Enemy, int Level);

    public static TargetParam Wanted(TargetType type, int value, int times = 1) => new() { TargetType = type, TargetValue = value, TargetNum = times };

    /// <summary>As <see cref="Wanted"/>, with an arrow that leads somewhere else than to the target itself.</summary>
    public static TargetParam Led(TargetType type, int value, int times, NaviType way, int to) => new()
    {
        TargetType = type, TargetValue = value, TargetNum = times, IsNavigate = true, NaviType = way, NaviValue = to,
    };
}
