/*
 * Counts blows against a placed object for one player alone: no code here tells the room. Save
 * data sets how many blows it takes and the size of its collider. Damage passes a blow that finds
 * the object active to Hit, which takes one off endurance, and Break completes the object once
 * none is left. Mend refills the count, both at setup and when a completed object stands again.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Something that breaks after a number of blows, however hard they are. Each player breaks his own.</summary>
public sealed class BreakObject : PlacementObject
{
    const double ShakeTime = 0.2;
    const float OutlineSize = 2;

    static readonly Vector3 Shake = new(0.5f, 0, 0);

    /// <summary>The part that shakes.</summary>
    [Stored] public SceneObject ObjectRoot;

    /// <summary>What blows meet.</summary>
    [Stored] public BoxCollider2D HitCollider;

    [Stored] public float OffsetBalloonPositionY;
    [Stored] public string HitSeName = "";
    [Stored] public string BreakSeName = "";

    /// <summary>0 for none.</summary>
    [Stored] public int BreakEffectId;

    int endurance = 1;
    int maxEndurance = 1;
    ISoundSource? hitSe;
    ISoundSource? breakSe;
    Tween? shake;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<BreakObjectParams>();
        (maxEndurance, HitCollider.Size, HitCollider.Offset) = (told.Endurance, told.Size, told.Offset);
        CacheColliderInfo();
        Object.Active = MyState != PlacementObjectState.Completed;
        if (Object.Active)
            Mend();
    }

    public override Vector3 GetBalloonPosition() => base.GetBalloonPosition() + new Vector3(0, OffsetBalloonPositionY, 0);

    /// <summary>
    /// The state is read after the base has handled the blow, and the answer is the base's, whether
    /// or not the blow counted here.
    /// </summary>
    public override bool Damage(DamageData damage)
    {
        var isTaken = base.Damage(damage);
        if (MyState == PlacementObjectState.Active)
            Hit();
        return isTaken;
    }

    /// <summary>
    /// Ignores sendParams, so breaking stays with this player. The old MyState must be compared
    /// before it is overwritten, or an object that stands again would keep its used-up endurance.
    /// </summary>
    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        var isBroken = state == PlacementObjectState.Completed;
        if (!isBroken && MyState == PlacementObjectState.Completed)
            Mend();
        MyState = state;
        Object.Active = !isBroken;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (BreakEffectId != 0)
            EffectManager.I.PreInstantiateAsync(BreakEffectId, 1);
        hitSe = LoadSound(HitSeName);
        breakSe = LoadSound(BreakSeName);
        OutlineController ??= new PlacementObjectOutlineController(this, OutlineSize);
    }

    protected override void OnDestroyed()
    {
        RemoveGauge();
        hitSe?.Release();
        breakSe?.Release();
        base.OnDestroyed();
    }

    /// <summary>What stands again is whole.</summary>
    void Mend()
    {
        endurance = maxEndurance;
        if (HpGauge == null && UIManager.I.PanelCharacterInformation.Alive() is { } layer)
            layer.CreateHPGauge(this, new Color(1, 0, 0));
    }

    void Hit()
    {
        // Finishes a shake that is still running, so that two never move the part at once.
        shake?.Complete();
        shake = ObjectRoot.Transform.Shake(Placement.Position, Shake, ShakeTime, 80);
        hitSe?.Play();
        endurance--;
        if (HpGauge != null)
        {
            // With an endurance of 0 in the save data, the first blow makes it -1 and the gauge
            // still gets 0.
            HpGauge.SetUpGaugeData(System.Math.Max(endurance, 0), maxEndurance);
            HpGauge.ResetVisibleTimer();
        }

        // An endurance of 3 goes 2, 1, 0, so the third blow breaks it.
        if (endurance < 1)
            Break();
    }

    void Break()
    {
        breakSe?.Play();
        if (BreakEffectId != 0)
            EffectManager.I.Create(BreakEffectId, Transform.Position);
        ChangeState(PlacementObjectState.Completed, false);
        RemoveGauge();
    }
}
