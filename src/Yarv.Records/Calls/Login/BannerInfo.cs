/*
 * Ties a banner to its event by id and adds the bonus groups of the player's characters.
 */
using System;
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Announces an event in the hub.</summary>
[Model]
public partial class BannerInfo
{
    [Key(1)] public int BannerId { get; set; }
    [Key(2)] public int EventId { get; set; }
    /// <summary>
    /// Kept apart from EndAt, so don't use one for the other.
    /// </summary>
    [Key(3)] public DateTime CloseAt { get; set; }
    [Key(4)] public DateTime EndAt { get; set; }
    [Key(5)] public List<UserCharacterActiveBonusGroup> UserCharacterActiveBonusGroups { get; set; }
}
