using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Hangs over the lure and tells when to tap.</summary>
public sealed class FishingHitIcon : BehaviourBase
{
    /// <summary>In pixels of the stage, from the lure.</summary>
    static readonly Vector3 IconOffset = new(0, 20, 0);

    const float Hop = 12;

    [Stored] public RectTransform Fish;

    /// <summary>Asks for one tap.</summary>
    [Stored] public SceneObject TapText;

    /// <summary>Asks for as many as one can.</summary>
    [Stored] public SceneObject RendaText;

    Tween? animation;
    Vector2 fishPlace;

    public void OnUpdate(Vector3 worldPosition)
    {
        if (CameraManager.I.TryGet2DPosition(worldPosition, IconOffset, out var place))
            Transform.Position = place with { Z = 0 };
    }

    /// <summary>A fish has bitten.</summary>
    public void PlayHit(Vector3 worldPosition)
    {
        Show(worldPosition, isRenda: false);
        Transform.LocalScale = Vector3.Zero;
        animation = new TweenSequence().Append(Transform.ScaleTo(1, 0.125))
            .Join(Fish.AnchorTo(Axis.Y, fishPlace.Y + Hop, 0.2).Ease(Ease.OutQuad).Loops(4, Loop.BackAndForth)).On(this);
    }

    /// <summary>The fish is hooked.</summary>
    public void PlayRenda(Vector3 worldPosition)
    {
        Show(worldPosition, isRenda: true);
        OnTap();
    }

    /// <summary>Beats anew from its full size.</summary>
    public void OnTap()
    {
        animation?.Kill();
        Transform.LocalScale = Vector3.One;
        animation = new TweenSequence().Append(Transform.ScaleTo(0.8f, 0.4)).Append(Transform.ScaleTo(1, 0.4)).Loops(-1).On(this);
    }

    public void Stop()
    {
        Cleanup();
        Object.Active = false;
    }

    public void Cleanup()
    {
        animation?.Kill();
        animation = null;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        fishPlace = Fish.AnchoredPosition;
    }

    void Show(Vector3 worldPosition, bool isRenda)
    {
        Cleanup();
        Fish.AnchoredPosition = fishPlace;
        Object.Active = true;
        (TapText.Active, RendaText.Active) = (!isRenda, isRenda);
        OnUpdate(worldPosition);
    }
}
