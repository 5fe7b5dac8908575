using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Calls others, and warps between the points that the field has for it. Its mind chooses the next one, and the room shares that.</summary>
public sealed class Hyades : SummonMonsterBase
{
    /// <summary>The graph's variable for how many points there are.</summary>
    const string WarpMaxNum = "warpMaxNum";

    readonly MonsterStateContext context = new(MonsterKind.Hyades);
    EnemyWarpPoint[] warpPoints = [];

    /// <summary>The point that it went to last; −1 for none.</summary>
    public int WarpPosition { get; private set; } = -1;

    protected override ICharacterStateContext StateContext => context;

    public override void Setup()
    {
        base.Setup();
        WarpPosition = -1;
    }

    /// <summary>Nothing that was shot in its fight stays in the air.</summary>
    public override void SyncDeath()
    {
        base.SyncDeath();
        BulletManager.I.DeleteBullet();
    }

    /// <summary>Goes to the point that its mind has chosen for all clients.</summary>
    public void HyadesWarpAction()
    {
        var index = VistrelDataManager.I.GetActionInt(SyncId);
        if (index < 0 || index >= warpPoints.Length || warpPoints[index] == null)
            return;
        WarpPosition = index;
        WarpTo(warpPoints[index].Transform.Position.AsVector2());
    }

    protected override void SetUpVistrelVariable()
    {
        base.SetUpVistrelVariable();
        if (IsSummon() || !PlacementObjectManager.IsValid)
            return;
        warpPoints = [.. PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<EnemyWarpPoint>().OrderBy(static point => point.EventId)];
        if (MyVistrel != null && warpPoints.Length > 0)
            MyVistrel!.StateMachine.SetVariable(WarpMaxNum, warpPoints.Length);
    }

    protected override void SetupOrderingActionDelegates()
    {
        base.SetupOrderingActionDelegates();
        OrderingActionDelegates["HyadesSummon"] = args => Summon((int)args[0], static monster => monster.MasterEnemy is { SummonsType: > 0 });
        OrderingActionDelegates["HyadesWarpAction"] = _ => HyadesWarpAction();
        OrderingActionDelegates["HyadesWarpCenterPoint"] = _ => HyadesWarpCenterPoint();
    }

    /// <summary>To the middle of its territory, at the height at which it lives: it may stand on a high point.</summary>
    void HyadesWarpCenterPoint()
    {
        if (HasTerritory)
            WarpTo(new Vector2(Territory.Centre.X, RespawnPosition?.Y ?? Transform.Position.Y));
    }

    void WarpTo(Vector2 place)
    {
        Transform.Position = new Vector3(place, 0);
        StageHitCheck.RaycastCenterToGround();
    }
}
