/*
 * Opens the item window through both forms of CreatePopup, once by category and id and once from a
 * MasterCore with its rarity. The constructor fills the item table and stores two pictures and the
 * window's template, which have to be there before a popup is asked for. The window arrives
 * through a callback, so both tests wait for it before they look at its parts.
 */
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class ItemWindowTests : PictureTest
{
    const int Soup = 253000101;
    const int Cloth = 213000101;

    public ItemWindowTests()
    {
        MasterDataManager.I.MasterDataItems.Set(
        [
            new() { Id = Soup, Name = "soup", Desc = "hot", IconId = 3, Category = ItemCategory.Item, Type = ItemSubCategory.SoupCooking },
            new() { Id = Cloth, Name = "cloth", Desc = "soft", IconId = 4, Category = ItemCategory.Item, Type = ItemSubCategory.ClothMaterial },
        ]);
        StoreIcon(3);
        StoreIcon(4);
        Store("IconButton/ItemInfoWindow", Template<ItemInfoWindow>("window", window =>
        {
            var parent = window.Transform;
            (window.IconImage, window.Window, window.UseButton) = (Make<Image>(parent), Make<Image>(parent).RectTransform, Make<YarvButton>(parent));
            (window.IconNum, window.IconName, window.IconDescription) = (Make<Label>(parent), Make<Label>(parent), Make<Label>(parent));
        }));
    }

    [Theory]
    [InlineData(Soup, "soup", "hot", 3, true)]
    [InlineData(Cloth, "cloth", "soft", 4, false)]
    [InlineData(213000201, "", "", 0, false)]       // no row
    public void A_window_tells_about_one_item_and_is_gone_when_it_closes(int id, string name, string description, int picture, bool canUse)
    {
        ItemInfoWindow? window = null;
        ItemInfoWindow.CreatePopup(ItemCategory.Item, id, created => window = created);
        Until(() => window is not null);
        Assert.Equal((name, description, canUse), (window!.IconName.Text, window.IconDescription.Text, window.UseButton.Object.Active));
        // The width of a stored picture is its icon id, so 3 proves the soup's icon. A window
        // without a sprite counts as 0, which is what the id without a row expects.
        Assert.Equal(picture, window.IconImage.Sprite is { } shown ? shown.Texture.Width : 0);

        window.Open();
        Pass(0.4);
        Assert.True(window.IsOpened && InputManager.I.IsLocked && window.Window.LocalScale.Y == 1);
        window.OnTouchClose();
        Pass(0.4);
        // The variable still refers to the window, so it equals null only because closing
        // destroyed the object.
        Assert.True(window == null && !InputManager.I.IsLocked && UI.Panels.Count == 0);
    }

    [Fact]
    public void A_capsule_shows_the_picture_of_its_rarity()
    {
        ItemInfoWindow? window = null;
        ItemInfoWindow.CreatePopup(new MasterCore { Name = "capsule", Description = "round", IconIdA = 4 }, CoreRare.A, created => window = created);
        Until(() => window is not null);
        // Rarity A selects IconIdA, here 4, and with it the picture of width 4.
        Assert.Equal(("capsule", 4), (window!.IconName.Text, window.IconImage.Sprite!.Texture.Width));
    }
}
