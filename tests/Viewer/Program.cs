/*
 * Runs the viewer from the command line: it takes pictures of all named exhibits, or films, times
 * or simply shows the first. If several options are given, --picture goes before --film and --film
 * before --times. The exit code is 1 for an unknown name or when the camera has seen faults.
 */
using System;
using System.IO;
using System.Linq;
using Viewer;

// Names end at the first argument with a dash. A lone --list therefore leaves no names and prints
// the list below.
var names = args.TakeWhile(argument => !argument.StartsWith('-')).ToArray();
if (names.Length == 0)
{
    Console.WriteLine("Viewer <name> [--film <folder>] [--times]");
    Console.WriteLine("Viewer <name>... --picture <file or folder> [--frames <number>]");
    foreach (var known in Exhibits.All)
        Console.WriteLine($"  {known.Name,-20} {known.Shows}");
    return 0;
}

var exhibits = Array.ConvertAll(names, name => Exhibits.All.Find(exhibit => exhibit.Name == name));
// Find gives null for an unknown name, and the index of the first null is also that of the name.
if (Array.IndexOf(exhibits, null) is >= 0 and var unknown)
{
    Console.Error.WriteLine($"Nothing is called '{names[unknown]}'; --list shows all names.");
    return 1;
}

var (picture, film, isTimed) = (ValueOf("--picture"), ValueOf("--film"), Array.IndexOf(args, "--times") >= 0);
using var window = new GameWindow(names[0], picture is null && film is null && !isTimed ? 0 : 1024);
var camera = new FilmCamera(window);
if (picture is not null)
{
    var frames = int.Parse(ValueOf("--frames") ?? "90");
    foreach (var exhibit in exhibits)
        camera.TakePicture(exhibit!, Path.HasExtension(picture) ? picture : Path.Combine(picture, exhibit!.Name + ".png"), frames);
}
else if (film is not null)
    camera.Film(exhibits[0]!, film);
else if (isTimed)
    camera.Time(exhibits[0]!);
else
{
    ExhibitScene.Load(exhibits[0]!);
    window.Run();
    return 0;
}

return camera.HasSeenFaults ? 1 : 0;

// Null if the option is absent or comes last.
string? ValueOf(string option) => Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
