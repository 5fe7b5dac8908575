/*
 * Shows a picked-up item as a tilted photo that pops in, counts its number up, waits to be read
 * and fades out on request. Setup fills it and starts two separate tweens: show moves the photo
 * and drives State, count drives the number. State goes from DispStart through Display to
 * DisplayIdle and stays there until Remove or Hide. Hide gives the picture back, after which Setup
 * can be called again.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;
using Random = Engine.Random;

namespace Yarv;

/// <summary>A photo of what the player has picked up, with its name and a number that counts up to how many there were.</summary>
public sealed class ItemPhoto : BehaviourBase
{
    const double AppearTime = 0.25;
    const double ReadTime = 2;
    const float NumberSize = 18;

    /// <summary>Of the number that an event has raised.</summary>
    const float RaisedSize = 36;

    static readonly Color Raised = new(1, 0.5f, 0);

    [Stored] public Label NameLabel;
    [Stored] public Image ItemImage;
    [Stored] public Label ItemNum;

    /// <summary>The stamp on a find.</summary>
    [Stored] public Image GetImage;

    [Stored] public SceneObject NormalRecipeBg;
    [Stored] public SceneObject BlueRecipeBg;
    [Stored] public AlphaGroup MyCanvasGroup;

    readonly ItemThumbnail thumbnail = new();
    Tween? show;
    Tween? count;

    public enum StateType
    {
        Idle = 0,
        DispStart = 1,
        Display = 2,

        /// <summary>It has been read and stays until the place is needed.</summary>
        DisplayIdle = 3,

        Remove = 4,
    }

    public StateType State { get; private set; }

    /// <param name="itemId">Of the icon, or of the recipe.</param>
    /// <param name="eventNum">What an event has added.</param>
    /// <param name="duration">Seconds in which each number counts up.</param>
    public void Setup(
        ItemThumbnailPool thumbnailPool, int itemId, ItemCategory category, string nameText, int num, int eventNum, bool showGet, double duration)
    {
        // Disabled before the load, because the callback enables it; an earlier item's picture
        // stays out of sight until then.
        ItemImage.Enabled = false;
        thumbnail.Load(thumbnailPool, itemId, category, sprite => (ItemImage.Sprite, ItemImage.Enabled) = (sprite, true));
        (NormalRecipeBg.Active, BlueRecipeBg.Active) = RecipeBoard.Of(itemId, category);
        NameLabel.Text = nameText;
        SetVisibleGetImage(showGet);
        Object.Active = true;
        Transform.SiblingIndex = int.MaxValue;
        Count(num, eventNum, duration);
        Appear();
    }

    public void SetVisibleGetImage(bool isVisible) => GetImage.Object.Active = isVisible;

    public void Remove()
    {
        State = StateType.Remove;
        // Otherwise the appearing sequence would go on and set State back to Display or
        // DisplayIdle during the fade.
        show?.Kill();
        show = MyCanvasGroup.FadeTo(0, 0.3).Ease(Ease.InBack).OnComplete(Hide);
    }

    public void Hide()
    {
        State = StateType.Idle;
        show?.Kill();
        count?.Kill();
        // Taken off the image first, since Release destroys the sprite.
        ItemImage.Sprite = null;
        thumbnail.Release();
        Object.Active = false;
    }

    /// <summary>
    /// Release also outdates a load that is still running, so a picture that arrives later is given
    /// back unused.
    /// </summary>
    protected override void OnDestroyed() => thumbnail.Release();

    void Appear()
    {
        State = StateType.DispStart;
        MyCanvasGroup.Alpha = 0;
        Transform.LocalScale = new Vector3(1.5f);
        GetImage.Transform.LocalScale = Vector3.Zero;
        var tilt = Random.Float(-15, 15);
        // Starts 30 degrees to one side of the final tilt and swings into it: a tilt of 10 starts
        // at 40 or -20.
        Transform.LocalAngles = new Vector3(0, 0, tilt + (Random.Int(0, 2) == 0 ? 30 : -30));
        show?.Kill();
        // Photo and stamp take 0.25 seconds each, so Display comes after 0.5 seconds and
        // DisplayIdle after 2.5.
        show = new TweenSequence()
            .Append(Transform.ScaleTo(1, AppearTime).Ease(Ease.InQuad))
            .Join(MyCanvasGroup.FadeTo(1, AppearTime))
            .Join(Transform.LocalTurnTo(new Vector3(0, 0, tilt), AppearTime).Ease(Ease.InQuad))
            .Append(GetImage.Transform.ScaleTo(1, AppearTime).Ease(Ease.OutBack))
            .Callback(() => State = StateType.Display)
            .Interval(ReadTime)
            .On(this)
            .OnComplete(() =>
            {
                State = StateType.DisplayIdle;
                ShowPlainNumber();
            });
    }

    void ShowPlainNumber() => (ItemNum.Colour, ItemNum.Size) = (Color.White, NumberSize);

    /// <summary>A single piece has no number.</summary>
    void Count(int num, int eventNum, double duration)
    {
        // A killed count can leave the number orange, large or scaled, so all of that is reset
        // below.
        count?.Kill();
        ItemNum.Text = "";
        ShowPlainNumber();
        ItemNum.Transform.LocalScale = Vector3.One;
        if (num + eventNum < 2)
            return;
        // With num 3 and eventNum 2 it counts from 0 to 3, waits half a second, counts on to 5
        // while growing and turning orange, then pulses once.
        var steps = new TweenSequence().Append(CountTo(0, num, duration));
        if (eventNum > 0)
            steps.Interval(0.5)
                .Append(CountTo(num, num + eventNum, duration))
                .Join(ItemNum.ColourTo(Raised, duration))
                .Join(Tween.To(ItemNum, static text => text.Size, static (text, size) => text.Size = size, RaisedSize, duration));
        count = steps.Append(ItemNum.Transform.ScaleTo(1.2f, 0.2).Loops(2, Loop.BackAndForth)).On(this);
    }

    /// <summary>
    /// Rounding up gives each number an equal share of the time: from 0 to 3, the value 0.1 already
    /// shows 1, and 3 fills the last third.
    /// </summary>
    Tween<float> CountTo(int from, int to, double duration) =>
        Tween.To(this, _ => from, static (photo, value) => photo.ShowNumber((int)MathF.Ceiling(value)), (float)to, duration).Ease(Ease.Linear);

    void ShowNumber(int number)
    {
        var text = number.ToString();
        if (ItemNum.Text != text)
            ItemNum.Text = text;
    }
}
