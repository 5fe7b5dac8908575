/*
 * Hides a reward icon and brings it back with motion, sound and particles chosen by the item's
 * category. StandBy shrinks the icon to nothing, loads the sound and, for money, takes the number
 * off the label; Play then builds the tween sequence for that kind, so StandBy has to come first.
 * For a box, Keep must have stored the result before Play, or the box is treated like an ordinary
 * item. After a box has popped up, a second sequence swaps its picture for the one that Keep
 * loaded. The sound and that picture are released when the component is destroyed.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>How an icon shows a quest's reward: money is counted up, boxes open, recipes unfold, all else pops up.</summary>
public sealed class RewardReveal : Component
{
    const string OpenJingle = "JIN024";
    const int AboveIcons = 1000;

    /// <summary>Springs out to almost three times its size and comes to rest at the right one.</summary>
    static readonly Curve Swing = Clip.Smooth([.. Enumerable.Range(0, 61).Select(i => (i / 60f, SwingAt(i / 60f)))]);

    readonly AssetHolder<Texture> boxContent = new();
    RewardBoxResult? box;
    ISoundSource? sound;
    /// <summary>
    /// The end value for CountUp, read from the label in StandBy.
    /// </summary>
    int amount;

    IconButton Icon => field != null ? field : field = Get<IconButton>()!;

    ItemSubCategory Kind => ItemRules.GetItemSubCategory(Icon.ItemDataId);

    bool IsRecipe => ItemRules.GetItemCategory(Icon.ItemDataId) == ItemCategory.Recipe;

    /// <summary>What was in the box that the icon shows. Its picture is loaded for the opening.</summary>
    public void Keep(RewardBoxResult result)
    {
        // Stored before the core is looked up, so Play still opens the box when the tables don't
        // know the core.
        box = result;
        if (!MasterDataManager.I.MasterCores.TryGetValue(result.CoreId, out var core))
            return;
        var (thumbnail, id) = (AssetPath.ItemIcon.Thumbnail, IconButton.GetCoreIconId(core, result.Rarity));
        boxContent.Load(thumbnail.TextureOf(id));
    }

    /// <summary>Hides the icon and loads its sound.</summary>
    public void StandBy()
    {
        Transform.LocalScale = Vector3.Zero;
        Show(Icon.RecipeAppearParticle, false);
        Show(Icon.CoinParticle != null ? Icon.CoinParticle.Object : null, false);
        if (Kind == ItemSubCategory.Money)
        {
            // Has to be read before SetNum(0) replaces the number. A missing label or text that
            // isn't an integer counts as 0.
            amount = Icon.IconNum != null && int.TryParse(Icon.IconNum.Text, out var shown) ? shown : 0;
            Icon.SetNum(0);
            LoadSound(Cues.CoinHops);
            return;
        }

        // The parts start at no size and tilted one way; Unfold makes them grow and then turns
        // them to the opposite tilt.
        if (IsRecipe)
            foreach (var part in RecipeParts())
                (part.LocalAngles, part.LocalScale) = (new Vector3(0, 0, -IconButton.Askew), Vector3.Zero);
        LoadSound(Cues.Reward);
    }

    /// <summary>Shows the icon again, with all that belongs to its kind.</summary>
    public void Play(Action? onComplete)
    {
        var reveal = new TweenSequence().On(this);
        // The kinds are tested in the same order as in StandBy, so the motion fits what was
        // prepared there. For a box, onComplete waits until OpenBox is through; for other items
        // that pop up it comes after 0.1 s, while the icon is still growing.
        if (Kind == ItemSubCategory.Money)
            CountUp(reveal).OnComplete(onComplete);
        else if (IsRecipe)
            Unfold(reveal).OnComplete(onComplete);
        else if (box is not null && Kind == ItemSubCategory.BoxCore)
            PopUp(reveal).Interval(0.5).Callback(() => OpenBox(onComplete));
        else
            PopUp(reveal).Insert(0.1, () => onComplete?.Invoke());
    }

    protected override void OnDestroyed()
    {
        sound.SafeRelease();
        boxContent.Release();
    }

    static void Show(SceneObject? part, bool isShown)
    {
        if (part != null)
            part.Active = isShown;
    }

    static void PlayAppearSE()
    {
        if (PreloadSoundHolder.IsValid)
            PreloadSoundHolder.I.Play(Cues.CoinCaught);
    }

    /// <summary>
    /// A damped sine around 1. The arcsine shifts the phase so that time 0 gives 1 + 3 * (-1/3) =
    /// 0; time 0.1 gives about 2.47, and from time 1 on it is exactly 1.
    /// </summary>
    static float SwingAt(float time)
    {
        const float strength = 3;
        const float period = 0.3f;
        var phase = time * MathF.Tau / period - MathF.Asin(1 / strength);
        return time < 1 ? 1 + strength * MathF.Pow(2, -10 * time) * MathF.Sin(phase) : 1;
    }

    static void PlaceEffect(EffectController effect)
    {
        var jingle = SoundManager.IsValid ? SoundManager.I.Load(SoundType.Jingle, OpenJingle) : null;
        jingle.SafePlay();
        jingle.SafeRelease();
        effect.Transform.LocalScale = new Vector3(0.05f);
        List<Renderer> renderers = [];
        // Every renderer found goes to the UI sorting layer and its object to the UI layer, with
        // an order that puts the effect over the icons.
        effect.GetAll(Scope.Children, renderers);
        foreach (var renderer in renderers)
        {
            (renderer.SortingLayerId, renderer.Order) = (SortingLayer.Id("UI"), AboveIcons);
            renderer.Object.Layer = Layers.Id("UI");
        }
    }

    TweenSequence PopUp(TweenSequence reveal)
    {
        Show(Icon.RecipeAppearParticle, true);
        sound.SafePlay();
        return reveal.Append(Transform.ScaleTo(1, 0.2).OnStart(PlayAppearSE));
    }

    TweenSequence CountUp(TweenSequence reveal)
    {
        Transform.LocalScale = Vector3.One;
        Show(Icon.CoinParticle != null ? Icon.CoinParticle.Object : null, true);
        // Sixteen loops of 0.05 s last 0.8 s, just as long as the count joined to them, and the
        // sound is played again with each loop.
        if (Icon.IconTextureImage != null)
            reveal.Append(Icon.IconTextureImage.Transform.ScaleTo(IconButton.ItemSize, 0.05).Ease(Ease.Linear).Loops(16).OnLoop(sound.SafePlay));
        // Shared by the tween's getter and setter, so it holds the number reached so far.
        var counted = 0;
        reveal.Join(Tween.To(() => counted, value => Icon.SetNum(counted = value), amount, 0.8));
        return reveal.Callback(() =>
        {
            if (Icon.CoinParticle != null)
                Icon.CoinParticle.Stop();
        });
    }

    TweenSequence Unfold(TweenSequence reveal)
    {
        Show(Icon.RecipeAppearParticle, true);
        reveal.Append(Transform.ScaleTo(1, 0.1).OnStart(sound.SafePlay));
        foreach (var part in RecipeParts())
        {
            // The picture comes to rest at its own recipe size, the other parts at 1.
            var size = Icon.IconTextureImage != null && part == Icon.IconTextureImage.Transform ? ItemSetUps.RecipeSize : 1;
            // The parts start when the icon itself has grown, at 0.1 s, and have their size at 0.9
            // s. Then they turn until 1.7 s, and the closing pause ends the sequence at 2.1 s.
            reveal.Insert(0.1, part.ScaleTo(size, 0.8).Ease(Swing));
            reveal.Insert(0.9, part.LocalTurnTo(new Vector3(0, 0, IconButton.Askew), 0.8));
        }

        return reveal.Interval(0.4);
    }

    /// <summary>The effect is only an ornament: the box opens without it, too.</summary>
    void OpenBox(Action? onComplete)
    {
        if (EffectManager.IsValid)
            EffectManager.I.Create(Effects.RewardOpens, Transform.Position, Quaternion.Identity, PlaceEffect);
        // Without a picture there is nothing to fade or exchange, so the caller is told at once.
        if (Icon.IconTextureImage == null)
        {
            onComplete?.Invoke();
            return;
        }

        // The picture is exchanged between the two fades, while it can't be seen. This takes 0.7
        // s, after the 0.7 s that Play spent on popping up and waiting.
        new TweenSequence().On(this)
            .Interval(0.5)
            .Append(Icon.IconTextureImage.FadeTo(0, 0.1))
            .Callback(ExchangePicture)
            .Append(Icon.IconTextureImage.FadeTo(1, 0.1))
            .OnComplete(onComplete);
    }

    void ExchangePicture()
    {
        Icon.SetTexture(boxContent.Asset, IconButton.ItemSize);
        if (box is { } result && MasterDataManager.I.MasterCores.Get(result.CoreId) is { } core)
            Icon.GetCoreName(core, result.Rarity);
    }

    /// <summary>What unfolds: the sheet, the picture on it and the sign of its element.</summary>
    List<Transform> RecipeParts()
    {
        List<Transform> parts = [];
        foreach (Graphic? part in (Graphic?[])[Icon.ItemFrame, Icon.IconTextureImage, Icon.ElementIconImage])
            if (part != null)
                parts.Add(part.Transform);
        return parts;
    }

    void LoadSound(string name)
    {
        // The earlier sound is let go first, so a second StandBy doesn't leave one behind.
        sound.SafeRelease();
        sound = SoundManager.IsValid ? SoundManager.I.Load(SoundType.SE, name) : null;
    }
}
