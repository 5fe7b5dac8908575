using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All about a prize, over the list in which it was tapped.</summary>
static class PrizeDetails
{
    /// <param name="item">None for a pupil, or an empty one.</param>
    public static void Open(PanelBase list, GeneralItem? item, ModelGachaJob job)
    {
        if (item is { Id: not 0 })
            PanelItemDetail.Show(list, item, showHowToGet: false);
        else if (job.IsValid && MasterDataManager.I.MasterPlayerCharacterJobs.Get(job.JobId) is { } row)
            list.ShowPanel<PanelJobDetail>(panel => panel.Setup(row));
    }
}
