using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The player's quests. A story is told quest by quest: the next one is there as soon as the one before is done.</summary>
sealed class Quests(Player player)
{
    List<StoryProgress> Known => player.State.Stories;
    WorldData World => player.Game.World;
    GameClock Clock => player.Game.Clock;

    /// <summary>All quests that the player has taken or could take now.</summary>
    public IEnumerable<MasterOpenQuest> Open => World.Stories.Select(Current).OfType<MasterOpenQuest>();

    /// <summary>
    /// What the player's game knows without asking: quests under way, those that follow on one that is done, those that begin by themselves,
    /// those of people, over whom it hangs a mark, and the next main story, to whose board it leads.
    /// </summary>
    public List<UserOpenQuest> Held => [.. Open.Where(IsHeld).Select(Describe)];

    /// <summary>The player can't take any more.</summary>
    public bool AreTooMany => Known.Count(static story => story.Left is not null) >= World[GeneralParamsGroupId.MaxQuestAccepts];

    /// <summary>Stories that follow on those that are open now. Who hasn't come to the end of any yet hears only of the main one.</summary>
    public IEnumerable<MasterScenario> Coming
    {
        get
        {
            var isNewcomer = !Known.Exists(static story => story.ClearedAt != default);
            return World.Stories.Where(story => Current(story) is null && !IsCleared(story) && IsNow(story)
                && (story.Category == QuestCategory.Main || !isNewcomer)
                && WaitsFor(story) is var before && before.Exists(other => !IsCleared(other))
                && before.TrueForAll(other => IsCleared(other) || Current(other) is not null));
        }
    }

    /// <summary>Null for one that isn't open.</summary>
    public MasterOpenQuest? Find(int questId) =>
        World.Quests.TryGetValue(questId, out var quest) && Current(StoryOf(quest)) == quest ? quest : null;

    public MasterScenario StoryOf(MasterOpenQuest quest) => World.Stories.First(story => story.Id == quest.ScenarioId);

    public bool IsTaken(MasterOpenQuest quest) => ProgressOf(quest.ScenarioId) is { Left: not null } story && story.QuestId == quest.Id;

    /// <summary>The player has played it to its end before.</summary>
    public bool IsCleared(MasterScenario story) => ProgressOf(story.Id) is { } known && known.ClearedAt != default;

    /// <summary>The stories that must have been played before.</summary>
    public List<MasterScenario> WaitsFor(MasterScenario story) =>
        [.. World.Stories.Where(other => World.StoryConditions.GetValueOrDefault(story.Id)?.Cleared?.Contains(other.Id) == true)];

    public bool IsNew(MasterScenario story) => ProgressOf(story.Id) is not { IsSeen: true };

    /// <summary>The quest as it stands. One to be taken still asks for everything.</summary>
    public UserOpenQuest Describe(MasterOpenQuest quest)
    {
        var left = IsTaken(quest) ? LeftOf(quest) : null;
        return new()
        {
            Id = quest.Id,
            QuestId = quest.Id,
            IsQuesting = left is not null,
            QuestState = left is null ? QuestState.Acceptable : quest.StateOf(left),
            QuestProgress = left ?? [.. quest.TargetParams.Select(static target => target.TargetNum)],
            ExpireAt = StoryOf(quest).ExpireAt,
        };
    }

    /// <summary>The story's quests so far, the present one last.</summary>
    public List<UserOpenQuest> QuestsSoFar(MasterScenario story)
    {
        List<UserOpenQuest> quests = [];
        for (var quest = World.Quests[story.StartQuestId]; quest != Current(story); quest = World.Quests[quest.NextQuestId])
        {
            quests.Add(new UserOpenQuest { Id = quest.Id, QuestId = quest.Id, IsCleared = true, QuestState = QuestState.Cleared, QuestProgress = [.. quest.TargetParams.Select(static _ => 0)] });
            if (quest.NextQuestId == 0)
                return quests;
        }

        quests.Add(Describe(Current(story)!));
        return quests;
    }

    public void Take(MasterOpenQuest quest)
    {
        var story = Begin(quest.ScenarioId);
        (story.QuestId, story.IsCancelled) = (quest.Id, false);
        story.Left = [.. quest.TargetParams.Select(static target => target.TargetNum)];
    }

