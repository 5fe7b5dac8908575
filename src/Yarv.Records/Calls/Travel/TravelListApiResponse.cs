/*
 * Carries the player's fast travel records for the requested provinces in one list.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class TravelListApiResponse
{
    [Key(1)] public List<UserFastTravel> UserFastTravels { get; set; }
}
