using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>What was said in the room, the newest at the end. It fills also while nobody looks.</summary>
public sealed class ChatLog : Component
{
    const int LogCount = 30;

    /// <summary>Whoever has scrolled up less than this share follows the newest lines.</summary>
    const float EndShare = 0.1f;

    [Stored] public ScrollView Scroll;
    [Stored] public ChatRow TemplateTextChat;
    [Stored] public ChatRow TemplateStampChat;

    /// <param name="stampId">0 for a text.</param>
    public void Add(string userName, string text, int stampId, bool isOwn)
    {
        var isAtEnd = Scroll.Normalized.Y <= EndShare;
        var content = Scroll.Content!;
        if (content.ChildCount > LogCount)
            Remove(content.Children[0]);
        var row = Instantiate(stampId > 0 ? TemplateStampChat : TemplateTextChat, content);
        row.Object.Active = true;
        row.Setup(userName, text, stampId, isOwn);
        if (isAtEnd)
            ShowEnd();
    }

    public void ShowEnd() => Scroll.Normalized = Vector2.Zero;

    protected override void OnCreated() => TemplateTextChat.Object.Active = TemplateStampChat.Object.Active = false;

    /// <summary>It takes no more room from now on, though it goes at the end of the frame.</summary>
    static void Remove(Transform row)
    {
        row.Object.Active = false;
        Destroy(row.Object);
    }
}
