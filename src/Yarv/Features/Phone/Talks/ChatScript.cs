using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Engine;

namespace Yarv;

/// <summary>
/// A conversation on the phone. Its file has a line for each event, with five fields between commas: the speaker's base character and name,
/// whether he stands on the left, the kind of the event, and its text.
/// </summary>
public sealed class ChatScript
{
    const int SpeakerField = 0, NameField = 1, SideField = 2, KindField = 3, TextField = 4;

    public static readonly ChatScript Empty = new([]);

    ChatScript(IReadOnlyList<ChatEvent> events) => Events = events;

    public IReadOnlyList<ChatEvent> Events { get; }

    /// <summary>A file with an incomplete line has no events.</summary>
    public static ChatScript Read(string text)
    {
        List<ChatEvent> events = [];
        foreach (var fields in Lines(text))
        {
            if (fields.Length <= TextField)
            {
                Log.Error($"A chat has a line with fewer than {TextField + 1} fields: {string.Join(',', fields)}");
                return Empty;
            }

            var kind = KindOf(fields[KindField]);
            if (kind is MessageType.QuestInformation or MessageType.QuestResult)
                continue;
            events.Add(new ChatEvent(
                int.TryParse(fields[SpeakerField], out var speaker) ? speaker : 0,
                fields[NameField],
                bool.TryParse(fields[SideField], out var isLeft) && isLeft,
                kind,
                kind == MessageType.SettingMember ? string.Join(',', fields[TextField..]) : fields[TextField]));
        }

        return new(events);
    }

    /// <summary>Empty if the file names none.</summary>
    public static string FindTitle(string text) =>
        Lines(text).FirstOrDefault(static fields => fields.Length > TextField && fields[KindField] == nameof(MessageType.Title))?[TextField] ?? "";

    /// <summary>
    /// The conversation as one pupil has it: without what only others say, and with everybody on the side on which he spoke first.
    /// </summary>
    public ChatScript For(int mainCharacter)
    {
        List<ChatEvent> played = [];
        Dictionary<(int, string), bool> sides = [];
        for (var i = 0; i < Events.Count; i++)
        {
            var line = Events[i];
            if (line.MessageType == MessageType.SkipMyCharacter)
            {
                if (line.BaseCharaId == 0 || line.BaseCharaId == mainCharacter)
                    i += System.Math.Max(line.Number, 1) - 1;       // the marker counts, too
                continue;
            }

            var speaker = (line.BaseCharaId, line.CharaName);
            if (line.BaseCharaId > 0)
                sides.TryAdd(speaker, line.IsLeft);
            played.Add(line with { IsLeft = sides.GetValueOrDefault(speaker) });
        }

        return new(played);
    }

    static IEnumerable<string[]> Lines(string text)
    {
        using var reader = new StringReader(text);
        while (reader.ReadLine() is { } line)
            yield return line.Split(',');
    }

    static MessageType KindOf(string word) =>
        Enum.TryParse(word, out MessageType kind) && kind.ToString() == word ? kind : MessageType.Talk;
}
