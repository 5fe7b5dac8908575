using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>Things that are only counted. They have no rows, but icons.</summary>
static class Currencies
{
    public const int Money = 100000001;
    public const int StarEnergy = 101000001;
    public const int Experience = 102000001;
    public const int Gold = 103000001;
    public const int AbilityExperience = 106000001;
    public const int CapsuleTicket = 107000001;
    public const int GachaTicket = 108000001;

    public static readonly IReadOnlyList<(int IconId, string Picture)> Icons =
    [
        (10000000, "coin"), (10100000, "star"), (10300000, "gem"), (10700001, "capsule_ticket"), (10800001, "ticket"),
        (90000000, "crown"),        // for every title
    ];
}
