namespace Yarv.Servers;

/// <summary>An answer as it is sent, with the step that the next call names and, after a registration, the new cookie.</summary>
sealed record Reply(byte[] Body, string Step, string? NewToken);
