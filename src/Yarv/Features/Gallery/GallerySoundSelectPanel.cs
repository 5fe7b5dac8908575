using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Plays the game's music over whatever else asks for some. A list of all pieces slides up behind it.</summary>
public sealed class GallerySoundSelectPanel : Component
{
    const int BgmPriority = 100;
    const float FadeOutTime = 1;
    const float FadeInTime = 0.5f;
    const double SlideTime = 0.25;

    /// <summary>As loud as music is while the player looks at the phone.</summary>
    const float VolumeUnderPhone = 0.3f;

    /// <summary>Takes taps beside the list.</summary>
    [Stored] public YarvButton BgButton;

    [Stored] public Image BgImage;

    /// <summary>On the button of the list; upside down while that is up.</summary>
    [Stored] public RectTransform Arrow;

    /// <summary>The list. It is up at 0.</summary>
    [Stored] public RectTransform PanelRoot;

    /// <summary>Template of a piece.</summary>
    [Stored] public GallerySoundSelectButton SoundSelectButton;

    [Stored] public Label Number;
    [Stored] public Label CurrentPlayingBgmTitle;
    [Stored] public Image PlayIcon;
    [Stored] public Image StopIcon;
    [Stored] public GallerySoundIndicator Indicator;

    GallerySoundSelectButton? currentPlayButton;
    float defaultPanelAnchorPosY;

    public bool IsPopuped { get; private set; }

    bool IsPlaying => StopIcon.Object.Active;

    /// <summary>Each piece can be heard, and the first one is chosen.</summary>
    public void Setup(IReadOnlyList<MasterGallery> music)
    {
        foreach (var piece in music)
        {
            var button = Instantiate(SoundSelectButton, SoundSelectButton.Transform.Parent);
            button.Setup(piece, OnClickSelect);
            button.Object.Active = true;
            if (currentPlayButton == null)
                Choose(button);
        }
    }

    public void OnClickPopup() => Slide(!IsPopuped);

    public void OnClickClose() => Slide(isUp: false);

    public void OnClickBgmPlay()
    {
        if (IsPlaying)
            StopBGM();
        else
            PlayCurrentSelectBgm();
    }

    public void StopBGM()
    {
        if (!IsPlaying)
            return;
        SoundManager.I.StopBGM(FadeOutTime, FadeInTime, BgmPriority);
        SoundManager.I.BGMFade(VolumeUnderPhone, FadeInTime);
        ShowPlaying(false);
    }

    protected override void OnCreated()
    {
        SoundSelectButton.Object.Active = BgButton.Object.Active = StopIcon.Object.Active = false;
        BgImage.Colour = Color.Black.Faded(0);
        defaultPanelAnchorPosY = PanelRoot.AnchoredPosition.Y;
    }

    void OnClickSelect(GallerySoundSelectButton button)
    {
        Choose(button);
        PlayCurrentSelectBgm();
    }

    void Choose(GallerySoundSelectButton button)
    {
        if (currentPlayButton != null)
            currentPlayButton.SoundIndicator.IsPlaying = false;
        currentPlayButton = button;
        (Number.Text, CurrentPlayingBgmTitle.Text) = (button.Number.Text, button.Caption.Text);
    }

    void PlayCurrentSelectBgm()
    {
        if (currentPlayButton == null)
            return;
        SoundManager.I.RequestBGM(currentPlayButton.MasterGallery.FileName, FadeOutTime, FadeInTime, BgmPriority);
        SoundManager.I.BGMFade(1, FadeOutTime);
        Indicator.Swell(FadeOutTime, FadeInTime);
        ShowPlaying(true);
    }

    void ShowPlaying(bool isPlaying)
    {
        (StopIcon.Object.Active, PlayIcon.Object.Active) = (isPlaying, !isPlaying);
        Indicator.IsPlaying = isPlaying;
        if (currentPlayButton != null)
            currentPlayButton.SoundIndicator.IsPlaying = isPlaying;
    }

    /// <summary>The screen takes no input until the list stands.</summary>
    void Slide(bool isUp)
    {
        var input = Get<PanelBase>(Scope.Parents)!.InputLocker.Hold(this);
        IsPopuped = BgButton.Object.Active = isUp;
        PanelRoot.AnchorTo(Axis.Y, isUp ? 0 : defaultPanelAnchorPosY, SlideTime).Ease(isUp ? Ease.OutQuad : Ease.InQuad).OnComplete(input.Dispose);
        BgImage.FadeTo(isUp ? 0.5f : 0, SlideTime);
        Arrow.LocalTurnTo(new Vector3(0, 0, isUp ? 180 : 0), SlideTime);
    }
}
