using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The job and the ability that a prize brings, from a draw for gold or for medals. Most prizes have none.</summary>
public readonly record struct ModelGachaJob(GachaJob? Payment, MedalGachaJob? Medal)
{
    public bool IsValid => Payment is not null || Medal is not null;

    public int JobId => Medal?.JobId ?? Payment!.JobId;

    public int AbilityId => Medal?.AbilityId ?? Payment!.AbilityId;
}
