/*
 * Presents a titled notice whose lines appear one after another to the sound of a pencil. Setup
 * builds the whole writing sequence but leaves it paused, and OnCompleteOpenTween starts it once
 * the panel has grown. Input stays locked from the start of opening until EndWriting, which also
 * brings in the close button. Closing takes a lock of its own until its animation is over.
 */
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A notice that writes itself line by line. Its button comes with the last one.</summary>
[Template("PanelBulletinBoard")]
public sealed class PanelBulletinBoard : PanelBase
{
    const float StepTime = 0.2f;
    const float Small = 0.01f;

    /// <summary>Seconds from one scratch of the pencil to the next.</summary>
    const double ScratchTime = 0.1;

    static readonly Color Shade = Color.Black.Faded(0.5f);

    [Stored] public RectTransform PanelTransform;
    [Stored] public Label TitleText;
    [Stored] public Image Bg;
    [Stored] public BulletinLine[] Bullets = [];

    /// <summary>By <see cref="IconType"/>.</summary>
    [Stored] public Sprite?[] IconSprites = [];

    [Stored] public RectTransform CloseButtonTransform;

    ISoundSource? pencil;
    double nextScratch;
    TweenSequence? writing;
    /// <summary>
    /// The one lock held at a time, first for opening and writing, later for closing.
    /// </summary>
    LockingContext? busy;

    /// <summary>By number in records.</summary>
    public enum IconType
    {
        None = 0,
        Sword = 1,
        Glove = 2,
        LargeSword = 3,
        Spear = 4,
        Bow = 5,
        Rod = 6,
        Fire = 7,
        Water = 8,
        Wood = 9,
        Light = 10,
        Dark = 11,
    }

    /// <summary>Lines beyond those of the template are left out, and icons may be fewer.</summary>
    public void Setup(string title, IReadOnlyList<IconType> iconTypes, IReadOnlyList<string> descs)
    {
        TitleText.Text = title;
        // Hidden by its size until EndWriting lets it grow.
        CloseButtonTransform.LocalScale = System.Numerics.Vector3.Zero;
        pencil = SoundManager.I.Load(SoundType.SE, Cues.HerPencil);
        writing = new TweenSequence();
        for (var i = 0; i < Bullets.Length; i++)
        {
            if (i >= descs.Count)
            {
                // Switched off, so that the template's own content doesn't show in unused lines.
                Bullets[i].Object.Active = false;
                continue;
            }

            // A line whose icon is missing from the list is shown with its text alone.
            Bullets[i].Setup(i < iconTypes.Count ? GetIcon(iconTypes[i]) : null, descs[i]);
            writing.Append(Bullets[i].Write());
        }

        // Paused, or the letters would run while the panel is still opening.
        writing.On(this).OnComplete(EndWriting).Pause();
    }

    public void OnTouchClose() => Close();

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        busy = InputLocker.Hold(this);
        Bg.Colour = Color.Clear;
        PanelTransform.LocalScale = new System.Numerics.Vector3(Small);
    }

    protected override Tween CreateOpenTween() =>
        new TweenSequence().Append(Bg.ColourTo(Shade, StepTime)).Append(PanelTransform.ScaleTo(1, StepTime)).On(this);

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        // Without a live sequence nothing would call EndWriting, so it is called directly;
        // otherwise the lock would stay and the button would never come.
        if (writing is { Alive: true })
            writing.Play();
        else
            EndWriting();
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        // OnFrame can close the panel in the middle of writing, so the sequence is stopped here.
        // The old lock is released before the field takes the new one, or it could no longer be
        // reached.
        writing?.Kill();
        busy?.Dispose();
        busy = InputLocker.Hold(this);
    }

    protected override Tween CreateCloseTween() =>
        new TweenSequence().Append(Bg.ColourTo(Color.Clear, StepTime)).Append(PanelTransform.ScaleTo(Small, StepTime)).On(this);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        busy?.Dispose();
    }

    protected override void OnFrame()
    {
        if (InputManager.I.IsLocked)        // something greater has begun
            Close();
        else if (writing is { Waiting: true, Playing: true } && Clock.Time >= nextScratch)
        {
            // After a scratch at 5.0 seconds the next may come at 5.1. The sound is stopped before
            // it is played again, so scratches don't overlap.
            nextScratch = Clock.Time + ScratchTime;
            pencil?.Stop();
            pencil.SafePlay();
        }
    }

    protected override void OnDestroyed()
    {
        pencil.SafeRelease();
        base.OnDestroyed();
    }

    /// <summary>
    /// A type beyond the end of the array gives no icon instead of an exception: with 11 sprites,
    /// Dark (11) yields null.
    /// </summary>
    Sprite? GetIcon(IconType type) => (int)type < IconSprites.Length ? IconSprites[(int)type] : null;

    void EndWriting()
    {
        // The last scratch may still be sounding when the final letter is written.
        pencil?.Stop();
        CloseButtonTransform.ScaleTo(1, StepTime);
        busy?.Dispose();
    }
}
