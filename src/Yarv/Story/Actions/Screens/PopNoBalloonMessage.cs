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
        voice?.Stop();
        voice?.Release();
        voice = null;
        base.Finish();
    }

    protected override void Dress(ref CustomBalloonData data)
    {
        if (VoiceName.Length > 0)
            voice = SoundManager.I.Load(SoundType.Voice, VoiceName);
    }

    protected override void OnPop() => voice?.Play();

    protected override void OnTap(EventMessageCustomBalloon shown)
    {
        if (shown.Proccess == EventMessageCustomBalloon.BalloonProccess.OPENNING)
            shown.SkipDisplayAmimation();
        else
            Close();
    }
}
