using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>The texts that the server may change.</summary>
public sealed class MessageMaster() : MasterData<int, MasterMessage>("Message", row => row.Id)
{
    protected override void OnRead(MasterMessage row) => row.Japanese = row.Japanese?.Replace(@"\n", "\n");
}
