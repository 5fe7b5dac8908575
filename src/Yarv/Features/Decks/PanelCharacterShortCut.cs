using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A small window for one of a deck's characters. From there the player leaves the deck for all about him, or for what he wears.</summary>
[Template("Character/PanelCharacterShortCut")]
public sealed class PanelCharacterShortCut : PanelBase
{
    const double MoveTime = 0.2;

    [Stored] public RectTransform DialogRoot;
    [Stored] public Label CharacterName;
    [Stored] public Label WeaponName;
    [Stored] public CharacterIcon CharacterIcon;

    /// <summary>Runs when the character stands there to be dressed.</summary>
    public Action? CharacterEditStartFunc;

    /// <summary>Gets the characters that have changed when the player is back from wherever he went.</summary>
    public Action<IReadOnlyCollection<UserCharacter>>? CharacterEditEndFunc;

    PanelDeck panelDeck = null!;
    UserCharacter userModel = null!;

    /// <summary>The deck takes no input meanwhile.</summary>
    public static PanelVisit<PanelCharacterShortCut> Show(PanelDeck deck, UserCharacter character) =>
        deck.ShowPanel<PanelCharacterShortCut>(panel => panel.Init(deck, character));

    public void Equip() => Leave(isToEquip: true);

    public void Status() => Leave(isToEquip: false);

    public void OnClickClose() => Close();

    public override bool CheckBackKeyReact() => false;

    protected override Tween CreateOpenTween() => DialogRoot.ScaleTo(Vector3.One, MoveTime).From(new Vector3(1, 0, 1));

    protected override Tween CreateCloseTween() => DialogRoot.ScaleTo(new Vector3(1, 0, 1), MoveTime);

    void Init(PanelDeck deck, UserCharacter character)
    {
        (panelDeck, userModel) = (deck, character);
        CharacterName.Text = MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId)?.Name ?? "";
        var weapon = character.Weapon?.EquipmentId ?? CharacterDataSet.GetDefaultEquipmentId(character, EquipPositionType.Weapon);
        WeaponName.Text = MasterDataManager.I.GetMasterDataEquipment(weapon)?.Name ?? "なし";
        CharacterIcon.SetUp(character);
    }

    void Leave(bool isToEquip)
    {
        if (IsClosing)
            return;
        Close();
        UIManager.I.Run(Visit(isToEquip));
    }

    IEnumerator Visit(bool isToEquip)
    {
        var place = panelDeck.FindIndexInDeckCharacters(userModel.Id);
        yield return panelDeck.Leave();
        if (panelDeck.IsOpened)
            yield break;
        if (!isToEquip)
            yield return PanelCharacterStatus.Show(userModel, place, () => isToEquip = true).Attend();
        if (!isToEquip)
        {
            CharacterEditEndFunc?.Invoke([]);
            yield break;
        }

        var dressing = PanelEditCharacter.Show(userModel, changed => CharacterEditEndFunc?.Invoke(changed));
        yield return dressing.AttendOpening();
        if (dressing.Waiting)
            CharacterEditStartFunc?.Invoke();
    }
}
