/*
 * Pins the exact bundle and asset names that the game builds from ids, types and flags. Names
 * pairs the result of a real call with the literal text expected of it, and the theory compares
 * one pair per case. Combinations that have no name and throw are checked in a fact of their own,
 * because an exception while the list is being built would take the other cases with it. Armour
 * shortens the calls for equipment in both places.
 */
using System;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Content and game agree on these names; a change makes stored content unreachable.</summary>
public class AssetPathTests
{
    /// <summary>
    /// Carries the same numbers as the plain (12, 3) call, so the row and the bare ids must lead to
    /// the same file: template first, then texture.
    /// </summary>
    static readonly MasterBaseCharacter Girl = new() { TemplateId = 12, TextureId = 3 };
    static readonly MasterEquipment LargeSword = new() { Type = ItemSubCategory.LargeSword, Motion = 2 };

    /// <summary>
    /// Padding differs by place: most ids take eight digits, with a minus sign in front of them (-5
    /// gives -00000005), but a map chip takes four and a rank three. Numbers may also join without
    /// a separator: 12 and 3 become bg_001203, and 12 and 2 become title_000000122. Letter case
    /// differs too: "Girl" is lowered, while the bundle field/Field_00000001 and the asset
    /// Hit_Fire.prefab keep their capitals. Some inputs without a picture or animation, such as
    /// WeaponType.Any, give an empty name instead of an exception.
    /// </summary>
    public static TheoryData<string, string> Names => new()
    {
        { AssetPath.Character.FaceIcon.GetAssetBundleName(12, 3), "character/textures/faceicon/00000012_face_00000003" },
        { AssetPath.Character.FaceIcon.GetAssetName(Girl), "00000012_face_00000003.png" },
        { AssetPath.Character.GetAssetBundleName(-5), "character/-00000005" },
        { AssetPath.Character.GetAssetName(7, true), "00000007_talk.prefab" },
        { AssetPath.Character.BodyTexture.GetAssetName(5, 2, true, true), "00000005_body_00000002_talk.png" },
        { AssetPath.Character.BodyTexture.GetAssetBundleName(5, 2, isHD: true), "character/textures/00000005/00000005_body_00000002_hd" },
        { AssetPath.Character.TalkFacialMaterial.GetAssetBundleName("Girl"), "talk/material/girl_facial" },
        { AssetPath.EquipAnimation.GetAssetBundleName(3, true, null), "animation/00000001/equip/00000001@f@equip03" },
        { AssetPath.EquipAnimation.GetAssetName(3, true, LargeSword), "00000001@largesword@02@equip03.asset" },
        { AssetPath.PartyEditAnimation.GetAssetName(12, false), "00000001@m@idle@0012.asset" },
        { AssetPath.CommonAnimationInfo.GetAssetBundleName("00000001", "", "_npc"), "" },
        { AssetPath.Equip.GetThumbnailAssetBundleName(ItemSubCategory.Head, 123, 1), "equip/head/eq_head_00000123_0001_thumbnail" },
        { Armour(ItemSubCategory.Body, EquipArmorTextureType.Top, true), "equip/body_talk/eq_body_00000005_0002_top_talk" },
        { Armour(ItemSubCategory.Body, EquipArmorTextureType.Head, false), "equip/body/eq_body_00000005_0002_head" },
        { Armour(ItemSubCategory.Head, EquipArmorTextureType.Head, false), "equip/head/eq_head_00000005_0002" },
        { AssetPath.Equip.Weapon.GetWeaponTypeIconAssetBundleName(WeaponType.Bow), "ui/ref/weapontypetexture/texture/elm_bow" },
        { AssetPath.Equip.Weapon.GetWeaponTypeIconAssetBundleName(WeaponType.Any), "" },
        { AssetPath.Equip.Weapon.GetCollectWeaponTypeIconAssetName(WeaponType.None), "" },
        { AssetPath.Equip.Weapon.GetElementTypeIconAssetName(ElementType.Wood), "icn_bg_wood" },
        { AssetPath.ItemIcon.Thumbnail.GetAssetBundleName(1234), "item/icon/itemicon_00001234_thumbnail" },
        { AssetPath.ItemIcon.Thumbnail.GetTextureAssetName(1234), "itemicon_00001234_thumbnail.png" },
        { AssetPath.SkillInfoIcon.GetAssetBundleName(7), "skillinfoicon/icon_ability_0007" },
        { AssetPath.RankIcon.Big.GetAssetBundleName(5), "rankicon/big/lank_005" },
        { AssetPath.Quest.GetQuestTargetTypeIconAssetBundleName(TargetType.DeliverItem), "quest/questtargettypeicon/icontarget_0002" },
        { AssetPath.LotteryBonus.FooterImage.GetAssetName(3), "lottery_footer_3.png" },
        { AssetPath.BossRush.TitleImage.GetAssetBundleName(12, 2), "bossrush/title/title_000000122" },
        { AssetPath.DailyDungeonImage.GetAssetBundleName(9, true), "dungeon/daily/image/00000009_large" },
        { AssetPath.UI.GetTemplateAssetBundleName("Inventory/PanelItemDetail"), "ui/prefab/inventory/panelitemdetail" },
        { AssetPath.UI.GetTemplateAssetName("Inventory/PanelItemDetail"), "panelitemdetail.prefab" },
        { AssetPath.Logo.GetAssetName("quest_startUI"), "quest_startui.prefab" },
        { AssetPath.FieldData.GetAssetBundleName("Field_00000001"), "field/Field_00000001" },
        { AssetPath.FieldData.GetAssetName("Field_00000001"), "field_00000001.asset" },
        { AssetPath.FieldData.BackGround.GetAssetBundleName(12, 3), "bg/bg_001203" },
        { AssetPath.MapChip.GetAssetBundleName(7), "mapchip/data/0007" },
        { AssetPath.Effect.GetAssetBundleName("Hit_Fire"), "effect/hit_fire" },
        { AssetPath.Effect.GetAssetName("Hit_Fire"), "Hit_Fire.prefab" },
        { AssetPath.Camera.GetAssetName("Town/MainCamera.x"), "maincamera.prefab" },
        { AssetPath.Sound.GetCueSheetFileName(SoundType.BGM, "Town"), "sound/bgm/town.bank" },
        { AssetPath.Sound.GetCueSheetFileName(SoundType.SE, "Town"), "sound/se/se.bank" },
        { AssetPath.Sound.GetCueSheetFileName(SoundType.PlacementSE, "Town"), "sound/environmentsound/town/town.bank" },
    };

    [Theory]
    [MemberData(nameof(Names))]
    public void Assets_are_called_as_the_content_calls_them(string name, string expected) => Assert.Equal(expected, name);

    [Fact]
    public void Places_without_textures_have_no_names()
    {
        // An unsupported place throws with its enum name in the message, unlike the weapon types
        // above, which answer with an empty name.
        var top = Assert.Throws<InvalidOperationException>(() => AssetPath.Equip.GetIconAssetName(ItemSubCategory.Top, 1, 1));
        Assert.Equal("Unexpected Top", top.Message);
        // Top and Head are accepted for a body, so it is the texture Wing that is refused here,
        // not the position.
        var wing = Assert.Throws<InvalidOperationException>(() => Armour(ItemSubCategory.Body, EquipArmorTextureType.Wing, false));
        Assert.Equal("Unexpected Wing", wing.Message);
    }

    /// <summary>
    /// The fixed 5 and 2 show up as 00000005_0002. A body adds its texture type at the end, a head
    /// does not, and isTalk marks both the folder and the end of the name.
    /// </summary>
    static string Armour(ItemSubCategory position, EquipArmorTextureType texture, bool isTalk) =>
        AssetPath.Equip.GetAssetBundleName(position, texture, 5, 2, isTalk);
}
