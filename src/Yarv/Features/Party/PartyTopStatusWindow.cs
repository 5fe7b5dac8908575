/*
 * Fills a window with one party member's name, icons, equipment, skill and bonuses, and sends the
 * player on to the equipment or status screen. SetUp stores the human and the index of his place,
 * which the later clicks rely on, so it has to come first. Both ways out run through Leave, which
 * folds the window, plays the human's exit and then waits for the screen. Return hands the saved
 * characters to the party state, which brings camera, human and window back.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells of the member whom the camera looks at, and leads to what he wears and can do.</summary>
public sealed class PartyTopStatusWindow : PanelBase
{
    const double UnfoldTime = 0.25;
    const string Nothing = "なし";

    static readonly int FrameOut = Crc32.Of("FrameOut");
    static readonly Vector2 BonusPlace = new(10, 80);

    /// <summary>Weapon, head and body, in the order of the window's lines.</summary>
    static readonly EquipPositionType[] Places = [EquipPositionType.Weapon, EquipPositionType.Head, EquipPositionType.Body];

    /// <summary>Unfolds when the window opens.</summary>
    [Stored] public RectTransform MyWindow;

    [Stored] public CharacterIcon CharacterIcon;
    [Stored] public Label CharacterName;
    [Stored] public CharacterBaseColor CharacterBase;
    [Stored] public Image RankIcon;

    /// <summary>The number of the place.</summary>
    [Stored] public Label PartyNum;

    [Stored] public SceneObject EquipRoot;
    [Stored] public SceneObject AvatarEquipRoot;

    /// <summary>Names of weapon, head and body.</summary>
    [Stored] public Label[] EquipNames = [];

    [Stored] public Label[] AvatarEquipNames = [];
    [Stored] public UpgradeBadge[] UpgradeLevels = [];
    [Stored] public Label SkillName;

    /// <summary>What the button between both lists leads to, while each is shown.</summary>
    [Stored] public SceneObject[] ChangeButtonLooks = [];

    [Stored] public Image[] WeaponIcons = [];
    [Stored] public CharacterWeaponTypeIconCollection CharacterWeaponTypeIconCollection;

    readonly AssetHolder<Sprite> rankIconHolder = new();
    readonly BonusPlateList bonusPlateList = new();
    EquipmentState nowState;
    int prevRankIconId;
    Human human = null!;
    int clickedCharaIndex;

    /// <summary>The panel that the window is a part of.</summary>
    public PanelParty PanelParty { get; set; } = null!;

    /// <summary>
    /// Read from the human at each use, so a screen gets the record that he holds at that moment.
    /// </summary>
    UserCharacter Character => human.DataSet.UserCharacter!;

    public static string GetEquipmentName(int equipmentId) => MasterDataManager.I.GetMasterDataEquipment(equipmentId)?.Name ?? Nothing;

    public void SetUp(Human member, int index)
    {
        (human, clickedCharaIndex) = (member, index);
        CharacterIcon.SetUp(Character);
        PartyNum.Text = $"{index + 1}";
        CharacterName.Text = member.DataSet.MasterBaseCharacter?.RubyName ?? "";
        CharacterBase.SetColor(Character.BaseCharaId);
        prevRankIconId = CharacterUtils.RankIcon.LoadAsync(rankIconHolder, RankIcon, Character, prevRankIconId);
        CharacterWeaponTypeIconCollection.SetEquippableWeaponIconsActive(WeaponIcons, Character);
        ShowEquipment();
        // Each member starts with the battle list, whichever list was shown for the one before.
        Show(EquipmentState.Battle);
    }

    /// <summary>The other list, of what counts or of what is seen.</summary>
    public void OnClickEquipmentChangeButton() => Show(nowState == EquipmentState.Battle ? EquipmentState.Fashion : EquipmentState.Battle);

    public void OnClickEquipButton() => LeaveFor(Equip());

    /// <summary>From there the player can go on to what the member wears.</summary>
    public void OnClickStatusButton() => LeaveFor(ShowStatus());

    public void OnClickBackButton() => PanelParty.OnClickReturnBack();

    /// <summary>
    /// Height 0 is where the opening tween starts; it brings the scale to 1 within UnfoldTime.
    /// </summary>
    protected override void OnStartOpen() => MyWindow.LocalScale = new Vector3(1, 0, 1);

    protected override Tween CreateOpenTween() => MyWindow.ScaleTo(Axis.Y, 1, UnfoldTime).Ease(Ease.OutQuad);

    protected override Tween CreateCloseTween() => MyWindow.ScaleTo(Axis.Y, 0, UnfoldTime).Ease(Ease.OutQuad);

    protected override void OnCompleteCloseTween() => Object.Active = false;

    protected override void OnDestroyed()
    {
        rankIconHolder.Release();
        bonusPlateList.Release();
        base.OnDestroyed();
    }

    void ShowEquipment()
    {
        var worn = Places.Select(place => Character.GetEquippedEquipmentId(place, false)).ToList();
        // In the order of Places, since one index serves worn, pieces and the label arrays, which
        // need an entry for each place.
        UserEquipment?[] pieces = [Character.Weapon, Character.Head, Character.Body];
        for (var i = 0; i < Places.Length; i++)
        {
            EquipNames[i].Text = GetEquipmentName(worn[i]);
            AvatarEquipNames[i].Text = GetEquipmentName(Character.GetEquippedEquipmentId(Places[i], true));
            // A place without a piece counts as level 0, which hides its badge.
            UpgradeLevels[i].SetLevel(pieces[i] is { } piece ? EnchantUtils.GetTotalEnchantSlotLevel(piece) : 0);
        }

        SkillName.Text = CharacterUtils.GetCurrentWeaponEquippedSuperSkill(Character) is { } skill
            && MasterDataManager.I.MasterAbilities.Get(skill.AbilityId) is { } ability ? ability.Name : Nothing;
        // The bonuses come from the ids of the battle list, so avatar clothes don't change them.
        bonusPlateList.Setup(worn, MyWindow, BonusPlace, isBottomUp: true);
    }

    void Show(EquipmentState state)
    {
        nowState = state;
        EquipRoot.Active = state == EquipmentState.Battle;
        AvatarEquipRoot.Active = state == EquipmentState.Fashion;
        // The state's number picks the look, so the array has to follow the numbering of
        // EquipmentState.
        for (var i = 0; i < ChangeButtonLooks.Length; i++)
            ChangeButtonLooks[i].Active = i == (int)state;
    }

    /// <summary>The member is drawn up, and another screen comes.</summary>
    void LeaveFor(IEnumerator screen)
    {
        // The iterator passed in hasn't begun to run, so a click while the window isn't open drops
        // it without effect.
        if (IsOpened)
            UIManager.I.Run(Leave(screen));
    }

    IEnumerator Equip()
    {
        yield return PanelParty.OpenEditScreen(Character, Return).Attend();
    }

    IEnumerator ShowStatus()
    {
        var isToEquip = false;
        // The callback only sets the flag; the wish is acted on after the status screen has ended.
        yield return PanelParty.OpenStatus(Character, clickedCharaIndex, () => isToEquip = true).Attend();
        if (PanelParty == null)
            yield break;
        // Without that wish nothing was saved, but Return is still needed: it leads to the human
        // being switched on again.
        if (isToEquip)
            yield return Equip();
        else
            Return([]);
    }

    IEnumerator Leave(IEnumerator screen)
    {
        // Held until the iterator ends, thus also while the other screen is open, and released on
        // the early way out too.
        using var input = PanelParty.InputLocker.Hold(this);
        Close();
        human.AnimationController?.PlayAnime(FrameOut, false);
        // Lasts as long as the closing tween, and leaves the human a quarter of a second of
        // FrameOut before he is switched off.
        yield return Wait.Seconds(UnfoldTime);
        if (human == null || PanelParty == null)
            yield break;
        human.Object.Active = false;
        yield return screen;
    }

    void Return(IReadOnlyCollection<UserCharacter> saved)
    {
        if (PanelParty != null)
            PanelParty.State.OnReturnBackEditCharacter(clickedCharaIndex, saved);
    }
}
