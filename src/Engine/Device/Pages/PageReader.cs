/*
 * Turns the HTML of one page into a list of blocks in a single pass from left to right. The static
 * Read makes a fresh reader, whose loop hands text to AddText and tags to ReadTag, which lets
 * Apply change the state. Letters, links and the heading level gather in fields until EndBlock
 * files them as one block and empties them. Tags are not matched with each other: a block ends
 * wherever a block tag opens or closes.
 */
using System;
using System.Collections.Generic;
using System.Net;
using System.Text;

namespace Engine;

/// <summary>Takes headings, texts, pictures and links out of HTML. Styles, scripts and all else are passed over.</summary>
sealed class PageReader
{
    const string LinkColour = "<color=#0F6B6C>";
    const string Bullet = "・";

    /// <summary>Kanji, kana and the signs between them.</summary>
    const char FirstWide = '\u2E80';

    static readonly HashSet<string> BlockTags =
    [
        "h1", "h2", "h3", "h4", "h5", "h6", "p", "div", "section", "article", "header", "footer", "main", "body", "ul", "ol", "li", "dl", "dt", "dd",
        "table", "tr", "hr", "blockquote", "pre",
    ];

    readonly Uri address;
    readonly List<PageBlock> blocks = [];
    readonly List<PageLink> links = [];
    readonly StringBuilder text = new();
    (int From, string Address)? link;
    int level;
    /// <summary>
    /// White space was met but not yet written. It becomes a blank only when a letter follows in
    /// the same block.
    /// </summary>
    bool gap;
    /// <summary>
    /// The last letter written, '\0' at the start of a block or '\n' after a line break; no blank
    /// is written after these two.
    /// </summary>
    char last;

    PageReader(Uri address) => this.address = address;

    /// <param name="address">Where the page comes from; addresses on it may be relative to that.</param>
    public static List<PageBlock> Read(string html, Uri address)
    {
        var reader = new PageReader(address);
        reader.Read(html);
        return reader.blocks;
    }

    void Read(string html)
    {
        for (var at = 0; at < html.Length;)
        {
            var open = html.IndexOf('<', at);
            AddText(WebUtility.HtmlDecode(open < 0 ? html[at..] : html[at..open]));
            if (open < 0)
                break;
            at = html.AsSpan(open).StartsWith("<!--") ? After(html, "-->", open) : ReadTag(html, open);
        }

        EndBlock();
    }

    /// <summary>Returns where the reading goes on.</summary>
    int ReadTag(string html, int open)
    {
        var end = After(html, ">", open);
        // If '<' is the last character, end - 1 lies before the tag's start; Math.Max then gives
        // an empty tag instead of an invalid range.
        var tag = html[(open + 1)..Math.Max(open + 1, end - 1)];
        var length = 0;
        while (length < tag.Length && (char.IsAsciiLetterOrDigit(tag[length]) || length == 0 && tag[0] == '/'))
            length++;
        var name = tag[..length].ToLowerInvariant();
        // The content of these is no text of the page, so reading resumes behind the closing tag,
        // or at the end if there is none.
        if (name is "script" or "style" or "title" or "template")
            return After(html, $"</{name}>", end);
        Apply(name, tag[length..]);
        return end;
    }

    void Apply(string tag, string attributes)
    {
        switch (tag)
        {
            case "a":
                // One link at most is open, so a second one closes the first.
                EndLink();
                if (Attribute(attributes, "href") is { Length: > 0 } target)
                    StartLink(target);
                break;
            case "/a":
                EndLink();
                break;
            case "b" or "strong":
                text.Append("<b>");
                break;
            case "/b" or "/strong":
                text.Append("</b>");
                break;
            case "br":
                text.Append('\n');
                (gap, last) = (false, '\n');
                break;
            case "td" or "th":
                gap = true;
                break;
            case "img":
                EndBlock();
                if (Uri.TryCreate(address, Attribute(attributes, "src"), out var picture) && picture.Scheme is "http" or "https")
                    blocks.Add(new PageBlock("", 0, [], picture));
                break;
            case "li":
                EndBlock();
                text.Append(Bullet);
                break;
            case ['h', >= '1' and <= '6']:
                // Must run before the level is set, as it puts the level back to 0. The closing
                // tag falls to the default case, where EndBlock files the text with this level.
                EndBlock();
                level = tag[1] - '0';
                break;
            default:
                if (BlockTags.Contains(tag.TrimStart('/')))
                    EndBlock();
                break;
        }
    }

