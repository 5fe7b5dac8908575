/*
 * Plays a speaker's writing cue while SetWriting says so; Setup must come first, since it picks
 * the cue and decides whether there is any sound.
 */
namespace Yarv;

/// <summary>Sounds while somebody's words are being written.</summary>
public sealed class TalkTypingSound
{
    const int Male = 1;

    ISoundSource? sound;
    string cue = "";
    bool isWanted;

    /// <param name="gender">Of the speaker.</param>
    public void Setup(int gender, bool isPlayTypingSound)
    {
        Stop();
        isWanted = isPlayTypingSound;
        cue = gender == Male ? Cues.HisPencil : Cues.HerPencil;
    }

    public void SetWriting(bool isWriting)
    {
        // A sound that is already held isn't started again, so repeated calls are harmless.
        if (isWriting && isWanted && sound is null)
        {
            sound = SoundManager.I.Load(SoundType.SE, cue);
            sound.Play();
        }
        else if (!isWriting)
            Stop();
    }

    public void Stop()
    {
        sound?.Stop();
        sound?.Release();
        sound = null;
    }
}
