using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What a new player starts with.</summary>
[Model]
public partial class WorldNewPlayer
{
    /// <summary>One to three; they are the party, in this order.</summary>
    [Key(1)] public List<WorldNewCharacter> Characters { get; set; }

    /// <summary>Money, gold, items, food, recipes and pieces that nobody wears yet.</summary>
    [Key(2)] public List<GeneralItem> Gifts { get; set; }

    /// <summary>Equipment that only serves to be seen.</summary>
    [Key(3)] public List<int>? Looks { get; set; }

    /// <summary>What waits in the present box.</summary>
    [Key(4)] public List<UserPresent>? Presents { get; set; }

    /// <summary>What the gallery shows from the start.</summary>
    [Key(5)] public List<int>? Galleries { get; set; }

    /// <summary>What whoever begins behind a quest knows.</summary>
    [Key(6)] public List<WorldLesson>? Lessons { get; set; }

    /// <summary>What those bring along who can be won later.</summary>
    [Key(7)] public List<WorldNewCharacter>? Friends { get; set; }
}
