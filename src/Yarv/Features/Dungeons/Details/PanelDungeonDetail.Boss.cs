/*
 * Judges the party against the dungeon's boss and puts the advice into words. SetupCompatibility
 * sorts the weapon types into weak and guarded ones and shows their icons. SetupBossNavi has to
 * run after it, because Advise reads both arrays while it rates each Fighter. The advice waits in
 * text until the open tween calls TypeMessage; an empty text means that there is none, and hides
 * its part of the poster.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What is known of the dungeon's boss: which weapons hurt him, and who of the party is strong enough.
public sealed partial class PanelDungeonDetail
{
    /// <summary>Of a weapon that is as good as any other.</summary>
    const int Usual = 100;

    [Stored] public RectTransform CompatibilityRoot;

    /// <summary>Room for the weapons to which the boss is weak, and for those that he bears well.</summary>
    [Stored] public Image[] WeakWeaponImages = [];
    [Stored] public Image[] GuardWeaponImages = [];

    /// <summary>From the sword on.</summary>
    [Stored] public Sprite[] WeaponIconSprites = [];

    [Stored] public RectTransform BossNaviRoot;
    [Stored] public Image TeraIcon;

    /// <summary>For somebody who can go, and for a warning.</summary>
    [Stored] public Sprite[] TeraSprites = [];

    [Stored] public Label Message;

    WeaponType[] weakWeapons = [];
    WeaponType[] guardWeapons = [];
    string text = "";

    /// <summary>The part of an attack that its element brings against an enemy's.</summary>
    public static int CalcAtkElement(int baseAtk, ElementType weaponType, ElementType enemyType)
    {
        // With a baseAtk of 40, a resisted element brings 0, a plain one 80 and an effective one
        // 80 * 15 / 10 = 120. The doubling comes first, so the whole-number division loses
        // nothing.
        var value = BattleUtility.IsResistElementType(weaponType, enemyType) ? 0 : baseAtk * 2;
        return BattleUtility.IsEffectiveElementType(weaponType, enemyType) ? value * 15 / 10 : value;
    }

    static void ShowWeapons(Image[] places, WeaponType[] weapons, Sprite[] icons)
    {
        // Zip stops at the shorter array: weapons beyond the last place aren't shown, and places
        // left over are not touched.
        foreach (var (place, weapon) in places.Zip(weapons))
        {
            // The enum's values count from one here, the icons from zero: the weapon of value 1
            // takes the first sprite.
            place.Sprite = icons[(int)weapon - 1];
            place.Object.Active = true;
        }
    }

    void SetupCompatibility()
    {
        // Without resistance data both arrays stay empty, so Advise counts no weapon as guarded or
        // as a favourite.
        var resist = DungeonData.BossEnemyResistance?.ResistAttack;
        CompatibilityRoot.Object.Active = resist is not null;
        if (resist is null)
            return;
        (WeaponType Type, int Share)[] shares =
        [
            (WeaponType.Sword, resist.Sword), (WeaponType.Glove, resist.Glove), (WeaponType.LargeSword, resist.LargeSword),
            (WeaponType.Spear, resist.Spear), (WeaponType.Bow, resist.Bow), (WeaponType.Rod, resist.Rod),
        ];
        // A share of 120 makes a weapon weak for the boss, 80 makes it guarded, and exactly 100
        // puts it in neither list.
        weakWeapons = [.. shares.Where(static weapon => weapon.Share > Usual).Select(static weapon => weapon.Type)];
        guardWeapons = [.. shares.Where(static weapon => weapon.Share < Usual).Select(static weapon => weapon.Type)];
        ShowWeapons(WeakWeaponImages, weakWeapons, WeaponIconSprites);
        ShowWeapons(GuardWeaponImages, guardWeapons, WeaponIconSprites);
    }

    /// <summary>Whoever goes with friends needs no advice.</summary>
    void SetupBossNavi()
    {
        // Advice needs both thresholds above zero, a known boss and a user; if one is missing,
        // text stays empty. The thresholds above zero also keep a Fighter without a character,
        // whose values are 0, from passing as fit.
        if (!DungeonData.IsCoopDungeon() && DungeonData is { FitAtk: > 0, FitDef: > 0 }
            && MasterDataManager.I.MasterEnemys.Get(DungeonData.BossEnemyId) is { } boss && LocalPlayer.User() is { } user)
            text = Advise([.. user.Charas.Select(static chara => chara.DataSet).Select(data => new Fighter(data, (ElementType)boss.ElementType))]);
        // Messages can hold a backslash and an n as two characters; they become a real line break
        // here, before the text is cut letter by letter.
        text = text.Replace("\\n", "\n");
        BossNaviRoot.Object.Active = text != "";
    }

    string Advise(List<Fighter> party)
    {
        // The warning is set first, as it holds for each early return below; only a fit fighter
        // changes it.
        TeraIcon.Sprite = TeraSprites[1];
        if (party.TrueForAll(fighter => guardWeapons.Contains(fighter.Weapon)))
            return MessageManager.I.Get(MessageKey.BOSSNAVI_GUARD);
        // These counts leave the weapon aside and may come from different fighters, so both can be
        // above zero though nobody is fit.
        var (strong, tough) = (party.Count(fighter => fighter.Atk >= DungeonData.FitAtk), party.Count(fighter => fighter.Def >= DungeonData.FitDef));
        List<Fighter> fit = party.FindAll(fighter =>
            fighter.Atk >= DungeonData.FitAtk && fighter.Def >= DungeonData.FitDef && !guardWeapons.Contains(fighter.Weapon));
        // With strong 2 and tough 1 the armour is blamed, with 1 and 2 the weapon. A tie above
        // zero goes to the armour, and only 0 and 0 blames both.
        if (fit.Count == 0)
            return MessageManager.I.Get(
                strong + tough == 0 ? MessageKey.BOSSNAVI_WEAPON_ARMOR_WEAK
                : strong >= tough ? MessageKey.BOSSNAVI_ARMOR_WEAK
                : MessageKey.BOSSNAVI_WEAPON_WEAK);
        TeraIcon.Sprite = TeraSprites[0];
        var favourites = fit.FindAll(fighter => weakWeapons.Contains(fighter.Weapon));
        // A single favourite wins even over a fit fighter with more Atk. Otherwise the highest Atk
        // among the fit decides; the list can't be empty here, so MaxBy finds somebody.
        var best = favourites.Count == 1 ? favourites[0] : fit.MaxBy(static fighter => fighter.Atk)!;
        return MessageManager.I.Get(MessageKey.BOSSNAVI_COMPLETE, best.Name);
    }

    /// <summary>Letter by letter.</summary>
    void TypeMessage()
    {
        // The whole text takes TypingTime whatever its length: 40 letters come at 50 a second, and
        // 80 at 100.
        if (text != "")
            Tween.To(() => Message.Text.Length, length => Message.Text = text[..length], text.Length, TypingTime).Ease(Ease.Linear).On(Message);
    }

    /// <summary>What one of the party is worth against the boss.</summary>
    sealed class Fighter
    {
        public Fighter(CharacterDataSet data, ElementType boss)
        {
            Name = data.MasterBaseCharacter?.TalkName ?? "";
            if (data.UserCharacter is not { } character)
                return;
            Weapon = (WeaponType)character.GetEquippedWeaponType();
            Status.GetDisplayStatus(character, out var status);
            // Without an equipped weapon the id is 0; if no equipment is found, the element falls
            // back to None.
            var element = MasterDataManager.I.GetMasterDataEquipment(character.Weapon?.EquipmentId ?? 0)?.ElementType ?? ElementType.None;
            Atk = status.BaseParams.GetValue(BaseParamType.Atk) + CalcAtkElement(status.AtkElements.GetValue(element), element, boss);
            Def = status.BaseParams.GetValue(BaseParamType.Def);
        }

        public string Name { get; }
        public WeaponType Weapon { get; }
        public int Atk { get; }
        public int Def { get; }
    }
}
