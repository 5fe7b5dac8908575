namespace Yarv;

/// <param name="At">Place among the line's visible characters.</param>
readonly record struct EmojiInfo(int Id, int At);
