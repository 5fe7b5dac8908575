using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

// Effects that the character plays, and the parts of its body that they hang on.
public abstract partial class Character
{
    readonly List<EffectController> associatedPlayingEffect = [];
    TransformHolder? keepTransform;

    /// <summary>Parts that are looked up often.</summary>
    protected virtual string[] GetKeepTransformNames() => ["Root"];

    public override Transform? GetKeepTransform(string transformName)
    {
        if (keepTransform is null)
        {
            keepTransform = new TransformHolder();
            keepTransform.Setup(GetKeepTransformNames(), Transform);
        }

        return keepTransform[transformName];
    }

    /// <summary>Plays an effect on a part of the body; without a name on the character itself.</summary>
    public void PlayEffect(int id, string parentName, Vector3 offset, Action<EffectController?>? onComplete = null) =>
        PlayEffect(id, SearchTransform(parentName), offset, onComplete);

    public void PlayEffect(int id, Transform? parent, Vector3 offset, Action<EffectController?>? onComplete = null)
    {
        parent = parent == null ? Transform : parent;
        EffectManager.I.Create(id, parent!, effect =>
        {
            if (effect != null)
            {
                effect!.ParentTransform = parent;
                effect.LocalPosition = offset;
                effect.UpdatePosition();
            }

            onComplete?.Invoke(effect);
        });
    }

    /// <summary>An effect of a timeline.</summary>
    /// <param name="rotation">In degrees.</param>
    /// <param name="isDependPosition">Off, the effect stays where it begins.</param>
    /// <param name="isPlayFinish">The effect plays on when the timeline has ended.</param>
    public virtual void UpdateEffectFromAction(
        int id, bool onoff, string parentName, Vector3 offset, Vector3 rotation, Vector3 scale,
        bool isDependScale, bool isDependRotation, bool isDependPosition, bool isPlayFinish, Action<EffectController?>? onComplete)
    {
        if (!onoff)
            return;
        PlayEffect(id, parentName, offset, effect =>
        {
            if (effect != null)
            {
                effect!.SetDepend(isDependScale, isDependRotation, isDependPosition);
                effect.LocalPosition = isDependPosition || effect.ParentTransform.Alive() is not { } parent ? offset
                    : isDependRotation ? parent.Point(offset) : parent.Position + offset;
                effect.LocalRotation = Rotations.FromAngles(rotation);
                effect.LocalScale = scale;
                effect.IsPlayFinish = isPlayFinish;
                effect.UpdatePosition();
            }

            onComplete?.Invoke(effect);
        });
    }

    /// <summary>Plays an effect that is hidden with the character.</summary>
    public void PlayAssociatedEffect(int id, Vector3 offset = default, Action<EffectController?>? onComplete = null) =>
        EffectManager.I.Create(id, this, offset, effect => Associate(effect, onComplete));

    /// <inheritdoc cref="PlayAssociatedEffect(int, Vector3, Action{EffectController?}?)"/>
    public void PlayAssociatedEffect(int id, Transform parent, Action<EffectController?>? onComplete = null) =>
        EffectManager.I.Create(id, parent, effect => Associate(effect, onComplete));

    /// <summary>An enchant lets something happen around the character.</summary>
    public virtual void AddEnchantAction(int effectId)
    {
    }

    /// <summary>Gives the character an effect that it looks after.</summary>
    public virtual void SetEffectObject(EffectController effect)
    {
    }

    /// <summary>The camera shows the character as a target.</summary>
    public virtual void SetTargetEffect()
    {
    }

    public virtual void CleanUpTargetEffect()
    {
    }

    void Associate(EffectController? effect, Action<EffectController?>? onComplete)
    {
        if (effect != null)
        {
            associatedPlayingEffect.Add(effect);
            effect.SetVisible(IsShown);
            effect.OnCache = () => associatedPlayingEffect.Remove(effect);
        }

        onComplete?.Invoke(effect);
    }
}
