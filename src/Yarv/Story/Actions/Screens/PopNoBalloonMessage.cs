using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>A text of its own on the screen, without anything around it, and perhaps spoken. A first tap shows all of it.</summary>
public sealed class PopNoBalloonMessage : PopMonologMessage
{
    /// <summary>Empty for none.</summary>
    [Stored] public string VoiceName = "";

    ISoundSource? voice;

    public override void Finish()
    {
        Hush();
        base.Finish();
    }

    protected override void OnExit()
    {
        Hush();
        base.OnExit();
    }

    protected override void Dress(ref CustomBalloonData data)
    {
        if (VoiceName.Length > 0)
            voice = SoundManager.I.Load(SoundType.Voice, VoiceName);
    }

    protected override void OnPop() => voice?.Play();

    protected override void OnTap(EventMessageCustomBalloon shown)
    {
        switch (shown.Proccess)
        {
            case EventMessageCustomBalloon.BalloonProccess.OPENNING:
                shown.SkipDisplayAmimation();
                break;
            case EventMessageCustomBalloon.BalloonProccess.OPENED:
                Close();
                break;
            default:
                shown.SkipCloseAnimation();
                break;
        }
    }

    void Hush()
    {
        voice?.Stop();
        voice?.Release();
        voice = null;
    }
}
