using System;
using System.Collections.Generic;

namespace Yarv;

/// <summary>
/// Texts that come with the program, as lines of id, a field for notes, and text. They hold no comma, and "\n" stands for a line break.
/// </summary>
public sealed class MessagesObject
{
    readonly Dictionary<int, string> messages = [];

    /// <summary>Empty when there is none.</summary>
    public string GetText(int id) => messages.GetValueOrDefault(id, "");

    /// <summary>Reads up to the first line without a number; the headings don't count.</summary>
    public void SetTextAsset(string text)
    {
        foreach (var line in text.AsSpan().EnumerateLines())
        {
            var fields = line.ToString().Split(',');
            if (fields[0] is "メッセージ" or "ID")
                continue;
            if (!int.TryParse(fields[0], out var id))
                return;
            if (fields.Length >= 3)
                messages[id] = fields[2].Replace(@"\n", "\n");
        }
    }
}
