using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>What somebody says in a talk. It is written letter by letter; a tap writes the rest, the next one turns the page.</summary>
public sealed class TalkBalloon : BehaviourBase
{
    const float SecondsEach = 0.023f;
    const double FirstLetterDelay = 0.3;
    const double PopTime = 0.3;
    const double FadeTime = 0.2;
    const double BobTime = 0.5;
    const float Bob = 10;
    const float NameOffset = 140;

    /// <summary>Whoever taps so soon after the last letter has meant to write the rest.</summary>
    const double Grace = 0.25;

    /// <summary>From here on the balloon is a tall one.</summary>
    const int TallLines = 3;

    [Stored] public TalkBalloonBG TalkBalloonNormal;
    [Stored] public TalkBalloonBG TalkBalloonShout;
    [Stored] public TalkBalloonBG TalkBalloonWhisp;
    [Stored] public TalkBalloonBG TalkBalloonNarration;
    [Stored] public RectTransform TalkerNameRoot;
    [Stored] public Label TalkerNameText;
    [Stored] public YarvText MessageText;
    [Stored] public Image NextImage;

    /// <summary>Of the speaker, on the left and on the right of the name.</summary>
    [Stored] public RawImage[] CharacterIconLR = [];

    readonly AssetHolder<Texture> characterIconHolder = new();
    readonly TalkTypingSound typingSound = new();
    readonly TextWriter writer = new(SecondsEach);
    TalkBalloonBG ground = null!;
    TargetPositionFlag speakers;
    Tween? bobbing;
    double delay;
    double endedAt = double.NegativeInfinity;
    bool isLast;
    bool isFiled;

    public enum FormType
    {
        Normal = 0,

        /// <summary>Somebody shouts.</summary>
        Spike = 1,

        /// <summary>Somebody whispers, or thinks.</summary>
        Cloud = 2,
        Narration = 3,
    }

    public RectTransform MyRectTransform => Object.MakeRect();

    public float Height => MyRectTransform.Size.Y;

    /// <summary>Everything can be read, and the player hasn't turned the page.</summary>
    public bool IsWaitIntputInPage => writer.IsEnded && !IsRead;

    /// <summary>All letters are there.</summary>
    public bool IsWritten => writer.IsEnded;

    /// <summary>The player has turned the page.</summary>
    public bool IsRead { get; private set; }

    /// <summary>False while the player reads earlier lines.</summary>
    public bool IsNextShown
    {
        set => NextImage.Colour = Color.White.Faded(value ? 1 : 0);
    }

    /// <param name="source">The speaker's voice. Without one, writing is heard.</param>
    /// <param name="isLastLine">Nothing comes after it.</param>
    public void Setup(string text, FormType type, TargetPositionFlag spikePositionFlag, ISoundSource? source, int characterId, bool isLastLine)
    {
        (Object.Active, MessageText.Text, speakers, isLast) = (true, text, spikePositionFlag, isLastLine);
        (MessageText.LengthOfView, delay) = (0, FirstLetterDelay);
        writer.Start(MessageText.GetNonTagLength());
        foreach (var one in (TalkBalloonBG[])[TalkBalloonNormal, TalkBalloonShout, TalkBalloonWhisp, TalkBalloonNarration])
            one.Object.Active = false;
        ground = GroundOf(type);
        ground.Object.Active = true;
        ground.SetSpike(spikePositionFlag);
        if (type == FormType.Narration)
            MessageText.Color = Color.White;
        Fit(type);
        Appear();
        NextImage.Object.Active = false;
        typingSound.Setup(CharacterBuilder.GetMasterBaseChara(characterId)?.Gender ?? 1, source is null);
        source?.Play();
        if (writer.IsEnded)
            ShowWritten();      // there is nothing to read
    }

