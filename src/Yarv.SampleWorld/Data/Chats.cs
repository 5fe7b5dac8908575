/*
 * Turns the calls and messages of the story's quests into what the phone needs: Rows tells the
 * servers who writes, for which quest and after how many minutes, and AddTo puts the scripts
 * themselves into the world. Both use the chat's Id, which ties a row to its script. Calls have
 * scripts but no rows.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Engine;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What comes by phone, as rows and scripts.</summary>
static class Chats
{
    /// <summary>Grown-ups take their time.</summary>
    const int MinutesToWrite = 5;

    /// <summary>Threads belong to people, so pupils count as such.</summary>
    public static IEnumerable<MasterNpc> Writers => Pupils.All.Select(static pupil => new MasterNpc
    {
        Id = Speaker.FirstPupil + pupil.Id, BaseCharacterId = pupil.BaseCharacter, Name = pupil.Name, Scale = 100,
    });

    /// <summary>
    /// A pupil's message has no delay, any other takes MinutesToWrite.
    /// </summary>
    public static IEnumerable<WorldMessage> Rows =>
        from quest in Story.All.SelectMany(static story => story.Quests)
        from chat in quest.Messages
        orderby chat.Id
        select new WorldMessage
        {
            MessageId = chat.Id, NpcId = chat.Thread.Npc, QuestId = quest.Id, Minutes = chat.Thread.IsPupil ? 0 : MinutesToWrite,
        };

    public static void AddTo(WorldBuilder world)
    {
        foreach (var quest in Story.All.SelectMany(static story => story.Quests))
        {
            // A quest may lack either call; Add skips null.
            Add(quest.StartId, quest.StartCall);
            Add(quest.EndId, quest.EndCall);
            foreach (var chat in quest.Messages)
                Add(chat.Id, chat);
        }

        // The place in the list, not the Id, picks the picture: the first stamp takes
        // stamp/stamp_01.
        foreach (var (index, stamp) in Stamps.Rows.Index())
            world.AddPicture(AssetPath.SmartPhoneStamp.Of(stamp.Id), $"stamp/stamp_{index + 1:00}");

        void Add(int id, Chat? chat)
        {
            if (chat is not null)
                world.Add(AssetPath.ChatTalk.Of(id), new TextAsset { Text = Write(chat) });
        }
    }

    /// <summary>A line has the speaker's base character, his name, his side, what he does, and the text.</summary>
    static string Write(Chat chat)
    {
        var script = new StringBuilder();
        var pupils = Pupils.All.Select(static pupil => pupil.BaseCharacter).ToArray();
        Add(0, "", false, nameof(MessageType.Title), chat.Title);
        // The thread's own character comes first, then the pupils without it, so that nobody is
        // named twice. The line break between them is escaped in Add.
        Add(0, "", false, nameof(MessageType.SettingMember),
            $"{chat.Thread.BaseCharacter}\n{string.Join(',', pupils.Where(pupil => pupil != chat.Thread.BaseCharacter))}");
        foreach (var line in chat.Lines)
        {
            if (!line.IsLeader)
            {
                // The number counts the lines from this one up to and including the spoken one,
                // here 2.
                if (line.Who.IsPupil)
                    Add(line.Who.BaseCharacter, "", false, nameof(MessageType.SkipMyCharacter), "2");
                Say(line, isOwn: false);
            }

            if (!line.Who.IsPupil)
                continue;
            // Counts in the same way: with three pupils the two others get 3 and 2, then comes the
            // pupil's own line. Any line added in between must change these numbers.
            foreach (var (index, other) in pupils.Where(pupil => pupil != line.Who.BaseCharacter).Index())
                Add(other, "", false, nameof(MessageType.SkipMyCharacter), $"{pupils.Length - index}");
            Say(line, isOwn: true);
        }

        return script.ToString();

        // Whoever plays the pupil has said it himself.
        void Say(Chat.Line line, bool isOwn) =>
            Add(line.Who.BaseCharacter, isOwn ? "" : line.Who.Name, !isOwn, line.Type == MessageType.Talk ? "" : $"{line.Type}", line.Text);

        void Add(int speaker, string name, bool isLeft, string type, string text)
        {
            // Commas part the five fields of a line, so a text can't hold one. Only the list of
            // members is made with commas. Line breaks in the text are written as a backslash and
            // an n, which keeps one entry on one line.
            if (type != nameof(MessageType.SettingMember) && text.Contains(','))
                throw new WorldException($"Chat '{chat.Title}': a comma would end this line: {text}");
            script.Append(FormattableString.Invariant($"{speaker},{name},{isLeft},{type},{text.Replace("\n", "\\n")}\n"));
        }
    }
}
