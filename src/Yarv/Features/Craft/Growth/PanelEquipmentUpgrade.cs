/*
 * Setup turns the equipment into growth frames, gives each a line of nodes and shows the present
 * values. A tapped node runs Preview, which remembers the choice, shows the values to come and
 * opens the list of materials; closing that list drops the choice and shows the present values
 * again. Grow checks the stock, has the player pick pieces to use up, sends the request and passes
 * the answer to Show, which replaces the piece and the player's data. Each of these routines holds
 * the input lock while it runs, so a second tap can't start another in between.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Shows how a piece of equipment grows. A tap on a level tells what that would bring and take; a piece of the player's can grow up to
/// there at once.
/// </summary>
[Template("EquipmentUpgrade/PanelEquipmentUpgrade")]
public sealed class PanelEquipmentUpgrade : PanelBase
{
    const double MoveTime = 0.2;
    const float MaskAlpha = 0.6f;
    const float ClosedSize = 0.01f;
    const float NodeDistance = 130;

    /// <summary>Room above and below the levels.</summary>
    const float TreeMargin = 320;

    static readonly Color Fashionable = Color.Hex("12FF00");

    [Stored] public Image BgImage;
    [Stored] public RectTransform RootTransform;
    [Stored] public Label ItemName;
    [Stored] public RarityStar RarityStar;
    [Stored] public ItemIconImage ItemThumbnail;
    [Stored] public Label FashionText;
    [Stored] public UpgradeEquipInfo UpgradeNumInfo;

    /// <summary>Attack or defence.</summary>
    [Stored] public UpgradeEquipInfo BaseParamUpgradeInfo;
    [Stored] public UpgradeEquipInfo ElementUpgradeInfo;
    [Stored] public ItemDetailEquipmentSkills EquipmentSkills;

    /// <summary>One after the other for two frames, the last for a single one.</summary>
    [Stored] public UpgradeNodeRoot[] UpgradeNodeRoots = [];
    [Stored] public ScrollView ScrollRect;
    [Stored] public UpgradeMaterialInfo MaterialInfo;

    ISoundSource? completeSe;
    MasterEquipment master = null!;
    UserEquipment? userEquipment;
    List<GrowthFrame> frames = [];
    (GrowthFrame Frame, int Level)? chosen;
    /// <summary>
    /// False whenever there is no piece of the player's, whatever the caller asked for; the list of
    /// materials is told so.
    /// </summary>
    bool isUpgradable;

    /// <summary>The piece has grown since the panel was opened.</summary>
    public bool IsUpdate { get; private set; }

    /// <summary>Of the player, who may wear what is used up.</summary>
    public List<UserCharacter> UserCharacters { get; set; } = [];

    static ItemManager Items => GlobalDataManager.I.ItemManager;

    int Grown => userEquipment is null ? 0 : EnchantUtils.GetTotalEnchantSlotLevel(userEquipment);

    bool IsWeapon => EquipmentUtil.IsWeapon(master.Type);

    /// <param name="piece">Null for a piece that isn't the player's.</param>
    /// <param name="upgradable">The player may let it grow here.</param>
    public void Setup(MasterEquipment equipment, UserEquipment? piece, bool upgradable)
    {
        (master, userEquipment, isUpgradable) = (equipment, piece, upgradable && piece is not null);
        // Has to stand before the lines are set up, as LineOf chooses by the number of frames.
        frames = GrowthFrame.Of(equipment);
        ItemName.Text = equipment.Name;
        RarityStar.SetRarity(equipment.Rarity);
        ItemThumbnail.SetThumbnailImage(ItemIds.Amount(equipment.Id), null);
        // All lines are hidden first, so those without a frame don't show.
        foreach (var line in UpgradeNodeRoots)
            line.Object.Active = false;
        foreach (var frame in frames)
            LineOf(frame).Setup(equipment, frame, frame.GetLevel(piece), OnTouchNode);
        var content = ScrollRect.Content!;
        // The longest frame sets the height: 10 levels make 10 * 130 + 320 = 1620. Without frames
        // the greatest count is 0, which leaves the margin of 320.
        content.SizeDelta = content.SizeDelta with { Y = frames.Select(static frame => frame.Steps.Count).DefaultIfEmpty().Max() * NodeDistance + TreeMargin };
        ShowPiece();
    }

    public void OnTouchClose() => Close();

    public void OnTouchCloseMaterials() => Run(CloseMaterials());

    public void OnTouchUpgrade()
    {
        // Without an open preview there is no choice, and the tap does nothing.
        if (chosen is var (frame, level))
            Run(Grow(frame, level));
    }

    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        // While a routine or request runs the key does nothing. Otherwise one press closes the
        // materials, and the next one the panel.
        if (InputLocker.IsLocked)
            return;
        if (MaterialInfo.IsOpen)
            OnTouchCloseMaterials();
        else
            OnTouchClose();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        // Sets the state from which the opening tween starts: a clear background and a tiny
        // window.
        BgImage.Colour = BgImage.Colour.Faded(0);
        RootTransform.LocalScale = new Vector3(ClosedSize);
    }

    protected override Tween CreateOpenTween() => Move(1, MaskAlpha);

    protected override Tween CreateCloseTween() => Move(ClosedSize, 0);

    protected override void OnDestroyed()
    {
        completeSe.SafeRelease();
        base.OnDestroyed();
    }

    Tween Move(float size, float alpha) => new TweenSequence().Append(RootTransform.ScaleTo(size, MoveTime)).Join(BgImage.FadeTo(alpha, MoveTime));

    /// <summary>
    /// Needs as many lines as there are frames once there is more than one.
    /// </summary>
    UpgradeNodeRoot LineOf(GrowthFrame frame) => frames.Count > 1 ? UpgradeNodeRoots[frames.IndexOf(frame)] : UpgradeNodeRoots[^1];

    /// <summary>
    /// Tells only base value from element; ask ShowsValueOf first, since a frame may raise a base
    /// value that has no line here.
    /// </summary>
    UpgradeEquipInfo InfoOf(GrowthFrame frame) => frame.RaisesStatus ? BaseParamUpgradeInfo : ElementUpgradeInfo;

    /// <summary>What the table's piece has of a frame's value.</summary>
    int OwnOf(GrowthFrame frame) => (frame.RaisesStatus, IsWeapon) switch
    {
        (true, true) => master.BaseParams?.Atk ?? 0,
        (true, false) => master.BaseParams?.Def ?? 0,
        (false, true) => master.ElementValue,
        _ => master.ResValue,
    };

    /// <summary>
    /// Also ends a preview, as it writes the present values over those to come.
    /// </summary>
    void ShowPiece()
    {
        var values = userEquipment is null ? EquipmentValues.Plain(master) : EquipmentValues.Of(master, userEquipment);
        BaseParamUpgradeInfo.Setup(IsWeapon ? "攻撃" : "防御", IsWeapon ? values.Atk : values.Def);
        // A weapon shows its own element, armour the one that GetArmorResistElement gives for it.
        var element = IsWeapon ? master.ElementType : BattleUtility.GetArmorResistElement(master.ElementType);
        var kind = IsWeapon ? "属性攻撃" : "属性カット";
        if (master.ElementType == ElementType.None)
            ElementUpgradeInfo.ClearSetup(kind);
        else
            ElementUpgradeInfo.Setup(element.ToJapanese() + kind, IsWeapon ? values.ElementAtk : values.ElementCut);
        UpgradeNumInfo.Setup("育ち", Grown);
        // Skills marked by a preview must go before the piece's own are shown.
        EquipmentSkills.ClearGrowSkillEffect();
        if (userEquipment is null)
            EquipmentSkills.Setup(master);
        else
            EquipmentSkills.Setup(userEquipment);
        ShowFashion();
    }

    void ShowFashion()
    {
        // The levels of all frames count together: with a needed level of 5, levels 3 and 2 in two
        // frames are enough.
        var isReady = master.IsFashion && Grown >= master.FashionEquipLevel;
        FashionText.Colour = isReady ? Fashionable : Color.White;
        FashionText.Text = !master.IsFashion ? MessageManager.I.Get(MessageKey.FASHION_UNAVAILABLE)
            : isReady ? MessageManager.I.Get(MessageKey.FASHION_AVAILABLE)
            : MessageManager.I.Get(MessageKey.CONDITION_USE_FASHION, master.FashionEquipLevel);
    }

    void OnTouchNode(GrowthFrame frame, int level) => Run(Preview(frame, level));

    IEnumerator Preview(GrowthFrame frame, int level)
    {
        using var input = InputLocker.Hold(this);
        // Must be over before the choice is stored, because CloseMaterials sets it to null and
        // puts the present values back.
        if (MaterialInfo.IsOpen)
            yield return CloseMaterials();
        chosen = (frame, level);
        var present = frame.GetLevel(userEquipment);
        // The total changes by this frame's gain alone: at 7 in all, going from level 2 to 5 here
        // gives 7 + 5 - 2 = 10.
        UpgradeNumInfo.SetupUpgrade(Grown + level - present);
        // Each level frees the skill one below its number: from level 1 to 3 those at group + 1
        // and group + 2 are marked. For values the sum of all levels from the first is added to
        // the table's value, not to the number on display.
        if (frame.ReleasesSkills)
            for (var skill = present; skill < level; skill++)
                EquipmentSkills.SetGrowSkillEffect(master.DefaultEquipmentSkillGroup + skill);
        else if (ShowsValueOf(frame))
            InfoOf(frame).SetupUpgrade(OwnOf(frame) + frame.GetSum(level));
        // Amounts cover the levels above the present one up to the tapped one, so a tap further up
        // asks for all the steps between.
        MaterialInfo.Setup(frame.GetMaterials(present, level), frame.GetMoney(present, level), CountFree, ShowRoutes, isUpgradable);
        yield return MaterialInfo.Open();
    }

    /// <summary>The lines above tell only of attack or defence and the element.</summary>
    bool ShowsValueOf(GrowthFrame frame) =>
        frame.RaisesStatus ? frame.Raised == (IsWeapon ? BaseParamType.Atk : BaseParamType.Def) : master.ElementType != ElementType.None;

    IEnumerator CloseMaterials()
    {
        using var input = InputLocker.Hold(this);
        // From here on OnTouchUpgrade does nothing until another node is tapped.
        chosen = null;
        ShowPiece();
        yield return MaterialInfo.Close();
    }

    void ShowRoutes(GeneralItem material) => ShowPanel<PanelNonMaterialDialog>(dialog => dialog.Setup(material));

    /// <summary>Of pieces only those count that nobody wears or likes.</summary>
    int CountFree(GeneralItem material) => material.Category == ItemCategory.Equipment
        ? Items.UserEquipments.Count(piece => piece.EquipmentId == material.Id && piece.Id != userEquipment?.Id && piece is { EquipedCharaId: 0, IsLock: 0, IsFashion: false })
        : Items.GetAmount(material.Id);

    IEnumerator Grow(GrowthFrame frame, int level)
    {
        using var input = InputLocker.Hold(this);
        // Level, materials and money are worked out again here and not taken from the preview.
        var present = frame.GetLevel(userEquipment);
        var materials = frame.GetMaterials(present, level);
        // Missing materials are told before missing money. Having just the needed amount is enough
        // for both.
        MessageKey? lack = materials.Exists(material => CountFree(material) < material.Amount) ? MessageKey.LEVELUP_MATERIAL_LACK
            : UserManager.I.Money < frame.GetMoney(present, level) ? MessageKey.LEVELUP_MONEY_LACK
            : null;
        if (lack is { } reason)
        {
            UIManager.I.OpenDialog(MessageManager.I.Get(reason), DialogType.Close);
            yield break;
        }

        List<UserGeneralItem> given = [];
        foreach (var material in materials)
        {
            var data = MaterialData.Of(material, Items)!;
            // Other materials are used by amount alone; of pieces the player has to say which ones
            // go.
            if (data is EquipMaterialData pieces)
            {
                // The piece that is to grow is left out, so it can't be used up for itself.
                yield return EquipmentChoice.Ask(
                    this, material.Id, material.Amount, [.. pieces.Pieces.Where(piece => piece.Id != userEquipment!.Id)], UserCharacters, ids => pieces.SelectedUserIds = ids);
                // Nothing picked means the player has backed out. No request has gone yet, so the
                // growth just ends and the preview stays.
                if (pieces.SelectedUserIds.Count == 0)
                    yield break;
            }

            // Must follow the question, which fills in the picked pieces.
            given.AddRange(data.GetCraftMaterialData(1));
        }

        // This clears the stored choice, but frame and level came as arguments and still hold for
        // the request.
        yield return CloseMaterials();
        var request = NetworkManager.Request(new CraftGrowTreeApi
        {
            Param = { GrowUserEquipmentId = userEquipment!.Id, GrowFrameNum = frame.Number, GrowFrameLevel = level, MaterialItems = given },
        });
        yield return request;
        // Without an answer nothing is changed: the old piece stays on show and IsUpdate as it
        // was.
        if (request.Response is { } answer)
            yield return Show(answer, frame, level);
    }

    IEnumerator Show(CraftGrowTreeApiResponse answer, GrowthFrame frame, int level)
    {
        // Read before the piece is replaced, since Grown counts the levels of whatever piece is
        // stored.
        var before = Grown;
        (IsUpdate, userEquipment, UserCharacters) = (true, answer.UserGrowResult, answer.UserCharacters);
        Items.UpdateItemsData(answer);
        UserManager.I.MyUser.UpdateUserModel(answer.User);
        // Comes after the new piece is stored, so the numbers are already the new ones while the
        // nodes still play.
        ShowPiece();
        yield return LineOf(frame).UpdateNodes(level);
        // Loaded at the first growth and kept for further ones until the panel is destroyed.
        completeSe ??= SoundManager.I.Load(SoundType.Jingle, "JIN023");
        completeSe.Play();
        // Told only at the growth that crosses the line: with a needed level of 5, going from 4 to
        // 6 opens the dialog, from 5 to 6 doesn't.
        if (master.IsFashion && before < master.FashionEquipLevel && Grown >= master.FashionEquipLevel)
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.LEVLEUP_USE_FASHION), DialogType.Yes);
    }
}
