/*
 * Adds to the base card a ribbon, the event's period and a next day that stays hidden until the
 * dialog has been read. Setup lets the base build the days, then hides the last one if it begins
 * or continues lines past the first full card, fits the frame to the grid and loads the ribbon.
 * PlayAnimationAfterDialog later uncovers that day, scrolling by a line first if needed.
 * GetDisplayLineUp and Setup must agree: the hidden item is taken to be the day after today.
 */
using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The card of an event. It tells how long the event lasts, and uncovers the next day once the player has today's present.</summary>
public sealed class EventLoginBonusWindow : LoginBonusWindow
{
    const int Lines = 3;
    const float BannerScale = 0.8f;
    const double RevealTime = 0.5;
    /// <summary>
    /// Indexed by DayOfWeek, in which Sunday is 0, so the order must stay as it is.
    /// </summary>
    const string WeekDays = "日月火水木金土";

    /// <summary>The event's ribbon.</summary>
    [Stored] public RawImage BannerImage;

    [Stored] public Label PeriodText;

    readonly AssetHolder<Texture> banner = new();
    LoginBonusDayItem? tomorrow;

    public override bool IsOpenDisplayDialog => true;

    /// <summary>Tomorrow begins a line that the card has no room for.</summary>
    bool NeedsScroll => DayItems.Count - 1 == Lines * DaysInLine;

    public static string DescribePeriod(MasterLoginBonus master)
    {
        var (hasStart, hasEnd) = (TimeManager.HasLimit(master.StartAt), TimeManager.HasLimit(master.EndAt));
        // The year is written only if both ends are known and differ in it, compared before the
        // change to local time.
        var withYear = hasStart && hasEnd && master.StartAt.Year != master.EndAt.Year;
        return hasStart || hasEnd ? $"{(hasStart ? Describe(master.StartAt) : "")} 〜 {(hasEnd ? Describe(master.EndAt) : "")}" : "";

        string Describe(DateTime moment)
        {
            var local = moment.ToLocalTime();
            var day = local.ToString(withYear ? "yyyy/M/d" : "M/d");
            return $"{day}({WeekDays[(int)local.DayOfWeek]}) {local.ToString("HH:mm")}";
        }
    }

    public override IEnumerator Setup(LoginBonusDataSet dataset)
    {
        yield return base.Setup(dataset);
        PeriodText.Text = DescribePeriod(dataset.Master);
        // With 7 days in a line this begins at index 20, the 21st day. From there ChooseLines ends
        // its range with the day after today, so the last item is tomorrow; on the last day there
        // is none to hide.
        if (dataset.TargetIndex >= Lines * DaysInLine - 1 && !dataset.IsLastPresent)
        {
            tomorrow = DayItems[^1];
            tomorrow.Object.Active = false;
        }

        // The base laid the grid out with tomorrow still active, so it is done again before the
        // height is read.
        Layout.RebuildNow(DailyItemsRoot);
        var frame = (RectTransform)DailyItemsRoot.Parent!;
        frame.SizeDelta = frame.SizeDelta with { Y = DailyItemsRoot.Size.Y };

        var ribbon = AssetPath.LoginBonus.TitleRibbon;
        yield return banner.Load(ribbon.Of(dataset.Master.ResourceId));
        BannerImage.Enabled = banner.HasAsset;
        // Without a ribbon the image is switched off and the card is shown all the same.
        if (!banner.HasAsset)
            yield break;
        var picture = banner.Asset!;
        BannerImage.Texture = picture;
        BannerImage.RectTransform.SizeDelta = new Vector2(picture.Width, picture.Height) * BannerScale;
    }

    public override Tween PlayAnimationAfterDialog()
    {
        var reveal = new TweenSequence().On(this);
        if (tomorrow == null)
            return reveal;
        // One cell and one gap make up a line, so the grid moves by just the line that tomorrow
        // begins.
        if (NeedsScroll)
            reveal.Append(DailyItemsRoot.LocalMoveTo(Axis.Y, DailyItemsRoot.LocalPosition.Y + Grid.Cell.Y + Grid.Spacing.Y, RevealTime));
        return reveal
            .Callback(() =>
            {
                tomorrow.Object.Active = true;
                // Flattened in the same step that shows it, so it unfolds from nothing.
                tomorrow.Transform.LocalScale = new Vector3(0, 1, 1);
            })
            .Append(tomorrow.Transform.ScaleTo(Axis.X, 1, RevealTime));
    }

    protected override Range GetDisplayLineUp(int count, int today) => LoginBonusDays.ChooseLines(count, today, DaysInLine, Lines);

    protected override void OnDestroyed()
    {
        banner.Release();
        base.OnDestroyed();
    }
}