    /// <summary>White space counts as one blank, and as none where a line of Japanese was broken.</summary>
    void AddText(string more)
    {
        foreach (var letter in more)
        {
            if (char.IsWhiteSpace(letter) && letter != '\u3000')
            {
                gap = true;
                continue;
            }

            // Between "a" and "b" a blank is written, between two kanji none. Both fields outlive
            // the call, so white space before a tag still counts for the letter behind it.
            if (gap && last is not ('\0' or '\n') && (last < FirstWide || letter < FirstWide))
                text.Append(' ');
            (gap, last) = (false, letter);

            // The page's own signs must not read as markup.
            text.Append(letter == '<' ? '＜' : letter);
        }
    }

    void StartLink(string target)
    {
        text.Append(LinkColour);
        // The index is taken behind the colour mark of 15 characters: a link around "Go" at the
        // start of a block runs from 15 to 17.
        link = (text.Length, Complete(target));
    }

    void EndLink()
    {
        if (link is not { } open)
            return;
        links.Add(new PageLink(open.From, text.Length, open.Address));
        text.Append("</color>");
        link = null;
    }

    /// <summary>Only relative addresses change: others may be messages to the game, which hold any text.</summary>
    string Complete(string target)
    {
        var colon = target.IndexOf(':');
        // A colon behind a slash, question mark or hash ends no scheme: "mailto:x" stays as it is,
        // "list?at=1:2" is completed.
        var hasScheme = colon > 0 && target.AsSpan(0, colon).IndexOfAny("/?#") < 0;
        return !hasScheme && Uri.TryCreate(address, target, out var whole) ? whole.AbsoluteUri : target;
    }

    void EndBlock()
    {
        // Must come before the text is taken, or an open link would lack its closing mark and its
        // entry in the list.
        EndLink();
        var whole = text.ToString().TrimEnd();
        // A list item without text holds only its bullet and gives no block. The links are copied,
        // because their list is emptied for the next block.
        if (whole.Length > 0 && whole != Bullet)
            blocks.Add(new PageBlock(whole, level, [.. links]));
        text.Clear();
        links.Clear();
        (level, gap, last) = (0, false, '\0');
    }

    static string? Attribute(string attributes, string name)
    {
        for (var at = 0; (at = attributes.IndexOf(name, at, StringComparison.OrdinalIgnoreCase)) >= 0; at += name.Length)
        {
            var value = attributes.AsSpan(at + name.Length).TrimStart();
            // White space before the name and an equals sign behind it are required, so
            // "data-href" and "hreflang" don't pass for "href".
            if (at == 0 || !char.IsWhiteSpace(attributes[at - 1]) || !value.StartsWith("="))
                continue;
            value = value[1..].TrimStart();
            // Without quotes the value ends at the next blank, or with the rest of the tag.
            var quote = value is ['"' or '\'', ..] ? value[0] : ' ';
            value = quote == ' ' ? value : value[1..];
            var end = value.IndexOf(quote);
            return WebUtility.HtmlDecode(value[..(end < 0 ? value.Length : end)].ToString());
        }

        return null;
    }

    static int After(string html, string mark, int from)
    {
        // A missing mark gives the end of the text, which also ends the loop in Read.
        var found = html.IndexOf(mark, from, StringComparison.OrdinalIgnoreCase);
        return found < 0 ? html.Length : found + mark.Length;
    }
}
