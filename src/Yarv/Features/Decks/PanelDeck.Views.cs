/*
 * Moves the deck screen in and out and fills its list of characters. ShowList sorts allCharacters
 * into sortedCharacters and hands them to the grid, which uses SetUp to bind a button to a
 * character; a tap then opens his details or a notice. It relies on the button template, which
 * Setup loads before the decks are requested. ShowPage follows the grid's page changes.
 */
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the screen shows, and the list of all characters.
public sealed partial class PanelDeck
{
    const double MoveTime = 0.25;
    const float FromAbove = 64;
    const float FromBelow = -512;

    [Stored] public BlurredStage Backdrop;

    /// <summary>In the order of the deck.</summary>
    [Stored] public DeckCharacterView[] DeckCharacters = [];

    /// <summary>Holds the deck's number and the ways to the others.</summary>
    [Stored] public RectTransform PartyNumberRoot;

    [Stored] public Label PartyNum;

    /// <summary>Holds the list with all around it.</summary>
    [Stored] public RectTransform FooterRoot;

    [Stored] public UIScrollPagingGrid CharacterList;
    [Stored] public Label PageNum;
    [Stored] public Label CharacterNum;

    /// <summary>Its text tells the order.</summary>
    [Stored] public YarvButton SortButton;

    /// <summary>Gets the copies of those who are pulled out of the list.</summary>
    [Stored] public RectTransform ParentDragObject;

    public void OnClickSortButton() => ShowPanel<PanelCharacterSort>(dialog =>
    {
        // The callback carries nothing: ShowList reads the order from sortSetting again.
        dialog.OnChangeSortSetting = ShowList;
        dialog.OpenSort(sortSetting);
    });

    public void OnClickPrevPage() => CharacterList.PrevPage();

    public void OnClickNextPage() => CharacterList.NextPage();

    protected override void OnCreated()
    {
        base.OnCreated();
        // Unseen until the open tween, which fades from here to 1.
        MyCanvasGroup.Alpha = 0;
        CharacterList.OnChangePage += ShowPage;
    }

    protected override Tween CreateOpenTween()
    {
        // Resting heights, read first because the tween starts away from them and must end on
        // them: a list resting at 0 rises from −512.
        var (number, list) = (PartyNumberRoot.AnchoredPosition.Y, FooterRoot.AnchoredPosition.Y);
        return new TweenSequence()
            .Join(MyCanvasGroup.FadeTo(1, MoveTime))
            .Join(PartyNumberRoot.AnchorTo(Axis.Y, number, MoveTime).From(number + FromAbove).Ease(Ease.OutQuad))
            .Join(FooterRoot.AnchorTo(Axis.Y, list, MoveTime).From(list + FromBelow).Ease(Ease.OutQuad));
    }

    /// <summary>
    /// Each place lets go of its lent character as closing begins, so a change of clothes still
    /// under way finds none and stops.
    /// </summary>
    protected override void OnStartClose(bool isAllClose)
    {
        foreach (var place in DeckCharacters)
            place.CleanupCharaModel();
    }

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, MoveTime);

    protected override void OnDestroyed()
    {
        // ShowMembers sets these outside this object, so they would stay in force after the screen
        // is gone.
        AbilityUtils.SetTemporaryDeckMembers(null);
        buttonTemplate.Release();
        base.OnDestroyed();
    }

    void ShowNumber() => PartyNum.Text = deckSelectNumber.ToString();

    void ShowList()
    {
        SortButton.ButtonText!.Text = sortSetting.GetLabel();
        sortSetting.Sort([.. allCharacters.Select(static character =>
        {
            Status.GetDisplayStatus(character, out var status);
            return (character, status);
        })], sortedCharacters);
        CharacterNum.Text = $"{sortedCharacters.Count}人";
        CharacterList.SetupGrid(sortedCharacters, buttonTemplate.Asset!.Get<DeckCharacterButton>()!, (shown, button, _) => SetUp(button, shown.User));
    }

    void SetUp(DeckCharacterButton button, UserCharacter character)
    {
        button.SetScroll(CharacterList.ScrollRect, ParentDragObject);
        // Somebody who hasn't joined gets −1 without a look at the deck, which hides his mark; the
        // leader's 0 reads as 1.
        button.SetUp(character, character.IsActivate == 0 ? -1 : members.IndexOf(character.Id), () => OnClickCharacter(character));
    }

    void OnClickCharacter(UserCharacter character)
    {
        if (character.IsActivate != 0)
            OpenCharacterShortCut(character);
        else
            UIManager.I.OpenDialog(
                "まだパーティに参加できません。\n<color=#ff0000>カプセル</color>を集めて<color=#0000ff>キャラ</color>を見つけよう！", DialogType.Close);
    }

    void ShowPage(UIScrollPagingGrid grid) => PageNum.Text = grid.PageText;
}
