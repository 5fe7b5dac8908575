/*
 * Exhibits item icons in their many modes, the item window, an item list, prize pictures and the
 * logos. Icons, InfoWindow and List begin with Start, which brings up the UI with the pictures of
 * AddContent and then lets AddRows fill the master data; pictures and rows fit together only
 * through the numbers they share. PrizeWords and LevelUp run on a trial stage instead, and
 * AllLogos draws straight on the stage's canvas. What repeats does so by a callback that calls its
 * own method again, as in Reveal and PlayLogo, or by a timer.
 */
using System;
using System.Linq;
using Yarv;
using Yarv.Network;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>Icons of all kinds of things, and the logos.</summary>
static class ItemExhibits
{
    const int Milk = 250000101;
    const int Button = 210000102;
    const int Sword = 601000111;
    const int Rod = 606000142;
    const int Hat = 620000131;
    const int Recipe = 500000111;

    /// <summary>One of each kind that has a picture.</summary>
    public static readonly GeneralItem[] Things = [Item(Milk, 1), Item(Sword, 1), Item(Hat, 1)];

    public static void Icons(Stage stage)
    {
        // Must come first, since the icons below look up names, rarities and pictures by id.
        Start(stage);
        var ground = stage.Kit.Ground(stage.MakeBackground()).Transform;
        var icon = stage.Kit.ItemIcon();

        Put(0, 0).SetUpIcon(Value(ItemSubCategory.Money, 1500), IconButtonMode.Result);
        Put(1, 0).SetUpIcon(Item(Milk, 3), IconButtonMode.Result);
        Put(2, 0).SetUpIcon(Item(Sword, 1), IconButtonMode.Result);
        Put(3, 0).SetUpIcon(Item(Recipe, 1), IconButtonMode.Result);

        Put(0, 1).SetUpIcon(Item(Button, 12), IconButtonMode.Information);
        Put(1, 1).SetUpIcon(Item(Sword, 1), IconButtonMode.Information);
        Put(2, 1).SetUpIcon(Item(Hat, 1), IconButtonMode.Information);
        Put(3, 1).SetupIconRecipe(IconButtonMode.Information, Recipe, 0, 2, true);

        Put(0, 2).SetUpIcon(new UserEquipment { EquipmentId = Rod, EquipedCharaId = 1 });
        Put(1, 2).SetUpIcon(Item(Milk, 5), IconButtonMode.LoginBonusReward);
        var got = Put(2, 2);
        got.SetUpIcon(Item(Sword, 1), IconButtonMode.DungeonReward);
        got.SetAlreadyGet();
        Put(3, 2).SetUpIcon(Item(Sword, 1), IconButtonMode.BoardContent);

        // The targets name rows by number: enemy 1 and NPC 1 are set in AddRows, and the item to
        // collect is the button.
        Put(0, 3).SetUpIcon(new TargetParam { TargetType = TargetType.Enemy, TargetValue = 1 }, IconButtonMode.Target, 0, 5);
        Put(1, 3).SetUpIcon(new TargetParam { TargetType = TargetType.TalkNpc, TargetValue = 1 }, IconButtonMode.Target, 0, 0);
        Put(2, 3).SetUpIcon(new TargetParam { TargetType = TargetType.CollectItem, TargetValue = Button }, IconButtonMode.Target, 0, 4);
        Put(3, 3).SetUpIcon(new TargetParam { TargetType = TargetType.AllCraft }, IconButtonMode.Target, 0, 3);

        var clicked = Put(0, 4);
        clicked.SetUpIcon(Item(Milk, 3), IconButtonMode.Information);
        clicked.SetClickAction(ShowWindow);

        // The same again, as quests give them.
        GeneralItem[] rewards = [Value(ItemSubCategory.Money, 1234), Item(Sword, 1), Item(Recipe, 1)];
        // Starts at column 1, because the clickable icon has column 0 of this row.
        for (var i = 0; i < rewards.Length; i++)
            Reveal(Put(i + 1, 4), rewards[i]);

        IconButton Put(int column, int row)
        {
            // Places a copy in the grid with the columns centred: column 0 lies at -207 and column
            // 3 at 207. Row 0 is at 380 and each further row 176 lower, so row 4 is at -324.
            var made = EngineObject.Instantiate(icon, ground);
            ((RectTransform)made.Transform).AnchoredPosition = new(column * 138 - 207, 380 - row * 176);
            return made;
        }
    }

