using System;
using System.IO;

namespace Yarv;

/// <summary>What the command line says.</summary>
sealed class ProgramOptions
{
    public const string Usage =
        "Options: --data <folder for players and settings> --height <of the window, in pixels> --verbose (tells what opens and closes)";

    public string DataFolder { get; private set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Yarv");

    /// <summary>0 for as large as the display allows.</summary>
    public int WindowHeight { get; private set; }

    /// <summary>Logs also what is no fault.</summary>
    public bool Verbose { get; private set; }

    /// <summary>Null if there is anything else in the line.</summary>
    public static ProgramOptions? Parse(string[] args)
    {
        var options = new ProgramOptions();
        for (var i = 0; i < args.Length; i++)
            switch (args[i])
            {
                case "--data" when i + 1 < args.Length:
                    options.DataFolder = Path.GetFullPath(args[++i]);
                    break;
                case "--height" when i + 1 < args.Length && int.TryParse(args[i + 1], out var height) && height > 0:
                    options.WindowHeight = height;
                    i++;
                    break;
                case "--verbose":
                    options.Verbose = true;
                    break;
                default:
                    return null;
            }

        return options;
    }
}
