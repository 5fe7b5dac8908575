using System;
using System.IO;
using System.Linq;

namespace Yarv.Tests;

/// <summary>
/// Somebody plays for hours as chance has it, here and there in the world. He tells each minute what he has seen, and keeps the pictures in
/// artifacts/wander. YARV_MINUTES is the length of each of his lives, and another YARV_SEED throws the dice anew.
/// </summary>
public sealed class WanderTests
{
    static readonly string[][] Lives =
    [
        ["--begin", "101,52,6"],
        ["--begin", "104,355,8", "--after", "6001"],
        ["--begin", "201,108,5", "--after", "6001"],
        ["--begin", "101,60,6", "--after", "10003"],
    ];

    static readonly string Pictures = Artifacts.PictureFolder("wander");

    [Fact(Explicit = true)]
    public void Nothing_goes_wrong_however_long_somebody_wanders()
    {
        Directory.CreateDirectory(Pictures);
        var seed = Setting("YARV_SEED", 1);
        var length = TimeSpan.FromMinutes(Setting("YARV_MINUTES", 30));
        Assert.Equal(0, Lives.Index().Sum(life => Live(life.Index + 1, life.Item, seed, length)));
    }

    /// <returns>How many faults there were.</returns>
    static int Live(int life, string[] options, int seed, TimeSpan length)
    {
        Console.WriteLine($"Life {life}: {string.Join(' ', options)}, YARV_SEED={seed}");
        try
        {
            using var wanderer = new Wanderer(Path.Combine(Pictures, $"{life}"), new Random(seed + life), options);
            wanderer.Play(length);
            return wanderer.Faults;
        }
        catch (Exception e)
        {
            Console.WriteLine(e);       // the next life may be longer
            return 1;
        }
    }

    static int Setting(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out var value) ? value : usual;
}