    /// <summary>The pupils' names, and some capsules, as a screen that boasts of prizes takes them.</summary>
    public static void PrizeWords(Stage stage) => TrialStage.Open(stage, () =>
    {
        // The row counter is shared by both loops and counts places down a column.
        var (pictures, tables, row) = (new PrizePictures(), new MasterTables(), 0);
        // The place is fixed when the load is requested, so a picture that arrives late still
        // lands in its own row.
        foreach (var pupil in tables.PlayerCharacter)
            pictures.LoadCharacterName(pupil.BaseCharaId, Show(-120, row++));
        // Begins the second column at the top. Callbacks still waiting are not disturbed, as each
        // holds its own copy of the place.
        row = 0;
        foreach (var capsule in tables.Core.Take(5))
            pictures.LoadCapsuleSprite(capsule.Id, CoreRare.C, Show(140, row++));

        static Action<Sprite> Show(int x, int place) => sprite =>
        {
            var image = new SceneObject("picture", UIManager.I.MainCanvasTransform).Add<Image>();
            image.Sprite = sprite;
            // Takes its size from the sprite, so the sprite has to be set before.
            image.SetNativeSize();
            image.RectTransform.AnchoredPosition = new(x, 380 - place * 180);
        };
    });

    public static void InfoWindow(Stage stage)
    {
        Start(stage);
        ShowWindow();
    }

    /// <summary>Two pages of items; each tells what it is.</summary>
    public static void List(Stage stage)
    {
        Start(stage);
        // The screen serves as a template: it is filled first, and the copy made from it is what
        // the stage shows.
        var screen = stage.Kit.Screen<GalleryPanel>("Items");
        stage.Kit.Ground(screen);
        stage.Kit.ItemList(screen, Place.Middle());
        var list = EngineObject.Instantiate(screen, stage.MakeBackground().Transform).Get<ItemListView>(Scope.Children)!;
        // Every third entry is a button, which makes 8 buttons and 14 milks. The amounts run from
        // 0 to 21, so the first entry also shows an amount of zero.
        for (var i = 0; i < 22; i++)
            list.MatUserItems.Add(new() { ItemId = i % 3 == 0 ? Button : Milk, Amount = i });
        // The buttons are made only when the list has finished its setup.
        list.SetUp().OnComplete(() => list.CreateItemButtons([.. list.CheckItemContents(list.MatUserItems)]));
    }

    /// <summary>Each begins again when it has ended.</summary>
    public static void AllLogos(Stage stage)
    {
        stage.Kit.Ground(stage.Canvas.Transform);
        var place = 0;
        foreach (var (name, look) in Yarv.SampleWorld.Logos.All)
        {
            const float size = 0.46f;
            // Two logos to a row: place 3 gives column 1 and row 1, so x is 428 and y is 196 less
            // the scaled drop. The drop is multiplied by the size because the box is shrunk by it
            // as well.
            var box = stage.Kit.Box(stage.Canvas.Transform, name, Place.At(148 + place % 2 * 280, 70 + place / 2 * 126 - size * look.Drop));
            box.LocalScale = new(size);
            // The look's own scale applies to the logo inside the box, so it multiplies with the
            // size of the box.
            PlayLogo(stage.Kit.Logo(name), look.Scale, box);
            place++;
        }
    }

    /// <summary>Two levels at a time.</summary>
    public static void LevelUp(Stage stage) => TrialStage.Open(stage, () =>
    {
        var logo = EngineObject.Instantiate(stage.Kit.LevelUpLogo(), UIManager.I.MainCanvasTransform);
        // Both calls follow at once on the same logo, without waiting for the first to finish; the
        // pair is repeated every 8 seconds.
        UIManager.I.Every(0, 8, () =>
        {
            logo.Show(1, 2);
            logo.Show(2, 3);
        });
    });

    /// <summary>
    /// Plays one copy of the template in the box. At its end the copy is destroyed and a fresh one
    /// made, so a box holds one running logo and no state carries over. The template itself must
    /// stay alive for as long as this goes on.
    /// </summary>
    static void PlayLogo(SceneObject template, float scale, RectTransform box)
    {
        var logo = EngineObject.Instantiate(template, box);
        logo.Transform.LocalScale = new(scale);
        if (logo.Get<LogoBossBattle>() is { } dimmer)
            dimmer.FadeImage.Object.Active = false;         // the others want to be seen
        // Only logos with a title have this component; the others skip the step.
        if (logo.Get<LogoWithTitle>() is { } titled)
            titled.SetTitle("なくした消しゴム");
        logo.Add<AnimatorPlayEndListener>().OnComplete = () =>
        {
            EngineObject.Destroy(logo);
            PlayLogo(template, scale, box);
        };
    }

    static void ShowWindow() => ItemInfoWindow.CreatePopup(ItemCategory.Item, Milk, window => window.Open());

    /// <summary>Shows the entrance of a reward again and again.</summary>
    static void Reveal(IconButton icon, GeneralItem reward) => icon.SetUpIcon(reward, IconButtonMode.ResultContent, () =>
    {
        // Standby comes before each play. Two seconds after the animation ends, the same icon is
        // set up again with the same reward, so no new objects are made here.
        icon.StandbyResultAnimation();
        icon.PlayResultAnimation(() => icon.After(2, () => Reveal(icon, reward)));
    });

