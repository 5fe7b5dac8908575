using System;
using System.Collections;
using Dravik;

namespace Yarv;

/// <summary>For characters with a mind of their own: a node graph.</summary>
public abstract class AIController : ControllerBase
{
    readonly AssetHolder<VistrelAsset> graph = new();

    /// <summary>None until the graph has been loaded.</summary>
    public VistrelBehaviour MyVistrel { get; private set; } = null!;

    /// <summary>The character throws none, whenever it appears.</summary>
    public bool IsInvisibleShadow { get; set; }

    /// <summary>Nothing tells who it is.</summary>
    public bool IsInvisibleName { get; set; }

    /// <summary>Whom the character is after; none for nobody.</summary>
    public BaseObject? Target { get; protected set; }

    /// <summary>The place that others report is never forced on the character.</summary>
    public bool NoSyncPointFlg { get; set; }

    public OwnerType NowOwnerType { get; set; }

    /// <summary>Blows are not reported to the room.</summary>
    public bool IsLockSendDamage { get; set; }

    public DeathSetting DeathCondition { get; set; }

    /// <summary>The character picks its target by chance instead of taking the first in reach.</summary>
    public bool RandomTargetSystem { get; set; }

    public virtual void SearchEnemyRandom(int enemyTeamId)
    {
    }

    public virtual void SetTarget(BaseObject? target)
    {
    }

    public override void Cleanup()
    {
        IsInvisibleShadow = IsInvisibleName = false;
        base.Cleanup();
    }

    /// <summary>Loads the graph of that number and lets the character run a copy.</summary>
    /// <param name="onComplete">Also runs when there is none; the character just stands then.</param>
    protected IEnumerator SetupGraph(int aiId, Action? onComplete = null)
    {
        DropGraph();
        yield return graph.Load(AssetPath.AI.Of(aiId));
        if (graph.Asset != null)
        {
            MyVistrel = FsmUtility.AddBehaviour(Object, graph.Asset!.Root);
            MyVistrel.AiId = aiId;
            MyVistrel.IsReturn = true;
        }

        onComplete?.Invoke();
    }

    protected override void OnDestroyed()
    {
        DropGraph();
        graph.Release();
    }

    void DropGraph()
    {
        if (MyVistrel != null)
            DestroyNow(MyVistrel);
        MyVistrel = null!;
    }
}
