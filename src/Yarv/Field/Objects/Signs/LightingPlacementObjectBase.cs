namespace Yarv;

/// <summary>A sign that lights up when the player comes near it, and offers a button. It only stands there yet.</summary>
public abstract class LightingPlacementObjectBase : PlacementObject;
