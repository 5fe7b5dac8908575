using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The layer of the bars that stories and presentations show for a boss.</summary>
public sealed class PanelEventData : PanelBase
{
    [Stored] public SceneObject BossHpGaugeObject;

    readonly CachedObjectPool<AttachedBossHPGauge> cachedBossHpGauge = new(1, 1);

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>A hidden bar for a boss; whoever asks shows it.</summary>
    public AttachedBossHPGauge CreateBossHPGauge(BaseObject gaugeOwner)
    {
        var gauge = CacheableObject.InstantiateOrDequeue<AttachedBossHPGauge>(cachedBossHpGauge, BossHpGaugeObject, Transform)!;
        var rect = (RectTransform)gauge.Transform;
        (rect.Size, rect.LocalScale) = (rect.Size with { X = MyRectTransform.Size.X }, new Vector3(0.9f, 0.9f, 1));
        gauge.SetVisibleGauge(gaugeOwner);
        gauge.SetGaugeBarColor(new Color(1, 0, 0));
        gauge.SetVisible(false);
        return gauge;
    }

    public void CleanupData() => cachedBossHpGauge.CleanupInvalidObjects();

    protected override void OnCreated()
    {
        base.OnCreated();
        cachedBossHpGauge.CreateHangingRootObject(Transform);
    }
}
