/*
 * Checks the draft in which a character's equipment is changed before anything is saved. The
 * constructor gives it one character, Hinata, and a list of pieces, one of them worn by Sota. Wear
 * changes the draft, GetRequests tells what has to be sent, and Accept takes saved characters as
 * the new state to compare with. EquipedCharaId of the pieces is kept up along the way, so a piece
 * borrowed from someone else can go back.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>ひなた holds a sword that looks like another one; そうた holds the spear.</summary>
public sealed class CharacterDraftTests : ServiceTest
{
    const long Hinata = 1, Sota = 2;

    /// <summary>Ids of the pieces; the last digit of a row's id is the type of weapon.</summary>
    const long Sword = 10, SecondSword = 11, Spear = 12, SwordLook = 13, Hat = 14;

    readonly CharacterDraft draft;

    public CharacterDraftTests()
    {
        // These rows give the weapon types by which a look fits the weapon or not, so they stand
        // before the draft is made.
        Network.MasterDataManager.CreateObject().MasterDataEquipments.Set(
            [new() { Id = 601, WeaponType = 1 }, new() { Id = 604, WeaponType = 4 }, new() { Id = 620 }]);
        List<UserEquipment> pieces =
        [
            Piece(Sword, 601, Hinata), Piece(SecondSword, 601), Piece(Spear, 604, Sota), Piece(SwordLook, 601, Hinata), Piece(Hat, 620),
        ];
        draft = new CharacterDraft(new CharaGetApiResponse
        {
            UserCharacter = Character(Hinata, pieces[0], pieces[3]),
            UserEquipments = pieces,
            UserEquipedBaseCharas = [new() { UserCharaId = (int)Sota, BaseCharaId = 2000100 }],
        });
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("weapon 11", "equip 11")]
    [InlineData("weapon 11, weapon 10", "")]
    [InlineData("look 14", "look 13 14")]
    [InlineData("weapon 12", "equip 12; look 0 0")]      // a spear can't look like a sword
    [InlineData("weapon 0, look 14", "equip 0; look 0 14")]
    public void Only_what_differs_in_the_end_is_sent(string changes, string calls)
    {
        foreach (var change in changes.Split(", ").Where(static change => change != ""))
            Wear(change);
        // A call carries the whole set and not just the change: "look 14" also sends 13, the look
        // already worn. Equipment goes before looks, and a way back to the start leaves nothing to
        // send.
        Assert.Equal(calls, string.Join("; ", draft.GetRequests().Select(static call => call.IsAvatar
            ? $"look {call.UserCharaEquips.AvatarWeaponId} {call.UserCharaEquips.AvatarHeadId}"
            : $"equip {call.UserCharaEquips.WeaponId}")));
    }

    /// <summary>The list shows what becomes of the piece there, such as a favourite.</summary>
    [Fact]
    public void What_is_worn_is_found_among_the_players_pieces()
    {
        Assert.Same(Find(Sword), draft.FindWorn(EquipPositionType.Weapon, false));
        Wear("weapon 0");
        Assert.Null(draft.FindWorn(EquipPositionType.Weapon, false));
    }

    [Fact]
    public void A_piece_that_is_given_back_belongs_to_its_former_wearer()
    {
        Wear("weapon 12");
        // One change moves two pieces: the sword is left with nobody, and the spear passes from
        // Sota to Hinata.
        Assert.Equal((0L, Hinata), (WearerOf(Sword), WearerOf(Spear)));
        Wear("weapon 11");
        // The spear returns to Sota because nothing was saved in between. The sword stays free, as
        // 11 has taken its place.
        Assert.Equal((0L, Sota, 2000100), (WearerOf(Sword), WearerOf(Spear), draft.GetWearerBaseCharaId(Find(Spear))));
    }

    [Fact]
    public void What_was_saved_meanwhile_is_what_the_next_changes_are_compared_with()
    {
        Wear("weapon 12");
        // Stands for a save in which Hinata keeps the spear and Sota is left without a weapon.
        draft.Accept([Character(Hinata, Find(Spear)), Character(Sota, null)]);
        Assert.False(draft.IsChanged);
        Wear("weapon 10");
        // By the accepted state the spear is Hinata's, so taking it off leaves it with nobody; it
        // doesn't go back to Sota as it would before the save.
        Assert.Equal((Hinata, 0L), (WearerOf(Sword), WearerOf(Spear)));
        Assert.Equal([Sword], draft.GetRequests().Select(static call => call.UserCharaEquips.WeaponId));
        // Sota counts as changed too, since the save took his spear.
        Assert.Equal([Hinata, Sota], draft.Changed.Select(static character => character.Id));
    }

    /// <summary>
    /// Ids from 13 on are the fashion pieces, the look of a sword and the hat.
    /// </summary>
    static UserEquipment Piece(long id, int row, long wearer = 0) =>
        new() { Id = id, EquipmentId = row, EquipedCharaId = wearer, IsFashion = id >= SwordLook };

    static UserCharacter Character(long id, UserEquipment? weapon, UserEquipment? look = null) => new()
    {
        Id = id, Weapon = weapon, AvatarWeapon = look, SkillIds = [], EquippedSuperSkills = [], SuperSkills = [], Abilities = [], Jobs = [],
    };

    /// <param name="change">"weapon" or "look" for a hat, and the piece; 0 for none.</param>
    void Wear(string change)
    {
        // The first word picks both the place and the layer: "look" means the head and is worn as
        // a look, anything else is the real weapon.
        var (isLook, id) = (change.StartsWith("look"), long.Parse(change.Split(' ')[1]));
        draft.Wear(isLook ? EquipPositionType.Head : EquipPositionType.Weapon, isLook, id == 0 ? null : Find(id));
    }

    /// <summary>
    /// Single demands exactly one match, so a mistyped id in a case throws instead of passing as no
    /// piece.
    /// </summary>
    UserEquipment Find(long id) => draft.Pieces.Single(piece => piece.Id == id);

    long WearerOf(long id) => Find(id).EquipedCharaId;
}
