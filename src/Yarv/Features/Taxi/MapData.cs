using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Where the fields of a province lie, and what in them stands on the taxi's map.</summary>
public sealed class MapData : DataAsset
{
    [Stored] public Map[] Maps = [];

    /// <summary>A field. All places are those of the province.</summary>
    public sealed class Map
    {
        [Stored] public int FieldId;
        [Stored] public Rect FieldRect;
        [Stored] public int[] AdjacentFieldId = [];
        [Stored] public LandMark[] LandMarks = [];

        public Vector2 Centre => FieldRect.Centre;

        public bool IsNeighbour(Map other) => Array.IndexOf(AdjacentFieldId, other.FieldId) >= 0;
    }

    public sealed class LandMark
    {
        [Stored] public int LandMarkId;

        /// <summary>From the field's lower left corner.</summary>
        [Stored] public Vector2 Position;
    }
}
