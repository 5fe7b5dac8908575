using System;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>What one person says in a chat: a text, or a stamp.</summary>
public sealed partial class SmartPhoneChatBalloon : Component
{
    const int LettersInLine = 17;
    const float LineHeight = 30;

    /// <summary>Of a text without lines, with the speaker's name above it.</summary>
    const float TextHeight = 70;

    const float LeastHeight = 100;
    const float StampHeight = 285;

    /// <summary>Around a text, and above and below a balloon.</summary>
    const float Padding = 44, Margin = 38;

    const double GrowTime = 0.2;
    const double PopTime = 0.1;
    const string Nobody = "管理者";

    [Stored] public RawImage FaceImage;
    [Stored] public RectTransform CharacterIconBG;
    [Stored] public Label SpeakerName;

    /// <summary>Holds all that is said.</summary>
    [Stored] public RectTransform BalloonTransform;

    /// <summary>Holds the paper and its spike, which stamps don't have.</summary>
    [Stored] public RectTransform PaperRoot;

    [Stored] public Image[] FlameImages = [];

    [Stored] public Label Message;
    [Stored] public Image StampImage;

    /// <summary>Round the stamp of somebody.</summary>
    [Stored] public SceneObject CharacterFrame;

    /// <summary>There is more to come.</summary>
    [Stored] public RectTransform NextImage;

    [Stored] public AlphaGroup MyCanvas;

    /// <summary>Paper of the player's side, and of what is said about quests.</summary>
    [Stored] public Color OwnColour, QuestColour;

    Tween? hint;

    /// <summary>It has appeared.</summary>
    public bool IsCompleteSetup { get; private set; }

    /// <summary>Of a speaker without a name of his own.</summary>
    public int BaseCharaId { get; private set; }

    /// <summary>Breaks a text where it says so, and after every 17 letters. Lines with markup stay whole.</summary>
    public static string BreakLines(string text) => string.Join('\n', text.Split("\\n").Select(static line =>
        line.Length <= LettersInLine || Markup.IsMatch(line) ? line : string.Join('\n', line.Chunk(LettersInLine).Select(static part => new string(part)))));

    /// <param name="lines">As <see cref="BreakLines"/> gives them.</param>
    public static float GetTextHeight(string lines) => MathF.Max(LeastHeight, (lines.Count('\n') + 1) * LineHeight + TextHeight);

    /// <param name="isLogMode">It is part of a history, and appears with all of it.</param>
    public void Setup(ChatEvent chatEvent, Texture? face, bool isLogMode)
    {
        SetupTalker(face, chatEvent.BaseCharaId, chatEvent.CharaName);
        Message.Text = BreakLines(chatEvent.Text);
        StampImage.Object.Active = CharacterFrame.Active = false;
        var height = GetTextHeight(Message.Text);
        BalloonTransform.Size = new(Message.PreferredWidth + Padding, height - Margin);
        foreach (var paper in FlameImages)
            paper.Colour = chatEvent.MessageType == MessageType.QuestTalk ? QuestColour : chatEvent.IsLeft ? Color.White : OwnColour;
        Appear(chatEvent.IsLeft, height, isLogMode);
    }

    /// <inheritdoc cref="Setup(ChatEvent, Texture?, bool)"/>
    public void Setup(ChatEvent chatEvent, Texture? face, Sprite? stamp, bool isLogMode)
    {
        SetupTalker(face, chatEvent.BaseCharaId, chatEvent.CharaName);
        (StampImage.Sprite, StampImage.Enabled) = (stamp, stamp != null);
        Message.Object.Active = PaperRoot.Object.Active = false;
        CharacterFrame.Active = chatEvent.MessageType == MessageType.EnemyStamp;
        BalloonTransform.Size = new(StampHeight - Margin, StampHeight - Margin);
        Appear(chatEvent.IsLeft, StampHeight, isLogMode);
    }

    /// <summary>Shows a part of a history.</summary>
    public void ApperMessage() => MyCanvas.FadeTo(1, 0.3);

    public void SetNext(bool isNext)
    {
        hint?.Kill();
        hint = null;
        NextImage.Object.Active = isNext;
        NextImage.LocalPosition = NextImage.LocalPosition with { Y = 0 };
        if (isNext)
            hint = NextImage.LocalMoveTo(Axis.Y, -3, 0.5).Ease(Ease.InOutQuad).Loops(-1, Loop.BackAndForth);
    }

    void SetupTalker(Texture? face, int baseCharaId, string charaName)
    {
        (FaceImage.Texture, FaceImage.Enabled) = (face, face != null);
        if (charaName.Length == 0)
        {
            BaseCharaId = baseCharaId;
            charaName = MasterDataManager.I.MasterDataBaseCharas.Get(baseCharaId)?.TalkName ?? Nobody;
        }

        SpeakerName.Text = charaName;
    }

    void Appear(bool isLeft, float height, bool isLogMode)
    {
        if (!isLeft)
            MoveToRight();
        var rect = Object.MakeRect();
        if (isLogMode)
        {
            (rect.Size, MyCanvas.Alpha, IsCompleteSetup) = (rect.Size with { Y = height }, 0, true);
            return;
        }

        RectTransform[] parts = [CharacterIconBG, BalloonTransform, SpeakerName.RectTransform];
        rect.Size = rect.Size with { Y = 0 };
        var appearing = new TweenSequence().Append(rect.SizeTo(Axis.Y, height, GrowTime)).On(this).OnComplete(() => IsCompleteSetup = true);
        foreach (var part in parts)
        {
            part.LocalScale = Vector3.Zero;
            appearing.Insert(GrowTime, part.ScaleTo(1, PopTime).Ease(Ease.OutBack));
        }
    }

    /// <summary>The template stands on the left.</summary>
    void MoveToRight()
    {
        Mirror(CharacterIconBG);
        Mirror(SpeakerName.RectTransform);
        Mirror(BalloonTransform);
        SpeakerName.Alignment = TextAlignment.MiddleRight;
        PaperRoot.LocalScale = new(-1, 1, 1);

        static void Mirror(RectTransform part)
        {
            (part.AnchorMin, part.AnchorMax) = (new(1 - part.AnchorMax.X, part.AnchorMin.Y), new(1 - part.AnchorMin.X, part.AnchorMax.Y));
            (part.Pivot, part.AnchoredPosition) = (new(1 - part.Pivot.X, part.Pivot.Y), part.AnchoredPosition * new Vector2(-1, 1));
        }
    }

    [GeneratedRegex(@"<.*?>|\[.*?\]")]
    private static partial Regex Markup { get; }
}
