/*
 * Loads the player's titles, sorts them into one column per stat and shows them in a recycled
 * list, with totals above. Setup installs the row handler and starts Prepare, which asks the
 * server and hands the answer to Show; Show fills HonoraryTitleTable and lineStart before it
 * refreshes the list, because the handler reads both. A tap on a title lays a shade over the tree
 * and puts a copy of the title and the balloon above it; the next tap takes them away.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All honorary titles, a column for each stat that they raise. Each column is earned from the top.</summary>
public sealed class PanelSmartPhoneHonoraryTitle : PanelSmartPhoneBase
{
    /// <summary>
    /// Shouldn't outlast the balloon's OpenTime: taps are refused only while the balloon moves, and
    /// a fade that ended later could destroy the copy made for the next title.
    /// </summary>
    const double ShadeTime = 0.2;
    const float ShadeAlpha = 0.5f;

    /// <summary>From the set-up to the moment at which the lines begin to run down the columns.</summary>
    const double LineDelay = 0.3;

    /// <summary>Its rows are each an <see cref="HonoraryTitleNode"/>.</summary>
    [Stored] public RecyclingList RecyclingList;

    /// <summary>What the titles give, for each stat.</summary>
    [Stored] public Label[] ParamTexts = [];

    [Stored] public Label HonoraryTitleCount;

    /// <summary>Lies over the tree while a title is explained.</summary>
    [Stored] public AlphaGroup BlackPlane;

    [Stored] public HonoraryTitleDescription DescriptionBalloon;

    /// <summary>A copy of the title that is explained, over the shade.</summary>
    HonoraryTitleListItem? chosen;

    /// <summary>
    /// Clock time at which the line of row 0 starts; each further row adds LineTime.
    /// </summary>
    double lineStart;

    /// <summary>Of each stat, in the order in which they are earned.</summary>
    public IReadOnlyList<UserTitleMissionStatus>[] HonoraryTitleTable { get; private set; } = [];

    public static bool IsComplete(UserTitleMissionStatus title) =>
        title.UserMissionGroup.Status is UserMissionStatus.Clear or UserMissionStatus.Received;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        RecyclingList.OnRow = (index, row, isShown) =>
        {
            if (isShown)
                row.Get<HonoraryTitleNode>()!.Show(HonoraryTitleTable, index, lineStart + index * HonoraryTitleListItem.LineTime);
        };
        Run(Prepare(onComplete));
    }

    /// <summary>Explains a title, or ends that.</summary>
    public void OnClickInfo(HonoraryTitleListItem item)
    {
        if (DescriptionBalloon.IsAnimation)
            return;
        // With a balloon open, a tap on any title only closes it.
        if (DescriptionBalloon.Shown != null)
        {
            OnClickCloseInfo();
            return;
        }

        // Scrolls first, because the copy below takes over the item's position.
        ShowWhole((RectTransform)item.Transform.Parent!);
        BlackPlane.Object.Active = true;
        BlackPlane.FadeTo(ShadeAlpha, ShadeTime);
        chosen = Instantiate(item, DescriptionBalloon.Transform.Parent);
        chosen.Transform.Position = item.Transform.Position;
        // Takes the balloon's place among the siblings, so that the balloon comes after the copy.
        chosen.Transform.SiblingIndex = DescriptionBalloon.Transform.SiblingIndex;
        DescriptionBalloon.SetUp(item);
    }

    public void OnClickCloseInfo()
    {
        if (DescriptionBalloon.IsAnimation || DescriptionBalloon.Shown == null)
            return;
        DescriptionBalloon.CloseBalloon();
        BlackPlane.FadeTo(0, ShadeTime).OnComplete(() =>
        {
            // The shade and the copy stay until the fade is over, or they would vanish with a
            // jerk.
            BlackPlane.Object.Active = false;
            if (chosen != null)
                Destroy(chosen!.Object);
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (BlackPlane.Alpha, BlackPlane.Object.Active, DescriptionBalloon.Object.Active) = (0, false, false);
    }

    /// <summary>The titles of a stat. Those of which the servers say nothing are still to come.</summary>
    static UserTitleMissionStatus[] ColumnOf(int stat, Dictionary<int, UserTitleMissionStatus> known) =>
    [
        .. MasterDataManager.I.MasterHonoraryTitleList.Values.Where(title => (int)title.MissionEnchantType == stat).OrderBy(static title => title.MissionIndex)
            .Select(title => known.GetValueOrDefault(title.Id) ?? new UserTitleMissionStatus
            {
                HonoraryTitleId = title.Id, UserMissionGroup = new() { Status = UserMissionStatus.Lock, ChildUserMissions = [] },
            }),
    ];

    /// <summary>Moves the tree as far as a row is cut off.</summary>
    void ShowWhole(RectTransform row)
    {
        var view = RecyclingList.Get<ScrollView>(Scope.Parents)!;
        // Here top is the row's upper edge in the viewport's space, worked out from its pivot.
        var (window, top) = (view.Viewport!.Rect, view.Viewport.InversePoint(row.Position).Y + row.Size.Y * (1 - row.Pivot.Y));
        var above = float.Max(top - window.Top, 0);
        // In a window from -500 to 500, a row 200 high with its top at 560 moves the content down
        // by 60; with its top at -400 it ends at -600, and the content moves up by 100. If both
        // ends are cut off, the upper one wins.
        var below = float.Max(window.Y - top + row.Size.Y, 0);
        view.StopMoving();
        view.Content!.AnchoredPosition += new Vector2(0, above > 0 ? -above : below);
    }

    IEnumerator Prepare(Action? onComplete)
    {
        // Waits for the mission flush before asking, so that the answer can take it into account.
        yield return FlushData.SendAndWait(FlushType.Mission);
        var request = NetworkManager.Request(new HonoraryTitleListApi());
        yield return request;
        // Without an answer the app closes and onComplete isn't called.
        if (request.Response is not { } answer)
        {
            if (Owner != null)
                Owner.CloseCurrentApp(true);
            yield break;
        }

        Show(answer);
        onComplete?.Invoke();
    }

    void Show(HonoraryTitleListApiResponse answer)
    {
        // Repeated ids are dropped, the first one staying, since ToDictionary throws on a
        // duplicate key.
        var known = answer.UserTitleMissionStatuses.SelectMany(static list => list.UserTitleMissionStatuses)
            .DistinctBy(static title => title.HonoraryTitleId).ToDictionary(static title => title.HonoraryTitleId);
        // Stats count from 1, so column 0 and label 0 belong to stat 1.
        HonoraryTitleTable = [.. Enumerable.Range(1, ParamTexts.Length).Select(stat => ColumnOf(stat, known))];
        var all = HonoraryTitleTable.SelectMany(static column => column).ToArray();
        HonoraryTitleCount.Text = $"{all.Count(IsComplete)} / {all.Length}";
        for (var i = 0; i < ParamTexts.Length; i++)
        {
            // Effects are in hundredths: 150 and 100 for one stat add up to "+2.5". No effects at
            // all give "-".
            var bonus = (answer.EnchantEffects ?? []).Where(effect => Raises(effect, i + 1)).Sum(static effect => effect.EnchantEffectArg) / 100f;
            ParamTexts[i].Text = bonus > 0 ? $"+{bonus:0.0}" : "-";
        }

        lineStart = Clock.Time + LineDelay;
        // The longest column sets the number of rows; shorter ones leave their places empty. Max
        // needs at least one column, and so one label in ParamTexts.
        RecyclingList.Count = HonoraryTitleTable.Max(static column => column.Count);
        RecyclingList.Refresh();
        if (Owner != null)
            Owner.UpdateBadge(PhoneAppType.HonoraryTitle, 0);
        // Reports the new titles as seen; with none, nothing is sent.
        if (all.Where(static title => title.IsNew).Select(static title => title.HonoraryTitleId).ToList() is { Count: > 0 } seen)
            UIManager.I.Run(NetworkManager.Request(new HonoraryTitleChangeNotifyStateApi { Param = { NotifiedHonoraryTitleIds = seen } }));

        static bool Raises(EnchantEffect effect, int stat) =>
            MasterDataManager.I.MasterEnchantEffects.IsBaseStatusEffect(effect.EnchantEffectId, out var raised, out _) && raised == stat;
    }
}
