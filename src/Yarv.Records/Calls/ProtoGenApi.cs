using System;
using Sunderbow.MsgPack;
using Yarv.WebAPI.Model;

namespace Yarv.Network.Http.ProtoGen;

/// <summary>One call of the web API: where it goes, what it sends, and what the server said beside its answer.</summary>
public abstract class ProtoGenApi
{
    /// <summary>The master data that the server has now.</summary>
    public int MasterVersion { get; private set; }

    /// <summary>The assets that the server has now.</summary>
    public string? AssetVersion { get; private set; }

    /// <summary>The program must be updated before it goes on.</summary>
    public bool AppForceUpdate { get; private set; }

    public bool AppRecommendUpdate { get; private set; }

    public abstract string GetEndPoint();
    public abstract IProtoGenModel GetParamModel();
    public abstract ProtoGenModelBase DeserializeResponse(TqMsgPackReader reader);

    public byte[] GetParamBytes() => GetParamModel().Pack();

    /// <summary>Reads a whole reply: a map with text keys, one of which holds the answer itself.</summary>
    protected void ReadReply(TqMsgPackReader reader, IProtoGenModel response)
    {
        response.Unpack(new TqMsgPackReader([]));       // a reply without an answer is an empty one
        var pairs = reader.Read() ? reader.Pairs() : 0;
        for (; pairs > 0; pairs--)
        {
            if (!reader.Read())
                throw new FormatException("read map");
            ReadEntry(reader, reader.ReadString(), response);
        }
    }

    void ReadEntry(TqMsgPackReader reader, string? key, IProtoGenModel response)
    {
        var isKnown = key is "error" or "data" or "av" or "tv" or "force" or "recommend";
        if (!reader.Read())
            throw new FormatException(isKnown ? "Invalid format." : "read unknown: " + key);

        switch (key)
        {
            case "error" when reader.IsMap:
                ReadError(reader);
                break;
            case "data":
                response.Unpack(reader);
                break;
            case "av":
                AssetVersion = reader.ReadString();
                break;
            case "tv":
                MasterVersion = reader.ReadI32();
                break;
            case "force":
                AppForceUpdate = reader.ReadI32() == 1;
                break;
            case "recommend":
                AppRecommendUpdate = reader.ReadI32() == 1;
                break;
            default:
                reader.SkipValue();
                break;
        }
    }

    void ReadError(TqMsgPackReader reader)
    {
        var error = new ErrorInfo();
        error.Unpack(reader);
        if (!string.IsNullOrEmpty(error.Message))
            throw new ServerErrorException(GetEndPoint(), error);
    }
}

/// <summary>A call that is answered with an <typeparamref name="R"/>.</summary>
public abstract class ProtoGenApi<R> : ProtoGenApi where R : ProtoGenModelBase, new()
{
    public override R DeserializeResponse(TqMsgPackReader reader)
    {
        var response = new R();
        ReadReply(reader, response);
        return response;
    }
}
