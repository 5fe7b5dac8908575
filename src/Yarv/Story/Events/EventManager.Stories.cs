using System;
using System.Collections;
using Yarv.WebAPI.Model;

namespace Yarv;

// Talks that a script begins. It can't be skipped as long as one goes on.
public sealed partial class EventManager
{
    bool isPlayingVistrelStory;

    /// <param name="endAction">Runs when the talk is over. One that ends with its event tells nobody.</param>
    public void PlayStory(int storyId, Action? endAction)
    {
        var era = eventEra;
        isPlayingVistrelStory = true;
        EnabledMask(false);
        TalkManager.I.StartStory(storyId, () =>
        {
            if (era != eventEra)
                return;
            isPlayingVistrelStory = false;
            EnabledMask(true);
            endAction?.Invoke();
        });
    }

    /// <summary>As <see cref="PlayStory"/>, told by phone. Outside of the field there is none.</summary>
    public IEnumerator PlayChatStory(int chatStoryId)
    {
        isPlayingVistrelStory = true;
        using var screen = LendScreen();
        try
        {
            yield return QuestManager.PlayPhoneTalk(new MessageLog { MessageId = chatStoryId });
        }
        finally
        {
            isPlayingVistrelStory = false;
        }
    }

    /// <summary>Whoever waits for the present event, or for the talk that has led to it, goes on already.</summary>
    public void ReleaseWaiting()
    {
        if (playing is not { Request: { } request })
            return;
        var waiting = request.OnFinish;
        request.OnFinish = null;
        waiting?.Invoke();
    }
}
