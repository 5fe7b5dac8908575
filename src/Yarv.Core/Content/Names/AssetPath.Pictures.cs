/*
 * Gives the names of icons, banners, backgrounds and screen templates, grouped by the part of the
 * game that shows them. Pictures that follow a single number pattern are static AssetKind values;
 * those with variants, text names or a fixed name have methods for the bundle name and the asset
 * name, usually joined by a third member into an AssetAddress. Several groups share a folder, and
 * then only prefixes or endings keep their names apart. The text is computed from the arguments
 * alone, with no check that the content exists. The strings are part of the addresses, so even odd
 * spellings must be kept.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <remarks>Icons, pictures and screens.</remarks>
public static partial class AssetPath
{
    /// <summary>
    /// Four digits are the minimum here, where most kinds below use eight: ability icon 12 is
    /// "icon_ability_0012".
    /// </summary>
    public static readonly AssetKind SkillInfoIcon = new("skillinfoicon/", "icon_ability_{0:D4}");
    public static readonly AssetKind EnchantIcon = new("enchanticon/", "{0:D8}");
    public static readonly AssetKind FieldObjectIcon = new("stage/icon/", "fieldobjecticon_{0:D8}");
    public static readonly AssetKind SmartPhoneStamp = new("talk/stamp/", "{0:D8}");
    public static readonly AssetKind EventPicture = new("event/picture/", "{0:D8}");
    /// <summary>
    /// Given an extension, unlike the kinds above it; the third argument is optional and differs
    /// from picture to picture, so it can't be assumed from the neighbours.
    /// </summary>
    public static readonly AssetKind Tips = new("tips/image/", "tips_{0:D4}", ".png");
    public static readonly AssetKind CapsuleStage = new("capsulestage/", "stage_{0:D8}", ".prefab");

    /// <summary>
    /// The kinds from here to the banners below name their pictures by bare number, so dungeon 12
    /// is "00000012" in each of these folders and the folder alone says which picture is meant.
    /// </summary>
    public static readonly AssetKind DungeonImage = new("dungeon/normal/image/", "{0:D8}");
    public static readonly AssetKind DungeonCoopImage = new("dungeon/normal/coopimage/", "{0:D8}");
    public static readonly AssetKind DungeonBanner = new("dungeon/normal/banner/", "{0:D8}");
    public static readonly AssetKind TowerDungeonImage = new("dungeon/tower/image/", "{0:D8}");
    public static readonly AssetKind TowerDungeonBanner = new("dungeon/tower/banner/", "{0:D8}");
    public static readonly AssetKind DailyDungeonListBg = new("dungeon/daily/listbg/", "{0:D8}");
    public static readonly AssetKind DailyDungeonListTitle = new("dungeon/daily/listtitle/", "{0:D8}");
    public static readonly AssetKind EventTravelBanner = new("dungeon/event/travelbanner/", "{0:D8}");
    public static readonly AssetKind EventFieldTravelBanner = new("eventfield/travelbanner/", "{0:D8}");
    public static readonly AssetKind EventFieldEventBanner = new("eventfield/eventbanner/", "{0:D8}");

    public static class DailyDungeonImage
    {
        /// <summary>
        /// Adds the folder to the asset name, so the size ending appears in both: id 7 gives
        /// "dungeon/daily/image/00000007", or "dungeon/daily/image/00000007_large" when large.
        /// </summary>
        public static string GetAssetBundleName(int id, bool large) => "dungeon/daily/image/" + GetAssetName(id, large);

        public static string GetAssetName(int id, bool large) => $"{id:D8}{(large ? "_large" : "")}";

        public static AssetAddress Of(int id, bool large) => new(GetAssetBundleName(id, large), GetAssetName(id, large));
    }

    public static class Ability
    {
        /// <summary>
        /// Has its own folder and the ending "_p", apart from the type icons in "ability/icon/".
        /// </summary>
        public static readonly AssetKind Dabpad = new("ability/dabpad/", "icn_{0:D8}_p");

        public static string GetIconTypeAssetBundleName(int typeId) => "ability/icon/" + GetIconTypeAssetName(typeId);

        /// <summary>
        /// Has no extension, while the big icon's asset name ends in ".png"; the two can't be made
        /// from each other by adding "_l" alone.
        /// </summary>
        public static string GetIconTypeAssetName(int typeId) => $"icn_{typeId:D8}";

        public static AssetAddress IconTypeOf(int typeId) => new(GetIconTypeAssetBundleName(typeId), GetIconTypeAssetName(typeId));

        /// <summary>
        /// The big icon is a bundle of its own beside the normal one, not a second asset in it:
        /// type 12 gives "ability/icon/icn_00000012_l".
        /// </summary>
        public static string GetBigIconTypeAssetBundleName(int typeId) => $"ability/icon/icn_{typeId:D8}_l";

        public static string GetBigIconTypeTextureAssetName(int typeId) => $"icn_{typeId:D8}_l.png";

        public static AssetAddress BigIconTypeOf(int typeId) =>
            new(GetBigIconTypeAssetBundleName(typeId), GetBigIconTypeTextureAssetName(typeId));
    }

    public static class ItemIcon
    {
        /// <summary>
        /// Shares its folder with the full icons; the ending keeps item 12's
        /// "itemicon_00000012_thumbnail" apart from "itemicon_00000012".
        /// </summary>
        public static readonly AssetKind Thumbnail = new("item/icon/", "itemicon_{0:D8}_thumbnail");

        public static string GetAssetBundleName(int id) => "item/icon/" + GetAssetName(id);

        public static string GetAssetName(int id) => $"itemicon_{id:D8}";

        public static AssetAddress Of(int id) => new(GetAssetBundleName(id), GetAssetName(id));

        /// <summary>
        /// Names a second asset in the same bundle as GetAssetName: Of and TextureOf differ only by
        /// this ".png", so the caller picks the asset and not another bundle.
        /// </summary>
        public static string GetTextureAssetName(int id) => GetAssetName(id) + ".png";

        public static AssetAddress TextureOf(int id) => new(GetAssetBundleName(id), GetTextureAssetName(id));

        public static string GetThumbnailAssetBundleName(int id) => Thumbnail.GetAssetBundleName(id);

        /// <summary>
        /// Asks the kind for its texture name and not its plain asset name, so it is the
        /// counterpart of GetTextureAssetName above.
        /// </summary>
        public static string GetThumbnailAssetName(int id) => Thumbnail.GetTextureAssetName(id);
    }

    public static class RankIcon
    {
        /// <summary>
        /// Big icons differ from the normal ones in prefix as well as folder: rank 5 is "lank_005"
        /// here and "icon_rank005" below.
        /// </summary>
        public static readonly AssetKind Big = new("rankicon/big/", "lank_{0:D3}");

        public static string GetAssetBundleName(int rank) => "rankicon/" + GetAssetName(rank);

        /// <summary>
        /// Three digits are a minimum, so rank 5 gives "icon_rank005" and rank 1000 would give
        /// "icon_rank1000".
        /// </summary>
        public static string GetAssetName(int rank) => $"icon_rank{rank:D3}";

        public static AssetAddress Of(int rank) => new(GetAssetBundleName(rank), GetAssetName(rank));
    }

    public static class HonoraryTitle
    {
        /// <summary>
        /// Padded to three digits, so type 2 gives "icon_performance002".
        /// </summary>
        public static readonly AssetKind TypeIcon = new("honorarytitletypeicon/", "icon_performance{0:D3}");
    }

    /// <summary>What quests ask for. Targets whose numbers share all but the last digit have one icon.</summary>
    public static class Quest
    {
        /// <summary>
        /// Holds the icons with fixed names below; icons that depend on the target's number come
        /// from TypeIcon and another folder.
        /// </summary>
        const string Targets = "quest/questtargeticon/";

        static readonly AssetKind TypeIcon = new("quest/questtargettypeicon/", "icontarget_{0:D4}", ".png");

        /// <summary>
        /// Integer division drops the last digit: targets 120 to 129 all give 12 and so
        /// "icontarget_0012", while 0 to 9 give 0. The asset name must divide in the same way, or
        /// the two halves of the address would point at different icons.
        /// </summary>
        public static string GetQuestTargetTypeIconAssetBundleName(TargetType type) => TypeIcon.GetAssetBundleName((int)type / 10);

        public static string GetQuestTargetTypeIconAssetName(TargetType type) => TypeIcon.GetAssetName((int)type / 10);

        public static AssetAddress QuestTargetTypeIconOf(TargetType type) =>
            new(GetQuestTargetTypeIconAssetBundleName(type), GetQuestTargetTypeIconAssetName(type));

        /// <summary>
        /// From here on each icon has one fixed bundle in the Targets folder, and its asset has the
        /// same name with ".png" added; changing one means changing both.
        /// </summary>
        public static string GetCoreIconAssetBundleName() => Targets + "core";

        public static string GetCoreIconAssetName() => "core.png";

        public static AssetAddress CoreIcon => new(GetCoreIconAssetBundleName(), GetCoreIconAssetName());

        public static string GetEtherIconAssetBundleName() => Targets + "ether";

        public static string GetEtherIconAssetName() => "ether.png";

        public static AssetAddress EtherIcon => new(GetEtherIconAssetBundleName(), GetEtherIconAssetName());

        public static string GetQuestTargetIconAssetBundleName() => Targets + "questtargetobject";

        public static string GetQuestTargetIconAssetName() => "questtargetobject.png";

        public static AssetAddress QuestTargetIcon => new(GetQuestTargetIconAssetBundleName(), GetQuestTargetIconAssetName());

        public static string GetMultiDungeonAssetBundleName() => Targets + "multidungeon";

        public static string GetMultiDungeonAssetName() => "multidungeon.png";

        public static AssetAddress MultiDungeon => new(GetMultiDungeonAssetBundleName(), GetMultiDungeonAssetName());

        /// <summary>
        /// The file name differs from the member name, as it does for the craft and collection
        /// icons below, so it can't be derived from the member.
        /// </summary>
        public static string GetAllEnemyAssetBundleName() => Targets + "quest_target_icon_battle";

        public static string GetAllEnemyAssetName() => "quest_target_icon_battle.png";

        public static AssetAddress AllEnemy => new(GetAllEnemyAssetBundleName(), GetAllEnemyAssetName());

        public static string GetAllCraftAssetBundleName() => Targets + "quest_target_icon_craft";

        public static string GetAllCraftAssetName() => "quest_target_icon_craft.png";

        public static AssetAddress AllCraft => new(GetAllCraftAssetBundleName(), GetAllCraftAssetName());

        public static string GetAllCollectionAssetBundleName() => Targets + "quest_target_icon_collecting";

        public static string GetAllCollectionAssetName() => "quest_target_icon_collecting.png";

        public static AssetAddress AllCollection => new(GetAllCollectionAssetBundleName(), GetAllCollectionAssetName());
    }

    public static class Stamp
    {
        public static string GetAssetBundleName(int stampId) => $"stamp/{stampId:D8}";

        /// <summary>
        /// Has no extension, while the thumbnail's asset name has ".png".
        /// </summary>
        public static string GetAssetName(int stampId) => $"{stampId:D8}";

        public static AssetAddress Of(int stampId) => new(GetAssetBundleName(stampId), GetAssetName(stampId));

        /// <summary>
        /// Takes an image number where the full stamp takes a stamp number; both are int, so the
        /// compiler won't notice if a caller mixes them up.
        /// </summary>
        public static string GetThumbnailAssetBundleName(int imageId) => $"stamp/{imageId:D8}_thumbnail";

        public static string GetThumbnailAssetName(int imageId) => $"{imageId:D8}_thumbnail.png";

        public static AssetAddress ThumbnailOf(int imageId) => new(GetThumbnailAssetBundleName(imageId), GetThumbnailAssetName(imageId));
    }

    public static class OmbrPhone
    {
        /// <summary>The phone's wallpapers.</summary>
        public static class BG
        {
            /// <summary>
            /// Lies beside the full wallpaper and adds "_thumb", so wallpaper 3 has "opbg_0003" and
            /// "opbg_0003_thumb".
            /// </summary>
            public static readonly AssetKind Thumbnail = new("ombrphone/bg/", "opbg_{0:D4}_thumb", ".png");

            public static string GetAssetBundleName(int id) => $"ombrphone/bg/opbg_{id:D4}";

            public static string GetAssetName(int id) => $"opbg_{id:D4}.png";

            public static AssetAddress Of(int id) => new(GetAssetBundleName(id), GetAssetName(id));
        }
    }

    public static class Logo
    {
        public static string GetAssetBundleName(string fileName) => "logo/" + Lower(fileName);

        /// <summary>
        /// Cuts the name with Stem before adding the extension, while the bundle name keeps the
        /// whole of fileName.
        /// </summary>
        public static string GetAssetName(string fileName) => Lower(Stem(fileName)) + ".prefab";

        public static AssetAddress Of(string fileName) => new(GetAssetBundleName(fileName), GetAssetName(fileName));
    }

    public static class Help
    {
        public static string GetHelpIndexAssetBundleName() => "help/helpdata";

        public static string GetHelpIndexAssetName() => "helpdata.asset";

        public static AssetAddress HelpIndex => new(GetHelpIndexAssetBundleName(), GetHelpIndexAssetName());

        /// <summary>
        /// Joins the name as given, without Lower, so the caller's spelling and case go straight
        /// into the address.
        /// </summary>
        public static string GetHelpTextureAssetBundleName(string name) => "help/helptexture/" + name;

        public static string GetHelpTextureAssetName(string name) => name + ".png";

        public static AssetAddress HelpTextureOf(string name) => new(GetHelpTextureAssetBundleName(name), GetHelpTextureAssetName(name));
    }

    public static class Purchase
    {
        /// <summary>
        /// Like the help textures, it takes the name unchanged; an empty name would leave just the
        /// folder.
        /// </summary>
        public static string GetAssetBundleName(string name) => "purchase/" + name;

        public static string GetAssetName(string name) => name + ".png";

        public static AssetAddress Of(string name) => new(GetAssetBundleName(name), GetAssetName(name));
    }

    public static class Shop
    {
        /// <summary>
        /// Tiles, news buttons and the front and back pictures share "shop/bg/", and their endings
        /// keep one number's pictures distinct.
        /// </summary>
        public static readonly AssetKind BGTile = new("shop/bg/", "{0:D8}_tile");
        public static readonly AssetKind NewsButton = new("shop/bg/", "{0:D8}_button");
        public static readonly AssetKind Button = new("shop/button/", "{0:D8}");

        public static class BG
        {
            public static string GetAssetBundleName(int id, bool front) => "shop/bg/" + GetAssetName(id, front);

            /// <summary>
            /// Neither side is the plain number: id 4 gives "00000004_front" or "00000004_back", so
            /// a caller always has to choose one.
            /// </summary>
            public static string GetAssetName(int id, bool front) => $"{id:D8}{(front ? "_front" : "_back")}";

            public static AssetAddress Of(int id, bool front) => new(GetAssetBundleName(id, front), GetAssetName(id, front));
        }
    }

    public static class Gacha
    {
        /// <summary>
        /// A button, a header and a name picture can have the same file name, since each is a bare
        /// number; their folders separate them.
        /// </summary>
        public static readonly AssetKind Button = new("gacha/buttons/", "{0:D8}");
        public static readonly AssetKind HeaderImage = new("gacha/headers/", "{0:D8}");

        /// <summary>By base character, like the next.</summary>
        public static readonly AssetKind JobCharaName = new("gacha/charactername/", "{0:D8}");

        public static readonly AssetKind JobName = new("gacha/jobname/", "{0:D8}");

        public static class PickupBackGround
        {
            /// <summary>
            /// The pickup and status backgrounds share a folder and a resource number, and only
            /// "_bg" and "_base" tell them apart: 12 gives "gacha/backgrounds/00000012_bg" and
            /// "gacha/backgrounds/00000012_base".
            /// </summary>
            public static string GetPickupBGAssetBundleName(int resourceId) => $"gacha/backgrounds/{resourceId:D8}_bg";

            public static string GetPickupBGAssetName(int resourceId) => $"{resourceId:D8}_bg";

            public static AssetAddress PickupBGOf(int resourceId) =>
                new(GetPickupBGAssetBundleName(resourceId), GetPickupBGAssetName(resourceId));

            public static string GetStatusBGAssetBundleName(int resourceId) => $"gacha/backgrounds/{resourceId:D8}_base";

            public static string GetStatusBGAssetName(int resourceId) => $"{resourceId:D8}_base";

            public static AssetAddress StatusBGOf(int resourceId) =>
                new(GetStatusBGAssetBundleName(resourceId), GetStatusBGAssetName(resourceId));
        }
    }

    public static class LoginBonus
    {
        /// <summary>
        /// Kept in the texture folder with an extension, whereas the day pictures below lie one
        /// folder up and have none.
        /// </summary>
        public static readonly AssetKind TitleRibbon = new("loginbonus/texture/", "title_{0:D8}", ".png");

        /// <summary>What lies under a day and under its number, for frames that cards don't have themselves.</summary>
        public static readonly AssetKind DayGround = new("loginbonus/", "daybg_{0:D4}");

        public static readonly AssetKind DayLabel = new("loginbonus/", "ribbon_{0:D4}");
    }

    public static class LotteryBonus
    {
        /// <summary>
        /// The number is written without padding, unlike most kinds here: 7 gives
        /// "lottery_header_7".
        /// </summary>
        public static readonly AssetKind HeaderImage = new("lotterybonus/texture/", "lottery_header_{0}", ".png");
        public static readonly AssetKind FooterImage = new("lotterybonus/texture/", "lottery_footer_{0}", ".png");
    }

    public static class BossRush
    {
        /// <summary>
        /// Keyed by one number, while the title image below needs the rush and the season, and so a
        /// PairAssetKind.
        /// </summary>
        public static readonly AssetKind EmblemIcon = new("bossrush/emblem/", "emblem_{0:D8}");

        /// <summary>By rush and season.</summary>
        public static readonly PairAssetKind TitleImage = new("bossrush/title/", "title_{0:D8}{1}");
    }

    public static class Capsule
    {
        /// <summary>
        /// The large and small textures share a folder, so capsule 12 has "00000012" and
        /// "00000012_small"; the sprite lies in a folder of its own.
        /// </summary>
        public static readonly AssetKind Texture = new("developing/textures/", "{0:D8}", ".png");
        public static readonly AssetKind SmallTexture = new("developing/textures/", "{0:D8}_small", ".png");
        public static readonly AssetKind Sprite = new("developing/sprites/", "{0:D8}");

        /// <summary>The face on a capsule that holds a character.</summary>
        public static AssetAddress FaceOf(MasterBaseCharacter character) =>
            new("item/capsulechara", $"characupsule_ingame_{character.TemplateId:D8}_{character.TextureId:D8}.png");
    }

    public static class EventItem
    {
        /// <summary>
        /// The plain number in this folder belongs to the particle texture below, so "_big" is what
        /// keeps the item's own texture from sharing its name.
        /// </summary>
        public static readonly AssetKind Texture = new("developing/eventitems/", "{0:D8}_big", ".png");
        public static readonly AssetKind Frame = new("developing/eventitems/", "{0:D8}_frame");
    }

    public static class EventItemParticle
    {
        /// <summary>
        /// Uses the same folder as EventItem, with no ending after the number.
        /// </summary>
        public static readonly AssetKind Texture = new("developing/eventitems/", "{0:D8}", ".png");
    }

    public static class Message
    {
        /// <summary>
        /// Both names go through Lower, so the case of name makes no difference between bundle and
        /// asset.
        /// </summary>
        public static string GetAssetBundleNameEmojiData(string name) => "emoji/" + Lower(name);

        public static string GetAssetNameEmojiData(string name) => Lower(name) + ".asset";

        public static AssetAddress EmojiDataOf(string name) => new(GetAssetBundleNameEmojiData(name), GetAssetNameEmojiData(name));
    }

    /// <summary>What the gallery shows of a picture or film; both are named by text.</summary>
    public static class Gallery
    {
        /// <summary>
        /// The pattern has no number format, so the text is inserted as it is.
        /// </summary>
        public static readonly AssetKind Picture = new("talk/cutin/", "{0}");
        public static readonly AssetKind Movie = new("moviethumbnail/", "{0}");

        /// <param name="number">Counted from 0.</param>
        public static string GetSheetName(string fileName, int number) => $"{fileName}_{number:D2}";

        /// <summary>
        /// Adds the ending only, with no folder or extension.
        /// </summary>
        public static string GetThumbnailName(string fileName) => fileName + "_thumbnail";
    }

    public static class Movie
    {
        /// <summary>
        /// Not added by GetAssetPath; a caller that needs the extension has to append it.
        /// </summary>
        public const string Extension = ".film";

        public static string GetAssetPath(string fileName) => "movie/" + fileName;
    }

    /// <summary>Templates of screens and their parts, by a path such as "Inventory/PanelItemDetail".</summary>
    public static class UI
    {
        /// <summary>
        /// Keeps the folders of the path, while the asset name uses only its last segment.
        /// </summary>
        public static string GetTemplateAssetBundleName(string path) => "ui/prefab/" + Lower(path);

        /// <summary>
        /// Takes what follows the last slash, so "Inventory/PanelItemDetail" leaves
        /// "PanelItemDetail" to be lowered. Without a slash LastIndexOf gives -1, the slice starts
        /// at 0 and the whole path is used; a path that ends in a slash leaves nothing before
        /// ".prefab".
        /// </summary>
        public static string GetTemplateAssetName(string path) => Lower(path[(path.LastIndexOf('/') + 1)..]) + ".prefab";

        public static AssetAddress TemplateOf(string path) => new(GetTemplateAssetBundleName(path), GetTemplateAssetName(path));
    }
}
