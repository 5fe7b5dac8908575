using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The root of a visual effect: particles, animations and pictures that play together for a while, go with a parent if they have one, and
/// return to their pool.
/// </summary>
public sealed class EffectController : CacheableObject
{
    /// <summary>Units of the canvas in one of the field's.</summary>
    static readonly Vector3 ScreenScale = new(150, 150, 1);

    /// <summary>Seconds of a run.</summary>
    [Stored] public float Time = float.PositiveInfinity;

    /// <summary>The renderers stay on the layers that the template gives them.</summary>
    [Stored] public bool UseOriginLayer;

    readonly List<ParticleSystem> particles = [];
    readonly List<Animator> animators = [];
    readonly List<Renderer> renderers = [];
    readonly List<EffectControllerUi> uiEffects = [];
    (int Layer, int Order)[] places = [];
    Color[] colours = [];
    int ownLayer;
    float timeCounter;
    float speed = 1;
    bool isVisible = true;
    bool isShown = true;
    bool isNew;
    bool dependPosition = true;
    bool dependRotation = true;
    bool dependScale = true;

    /// <summary>Its kind.</summary>
    public int EffectId { get; internal set; }

    /// <summary>How often the effect has been taken out of its pool.</summary>
    public int Use { get; private set; }

    /// <summary>Plays until somebody ends it.</summary>
    public bool IsLoop { get; set; }

    /// <summary>Goes back to its pool at the end of its run. Otherwise it waits, unseen, for its user.</summary>
    public bool IsAutoCache { get; set; } = true;

    /// <summary>Plays to its end although the action that began it is over.</summary>
    public bool IsPlayFinish { get; set; }

    /// <summary>What the effect goes with. It isn't a child of it, and ends where it is when that is destroyed.</summary>
    public Transform? ParentTransform
    {
        get;
        set
        {
            field = value;
            HasParent = value != null;
        }
    }

    /// <summary>From the parent, or in the world without one; as are rotation and scale.</summary>
    public Vector3 LocalPosition { get; set; }

    public Quaternion LocalRotation { get; set; } = Quaternion.Identity;

    public Vector3 LocalScale { get; set; } = Vector3.One;

    /// <summary>In the world.</summary>
    public Vector3 Position
    {
        get => ParentTransform == null ? LocalPosition : ParentTransform.Point(LocalPosition);
        set => LocalPosition = ParentTransform == null ? value : ParentTransform.InversePoint(value);
    }

    /// <summary>Called once, when the effect goes back to its pool.</summary>
    public Action? OnCache { get; set; }

    public bool EnableUpdate => Working;

    bool HasParent { get; set; }

    /// <summary>Chooses what the effect takes over from its parent.</summary>
    public void SetDepend(bool isDependScale, bool isDependRotation, bool isDependPosition) =>
        (dependScale, dependRotation, dependPosition) = (isDependScale, isDependRotation, isDependPosition);

    public void SetSpeed(float value)
    {
        speed = value;
        foreach (var system in particles)
            system.Speed = value;
        foreach (var animator in animators)
            animator.Speed = value;
    }

    public void SetSortingLayerID(int layerID)
    {
        foreach (var renderer in renderers)
            renderer.SortingLayerId = layerID;
    }

    public void SetSortingLayerName(string layerName) => SetSortingLayerID(SortingLayer.Id(layerName));

    public void SetSortingOrder(int sortingOrder)
    {
        foreach (var renderer in renderers)
            renderer.Order = sortingOrder;
    }

    /// <summary>Shows the effect over a part of the interface, until it goes back to its pool.</summary>
    /// <param name="sortingOrder">Among what lies on the canvas.</param>
    public void ShowOnScreen(int sortingOrder)
    {
        LocalScale = ScreenScale;
        Object.SetLayer(LayerID.UI, children: true);
        SetSortingLayerID(SortingLayerID.UI);
        SetSortingOrder(sortingOrder);
    }

    /// <summary>Hides the particles; they go on unseen.</summary>
    public void SetVisible(bool value)
    {
        isVisible = value;
        ShowParticles();
    }

    public void SetEmissionEnabled(bool value)
    {
        foreach (var system in particles)
            system.Emission = value;
    }

    /// <summary>Starts the run anew.</summary>
    public void Play()
    {
        Object.Active = true;
        timeCounter = Time;
    }

    public void Stop()
    {
        if (Initialized)
            Object.Active = false;
    }

    /// <summary>Gives the effect back to its pool.</summary>
    public void Cleanup()
    {
        if (EffectManager.IsValid)
            EffectManager.I.Destroy(this);
    }

    public void OnUpdate(float deltaTime)
    {
        timeCounter -= speed * deltaTime;
        var isOrphan = HasParent && ParentTransform == null;
        if (!isOrphan && (IsLoop || timeCounter > 0))
            UpdatePosition();
        else if (isOrphan || IsAutoCache)
            Cleanup();
        else
            Stop();
    }

    public void OnLateUpdate()
    {
        if (isNew)
            UpdatePosition();       // its user has placed it since; the first picture shows it there
        isNew = false;
        ShowParticles();
        foreach (var effect in uiEffects)
            effect.OnLateUpdate(Transform.Position, Transform.LocalScale);
    }

    /// <summary>Places the effect where its parent is now.</summary>
    public void UpdatePosition()
    {
        if (ParentTransform == null)
        {
            Place(LocalPosition, LocalRotation, LocalScale);
            return;
        }

        var parent = ParentTransform;
        Place(
            !dependPosition ? LocalPosition : dependRotation ? parent.Point(LocalPosition) : parent.Position + LocalPosition,
            dependRotation ? parent.Rotation * LocalRotation : LocalRotation,
            dependScale ? parent.Scale * LocalScale : LocalScale);
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        Use++;
        ParentTransform = null;
        OnCache = null;
        (isNew, IsLoop, IsAutoCache, IsPlayFinish) = (true, false, true, false);
        SetDepend(true, true, true);
        (LocalPosition, LocalRotation, LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        Transform.LocalScale = Vector3.One;
        if (Object.Layer != ownLayer)
            Object.SetLayer(ownLayer, children: true);
        for (var i = 0; i < renderers.Count; i++)
            (renderers[i].SortingLayerId, renderers[i].Order) = places[i];
        for (var i = 0; i < particles.Count; i++)
            particles[i].Colour = colours[i];
        SetSpeed(1);
        SetVisible(true);
        SetEmissionEnabled(true);
        timeCounter = Time;
        foreach (var system in particles)
            system.Play(false);
        foreach (var effect in uiEffects)
            effect.Play();
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        var ended = OnCache;
        OnCache = null;
        ended?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ownLayer = Object.Layer;
        GetAll(Scope.Children, particles, true);
        GetAll(Scope.Children, animators, true);
        GetAll(Scope.Children, renderers);
        GetAll(Scope.Children, uiEffects);
        if (!UseOriginLayer)
            SetSortingLayerID(SortingLayerID.Effect3D);
        places = [.. renderers.ConvertAll(static renderer => (renderer.SortingLayerId, renderer.Order))];
        colours = [.. particles.ConvertAll(static system => system.Colour)];
    }

    /// <summary>Who is hidden shows no sparks either.</summary>
    void ShowParticles()
    {
        var shows = isVisible && (ParentTransform == null || ParentTransform.Object.ActiveInTree);
        if (shows == isShown)
            return;
        isShown = shows;
        foreach (var system in particles)
            system.Enabled = shows;
    }

    void Place(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Transform.LocalScale = scale;
        Transform.Rotation = rotation;
        Transform.Position = position;
    }
}
