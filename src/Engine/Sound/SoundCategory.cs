namespace Engine;

/// <summary>A fader that many cues hang on.</summary>
sealed class SoundCategory
{
    public volatile float Volume = 1;
}
