/*
 * Builds the list of pieces for a tab and carries a choice through to the draft and the model. The
 * public Choose settles lessons and removals, and hands real pieces to the subclass, which decides
 * whether to ask, refuse or go on. An agreed choice runs through Equip into EquipRoutine.
 * LockFilters has to run before GetPieces whenever the usable types may have changed, as on
 * entering a state or after a job change.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;
using TabType = Yarv.PanelEditCharacter.TabType;

namespace Yarv;

/// <summary>What the player can choose from while he changes one kind of equipment, and what happens when he does.</summary>
public abstract class PanelEditCharacterStateBase(PanelEditCharacter screen)
{
    /// <summary>
    /// LockFilters walks through these; a type left out here would keep whatever filter it had.
    /// </summary>
    static readonly WeaponType[] AllWeapons =
        [WeaponType.Sword, WeaponType.Glove, WeaponType.LargeSword, WeaponType.Spear, WeaponType.Bow, WeaponType.Rod];

    /// <summary>
    /// Both Sort calls write here. GetPieces copies the pieces into a new list, so a caller's list
    /// doesn't change with the next sorting.
    /// </summary>
    readonly List<(UserEquipment User, MasterEquipment Master)> sorted = [];

    public abstract EditState State { get; }

    public bool IsAvatar => State == EditState.Avatar;

    protected PanelEditCharacter Screen => screen;

    /// <summary>
    /// Read through the screen, which must have its draft before a state is used.
    /// </summary>
    protected CharacterDraft Draft => screen.Draft;

    protected abstract WeaponSortSettingBase WeaponSorting { get; }

    protected abstract ArmorSortSettingBase ArmorSorting { get; }

    /// <summary>Types that the character can hold now.</summary>
    protected abstract IEnumerable<int> WeaponTypes { get; }

    /// <summary>
    /// Whatever is neither head nor body becomes the weapon's place, the super skill tab included.
    /// </summary>
    public static EquipPositionType PositionOf(TabType tab) => tab switch
    {
        TabType.Head => EquipPositionType.Head,
        TabType.Body => EquipPositionType.Body,
        _ => EquipPositionType.Weapon,
    };

    /// <summary>
    /// Head and body share one setting, so sorting one sorts the other.
    /// </summary>
    public string GetSortLabel(TabType tab) => tab == TabType.Weapon ? WeaponSorting.GetLabel() : ArmorSorting.GetLabel();

    /// <summary>What the sort dialog changes.</summary>
    public abstract void OpenSort(PanelItemSort dialog, TabType tab);

    /// <summary>All pieces for a place that the character can wear, as the player wants them sorted. Before them stand those that always do.</summary>
    public List<UserEquipment> GetPieces(TabType tab)
    {
        // Fashion and equipment that counts never mix in one list. Invisible pieces are left to
        // GetFixedPieces, and pieces without master data drop out, because neither their place nor
        // their order could be told.
        var owned = Draft.Pieces
            .Where(piece => piece.IsFashion == IsAvatar && !CharacterDraft.IsInvisible(piece))
            .Select(static piece => (User: piece, Master: MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId)!))
            .Where(item => item.Master is not null && IsFor(tab, item.Master)).ToList();
        if (tab == TabType.Weapon)
            WeaponSorting.Sort(owned, sorted);
        else
            ArmorSorting.Sort(owned, sorted);
        // The removal entry stays first even when the filters hide all else. With one fixed piece
        // and five sorted ones the list has seven entries.
        return [PanelEditCharacter.RemoveModel, .. GetFixedPieces(tab), .. sorted.Select(static item => item.User)];
    }

    /// <summary>The player can't have shown what the character couldn't wear. All else shows until he hides it.</summary>
    public void LockFilters()
    {
        foreach (var type in AllWeapons)
        {
            // If only swords are usable, Sword is switched on and unlocked, and the other five are
            // switched off and locked. A usable type that the player had hidden shows again after
            // this.
            var isUsable = WeaponTypes.Contains((int)type);
            WeaponSorting.SetEnabledWeaponType(type, isUsable, force: true);
            WeaponSorting.SetLockWeaponType(type, !isUsable);
        }

        // Without master data this is null and matches neither gender, so both limits end up off
        // and locked.
        var gender = MasterDataManager.I.MasterDataBaseCharas.Get(Draft.Edited.BaseCharaId)?.Gender;
        foreach (var limit in (Gender[])[Gender.Female, Gender.Male])
        {
            ArmorSorting.SetEnabledGenderLimit((int)limit, (int)limit == gender, force: true);
            ArmorSorting.SetLockGenderLimit((int)limit, (int)limit != gender);
        }
    }

    /// <summary>The player has tapped a piece, or dropped it on the character.</summary>
    public void Choose(TabType tab, UserEquipment piece, bool isDropped)
    {
        var isRemoval = piece.Id == PanelEditCharacter.RemoveEquipID;
        if (tab == TabType.Weapon && EventManager.I.IsPlayingVistrelEvent && (isRemoval || !isDropped))
            return;         // a lesson teaches to pull weapons, and nobody leaves it without one
        // Looks only in the layer being edited: fashion for the avatar, equipment that counts for
        // battle.
        var worn = Draft.FindWorn(PositionOf(tab), IsAvatar);
        if (!isRemoval)
            Choose(tab, piece, worn, isDropped);
        else if (worn is null)
            Tell(MessageKey.PARTY_NOT_EQUIPED);
        else
            Ask(IsAvatar ? MessageKey.PARTY_FASHION_REMOVE_EQUIPMENT : MessageKey.PARTY_REMOVE_EQUIPMENT, () => Equip(tab, null));
    }

    /// <summary>Puts a piece on, or takes off what is worn. Whoever has it already is asked for first.</summary>
    public IEnumerator EquipRoutine(TabType tab, UserEquipment? piece)
    {
        // Held until the routine ends, also while the wearer's dialog is open and when the player
        // declines.
        using var input = screen.InputLocker.Hold(this);
        if (tab == TabType.Weapon)
            EventManager.I.SetVariable("DropComplete", true);       // a lesson waits for that
        screen.Comparison.Close();
        var isFree = true;
        // Only a piece that somebody wears needs an answer. A removal or an unworn piece goes
        // straight on.
        if (piece is { EquipedCharaId: not 0 })
            yield return AskWearer(piece, answer => isFree = answer);
        if (!isFree)
            yield break;
        // The draft changes first, since the header, the grid and the model below all draw from
        // it.
        Draft.Wear(PositionOf(tab), IsAvatar, piece);
        Log.Info($"The character puts on {MasterDataManager.I.GetMasterDataEquipment(piece?.EquipmentId ?? 0)?.Name ?? "nothing"}");
        screen.ShowDraft();
        yield return screen.Model.Change(Draft.Edited, IsAvatar, tab == TabType.Weapon ? PreviewParts.Weapon : PreviewParts.Armor, () =>
        {
            // Without master data for the piece the character says nothing.
            if (MasterDataManager.I.GetMasterDataEquipment(piece?.EquipmentId ?? 0) is { } master)
                screen.Model.Speak(master);
        });
    }

    protected abstract void Choose(TabType tab, UserEquipment piece, UserEquipment? worn, bool isDropped);

    /// <summary>Pieces that no filter hides.</summary>
    protected virtual IEnumerable<UserEquipment> GetFixedPieces(TabType tab) => [];

    /// <summary>As the device remembers it.</summary>
    protected static T Load<T>() where T : SortSettingBase, new()
    {
        var setting = new T();
        setting.Load();
        return setting;
    }

    /// <summary>
    /// Starts the routine and returns at once; the draft may change only later, after a question.
    /// </summary>
    protected void Equip(TabType tab, UserEquipment? piece) => screen.Run(EquipRoutine(tab, piece));

    protected static void Tell(MessageKey text) => UIManager.I.OpenDialog(MessageManager.I.Get(text), DialogType.Yes);

    /// <summary>
    /// Runs onYes only if the player agrees; any other way out changes nothing.
    /// </summary>
    protected static void Ask(MessageKey text, Action onYes, DialogType buttons = DialogType.YesCancel) =>
        UIManager.I.OpenDialog(MessageManager.I.Get(text), buttons, onYes);

    static bool IsFor(TabType tab, MasterEquipment master) => tab switch
    {
        TabType.Weapon => EquipmentUtil.IsWeapon(master.Type),
        TabType.Head => master.Type == ItemSubCategory.Head,
        _ => master.Type == ItemSubCategory.Body,
    };

    /// <summary>
    /// An iterator can't return a value to its caller, so the answer goes out through the callback.
    /// </summary>
    IEnumerator AskWearer(UserEquipment piece, Action<bool> onAnswer)
    {
        // Only the yes button sets this. If the character himself wears the piece, he is merely
        // told so, the answer stays false and EquipRoutine stops before it touches the draft.
        var isAgreed = false;
        // Waits until the dialog has closed, not just for the button, so the change is seen
        // without a window before it.
        yield return new WaitForCallback(done =>
        {
            if (piece.EquipedCharaId == Draft.Edited.Id)
                UIManager.I.OpenDialog("既に装備しています", DialogType.Yes, onCompleteClose: _ => done());
            else
                UIManager.I.OpenDialog(
                    MessageManager.I.Get(MessageKey.PARTY_ALREADY_EQUIPED_OTHER_CHARA, NameOf(piece), NameOfWearer(piece)),
                    DialogType.YesCancel, () => isAgreed = true, onCompleteClose: _ => done());
        });
        onAnswer(isAgreed);
    }

    /// <summary>
    /// The name stands in red in the question and the wearer's in blue; each has a general wording
    /// if master data is missing.
    /// </summary>
    static string NameOf(UserEquipment piece) =>
        MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId) is { } master ? $"<color=#ff0000>{master.Name}</color>" : "不明な装備品";

    string NameOfWearer(UserEquipment piece) =>
        MasterDataManager.I.MasterDataBaseCharas.Get(Draft.GetWearerBaseCharaId(piece)) is { } person ? $"<color=#0000ff>{person.Name}</color>" : "別のキャラ";
}
