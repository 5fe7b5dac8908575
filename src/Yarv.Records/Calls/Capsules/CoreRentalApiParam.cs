using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class CoreRentalApiParam
{
    [Key(1)] public int Num { get; set; }

    /// <summary>For the machines that no ticket pays.</summary>
    [Key(2)] public int Gold { get; set; }

    [Key(3)] public List<long> TicketIds { get; set; }
}
