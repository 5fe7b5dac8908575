namespace Yarv;

/// <summary>A board with events and where they take place.</summary>
public sealed class LightingEventSignageObject : LightingPlacementObjectBase;
