using Sunderbow.MsgPack;

namespace Sunderbow.ProtoGen;

public interface IProtoGenModel
{
    /// <summary>Fills the model from the map that the reader has just stepped onto; nil changes nothing.</summary>
    void Unpack(TqMsgPackReader reader);

    byte[] Pack();
    void Pack(TqMsgPackWriter writer);
}
