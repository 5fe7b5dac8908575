using System;
using Engine;

namespace Yarv;

/// <summary>Tells how star capsules are earned, and how long the stars last.</summary>
[Template("Developing/PanelDevelopingStarCapsule")]
public sealed class PanelDevelopingStarCapsule : FoldedWindow
{
    [Stored] public Label DescriptionText;
    [Stored] public Label DescriptionTextMini;
    [Stored] public Label ExpireAtText;
    [Stored] public Label ResetDescriptionText;

    DateTime expireAt;

    /// <param name="stars">When they lapse.</param>
    /// <param name="resetSpan">How long new ones last.</param>
    public void Setup(DateTime stars, TimeSpan resetSpan)
    {
        expireAt = stars;
        var messages = MessageManager.I;
        DescriptionText.Text = messages.Get(MessageKey.STAR_CAPSULE_DESC).Replace("\\n", "\n");
        DescriptionTextMini.Text = messages.Get(MessageKey.STAR_CAPSULE_DESC_MINI);
        ResetDescriptionText.Text = messages.Get(MessageKey.STAR_CAPSULE_RESET_DESC, FormatTimeSpan(resetSpan));
        UpdateExpireAtText();
        TimeManager.I.AddUpdatePerSec(Object, UpdateExpireAtText);
    }

    /// <summary>In the largest unit of which there is one.</summary>
    public static string FormatTimeSpan(TimeSpan span) => span switch
    {
        { Days: > 0 } => $"あと{span.Days}日",
        { Hours: > 0 } => $"あと{span.Hours}時間",
        { Minutes: > 0 } => $"あと{span.Minutes}分",
        { Seconds: > 0 } => $"あと{span.Seconds}秒",
        _ => "期限切れ",
    };

    void UpdateExpireAtText() => ExpireAtText.Text = TimeManager.HasLimit(expireAt) && TimeManager.I.IsSynchronized
        ? FormatTimeSpan(expireAt - TimeManager.I.UtcNow())
        : "---";
}
