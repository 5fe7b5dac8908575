using System;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Covers the screen while something changes behind it, and uncovers it again.</summary>
public sealed class ScreenTransitionManager : SingletonComponent<ScreenTransitionManager>
{
    const string Default = "Default";

    [Stored] public Material? DefaultMaterial;

    /// <summary>For sheets that let nothing through, so that nothing has to be mixed.</summary>
    [Stored] public Material? OpaqueMaterial;

    /// <summary>Of wipes: covers the screen by dots that grow with the sheet's alpha.</summary>
    [Stored] public Material? DotTileMaterial;

    readonly List<PanelInfo> panels = new(2);
    Tween? nowFadeTween;

    /// <summary>Of the latest fade.</summary>
    public TransitionType NowfadeType { get; private set; }

    public bool IsFading { get; private set; }

    /// <summary>The screen is covered, or about to be.</summary>
    public bool IsOpendDefaultPanel { get; private set; }

    /// <summary>There is something to cover the screen with.</summary>
    public bool CanTransition => Known(Default) is not null;

    public void SetPanelTransition(string name, PanelTransition panel)
    {
        panels.Add(new PanelInfo(name, panel));
        panel.Name = $"{EngineUtility.GetNameWithoutClone(panel.Name)}_{name}";
    }

    public PanelInfo GetPanelInfo(string name) =>
        Known(name) ?? throw new ArgumentException($"There is no transition panel '{name}'.", nameof(name));

    /// <summary>Puts a picture on the sheet, or takes it away.</summary>
    public void SetTexture(string name, Texture? texture)
    {
        var sheet = GetPanelInfo(name).Sheet;
        (sheet.Texture, sheet.Uv) = (texture, new Rect(0, 0, 1, 1));
    }

    /// <param name="duration">In seconds; with 0 all is done inside the call.</param>
    /// <param name="isLoad">Shows the loading screen when the screen is covered.</param>
    /// <param name="useTips">Shows tips on it.</param>
    public void Fade(
        TransitionType type, Color color, double duration, Action? onCompleteCallback = null, bool isLoad = true, bool useTips = false)
    {
        IsOpendDefaultPanel = type != TransitionType.In;
        Fade(Default, type, color, duration, onCompleteCallback, isLoad, useTips);
    }

    /// <inheritdoc cref="Fade(TransitionType, Color, double, Action, bool, bool)"/>
    public void Fade(
        string targetName, TransitionType type, Color color, double duration, Action? onCompleteCallback = null, bool isLoad = true,
        bool useTips = false) => Play(DefaultMaterial, targetName, type, color, duration, onCompleteCallback, isLoad, useTips);

    /// <summary>Fades in from the colour that the screen was covered with.</summary>
    public void Uncover(double duration, Action? onCompleteCallback = null) =>
        Fade(TransitionType.In, GetPanelInfo(Default).PrevColor, duration, onCompleteCallback);

    /// <summary>Fades by dots.</summary>
    public void Wipe(TransitionType type, Color color, double duration, Action? onCompleteCallback = null)
    {
        IsOpendDefaultPanel = type != TransitionType.In;
        Play(DotTileMaterial, Default, type, color, duration, onCompleteCallback, isLoad: true, useTips: false);
    }

    PanelInfo? Known(string name) => panels.Find(p => p.Name == name);

    void Play(
        Material? material, string targetName, TransitionType type, Color color, double duration, Action? onCompleteCallback, bool isLoad,
        bool useTips)
    {
        var target = GetPanelInfo(targetName);
        while (nowFadeTween is { Waiting: true } before)        // whoever it tells may begin another
            before.Complete();
        (IsFading, NowfadeType) = (true, type);
        Clock.Hurry(false);
        var loading = UIManager.I.PanelLoading;
        if (loading != null && type == TransitionType.In)
        {
            loading.Close();
            loading.CloseTips();
        }
        else if (loading != null && type == TransitionType.Out && useTips)
            loading.OpenTips();

        var end = target.Begin(type, color, material);
        nowFadeTween = target.Sheet.ColourTo(end, duration).OnComplete(End);
        if (duration <= 0)
            nowFadeTween.Complete();

        void End()
        {
            if (type == TransitionType.In)
                target.Panel.Close();
            else if (end.A >= 1)
                target.Sheet.Material = OpaqueMaterial;
            IsFading = false;
            if (loading != null && type == TransitionType.Out && isLoad)
            {
                loading.OpenOutGameLoadingUI();
                Clock.Hurry(true);
            }

            onCompleteCallback?.Invoke();
        }
    }

    public sealed class PanelInfo(string name, PanelTransition panel)
    {
        public string Name => name;

        /// <summary>Of the latest fade, with the alpha that the sheet had at its begin.</summary>
        public Color PrevColor { get; private set; }

        internal PanelTransition Panel => panel;

        internal RawImage Sheet => panel.MyRawImage;

        /// <summary>Takes on the new colour and returns the one to fade to.</summary>
        internal Color Begin(TransitionType type, Color colour, Material? material)
        {
            panel.Open();
            Sheet.Material = material;
            Sheet.Colour = PrevColor = colour.Faded(Sheet.Colour.A);
            return type.EndColour(colour);
        }
    }
}
