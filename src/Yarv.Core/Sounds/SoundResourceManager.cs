using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using Dravik;
using Engine;
using Yarv.Asset;

namespace Yarv;

/// <summary>Keeps each bank and each source once, however many play from it, and lets them go with their last user.</summary>
sealed class SoundResourceManager : Component
{
    readonly List<SoundSourceData> sourceList = [];
    readonly List<CueSheet> cueSheetList = [];

    /// <summary>Brings a file of the content server to the disk and tells its path, or null when it can't be had.</summary>
    internal Action<string, Action<string?>> Download { get; set; } = static (name, onEnd) =>
    {
        if (IsOffered(name))
            Fetch(name, file => Check(name, file, onEnd), onEnd);
        else
            onEnd(null);
    };

    /// <summary>
    /// Whether the content server has a bundle. To ask for one that it hasn't would lead the player back to the title, and nobody has to
    /// start anew for a voice.
    /// </summary>
    public static bool IsOffered(string bundle) => AssetManager.CalcDownloadSize([bundle]) > 0;

    /// <summary>Each call takes one share, which <see cref="Release(SoundSourceData)"/> gives back.</summary>
    public SoundSourceData CreateSource(SoundType type, string cueSheetName, Transform? target, int groupId)
    {
        var source = sourceList.Find(known => known.Serves(cueSheetName, target, groupId));
        if (source is null)
            sourceList.Add(source = CreateSource(CreateCueSheet(type, cueSheetName), target, groupId));
        source.RefCount++;
        return source;
    }

    /// <summary>For one holder, who keeps it.</summary>
    public SoundSourceData CreateSource(CueSheet? cueSheet, Transform? target = null, int groupId = SoundGroup.Default)
    {
        var emitter = (target == null ? Object : target.Object).Add<SoundEmitter>();
        emitter.Spatial = target != null;
        return new SoundSourceData(cueSheet, emitter, target, groupId);
    }

    /// <summary>Each call takes one share, which <see cref="Release(CueSheet)"/> gives back.</summary>
    public CueSheet CreateCueSheet(SoundType type, string cueSheetName)
    {
        var sheet = cueSheetList.Find(known => known.Name == cueSheetName && !known.Failed);
        if (sheet is null)
        {
            cueSheetList.Add(sheet = new CueSheet(cueSheetName));
            Load(sheet, AssetPath.Sound.GetCueSheetFileName(type, cueSheetName));
        }

        sheet.RefCount++;
        return sheet;
    }

    /// <summary>A sheet out of the program's own files. They are copied out of it, since banks are read from the disk.</summary>
    public CueSheet CreatePreset(string cueSheetName, string resource)
    {
        var sheet = new CueSheet(cueSheetName) { IsPreset = true };
        Run(LoadPreset(sheet, resource));
        return sheet;
    }

    public void Release(SoundSourceData source)
    {
        if (--source.RefCount > 0)
            return;
        sourceList.Remove(source);
        Destroy(source.Emitter);
        Release(source.CueSheet);
    }

    public void Release(CueSheet? sheet)
    {
        if (sheet is null or { IsPreset: true } || --sheet.RefCount > 0)
            return;
        cueSheetList.Remove(sheet);
        sheet.Bank?.Close();
    }

    public SoundBinder LoadBinder(SoundType type, string cueSheetName, Action? onComplete)
    {
        var binder = new SoundBinder();
        var file = Path.ChangeExtension(AssetPath.Sound.GetCueSheetFileName(type, cueSheetName), ".binder");
        Download(file, path =>
        {
            if (path is not null)
                Read(binder, file, path);
            onComplete?.Invoke();
        });
        return binder;
    }

    protected override void OnDestroyed()
    {
        foreach (var sheet in cueSheetList)
            sheet.Bank?.Close();
    }

    static void Fetch(string name, Action<AssetCache> onArrival, Action<string?> onEnd) =>
        AssetManager.DownloadSingle(name, AssetLoadPriority.Normal, onArrival, _ => onEnd(null));

    /// <summary>A file that has changed on the disk is fetched anew: some damage would keep its decoder busy for ever.</summary>
    static void Check(string name, AssetCache file, Action<string?> onEnd) => System.Threading.Tasks.Task.Run(() =>
    {
        var intact = file.IsIntact();
        World.Post(() =>
        {
            if (intact)
            {
                onEnd(file.FilePath);
                return;
            }

            AssetManager.Discard(name);
            Fetch(name, fetched => onEnd(fetched.FilePath), onEnd);
        });
    });

    /// <summary>A damaged file is fetched anew the next time.</summary>
    static void Read(SoundBinder binder, string file, string path)
    {
        try
        {
            binder.LoadFile(path);
        }
        catch (Exception e) when (e is IOException or InvalidDataException)
        {
            Log.Error($"{Path.GetFileName(path)}: {e.Message}");
            AssetManager.Discard(file);
        }
    }

    void Load(CueSheet sheet, string file, bool isSecondTry = false) => Download(file, path =>
    {
        if (path is null)
            Log.Warning($"The sounds {sheet.Name} could not be loaded.");
        if (path is null || !cueSheetList.Contains(sheet))
            sheet.Failed = true;
        else
            Run(Open(sheet, file, path, isSecondTry));
    });

    /// <summary>Fetches a file anew if it turns out to be damaged. The sheet is loading as long as that takes.</summary>
    IEnumerator Open(CueSheet sheet, string file, string path, bool isSecondTry)
    {
        var bank = SoundBank.Open(sheet.Name, path);
        while (bank.Loading)
            yield return null;
        if (!bank.Failed && cueSheetList.Contains(sheet))
        {
            sheet.Bank = bank;
            yield break;
        }

        bank.Close();
        if (!bank.Failed)
            yield break;
        AssetManager.Discard(file);
        if (isSecondTry)
            sheet.Failed = true;
        else
            Load(sheet, file, isSecondTry: true);
    }

    IEnumerator LoadPreset(CueSheet sheet, string resource)
    {
        var shipped = Resources.LoadAsync<BytesAsset>(resource);
        yield return shipped;
        var file = resource + ".bytes";
        try
        {
            if (shipped.Result != null && !(Files.Exists(file) && Files.Read(file).AsSpan().SequenceEqual(shipped.Result.Bytes)))
                Files.Write(file, shipped.Result.Bytes);
            sheet.Bank = SoundBank.Open(sheet.Name, Files.PathOf(file));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The sounds {sheet.Name} could not be copied: {e.Message}");
            sheet.Failed = true;
        }
    }
}
