namespace Yarv;

/// <remarks>What the taxi's map shows, and where else one can travel.</remarks>
public static partial class AssetPath
{
    public static class Taxi
    {
        /// <summary>A province in relief.</summary>
        public static readonly AssetKind Map = new("taxi/map/", "map_{0:D6}", ".prefab");

        /// <summary>How deep the sea is around it.</summary>
        public static readonly AssetKind Depth = new("taxi/map/", "map_{0:D6}_depth", ".png");

        /// <summary>The finer picture of the relief.</summary>
        public static readonly AssetKind HD = new("taxi/map/", "map_{0:D6}_hd", ".png");

        public static readonly AssetKind AreaButton = new("taxi/areabutton/", "area_{0:D6}");

        /// <summary>By the name that landmarks give.</summary>
        public static readonly AssetKind Icon = new("taxi/icon/", "{0}");
    }

    public static class TravelBanner
    {
        /// <summary>By stop; 0 leads back.</summary>
        public static readonly AssetKind EventField = new("eventfield/travelbanner/", "{0:D8}");

        /// <summary>By group.</summary>
        public static readonly AssetKind Dungeon = new("dungeon/event/travelbanner/", "{0:D8}");
    }
}
