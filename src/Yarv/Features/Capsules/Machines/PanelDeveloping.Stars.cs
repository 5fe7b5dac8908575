/*
 * Shows how near the next star capsule is, and its arrival. BuyRoutine stores the server's
 * currentStarPoint and starCapsuleExpireAt, then RaiseStarGauge counts up from there, moving the
 * light, the label and the ticking sound together. If the rental brought star capsules,
 * PlayGetStarCapsule follows on the full gauge, lets the capsule fly out and opens a panel for it,
 * and PutBack returns button and frames to rest.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Every rented machine brings a star. When the gauge is full, a star capsule comes.
public sealed partial class PanelDeveloping
{
    /// <summary>
    /// The least time between two ticks, measured on Clock.RealTime.
    /// </summary>
    const double TickTime = 0.1;

    /// <summary>The star capsule; its label says how many stars are missing.</summary>
    [Stored] public YarvButton StarCapsuleButton;

    [Stored] public Image StarCapsuleGauge;

    /// <summary>Runs along while the gauge rises.</summary>
    [Stored] public Image StarCapsuleGaugeCurrent;

    [Stored] public Image StarCapsuleGaugeMax;

    /// <summary>Two halves that part for the capsule.</summary>
    [Stored] public Image[] StarCapsuleMachineFrames = [];

    int currentStarPoint;
    DateTime starCapsuleExpireAt;

    IEnumerator LoadStarCapsule()
    {
        // Without master data for the star capsule the button keeps the picture it has. The loaded
        // sprite serves both the icon and the halo behind it.
        if (Tables.MasterCores.Get(Param(GeneralParamsGroupId.StarCoreId)) is not { } star)
            yield break;
        yield return starCapsuleSpriteHolder.LoadUI(
            AssetPath.ItemIcon.Of(star.IconIdS),
            sprite => StarCapsuleButton.ButtonIcon!.Sprite = StarCapsuleButton.ButtonBg!.Sprite = sprite);
    }

    void UpdateStartCapsuleGauge(int curPoint)
    {
        var max = Param(GeneralParamsGroupId.StarCoreGaugeMaxPoint);
        // Never shows less than 0: with a maximum of 100, 30 stars leave 70 and 120 stars leave 0.
        StarCapsuleButton.ButtonText!.Text = $"{System.Math.Max(max - curPoint, 0)}";
        StarCapsuleGauge.FillAmount = GaugeFilling.Share(curPoint, max);
    }

    IEnumerator RaiseStarGauge(int toStarPoint, int starCoreNum)
    {
        var max = Param(GeneralParamsGroupId.StarCoreGaugeMaxPoint);
        // When a capsule was won the gauge fills up to the maximum, even if the new count is
        // lower: with a maximum of 100, a capsule and 20 stars left over, it still runs to 100.
        var end = starCoreNum > 0 ? max : toStarPoint;
        // Stars that have expired no longer count, so the rise starts from 0.
        var shown = TimeManager.I.IsExpired(starCapsuleExpireAt) ? 0 : currentStarPoint;
        yield return StarCapsuleGaugeCurrent.FadeTo(1, FadeTime);
        var nextTick = 0.0;
        yield return Tween.To(() => (float)shown, Count, (float)end, 1);
        if (starCoreNum > 0)
        {
            resourceLoader.PlayOneShot(SoundType.SE, Cues.CardTurns);
            StarCapsuleGaugeMax.FadeTo(1, FadeTime);
        }

        StarCapsuleGaugeCurrent.FadeTo(0, FadeTime);
        currentStarPoint = end;

        void Count(float stars)
        {
            // Keeps the light between 1% and 99% of the way, with half a gauge at exactly 0.5. A
            // maximum of 0 is raised to 1, as it would divide by zero.
            GaugeFilling.PutLight(StarCapsuleGaugeCurrent, stars / System.Math.Max(max, 1) * 0.98f + 0.01f);
            // The tween passes fractions: 12.7 still counts as 12, so label and gauge change only
            // with each whole star.
            if ((int)stars == shown)
                return;
            UpdateStartCapsuleGauge(shown = (int)stars);
            // Only the sound is held back; the label above has already changed. As nextTick starts
            // at 0, the first star can tick at once.
            if (Clock.RealTime < nextTick)
                return;
            resourceLoader.PlayOneShot(SoundType.SE, Cues.Tick);
            nextTick = Clock.RealTime + TickTime;
        }
    }

    /// <summary>The star capsule leaves its frame and shows itself.</summary>
    IEnumerator PlayGetStarCapsule(int count)
    {
        var (icon, halo) = (StarCapsuleButton.ButtonIcon!.RectTransform, StarCapsuleButton.ButtonBg!);
        PartFrames(20);
        halo.Colour = Color.White.Faded(0.5f);
        halo.FadeTo(0, 0.5);
        halo.Transform.ScaleTo(2, 0.5);
        icon.ScaleTo(2, 0.8).Ease(Ease.OutBack);
        yield return Wait.Seconds(0.5);
        icon.LocalTurnTo(new Vector3(0, 0, 360), 1, Turn.ByLocal);
        icon.AnchorTo(new Vector2(-225, -420), 1).Ease(Ease.InCubic);
        // Shorter than the flight of one second, so the panel opens while the capsule is still
        // moving.
        yield return Wait.Seconds(0.6);
        yield return UIManager.I.ShowPanel<PanelDevelopingGetStarCapsule>(panel =>
        {
            panel.Setup(resourceLoader, count);
            panel.OnBeginClose = PutBack;
        }, this);
        // PutBack has usually run when the panel began to close. It only sets fixed values, so
        // running it again does no harm.
        PutBack();

        void PutBack()
        {
            StarCapsuleGaugeMax.FadeTo(0, FadeTime);
            PartFrames(0);
            (icon.AnchoredPosition, icon.LocalRotation) = (default, Quaternion.Identity);
            icon.ScaleTo(1, FadeTime);
            (halo.Colour, halo.Transform.LocalScale) = (Color.White.Faded(0), Vector3.One);
        }
    }

    /// <summary>
    /// Needs two frames, the left one first: a width of 20 moves them to -20 and 20, and 0 closes
    /// them.
    /// </summary>
    void PartFrames(float width)
    {
        StarCapsuleMachineFrames[0].RectTransform.AnchorTo(Axis.X, -width, FadeTime);
        StarCapsuleMachineFrames[1].RectTransform.AnchorTo(Axis.X, width, FadeTime);
    }
}
