namespace Yarv;

/// <summary>Stands in the way and shows its state.</summary>
public sealed class Fence : PlacementObject;
