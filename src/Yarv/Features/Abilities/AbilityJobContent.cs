/*
 * Fills a job's panel in one call to Setup: the icon is drawn from a copy of the character that
 * has the viewed job enabled, and the texts and stars come from the job's master row.
 */
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A job whose abilities are looked at: the pupil as he looks in it, its name, and how far it has risen.</summary>
public sealed class AbilityJobContent : Component
{
    [Stored] public CharacterIcon CharacterIcon;
    [Stored] public Label JobName;
    [Stored] public Label JobLimitText;
    [Stored] public JobLevelStars JobLimits;

    public void Setup(UserCharacter userChara, UserCharacterJob viewJobModel)
    {
        // The copy leaves the player's own data untouched. Jobs are compared by reference, so
        // viewJobModel must be an element of userChara.Jobs; an equal but separate object would
        // leave every job at 0.
        CharacterIcon.SetUp(new UserCharacter
        {
            Id = userChara.Id, PlayerCharaId = userChara.PlayerCharaId, BaseCharaId = userChara.BaseCharaId, Weapon = userChara.Weapon,
            Jobs = [.. userChara.Jobs.Select(job => new UserCharacterJob
            {
                UserCharaId = job.UserCharaId, PlayerCharacterJobId = job.PlayerCharacterJobId, Level = job.Level, IsEnabled = job == viewJobModel ? 1 : 0,
            })],
        });
        // Without a master row the icon is already set, but name, limit text and stars keep what
        // they showed before.
        if (MasterDataManager.I.MasterPlayerCharacterJobs.Get(viewJobModel.PlayerCharacterJobId) is not { } master)
            return;
        JobName.Text = master.Name;
        JobLimitText.Text = JobTexts.Get(master, MessageKey.JOB_LIMIT_BREAK, MessageKey.EVENT_JOB_LIMIT_BREAK);
        JobLimits.Show(viewJobModel, master);
    }
}
