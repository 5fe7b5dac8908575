using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Advanced jobs go beyond a limit, the others are only trained. The texts say so.</summary>
static class JobTexts
{
    const int AdvancedJob = 3;

    public static string Get(MasterPlayerCharacterJob job, MessageKey advanced, MessageKey other, params object[] args) =>
        MessageManager.I.Get(IsAdvanced(job) ? advanced : other, args);

    public static bool IsAdvanced(MasterPlayerCharacterJob job) => job.JobType == AdvancedJob;
}
