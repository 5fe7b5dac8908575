namespace Yarv.Tests;

/// <summary>Servers with all that a player needs, and nothing to load.</summary>
public sealed class PlayerServers : ServerFixture
{
    public PlayerServers() => new TestWorld(ContentFolder).Write();
}
