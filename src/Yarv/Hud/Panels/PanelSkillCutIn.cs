/*
 * Plays a timed cut-in for a skill. SetupRoutine loads each character's sprites once into
 * charaAssets; Play puts the matching set on the images and starts the tween sequence. While the
 * mask moves, turns and scales, UpdateRootPosture undoes this every late frame for the picture
 * inside. Completion, closing, a new Play and Cleanup all pass through End, which hides the window
 * and runs the stored callback at most once. SetupRoutine has to come before Play, and Cleanup
 * releases the sprites.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A window slides in, shows the character who begins a special skill, as a white shape at first, then with open eyes, and spins away. The
/// pictures of the party are loaded beforehand. They add their colour to themselves: black leaves them as they are.
/// </summary>
public sealed class PanelSkillCutIn : PanelBase
{
    /// <summary>The window. It moves and turns over what lies below.</summary>
    [Stored] public RectTransform MaskRectTransform;

    /// <summary>All that is seen through the window, which stands still.</summary>
    [Stored] public RectTransform RootRectTransform;

    [Stored] public RectTransform CharaRectTransform;
    [Stored] public Image Bg;
    [Stored] public Image CharaBase;
    [Stored] public Image EyeClose;
    [Stored] public Image EyeHalfOpen;
    [Stored] public Image EyeOpen;
    [Stored] public Image EyeLight;
    [Stored] public SceneObject ShockEffect;
    [Stored] public SceneObject TrailEffect;

    readonly List<CharaAsset> charaAssets = new(3);
    /// <summary>
    /// Resting pose of mask and background, read in OnCreated before a tween changes it; each run
    /// starts from and lands on values taken from it.
    /// </summary>
    Vector3 maskScale;
    Vector3 maskAngles;
    Vector2 maskPlace;
    Vector3 bgPlace;
    Action? onEnded;
    Tween? sequence;

    public enum EyeState
    {
        Close = 0,
        HalfOpen = 1,
        Open = 2,
    }

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Loads the pictures of one character. Those that can't be had are left out.</summary>
    public IEnumerator SetupRoutine(CharacterDataSet dataSet)
    {
        // Only the base id counts: a second call with another TextureId keeps the pictures of the
        // first until Cleanup.
        if (charaAssets.Exists(known => known.BaseId == dataSet.BaseCharacterId))
            yield break;
        var asset = new CharaAsset(dataSet.BaseCharacterId);
        // Added before the wait, so that a second call made during the loading finds the entry and
        // doesn't load again.
        charaAssets.Add(asset);
        yield return asset.Load(dataSet.TextureId).ToTaskSet();
    }

    /// <param name="onComplete">Runs when it is over, also if there is nothing to show.</param>
    public void Play(int baseCharaId, Action? onComplete)
    {
        // Stops a run still going and tells its caller, before the new callback takes the place of
        // the old one.
        End();
        onEnded = onComplete;
        if (charaAssets.Find(known => known.BaseId == baseCharaId) is not { } asset)
        {
            // Nothing is known for this id, so the callback runs at once and the window stays
            // hidden.
            End();
            return;
        }

        asset.ShowOn(this);
        Object.Active = true;
        MaskRectTransform.Object.Active = true;
        ShockEffect.Active = TrailEffect.Active = false;
        SetEyeState(EyeState.Close);
        sequence = CreateSequence().On(this).OnComplete(End);
        // CreateSequence has just doubled the mask's scale, so the picture is corrected now and
        // not only in the next late frame.
        UpdateRootPosture();
    }

    public void Cleanup()
    {
        // The window is hidden and the tweens are stopped before the sprites they show are
        // released.
        End();
        charaAssets.ForEach(static asset => asset.Release());
        charaAssets.Clear();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (maskScale, maskAngles) = (MaskRectTransform.LocalScale, MaskRectTransform.LocalAngles);
        (maskPlace, bgPlace) = (MaskRectTransform.AnchoredPosition, Bg.Transform.Position);
        MaskRectTransform.Object.Active = ShockEffect.Active = TrailEffect.Active = false;
    }

    protected override void OnLateFrame() => UpdateRootPosture();

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        // A panel closed in the middle of a run still reports to the caller of Play.
        End();
    }

    void End()
    {
        sequence?.Kill();
        sequence = null;
        MaskRectTransform.Object.Active = ShockEffect.Active = TrailEffect.Active = false;
        // The field is cleared before the call, because the callback may itself call Play, which
        // enters End again. Otherwise it would run a second time, or the callback of the new run
        // would be wiped out afterwards.
        var told = onEnded;
        onEnded = null;
        told?.Invoke();
    }

    void SetEyeState(EyeState eyeState)
    {
        EyeClose.Object.Active = eyeState == EyeState.Close;
        EyeHalfOpen.Object.Active = eyeState == EyeState.HalfOpen;
        EyeOpen.Object.Active = EyeLight.Object.Active = eyeState == EyeState.Open;
    }

    /// <summary>What is seen through the window neither turns nor grows with it.</summary>
    void UpdateRootPosture()
    {
        if (!MaskRectTransform.Object.Active)
            return;
        var scale = MaskRectTransform.LocalScale;
        RootRectTransform.Rotation = Quaternion.Identity;
        // The inverse cancels the mask's scale: at 2 the root gets 0.5, at 0.25 it gets 4. Neither
        // X nor Y may reach 0, which is why the mask shrinks to 0.25 at the least in its closing
        // tween.
        RootRectTransform.LocalScale = new Vector3(1 / scale.X, 1 / scale.Y, 1);
        // This is a world position, so it has to be set again after each movement of the mask.
        Bg.Transform.Position = bgPlace;
    }

    TweenSequence CreateSequence()
    {
        // Times below are seconds from the start. Until 0.25 the window comes in from 300 further
        // right at double size; until 0.5 the white figure takes on its colours; the eyes change
        // at 0.65 and 0.7. From 1.25 the window shrinks and whitens, and from 1.5 to 1.75 it
        // leaves towards X -800.
        var (mask, window) = (MaskRectTransform, MaskRectTransform.Get<Image>()!);
        (mask.LocalScale, mask.LocalAngles, mask.AnchoredPosition) = (maskScale * 2, Vector3.Zero, maskPlace + new Vector2(300, 0));
        // The figure comes from X 600, is at 40 after 0.5 seconds and drifts on to 0 until second
        // 1. Y stays as it was placed.
        CharaRectTransform.AnchoredPosition = CharaRectTransform.AnchoredPosition with { X = 600 };
        (Bg.Colour, window.Colour) = (Color.White, Color.Clear);
        // Flash reads its starting value from CharaBase, so the white must be there before the
        // first one runs.
        SetFlash(1);
        // The last motion ends at 1.85, when the trail has faded. The empty step at 2.75 only
        // lengthens the sequence, so that OnComplete, and with it the caller's callback, comes
        // later.
        return new TweenSequence()
            .Insert(0, mask.ScaleTo(maskScale, 0.25).Ease(Ease.InQuad))
            .Insert(0, mask.AnchorTo(maskPlace, 0.25).Ease(Ease.InQuad))
            .Insert(0, mask.LocalTurnTo(maskAngles, 0.25).Ease(Ease.InQuad))
            .Insert(0, Bg.ColourTo(Color.Black, 0.25).Ease(Ease.InQuad))
            .Insert(0.25, () => ShockEffect.Active = true)
            .Insert(0.25, Spread(ShockEffect)).Insert(0.25, Fade(ShockEffect))
            .Insert(0.25, CharaRectTransform.AnchorTo(Axis.X, 40, 0.25))
            .Insert(0.25, Flash(0))
            .Insert(0.25, TurnMask(30, 1).Ease(Ease.Linear))
            .Insert(0.5, CharaRectTransform.AnchorTo(Axis.X, 0, 0.5))
            .Insert(0.65, () => SetEyeState(EyeState.HalfOpen))
            .Insert(0.7, () => SetEyeState(EyeState.Open))
            .Insert(0.75, EyeLight.FadeTo(1, 0.2).From(0).Loops(2, Loop.BackAndForth))
            .Insert(1.25, mask.ScaleTo(0.25f, 0.25).Ease(Ease.InQuad))
            .Insert(1.25, Flash(1))
            .Insert(1.25, TurnMask(180, 0.25).Ease(Ease.InQuad))
            .Insert(1.5, () => TrailEffect.Active = true)
            .Insert(1.5, Spread(TrailEffect)).Insert(1.5, Fade(TrailEffect))
            .Insert(1.5, mask.AnchorTo(Axis.X, -800, 0.25).Ease(Ease.InQuad))
            .Insert(1.5, TurnMask(180, 0.25).Ease(Ease.Linear))
            .Insert(2.75, static () => { });
    }

    /// <summary>
    /// From fixes the start, so a replay begins at 1 although the last run left the effect at 2.
    /// </summary>
    static Tween<Vector3> Spread(SceneObject effect) => effect.Transform.ScaleTo(2, 0.35).From(Vector3.One);

    static Tween<float> Fade(SceneObject effect) => effect.Get<Image>()!.FadeTo(0, 0.35).From(1).Ease(Ease.InQuad);

    /// <summary>
    /// The degrees are added to the angle the mask has, so turns that follow each other add up: 30
    /// in one second, then 180 twice in a quarter of a second each.
    /// </summary>
    Tween<Vector3> TurnMask(float degrees, double seconds) =>
        MaskRectTransform.LocalTurnTo(new Vector3(0, 0, degrees), seconds, Turn.ByLocal);

    /// <param name="to">1 is all white.</param>
    Tween<float> Flash(float to) => Tween.To(this, static panel => panel.CharaBase.Colour.R, static (panel, value) => panel.SetFlash(value), to, 0.25);

    /// <summary>The light in the eyes keeps its own colour.</summary>
    void SetFlash(float value) => CharaBase.Colour = EyeClose.Colour = EyeHalfOpen.Colour = EyeOpen.Colour = new Color(value, value, value);

    /// <summary>The pictures of one base character.</summary>
    sealed class CharaAsset(int baseId)
    {
        /// <summary>After the figure itself, in the order of the images.</summary>
        static readonly string[] Parts = ["", "_eye0", "_eye1", "_eye2", "_eyelight"];

        /// <summary>
        /// Holder i belongs to Parts[i] and to images[i] in ShowOn, so a new picture needs an entry
        /// at the same place in all three.
        /// </summary>
        readonly AssetHolder<Sprite>[] figure = [new(), new(), new(), new(), new()];
        readonly AssetHolder<Sprite> bg = new();

        public int BaseId => baseId;

        public IEnumerable<AssetBundleLoading> Load(int textureId)
        {
            var whole = AssetPath.Character.SkillCutIn.Of(baseId, textureId);
            for (var i = 0; i < Parts.Length; i++)
                yield return figure[i].Load(whole with { Name = whole.Name + Parts[i] });
            yield return bg.Load(AssetPath.Character.SkillCutIn.BGOf(baseId));
        }

        public void ShowOn(PanelSkillCutIn panel)
        {
            Image[] images = [panel.CharaBase, panel.EyeClose, panel.EyeHalfOpen, panel.EyeOpen, panel.EyeLight];
            for (var i = 0; i < images.Length; i++)
                images[i].Sprite = figure[i].Asset;
            panel.Bg.Sprite = bg.Asset;
        }

        public void Release()
        {
            foreach (var part in figure)
                part.Release();
            bg.Release();
        }
    }
}
