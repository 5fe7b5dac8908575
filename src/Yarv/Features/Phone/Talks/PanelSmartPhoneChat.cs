using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A chat as a column of balloons. A new one goes on with each tap, or by itself; a history shows all at once, the latest talk below and
/// older ones above it as the player scrolls up. What a talk brings about is left to whoever plays it.
/// </summary>
public sealed partial class PanelSmartPhoneChat : PanelBase
{
    const double HeaderTime = 0.5;
    const double SpinnerTurn = -600;

    /// <summary>Where the header waits above the stage.</summary>
    const float HeaderAway = 300;

    /// <summary>From here on up, an older talk joins.</summary>
    const float UpperEnd = 0.95f;

    /// <summary>Holds the balloons.</summary>
    [Stored] public RectTransform ChatContent;

    /// <summary>The part of them that can be seen.</summary>
    [Stored] public RectTransform ChatSizeRectTransform;

    [Stored] public ScrollView ChatContentScroll;
    [Stored] public RectTransform HeaderTransform;
    [Stored] public ChatMemberList HeaderContent;

    /// <summary>Shown while talks go on by themselves.</summary>
    [Stored] public SceneObject AutoMaskImage;

    [Stored] public SceneObject[] EnablesLogMode = [];
    [Stored] public SceneObject[] DisablesLogMode = [];

    /// <summary>Turns while an older talk is on its way.</summary>
    [Stored] public RectTransform LoadingIcon;

    /// <summary>Seconds for each letter that the player reads when talks go on by themselves.</summary>
    [Stored] public float CharInterval = 0.25f;

    readonly ChatPictures pictures = new();
    readonly AssetHolder<SceneObject> balloonAsset = new();
    readonly List<SmartPhoneChatBalloon> unseen = [];
    IReadOnlyList<MessageLog> logs = [];
    ChatScript script = ChatScript.Empty;
    SmartPhoneChatBalloon? currentBalloon;
    Routine? olderTalk;
    float headerPlace;
    int chatIndex;
    int loadedIndex;

    /// <summary>Seconds that the last line takes to read, and for how long the player has been reading.</summary>
    double interval, readingTime;

    bool isPlaying;

    /// <summary>A history fills the screen, and older talks come as the player scrolls.</summary>
    bool isFilled;

    bool isAuto;
    bool isHelpOpen;

    /// <summary>Runs once when the talk has been played to its end, or skipped.</summary>
    public Action? OnChatCompleteAction { get; set; }

    /// <summary>A history is shown.</summary>
    public bool IsLogMode { get; private set; }

    /// <summary>Begins anew.</summary>
    /// <param name="isLog">Shows all as a history, instead of playing the last.</param>
    public IEnumerator SetTalk(IReadOnlyList<MessageLog> logs, bool isLog)
    {
        StopForce();
        Clear();
        this.logs = logs;
        SetLogType(isLog);
        (ChatContent.Pivot, ChatContent.AnchoredPosition) = (ChatContent.Pivot with { Y = 0 }, ChatContent.AnchoredPosition with { Y = 0 });
        if (!balloonAsset.HasAsset)
            yield return balloonAsset.LoadUITemplate("SmartPhoneChatBalloon");
        if (!balloonAsset.HasAsset)
        {
            SetLogType(true);       // has a way back
            yield break;
        }

        if (isLog)
            yield return FillScreen();
        else
            yield return LoadTalkData(logs[^1].MessageId);
        yield return HeaderTransform.AnchorTo(Axis.Y, headerPlace, HeaderTime).Ease(Ease.InOutQuad);
        if (!isLog)
            Begin();
    }

    /// <summary>Goes on with another talk below what is there.</summary>
    public IEnumerator AddTalk(int id)
    {
        isPlaying = false;
        yield return LoadTalkData(id);
        Begin();
    }

    /// <summary>Leaves the talk. Nothing of it goes on.</summary>
    public void StopForce()
    {
        olderTalk?.Stop();
        olderTalk = null;
        Tween.Kill(HeaderTransform);
        isPlaying = isFilled = false;
    }

    /// <summary>Puts the header where it slides in from.</summary>
    public void HeaderReset() => HeaderTransform.AnchoredPosition = new(0, HeaderAway);

    public void SetLogType(bool isLogMode)
    {
        IsLogMode = isLogMode;
        foreach (var part in EnablesLogMode)
            part.Active = isLogMode;
        foreach (var part in DisablesLogMode)
            part.Active = !isLogMode;
    }

    /// <summary>The handler of taps anywhere.</summary>
    public void OnTap()
    {
        if (isPlaying && !isHelpOpen && !InputLocker.IsLocked && (currentBalloon == null || currentBalloon.IsCompleteSetup))
            Step();
    }

    public void OnTouchAuto() => SetAuto(!isAuto);

    public void OnTouchSkip()
    {
        SetAuto(false);
        UIManager.I.OpenDialog("スキップしますか？", DialogType.YesCancel, Complete);
    }

    /// <param name="position">1 at the upper end.</param>
    public void OnScroll(Vector2 position)
    {
        if (isFilled && position.Y > UpperEnd && loadedIndex > 0 && olderTalk is not { Ended: false })
            olderTalk = Run(AddOlder());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        headerPlace = HeaderTransform.AnchoredPosition.Y;
        LoadingIcon.Object.Active = AutoMaskImage.Active = false;
    }

