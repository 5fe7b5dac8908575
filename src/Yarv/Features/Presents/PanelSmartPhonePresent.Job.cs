/*
 * Plays the full-screen show for a received job as a coroutine, which Receive waits for before it
 * announces anything. The screen goes white, and behind the white the phone is hidden, the stage
 * is loaded and the job panel is prepared. The fade back in reveals both, and the player's
 * confirmation or the end of the visit starts the way out. The finally block undoes each change
 * and releases what was made, also when the coroutine leaves early.
 */
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// A job gets a small show of its own. The phone is out of sight meanwhile.
public sealed partial class PanelSmartPhonePresent
{
    const int JobStage = 3;
    const double CoverTime = 0.2;
    const double UncoverTime = 2;
    const string FirstJob = "IsFirstGetJob";

    /// <summary>Far below whatever the world's cameras see.</summary>
    static readonly Vector3 StagePlace = new(0, -1000, 0);

    static IWaitable Fade(TransitionType type, double seconds) =>
        new WaitForCallback(done => ScreenTransitionManager.I.Fade(type, Color.White, seconds, done));

    IEnumerator PlayJobGetEffect(GachaJob job)
    {
        yield return Fade(TransitionType.Out, CoverTime);
        var (phone, camera, template) = (Owner != null ? Owner.MyCanvasGroup : MyCanvasGroup, UIManager.I.UICamera, new AssetHolder<SceneObject>());
        // Remembered before it is overwritten, so that the finally block can put the same mode
        // back.
        var clear = camera.Clear;
        PresentJobEffectStage? stage = null;
        PanelVisit<PanelPresentJobContent>? visit = null;
        try
        {
            (phone.Alpha, phone.BlocksPointer, camera.Clear) = (0, false, ClearMode.Depth);
            // The stage is optional: without the asset, stage stays null and the panel is shown
            // alone.
            yield return template.Load(AssetPath.CapsuleStage.Of(JobStage));
            if (template.HasAsset)
            {
                stage = Instantiate(template.Asset!, StagePlace, Quaternion.Identity).Get<PresentJobEffectStage>()!;
                yield return stage.Setup(job.JobId);
            }

            visit = UIManager.I.PreparePanel<PanelPresentJobContent>(panel => panel.Setup(job));
            yield return visit.AttendOpening();
            var content = visit.Panel;
            if (content == null)
                yield break;
            if (stage != null)
                stage.PlayAnim();
            content.PlayLogo();
            yield return Fade(TransitionType.In, UncoverTime);
            // Also ends when the visit is over without a confirmation; otherwise the screen would
            // wait for a tap that can't come.
            while (visit.Waiting && !content.IsViewed)
                yield return null;
            yield return Fade(TransitionType.Out, CoverTime);
        }
        finally
        {
            visit?.Cancel();
            if (stage != null)
                Destroy(stage.Object);
            template.Release();
            if (camera != null)
                camera.Clear = clear;
            if (phone != null)
                (phone.Alpha, phone.BlocksPointer) = (1, true);
            // An iterator can't yield inside finally, so nobody waits for this fade.
            if (ScreenTransitionManager.IsValid)
                Fade(TransitionType.In, CoverTime);
        }
    }

    /// <summary>Once on each device.</summary>
    static void ExplainJobs()
    {
        // A missing setting reads as 1, so the help opens the first time; the 0 stored below stops
        // it afterwards.
        if (Settings.Int(FirstJob, 1) != 1)
            return;
        HelpDialog.OpenDialog("Job");
        Settings.Set(FirstJob, 0);
        Settings.Flush();
    }
}
