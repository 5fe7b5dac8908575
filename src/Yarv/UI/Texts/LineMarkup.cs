using System;
using System.Collections.Generic;
using System.Text;

namespace Yarv;

/// <summary>
/// Reads the markup of one line: <c>&lt;ruby=reading&gt;base&lt;/ruby&gt;</c>, the same with <c>sruby</c> for readings that only those see
/// who want them all, emoji as "[7]", and what labels understand themselves.
/// </summary>
sealed class LineMarkup
{
    /// <summary>What an emoji covers. A blank would take no room at the end of a line.</summary>
    const string EmojiRoom = "<color=#0000>■</color>";

    const char EmojiCharacter = '　';

    readonly StringBuilder label = new();
    readonly StringBuilder visible = new();
    readonly List<int> places = [];
    readonly Stack<string> colours = [];

    /// <summary>Readings whose base hasn't ended yet.</summary>
    readonly Stack<int> open = [];

    readonly bool showsAllReadings;

    public LineMarkup(string markup, bool showsAllReadings)
    {
        this.showsAllReadings = showsAllReadings;
        for (var at = 0; at < markup.Length; at++)
        {
            var end = markup[at] switch { '<' => EndOfTag(markup, at), '[' => markup.IndexOf(']', at), _ => -1 };
            if (end < 0)
                AddCharacter(markup[at]);
            else if (markup[at] == '[')
                AddEmoji(markup.AsSpan(at + 1, end - at - 1));
            else
                AddTag(markup[(at + 1)..end]);
            at = Math.Max(at, end);
        }

        Rubys.RemoveAll(static ruby => ruby.Length == 0);
        (LabelText, VisibleText) = (label.ToString(), visible.ToString());
    }

    /// <summary>For the label: without readings, and with room for emoji.</summary>
    public string LabelText { get; }

    /// <summary>All that counts as a character; an emoji is a wide blank.</summary>
    public string VisibleText { get; }

    /// <summary>By their starts; one that stands above another comes first.</summary>
    public List<RubyInfo> Rubys { get; } = [];

    public List<EmojiInfo> Emojis { get; } = [];

    /// <summary>Index of a visible character in <see cref="LabelText"/>.</summary>
    public int Place(int character) => places[character];

    /// <summary>Or −1 where a sign stands for itself, as in "3 &lt; 5".</summary>
    static int EndOfTag(string markup, int start)
    {
        var end = markup.AsSpan(start + 1).IndexOfAny('<', '>') + start + 1;
        return end > start + 1 && markup[end] == '>' && (markup[start + 1] == '/' || char.IsAsciiLetter(markup[start + 1])) ? end : -1;
    }

    void AddCharacter(char character)
    {
        places.Add(label.Length);
        label.Append(character);
        visible.Append(character);
    }

    void AddEmoji(ReadOnlySpan<char> id)
    {
        Emojis.Add(new EmojiInfo(int.TryParse(id, out var number) ? number : 0, visible.Length));
        places.Add(label.Length + EmojiRoom.IndexOf('■'));
        label.Append(EmojiRoom);
        visible.Append(EmojiCharacter);
    }

    void AddTag(string tag)
    {
        var equals = tag.IndexOf('=');
        var (name, value) = equals < 0 ? (tag, "") : (tag[..equals], tag[(equals + 1)..]);
        switch (name)
        {
            case "ruby" or "sruby":
                open.Push(Rubys.Count);
                Rubys.Add(new RubyInfo(value, colours.Count > 0 ? $"<color={colours.Peek()}>{value}" : value, visible.Length, 0));
                break;
            case "/ruby" or "/sruby" when open.TryPop(out var ruby):
                if (name == "/ruby" || showsAllReadings)
                    Rubys[ruby] = Rubys[ruby] with { Length = visible.Length - Rubys[ruby].Start };
                break;
            case "color":
                colours.Push(value);
                label.Append('<').Append(tag).Append('>');
                break;
            case "/color" when colours.TryPop(out _):
                label.Append("</color>");
                break;
            case "size" or "/size" or "b" or "/b" or "i" or "/i":
                label.Append('<').Append(tag).Append('>');
                break;
        }
    }
}
