using System;
using Engine;

namespace Yarv;

/// <summary>A sheet between the field and the balloons over it, by which stories darken or tint the view.</summary>
public sealed class PanelFade : PanelBase
{
    [Stored] public RawImage MyRawImage;

    /// <summary>Runs while the sheet hides everything.</summary>
    [Stored] public TapTrail TapTrail;

    Tween? currentTweener;

    /// <param name="duration">In seconds; with 0 all is done inside the call.</param>
    public void Fade(TransitionType type, Color color, double duration, Action? onCompleteCallback = null)
    {
        while (currentTweener is { Waiting: true } before)      // whoever it tells may begin another
            before.Complete();
        Object.Active = true;
        GoBelow(UIManager.I.MessageBalloons);
        var loading = UIManager.I.PanelLoading;
        if (loading != null && type == TransitionType.In)
            loading.Close();

        var end = type.EndColour(color);
        currentTweener = MyRawImage.ColourTo(end, duration).OnComplete(End);
        if (duration <= 0)
            currentTweener.Complete();

        void End()
        {
            if (end.A <= 0)
                Object.Active = false;
            if (loading != null && type == TransitionType.Out)
                loading.OpenOutGameLoadingUI();
            onCompleteCallback?.Invoke();
        }
    }

    protected override void OnFrame() => TapTrail.Object.Active = MyRawImage.Colour.A >= 1;

    /// <summary>Texts stay readable.</summary>
    void GoBelow(PanelBase? balloons)
    {
        if (balloons == null)
            return;
        var index = balloons.Transform.SiblingIndex;
        Transform.SiblingIndex = Transform.SiblingIndex < index ? index - 1 : index;
    }
}
