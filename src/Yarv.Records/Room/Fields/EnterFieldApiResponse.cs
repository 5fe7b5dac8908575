/*
 * Answers EnterFieldApi with the strips that lead on to other maps.
 */
using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

[Model]
public partial class EnterFieldApiResponse
{
    [Key(2)] public List<RelayArea> RelayArea { get; set; }
}