    /// <summary>
    /// Category and type are derived from the id, so an id must lie in the range of its kind.
    /// AddRows relies on the same rule for its items through Thing.
    /// </summary>
    static GeneralItem Item(int id, int amount) =>
        new() { Id = id, Amount = amount, Category = ItemManager.GetItemCategory(id), Type = ItemManager.GetItemSubCategory(id) };

    /// <summary>
    /// Values such as money have no row here to take an id from, so it is built from the type: a
    /// type of value 3 would give 3000001.
    /// </summary>
    static GeneralItem Value(ItemSubCategory type, int amount) =>
        new() { Id = (int)type * 1_000_000 + 1, Category = ItemCategory.Value, Type = type, Amount = amount };

    /// <param name="addMore">Adds what only one exhibit loads.</param>
    public static void Start(Stage stage, Action<SampleContent>? addMore = null)
    {
        // The pictures are added while the UI starts, and the rows follow once MasterDataManager
        // can be reached. Content from addMore comes after the common pictures.
        CommonExhibits.StartUI(stage, content =>
        {
            AddContent(content, stage.Kit);
            addMore?.Invoke(content);
        });
        MessageManager.CreateObject();
        AddRows(MasterDataManager.I);
    }

    static void AddContent(SampleContent content, Kit kit)
    {
        content.Add("IconButton/ItemInfoWindow", kit.ItemInfoWindow());
        content.Add("ItemList/ItemIconButton", kit.ItemIcon("ItemIconButton"));
        // The numbers 1 and 2 are the icon ids that AddRows gives to the milk and the button.
        content.AddIcon(10000000, "coin");
        content.AddIcon(1, "milk");
        content.AddIcon(2, "button");
        // The numbers in these addresses repeat the ModelId and TextureBaseId of the rows in
        // AddRows: 1 and 1 for the sword, 2 and 1 for the rod. The hat is found by its
        // TextureBaseId and TextureOptId. Change one side and the icon loses its picture.
        AddEquipment(new("equip/weapon/00000001/00000001_00000001_thumb", "00000001_00000001_thumb.png"), "sword");
        AddEquipment(new("equip/weapon/00000002/00000002_00000001_thumb", "00000002_00000001_thumb.png"), "rod_master");
        AddEquipment(new("equip/head/eq_head_00000001_0001_thumbnail", "eq_head_00000001_0001_thumbnail.png"), "yellow_hat");
        // Face 1 belongs to the enemy and face 2 to the NPC, by way of the base characters'
        // TemplateId and TextureId.
        content.Add(AssetPath.Character.FaceIcon.Of(1, 1), "face/eraser");
        content.Add(AssetPath.Character.FaceIcon.Of(2, 1), "face/hinata_round");
        content.Add(AssetPath.Quest.AllCraft, "icon/craft");

        void AddEquipment(AssetAddress asset, string icon) => content.Add(asset, $"icon/{icon}");
    }

    static void AddRows(MasterDataManager masters)
    {
        masters.MasterMessages.Set([new() { Id = (int)MessageKey.MONEY, Japanese = "オンブー" }]);
        masters.MasterDataItems.Set(
        [
            Thing(Milk, "げんきミルク", "しぼりたての紙パック。\nHPを 90 回復する。", 1),
            Thing(Button, "星のボタン", "服からとれた、きらきらのボタン。", 2),
        ]);
        masters.MasterDataEquipments.Set(
        [
            new() { Id = Sword, Name = "ものさしの剣", Rarity = 4, Type = ItemSubCategory.Sword, ModelId = 1, TextureBaseId = 1 },
            new() { Id = Rod, Name = "分度器のつえ", Rarity = 2, Type = ItemSubCategory.Rod, ModelId = 2, TextureBaseId = 1 },
            new()
            {
                Id = Hat, Name = "きいろい帽子", Rarity = 1, Type = ItemSubCategory.Head, TextureBaseId = 1, TextureOptId = 1, GenderLimit = 1,
            },
        ]);
        // The recipe makes the sword, so its CraftItemId needs the sword's row above.
        masters.MasterDataRecipes.Set(
        [
            new() { Id = Recipe, Name = "剣のレシピ", CraftItemCategory = ItemCategory.Equipment, CraftItemId = Sword, RecipeCategory = 3 },
        ]);
        // Enemy 1 points to base character 1 and NPC 1 to base character 2; these rows lead on to
        // the faces in AddContent.
        masters.MasterDataBaseCharas.Set([new() { Id = 1, TemplateId = 1, TextureId = 1 }, new() { Id = 2, TemplateId = 2, TextureId = 1 }]);
        masters.MasterEnemys.Set([new() { Id = 1, Name = "ケシゴロン", BaseCharaId = 1 }]);
        masters.MasterNpcs.Set([new() { Id = 1, Name = "ひなた", BaseCharacterId = 2 }]);
    }

    static MasterItem Thing(int id, string name, string description, int icon) => new()
    {
        Id = id,
        Name = name,
        Desc = description,
        IconId = icon,
        Category = ItemManager.GetItemCategory(id),
        Type = ItemManager.GetItemSubCategory(id),
    };
}
