/*
 * Draws one day of a login card and plays the stamp that lands on it. Setup fills in the number,
 * frame and icon, and may go on over several frames while assets load; SetCompleted marks the day
 * as past or not without any animation. PlayCompleteStamp moves an image owned by the card, then
 * swaps it for the day's own mark. Frames that had to be loaded are held until the day is
 * destroyed.
 */
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A day on the card: what it gives, and the stamp once the player has come.</summary>
public sealed class LoginBonusDayItem : BehaviourBase
{
    /// <summary>
    /// The scale at which the stamp appears; it shrinks to 1 while it moves to the day.
    /// </summary>
    const float FlyingSize = 4;

    [Stored] public Image BaseBg;
    [Stored] public Image DayNumBg;
    [Stored] public Label DayNum;
    [Stored] public RectTransform ItemIconRoot;

    /// <summary>Sparkles when the stamp lands.</summary>
    [Stored] public SceneObject Particle;

    [Stored] public Image CompleteStump;

    /// <summary>Lies over days that are past.</summary>
    [Stored] public SceneObject BgShadow;

    /// <summary>By the number of the day's frame. Those of others are loaded.</summary>
    [Stored] public Sprite[] BaseBgSprites = [];

    [Stored] public Sprite[] DayNumBgSprites = [];

    readonly AssetHolder<Sprite> baseBgAsset = new();
    readonly AssetHolder<Sprite> dayNumBgAsset = new();

    /// <summary>Ends when the icon is there, or can't be had.</summary>
    public IEnumerator Setup(MasterLoginBonusPresent present)
    {
        DayNum.Text = $"{present.Times}日目";
        Particle.Active = false;
        var frame = present.FrameId;
        // With 3 sprites, frames 0 to 2 are built in. Frame 3 or -1 shows sprite 0 until its own
        // is loaded, so both arrays need at least one sprite, and as many labels as grounds.
        var isBuiltIn = frame >= 0 && frame < BaseBgSprites.Length;
        (BaseBg.Sprite, DayNumBg.Sprite) = isBuiltIn ? (BaseBgSprites[frame], DayNumBgSprites[frame]) : (BaseBgSprites[0], DayNumBgSprites[0]);
        if (!isBuiltIn)
        {
            yield return Load(baseBgAsset, BaseBg, AssetPath.LoginBonus.DayGround, frame);
            yield return Load(dayNumBgAsset, DayNumBg, AssetPath.LoginBonus.DayLabel, frame);
        }

        // A present with nothing to display leaves the day without an icon.
        if (present.GetDisplayItem() is { } item)
            yield return IconButton.CreateIcon(ItemIconRoot, icon => icon.SetUpIcon(item, IconButtonMode.LoginBonusReward));
    }

    public void SetCompleted(bool isCompleted) => CompleteStump.Object.Active = BgShadow.Active = isCompleted;

    /// <summary>The stamp flies from whoever holds it to this day.</summary>
    public TweenSequence PlayCompleteStamp(RectTransform holder, Image flying)
    {
        // The mark's position is read while the sequence is being built, not when the stamp flies,
        // so the day must already be in its final place.
        var (stamp, mark) = (flying.Transform, CompleteStump.Transform);
        return new TweenSequence()
            .Callback(() =>
            {
                // Placed when the sequence reaches this step, as the holder may have moved since
                // it was built. It starts transparent and fades in before it flies.
                flying.Object.Active = true;
                (stamp.Position, stamp.LocalScale) = (holder.Position, new Vector3(FlyingSize));
                flying.Colour = Color.White.Faded(0);
            })
            .Append(flying.FadeTo(1, 0.5))
            .Append(stamp.ScaleTo(1, 0.2).Ease(Ease.OutBack))
            .Join(stamp.MoveTo(mark.Position, 0.2))
            .Callback(() =>
            {
                // The flying image gives way to the day's own mark in one step, which then swells
                // to 1.1 and back. The shadow stays off, unlike in SetCompleted.
                flying.Object.Active = false;
                CompleteStump.Object.Active = Particle.Active = true;
                SoundManager.I.PlayOnce(SoundType.SE, Cues.Reward);
            })
            .Append(mark.ScaleTo(1.1f, 0.05).Ease(Ease.OutQuad).Loops(2, Loop.BackAndForth));
    }

    protected override void OnDestroyed()
    {
        // Both are released even if the frame was built in and nothing was loaded.
        baseBgAsset.Release();
        dayNumBgAsset.Release();
        base.OnDestroyed();
    }

    static AssetBundleLoading Load(AssetHolder<Sprite> holder, Image image, AssetKind kind, int frame) =>
        holder.Load(kind.Of(frame), sprite => image.Sprite = sprite);
}
