/*
 * Shows what a finished dungeon has brought, in a panel that unfolds piece by piece. OpenSetup
 * hands the answer to SetupData, which fills the three lists, captures the backdrop and waits
 * until no list is loading. OnStartOpen sets the zero scales from which CreateOpenTween grows the
 * panel, then the rows, the icons and the button. Both walk the same Rows and Icons(), so whatever
 * one of them hides the other has to bring back.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a dungeon has brought the player: for the first clear, for each, and what he has found on the way.</summary>
[Template("Dungeon/PanelDungeonResult")]
public sealed class PanelDungeonResult : PanelBase
{
    const double GrowTime = 0.25;
    const double UnfoldTime = 0.1;
    const double PopTime = 0.1;
    [Stored] public BlurredStage Backdrop;
    [Stored] public RectTransform MainRoot;
    [Stored] public Label DungeonName;
    [Stored] public SceneObject FirstRewardRoot;
    [Stored] public RewardList First;
    [Stored] public RewardList Clear;
    [Stored] public RewardList Drop;

    /// <summary>Leads to the page of the event to which the dungeon belongs.</summary>
    [Stored] public SceneObject EventMedalRoot;

    /// <summary>They unfold one after the other, and then what lies in them pops up.</summary>
    [Stored] public RectTransform[] Rows = [];

    /// <summary>Comes last.</summary>
    [Stored] public RectTransform ButtonRoot;

    /// <summary>
    /// The order here is also the order in which the icons pop up.
    /// </summary>
    RewardList[] Lists => [First, Clear, Drop];

    /// <summary>Ends when the player has seen it.</summary>
    public static IEnumerator OpenSetup(FinishDungeonApiResponse result) =>
        UIManager.I.PreparePanel<PanelDungeonResult>(panel => panel.SetupData(result)).Attend();

    public void OnTouchClose()
    {
        if (IsOpened)
            Close();
    }

    public void OnTouchEventMedal()
    {
        if (!MasterDataManager.I.MasterWebviewUrls.TryGetValue(WebviewType.Event, out var page))
            return;
        // Taken only after the check above, so a missing page leaves no lock behind. From here on,
        // release depends on the callback handed to CreateWebPage.
        var input = InputLocker.Hold(this);
        // The first banner that has an event and isn't closed yet; without one, 0 is appended to
        // the address.
        var banner = GlobalDataManager.I.BannerInfoList?.Find(static banner => banner.EventId > 0 && banner.IsBeforeClose());
        UIManager.I.CreateWebPage($"{page.Url}{banner?.EventId ?? 0}", true, WebviewType.Event, input.Dispose);
    }

    protected override void OnStartOpen()
    {
        MainRoot.LocalScale = Vector3.Zero;
        // Only X is flattened, because the opening tween scales rows along X alone; a zero in Y
        // would stay.
        foreach (var row in Rows)
            row.LocalScale = new Vector3(0, 1, 1);
        foreach (var icon in Icons())
            icon.LocalScale = Vector3.Zero;
        ButtonRoot.LocalScale = new Vector3(0, 1, 1);
        SoundManager.I.PlayOnce(SoundType.SE, Cues.Unfolding);
    }

    protected override Tween CreateOpenTween()
    {
        // Join runs beside the step before it, Append after it. With 3 rows and 4 icons the whole
        // takes 0.25 + 3 × 0.1 + 0.25 + 4 × 0.1 + 0.2 = 1.4 seconds.
        var opening = new TweenSequence().Append(MainRoot.ScaleTo(1, GrowTime)).Join(Backdrop.Picture.FadeTo(1, GrowTime));
        foreach (var row in Rows)
            opening.Append(row.ScaleTo(Axis.X, 1, UnfoldTime));
        opening.Interval(GrowTime);
        foreach (var icon in Icons())
            opening.Callback(static () => SoundManager.I.PlayOnce(SoundType.SE, Cues.CoinCaught)).Append(icon.ScaleTo(1, PopTime));
        return opening.Append(ButtonRoot.ScaleTo(Axis.X, 1, 2 * UnfoldTime));
    }

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(MainRoot.ScaleTo(0, GrowTime).Ease(Ease.InBack))
        .Join(Backdrop.Picture.FadeTo(0, GrowTime));

    IEnumerator SetupData(FinishDungeonApiResponse result)
    {
        var dungeon = GlobalDataManager.I.DungeonManager.DungeonData;
        DungeonName.Text = dungeon?.Name ?? "";
        EventMedalRoot.Active = dungeon is not null && GlobalDataManager.I.EventDungeons.Exists(known => known.Id == dungeon.Id);
        // Hidden both when there is no first reward and when it holds nothing. The list below
        // still gets an empty Reward, so Show never receives null.
        FirstRewardRoot.Active = result.First is { } first && first.IsRewardExists();
        First.Show(result.First ?? new Reward());
        Clear.Show(result.Clear ?? new Reward());
        Drop.Show(result.Drop ?? new Reward());
        // Comes before the capture, so that the panel has no size while the backdrop is taken.
        MainRoot.LocalScale = Vector3.Zero;
        yield return Backdrop.Capture();
        while (Array.Exists(Lists, static list => list.IsLoading))
            yield return null;
    }

    /// <summary>
    /// Evaluated anew at each walk: an icon added after OnStartOpen would not have been shrunk
    /// before it pops up.
    /// </summary>
    IEnumerable<Transform> Icons() => Lists.SelectMany(static list => list.Icons);
}
