/*
 * Checks the item icon: its picture, name, number and frame for different items and targets, the
 * parts each mode shows, and the animations of rewards. The constructor fills the master data with
 * a few rows and stores pictures for them, and MakeIcon builds an icon with its parts. Pictures
 * can arrive late, so SetUp waits until the icon's callback has added to done before a test looks
 * at the result. Which picture is shown can be told from the texture's width, which equals the
 * icon's id here.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class IconTests : PictureTest
{
    /// <summary>
    /// These numbers are not free to choose: Item asks ItemManager for category and type by id, so
    /// another id can change how the icon treats the thing.
    /// </summary>
    const int Money = 100000001;
    const int Potion = 250000101;
    const int FinePotion = 250000102;
    const int Recipe = 500000101;
    const int Box = 403000101;
    const int Capsule = 400000101;

    readonly IconButton icon = MakeIcon();
    readonly List<string> done = [];

    public IconTests()
    {
        var masters = Yarv.Network.MasterDataManager.I;
        // Money has no row among the items; its name comes from this message.
        masters.MasterMessages.Set([new() { Id = (int)MessageKey.MONEY, Japanese = "coins" }]);
        masters.MasterDataItems.Set(
        [
            new() { Id = Potion, Name = "potion", IconId = 3 },
            new() { Id = FinePotion, Name = "fine potion", IconId = 5 },
            new() { Id = 207000101, Name = "release", IconId = 3 },
        ]);
        // The recipe names no picture of its own. It shows picture 3, that of the potion it makes.
        masters.MasterDataRecipes.Set([new() { Id = Recipe, Name = "recipe", CraftItemCategory = ItemCategory.Item, CraftItemId = Potion }]);
        // A box takes its picture from BoxIconId, the capsule from IconIdS, in line with the
        // rarity S that Item sets.
        masters.MasterCores.Set(
        [
            new() { Id = Box, Name = "box", BoxIconId = 5 },
            new() { Id = Capsule, Name = "capsule", IconIdS = 3 },
        ]);
        StoreIcon(3);
        StoreIcon(5);
        StoreIcon(10000000);
    }

    [Fact]
    public void A_late_first_picture_never_wins()
    {
        // After this the set-up with picture 5 finishes at once, while the one with picture 3,
        // though asked for earlier, is still under way.
        Keep(5);
        icon.SetUpIcon(Item(Potion), IconButtonMode.Information, () => done.Add("first"));
        icon.SetUpIcon(Item(FinePotion), IconButtonMode.Information, () => done.Add("second"));
        Assert.Equal(["second"], done);

        // The outdated set-up must call back as well, or its caller would wait forever, but its
        // picture and name must not replace the newer ones.
        Until(() => done.Count == 2);
        Assert.Equal((5, "fine potion"), (icon.IconTextureImage!.Texture!.Width, icon.IconName!.Text));
    }

    [Fact]
    public void An_icon_gives_its_picture_back()
    {
        SetUp(Item(Potion));
        var first = icon.IconTextureImage!.Texture;
        SetUp(Item(FinePotion));
        var second = icon.IconTextureImage.Texture;
        Assert.True(first == null && second != null);

        EngineObject.DestroyNow(icon.Object);
        // The variable was not null above and has not been assigned since, so it is the engine's
        // own comparison that counts a texture given back as null.
        Assert.True(second == null);
    }

    [Theory]
    [InlineData(IconButtonMode.NONE, "ground, frame")]
    [InlineData(IconButtonMode.SelectButton, "ground, frame, number")]
    [InlineData(IconButtonMode.Result, "sheet, name, number, button")]
    [InlineData(IconButtonMode.ResultNonInfo, "sheet, button")]
    [InlineData(IconButtonMode.Information, "ground, frame, number, button")]
    [InlineData(IconButtonMode.Target, "sheet, name, number, button")]
    [InlineData(IconButtonMode.DungeonReward, "sheet, number")]
    [InlineData(IconButtonMode.BoardContent, "number, button")]
    [InlineData(IconButtonMode.LoginBonusReward, "sheet, number")]
    public void Each_place_shows_its_parts(IconButtonMode mode, string parts)
    {
        // With an action set, a mode that shows no button hides it by its own rule and not for
        // want of something to do.
        icon.SetClickAction(() => { });
        icon.SetUpIcon(mode);
        (string Name, bool Shown)[] all =
        [
            ("ground", icon.BackFrame!.Enabled), ("frame", icon.ItemFrame!.Enabled), ("sheet", icon.SquareFrame!.Enabled),
            ("name", icon.IconName!.Object.ActiveInTree), ("number", icon.IconNum!.Object.ActiveInTree), ("button", icon.MyYarvButton.Enabled),
        ];
        Assert.Equal(parts, string.Join(", ", all.Where(part => part.Shown).Select(part => part.Name)));
    }

    [Theory]
    [InlineData(Money, 1500, "coins", "1500", 10000000)]
    [InlineData(Potion, 2, "potion", "2", 3)]
    [InlineData(Recipe, 2, "recipe", "", 3)]
    [InlineData(Capsule, 2, "capsule", "", 3)]
    [InlineData(102000001, 2, "", "", 0)]       // points have no icon
    [InlineData(250000901, 2, "", "", 0)]       // an item without a row
    [InlineData(207000101, 1, "release", "", 3)]
    public void Every_grant_completes_its_icon(int id, int amount, string name, string number, int picture)
    {
        // Ids without a picture or a row must call back too, or this would wait in vain. They end
        // with empty texts and no texture, which counts as 0 below.
        SetUp(Item(id, amount));
        Assert.Equal((name, number), (icon.IconName!.Text, icon.IconNum!.Object.ActiveInTree ? icon.IconNum.Text : ""));
        Assert.Equal(picture, icon.IconTextureImage!.Texture is { } shown ? shown.Width : 0);
    }

    [Fact]
    public void An_icon_that_is_used_again_keeps_nothing_of_the_thing_before()
    {
        // Both sprites use the same white texture, so only their identity tells which frame is
        // shown.
        var plain = icon.ItemFrame!.Sprite = new Sprite(Texture.White);
        icon.HqFrameSprite = new Sprite(Texture.White);
        icon.GetIcon = Make<Image>(icon.Transform).Object;
        SetUp(Item(FinePotion));
        Assert.Same(icon.HqFrameSprite, icon.ItemFrame.Sprite);
        // Marks the icon as already received. The next set-up has to undo that along with the
        // frame: plain sprite, white colour, no mark.
        icon.SetAlreadyGet();

        SetUp(Item(Potion));
        Assert.Equal((plain, Color.White, false), (icon.ItemFrame.Sprite, icon.ItemFrame.Colour, icon.GetIcon.Active));

        // A recipe hides the number, so the potion after it must switch it on again and not merely
        // write the 3.
        SetUp(Item(Recipe));
        SetUp(Item(Potion, 3));
        Assert.Equal(("3", true), (icon.IconNum!.Text, icon.IconNum.Object.ActiveInTree));
    }

    [Fact]
    public void A_picture_that_is_not_there_leaves_no_spinner_and_no_old_picture()
    {
        SetUp(Item(Potion));
        // Stored under another name than icon 7 asks for, so its picture cannot be found. The
        // set-up must still finish, clear the potion's earlier picture and stop the spinner.
        StorePicture(AssetPath.ItemIcon.Thumbnail.Of(7) with { Name = "another" }, 1);
        Yarv.Network.MasterDataManager.I.MasterDataItems.Set([new() { Id = Potion, Name = "lost", IconId = 7 }]);
        SetUp(Item(Potion));
        Assert.True(icon.IconTextureImage!.Texture == null);
        Assert.False(icon.LoadingIcon!.Object.Active);
    }

    [Fact]
    public void Only_faces_among_targets_are_larger()
    {
        Yarv.Network.MasterDataManager.I.MasterEnemys.Set([new() { Id = 7, Name = "enemy" }]);
        Assert.Equal(1.1f, Scale(TargetType.Enemy, 7));
        Assert.Equal(0.8f, Scale(TargetType.OwnItem, Potion));

        float Scale(TargetType type, int value)
        {
            // The wait below ends at any entry, so one left from the call before would end it too
            // early.
            done.Clear();
            icon.SetUpIcon(new TargetParam { TargetType = type, TargetValue = value }, IconButtonMode.Target, 0, 1, () => done.Add("set up"));
            Until(() => done.Count > 0);
            return icon.IconTextureImage!.Transform.LocalScale.X;
        }
    }

    [Fact]
    public void Spots_and_a_dungeon_on_one_card_have_names_of_their_own()
    {
        Assert.Equal("目的地", Name(TargetType.Gimmick));
        Assert.Equal("ダンジョン", Name(TargetType.ClearDungeon));

        string Name(TargetType type)
        {
            icon.SetUpIcon(new TargetParam { TargetType = type }, IconButtonMode.Target, 0, 1);
            // Read without waiting for a callback: the name has to be there when SetUpIcon
            // returns.
            return icon.IconName!.Text;
        }
    }

    [Theory]
    [InlineData(Money, 0.8)]
    [InlineData(Potion, 0.1)]
    [InlineData(Recipe, 2.1)]
    [InlineData(Box, 0.1)]
    public void A_reward_tells_once_when_it_has_appeared(int id, double seconds)
    {
        SoundManager.CreateObject();
        PreloadSoundHolder.CreateObject();
        SetUp(Item(id, 12));
        icon.StandbyResultAnimation();
        Assert.Equal(Vector3.Zero, icon.Transform.LocalScale);

        icon.PlayResultAnimation(() => done.Add("appeared"));
        // Looks just before the expected moment, for a recipe at 2.05 of 2.1 seconds. The 3
        // seconds that follow leave time for a second call, which Single would catch.
        Pass(seconds - 0.05);
        Assert.DoesNotContain("appeared", done);
        Pass(3);
        Assert.Single(done, "appeared");
        Assert.Equal(1, icon.Transform.LocalScale.X, 3);
        // Only money is held to a fixed number: it must stand at 12 when the animation is over.
        Assert.Equal(id == Money ? "12" : icon.IconNum!.Text, icon.IconNum!.Text);
    }

    [Fact]
    public void A_box_turns_into_what_was_in_it()
    {
        SoundManager.CreateObject();
        PreloadSoundHolder.CreateObject();
        // Picture 3 belongs to the capsule, which has to take the box's place in the middle of the
        // animation.
        Keep(3);
        icon.SetUpBoxIcon(
            Item(Box), new RewardBoxResult { CoreId = Capsule, Rarity = CoreRare.S }, IconButtonMode.ResultContent, () => done.Add("set up"));
        Until(() => done.Count > 0);
        icon.StandbyResultAnimation();
        icon.PlayResultAnimation(() => done.Add("opened"));
        Pass(1.1);
        // After 1.1 seconds the box still shows, with picture 5; by 1.6 seconds name and picture
        // have both changed to the capsule's.
        Assert.Equal(("box", 5), (icon.IconName!.Text, icon.IconTextureImage!.Texture!.Width));
        Pass(0.5);
        Assert.Equal(("capsule", 3), (icon.IconName!.Text, icon.IconTextureImage!.Texture!.Width));
        Assert.Equal(["set up", "opened"], done);
    }

    [Fact]
    public void Stars_and_badges_go_with_their_value()
    {
        var row = Make<RarityStar>(icon.Transform);
        row.Stars = [Make<Image>(row.Transform), Make<Image>(row.Transform), Make<Image>(row.Transform)];
        row.StarSprites = [new Sprite(Texture.White), new Sprite(Texture.White)];
        // Counts the visible stars that carry the last sprite, not all that are visible.
        int Shown() => row.Stars.Count(star => star.Object.ActiveInTree && ReferenceEquals(star.Sprite, row.StarSprites[^1]));
        // Rarity 5 goes beyond the three stars, and all of them take the last sprite. Rarity 2
        // shows two stars, none with that sprite, and 0 hides the whole row.
        row.SetRarity(5);
        Assert.Equal(3, Shown());
        row.SetRarity(2);
        Assert.Equal((0, 2), (Shown(), row.Stars.Count(star => star.Object.ActiveInTree)));
        row.SetRarity(0);
        Assert.False(row.Object.Active);
    }

    static GeneralItem Item(int id, int amount = 1) => new()
    {
        Id = id,
        Amount = amount,
        Category = ItemManager.GetItemCategory(id),
        Type = ItemManager.GetItemSubCategory(id),
        Rarity = (int)CoreRare.S,
    };

    static IconButton MakeIcon()
    {
        var icon = Make<YarvButton>(new SceneObject("screen").Transform).Add<IconButton>();
        var parent = icon.Transform;
        (icon.BackFrame, icon.ItemFrame, icon.SquareFrame) = (Make<Image>(parent), Make<Image>(parent), Make<Image>(parent));
        // Off from the start, so a mode that needs the sheet has to switch it on itself.
        icon.SquareFrame.Enabled = false;
        icon.IconTextureImage = Make<RawImage>(parent);
        icon.LoadingIcon = Make<Image>(parent).RectTransform;
        // Number and name each have a parent of their own that can be hidden in their place, which
        // is why the tests ask for ActiveInTree and not for the label's own state.
        icon.IconNum = Make<Label>(new SceneObject("badge", parent).Transform);
        icon.IconName = Make<Label>(new SceneObject("plate", parent).Transform);
        return icon;
    }

    void SetUp(GeneralItem item)
    {
        // Compares with the count before the call, since done may still hold entries of earlier
        // set-ups.
        var before = done.Count;
        icon.SetUpIcon(item, IconButtonMode.ResultContent, () => done.Add("set up"));
        Until(() => done.Count > before);
    }
}
