using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells about a job that the player has been given, before the stage on which the pupil shows himself in it.</summary>
[Template("PresentBox/PanelPresentJobContent")]
public sealed class PanelPresentJobContent : PanelBase
{
    const double LogoTime = 2;
    const double ButtonTime = 0.25;

    [Stored] public PanelDevelopingOpenJob JobContent;
    [Stored] public YarvButton OkButton;
    [Stored] public SceneObject JobLogo;

    readonly DevelopingResourceLoader loader = new();

    /// <summary>The player has read it. Whoever made the panel closes it.</summary>
    public bool IsViewed { get; private set; }

    public IEnumerator Setup(GachaJob job)
    {
        JobLogo.Active = false;
        OkButton.Transform.LocalScale = default;
        return JobContent.Setup(job.JobId, job.AbilityId, loader);
    }

    public void PlayLogo()
    {
        JobLogo.Active = true;
        After(LogoTime, () =>
        {
            JobContent.Object.Active = true;
            JobContent.Play();
            OkButton.Transform.ScaleTo(1, ButtonTime).Ease(Ease.InOutQuad);
        }, realTime: true);
    }

    public void OnClick() => IsViewed = true;

    public override void OnPressBackKey()
    {
        if (OkButton.Transform.LocalScale.X == 1)
            OnClick();
    }

    protected override void OnDestroyed()
    {
        loader.CleanupResources();
        base.OnDestroyed();
    }
}
