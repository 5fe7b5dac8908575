namespace Yarv.Proto.Game2room;

/// <summary>Sent every second while the player lies dead.</summary>
[Model]
public partial class RevivePcNotifyApiParam;
