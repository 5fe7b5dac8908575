
namespace Yarv;

/// <summary>A line of a chat.</summary>
/// <param name="BaseCharaId">0 for somebody without a face.</param>
/// <param name="CharaName">Empty for the character's own name.</param>
/// <param name="IsLeft">Said by others; the player's side is the right one.</param>
/// <param name="Text">What is said, or the number or key of what is shown.</param>
public sealed record ChatEvent(int BaseCharaId, string CharaName, bool IsLeft, MessageType MessageType, string Text)
{
    /// <summary>The text as a number; 0 if it is none.</summary>
    public int Number => int.TryParse(Text, out var number) ? number : 0;
}
