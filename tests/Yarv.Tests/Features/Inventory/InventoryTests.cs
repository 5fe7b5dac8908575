/*
 * Checks the inventory app's tabs against a web whose answers come only when a test gives them.
 * The constructor sets up the managers, two pieces of master data and the panel, then answers the
 * first call so that the app opens on its material tab. From there a test calls OpenContent, hands
 * out answers in the order of the calls and watches which tab is shown. This makes overtaken and
 * failed requests repeatable. One test leaves the panel aside and checks the merging of equipment.
 */
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;
using Sunderbow.ProtoGen;
using Yarv.Network;
using Yarv.Networking;
using Yarv.WebAPI.Model;
using TabType = Yarv.PanelSmartPhoneInventory.TabType;

namespace Yarv.Tests;

public sealed class InventoryTests : PlayerTest
{
    const int Sword = 601000101, Hat = 620000101;

    readonly SlowWeb web = new();
    readonly PanelSmartPhoneInventory app;

    public InventoryTests()
    {
        NetworkManager.CreateObject();
        // The client must be in place before Setup, which sends the first call.
        Credentials.ApiClient = new HttpClient(web);
        UserManager.I.MyUser.WillUpdatePlayableCharacters = false;
        MasterDataManager.I.MasterDataEquipments.Set([new() { Id = Sword, Type = ItemSubCategory.Sword }, new() { Id = Hat, Type = ItemSubCategory.Head }]);
        Store("Inventory/PanelItemSort", Template<PanelItemSort>("PanelItemSort", static sort =>
        {
            (sort.MaskImage, sort.DialogRoot) = (Part<Image>(sort), Part<Image>(sort).RectTransform);
            // One object stands for both pages and one button for four, which is enough because no
            // test here looks into this dialog.
            sort.SortPage = sort.FilterPage = Part<Image>(sort).Object;
            var button = Part<ItemSortToggleButton>(sort);
            button.OnLook = button.OffLook = sort.SortPage;
            sort.ChangeSortButton = sort.ChangeFilterButton = sort.AscOrderButton = sort.DescOrderButton = button;
        }));
        app = UI.CreatePanelToMain<PanelSmartPhoneInventory>(Template<PanelSmartPhoneInventory>("Inventory", static panel =>
        {
            // Tests reach the tabs by index: 0 is material, 1 food and 2 weapons.
            panel.CategoryButtons = [Tab(panel, TabType.Material), Tab(panel, TabType.Food), Tab(panel, TabType.Weapon)];
            (panel.SortButton, panel.NothingText, panel.Lines) = (Part<YarvButton>(panel), Part<Label>(panel), Part<RecyclingList>(panel));
            panel.SortButton.ButtonText = Part<Label>(panel);
            (panel.PageBar, panel.ListView) = (Part<Image>(panel).Object, Part<Image>(panel).RectTransform);
            Part<Image>(panel.Lines);
            panel.PageJampUI = Part<ScrollPageJampUI>(panel);
            Part<Image>(panel.PageJampUI);
        }))!;
        // The panel opens itself from the callback, which runs only after the first call has been
        // answered.
        app.Setup(null, null, () => app.OpenImmediate());
        Answer(new ItemTopApiResponse { UnreadInventoryType = [(int)InventoryType.Weapon] });
        Until(() => app.IsOpened);
    }

    [Fact]
    public void A_tab_shows_with_its_things_unless_the_player_has_gone_on_meanwhile()
    {
        Assert.Equal(TabType.Material, Shown);
        // Both tabs are asked for while the material list is still unanswered.
        app.OpenContent(app.CategoryButtons[1]);
        app.OpenContent(app.CategoryButtons[2]);
        // These answers go to the material and food lists, which the player has already left.
        // Neither may change the shown tab or bring up the text for an empty list.
        Answer(new ItemListApiResponse());
        Answer(new ItemListApiResponse());
        Until(() => web.Calls.Count > 0);
        Assert.Equal((TabType.Material, ""), (Shown, app.NothingText.Text));
        // By the master data only the first piece is a weapon: the hat is headgear, and 1 has no
        // entry at all.
        Answer(Weapons(Sword, Hat, 1));
        Until(() => Shown == TabType.Weapon);
        Assert.Equal((1, false), (app.Lines.Count, app.NothingText.Object.Active));
    }

