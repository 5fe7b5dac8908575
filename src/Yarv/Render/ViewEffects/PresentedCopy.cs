/*
 * Clones its target, puts the clone on the overlay layer and owns it until Dispose. Show places
 * the clone and wakes it, Move then has to be called for each frame in which it should be
 * animated, and Dispose destroys it.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Somebody or something that is held up before a <see cref="PresentedView.Print"/>, while the original goes on unseen.</summary>
sealed class PresentedCopy : IDisposable
{
    readonly BaseObject copy;

    public PresentedCopy(BaseObject target)
    {
        copy = target is Character character ? CharacterCamera.CreateCharacterClone(character) : CharacterCamera.CreateCloneBaseObject(target);
        // PresentedView.Print leaves the camera only this layer, so a copy on another one would
        // vanish.
        copy.Object.SetLayer(LayerID.Overlay, children: true);
        List<Renderer> renderers = [];
        copy.Object.GetAll(Scope.Children, renderers, true);
        foreach (var renderer in renderers)
            (renderer.SortingLayerId, renderer.Order) = (SortingLayerID.Overlay, renderer.Order + 1);
    }

    /// <summary>In world units.</summary>
    public float Height => copy is Character character
        ? character.MeshLocalBounds.Size.Y * MathF.Abs(copy.Transform.LocalScale.Y)
        : copy.ColliderHeight;

    /// <param name="center">Of the copy's body.</param>
    public void Show(Vector3 center)
    {
        copy.Object.Active = true;
        // Shifts by the gap between the wanted and the present body centre, since the object's
        // position needn't be that centre. A body centre at (1, 1.5) wanted at (3, 2) moves the
        // copy by (2, 0.5); its depth stays.
        copy.Transform.Position += (center - copy.GetCenterPosition()) with { Z = 0 };
        if (copy is not Character character)
            return;
        character.FadeIn(0);
        if (character.EnemyCharaType.IsBoss())
            character.AnimationController?.PlayAnime(AnimationID.Target, false);
    }

    /// <summary>Nobody else lets a copy move.</summary>
    public void Move()
    {
        if (copy != null)
            copy.OnLateUpdate();
    }

    public void Dispose()
    {
        if (copy == null)
            return;
        if (copy is Character character)
            character.Cleanup();
        EngineObject.Destroy(copy.Object);
    }
}
