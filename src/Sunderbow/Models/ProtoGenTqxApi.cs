using Sunderbow.MsgPack;

namespace Sunderbow.ProtoGen;

/// <summary>One operation that the client sends to a room. It may be sent several times, and changed in between.</summary>
public abstract class ProtoGenTqxApi
{
    public abstract int GetOperationCode();
    public abstract IProtoGenModel GetParamModel();

    public void Pack(TqMsgPackWriter writer) => GetParamModel().Pack(writer);
}

/// <summary>An operation that the room answers under the same code with a <typeparamref name="T"/>.</summary>
public abstract class ProtoGenTqxApi<T> : ProtoGenTqxApi where T : IProtoGenModel;
