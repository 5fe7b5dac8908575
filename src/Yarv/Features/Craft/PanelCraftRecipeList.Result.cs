/*
 * Plays the crafting scene, shows what came of it and lets the player give a new piece to a
 * character. ShowResult keeps the piece in resultEquipment, which OnTouchEquipChange and Dress
 * read later. The equip window gets Dress as its callback; Dress opens the character's editing
 * panel, and ReturnFromEdit takes over the saved characters and goes back to the list.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// The moment of joy, and who is to have the new piece.
public sealed partial class PanelCraftRecipeList
{
    /// <summary>
    /// Bounds only the scene: ShowResult waits longer if loading does. The plan gets it cut to 3.
    /// </summary>
    const double LongestScene = 3.15;

    /// <summary>
    /// Null when the result is no equipment; OnTouchEquipChange then does nothing.
    /// </summary>
    UserEquipment? resultEquipment;

    /// <summary>Who could have the new piece.</summary>
    public void OnTouchEquipChange()
    {
        if (resultEquipment is not { } piece || MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId) is not { } master)
            return;
        var isWeapon = EquipmentUtil.IsWeapon(master.Type);
        CraftResult.EquipWindow.Open(
            this, [.. UserCharacters.Where(character => CanHave(character, piece, master))], piece, isWeapon, Dress);
    }

    public void OnTouchPartyEdit() => UIManager.I.OpenDialog(
        "パーティ編成へ移動して\nよろしいですか？", DialogType.YesCancel, static () => SchoolSceneManager.I.OnClickMove(SchoolSceneState.PartyEdit));

    static bool CanHave(UserCharacter character, UserEquipment piece, MasterEquipment master)
    {
        // A limit of 0 fits everybody. A character without master data has no gender to compare
        // and fails any other limit.
        if (!EquipmentUtil.IsWeapon(master.Type))
            return master.GenderLimit == 0 || MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId)?.Gender == master.GenderLimit;
        // A fashion weapon has to match the type of the weapon in hand, while others need only a
        // type the character is able to equip.
        if (piece.IsFashion)
            return (int)character.GetEquippedWeaponType() == master.WeaponType;
        List<int> usable = [];
        character.GetEquippableWeaponTypes(usable);
        return usable.Contains(master.WeaponType);
    }

    /// <summary>They work on it until it is done, or until a tap: then it is done at once.</summary>
    /// <param name="money">What the work costs.</param>
    IEnumerator ShowResult(GeneralItem thing, UserEquipment? piece, int money)
    {
        resultEquipment = piece;
        while (Room.IsPopCharacter)
            yield return null;
        var loading = Run(CraftResult.Load(thing));
        Room.PlayCharacterVoice(Engine.Random.Int(208, 210));
        Room.PlayCraft(thing);
        CraftResult.Plan.Setup(thing, money, (int)LongestScene);
        CraftResult.WaitForTap();
        // Loading must end in any case; after that a tap or the time limit is enough. Loaded at 1
        // with a tap at 2, it ends at 2; loaded at 5 with the same tap, it ends at 5.
        for (var end = Clock.Time + LongestScene; !loading.Ended || Clock.Time < end && !CraftResult.IsTapped;)
            yield return null;
        Room.StopCraft();
        Room.PlayCharacterVoice(Engine.Random.Int(198, 201));
        Room.PlayCraftCompleteSe(piece is not null);
        PanelCraftRoom.PanelCraftRoomHeader.Open();
        // Peeking leaves the recipe on the stack, where the count below and BackToList still need
        // it.
        if (selected.TryPeek(out var made) && made.Recipe is { } recipe)
            CraftResult.RecipeContent.SetupDetail(recipe);
        else if (piece is not null)
            CraftResult.RecipeContent.SetupDetail(piece);
        yield return CraftResult.Open(piece is not null, canRemake: selected.Count > 0);
    }

    /// <summary>The character's own screen puts the piece on.</summary>
    void Dress(UserCharacter character)
    {
        // Not null here, since OnTouchEquipChange checks it before handing out this callback.
        var piece = resultEquipment!;
        var tab = ItemIds.Kind(piece.EquipmentId) switch
        {
            ItemSubCategory.Head => PanelEditCharacter.TabType.Head,
            ItemSubCategory.Body => PanelEditCharacter.TabType.Body,
            _ => PanelEditCharacter.TabType.Weapon,
        };
        CraftResult.EquipWindow.CloseImmediate();
        CraftResult.SetThingVisible(false);
        // The piece's id is passed only if nobody wears it, otherwise 0.
        PanelEditCharacter.Show(
            character, ReturnFromEdit, piece.IsFashion ? EditState.Avatar : EditState.Battle, tab, piece.EquipedCharaId == 0 ? piece.Id : 0)
            .Hold(InputLocker.Hold(this)).Hold(PanelCraftRoom.InputLocker.Hold(this));
    }

    void ReturnFromEdit(IReadOnlyCollection<UserCharacter> saved)
    {
        // The panel may have been destroyed while the editing panel was open.
        if (this == null)
            return;
        PanelCraftRoom.SetActiveGlobalMenu(false);
        foreach (var character in saved)
            MarkWorn(character);
        // Keeps order and number: 1, 2, 3 with only 2 saved gives 1, the new 2, 3. If one was
        // saved twice, the last counts.
        Take(UserManager.I.MyUserModel!, [.. UserCharacters.Select(before => saved.LastOrDefault(after => after.Id == before.Id) ?? before)]);
        OnTouchBackList();
    }

    /// <summary>The pieces tell who wears them.</summary>
    static void MarkWorn(UserCharacter character)
    {
        UserEquipment?[] worn = [character.Weapon, character.Head, character.Body, character.AvatarWeapon, character.AvatarHead, character.AvatarBody];
        // If character 7 swaps piece 40 for 41, 41 gets 7 and 40 gets 0. Pieces marked for others
        // stay untouched, so a piece passed between two saved characters ends up right in
        // whichever order they come.
        foreach (var piece in Items.UserEquipments)
            if (Array.Exists(worn, one => one?.Id == piece.Id))
                piece.EquipedCharaId = character.Id;
            else if (piece.EquipedCharaId == character.Id)
                piece.EquipedCharaId = 0;
    }
}
