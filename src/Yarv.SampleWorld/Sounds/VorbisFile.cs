using System.IO;
using OggVorbisEncoder;

namespace Yarv.SampleWorld;

/// <summary>Packs recordings as Ogg Vorbis.</summary>
static class VorbisFile
{
    /// <summary>Silence on both sides: the decoder swallows this many frames at the begin, and some at the end.</summary>
    const int Margin = 1024;

    const int Portion = 4096;
    const float Quality = 0.3f;

    public static byte[] Encode(Recording recording)
    {
        // Always in stereo: what the encoder writes for a single channel can't be read.
        float[][] sides = [Padded(recording.Channels[0]), Padded(recording.Channels[^1])];
        var info = VorbisInfo.InitVariableBitRate(sides.Length, Recording.Rate, Quality);
        var pages = new OggStream(1);
        pages.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        pages.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        pages.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));

        var file = new MemoryStream();
        Write(pages, file, flush: true);

        var state = ProcessingState.Create(info);
        for (var at = 0; at < sides[0].Length; at += Portion)
        {
            state.WriteData(sides, int.Min(Portion, sides[0].Length - at), at);
            Drain();
        }

        state.WriteEndOfStream();
        Drain();
        Write(pages, file, flush: true);
        return file.ToArray();

        void Drain()
        {
            while (state.PacketOut(out var packet))
            {
                pages.PacketIn(packet);
                Write(pages, file, flush: false);
            }
        }
    }

    static float[] Padded(float[] channel) => [.. new float[Margin], .. channel, .. new float[Margin]];

    static void Write(OggStream pages, Stream file, bool flush)
    {
        while (pages.PageOut(out var page, flush))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
