namespace Yarv;

/// <summary>Looks at the party while it is put together.</summary>
public sealed class PartyCamera : GameCameraBase;
