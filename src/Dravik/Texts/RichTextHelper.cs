using System.Text;
using System.Text.RegularExpressions;

namespace Dravik;

/// <summary>Cuts a text with markup to a number of letters, as while it is being typed, and keeps every open tag closed.</summary>
public sealed partial class RichTextHelper(string text)
{
    readonly string[] parts = Tag().Split(text);
    readonly StringBuilder builder = new();

    /// <param name="length">UTF-16 characters, without the tags.</param>
    public string GetText(int length)
    {
        builder.Clear();
        var depth = 0;
        foreach (var part in parts)
        {
            if (!part.StartsWith('<') || !part.EndsWith('>'))
            {
                var taken = System.Math.Min(length, part.Length);
                builder.Append(part, 0, taken);
                length -= taken;
                continue;
            }

            if (depth == 0 && length < 1)
                break;
            builder.Append(part);
            depth += part.StartsWith("</") ? -1 : 1;
        }

        return builder.ToString();
    }

    [GeneratedRegex("(<.*?>)")]
    private static partial Regex Tag();
}
