/*
 * Hands out gauges for objects of the field from one pool per kind, looks after the name labels
 * and the one cursor over the player's character, and hides or shows them all through the panel's
 * canvas group. OnCreated prepares the pools and gaugeRoot, so it has to run before any gauge is
 * created. The Create methods for gauges go through Take, which puts the gauge below gaugeRoot,
 * and then set owner, colour, place or visibility as its kind needs. OnLateFrame lays out the
 * labels, and CleanupBattle tidies the pools and detaches the cursor.
 */
using System;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.LabelNames;

namespace Yarv;

/// <summary>
/// The layer of all that hangs on characters of the field: names, gauges, and the mark over the player's own character. Hiding it nests.
/// </summary>
public sealed class PanelCharacterInformation : PanelBase
{
    /// <summary>Of the boss's bar, below the upper edge.</summary>
    public const float BossGaugeY = 460;

    const float GuardBreakGaugeY = 336;

    [Stored] public SceneObject HpGaugeObject;
    [Stored] public SceneObject BossHpGaugeObject;
    [Stored] public SceneObject GuardBreakGaugeObject;
    [Stored] public SceneObject RescueGaugeObject;
    [Stored] public SceneObject MyUserCursorObj;
    [Stored] public LabelLevelAndNameManager LabelLevelAndNameManager = new();

    readonly CachedObjectPool<AttachedHPGauge> cachedHpGauge = new(3, 20);
    readonly CachedObjectPool<AttachedBossHPGauge> cachedBossHpGauge = new(1, 1);
    readonly CachedObjectPool<AttachedOtherGauge> cachedOtherGauge = new(1, 1);
    readonly CachedObjectPool<RescueGauge> cachedRescueGauge = new(3, 20);
    readonly Locker hideLocker = new();
    /// <summary>
    /// Parent of the gauges from Take. FindBossGaugeY searches its children for places already
    /// taken, so boss bars have to stay directly below it.
    /// </summary>
    Transform gaugeRoot = null!;
    /// <summary>
    /// Null until the first AttachMyUserCursor; detaching leaves it set, so that the same cursor
    /// serves again.
    /// </summary>
    MyUserCursor? myUserCursor;

    public bool IsHidden => hideLocker.IsLocked;

    public static Color GetGaugeColor(int teamId) => teamId switch
    {
        TeamID.Character => new Color(0.5f, 0.9f, 0.35f),
        TeamID.None => Color.White,
        _ => new Color(1, 0.36f, 0.3f),
    };

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>Does nothing for a character that has one, or hides its name.</summary>
    public void CreateLabelLevelAndName(Character attachChara, bool isUser)
    {
        // Null matches no type pattern, so a character without a living controller, or with one
        // that isn't an AI, still gets its label.
        if (attachChara.LabelLevelAndName == null && attachChara.Controller.Alive() is not AIController { IsInvisibleName: true })
            LabelLevelAndNameManager.Create(attachChara, isUser);
    }

    public void RemoveLabelLevelAndName(LabelLevelAndName label) => LabelLevelAndNameManager.Remove(label);

    public void SetLabelNameActive(bool active) => LabelLevelAndNameManager.SetActive(active);

    /// <summary>The player aims at somebody else, or at nobody.</summary>
    public void OnChangeTarget(Character? target) => LabelLevelAndNameManager.OnChangeTarget(target);

    /// <summary>For people it appears in danger; for all others when they are hit.</summary>
    public AttachedHPGauge CreateHPGauge(BaseObject gaugeOwner, Color color) =>
        CreateHPGauge(gaugeOwner, gaugeOwner is Character { StateParam.IsPinch: true }, color);

    /// <summary>
    /// The value of isPinch counts only for teams other than Enemy and None, whose gauges start
    /// hidden whatever it says. The overload above reads it from the owner, and gets false for an
    /// object that is no Character.
    /// </summary>
    public AttachedHPGauge CreateHPGauge(BaseObject gaugeOwner, bool isPinch, Color color)
    {
        var gauge = Take(cachedHpGauge, HpGaugeObject, Vector3.One);
        gauge.SetOwner(gaugeOwner);
        gauge.SetGaugeBarColor(color);
        if (gaugeOwner.TeamId is TeamID.Enemy or TeamID.None)
            gauge.SetVisible(false);
        else
            gauge.SetPinchCheck(isPinch);
        return gauge;
    }

    /// <summary>The wide bar at the upper edge; a second boss has his below the first.</summary>
    public AttachedBossHPGauge CreateBossHPGauge(BaseObject gaugeOwner)
    {
        var gauge = Take(cachedBossHpGauge, BossHpGaugeObject, new Vector3(0.9f, 0.9f, 1));
        var rect = (RectTransform)gauge.Transform;
        // As wide as the panel before scaling; with the 0.9 from Take, a panel of 1000 units gets
        // a bar of 900.
        rect.Size = rect.Size with { X = MyRectTransform.Size.X };
        gauge.SetVisibleGauge(gaugeOwner);
        gauge.SetGaugeBarColor(new Color(1, 0, 0));
        gauge.SetVisible(false);
        gauge.SetGaugePosition(new Vector2(0, FindBossGaugeY(gauge)));
        return gauge;
    }