    /// <summary>The quest is offered again, with all that it asks for.</summary>
    public void Cancel(MasterOpenQuest quest)
    {
        var story = Begin(quest.ScenarioId);
        (story.Left, story.IsCancelled) = (null, true);
    }

    /// <summary>On to the next one, or to the end of the story.</summary>
    public void Clear(MasterOpenQuest quest)
    {
        var story = Begin(quest.ScenarioId);
        (story.QuestId, story.Left) = (quest.NextQuestId, null);
        if (quest.NextQuestId == 0)
            (story.ClearedAt, story.IsSeen) = (Clock.Now, false);       // one that comes back is news again
        player.State.ClearedQuestIds.Remove(quest.Id);
        player.State.ClearedQuestIds.Add(quest.Id);
        player.State.QuestClearedAt = Clock.Now;
    }

    public void MarkSeen(MasterScenario story) => Begin(story.Id).IsSeen = true;

    /// <summary>Counts what the player has done.</summary>
    /// <param name="value">What it was done to, such as the kind of enemy.</param>
    /// <returns>The quests that are nearer to their end by it.</returns>
    public List<MasterOpenQuest> Count(TargetType type, int value, int times)
    {
        List<MasterOpenQuest> moved = [];
        foreach (var story in Known)
        {
            if (story.Left is not { } left || !World.Quests.TryGetValue(story.QuestId, out var quest))
                continue;
            var before = left.Sum();
            foreach (var (index, target) in quest.TargetParams.Index())
                if (target.TargetType == type && (target.TargetValue == 0 || target.TargetValue == value))
                    left[index] = Math.Max(left[index] - times, 0);
            if (left.Sum() < before)
                moved.Add(quest);
        }

        return moved;
    }

    /// <summary>How much is left of each target. What is to be handed over can be lost again; what only had to be held counts for good.</summary>
    public List<int> LeftOf(MasterOpenQuest quest)
    {
        var left = ProgressOf(quest.ScenarioId)!.Left!;
        foreach (var (index, target) in quest.TargetParams.Index())
            if (target.TargetType == TargetType.DeliverItem || target.TargetType == TargetType.OwnItem && left[index] > 0)
                left[index] = Math.Max(target.TargetNum - player.Belongings.CountOf(target.TargetValue), 0);
        return left;
    }

    /// <summary>The quest at which the player is; null in stories that aren't open to him.</summary>
    MasterOpenQuest? Current(MasterScenario story)
    {
        if (Clock.Now >= story.ExpireAt)
            return null;
        var known = ProgressOf(story.Id);
        if (known is not null && World.Quests.TryGetValue(known.QuestId, out var next))
            return next;
        return IsOffered(story, known) ? World.Quests[story.StartQuestId] : null;
    }

    bool IsOffered(MasterScenario story, StoryProgress? known) =>
        IsNow(story) && AreConditionsMet(story)
        && (known is null || known.ClearedAt == default || story.Replay && IsReset(story, known.ClearedAt));

    bool IsNow(MasterScenario story) => story.StartAt <= Clock.Now && Clock.Now < story.EndAt;

    bool AreConditionsMet(MasterScenario story) => !World.StoryConditions.TryGetValue(story.Id, out var condition)
        || condition.TutorialStatus <= player.State.TutorialStatus
        && (condition.Cleared ?? []).TrueForAll(id => ProgressOf(id) is { } other && other.ClearedAt != default);

    bool IsReset(MasterScenario story, DateTime clearedAt) => story.ScenarioResetType switch
    {
        ScenarioResetType.Daily => Clock.DayOf(clearedAt) < Clock.DayOf(Clock.Now),
        ScenarioResetType.Weekly => Clock.WeekOf(clearedAt) < Clock.WeekOf(Clock.Now),
        _ => true,
    };

    bool IsHeld(MasterOpenQuest quest) =>
        ProgressOf(quest.ScenarioId) is { QuestId: > 0, IsCancelled: false }
        || quest.StartType is QuestStartType.Talk or QuestStartType.Phone or QuestStartType.ForceTalk or QuestStartType.ForcePhone
        || StoryOf(quest) is { Category: QuestCategory.Main } story && !IsCleared(story);

    StoryProgress? ProgressOf(int storyId) => Known.Find(story => story.StoryId == storyId);

    StoryProgress Begin(int storyId)
    {
        var known = ProgressOf(storyId);
        if (known is null)
            Known.Add(known = new StoryProgress { StoryId = storyId });
        return known;
    }
}
