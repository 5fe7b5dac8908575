using Engine;

namespace Yarv;

/// <summary>Which text a label gets.</summary>
public sealed class TextReplaceOption
{
    [Stored] public Label TextObject;
    [Stored] public MessageKey Key = MessageKey.BLANK;
}
