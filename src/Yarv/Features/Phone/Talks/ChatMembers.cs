using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv;

/// <summary>Who writes to whom, as base characters.</summary>
public sealed record ChatMembers(IReadOnlyList<int> Owners, IReadOnlyList<int> Receivers)
{
    /// <summary>Few enough to be shown all.</summary>
    const int Few = 6;

    /// <summary>From so many on, a side shows only the first three.</summary>
    const int Many = 5;

    const int Shown = 3;

    /// <summary>Reads a member line: both sides, parted by a written line break.</summary>
    public static ChatMembers Read(string text)
    {
        var sides = text.Split("\\n");
        return new(Ids(sides[0]), sides.Length > 1 ? Ids(sides[1]) : []);

        static int[] Ids(string list) =>
            [.. list.Split(',').Select(static id => int.TryParse(id, out var number) ? number : 0).Where(static id => id > 0)];
    }

    /// <summary>Everybody who speaks, by the side on which he does so first.</summary>
    public static ChatMembers Of(ChatScript script)
    {
        var speakers = script.Events.Where(static line => line.BaseCharaId > 0).DistinctBy(static line => line.BaseCharaId).ToLookup(
            static line => line.IsLeft, static line => line.BaseCharaId);
        return new([.. speakers[true]], [.. speakers[false]]);
    }

    /// <summary>From the left to the right: faces, how many more there are on a side, and the marker between the sides.</summary>
    public IReadOnlyList<Sign> Arrange()
    {
        var isFew = Owners.Count + Receivers.Count <= Few;
        return [.. Side(Owners, isFew, isMirrored: true), Sign.Marker, .. Side(Receivers, isFew, isMirrored: false)];
    }

    static IEnumerable<Sign> Side(IReadOnlyList<int> ids, bool isFew, bool isMirrored)
    {
        var isCut = !isFew && ids.Count >= Many;
        var faces = ids.Take(isCut ? Shown : ids.Count).Select(static id => new Sign(id, 0));
        return (isMirrored ? faces.Reverse() : faces).Concat(isCut ? [new Sign(0, ids.Count - Shown)] : Array.Empty<Sign>());
    }

    /// <param name="Face">Of this base character, or 0.</param>
    /// <param name="More">Members without a face.</param>
    public readonly record struct Sign(int Face, int More)
    {
        public static readonly Sign Marker;
    }
}
