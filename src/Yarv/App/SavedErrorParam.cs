/*
 * Holds one error's circumstances as values that are set only at creation; what isn't given stays
 * 0 or an empty string, not null.
 */
namespace Yarv;

/// <summary>What was happening when an error came.</summary>
public sealed record SavedErrorParam
{
    public int UserId { get; init; }
    public int QuestId { get; init; }
    public int FieldId { get; init; }
    public string Scene { get; init; } = "";
    public string AppVersion { get; init; } = "";
    public string BuildId { get; init; } = "";
    public string Condition { get; init; } = "";
    public string StackTrace { get; init; } = "";
    public string OccurrenceAt { get; init; } = "";
}
