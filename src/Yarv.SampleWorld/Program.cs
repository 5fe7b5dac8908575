using System;
using System.Diagnostics;
using Yarv.SampleWorld;

// Builds the sample world: the folder to write, then the folder that keeps sounds and pictures between builds.
if (args is not [var folder, var cache])
{
    Console.Error.WriteLine("Usage: Yarv.SampleWorld <world folder> <cache folder>");
    return 2;
}

try
{
    var start = Stopwatch.GetTimestamp();
    var world = new WorldBuilder(new BuildCache(cache));
    Contents.AddTo(world);
    world.Write(folder);
    Console.WriteLine($"The sample world is built, in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s.");
    return 0;
}
catch (WorldException e)
{
    // The build shows lines of this form as its own errors.
    foreach (var problem in e.Message.Split(Environment.NewLine))
        Console.Error.WriteLine($"sample world : error WORLD : {problem}");
    return 1;
}
