/*
 * Fills one row of the equipment picker and handles taps on it. Setup must come first, as it
 * stores the panel, the piece and its wearer that the taps work with. A tap on an unpicked row
 * passes up to two questions, each skipped if it isn't needed, before Select reports the piece to
 * the panel. The panel's answer, not the row, decides whether the marks show.
 */
using System;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A piece of equipment that may be used up. Favourites and what somebody wears are picked only after a question.</summary>
public sealed class EquipmentSelectContent : Component
{
    [Stored] public Label ContentName;
    [Stored] public ItemIconImage Thumbnail;
    [Stored] public SceneObject FavIcon;

    /// <summary>Who wears the piece.</summary>
    [Stored] public RawImage EquipCharaIcon;

    /// <summary>Type of a weapon, or who may wear a piece.</summary>
    [Stored] public Image TypeIcon;
    [Stored] public Sprite[] WeaponTypeSprites = [];
    [Stored] public Sprite[] GenderTypeSprites = [];

    /// <summary>Its parent is the badge around it.</summary>
    [Stored] public Label LevelupText;
    [Stored] public ItemDetailEquipmentParameters EquipParams;
    [Stored] public RarityStar RarityStar;

    /// <summary>Both are there while the piece is picked.</summary>
    [Stored] public SceneObject SelectedPaper;
    [Stored] public SceneObject SelectedMark;

    /// <summary>
    /// Holds the wearer's picture; cleared at each Setup and released with the row.
    /// </summary>
    readonly AssetHolder<Texture> face = new();
    PanelEquipmentSelect? owner;
    UserEquipment? piece;
    UserCharacter? wearer;

    /// <param name="character">Who wears the piece, if somebody does.</param>
    public void Setup(PanelEquipmentSelect panel, UserEquipment model, MasterEquipment master, UserCharacter? character)
    {
        (owner, piece, wearer) = (panel, model, character);
        ContentName.Text = master.Name;
        Thumbnail.SetThumbnailImage(ItemIds.Amount(master.Id), null);
        // Weapon types count from 1 and the sprites from 0, so type 3 takes sprite 2. Type 0 is no
        // weapon and shows who may wear the piece, whose values count from 0.
        TypeIcon.Sprite = master.WeaponType > 0 ? WeaponTypeSprites[master.WeaponType - 1] : GenderTypeSprites[master.GenderLimit];
        EquipParams.Setup(master, model);
        RarityStar.SetRarity(master.Rarity);
        FavIcon.Active = model.IsLock > 0;
        var grown = EnchantUtils.GetTotalEnchantSlotLevel(model);
        LevelupText.Text = $"+{grown}";
        LevelupText.Transform.Parent!.Object.Active = grown > 0;
        SetSelected(false);

        // Comes before the check, so that a row set up again for a piece nobody wears doesn't keep
        // the former face.
        face.Clear(EquipCharaIcon);
        if (character is not null && MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId) is { } person)
            face.LoadIcon(AssetPath.Character.EquipIcon.Of(person.TemplateId, person.Id), EquipCharaIcon);
    }

    public void OnTouchAction()
    {
        // Giving a piece back needs no question. For picking, the lock is asked about first, and
        // the question about the wearer follows only after a yes or if there is no lock.
        if (SelectedMark.Active)
            Select();
        else
            Ask(piece!.IsLock > 0, "この装備はロックがかかっています\n解除して使用しますか？", () => Ask(wearer is not null, $"{WearerName()}が装備しています\n装備を外して使用しますか？", Select));
    }

    protected override void OnDestroyed()
    {
        face.Release();
        base.OnDestroyed();
    }

    /// <summary>
    /// The question's text is put together even when nobody wears the piece and it won't be shown,
    /// so a missing wearer or name has to give an empty text here.
    /// </summary>
    string WearerName() => MessageManager.SetColorTag(MasterDataManager.I.MasterDataBaseCharas.Get(wearer?.BaseCharaId ?? 0)?.Name ?? "", "blue");

    void Ask(bool isNeeded, string question, Action onYes)
    {
        if (!isNeeded)
        {
            onYes();
            return;
        }

        // Blocks the whole panel, not just this row, until the dialog has closed, whatever the
        // answer was.
        var input = owner!.InputLocker.Hold(this);
        UIManager.I.OpenDialog(question, DialogType.YesCancel, onYes, onCompleteClose: _ => input.Dispose());
    }

    /// <summary>
    /// OnTouchContent tells whether the piece is picked now, so a pick that the panel doesn't take
    /// leaves the row unmarked.
    /// </summary>
    void Select() => SetSelected(owner!.OnTouchContent(piece!.Id));

    void SetSelected(bool isSelected) => SelectedPaper.Active = SelectedMark.Active = isSelected;
}
