/*
 * Compares writing and reading of the same objects by two MessagePack codecs. Prepare builds the
 * sample for the chosen Kind and hands it to Compare, which packs it once with each codec and
 * stores delegates bound to its type. The four benchmarks then use only those fields, so building
 * the sample is not part of the measured time.
 */
using System;
using System.Linq;
using BenchmarkDotNet.Attributes;
using MessagePack;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Benchmarks.Codec;

/// <summary>Our generated models beside the MessagePack package's generated formatters, over the same classes.</summary>
[MemoryDiagnoser]
public class CodecBenchmarks
{
    public enum Message { Login, Table, Status }

    /// <summary>
    /// The benchmarks run once for each value, with Prepare called after the value is set.
    /// </summary>
    [Params(Message.Login, Message.Table, Message.Status)]
    public Message Kind;

    readonly TqMsgPackReader reader = new();
    ProtoGenModelBase model = null!;
    Func<ProtoGenModelBase> create = null!;
    Func<byte[]> writeTheirs = null!;
    Func<object> readTheirs = null!;
    byte[] ours = null!;

    [GlobalSetup]
    public void Prepare()
    {
        switch (Kind)
        {
            case Message.Login:
                Compare(Login());
                break;
            case Message.Table:
                Compare(Table());
                break;
            default:
                Compare(Status());
                break;
        }
    }

    /// <summary>
    /// The type is known only here, so the delegates carry it to the benchmarks, which need no
    /// switch of their own.
    /// </summary>
    void Compare<T>(T sample) where T : ProtoGenModelBase, new()
    {
        model = sample;
        create = static () => new T();
        ours = sample.Pack();
        writeTheirs = () => MessagePackSerializer.Serialize(sample);
        // Serialized once and captured, so ReadPackage measures reading alone.
        var theirs = writeTheirs();
        readTheirs = () => MessagePackSerializer.Deserialize<T>(theirs);
    }

    [Benchmark]
    public byte[] Write() => model.Pack();

    [Benchmark]
    public byte[] WritePackage() => writeTheirs();

    [Benchmark]
    public object Read()
    {
        // The reader is reused, so its own allocation is not counted. Read must come before
        // Unpack, as it moves the reader onto the first value.
        reader.ChangeSource(ours);
        reader.Read();
        var copy = create();
        copy.Unpack(reader);
        return copy;
    }

    [Benchmark]
    public object ReadPackage() => readTheirs();

    /// <summary>
    /// Money and the item ids lie beyond the int range, so they exercise 64-bit numbers.
    /// </summary>
    static LoginAnswer Login() => new()
    {
        UserId = 123456, Name = "プレイヤー", Money = 5_000_000_000, LoginAt = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc),
        Items = Enumerable.Range(1, 300).Select(i => new LoginItem
        {
            Id = 9_000_000_000 + i, ItemId = 100_000 + i, Amount = i, IsNew = true, Level = 80,
            ExpireAt = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc), Enchants = [i, 20, 3000],
        }).ToList(),
    };

    /// <summary>
    /// Ten rows share a group: row 25 gets group 2 and level 6.
    /// </summary>
    static SkillTable Table() => new()
    {
        Rows = Enumerable.Range(1, 1000).Select(i => new SkillRow
        {
            Id = i, Name = "スラッシュ" + i, Desc = "敵に大きなダメージを与える", Type = 3, Cost = 25, CastTime = 1500, Voice = 12, Priority = 2,
            IconId = 40_000 + i, Action = "attack_sword_01", GroupId = i / 10, Level = i % 10 + 1,
        }).ToList(),
    };

    static RoomStatus Status() => new()
    {
        UserId = 123456, CharaId = 101, Position = [12.5f, 0.25f], Direction = 0.5f, Action = 12, Hp = 1800, MaxHp = 2400, Time = 12345.678,
    };
}
