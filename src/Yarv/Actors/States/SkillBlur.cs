using Engine;

namespace Yarv;

/// <summary>The trailing picture that great skills begin, and that fades when they end.</summary>
static class SkillBlur
{
    const double FadeTime = 0.5;

    /// <summary>Another skill begins before the last picture is gone.</summary>
    public static void Keep()
    {
        if (Effect != null)
            Tween.Kill(Effect);
    }

    public static void FadeOut()
    {
        var blur = Effect;
        if (blur == null)
            return;
        Tween.Kill(blur);
        Tween.To(blur, static b => b.Alpha, static (b, alpha) => b.Alpha = alpha, 0f, FadeTime).OnComplete(() =>
        {
            if (CameraManager.I.MainCamera != null)
                CameraManager.I.MainCamera.StopCaptureScreen();
            blur.Object.Active = false;
        });
    }

    static CaptureFeedbackBlur? Effect => CameraManager.IsValid ? CameraManager.I.CaptureFeedbackBlur : null;
}
