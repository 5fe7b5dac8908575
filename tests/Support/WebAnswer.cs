/*
 * Builds HTTP responses with MessagePack bodies: With packs a model under the single key "data"
 * and goes through Message, which lets a callback fill a fresh writer and sends its bytes.
 */
using System;
using System.Net.Http;
using System.Net.Http.Headers;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Support;

/// <summary>Answers as the web API gives them.</summary>
public static class WebAnswer
{
    public static HttpResponseMessage With(ProtoGenModelBase data) => Message(writer =>
    {
        // The count comes first and must match the pairs that follow: one.
        writer.WriteMapSize(1);
        writer.Write("data");
        data.Pack(writer);
    });

    public static HttpResponseMessage Message(Action<TqMsgPackWriter> write)
    {
        var writer = new TqMsgPackWriter();
        write(writer);
        var content = new ByteArrayContent(writer.ToArray());
        content.Headers.ContentType = new MediaTypeHeaderValue("application/x-msgpack");
        return new HttpResponseMessage { Content = content };
    }
}
