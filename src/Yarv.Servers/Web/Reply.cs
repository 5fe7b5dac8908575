namespace Yarv.Servers;

/// <summary>An answer as it is sent, with the step that the next call names and, after a registration, the new cookie.</summary>
/// <param name="PlayerId">Who has made the call; 0 for strangers.</param>
sealed record Reply(byte[] Body, string Step, string? NewToken = null, int PlayerId = 0);
