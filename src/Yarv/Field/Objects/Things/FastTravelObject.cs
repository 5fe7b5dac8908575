namespace Yarv;

/// <summary>A stop where taxis take the player on.</summary>
public sealed class FastTravelObject : PlacementObject;
