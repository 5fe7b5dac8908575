using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>An effect of a piece of equipment that stays with its wearer. What is set before it has been loaded holds when it arrives.</summary>
sealed class StayEffect(int id, EquipmentEffectTypeFlag type, Character owner)
{
    /// <summary>Orders by which what belongs behind the character is drawn below it on screens.</summary>
    const int BehindCharacter = 3;

    readonly List<Place> places = [];
    EffectTicket ticket;
    bool isEnabled = true;
    bool isActive = type == EquipmentEffectTypeFlag.Always;
    bool isUILayer;
    bool isGone;
    Vector3 offset;

    public EquipmentEffectTypeFlag Type => type;

    /// <summary>Null until it has been loaded, and when it went with its bone.</summary>
    EffectController? Effect => ticket.Effect;

    /// <param name="bone">Null for the character itself.</param>
    public void Play(Transform? bone) => owner.PlayAssociatedEffect(id, bone == null ? owner.Transform : bone, Arrive);

    /// <summary>Whether the character does what the effect goes with.</summary>
    public void SetActive(bool value)
    {
        isActive = value;
        Emit();
    }

    public void SetEnabled(bool value)
    {
        isEnabled = value;
        Emit();
    }

    public void SetUILayer(bool value)
    {
        if (value == isUILayer)
            return;
        isUILayer = value;
        if (value)
            EnterScreen();
        else
            LeaveScreen();
    }

    /// <summary>Only screens order effects by their wearer.</summary>
    public void SetSortingOrder(int ownerSortingOrder)
    {
        if (Effect == null)
            return;
        foreach (var (renderer, _, sortingLayer, order) in places)
            renderer.Order = ownerSortingOrder + order - (sortingLayer == SortingLayerID.CharacterBase ? BehindCharacter : 0);
    }

    /// <param name="value">In the world.</param>
    public void SetPositionOffset(Vector3 value)
    {
        offset = value;
        if (Effect.Alive() is { } effect)
            effect.LocalPosition = effect.Transform.InversePoint(effect.Transform.Position + value);
    }

    public void Cleanup()
    {
        isGone = true;
        var effect = Effect;
        if (effect == null)
            return;
        LeaveScreen();
        effect.Cleanup();
        if (EffectManager.IsValid)
            EffectManager.I.DestroyAtCacheFromId(id);
    }

    void Arrive(EffectController? arrived)
    {
        if (arrived == null)
            return;
        if (isGone)
        {
            arrived.Cleanup();
            return;
        }

        ticket = new EffectTicket(arrived);
        arrived.IsLoop = true;
        Emit();
        if (isUILayer)
            EnterScreen();
        SetPositionOffset(offset);
    }

    void Emit()
    {
        if (Effect.Alive() is { } effect)
            effect.SetEmissionEnabled(isEnabled && isActive);
    }

    void EnterScreen()
    {
        var renderers = new List<Renderer>();
        if (Effect.Alive() is { } effect)
            effect.GetAll(Scope.Children, renderers);
        foreach (var renderer in renderers)
            places.Add(new Place(renderer, renderer.Object.Layer, renderer.SortingLayerId, renderer.Order));
        foreach (var renderer in renderers)
            (renderer.Object.Layer, renderer.SortingLayerId) = (LayerID.UI, SortingLayerID.UI);

        SetSortingOrder(owner.MySkinnedMeshRenderer.Alive() is { } body ? body.Order : 0);
    }

    /// <summary>Others will use the effect in the world.</summary>
    void LeaveScreen()
    {
        foreach (var (renderer, layer, sortingLayer, order) in places)
            if (renderer != null)
                (renderer.Object.Layer, renderer.SortingLayerId, renderer.Order) = (layer, sortingLayer, order);
        places.Clear();
    }

    /// <summary>Where a part of the effect is drawn in the world.</summary>
    readonly record struct Place(Renderer Renderer, int Layer, int SortingLayer, int Order);
}
