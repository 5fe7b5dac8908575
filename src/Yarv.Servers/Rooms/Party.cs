using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv.Servers;

/// <summary>The seats of a dungeon run. One stays taken while the line to its player is lost.</summary>
sealed class Party(int size)
{
    /// <summary>So long the lobby waits for somebody who has a ticket, or whose line is lost.</summary>
    static readonly TimeSpan LongestAbsence = TimeSpan.FromMinutes(1);

    /// <summary>In the order in which the players have come.</summary>
    readonly OrderedDictionary<Player, PartySeat> seats = [];

    /// <summary>For whom the run hasn't ended yet. Who has been there longest comes first.</summary>
    public IEnumerable<KeyValuePair<Player, PartySeat>> Playing => seats.Where(static seat => seat.Value.Result is null);

    /// <summary>Whoever has set out, also those for whom the run has ended.</summary>
    public int Count => seats.Count;

    public bool HasFreeSeat => seats.Count < size;

    /// <summary>All are here and ready.</summary>
    public bool IsReady => Playing.Any() && Playing.All(static seat => seat.Value is { IsReady: true, LostAt: null });

    /// <summary>Null for one who doesn't belong to the party.</summary>
    public PartySeat? Find(Player player) => seats.GetValueOrDefault(player);

    public bool Plays(Player player) => Find(player) is { Result: null };

    /// <summary>Keeps a seat for who is about to come.</summary>
    public PartySeat Add(Player player, DateTime now)
    {
        var place = Enumerable.Range(0, size).First(place => !seats.Values.Any(seat => seat.Place == place));
        return seats[player] = new PartySeat(place) { LostAt = now };
    }

    public void Remove(Player player) => seats.Remove(player);

    /// <summary>Somebody who is missing may still come in time.</summary>
    public bool IsAwaited(DateTime now) => Playing.Any(seat => now - seat.Value.LostAt <= LongestAbsence);

    /// <summary>Somebody who stays away; null for nobody.</summary>
    /// <param name="isLoading">Has come, and isn't in the field yet.</param>
    public Player? FindMissing(DateTime now, Func<Player, bool> isLoading) =>
        Playing.FirstOrDefault(seat => now - seat.Value.LostAt > LongestAbsence && !isLoading(seat.Key)).Key;
}
