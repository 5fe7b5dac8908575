namespace Sunderbow.Tqx.Tqdp;

/// <summary>The end of a connection that this side holds. The client speaks first.</summary>
enum Role
{
    Client,
    Server,
}
