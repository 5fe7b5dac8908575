/*
 * Lets events drive a piece of scenery: its animation, its particle effects and the characters
 * seated on it. SetupSaveData takes group, effect names and seat names from the record, and
 * InitParticle looks up the effects among the object's parts. Commands for animations and effects
 * carry a group id and are ignored by other groups, while seating goes by an id of its own.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A piece of scenery that events move. All of a group hear one command.</summary>
public sealed class EventAnimationObject : PlacementObject
{
    /// <summary>
    /// By effect name. Names that weren't found have no entry.
    /// </summary>
    readonly Dictionary<string, ParticleSystem[]> particles = [];
    List<string> particleEffects = [];
    List<string> attachTransforms = [];
    int attachObjectId;
    /// <summary>
    /// Null where the object has no animator; animation commands then do nothing.
    /// </summary>
    Animator? animator;

    public int GroupId { get; private set; }

    public override int FloatParamNum => base.FloatParamNum + 1;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<EventAnimationObjectParams>();
        (GroupId, attachObjectId) = (told.Group, told.Seating);
        (particleEffects, attachTransforms) = (told.Effects, told.Seats);
        InitParticle();
    }

    public void PlayAnimation(int groupId, string animationName)
    {
        if (groupId == GroupId && animator != null)
            animator!.Play(Crc32.Of(animationName));
    }

    /// <param name="duration">In seconds.</param>
    public void PlayCrossFade(int groupId, string animationName, float duration)
    {
        // The duration is passed as a share of the current state's length: 0.5 seconds in a state
        // of 2 seconds gives 0.25. A state without length gives 0, which avoids dividing by zero.
        if (groupId == GroupId && animator != null)
            animator!.CrossFade(Crc32.Of(animationName), animator.State.Length > 0 ? duration / animator.State.Length : 0);
    }

    /// <param name="enables">Which of the effects, by their place in the record.</param>
    /// <param name="isPlay">Begins them anew; otherwise they stop.</param>
    public void EnabledParticles(int groupId, IEnumerable<int> enables, bool isPlay)
    {
        if (groupId != GroupId)
            return;
        // An index out of range, or one whose effect wasn't found, is skipped and the rest still
        // go on.
        foreach (var index in enables)
            if (index >= 0 && index < particleEffects.Count && particles.TryGetValue(particleEffects[index], out var systems))
                Array.ForEach(systems, isPlay ? Restart : static system => system.Stop(false));
    }

    /// <summary>Seats a character. It stays there until the event moves it.</summary>
    public void AttachCharacter(int attachId, int attachObjectIndex, Character character)
    {
        // Compared with the record's Seating, not with GroupId. The index picks a seat name, and a
        // seat that can't be found leaves the character as it was.
        if (attachId != attachObjectId || attachObjectIndex < 0 || attachObjectIndex >= attachTransforms.Count
            || Object.Find(attachTransforms[attachObjectIndex]) is not { } seat)
            return;
        // The parent comes first, because the zeros that follow are relative to it and put the
        // character right on the seat.
        character.Transform.SetParent(seat.Transform);
        (character.Transform.LocalPosition, character.Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        // Nothing in this class turns physics on again, so whoever frees the character has to.
        character.MoveController.IsEnablePhysics = false;
    }

    /// <summary>Events alone change what it looks like.</summary>
    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        animator = Get<Animator>();
    }

    static void Restart(ParticleSystem system)
    {
        // Particles still in the air go first, so that the effect begins from nothing.
        system.Clear(false);
        system.Play(false);
    }

    void InitParticle()
    {
        // Setup can run again with another record, whose effects replace these.
        particles.Clear();
        foreach (var name in particleEffects)
        {
            // The name stays in particleEffects, so the indexes of the others still match the
            // record.
            if (Object.Find(name) is not { } root)
                continue;
            List<ParticleSystem> systems = [];
            root.GetAll(Scope.Children, systems);
            particles[name] = [.. systems];
            // Effects wait until EnabledParticles starts them.
            foreach (var system in systems)
                system.Stop(false);
        }
    }
}
