using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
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
    const double ShadeTime = 0.2;
    const float ShadeAlpha = 0.5f;

    /// <summary>Its rows are each an <see cref="HonoraryTitleNode"/>.</summary>
    [Stored] public RecyclingList RecyclingList;

    /// <summary>What the titles give, for each stat.</summary>
    [Stored] public Label[] ParamTexts = [];

    [Stored] public Label HonoraryTitleCount;

    /// <summary>Lies over the tree while a title is explained.</summary>
    [Stored] public AlphaGroup BlackPlane;

    [Stored] public HonoraryTitleDescription DescriptionBalloon;

    /// <summary>Of each stat, in the order in which they are earned.</summary>
    public IReadOnlyList<UserTitleMissionStatus>[] HonoraryTitleTable { get; private set; } = [];

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        RecyclingList.OnRow = (index, row, isShown) =>
        {
            if (isShown)
                row.Get<HonoraryTitleNode>()!.Show(HonoraryTitleTable, index);
        };
        Run(Prepare(onComplete));
    }

    /// <summary>Explains a title, or ends that.</summary>
    public void OnClickInfo(HonoraryTitleListItem item)
    {
        if (DescriptionBalloon.Shown == item || item.MyUserMissionStatus is null)
        {
            OnClickCloseInfo();
            return;
        }

        BlackPlane.Object.Active = true;
        BlackPlane.FadeTo(ShadeAlpha, ShadeTime);
        DescriptionBalloon.SetUp(item);
    }

    public void OnClickCloseInfo()
    {
        if (DescriptionBalloon.Shown == null)
            return;
        DescriptionBalloon.CloseBalloon();
        BlackPlane.FadeTo(0, ShadeTime).OnComplete(() => BlackPlane.Object.Active = false);
    }

    public static bool IsComplete(UserTitleMissionStatus title) =>
        title.UserMissionGroup.Status is UserMissionStatus.Clear or UserMissionStatus.Received;

    protected override void OnCreated()
    {
        base.OnCreated();
        (BlackPlane.Alpha, BlackPlane.Object.Active, DescriptionBalloon.Object.Active) = (0, false, false);
    }

    static int IndexOf(UserTitleMissionStatus title) => MasterDataManager.I.MasterHonoraryTitleList.Get(title.HonoraryTitleId)?.MissionIndex ?? int.MaxValue;

    IEnumerator Prepare(Action? onComplete)
    {
        yield return FlushData.SendAndWait(FlushType.Mission);
        var request = NetworkManager.Request(new HonoraryTitleListApi());
        yield return request;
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
        HonoraryTitleTable = [.. Enumerable.Range(1, ParamTexts.Length).Select(stat => (IReadOnlyList<UserTitleMissionStatus>)
            [.. answer.UserTitleMissionStatuses.Where(list => (int)list.MissionEnchantType == stat)
                .SelectMany(static list => list.UserTitleMissionStatuses).OrderBy(IndexOf)])];
        var all = HonoraryTitleTable.SelectMany(static column => column).ToArray();
        HonoraryTitleCount.Text = $"{all.Count(IsComplete)} / {all.Length}";
        for (var stat = 0; stat < ParamTexts.Length; stat++)
        {
            var bonus = HonoraryTitleTable[stat].Where(IsComplete).Sum(static title => HonoraryTitleListItem.BonusOf(title.HonoraryTitleId));
            ParamTexts[stat].Text = bonus > 0 ? $"+{bonus:0.0}" : "-";
        }

        RecyclingList.Count = HonoraryTitleTable.Max(static column => column.Count);
        RecyclingList.Refresh();
        if (Owner != null)
            Owner.UpdateBadge(PhoneAppType.HonoraryTitle, 0);
        if (all.Where(static title => title.IsNew).Select(static title => title.HonoraryTitleId).ToList() is { Count: > 0 } seen)
            UIManager.I.Run(NetworkManager.Request(new HonoraryTitleChangeNotifyStateApi { Param = { NotifiedHonoraryTitleIds = seen } }));
    }
}
