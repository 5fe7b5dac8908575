/*
 * Draws the screen from the draft and wires the entries of the equipment grid. Enter sets the
 * screen up for one kind of equipment, ChangeButtonList fills the grid for a tab, and ShowDraft
 * refreshes what depends on the draft. SetUp gives each button its callbacks, which SetStatusTryOn
 * and Drop call later. Draft, Model and the states have to exist first, so Prepare comes to
 * ShowCharacter and Enter last.
 */
using System;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the screen shows, and the list of what the character could wear.
public sealed partial class PanelEditCharacter
{
    // In front of the school's own screens, and behind the windows that open over all of them.
    public const int BackOrder = PanelSceneBase.CharacterSortingOrder + 2;
    /// <summary>
    /// If the school's order is n, the back lies at n + 2, the character at n + 3 and the front at
    /// n + 8. That leaves four orders free between the character and the front.
    /// </summary>
    public const int CharacterOrder = BackOrder + 1;
    public const int FrontOrder = CharacterOrder + 5;

    static readonly Vector2 BonusPlace = new(10, 100);

    [Stored] public BlurredStage Backdrop;

    /// <summary>Where the character stands.</summary>
    [Stored] public RectTransform CharacterRoot;

    /// <summary>Behind the character while he changes what is seen.</summary>
    [Stored] public FittingCurtain Curtain;

    /// <summary>What he stands on.</summary>
    [Stored] public SceneObject BattleDisc;

    [Stored] public SceneObject FashionDisc;

    [Stored] public Label CharacterName;
    [Stored] public Label JobName;
    [Stored] public Image[] WeaponIcons = [];
    [Stored] public CharacterWeaponTypeIconCollection WeaponIconSprites;

    /// <summary>Holds what gives way to the comparison.</summary>
    [Stored] public SceneObject MainRoot;

    [Stored] public EditHeader Header;

    /// <summary>What the button for the other kind of equipment leads to.</summary>
    [Stored] public SceneObject FashionButton;

    [Stored] public SceneObject BattleButton;

    /// <summary>For characters with several jobs.</summary>
    [Stored] public SceneObject ChangeJobButton;

    /// <summary>In the order of <see cref="TabType"/>.</summary>
    [Stored] public ItemSortToggleButton[] Tabs = [];

    [Stored] public UIScrollPagingGrid EquipmentScrollGridView;
    [Stored] public Label PageIndexText;

    /// <summary>Its text tells the order.</summary>
    [Stored] public YarvButton SortButton;

    [Stored] public RectTransform DragObjectRoot;
    [Stored] public RectTransform BonusPlateListRoot;
    [Stored] public EquipComparison Comparison;

    /// <summary>
    /// Filled by ShowDraft and released when the panel is destroyed.
    /// </summary>
    readonly BonusPlateList bonusPlateList = new();

    /// <summary>A lesson stays with the weapons: the button that leads back to them is dark meanwhile.</summary>
    public void OnClickTab(ItemSortToggleButton tab)
    {
        if (!EventManager.I.IsPlayingVistrelEvent)
            ChangeButtonList((TabType)tab.Value);
    }

    /// <summary>In a lesson the list keeps the weapon that the finger pulls.</summary>
    public void OnClickSort()
    {
        if (!EventManager.I.IsPlayingVistrelEvent)
            ShowPanel<PanelItemSort>(dialog =>
            {
                // Reads the tab when the setting changes, not when the dialog opens, and builds
                // the list anew because sorting happens only there.
                dialog.OnChangeSortSetting = () => ChangeButtonList(ListViewType);
                State.OpenSort(dialog, ListViewType);
            });
    }

    public void OnClickPrevPage() => EquipmentScrollGridView.PrevPage();

    public void OnClickNextPage() => EquipmentScrollGridView.NextPage();

    /// <summary>Shows what would change with what is held over the character.</summary>
    public void SetStatusTryOn(CharacterEditButtonBase button)
    {
        // A button remembers the state it was set up in. One still held after a switch would try
        // its piece on in the wrong layer, so it is passed over.
        if (button.CreatedState == EditState)
            Header.Show(button.TryOn!(), Draft.Abilities, Draft.Edited);
    }

    /// <summary>
    /// Goes back to the plain draft, with nothing to compare it to.
    /// </summary>
    public void SetStatusTryOff() => Header.Show(Draft.Edited, Draft.Abilities);

    public void Drop(CharacterEditButtonBase button)
    {
        // A drop counts only while input is free, the drag has survived and the button belongs to
        // the present state. Otherwise it is ignored without a message.
        if (!InputLocker.IsLocked && button.IsDragSurvival && button.CreatedState == EditState)
            button.OnDropFunc!();
    }

    /// <summary>
    /// Hides the main part and the character while two pieces stand side by side. The closing
    /// callback brings both back however the comparison ends, and since the comparison closes
    /// before it runs onDecide, the screen is whole again by then. The grid is refreshed because
    /// favourites may have changed meanwhile.
    /// </summary>
    internal void Compare(TabType tab, UserEquipment? worn, UserEquipment next, Action onDecide)
    {
        MainRoot.Active = false;
        Model.SetVisible(false);
        Comparison.Open(this, Draft, tab == TabType.Weapon, worn, next, onDecide, () =>
        {
            MainRoot.Active = true;
            Model.SetVisible(true);
            EquipmentScrollGridView.RefreshVisibleItems();
        });
        // Comes after Open, which sets up both contents.
        if (craftedId != 0)
            Comparison.HideFavoriteButtons();
    }

