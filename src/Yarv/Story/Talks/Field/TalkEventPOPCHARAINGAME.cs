namespace Yarv;

/// <inheritdoc/>
public sealed class TalkEventPOPCHARAINGAME : TalkEventPOPCHARAINGAMEBASE;
