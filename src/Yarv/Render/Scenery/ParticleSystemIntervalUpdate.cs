using Dravik;
using Engine;

namespace Yarv;

/// <summary>Moves the particles of its object in fewer and larger steps, unless the player wants effects at their best.</summary>
public sealed class ParticleSystemIntervalUpdate : BehaviourBase
{
    /// <summary>Seconds of a step.</summary>
    [Stored] public float IntervalTime = 0.125f;

    ParticleSystem particles = null!;
    float time;
    bool isStepping;

    protected override void OnCreated() => particles = Get<ParticleSystem>()!;

    protected override void OnFrame()
    {
        if (SettingManager.Current is not { ParticleUpdateLevel: not GraphicsLevel.High })
        {
            PlayOn();
            return;
        }

        time += (float)Clock.Delta;
        if (isStepping && time < IntervalTime)
            return;
        particles.Step(time);
        (time, isStepping) = (0, true);
    }

    protected override void OnDisabled() => PlayOn();

    /// <summary>The particles move by themselves again. What has ended meanwhile doesn't begin anew.</summary>
    void PlayOn()
    {
        if (isStepping && particles != null && particles.Playing)
            particles.Play();
        (time, isStepping) = (0, false);
    }
}