    /// <summary>An empty name, or a dash, is none.</summary>
    public void SetTalker(string name, int characterId)
    {
        TalkerNameRoot.Object.Active = name is not ("" or "-");
        TalkerNameText.Text = name;
        foreach (var icon in CharacterIconLR)
            icon.Object.Active = false;
        if (TalkerNameRoot.Object.Active && CharacterBuilder.GetMasterBaseChara(characterId) is { } person)
            characterIconHolder.Load(AssetPath.Character.FaceIcon.Of(person), face =>
            {
                var icon = CharacterIconLR[IsOnRight ? 1 : 0];
                (icon.Texture, icon.Object.Active) = (face, true);
            });
    }

    public void OnTap()
    {
        if (!writer.IsEnded)
        {
            EndSendChar();
            return;
        }

        if (Clock.Time - endedAt < Grace)
            return;
        IsRead = true;
        HideNext();
    }

    /// <summary>The rest can be read at once.</summary>
    public void EndSendChar()
    {
        writer.End();
        ShowWritten();
    }

    /// <summary>Another line comes: this one goes to the earlier ones.</summary>
    public void FileAway()
    {
        (IsRead, isFiled) = (true, true);
        EndSendChar();
        HideNext();
        ground.EraseSpike();
        SetBalloonColor(Color.White, false);
    }

    public void SetBalloonColor(Color colour, bool withSpike) => ground.SetColor(colour, withSpike);

    protected override void OnFrame()
    {
        if (writer.IsEnded)
            return;
        delay -= Clock.Delta;
        if (delay > 0)
            return;
        writer.Write(Clock.Delta);
        if (writer.IsEnded)
            endedAt = Clock.Time;
        ShowWritten();
    }

    protected override void OnDestroyed()
    {
        typingSound.Stop();
        characterIconHolder.Release();
        base.OnDestroyed();
    }

    bool IsOnRight => (speakers & TargetPositionFlag.RightAll) != 0;

    TalkBalloonBG GroundOf(FormType type) => type switch
    {
        FormType.Spike => TalkBalloonShout,
        FormType.Cloud => TalkBalloonWhisp,
        FormType.Narration => TalkBalloonNarration,
        _ => TalkBalloonNormal,
    };

    /// <summary>Short lines get a low and narrow balloon.</summary>
    void Fit(FormType type)
    {
        const float lowText = 118, low = 160, tallText = 150, tall = 200;
        var isShort = type != FormType.Cloud && MessageText.GetNeedLineNum(true) < TallLines;
        ground.SetBalloon(isShort);
        MyRectTransform.SizeDelta = MyRectTransform.SizeDelta with { Y = isShort ? low : tall };
        MessageText.MyRectTransform.SizeDelta = MessageText.MyRectTransform.SizeDelta with { Y = isShort ? lowText : tallText };
        var inwards = type == FormType.Cloud ? 0 : ground.Narrow(MessageText.GetMaxWidth(), MyRectTransform.Size.X);
        var place = TalkerNameRoot.AnchoredPosition;
        TalkerNameRoot.AnchoredPosition = place with { X = IsOnRight ? NameOffset - inwards : inwards - NameOffset };
    }

    void Appear()
    {
        var group = Get<AlphaGroup>()!;
        group.Alpha = 0;
        group.FadeTo(1, FadeTime);
        Transform.LocalScale = new Vector3(0.5f, 0, 1);
        Transform.ScaleTo(1, PopTime).Ease(Ease.OutQuad);
    }

    void HideNext()
    {
        bobbing?.Kill();
        NextImage.Object.Active = false;
    }

    void ShowWritten()
    {
        MessageText.LengthOfView = writer.Length;
        typingSound.SetWriting(!writer.IsEnded);
        if (!writer.IsEnded || isLast || isFiled || NextImage.Object.Active)
            return;
        NextImage.Object.Active = true;
        bobbing = NextImage.Transform.LocalMoveTo(Axis.Y, NextImage.Transform.LocalPosition.Y - Bob, BobTime).Ease(Ease.InOutQuad).Loops(-1, Loop.BackAndForth);
    }
}
