namespace Yarv;

/// <summary>A place to which enemies jump. Their order is that of the event ids.</summary>
public sealed class EnemyWarpPoint : PlacementObject;
