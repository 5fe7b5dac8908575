using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

// What is said: the present line before the stage, the earlier ones on its front board, the last of them on top.
public sealed partial class PanelTalk
{
    /// <summary>Above the first of the earlier lines, and between them.</summary>
    const float LogMargin = 35;

    const float LogSpacing = 25;
    const double LogTime = 0.25;

    /// <summary>The board has been moved no farther than this: the player reads the present line.</summary>
    const float LogTolerance = 10;

    static readonly Color Earlier = new(0.6f, 0.6f, 0.6f);

    [Stored] public AlphaGroup TalkMessageRoot;
    [Stored] public ScrollView TalkMessageScrollRect;
    [Stored] public TalkBalloon TalkBalloon;
    [Stored] public TalkProgressBar TalkProgressBar;

    readonly List<TalkBalloon> talkBalloons = [];
    readonly Dictionary<TargetPositionFlag, string> names = [];
    TalkBalloon? currentBalloon;
    ISoundSource? talkSeSource;
    ISoundSource? nextTalkSound;

    /// <summary>The voice of the next line.</summary>
    public void SetNextTalkSound(ISoundSource source) => nextTalkSound ??= source;

    /// <summary>Who stands at a main place. Lines from there need no name.</summary>
    public void SetName(TargetPositionFlag places, string name)
    {
        foreach (var place in (TargetPositionFlag[])[TargetPositionFlag.Left, TargetPositionFlag.Center, TargetPositionFlag.Right])
            if (places.HasFlag(place))
                names[place] = name;
    }

    /// <summary>Says a line. The one before goes to the others.</summary>
    public TalkBalloon AddText(string messege, string talkerName, TalkBalloon.FormType form, TargetPositionFlag target, int characterId)
    {
        if (!controller.IsSkip)
            talkSeSource.SafePlay();
        var balloon = Instantiate(TalkBalloon, TalkMessageRoot.Transform);
        balloon.Setup(messege, form, target, nextTalkSound, characterId, controller.TalkCount == controller.NowTalkNum);
        nextTalkSound = null;
        if (currentBalloon != null)
            FileAway(currentBalloon, balloon.Height);
        balloon.SetTalker(talkerName.Length > 0 ? talkerName : names.GetValueOrDefault(target, ""), characterId);
        if (talkBalloons.Count == 0)
            begunAt = tappedAt = Clock.Time;
        talkBalloons.Add(balloon);
        currentBalloon = balloon;
        OnScrollMessage(default);
        return balloon;
    }

    /// <summary>The stage changes hands: a line that has been read goes to the others, or somebody else would seem to say it.</summary>
    public void FileAwayRead()
    {
        if (currentBalloon.Alive() is not { IsRead: true } balloon)
            return;
        currentBalloon = null;
        FileAway(balloon, balloon.Height);
    }

    public void DestroyBalloons()
    {
        foreach (var balloon in talkBalloons)
            Destroy(balloon.Object);
        talkBalloons.Clear();
        currentBalloon = null;
    }

    public void UpdateProgress() => TalkProgressBar.SetProgress(GetProgress());

    public float GetProgress() => controller.TalkCount == 0 ? 0 : (float)controller.NowTalkNum / controller.TalkCount;

    /// <summary>Earlier lines are being read, or not any more.</summary>
    public void OnScrollMessage(Vector2 position)
    {
        if (currentBalloon == null || TalkMessageScrollRect.Content.Alive() is not { } content)
            return;
        var isReading = content.AnchoredPosition.Y <= LogTolerance;
        currentBalloon.SetBalloonColor(isReading ? Color.White : Earlier, true);
        currentBalloon.IsNextShown = isReading;
        var passed = content.Size.Y > 0 ? System.Math.Clamp(content.AnchoredPosition.Y / content.Size.Y, 0, 1) : 0;
        var first = 1f / System.Math.Max(controller.TalkCount, 1);
        TalkProgressBar.SetProgress(first + (GetProgress() - first) * (1 - passed));
    }

    void SetUpLines()
    {
        TalkBalloon.Object.Active = false;
        talkSeSource = SoundManager.I.Load(SoundType.SE, Cues.Line);
        TalkMessageScrollRect.OnScrolled.Add(OnScrollMessage);
    }

    void ReleaseLines() => talkSeSource.SafeRelease();

    void FileAway(TalkBalloon balloon, float room)
    {
        balloon.FileAway();
        balloon.Transform.SetParent(TalkMessageScrollRect.Content!, keepWorld: false);
        var top = LogMargin;
        for (var i = talkBalloons.Count - 1; i >= 0; i--)
        {
            talkBalloons[i].MyRectTransform.AnchoredPosition = new Vector2(0, -top);
            top += talkBalloons[i].Height + LogSpacing;
        }

        var content = TalkMessageScrollRect.Content!;
        content.SizeDelta = content.SizeDelta with { Y = top };
        content.AnchoredPosition = new Vector2(content.AnchoredPosition.X, -room);      // they make room for the new one
        content.AnchorTo(Axis.Y, 0, LogTime).Ease(Ease.InOutQuad);
    }
}
