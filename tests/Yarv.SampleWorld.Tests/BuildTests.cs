/*
 * Builds small worlds into a temporary folder and checks the files, what can be loaded from them,
 * and how faults are reported. Build runs the given content functions on a new WorldBuilder and
 * writes the result to Output; Contents takes a picture of that folder for comparison, and Load
 * opens a bundle and brings back its panel. Builds within one test share a cache folder. One test
 * also starts the local servers on a built world and plays a client against them.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld.Tests;

public sealed class BuildTests : EngineTest
{
    /// <summary>
    /// xUnit makes a new instance for every test case, so each has its own folder, and no build or
    /// cache passes from one to another.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("world").FullName;

    string Output => Path.Combine(folder, "world");

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Two_builds_give_the_same_files()
    {
        Build(TableContent.AddTo, IconContent.AddTo, AddPanels);
        var first = Contents();
        // The second build goes into the same folder and finds the cache filled by the first.
        // Files that depend on either would differ here.
        Build(TableContent.AddTo, IconContent.AddTo, AddPanels);
        Assert.Equal(first, Contents());
    }

    [Fact]
    public void What_several_bundles_need_is_built_into_the_program()
    {
        Build(AddPanels);
        // The coin is used by both panels and therefore lies in the resources, which must be open
        // before a panel that refers to it is loaded.
        Resources.Open(File.ReadAllBytes(Path.Combine(Output, "resources.bundle")));

        Assert.Equal("icon/coin", Load("ui/prefab/first").Icon.Sprite!.Name);
        Assert.Equal("icon/coin", Load("ui/prefab/second").Icon.Sprite!.Name);
    }

    [Fact]
    public void A_picture_is_found_by_name_as_sprite_and_as_texture()
    {
        Build(world =>
        {
            // The name without an extension is to become a sprite, the one with .png a texture,
            // both from the same icon.
            world.AddPicture(new("item/1", "item_1"), "icon/coin");
            world.AddPicture(new("item/1", "item_1.png"), "icon/coin");
        });
        var opening = Bundle.Open(Path.Combine(Output, "bundles/item/1.bundle"));
        Until(opening);
        Assert.Equal(
            [("item_1", typeof(Sprite)), ("item_1.png", typeof(Texture))],
            opening.Result!.Entries.Select(entry => (entry.Type == typeof(Sprite) ? entry.Name : Path.GetFileName(entry.Path), entry.Type)));
    }

    [Fact]
    public void Every_name_that_the_game_asks_for_can_be_given()
    {
        Build(world => world.Add(AssetPath.PartyEditAnimation.Of(12, true), new TextAsset()));
        Assert.True(File.Exists(Path.Combine(Output, "bundles/animation/00000001/partyedit/00000001@f@idle@0012.bundle")));
    }

    [Fact]
    public async Task A_player_begins_in_this_world()
    {
        Build(TableContent.AddTo);
        // The servers get their own data folder beside the world, and both vanish with the
        // temporary folder.
        await using var servers = await LocalServers.Start(new() { DataFolder = Path.Combine(folder, "data"), ContentFolder = Output });
        using var client = await TestClient.Register(servers);

        var login = await client.Login();
        Assert.Equal((1000, 300), (login.User.Money, login.CurrentGold));
        Assert.Equal([1, 2, 3], (await client.Call(new DeckCurrentApi())).UserCharacters.Select(character => character.PlayerCharaId));
        Assert.All((await client.Call(new ShopListApi())).BuyShopData, static shop => Assert.NotEmpty(shop.ShopItemData));
    }

    /// <summary>
    /// Each entry is a piece of content with one mistake and a part of the message that must name
    /// it. Some mistakes are noticed while content is added, others only on writing; Build covers
    /// both, so the test needn't know which.
    /// </summary>
    static readonly (Action<WorldBuilder> Content, string Problem)[] Mistakes =
    [
        (world => world.AddScreen("First", Panel(world, icon: null)), "First: TestPanel.Icon is not set."),
        (world =>
        {
            // The icon belongs to a second panel, which isn't part of the screen being added.
            var panel = Panel(world, "icon/coin");
            panel.Icon = Panel(world, "icon/coin").Icon;
            world.AddScreen("First", panel);
        }, "First: TestPanel.Icon refers to"),
        (world => world.Add(new("UI/First", "a.asset"), new TextAsset()), "Bundle 'UI/First'"),
        (world => world.Add(new("master/first", "a.asset"), new TextAsset()), "Bundle master/first"),
        (world =>
        {
            world.Add(new("ui", "a.asset"), new TextAsset());
            world.Add(new("ui/first", "a.asset"), new TextAsset());
        }, "Bundles ui/first and ui"),
        (world =>
        {
            // Names that differ only in their extension count as the same within a bundle.
            world.Add(new("ui/first", "a.asset"), new TextAsset());
            world.Add(new("ui/first", "a.txt"), new TextAsset());
        }, "ui/first/a.txt has the name of ui/first/a.asset"),
        (world =>
        {
            // Each link needs the other's bundle, so no order of loading would do, and the message
            // shows the whole circle.
            var (first, second) = (new TestLink(), new TestLink());
            (first.Other, second.Other) = (second, first);
            world.Add(new("first", "a.asset"), first);
            world.Add(new("second", "a.asset"), second);
        }, "first → second → first"),
        (world =>
        {
            // What is built into the program may not refer to something that lies in a bundle.
            var late = new TestLink();
            world.Add(new("late", "a.asset"), late);
            world.BuildIn("Early", new TestLink { Other = late });
        }, "refers to late/a.asset"),
        (world => new TalkScript().Say(Speaker.Kei, "はい。\n一つの行に、十六字は 入りませんよ。").Build(1, world.Kit.Font),
            @"Talk 1: 'はい。\n一つの行に、十六字は 入りませんよ。' is too long for its balloon."),
        (world => new TalkScript().Tell("一\n二\n三\n四").Build(1, world.Kit.Font), "is too long for its balloon."),
        (world => world.Want(AssetPath.TemplateAt("effect/00000010"), "Enemy 2001"), "Enemy 2001: there is no 00000010.prefab in bundle effect/00000010."),
    ];

    /// <summary>
    /// The entries hold delegates, which xUnit can't serialize to tell cases apart, so a case is
    /// only an index into Mistakes.
    /// </summary>
    public static TheoryData<int> Faults => [.. Enumerable.Range(0, Mistakes.Length)];

    [Theory]
    [MemberData(nameof(Faults))]
    public void A_fault_is_named_and_leaves_the_last_world_as_it_was(int number)
    {
        // A good world has to be there first. Its files must be unchanged after the failed build,
        // neither removed nor partly replaced.
        Build(AddPanels);
        var before = Contents();
        Assert.Contains(Mistakes[number].Problem, Assert.Throws<WorldException>(() => Build(Mistakes[number].Content)).Message);
        Assert.Equal(before, Contents());
    }

    /// <summary>
    /// Runs the content in the order given. An exception, from the content or from Write, passes
    /// through to the test.
    /// </summary>
    void Build(params Action<WorldBuilder>[] content)
    {
        var world = new WorldBuilder(new BuildCache(Path.Combine(folder, "cache")));
        foreach (var add in content)
            add(world);
        world.Write(Output);
    }

    /// <summary>
    /// The files' paths are the keys, so a file too many or too few shows as well as a changed
    /// byte.
    /// </summary>
    Dictionary<string, string> Contents() => Directory.EnumerateFiles(Output, "*", SearchOption.AllDirectories)
        .ToDictionary(file => file, file => Convert.ToHexString(File.ReadAllBytes(file)));

    static void AddPanels(WorldBuilder world)
    {
        world.AddScreen("First", Panel(world, "icon/coin"));
        world.AddScreen("Second", Panel(world, "icon/coin"));
    }

    /// <summary>
    /// Without an icon the field stays unset, which is the first of the Mistakes.
    /// </summary>
    static TestPanel Panel(WorldBuilder world, string? icon)
    {
        var panel = world.Kit.Screen<TestPanel>("First");
        if (icon is not null)
            panel.Icon = world.Kit.Picture(panel, icon, Place.Middle());
        return panel;
    }

    /// <summary>
    /// The last part of the bundle's name is also the name of its prefab: ui/prefab/first holds
    /// first.prefab. Resources must be open if the panel needs something from there.
    /// </summary>
    TestPanel Load(string bundle)
    {
        var opening = Bundle.Open(Path.Combine(Output, "bundles", bundle + ".bundle"));
        Until(opening);
        var loading = opening.Result!.Load(Path.GetFileName(bundle) + ".prefab", typeof(TestPanel));
        Until(loading);
        return (TestPanel)loading.Result!;
    }
}
