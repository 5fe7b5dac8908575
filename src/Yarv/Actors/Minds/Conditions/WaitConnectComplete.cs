using Yarv;

namespace Vistrel.Conditions;

/// <summary>Nothing is being asked of the server.</summary>
public sealed class WaitConnectComplete : Condition
{
    public override bool Validate() => !NetworkManager.I.IsConnecting;
}
