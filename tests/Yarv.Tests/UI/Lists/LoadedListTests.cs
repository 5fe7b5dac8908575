/*
 * Checks three lists that fill themselves over several frames: one with pages and buttons, one
 * that scrolls, and one that stacks items at a fixed distance. The constructor puts one item
 * template both into a bundle and into the resources, since the lists ask for it by name. Tests
 * start a fill, wait for a sign that it is done, such as the page label, and then read the items.
 * Two of them start a second fill while the first is under way.
 */
using System;
using System.Linq;
using System.Numerics;
using Yarv.Network;
using Yarv.Networking;

namespace Yarv.Tests;

/// <summary>Lists whose items come from a template, which ships with the program here.</summary>
public sealed class LoadedListTests : TouchScreenTest
{
    /// <summary>
    /// The texts "1" to "31", so that the index of a model is its number less one.
    /// </summary>
    static readonly string[] Models = [.. Enumerable.Range(1, 31).Select(i => $"{i}")];

    readonly ShippedBundles shipped = new();

    public LoadedListTests()
    {
        Credentials.Use(new Credential("https://localhost", "", "") { CertificatePins = [] });
        MasterDataManager.CreateObject();
        var item = SceneObject.Template("item");
        item.MakeRect().SizeDelta = new Vector2(100, 100);
        item.Add<Label>();
        var writer = new BundleWriter();
        writer.Add("ui/prefab/item/item.prefab", item);
        ShippedBundles.Add("ui/prefab/item", writer);

        writer = new BundleWriter();
        writer.Add("item.prefab", item);
        // The same template again, this time for lists that read from the resources.
        Resources.Open(writer.ToArray());
    }

    /// <summary>Pages of 15, made of the models without that digit; a blank leaves out all.</summary>
    [Theory]
    [InlineData(1, "", "1 … 15", "1 / 3", "next")]
    [InlineData(3, "", "31 … 31", "3 / 3", "back")]
    [InlineData(1, "1", "2 … 27", "1 / 2", "next")]
    [InlineData(2, "1", "28 … 30", "2 / 2", "back")]
    [InlineData(1, " ", "", "0 / 0", "")]
    public void Pages_hold_what_passes_the_filter(int page, string without, string expected, string label, string buttons)
    {
        var list = TabList();
        list.Run(list.UIListCreate<string, Label>(Models, "item", (model, item) => item.Text = model, Filter(without), page));
        Until(() => list.PageIndexText.Text != "");
        // Example for page 2 without the digit 1: of 31 models 18 remain, and the first page takes
        // 15 of them, 2 to 9, 20 and 22 to 27. That leaves 28, 29 and 30.
        var shown = list.ItemObjects.Select(item => item.Get<Label>()!.Text).ToArray();
        Assert.Equal(expected, shown.Length == 0 ? "" : $"{shown[0]} … {shown[^1]}");
        Assert.Equal(label, list.PageIndexText.Text);
        Assert.Equal(buttons, (list.BackButton!.Active ? "back" : "") + (list.NextButton!.Active ? "next" : ""));
    }

    [Fact]
    public void A_turned_page_takes_the_place_of_one_that_still_loads()
    {
        var list = TabList();
        // Both fills start before a frame passes; page 2 must win and leave no items of page 1
        // behind.
        for (var page = 1; page < 3; page++)
            list.Run(list.UIListCreate<string, Label>(Models, "item", (model, item) => item.Text = model, page: page));
        Until(() => list.PageIndexText.Text != "");
        Assert.Equal(("2 / 3", 15), (list.PageIndexText.Text, list.ItemObjects.Count));
        list.Next();
        Until(() => list.PageIndexText.Text == "3 / 3");
        Assert.Equal("31", Assert.Single(list.ItemObjects).Get<Label>()!.Text);
    }

    [Fact]
    public void A_long_list_shows_a_window_and_switches_off_what_is_far_away()
    {
        var view = Make<ScrollView>(Canvas, width: 200, height: 300);
        view.Content = Box(view, width: 200);
        view.Content.Add<ColumnLayout>();
        view.Content.Add<SizeFitter>().Height = FitKind.Preferred;
        var list = view.Add<UIScrollList>();
        (list.Scroll, list.Contents) = (view, view.Content);
        // Scrolling is what makes the list decide anew which items are active.
        view.OnScrolled.Add(list.ItemActiveSet);

        list.Run(list.UIListCreate<string, Label>(Models, "item", (model, item, index) => item.Text = $"{model}:{index}", Filter("3"), 10, 1));
        Until(() => list.GetItems().Length > 0);
        // Ten models without a 3 come before 12 and are skipped. The index counts in the whole of
        // Models, filtered ones included, so 12 has 11 and 14 has 13.
        Assert.Equal(["12:11", "14:13", "15:14"], list.GetItems().Take(3).Select(item => item.Get<Label>()!.Text));
        Assert.Equal(10, list.GetItems().Length);

        Frame();
        view.Normalized = Vector2.Zero;
        Frame();
        // At the lower end three items of 100 fill the view of 300, and the one next to them stays
        // active too.
        Assert.Equal([6, 7, 8, 9], Enumerable.Range(0, 10).Where(i => list.GetItems()[i].Active));
    }

    [Fact]
    public void A_stack_places_items_by_their_numbers_and_forgets_those_of_an_earlier_fill()
    {
        var list = Make<NameList>(Canvas);
        list.Root = Box(list);
        list.Init(["old"], 10, "item", (item, name) => item.Name = name);
        list.Init(["a", "b"], 40, "item", (item, name) => item.Name = name);
        Until(() => list.Root.ChildCount == 2);
        // Leaves time for the item of the first fill to turn up, which would make a third child or
        // take a place.
        Frames(3);
        // Sorted by name, as the order of the children is not what counts here.
        Assert.Equal([("a", 0f), ("b", -40f)], Enumerable.Range(0, 2).Select(i => list.Root.Child(i)).Select(t => (t.Name, t.LocalPosition.Y)).Order());
    }

    public override void Dispose()
    {
        // The base goes first, so that the bundles outlast what it takes down.
        base.Dispose();
        shipped.Dispose();
    }

    /// <summary>
    /// An empty text lets all models pass and a blank none. Any other text drops the models that
    /// contain it.
    /// </summary>
    static Predicate<string> Filter(string without) => model => without == "" || without != " " && !model.Contains(without);

    UITabList TabList()
    {
        var list = Make<UITabList>(Canvas);
        (list.Contents, list.PageIndexText) = (Box(list), Make<Label>(list));
        (list.NextButton, list.BackButton) = (Box(list).Object, Box(list).Object);
        return list;
    }

    sealed class NameList : UIList<string>;
}