    protected override void OnFrame()
    {
        if (LoadingIcon.Object.Active)
            LoadingIcon.LocalAngles = new(0, 0, (float)(Clock.Time * SpinnerTurn % 360));
        PinContent();
        if (!isPlaying || !isAuto || isHelpOpen)
            return;
        readingTime += Clock.Delta;
        if (readingTime > interval)
            Step();
    }

    protected override void OnDestroyed()
    {
        pictures.Release();
        balloonAsset.Release();
        base.OnDestroyed();
    }

    void Clear()
    {
        foreach (var balloon in ChatContent.Children.ToArray())
            Destroy(balloon.Object);
        unseen.Clear();
        HeaderContent.Clear();
        pictures.Release();
        (script, currentBalloon, chatIndex) = (ChatScript.Empty, null, 0);
        SetAuto(false);
    }

    void SetAuto(bool isOn)
    {
        (isAuto, readingTime) = (isOn, 0);
        AutoMaskImage.Active = isOn;
    }

    void Begin()
    {
        isPlaying = true;
        Step();
    }

    void Complete()
    {
        if (!isPlaying)
            return;
        isPlaying = false;
        var told = OnChatCompleteAction;
        OnChatCompleteAction = null;
        told?.Invoke();
    }

    /// <param name="id">0 for a quest without a talk.</param>
    IEnumerator LoadTalkData(int id)
    {
        (script, chatIndex) = (ChatScript.Empty, 0);
        if (id < 1)
            yield break;
        LoadingIcon.Object.Active = IsLogMode;
        using var file = new TalkFile();
        yield return file.Load(id);
        script = ChatScript.Read(file.Text).For(LocalPlayer.MainChara() is { } character ? character.DataSet.BaseCharacterId : 0);
        yield return pictures.Load(script);
        LoadingIcon.Object.Active = false;
        if (!script.Events.Any(static line => line.MessageType == MessageType.SettingMember))
            HeaderContent.Show(ChatMembers.Of(script), pictures);
    }

    /// <summary>Goes on to the next balloon. Behind the last one, the talk is over.</summary>
    void Step()
    {
        if (currentBalloon != null)
            currentBalloon!.SetNext(false);
        while (chatIndex < script.Events.Count)
        {
            var line = script.Events[chatIndex++];
            if (line.MessageType == MessageType.OpenHelpDialog)
            {
                isHelpOpen = true;
                HelpDialog.OpenDialog(line.Text, CloseHelp);
                return;
            }

            if (!ShowLine(line, chatIndex))
                continue;
            SoundManager.I.PlayOnce(SoundType.SE, Cues.MessageSent);
            currentBalloon!.SetNext(true);
            (interval, readingTime) = (CharInterval * Markup.Replace(line.Text, "").Length, 0);
            return;
        }

        Complete();
    }

    void CloseHelp()
    {
        isHelpOpen = false;
        if (this != null && isPlaying)
            Step();
    }

    /// <returns>Whether it has a balloon.</returns>
    bool ShowLine(ChatEvent line, int place)
    {
        if (line.MessageType == MessageType.SettingMember)
            HeaderContent.Show(ChatMembers.Read(line.Text), pictures);
        if (line.MessageType is MessageType.SettingMember or MessageType.Title)
            return false;
        var balloon = currentBalloon = Instantiate(balloonAsset.Asset!, ChatContent).Get<SmartPhoneChatBalloon>()!;
        var face = pictures.FaceOf(line.BaseCharaId);
        if (line.MessageType is MessageType.Stamp or MessageType.EnemyStamp or MessageType.ItemStamp)
            balloon.Setup(line, face, pictures.StampOf(line), IsLogMode);
        else
            balloon.Setup(line, face, IsLogMode);
        if (!IsLogMode)
            return true;
        balloon.SetNext(false);
        balloon.Transform.SiblingIndex = place;
        unseen.Add(balloon);
        return true;
    }

    /// <summary>The latest talk, and older ones until the screen is full.</summary>
    IEnumerator FillScreen()
    {
        loadedIndex = logs.Count;
        do
            yield return AddOlder();
        while (loadedIndex > 0 && ChatContent.Size.Y < UIManager.I.ScreenHeight);
        isFilled = true;
    }

    /// <summary>Puts the next older talk above the others, a line in each frame. Quests without a talk are passed by.</summary>
    IEnumerator AddOlder()
    {
        while (loadedIndex > 0 && logs[--loadedIndex].MessageId < 1)
        {
        }

        if (logs[loadedIndex].MessageId < 1)
            yield break;
        yield return LoadTalkData(logs[loadedIndex].MessageId);
        var place = 0;
        foreach (var line in script.Events)
        {
            if (line.MessageType == MessageType.OpenHelpDialog)
                HelpDialog.OpenDialog(line.Text);
            else if (ShowLine(line, place))
                place++;
            yield return null;
        }

        unseen.ForEach(static balloon => balloon.ApperMessage());
        unseen.Clear();
        ChatContentScroll.StopMoving();
    }

    /// <summary>A new talk hangs from the top until it fills the view. From then on, and in a history, the lower end counts.</summary>
    void PinContent()
    {
        var pivot = !IsLogMode && ChatContent.Size.Y < ChatSizeRectTransform.Size.Y ? 1 : 0;
        if (ChatContent.Pivot.Y == pivot)
            return;
        ChatContent.Pivot = ChatContent.Pivot with { Y = pivot };
        ChatContent.AnchoredPosition = ChatContent.AnchoredPosition with { Y = 0 };
    }

    [GeneratedRegex("<.*?>", RegexOptions.Singleline)]
    private static partial Regex Markup { get; }
}
