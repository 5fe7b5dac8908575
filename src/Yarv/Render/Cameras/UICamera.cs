namespace Yarv;

/// <summary>Draws the interface over the world.</summary>
public sealed class UICamera : CameraBase;
