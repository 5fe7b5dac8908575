using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The end of a quest: what the player gives for it, what it brings, and what follows.
public sealed partial class QuestManager
{
    /// <summary>Seconds from the logo of a story's end to what it has brought.</summary>
    internal const double LogoTime = 2.5;

    const double CheerTime = 2;

    /// <summary>Reports a quest. The player sees what it has brought, and goes on with what follows by itself.</summary>
    /// <param name="npcId">To whom.</param>
    /// <param name="given">What the player hands over.</param>
    /// <param name="isPraised">Whether the answer is worth a logo and a result. Null for always.</param>
    public IEnumerator Report(
        MasterOpenQuest master, int npcId, List<ConsumeItem>? given = null, Predicate<QuestFinishApiResponse>? isPraised = null)
    {
        var finish = FinishQuest(master.Id, npcId, given);
        yield return finish;
        if (finish.Response is { } answer)
            yield return TellEnd(master, answer, isPraised?.Invoke(answer) != false);
    }

    /// <summary>The second half of <see cref="Report"/>, for a quest that has just been reported.</summary>
    public IEnumerator TellEnd(MasterOpenQuest master, QuestFinishApiResponse answer, bool isPraised = true)
    {
        if (isPraised)
        {
            UIManager.I.PlayQuestLogo(answer.ScenarioUpdateInfo);
            yield return Wait.Seconds(LogoTime);
            if (CreateResultData(master, answer) is { } result)
            {
                if (LocalPlayer.MainChara() is { } player)
                    player.After(CheerTime, () => Cheer(player));
                yield return QuestResultContent.OpenDialog(result).Attend();
            }
        }

        yield return FinishAndStartQuest(answer);
    }

    static void Cheer(Character player)
    {
        player.PlayVoice(CharacterVoiceUtils.voiceIdResult);
        player.Emotion(0, isPlayVoice: false);
    }
}
