using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>What texts name as "[0]", "[1]" and so on.</summary>
public static class EmojiBook
{
    public static EmojiData Data => new()
    {
        Name = "emojidata",
        Emojis = [.. EmojiPictures.Names.Select((name, number) => new Emoji { Id = number, Tex = SpriteBook.Single(name).Texture })],
    };
}
