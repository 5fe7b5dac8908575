using System;

namespace Yarv;

/// <summary>Names what fills a cell of a field: a chip of one location's set. Content keeps millions of them.</summary>
public readonly struct ChipData(int locationId, int chipId) : IEquatable<ChipData>
{
    /// <summary>The location of cells that were cleared; their chip doesn't count.</summary>
    const int EmptyLocation = 1;

    readonly int locationId = locationId;
    readonly int chipId = chipId;

    /// <summary>Stands for a cell outside the field.</summary>
    public static ChipData Invalid => new(-1, -1);

    public int LocationId => locationId == EmptyLocation ? 0 : locationId;

    public int ChipId => locationId == EmptyLocation ? 0 : chipId;

    public bool IsEmpty => ChipId == 0;

    public static bool operator ==(ChipData a, ChipData b) => a.Equals(b);

    public static bool operator !=(ChipData a, ChipData b) => !a.Equals(b);

    public bool IsValid() => locationId != -1 && chipId != -1;

    public bool Equals(ChipData other) => LocationId == other.LocationId && ChipId == other.ChipId;

    public override bool Equals(object? other) => other is ChipData chip && Equals(chip);

    public override int GetHashCode() => HashCode.Combine(LocationId, ChipId);

    /// <summary>The part of the asset's name that tells chips apart, see <see cref="AssetPath.MapChip"/>.</summary>
    public override string ToString() => $"{LocationId:D4}{ChipId:D6}";
}
