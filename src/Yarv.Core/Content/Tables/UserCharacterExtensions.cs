/*
 * Leads from the jobs a character owns to their master rows, through RowOf.
 */
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

public static class UserCharacterExtensions
{
    /// <summary>The job that the character has now.</summary>
    public static bool TryGetPlayerCharacterJob(this UserCharacter character, [NotNullWhen(true)] out MasterPlayerCharacterJob? job)
    {
        // False without jobs, without an enabled one, or when the first enabled one has no row.
        job = character.Jobs?.FirstOrDefault(owned => owned.IsEnabled > 0) is { } enabled ? RowOf(enabled) : null;
        return job is not null;
    }

    /// <summary>One of the character's jobs.</summary>
    public static bool TryGetSelectCharacterJob(this UserCharacter character, int id, [NotNullWhen(true)] out MasterPlayerCharacterJob? job)
    {
        // Compares the id of the master row, so a job the character doesn't own isn't found.
        job = character.Jobs?.Select(RowOf).FirstOrDefault(row => row?.Id == id);
        return job is not null;
    }

    static MasterPlayerCharacterJob? RowOf(UserCharacterJob job) =>
        MasterDataManager.I.MasterPlayerCharacterJobs.Get(job.PlayerCharacterJobId);
}
