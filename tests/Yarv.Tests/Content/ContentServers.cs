/*
 * Prepares the content that the servers hand out: a file for every master table and a small set of
 * bundles that refer to one another. The constructor sets World first, because both writing steps
 * take their paths from it. Write stores one bundle, notes its size, hash and dependencies in
 * listed and returns the hash, and the manifest is then built from that list. Tests use
 * AssetVersion to ask for this manifest.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Sunderbow;
using Yarv.Asset;
using Yarv.Network;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Real servers with a world of three bundles, a panel, its icon and one with nothing in it, and all tables.</summary>
public sealed class ContentServers : ServerFixture
{
    /// <summary>
    /// Grows with each Write, so its content depends on when it is read: the manifest is built
    /// before it is written and does not list itself, while the Bundles row written afterwards
    /// includes it.
    /// </summary>
    readonly List<AssetBundleSelfData> listed = [];

    public ContentServers()
    {
        World = new WorldFiles(ContentFolder);
        WriteTables();
        WriteBundles();
    }

    public WorldFiles World { get; }

    /// <summary>The hash of the manifest.</summary>
    public string AssetVersion { get; private set; } = "";

    /// <summary>How often the game has asked for tables.</summary>
    public int Fetches => Log.Split('\n').Count(line => line.Contains("/school/master"));

    void WriteTables()
    {
        // Every table gets an empty file first, named by a fresh manager's table; the writes below
        // then replace a few, so their order matters.
        foreach (var table in typeof(MasterDataManager).GetProperties().Where(p => p.PropertyType.IsAssignableTo(typeof(MasterData))))
            WorldFiles.Write<MasterItem>(World.Table(((MasterData)table.GetValue(new MasterDataManager())!).Name), []);
        WorldFiles.Write<MasterGeneralParams>(World.Table("GeneralParams"),
            [new() { Id = 1, GroupId = (int)GeneralParamsGroupId.NeedTimeDecreaseHunger, Val = 1500 }]);
        // A verbatim string: the text holds a backslash and an n, not a line break.
        WorldFiles.Write<MasterMessage>(World.Table("Message"), [new() { Id = 1, Japanese = @"一\n二" }]);
        WorldFiles.Write<MasterSkillRange>(World.Table("SkillRange"), [new() { Id = 5 }]);
        // Rows are out of id order, and some lead nowhere: skill 3 names range 6, which has no
        // row, and hit 3 names no skill.
        WorldFiles.Write<MasterSkill>(World.Table("Skill"), [new() { Id = 9, RangeId = 5 }, new() { Id = 3, RangeId = 6 }]);
        WorldFiles.Write<MasterHit>(World.Table("Hit"), [new() { Id = 2, SkillId = 9 }, new() { Id = 1, SkillId = 9 }, new() { Id = 3 }]);
    }

    void WriteBundles()
    {
        var texture = new Texture("icon", 2, 2);
        var sprite = new Sprite(texture);
        var panel = SceneObject.Template("Panel");
        panel.Add<SpriteRenderer>().Sprite = sprite;

        BundleWriter icons = new(), panels = new(), manifests = new();
        icons.Add("pictures/icon.png", texture);
        // Texture and sprite share one name in the bundle, so the type asked for decides which is
        // meant.
        icons.Add("pictures/icon.png", sprite);
        panels.Add("ui/panel.prefab", panel);
        Write("pictures/icon.bundle", icons);
        Write("ui/panel.bundle", panels, "pictures/icon.bundle");
        Write("sound/voicedatalist.bundle", new BundleWriter());

        manifests.Add("originalmanifest.asset", new AssetBundleOriginalManifest { Datas = [.. listed] });
        AssetVersion = Write("originalmanifest.bundle", manifests);
        WorldFiles.Write<WorldContent>(World.Rows<WorldContent>(),
            [new() { AssetVersion = AssetVersion, Bundles = [.. listed.Select(bundle => bundle.Name)] }]);
    }

    string Write(string name, BundleWriter content, params List<string> dependencies)
    {
        var bytes = content.ToArray();
        Directory.CreateDirectory(Path.GetDirectoryName(World.Bundle(name))!);
        File.WriteAllBytes(World.Bundle(name), bytes);
        listed.Add(new() { Name = name, Dependencies = dependencies, Size = bytes.Length, Hash = ContentHash.Of(bytes) });
        return ContentHash.Of(bytes);
    }
}
