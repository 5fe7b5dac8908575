using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Ten ranks by attack. Each spans more points than the one before.</summary>
static class Ranks
{
    public static IEnumerable<MasterCharacterRank> Rows =>
        Enumerable.Range(1, 10).Select(rank => new MasterCharacterRank { Id = rank, Next = 50 + 25 * rank, IconId = rank });
}
