using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A capsule that the player has won. It pops out spinning, takes its place in the fan of all that came with it, flashes, and waits to be
/// carried to the machine on the HUD.
/// </summary>
public sealed class CatchCard : CacheableObject
{
    const double PopTime = 0.5;

    /// <summary>Between where it came from and its place in the fan.</summary>
    const float FanRadius = 4;

    /// <summary>Degrees a second, on its way to the machine.</summary>
    const float SpinSpeed = 480;

    /// <summary>By rarity.</summary>
    [Stored] public SpriteRenderer[] RareSprites = [];

    /// <summary>In place of them for capsules of an event.</summary>
    [Stored] public SpriteRenderer EventSprite;

    [Stored] public Transform CapsuleRoot;

    /// <summary>The capsule itself. Its pictures come with its kind.</summary>
    [Stored] public SceneObject Capsule;

    [Stored] public SceneObject CapsuleS;
    [Stored] public SceneObject CharaCapsule;

    /// <summary>Around common capsules, until they have been seen.</summary>
    [Stored] public SceneObject Light;

    /// <summary>Behind rare ones, once they have flashed.</summary>
    [Stored] public SceneObject CapsuleSLight;

    [Stored] public SpriteRenderer CapsuleSSprite;
    [Stored] public TrailRenderer Trail;

    readonly CapsuleFaces faces = new();
    readonly PropertyBlock pictures = new();
    readonly List<Renderer> renderers = [];
    AssetRef<Texture>? texture;
    Action<CatchCard>? onComplete;
    Vector3 flashScale;
    Vector3 lightScale;
    int use;
    bool isSpinning;
    float angle;

    /// <param name="coreIndex">Its place among the capsules of one drop.</param>
    /// <param name="argOnComplete">Runs when the capsule has been seen.</param>
    public void SetupCatch(int coreId, int coreIndex, int coreNum, CoreRare rare, Action<CatchCard> argOnComplete)
    {
        onComplete = argOnComplete;
        var isOfEvent = rare == CoreRare.Ss && MasterDataManager.I.MasterCores.Get(coreId) is { EventId: not 0 };
        var isRare = rare >= CoreRare.S;
        (Capsule.Active, CapsuleS.Active, CharaCapsule.Active) = (!isRare || isOfEvent, rare == CoreRare.S, rare == CoreRare.Ss && !isOfEvent);
        Light.Active = !isRare;
        (isOfEvent ? EventSprite : RareSprites[(int)rare]).Object.Active = true;
        if (CharaCapsule.Active)
            faces.Load(GlobalDataManager.I.UnlockedCharaIds);

        var place = Transform.Position + FanPlace(coreIndex, coreNum);
        if (!Capsule.Active)
        {
            Pop(place, isRare);
            return;
        }

        var asked = use;
        IconManager.LoadCapsuleSmallTexture(coreId, rare, arrived =>
        {
            if (this == null || asked != use)
            {
                arrived?.Release();
                return;
            }

            texture = arrived;
            if (arrived is not null)
                Wear(arrived.Asset);
            Pop(place, isRare);
        });
    }

    /// <summary>It leaves the field for the HUD.</summary>
    public void OnStartMoveToMachine()
    {
        Object.SetLayer(LayerID.UI, children: true);
        SetSortingLayer(SortingLayer.Id("UI"), -1);
        Transform.LocalScale *= FieldToHud.Scale;
        isSpinning = true;
        Trail.Clear();
        Trail.Enabled = true;
    }

    /// <summary>The machine has it.</summary>
    public void OnArriveAtMachine()
    {
        isSpinning = Trail.Enabled = false;
        CapsuleRoot.LocalRotation = Quaternion.Identity;
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        use++;
        Object.SetLayer(LayerID.Effect3D, children: true);
        SetSortingLayer(SortingLayerID.Effect3D, 0);
        foreach (var sprite in RareSprites)
            sprite.Object.Active = false;
        EventSprite.Object.Active = CapsuleSLight.Active = CapsuleSSprite.Object.Active = false;
        Trail.Enabled = isSpinning = false;
        angle = 0;
        Light.Transform.LocalScale = lightScale;
        Transform.LocalScale = Vector3.Zero;
    }

    public override void FinalForCache()
    {
        use++;
        onComplete = null;
        Tween.Kill(Transform);
        faces.Release();
        texture?.Release();
        texture = null;
        base.FinalForCache();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (flashScale, lightScale) = (CapsuleSSprite.Transform.LocalScale, Light.Transform.LocalScale);
        GetAll(Scope.Children, renderers);
    }

    protected override void OnFrame()
    {
        if (isSpinning)
            CapsuleRoot.LocalAngles = new Vector3(0, 0, angle += SpinSpeed * (float)Clock.Delta);
        if (CharaCapsule.Active && faces.Next() is { } face)
            Wear(face);
    }

    /// <summary>From left to right over a half circle; a single one straight up.</summary>
    static Vector3 FanPlace(int index, int count)
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * (index + 1) / (count + 1));
        return new Vector3(-cos, sin, 0) * FanRadius;
    }

    void Wear(Texture picture)
    {
        pictures.Set(GraphicsManager.I.PropertyID.MainTex, picture);
        (Capsule.Active ? Capsule : CharaCapsule).Get<MeshRenderer>()!.SetBlock(pictures);
    }

    void SetSortingLayer(int layer, int order)
    {
        foreach (var renderer in renderers)
            (renderer.SortingLayerId, renderer.Order) = (layer, order);
    }

    void Pop(Vector3 place, bool isRare)
    {
        SoundManager.I.PlayOnce(SoundType.SE, Cues.CardTurns);
        EffectManager.I.Create(Effects.Caught, Transform.Position);
        var steps = new TweenSequence()
            .Append(Transform.ScaleTo(1, PopTime).From(Vector3.Zero).Ease(Ease.OutBack))
            .Join(Transform.MoveTo(place, PopTime).Ease(Ease.OutQuad))
            .Join(CapsuleRoot.LocalTurnTo(new Vector3(0, 0, 360), PopTime, Turn.Full).From(Vector3.Zero).Ease(Ease.OutQuad));
        if (isRare)
            Flash(steps);
        else
            steps.Interval(0.5).Append(Light.Transform.ScaleTo(0, 0.25));
        steps.On(Transform).OnComplete(() =>
        {
            Light.Active = false;
            onComplete?.Invoke(this);
        });
    }

    void Flash(TweenSequence steps)
    {
        CapsuleSSprite.Object.Active = true;
        steps
            .Join(CapsuleSSprite.FadeTo(1, 0.4).From(0).Ease(Ease.InQuad))
            .Join(CapsuleSSprite.Transform.ScaleTo(flashScale, 0.4).From(flashScale * 10).Ease(Ease.InQuad))
            .Callback(() => (CapsuleSSprite.Object.Active, CapsuleSLight.Active) = (false, true))
            .Interval(0.4);
    }
}
