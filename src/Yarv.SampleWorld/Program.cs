using System;
using System.Diagnostics;
using Yarv.SampleWorld;

// Builds the sample world: the folder to write, then the folder that keeps sounds and pictures between builds.
if (args is not [var folder, var cacheFolder])
{
    Console.Error.WriteLine("Usage: Yarv.SampleWorld <world folder> <cache folder>");
    return 2;
}

try
{
    var start = Stopwatch.GetTimestamp();
    var version = CodeVersion.Of(BuildWorld);
    if (WorldFolder.IsBuiltBy(version, folder))
        return 0;

    BuildWorld(folder, cacheFolder, version);
    Console.WriteLine($"The sample world is built, in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s.");
    return 0;
}
catch (Exception e)
{
    // The build shows lines of this form as its own errors.
    foreach (var problem in (e is WorldException ? e.Message : e.ToString()).Split(Environment.NewLine))
        Console.Error.WriteLine($"sample world : error WORLD : {problem}");
    return 1;
}

static void BuildWorld(string folder, string cacheFolder, string version)
{
    var cache = new BuildCache(cacheFolder);
    var world = new WorldBuilder(cache);
    Contents.AddTo(world);
    world.Write(folder, version);
    cache.ForgetOld();
}
