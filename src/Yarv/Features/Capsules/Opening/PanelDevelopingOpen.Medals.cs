/*
 * Lets the event medals of a capsule fly from the stage into the counter on the panel.
 * SetupEventItems has to run first: it stores the amount and loads the pictures, and
 * EmitEventParticlesToRightTop then plays flight and count together. An amount of 0, or a tap to
 * skip, leaves the counter folded.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Medals of an event, which fly into a counter of their own.
public sealed partial class PanelDevelopingOpen
{
    const double MedalTime = 1;
    const double PunchTime = 0.1;

    int eventItemCount;

    IEnumerator SetupEventItems(CoreResult result)
    {
        var medals = DevelopingExtensions.GetEventItem(result);
        eventItemCount = Stage.EventItemParticle.Maximum = medals.Amount;
        if (eventItemCount == 0 || Tables.GetMasterDataItem(medals.Id) is not { } row)
            yield break;
        yield return resources.LoadEventItemParticleTexture(row.IconId, texture => Put(Stage.EventItemParticle, texture));
        yield return resources.LoadEventItemFrame(row.IconId, sprite => EventItemAmountBaseImage.Sprite = sprite);
    }

    IEnumerator EmitEventParticlesToRightTop()
    {
        if (eventItemCount == 0 || isRequestedSkip)
            yield break;
        EventItemAmountText.Text = "0";
        var counter = EventItemAmountBaseImage.Transform;
        yield return counter.ScaleTo(1, ButtonTime);

        var eye = Stage.BaseCamera.MyCamera;
        var seen = UIManager.I.UICamera.WorldToViewport(counter.Position);
        // The counter's place on the screen, carried over from the UI camera to the stage camera.
        // The depth offsets the camera's own Z: at Z -5 it is 15.
        var target = eye.ViewportToWorld(new Vector3(seen.X, seen.Y, 10 - eye.Transform.Position.Z));
        var flight = Run(ParticleFlight.Gather(Stage.EventItemParticle, target, MedalTime));
        var nextPunch = Clock.RealTime;
        yield return Tween.To(() => 0f, Count, (float)eventItemCount, MedalTime);
        yield return flight;

        void Count(float counted)
        {
            var text = counted.ToString("F0");
            if (text == EventItemAmountText.Text)
                return;
            EventItemAmountText.Text = text;
            if (Clock.RealTime < nextPunch)
                return;
            CountUp.Knock(counter);
            resources.MedalSound.Play();
            // Counts on from the planned time, not from now, so a late frame doesn't slow the
            // rhythm. However many medals there are, about ten knocks fit into the second.
            nextPunch += PunchTime;
        }
    }
}
