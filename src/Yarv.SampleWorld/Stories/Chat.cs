using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>What pupils and grown-ups write on the phone.</summary>
/// <param name="Id">0 for the call of a quest, which has the quest's number.</param>
/// <param name="Thread">Whose it is.</param>
sealed record Chat(int Id, Speaker Thread, string Title, params Chat.Line[] Lines)
{
    /// <param name="IsLeader">Only for who plays this pupil, as the player's own words.</param>
    public sealed record Line(Speaker Who, string Text, MessageType Type = MessageType.Talk, bool IsLeader = false);

    public static Line Says(Speaker pupil, string text) => new(pupil, text);

    public static Line Leader(Speaker pupil, string text) => new(pupil, text, IsLeader: true);

    /// <summary>All lines are the caller's.</summary>
    public static Chat Call(Speaker person, string title, params string[] lines) => Letter(0, person, title, lines);

    /// <inheritdoc cref="Call"/>
    public static Chat Letter(int id, Speaker person, string title, params string[] lines) =>
        new(id, person, title, [.. lines.Select(text => new Line(person, text))]);
}
