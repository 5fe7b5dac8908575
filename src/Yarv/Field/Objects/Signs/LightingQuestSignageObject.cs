using Dravik;
using Engine;

namespace Yarv;

/// <summary>A board with quests. A badge shows while there is something new on it.</summary>
public sealed class LightingQuestSignageObject : LightingSchoolMoveObject
{
    [Stored] public SceneObject BadgeObj;

    /// <summary>At hand from when the player first comes near, so that the board opens at once.</summary>
    readonly AssetHolder<SceneObject> panel = new();

    public int BoardId { get; private set; }

    /// <summary>The area whose quests hang there.</summary>
    public int AreaId { get; private set; }

    /// <summary>Who takes what is handed over here; 0 for nobody.</summary>
    public int NpcId { get; private set; }

    public override SchoolSceneState SceneType => SchoolSceneState.TeamQuestSerect;

    protected override bool AvoidUnlockEffect => true;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<LightingQuestSignageObjectParams>();
        (BoardId, NpcId, AreaId) = (told.Board, told.Person, told.Area);
        PlacementObjectManager.I.AddQuestBoardList(this);
        UpdateBadge();
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        Deregister();
    }

    public void UpdateBadge() => BadgeObj.Active = PlacementObjectManager.I.GetQuestBoardBadgeNum(BoardId) > 0;

    protected override string GetLogoButtonTemplateName() => "LogoButtons/BoardLogoButton";

    public override void Enter() => GlobalDataManager.I.QuestManager.VisitBoard(new BoardVisit(this, BoardId, NpcId, AreaId));

    protected override void OnLit(bool isLit)
    {
        if (isLit && !panel.HasAsset && !panel.IsLoading)
            panel.LoadUITemplate(TemplateAttribute.PathOf<PanelQuestBoard>());
    }

    protected override void OnDestroyed()
    {
        panel.Release();
        Deregister();
        base.OnDestroyed();
    }

    void Deregister()
    {
        if (PlacementObjectManager.IsValid)
            PlacementObjectManager.I.RemoveQuestBoardFromList(this);
    }
}
