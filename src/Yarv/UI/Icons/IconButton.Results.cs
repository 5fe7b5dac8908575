/*
 * Animates an icon when a quest's rewards are shown. It needs a finished set-up first, then
 * StandbyResultAnimation, then PlayResultAnimation, because the standby reads the shown number and
 * itemDataId, and the play step undoes the shrinking and uses the sound loaded there. Both choose
 * by the kind of the id. Boxes go on through OpenBox and ShowContent, which swap in the picture
 * that SetUpBoxIcon requested.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// How a quest's rewards appear: money is counted up, boxes open, recipes unfold, all else pops up.
public sealed partial class IconButton
{
    const string CoinSEName = "se_00000016";
    const string RewardSEName = "se_00000063";
    const string AppearSEName = "se_10000006";
    const string OpenJingle = "JIN024";
    const int OpenEffect = 664;
    const int AboveIcons = 1000;

    /// <summary>Springs out to almost three times its size and comes to rest at the right one.</summary>
    static readonly Curve Swing = Clip.Smooth([.. Enumerable.Range(0, 61).Select(i => (i / 60f, SwingAt(i / 60f)))]);

    /// <summary>
    /// Held by the icon from the standby on; LoadSound releases it before taking the next. Null
    /// while there is no SoundManager.
    /// </summary>
    ISoundSource? soundSource;
    /// <summary>
    /// The sum that CountUp ends at, saved by the standby before the text is set to 0.
    /// </summary>
    int amount;

    /// <summary>Makes the effect of an id at a place and hands it over once it is there. Unset, boxes open without it.</summary>
    public static Action<int, Vector3, Action<SceneObject>>? CreateEffect { get; set; }

    /// <summary>Hides the icon after its set-up and loads its sound.</summary>
    public void StandbyResultAnimation()
    {
        if (this == null || itemDataId < 1)
            return;
        // Shrinks the icon instead of switching it off; the play step scales it up again.
        Transform.LocalScale = Vector3.Zero;
        Show(RecipeAppearParticle, false);
        Show(CoinParticle != null ? CoinParticle.Object : null, false);
        if (ItemRules.GetItemSubCategory(itemDataId) == ItemSubCategory.Money)
        {
            // Read back from the text, so the set-up must have written it. An empty or unreadable
            // text counts as 0.
            amount = IconNum != null && int.TryParse(IconNum.Text, out var shown) ? shown : 0;
            SetNum(0);
            LoadSound(CoinSEName);
            return;
        }

        if (ItemRules.GetItemCategory(itemDataId) == ItemCategory.Recipe)
            foreach (var part in RecipeParts())
                (part.LocalAngles, part.LocalScale) = (new Vector3(0, 0, -Askew), Vector3.Zero);
        LoadSound(RewardSEName);
    }

    /// <summary>Shows the icon again, with all that belongs to its kind.</summary>
    public void PlayResultAnimation(Action? onComplete)
    {
        // Money and recipes call back when the whole sequence has ended; the other two kinds
        // return early because they call back at other times.
        var reveal = new TweenSequence().On(this);
        if (ItemRules.GetItemSubCategory(itemDataId) == ItemSubCategory.Money)
            CountUp(reveal);
        else if (ItemRules.GetItemCategory(itemDataId) == ItemCategory.Recipe)
            Unfold(reveal);
        else if (rewardBoxResult is not null && ItemRules.GetItemSubCategory(itemDataId) == ItemSubCategory.BoxCore)
        {
            PopUp(reveal);
            // Passes onComplete on, so a box reports only after its content has been faded in.
            reveal.Interval(0.5).Callback(() => OpenBox(onComplete));
            return;
        }
        else
        {
            PopUp(reveal);
            // Comes 0.1 s after the start, while the pop-up of 0.2 s is still running.
            reveal.Insert(0.1, () => onComplete?.Invoke());
            return;
        }

        reveal.OnComplete(onComplete);
    }

    void PopUp(TweenSequence reveal)
    {
        Show(RecipeAppearParticle, true);
        reveal.Append(Transform.ScaleTo(1, 0.2).OnStart(PlayAppearSE));
        soundSource.SafePlay();
    }

    void CountUp(TweenSequence reveal)
    {
        Transform.LocalScale = Vector3.One;
        Show(CoinParticle != null ? CoinParticle.Object : null, true);
        // Sixteen pulses of 0.05 s make 0.8 s, the length of the count below, so change both
        // together.
        if (IconTextureImage != null)
            reveal.Append(IconTextureImage.Transform.ScaleTo(ItemSize, 0.05).Ease(Ease.Linear).Loops(16).OnLoop(soundSource.SafePlay));
        var counted = 0;
        reveal.Join(Tween.To(() => counted, value => SetNum(counted = value), amount, 0.8));
        reveal.Callback(() =>
        {
            if (CoinParticle != null)
                CoinParticle.Stop();
        });
    }

    void Unfold(TweenSequence reveal)
    {
        Show(RecipeAppearParticle, true);
        reveal.Append(Transform.ScaleTo(1, 0.1).OnStart(soundSource.SafePlay));
        var parts = RecipeParts();
        foreach (var part in parts)
        {
            // The picture rests at a smaller scale than the sheet and the sign.
            var size = IconTextureImage != null && part == IconTextureImage.Transform ? RecipeSize : 1;
            // Growing runs from 0.1 to 0.9 s, and the turn starts right then and ends at 1.7 s.
            reveal.Insert(0.1, part.ScaleTo(size, 0.8).Ease(Swing));
            reveal.Insert(0.9, part.LocalTurnTo(new Vector3(0, 0, Askew), 0.8));
        }

        reveal.Interval(0.4);
    }

    void OpenBox(Action? onComplete)
    {
        // With an effect the content waits until the effect is handed over; without one it follows
        // at once.
        if (CreateEffect is { } create)
            create(OpenEffect, Transform.Position, effect =>
            {
                PlaceEffect(effect);
                ShowContent(onComplete);
            });
        else
            ShowContent(onComplete);
    }

    static void PlayAppearSE()
    {
        if (PreloadSoundHolder.IsValid)
            PreloadSoundHolder.I.Play(AppearSEName);
    }

    static float SwingAt(float time)
    {
        const float strength = 3;
        const float period = 0.3f;
        // The shift makes the curve start at 0: the sine is then -1/3, and 1 + 3 * -1/3 = 0. From
        // time 1 on the value is exactly 1.
        var phase = time * MathF.Tau / period - MathF.Asin(1 / strength);
        return time < 1 ? 1 + strength * MathF.Pow(2, -10 * time) * MathF.Sin(phase) : 1;
    }

    static void PlaceEffect(SceneObject effect)
    {
        var jingle = SoundManager.IsValid ? SoundManager.I.Load(SoundType.Jingle, OpenJingle) : null;
        jingle.SafePlay();
        jingle.SafeRelease();
        effect.Transform.LocalScale = new Vector3(0.05f);
        List<Renderer> renderers = [];
        // Moves the effect's renderers to the UI layer and above the icons, which would otherwise
        // be able to cover it.
        effect.GetAll(Scope.Children, renderers);
        foreach (var renderer in renderers)
        {
            (renderer.SortingLayerId, renderer.Order) = (SortingLayer.Id("UI"), AboveIcons);
            renderer.Object.Layer = Layers.Id("UI");
        }
    }

    void ShowContent(Action? onComplete)
    {
        // The icon may have ended while the effect was loading; the caller is still told.
        if (this == null || IconTextureImage == null)
        {
            onComplete?.Invoke();
            return;
        }

        new TweenSequence().On(this)
            .Interval(0.5)
            .Append(IconTextureImage.FadeTo(0, 0.1))
            .Callback(ExchangePicture)
            .Append(IconTextureImage.FadeTo(1, 0.1))
            .OnComplete(onComplete);
    }

    void ExchangePicture()
    {
        SetTexture(boxContentAssetHolder.Asset, ItemSize);
        // GetCoreName leaves the old name if the content is itself a box.
        if (rewardBoxResult is { } result && Masters.MasterCores.Get(result.CoreId) is { } core)
            GetCoreName(core, result.Rarity);
    }

    /// <summary>What unfolds: the sheet, the picture on it and the sign of its element.</summary>
    List<Transform> RecipeParts()
    {
        // Shared by the standby and Unfold, so both handle the same parts; those the icon lacks
        // are left out.
        List<Transform> parts = [];
        foreach (Graphic? part in (Graphic?[])[ItemFrame, IconTextureImage, ElementIconImage])
            if (part != null)
                parts.Add(part.Transform);
        return parts;
    }

    void LoadSound(string name)
    {
        soundSource.SafeRelease();
        soundSource = SoundManager.IsValid ? SoundManager.I.Load(SoundType.SE, name) : null;
    }
}
