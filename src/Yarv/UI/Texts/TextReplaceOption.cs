using Engine;

namespace Yarv;

public sealed class TextReplaceOption
{
    [Stored] public Label TextObject;

    /// <summary><see cref="MessageKey.BLANK"/> leaves the text as it is.</summary>
    [Stored] public MessageKey Key;
}
