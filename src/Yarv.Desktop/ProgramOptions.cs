/*
 * Turns the command line into the settings that the program reads as it starts. Parse goes through
 * the arguments once, from left to right, and fills a new instance; what is not given keeps its
 * default. It returns null for a line it can't take, and the program then prints Usage and ends.
 * Only Parse sets the properties, so they stay as they are afterwards.
 */
using System;
using System.IO;
using Yarv.Servers;

namespace Yarv;

/// <summary>What the command line says.</summary>
sealed class ProgramOptions
{
    /// <summary>
    /// Nothing ties this text to the switch in Parse, so an option added or changed there must be
    /// changed here by hand.
    /// </summary>
    public const string Usage = """
        Options:
          --data <folder>     for players and settings
          --height <pixels>   of the window
          --verbose           tells what opens and closes, what the servers refuse (they keep all calls in "servers/servers.log" of the
                              data folder), and where a button is whose name or text comes by the standard input
          --begin <field>,<x>,<y>
                              where new players begin, such as 104,300,8: for trying out a field, without the first lessons
          --after <quest>     what new players have behind them, such as 6001: for trying out what follows
          --serve             runs only the servers, without a window, until Ctrl+C
          --servers <file>    other servers than those of this folder. Running ones keep the file "servers/address.json" in theirs.
                              It is JSON:
                              {
                                "host": "https://example.com",
                                "cdnHost": and "assetHost": if tables and downloads have hosts of their own,
                                "certificatePins": [SHA-256 of the signature of the host's certificate or its issuer's],
                                "rootCertificate": if the system doesn't trust it,
                                "tablePublicKey": RSA key that signs the tables,
                                "tableCipherKey": AES key of the tables
                              }
                              Keys, pins and certificates are written in Base64.
        """;

    /// <summary>
    /// DoNotVerify yields the path even where the folder doesn't exist yet; the program creates it
    /// when it claims the folder.
    /// </summary>
    public string DataFolder { get; private set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Yarv");

    /// <summary>0 for as large as the display allows.</summary>
    public int WindowHeight { get; private set; }

    /// <summary>Logs also what is no fault.</summary>
    public bool Verbose { get; private set; }

    /// <summary>No game, but a world for several of them.</summary>
    public bool Serve { get; private set; }

    /// <summary>Null for the first field.</summary>
    public (int ZoneId, float X, float Y)? StartPlace { get; private set; }

    /// <summary>The last quest that new players have done; 0 for none.</summary>
    public int StartAfter { get; private set; }

    /// <summary>Null for the local ones.</summary>
    public ServerAddress? Servers { get; private set; }

    /// <summary>Null if there is anything else in the line, or what doesn't go together.</summary>
    public static ProgramOptions? Parse(string[] args)
    {
        var options = new ProgramOptions();
        // A case that takes a value moves i past it, or the value would be read as the next
        // option. An option given twice keeps the later value: after --height 600 --height 800 it
        // is 800.
        for (var i = 0; i < args.Length; i++)
            switch (args[i])
            {
                case "--data" when i + 1 < args.Length:
                    // Made absolute here, so a relative folder counts from the directory in which
                    // the program was started.
                    options.DataFolder = Path.GetFullPath(args[++i]);
                    break;
                // The guard only looks ahead. If it fails, as for 0 or a word, the argument falls
                // through to default and the whole line is refused.
                case "--height" when i + 1 < args.Length && int.TryParse(args[i + 1], out var height) && height > 0:
                    options.WindowHeight = height;
                    i++;
                    break;
                case "--verbose":
                    options.Verbose = true;
                    break;
                // Needs exactly three parts that are numbers: 104,300,8 gives zone 104, X 300 and
                // Y 8, while 104,300 is refused.
                case "--begin" when i + 1 < args.Length && args[i + 1].Split(',') is [var field, var x, var y]
                    && int.TryParse(field, out var zoneId) && float.TryParse(x, out var startX) && float.TryParse(y, out var startY):
                    options.StartPlace = (zoneId, startX, startY);
                    i++;
                    break;
                case "--after" when i + 1 < args.Length && int.TryParse(args[i + 1], out var quest):
                    options.StartAfter = quest;
                    i++;
                    break;
                case "--serve":
                    options.Serve = true;
                    break;
                case "--servers" when i + 1 < args.Length:
                    // Nothing is caught here; the program turns an InvalidDataException into a
                    // refusal with its message.
                    options.Servers = ServerAddress.Read(args[++i]);
                    break;
                default:
                    // Unknown words, missing values and values that fail a guard all end here, and
                    // so does --help unless it stands alone.
                    return null;
            }

        // With --servers no local servers are started, so --serve would have none to run. Checked
        // after the loop, so the order of the two doesn't matter.
        return options is { Serve: true, Servers: not null } ? null : options;
    }
}
