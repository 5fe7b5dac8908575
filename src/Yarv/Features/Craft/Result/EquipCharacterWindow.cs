/*
 * Lets the player give a new piece to one of the characters offered. Open fills the grid, shows
 * its first page state and swaps places with OtherRoot by sliding. A touch on a character leads to
 * Touch, which hands a fashion piece over at once, but for other pieces shows the worn one beside
 * the new one. OnTouchEditCharacter then confirms the character viewed last through the callback
 * given to Open. Close goes back one step at a time.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Who could have a new piece, and how it compares with what each of them wears.</summary>
public sealed class EquipCharacterWindow : Component
{
    const float HiddenY = -800;
    const double SlideTime = 0.2;

    [Stored] public RectTransform Window;

    /// <summary>Gives way to the window.</summary>
    [Stored] public RectTransform OtherRoot;
    [Stored] public UIScrollPagingGrid CharacterGrid;
    [Stored] public CharacterIconButton EquipCharacterContent;
    [Stored] public Label PageNum;
    [Stored] public SceneObject PageNext;
    [Stored] public SceneObject PagePrev;
    [Stored] public SceneObject EquipNonCharacterText;
    [Stored] public GenderLimitIcon GenderLimitIcon;

    /// <summary>The two pieces side by side.</summary>
    [Stored] public SceneObject EquipContentRoot;
    [Stored] public EquipContent CurrentEquipContent;
    [Stored] public EquipContent NextEquipContent;

    PanelBase owner = null!;
    IReadOnlyList<UserCharacter> characters = [];
    UserEquipment piece = null!;
    bool isWeapon;
    /// <summary>
    /// The character touched last, who gets the piece on confirming.
    /// </summary>
    UserCharacter? viewed;
    Action<UserCharacter>? onDecide;

    public bool IsOpen { get; private set; }

    /// <param name="panel">Takes no input while the window moves.</param>
    /// <param name="decide">Gets the character who is to have the piece.</param>
    public void Open(PanelBase panel, IReadOnlyList<UserCharacter> users, UserEquipment newPiece, bool isWeaponPiece, Action<UserCharacter> decide)
    {
        (owner, characters, piece, isWeapon, onDecide) = (panel, users, newPiece, isWeaponPiece, decide);
        (IsOpen, Object.Active, EquipContentRoot.Active) = (true, true, false);
        // Each button keeps its own character in the closure, so a touch needs no index into the
        // list.
        CharacterGrid.SetupGrid(users, EquipCharacterContent, (character, button, _) =>
        {
            button.SetUp(character);
            button.OnClickFunc = () => Touch(character);
        });
        EquipNonCharacterText.Active = users.Count == 0;
        // A piece that the tables don't know counts as limit 0.
        GenderLimitIcon.Setup(MasterDataManager.I.GetMasterDataEquipment(newPiece.EquipmentId)?.GenderLimit ?? 0);
        // Shows number and arrows right away, without waiting for a page to be turned.
        ShowPage(CharacterGrid);
        // A closing slide ends in CloseImmediate, which would hide the window that has just been
        // opened.
        Tween.Kill(Window);     // it may just be closing
        Window.AnchoredPosition = new Vector2(0, HiddenY);
        Window.AnchorTo(Axis.Y, 0, SlideTime).Ease(Ease.OutQuad);
        OtherRoot.AnchorTo(Axis.Y, HiddenY, SlideTime).Ease(Ease.InQuad);
    }

    public void Close()
    {
        // With a comparison open, the first call closes only that and returns to the grid; the
        // next one closes the window.
        if (EquipContentRoot.Active)
            EquipContentRoot.Active = false;
        else if (IsOpen)
        {
            // Cleared before the slide, so a second call meanwhile doesn't start it again.
            IsOpen = false;
            OtherRoot.AnchorTo(Axis.Y, 0, SlideTime).Ease(Ease.OutQuad);
            // The object stays active until it is out of view, or the slide couldn't be seen.
            Window.AnchorTo(Axis.Y, HiddenY, SlideTime).Ease(Ease.InQuad).OnComplete(CloseImmediate);
        }
    }

    public void CloseImmediate() => IsOpen = Object.Active = false;

    /// <summary>The character whose piece is compared gets the new one.</summary>
    public void OnTouchEditCharacter()
    {
        if (viewed is { } character)
            onDecide!(character);
    }

    public void OnClickPrevPage() => CharacterGrid.PrevPage();

    public void OnClickNextPage() => CharacterGrid.NextPage();

    protected override void OnCreated()
    {
        base.OnCreated();
        CharacterGrid.OnChangePage += ShowPage;
    }

    void Touch(UserCharacter character)
    {
        viewed = character;
        // Fashion isn't compared, so the touch is already the decision.
        if (piece.IsFashion)
        {
            OnTouchEditCharacter();
            return;
        }

        // A weapon is settled by the flag from Open; otherwise the kind of the new piece tells
        // head from body. The result is null when nothing is worn there.
        var worn = isWeapon ? character.Weapon : ItemIds.Kind(piece.EquipmentId) == ItemSubCategory.Head ? character.Head : character.Body;
        EquipContentRoot.Active = true;
        Show(CurrentEquipContent, worn);
        Show(NextEquipContent, piece);

        void Show(EquipContent content, UserEquipment? shown)
        {
            // Finds who wears the shown piece among the characters offered. An empty place, or a
            // wearer who isn't in the list, gives 0.
            var wearer = characters.FirstOrDefault(one => one.Id == shown?.EquipedCharaId)?.BaseCharaId ?? 0;
            // Both sides get the worn piece as well, as the one to compare with.
            content.Setup(owner, isWeapon, character.Id, wearer, shown, worn);
            content.HideFavoriteButton();
        }
    }

    void ShowPage(UIScrollPagingGrid grid)
    {
        // The index starts at 0, so the first of three pages reads 1/3. A single page needs no
        // number.
        PageNum.Text = grid.PageCount > 1 ? $"{grid.CurrentPageIndex + 1}/{grid.PageCount}" : "";
        (PagePrev.Active, PageNext.Active) = (grid.HasPrevPage, grid.HasNextPage);
    }
}