    /// <summary>Shows what has changed.</summary>
    internal void ShowDraft()
    {
        Header.Show(Draft.Edited, Draft.Abilities);
        EquipmentScrollGridView.RefreshVisibleItems();
        // An empty place counts as id 0, so the plates get three ids in the order weapon, body,
        // head: with only a weapon worn, its id, 0 and 0.
        var worn = new[] { Draft.Edited.Weapon, Draft.Edited.Body, Draft.Edited.Head };
        bonusPlateList.Setup([.. worn.Select(static piece => piece?.EquipmentId ?? 0)], BonusPlateListRoot, BonusPlace, isBottomUp: true);
    }

    /// <summary>
    /// Runs when the screen is built and again from Take, since a new job changes the job name and
    /// the weapon icons. Missing master data or a missing job leaves the text empty.
    /// </summary>
    void ShowCharacter()
    {
        var character = Draft.Edited;
        CharacterName.Text = MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId)?.RubyName ?? "";
        JobName.Text = character.TryGetPlayerCharacterJob(out var job) ? job.Name : "";
        WeaponIconSprites.SetEquippableWeaponIconsActive(WeaponIcons, character);
    }

    void Enter(EditState state, TabType tab)
    {
        // Has to come first: State looks itself up by this value, and LockFilters and
        // ChangeButtonList below work on State.
        EditState = state;
        var isBattle = state == EditState.Battle;
        // In the tutorial neither button shows, unless the player came with a piece he has just
        // made.
        var isFree = !EventManager.I.IsTutorial || craftedId != 0;
        (FashionButton.Active, BattleButton.Active) = (isFree && isBattle, isFree && !isBattle);
        // The pattern asks for two jobs or more, and the job panel's assets must be there, or the
        // button would lead nowhere.
        ChangeJobButton.Active = isBattle && Draft.Edited.Jobs is [_, _, ..] && AssetManager.Has(AssetPath.UI.GetTemplateAssetBundleName(TemplateAttribute.PathOf<PanelChangeJob>()));
        (BattleDisc.Active, FashionDisc.Active) = (isBattle, !isBattle);
        BonusPlateListRoot.Object.Active = isBattle;
        Tabs[(int)TabType.SuperSkill].Object.Active = isBattle;
        if (isBattle)
            Curtain.Close();
        else
            Curtain.Open();
        Header.SetState(state);
        // Before the list is built, so that it is sorted with filters that fit this character.
        State.LockFilters();
        ChangeButtonList(tab);
        ShowDraft();
    }

    /// <summary>
    /// Also called with the tab already shown, to build its list again after sorting, a job change
    /// or a resume.
    /// </summary>
    void ChangeButtonList(TabType tab)
    {
        ListViewType = tab;
        foreach (var one in Tabs)
            one.SetEnabled(one.Value == (int)tab);
        SortButton.Object.Active = tab != TabType.SuperSkill;
        if (tab == TabType.SuperSkill)
            ShowSuperSkills();
        else
            ShowPieces(tab);
    }

    void ShowPieces(TabType tab)
    {
        SortButton.ButtonText!.Text = State.GetSortLabel(tab);
        // Head and body share the armour template. Prepare has made sure that all templates are
        // loaded before anything is listed.
        var template = (tab == TabType.Weapon ? weaponButton : armorButton).Asset!.Get<CharacterEditEquipButton>()!;
        EquipmentScrollGridView.SetupGrid(State.GetPieces(tab), template, (piece, button, index) =>
        {
            button.Object.Name = $"WeaponGridItem{index}";      // stories point at it
            Show(button.EquipIcon, piece);
            // The removal entry is no real piece, so trying it on passes null, which shows the
            // character without anything in that place.
            SetUp(
                button, () => State.Choose(tab, piece, isDropped: false), () => State.Choose(tab, piece, isDropped: true),
                () => Draft.TryOn(PanelEditCharacterStateBase.PositionOf(tab), State.IsAvatar, piece.Id == RemoveEquipID ? null : piece));
        });
    }

    /// <summary>
    /// Only real, visible pieces are looked up for a wearer; the two special kinds are drawn
    /// without one.
    /// </summary>
    void Show(EquipIconBase icon, UserEquipment piece)
    {
        if (piece.Id == RemoveEquipID)
            icon.InitForNone(piece);
        else if (CharacterDraft.IsInvisible(piece))
            icon.InitForHidden(piece);
        else
            icon.Init(piece, Draft.Edited.Id, Draft.GetWearerBaseCharaId(piece));
    }

    void SetUp(CharacterEditButtonBase button, Action choose, Action drop, Func<UserCharacter> tryOn)
    {
        button.SetScroll(EquipmentScrollGridView.ScrollRect, DragObjectRoot);
        (button.CreatedState, button.OnClickFunc, button.OnDropFunc, button.TryOn) = (EditState, choose, drop, tryOn);
        // Dragging puts a comparison away; with none open, Close does nothing.
        button.OnDragFunc = Comparison.Close;
    }

    /// <summary>
    /// Hooked to the grid's page change in OnCreated.
    /// </summary>
    void ShowPage(UIScrollPagingGrid grid) => PageIndexText.Text = grid.PageText;
}
