using Dravik;
using Engine;
using Yarv.Network;
using Yarv.Proto.Game2room;

namespace Yarv;

// The points and the time of a boss rush, in place of what a dungeon shows.
public sealed partial class PanelBattle
{
    readonly AssetHolder<SceneObject> panelPointViewAsset = new();

    /// <summary>The newest notice, also while the view is still being loaded.</summary>
    RushNotifyApiParam? rush;

    int rushScore;
    PanelPointView? pointView;

    /// <summary>Null outside of a boss rush.</summary>
    PanelPointView? PointView => pointView == null ? null : pointView;

    /// <summary>The room tells how the rush goes.</summary>
    public void UpdatePointView(RushNotifyApiParam param)
    {
        rush = param;
        if (param.State == RushState.End)
        {
            ReleasePointView();
            return;
        }

        if (PointView != null)
            PointView.SetRush(param.State, param.StartAt);
        else if (!panelPointViewAsset.IsLoading)
            panelPointViewAsset.LoadUITemplate("BattleEvent/PanelPointView", CreatePointView);
    }

    /// <summary>The room tells of points.</summary>
    public void UpdatePointViewParam(RushPointNotifyApiParam param)
    {
        if (PointView == null)
            return;
        rushScore = param.TotalPoint;
        if (param.AddPoint > 0 && CharacterManager.I.FindCharacterFromSyncID(param.SyncId, TeamID.Enemy, out var beaten))
            CatchScore(beaten, Engine.Random.Float(0.7f, 0.8f), () => ShowScore(param.AddPoint));
        else
            ShowScore(param.AddPoint);
        foreach (var bonus in param.Bonuses)
            TellBonus(bonus);
        PointView.UpdateComboCount(param.ComboNum);
    }

    void CreatePointView(SceneObject template)
    {
        if (rush is not { State: not RushState.End } notice)
            return;
        pointView = Instantiate(template, Transform).Get<PanelPointView>()!;
        pointView.OnRetireAction = OnClickRetireButton;
        pointView.UpdateViewScore(rushScore = notice.TotalPoint);
        pointView.UpdateComboCount(notice.ComboNum);
        pointView.SetRush(notice.State, notice.StartAt);
        ShowDungeonSigns(isInside: false, isRun: false);
        UpdateBonusPlateList();
    }

    /// <summary>Points that were on their way show the newest total when they land.</summary>
    void ShowScore(int added)
    {
        if (PointView != null && added > 0)
            PointView.UpdateViewScore(rushScore, added);
    }

    void TellBonus(RushBonus bonus)
    {
        ShowScore(bonus.Point);

        // One line at a time: those that wait would still be told when the rush is long over.
        if (!InformationManager.IsPlaying && MasterDataManager.I.MasterRushBonuses.Get(bonus.RushBonusId) is { } master)
            InformationManager.Play($"{master.Desc}     <color=yellow>+{bonus.Point}pt</color>", InformationType.Enemy, 2);
    }

    void ReleasePointView()
    {
        if (PointView != null)
            Destroy(PointView.Object);
        pointView = null;
        panelPointViewAsset.Release();
    }
}
