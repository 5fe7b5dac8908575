using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// A story with all that belongs to it: its quests, what is said when they begin and end, what the phone brings, and what people say of them.
/// Each is a class in a file of its own, from which the tables follow.
/// </summary>
abstract class Story(int id, int giver, string name, string flavor)
{
    public static readonly IReadOnlyList<Story> All = [.. Book.Find<Story>().OrderBy(static story => story.Id)];

    public int Id => id;
    public int Giver => giver;
    public string Name => name;

    /// <summary>What the giver writes on the quest board.</summary>
    public string Flavor => flavor;

    public virtual QuestCategory Category => QuestCategory.Side;

    /// <summary>The stories that must have ended before this one is offered.</summary>
    public virtual int[] After => [];

    public virtual int Area => 1;

    /// <summary>All but the main ones can be given up.</summary>
    public virtual bool IsCancelable => Category != QuestCategory.Main;

    /// <summary>When it is offered again; null for never, and <see cref="ScenarioResetType.None"/> for at once.</summary>
    public virtual ScenarioResetType? Returns => null;

    // What it pays at its end.
    public virtual int Gold => 10;
    public virtual int Money => 100;
    public virtual List<GeneralItem> Rewards => [];

    /// <summary>In place of <see cref="Gold"/> when it is played again.</summary>
    public virtual int LaterGold => 0;

    /// <summary>Come each time, <see cref="Rewards"/> only the first one.</summary>
    public virtual List<GeneralItem> RewardsEachTime => [];

    /// <summary>One follows the other.</summary>
    public abstract IReadOnlyList<StoryQuest> Quests { get; }

    /// <summary>Talks that events play, after an answer for example.</summary>
    public virtual IEnumerable<(int Id, TalkScript Script)> Asides => [];

    /// <summary>What it needs in the fields, on the ground so far from their left end.</summary>
    public virtual IEnumerable<(int Field, float X, PlacedThing Thing)> Scenery => [];

    /// <summary>Sheets of the gallery that its talks show.</summary>
    public virtual IReadOnlyList<(string File, int Sheet)> Pictures => [];
}
