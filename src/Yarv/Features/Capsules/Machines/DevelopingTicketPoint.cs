/*
 * Plays one animation over the gauge: expired capsules fade out, their points run into the gauge,
 * and each time it fills a ticket flies off. Play reads the limits from the master data and starts
 * PlayRoutine, which caps the points, then alternates Fill and GetTicket until the final count is
 * reached. The given count already holds the new points, so the start is found by subtraction. It
 * only displays: no count is stored or sent here.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Shows how capsules that have waited too long turn into points, and points into tickets.</summary>
public sealed class DevelopingTicketPoint : BehaviourBase
{
    const double SlideTime = 0.3;
    const double FadeTime = 0.25;
    const float Aside = -30;

    [Stored] public RectTransform Root;

    // One for each rarity.
    [Stored] public Image[] CapsuleImages = [];
    [Stored] public Label[] CapsuleCountTexts = [];

    [Stored] public Image ArrowImage;
    [Stored] public Image GaugeImage;
    [Stored] public Label GaugeText;

    /// <summary>Runs along the gauge's edge.</summary>
    [Stored] public Image CurrentGaugeImage;

    [Stored] public Image GaugeMaxImage;
    [Stored] public Transform TicketTarget;
    [Stored] public Image TicketAndLight;
    [Stored] public Image GaugeLight;
    [Stored] public Image GetLogo;

    AlphaGroup myCanvasGroup = null!;
    DevelopingResourceLoader resources = null!;

    /// <param name="currentPoint">What the player has, with the new points.</param>
    public void Play(DevelopingResourceLoader resourceLoader, int currentPoint, IReadOnlyList<ExpiredCoreInfo> expiredCoreInfo)
    {
        resources = resourceLoader;
        var tables = MasterDataManager.I.MasterGeneralParamLists;
        var max = tables.GetFirst(GeneralParamsGroupId.TicketGaugeMaxPoint)?.Val ?? 0;
        var most = max * (tables.GetFirst(GeneralParamsGroupId.TicketGaugeRewardMaxNum)?.Val ?? 0);
        // Without a maximum there is no gauge to show, and the routine divides by max.
        if (max > 0)
            Run(PlayRoutine(currentPoint, expiredCoreInfo, max, most));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        myCanvasGroup = Get<AlphaGroup>()!;
        (myCanvasGroup.Alpha, myCanvasGroup.BlocksPointer) = (0, false);
    }

    /// <summary>Where the gauge stands before and after, counted without the points beyond the last ticket.</summary>
    internal static (int Before, int After) Capped(int current, int gained, int most) =>
        (System.Math.Min(System.Math.Max(current - gained, 0), most), System.Math.Min(current, most));

    IEnumerator PlayRoutine(int currentPoint, IReadOnlyList<ExpiredCoreInfo> expired, int max, int most)
    {
        Root.AnchoredPosition = new Vector2(Aside, 0);
        foreach (var image in (Image[])[CurrentGaugeImage, GaugeLight, GetLogo, TicketAndLight, GaugeMaxImage])
            image.Colour = Color.White.Faded(0);
        // With 250 points, 180 of them new, and most at 200, the gauge goes from 70 to 200; the 50
        // beyond the last ticket are left out.
        var (before, after) = Capped(currentPoint, expired.Sum(static kind => kind.Point), most);
        UpdateGauge(before % max, max);
        yield return Wait.Seconds(1);
        ShowCapsules(expired);
        Root.AnchorTo(Axis.X, 0, SlideTime);
        yield return myCanvasGroup.FadeTo(1, SlideTime);
        yield return Wait.Seconds(0.5);
        ArrowImage.RectTransform.AnchorTo(Axis.Y, ArrowImage.RectTransform.AnchoredPosition.Y + 10, 0.1).Loops(10, Loop.BackAndForth);

        // With max 100, before 70 and after 230 it fills 70 to 100, then 0 to 100, with a ticket
        // after each; before is then 200 and the last step below fills 0 to 30. If after is
        // exactly 200, the gauge rests at 0.
        for (; before / max < after / max; before = (before / max + 1) * max)
        {
            yield return Fill(before % max, max, max);
            yield return GetTicket();
            UpdateGauge(0, max);
        }

        if (before < after)
            yield return Fill(before % max, after % max, max);
        yield return Wait.Seconds(1);
        Root.AnchorTo(Axis.X, Aside, SlideTime);
        yield return myCanvasGroup.FadeTo(0, SlideTime);
    }

    void ShowCapsules(IReadOnlyList<ExpiredCoreInfo> expired)
    {
        // The rarity's number is the index into both arrays, so they need the same length and
        // order.
        for (var rarity = 0; rarity < CapsuleImages.Length; rarity++)
        {
            var (image, count) = (CapsuleImages[rarity], CapsuleCountTexts[rarity]);
            var kind = expired.FirstOrDefault(info => (int)info.CoreRare == rarity);
            image.Transform.Parent!.Object.Active = kind is not null;
            if (kind is null)
                continue;
            count.Text = $"x{kind.Num}";
            (image.Colour, image.RectTransform.AnchoredPosition) = (Color.White, default);
            // Nobody waits for these tweens. The delay of 0.8 equals the slide of 0.3 and the
            // pause of 0.5 in PlayRoutine, so the capsules dissolve as the arrow begins to move
            // and the gauge to fill.
            image.FadeTo(0, 0.5).Delay(0.8);
            image.RectTransform.AnchorTo(new Vector2(40, -45), 0.5).Delay(0.8);
            Tween.To(() => (float)kind.Point, left => count.Text = $"x{(int)left}", 0f, 1).Delay(0.8);
        }
    }

    IEnumerator Fill(int from, int to, int max)
    {
        yield return CurrentGaugeImage.FadeTo(1, 0.1);
        // Starting at -1 makes the first value differ, so even 0 is drawn. nextTick keeps the
        // ticks at least 0.1 seconds apart, however fast the points run.
        var (shown, nextTick) = (-1, 0.0);
        yield return Tween.To(() => (float)from, points =>
        {
            // Keeps the light a hundredth inside both ends: 0 points give 0.01, a full gauge 0.99.
            GaugeFilling.PutLight(CurrentGaugeImage, points / max * 0.98f + 0.01f);
            if ((int)points == shown)
                return;
            UpdateGauge(shown = (int)points, max);
            if (Clock.RealTime < nextTick)
                return;
            resources.PlayOneShot(SoundType.SE, Cues.Tick);
            nextTick = Clock.RealTime + 0.1;
        }, (float)to, 1);
        yield return CurrentGaugeImage.FadeTo(0, 0.1);
    }

    /// <summary>The gauge is full: a ticket flies to the others.</summary>
    IEnumerator GetTicket()
    {
        resources.PlayOneShot(SoundType.SE, Cues.CardTurns);
        yield return GaugeMaxImage.FadeTo(1, FadeTime);
        resources.PlayOneShot(SoundType.SE, Cues.TicketShows);
        yield return TicketAndLight.FadeTo(1, 0.35);
        var ticket = TicketAndLight.Transform;
        ticket.LocalMoveTo(Axis.X, TicketTarget.LocalPosition.X, 0.7);
        // Only the vertical move is waited for; at 0.8 seconds it outlasts the horizontal one, so
        // the ticket has arrived before it is hidden and put back for the next.
        yield return ticket.LocalMoveTo(Axis.Y, TicketTarget.LocalPosition.Y, 0.8).Ease(Ease.InBack);
        TicketAndLight.Colour = Color.White.Faded(0);
        TicketAndLight.RectTransform.AnchoredPosition = default;

        GaugeMaxImage.FadeTo(0, FadeTime);
        resources.PlayOneShot(SoundType.SE, Cues.Reward);
        GetLogo.RectTransform.AnchoredPosition = GetLogo.RectTransform.AnchoredPosition with { Y = 0 };
        GetLogo.Colour = Color.White;
        GetLogo.FadeTo(0, 0.7);
        GetLogo.RectTransform.AnchorTo(Axis.Y, 40, 0.7);
        yield return GaugeLight.FadeTo(1, FadeTime);
        yield return GaugeLight.FadeTo(0, FadeTime);
        yield return Wait.Seconds(0.5);
    }

    /// <summary>
    /// The cast makes it a division of floats; whole numbers would give 0 until the gauge is full.
    /// </summary>
    void UpdateGauge(int current, int max) => (GaugeText.Text, GaugeImage.FillAmount) = ($"{current} / {max}", (float)current / max);
}