    /// <summary>
    /// Comes back hidden and at a fixed height; no free place is searched for, as is done for boss
    /// bars.
    /// </summary>
    public AttachedOtherGauge CreateGuardBreakGauge(BaseObject gaugeOwner)
    {
        var gauge = Take(cachedOtherGauge, GuardBreakGaugeObject, Vector3.One);
        gauge.SetVisibleGauge(gaugeOwner);
        gauge.SetVisible(false);
        gauge.SetGaugePosition(new Vector2(0, GuardBreakGaugeY));
        return gauge;
    }

    public RescueGauge CreateRescueGauge(BaseObject owner)
    {
        var gauge = Take(cachedRescueGauge, RescueGaugeObject, Vector3.One);
        gauge.SetOwner(owner);
        // Shown from the start, unlike the boss and guard break gauges.
        gauge.SetVisible(true);
        return gauge;
    }

    public MyUserCursor AttachMyUserCursor(Character targetChara)
    {
        if (myUserCursor == null)
        {
            myUserCursor = Instantiate(MyUserCursorObj, Transform).Get<MyUserCursor>()!;
            // Set here so that the copy doesn't depend on whether the template is stored active.
            myUserCursor.Object.Active = true;
            (myUserCursor.Transform.LocalPosition, myUserCursor.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        }

        myUserCursor.Attach(targetChara);
        return myUserCursor;
    }

    public void DettachMyUserCursor()
    {
        if (myUserCursor != null)
            myUserCursor.Dettach();
    }

    /// <summary>A battle is over.</summary>
    public void CleanupBattle()
    {
        cachedHpGauge.CleanupInvalidObjects();
        cachedBossHpGauge.CleanupInvalidObjects();
        cachedOtherGauge.CleanupInvalidObjects();
        cachedRescueGauge.CleanupInvalidObjects();
        DettachMyUserCursor();
    }

    /// <summary>Switches the signs over all people to talk to.</summary>
    public void EnabledNpcBalloons(bool enabled, bool force)
    {
        foreach (var balloon in NPCQuestBalloon.All)
            balloon.EnabledBalloon(enabled, force);
    }

    public void Hide()
    {
        hideLocker.Lock();
        // Only the alpha changes and no object is switched off; OnLateFrame doesn't ask for
        // IsHidden and goes on placing labels.
        MyCanvasGroup.Alpha = 0;
    }

    public void Show()
    {
        hideLocker.Unlock();
        // Each Hide needs its own Show: after two calls of Hide, the first Show leaves the lock
        // held and the alpha at 0.
        if (!hideLocker.IsLocked)
            MyCanvasGroup.Alpha = 1;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        LabelLevelAndNameManager.Initialize(Transform);
        cachedHpGauge.CreateHangingRootObject(Transform);
        cachedBossHpGauge.CreateHangingRootObject(Transform);
        cachedOtherGauge.CreateHangingRootObject(Transform);
        cachedRescueGauge.CreateHangingRootObject(Transform);
        gaugeRoot = new SceneObject("GaugeRoot").MakeRect();
        gaugeRoot.SetParent(Transform, keepWorld: false);
    }

    /// <summary>After the cameras have moved.</summary>
    protected override void OnLateFrame()
    {
        var edge = PanelMatchingMain.LowerEdge;
        // The higher of the two edges counts: 200 and 350 give 350. Without a HUD, the edge of
        // PanelMatchingMain is used alone.
        LabelLevelAndNameManager.Layout(Transform, LocalPlayer.Hud() is { } hud ? MathF.Max(edge, hud.LowerEdge) : edge);
    }

    T Take<T>(CachedObjectPool<T> pool, SceneObject template, Vector3 scale) where T : CacheableObject, new()
    {
        var gauge = CacheableObject.InstantiateOrDequeue<T>(pool, template, gaugeRoot)!;
        // Set on each call, since a gauge that comes back from the pool may still have another
        // scale.
        gauge.Transform.LocalScale = scale;
        return gauge;
    }

    /// <summary>The highest place that no other boss has.</summary>
    float FindBossGaugeY(AttachedBossHPGauge gauge)
    {
        // Goes down from BossGaugeY by one bar's height at a time. With bars 60 high at 460 and
        // 340, it finds 460 taken and returns 400, so a gap is filled before the row grows.
        var y = BossGaugeY;
        // The gauge itself is left out because Take has already put it below gaugeRoot, perhaps
        // with its place from an earlier use. Comparing floats exactly relies on places that come
        // from the same steps, so the bars should share one height, and that must not be zero or
        // the loop could not leave a taken place.
        while (gaugeRoot.Children.Any(child => child != gauge.Transform && child.Get<AttachedBossHPGauge>() is { Initialized: true }
            && ((RectTransform)child).AnchoredPosition.Y == y))
            y -= ((RectTransform)gauge.Transform).Size.Y;
        return y;
    }
}
