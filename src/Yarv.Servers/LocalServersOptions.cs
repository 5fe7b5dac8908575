using System;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

public sealed class LocalServersOptions
{
    /// <summary>The tutorial status of who has been shown everything.</summary>
    public const int AfterLessons = 210;

    /// <summary>Players, keys and the log. One running game at a time uses a folder.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The world, as <see cref="WorldFiles"/> describes it.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>Of the web API and the downloads; 0 for any free one.</summary>
    public int Port { get; init; }

    /// <summary>Of the rooms, for datagrams and TLS; 0 for any free one.</summary>
    public int RoomPort { get; init; }

    /// <summary>The port that clients are told in place of the rooms' own, such as that of a relay between them; 0 for none.</summary>
    public int ToldRoomPort { get; init; }

    /// <summary>Whether the login leads into the field.</summary>
    public bool OfferField { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Where the players are: their days begin in the afternoon.</summary>
    public TimeZoneInfo TimeZone { get; init; } = TimeZoneInfo.Local;

    /// <summary>Makes draws and drops repeatable.</summary>
    public int? Seed { get; init; }

    /// <summary>The tutorial status of new players: 0 for those who begin with the lessons.</summary>
    public int StartStatus { get; init; } = AfterLessons;

    /// <summary>Where new players begin, with a place in the province; null for the first field. For trying out a field.</summary>
    public (int ZoneId, float X, float Y)? StartPlace { get; init; }

    /// <summary>The quest that new players have just done, with all that comes before it; 0 for none. For trying out what follows.</summary>
    public int StartAfter { get; init; }

    /// <summary>Hit points that each character of a new player has left; null for all. For trying out how players fall.</summary>
    public int? StartHp { get; set; }

    /// <summary>Of all enemies, in percent. For trying out how fights end.</summary>
    public int EnemyHp { get; init; } = 100;

    /// <summary>Of all enemies, in percent. For trying out what lies behind them.</summary>
    public int EnemyAttack { get; init; } = 100;

    /// <summary>What new players have besides. For trying out what it is good for.</summary>
    public IReadOnlyList<GeneralItem> StartItems { get; set; } = [];

    /// <summary>Hears at once of all that the log holds but calls that went well. On any thread.</summary>
    public Action<string>? OnFault { get; init; }

    public NextReplies NextReplies { get; } = new();
}
