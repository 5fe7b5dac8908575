/*
 * Works out from a shared clock whether it is there. SetupSaveData reads the times and sets floor
 * and picture at once, without a fade. OnUpdate then hands the state of the present phase to
 * ChangeState, which fades only if it differs from MyState. While the clock gives no phase, the
 * state stays as it is.
 */
using Engine;

namespace Yarv;

/// <summary>Comes and goes in a fixed cycle, at the same time for all players. It carries only while it is fully there.</summary>
public sealed class VanishScaffold : PlacementObject
{
    [Stored] public Collider2D Floor;
    [Stored] public SpriteRenderer Picture;

    /// <summary>Seconds of a fade.</summary>
    [Stored] public float ChangeDuration = 0.5f;

    long shownTime;
    long cycle;
    long offset;
    Tween? fade;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<VanishScaffoldParams>();
        shownTime = SharedClock.ToMilliseconds(told.Shown);
        cycle = shownTime + SharedClock.ToMilliseconds(told.Hidden);
        offset = SharedClock.ToMilliseconds(told.Lead);
        if (SharedClock.TryGetPhase(offset, cycle, out var phase))
            MyState = StateAt(phase);
        Floor.Enabled = MyState == PlacementObjectState.Active;
        Picture.Colour = Color.White.Faded(Floor.Enabled ? 1 : 0);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (SharedClock.TryGetPhase(offset, cycle, out var phase))
            ChangeState(StateAt(phase), false);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        if (state == MyState)
            return;
        MyState = state;
        if (state == PlacementObjectState.Active)
            Fade(1).OnComplete(() => Floor.Enabled = true);
        else if (state == PlacementObjectState.Wait)
        {
            // Fade first completes a fade-in still under way, whose callback may switch the floor
            // on. The floor is therefore switched off only afterwards.
            Fade(0);
            Floor.Enabled = false;
        }
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        fade?.Kill();
    }

    /// <summary>
    /// With a shownTime of 3000 and a cycle of 5000, phase 2999 is still Active and 3000 already
    /// Wait.
    /// </summary>
    PlacementObjectState StateAt(double phase) => phase < shownTime ? PlacementObjectState.Active : PlacementObjectState.Wait;

    Tween Fade(float alpha)
    {
        fade?.Complete();
        return fade = Picture.FadeTo(alpha, ChangeDuration).Ease(Ease.InOutQuad);
    }
}