    [Fact]
    public void After_a_failure_the_old_tab_stays_and_the_other_can_be_tried_again()
    {
        Answer(new ItemListApiResponse());
        // The text says that the player has no materials, so the first list has arrived and only
        // the weapon call will be pending below.
        Until(() => app.NothingText.Text == "素材を所持していません");
        app.OpenContent(app.CategoryButtons[2]);
        Until(() => web.Calls.Count == 1);
        web.Next().SetResult(new HttpResponseMessage(HttpStatusCode.NotFound));
        // The failure has to be dealt with completely before the tab is checked, hence the wait
        // for the connection to end and the extra frames.
        Until(() => !NetworkManager.I.IsConnecting);
        Frames(3);
        Assert.Equal(TabType.Material, Shown);

        // The failed tab must not count as open or as loading, or this second try would send no
        // call and Answer would wait in vain.
        app.OpenContent(app.CategoryButtons[2]);
        Answer(Weapons(Sword));
        Until(() => Shown == TabType.Weapon);
    }

    [Fact]
    public void A_page_of_equipment_leaves_the_other_pieces_alone()
    {
        var items = GlobalDataManager.I.ItemManager;
        items.UserEquipments.AddRange([new() { Id = 1, EquipmentId = Sword }, new() { Id = 9, EquipmentId = Hat }]);
        // Piece 1 is known and takes over the lock, 2 is new and gets added, and 9 stays although
        // the page does not name it.
        items.MergeEquipData([new() { Id = 1, EquipmentId = Sword, IsLock = 1 }, new() { Id = 2, EquipmentId = Sword }]);
        Assert.Equal([(1, 1), (2, 0), (9, 0)], items.UserEquipments.Select(static piece => (piece.Id, piece.IsLock)).Order());
    }

    /// <summary>
    /// Single throws unless exactly one tab looks active, so each use also checks that two tabs are
    /// never lit together.
    /// </summary>
    TabType Shown => app.CategoryButtons.Single(static tab => tab.ActiveLook.Active).Type;

    static InventoryCategoryButton Tab(Component panel, TabType type)
    {
        var tab = Part<InventoryCategoryButton>(panel);
        (tab.Type, tab.ActiveLook, tab.PlainLook) = (type, Part<Image>(tab).Object, Part<Image>(tab).Object);
        return tab;
    }

    /// <summary>
    /// Pieces are numbered from 1 in the order given; the arguments are ids of master data.
    /// </summary>
    static ItemListApiResponse Weapons(params int[] pieces) => new()
    {
        UserEquipments = [.. pieces.Select(static (id, index) => new UserEquipment { Id = index + 1, EquipmentId = id })],
    };

    /// <summary>
    /// Waits for a call and completes the oldest one. Next takes it out of the list first, so a
    /// following Answer reaches the call after it.
    /// </summary>
    void Answer(ProtoGenModelBase answer)
    {
        Until(() => web.Calls.Count > 0);
        web.Next().SetResult(WebAnswer.With(answer));
    }

    /// <summary>Answers each call when the test says so.</summary>
    sealed class SlowWeb : HttpMessageHandler
    {
        public List<TaskCompletionSource<HttpResponseMessage>> Calls { get; } = [];

        public TaskCompletionSource<HttpResponseMessage> Next()
        {
            var first = Calls[0];
            Calls.RemoveAt(0);
            return first;
        }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
        {
            var call = new TaskCompletionSource<HttpResponseMessage>();
            Calls.Add(call);
            return call.Task;       // the test may have taken it out of the list already
        }
    }
}
