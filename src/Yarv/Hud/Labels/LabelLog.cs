/*
 * Slides one line of the event log across its panel. Setup measures the text and puts it out of
 * sight at the left, and PlayMove then runs three tweens one after another: in, a slow drift for
 * reading, and out. Setup must come first, since PlayMove needs its parent and width. At the end
 * the label is cached, and FinalForCache cuts its ties to tween and log.
 */
using System;
using System.Numerics;
using System.Text.RegularExpressions;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A line of the event log, which comes in from the left, can be read, and leaves to the right.</summary>
public sealed partial class LabelLog : CacheableObject
{
    const double SlideTime = 0.2;

    /// <summary>Seconds to read a character.</summary>
    const double ReadTime = 0.1;

    [Stored] public Label MyText;

    PanelEventLog? parent;
    float textWidth;
    int textCharaCount;
    Tween? move;

    public float TextHeight { get; private set; }

    public static string GetCharacterNameWithColor(string name) => $"<color=#ffff00>{Plain(name)}</color>";

    public static string GetItemNameWithColor(string name) => $"<color=#00ffff>{name}</color>";

    public void Setup(PanelEventLog log, string text)
    {
        parent = log;
        MyText.Text = text;
        // Tags take no time to read: a coloured name of 3 letters counts 3, which is 0.3 seconds
        // of drift.
        textCharaCount = Markup().Replace(text, "").Length;
        (textWidth, TextHeight) = (MyText.PreferredWidth, MyText.PreferredHeight + 2);
        MyText.RectTransform.AnchoredPosition = new Vector2(-textWidth, 0);
    }

    public void PlayMove()
    {
        var width = parent!.Root.Size.X;
        var room = width - textWidth;
        // At width 400, a text of 300 stops at 0 and drifts to 30; one of 500 stops at -100 and
        // drifts to 50.
        var (stop, drift) = room < 0 ? (room, 0.1f * textWidth) : (0, MathF.Min(0.1f * textWidth, room));
        var rect = MyText.RectTransform;
        move = new TweenSequence()
            .Append(rect.AnchorTo(new Vector2(stop, 0), SlideTime).Ease(Ease.OutQuad))
            .Append(rect.AnchorTo(new Vector2(drift, 0), textCharaCount * ReadTime).Ease(Ease.Linear))
            .Append(rect.AnchorTo(new Vector2(width, 0), SlideTime).Ease(Ease.InQuad))
            .On(this)
            .OnComplete(Cache);
    }

    public override void FinalForCache()
    {
        move?.Kill();
        move = null;
        if (parent != null)
            parent.Remove(this);
        parent = null;
        base.FinalForCache();
    }

    /// <summary>Names are a player's own: no markup of theirs works here.</summary>
    static string Plain(string name) => name.Replace('<', '＜');

    [GeneratedRegex("<.*?>")]
    private static partial Regex Markup();
}
