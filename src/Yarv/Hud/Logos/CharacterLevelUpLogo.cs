/*
 * Plays queued level-ups one at a time. Show adds to the queue and starts ShowAll only if it isn't
 * running; ShowAll takes the entries in order and waits while ShowOne opens, holds and closes the
 * logo. The routine runs on UIManager, while ShowOne switches the logo's own object on and off.
 */
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Tells over the player's character that he has reached a new level. Several levels are told one after another.</summary>
public sealed class CharacterLevelUpLogo : CharacterLogo
{
    const double WaitDuration = 1;
    const double CloseDuration = 0.5;
    const double Pause = 0.1;

    static readonly int IsOpenParameter = Crc32.Of("isOpen");

    [Stored] public AnimatorPlayEndListener Listener;

    readonly Queue<(int Before, int After)> dataQueue = new(3);
    bool isPlaying;

    public void Show(int beforeLevel, int afterLevel)
    {
        dataQueue.Enqueue((beforeLevel, afterLevel));
        if (!isPlaying)
            UIManager.I.Run(ShowAll());
    }

    IEnumerator ShowAll()
    {
        isPlaying = true;
        while (this != null && dataQueue.TryDequeue(out var levels))
        {
            Log.Info($"Level {levels.Before} has become {levels.After}");
            yield return ShowOne();
            yield return Wait.Seconds(Pause);
        }

        isPlaying = false;
    }

    IEnumerator ShowOne()
    {
        // Kept for the whole run, so the stage that was told to hide is also the one told to show
        // again.
        var stage = ILogoStage.Running;
        var jingle = SoundManager.I.Load(SoundType.Jingle, "JIN010");
        SoundManager.I.BGMFade(0, 0);
        jingle.SafePlay();
        stage?.HideCharacterInformation(true);
        Object.Active = true;
        Listener.MyAnimator!.Set(IsOpenParameter, true);
        yield return WaitForAnimation();
        SoundManager.I.BGMFade(1, 0);
        yield return Wait.Seconds(WaitDuration);
        // The logo may be destroyed during a wait; the names must come back and the jingle be
        // released even then.
        if (this != null)
        {
            Listener.MyAnimator!.Set(IsOpenParameter, false);
            yield return Wait.Seconds(CloseDuration);
            yield return WaitForAnimation();
        }

        if (this != null)
            Object.Active = false;
        stage?.HideCharacterInformation(false);
        jingle.SafeRelease();
    }

    /// <summary>
    /// The listener also tells when it is destroyed, so the routine doesn't hang.
    /// </summary>
    WaitForCallback WaitForAnimation() => new(done => Listener.OnComplete = done);
}
