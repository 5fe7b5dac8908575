using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv.Servers;

/// <summary>The seats of a dungeon run. One stays taken while the line to its player is lost.</summary>
sealed class Party(int size)
{
    /// <summary>So long the lobby waits for somebody who has a ticket, or whose line is lost.</summary>
    static readonly TimeSpan LongestAbsence = TimeSpan.FromMinutes(1);

    readonly Dictionary<Player, PartySeat> seats = [];

    /// <summary>For whom the run hasn't ended yet.</summary>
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

    /// <summary>Frees the seats of those who stay away.</summary>
    /// <param name="isLoading">Has come, and isn't in the field yet.</param>
    /// <returns>Whether there were any.</returns>
    public bool RemoveMissing(DateTime now, Func<Player, bool> isLoading)
    {
        Player[] missing = [.. from seat in Playing where now - seat.Value.LostAt > LongestAbsence && !isLoading(seat.Key) select seat.Key];
        foreach (var player in missing)
            seats.Remove(player);
        return missing.Length > 0;
    }
}
