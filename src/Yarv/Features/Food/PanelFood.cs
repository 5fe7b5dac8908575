/*
 * Fills a sheet with one icon for each food the player has and previews on the bars what the
 * chosen one would restore. Opening starts BuildButtons, which loads the shared icon template,
 * sorts the foods and adds the icons over several frames. Taps reach SelectFood, which keeps the
 * icon and its food row in selected and selectedFood; ShowSelected then redraws bars and texts
 * from these two. Closing first cancels drags, and the icons go only when the closing tween is
 * over.
 */
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the player has to eat, for himself or somebody near, and what it would do for him.</summary>
public sealed partial class PanelFood : DrawerPanel
{
    const int Columns = 6;

    /// <summary>From this lesson on the player may eat.</summary>
    const int FoodLesson = 40;

    [Stored] public Gauge HpGauge;
    [Stored] public Gauge SpGauge;

    /// <summary>Behind the bars; they show what the chosen food restores.</summary>
    [Stored] public Image ProspectHpGauge;

    [Stored] public Image ProspectSpGauge;
    [Stored] public HungryGauge HungryGauge;
    [Stored] public EnchantIconRoot EnchantIconRoot;

    /// <summary>The food stands here in a grid.</summary>
    [Stored] public RectTransform ContentsRoot;

    /// <summary>Of the sheet while one row of the grid is enough, and with more.</summary>
    [Stored] public float LowHeight;

    [Stored] public float HighHeight;
    [Stored] public PanelFoodItemIcon ItemIconTemplate;

    /// <summary>Follows the finger with the food that is dragged. Lies on the panel's own rectangle.</summary>
    [Stored] public RectTransform DragIconRoot;

    /// <summary>Shown while there is nothing to eat.</summary>
    [Stored] public SceneObject NoneText;

    /// <summary>Shown while no food is chosen.</summary>
    [Stored] public SceneObject HintText;

    /// <summary>What the chosen food is and does.</summary>
    [Stored] public SceneObject DetailRoot;

    [Stored] public Label FoodName;
    [Stored] public Label HpHeal;
    [Stored] public Label HungerPoint;
    [Stored] public EnchantIconRoot BuffUis;

    readonly AssetHolder<SceneObject> itemButtonTemplateAsset = new();
    readonly List<PanelFoodItemIcon> itemButtons = new(48);
    readonly List<UserFood> sortedUserFoods = new(100);
    readonly List<int> iconIds = new(3);
    readonly FoodComparer comparer = new();
    PanelFoodItemIcon? selected;
    MasterFood? selectedFood;
    Routine? building;

    /// <summary>The copy that is dragged.</summary>
    public IconButton DragIcon { get; private set; } = null!;

    /// <summary>
    /// Icons ask this before a drag begins, and CancelDrags ends running drags once it is false.
    /// </summary>
    public bool TakesInput => IsOpened && !InputLocker.IsLocked;

    protected override float ClosedY => -395;

    /// <summary>
    /// 100 without an EnchantController. Never below 1, because ShowSelected divides by it.
    /// </summary>
    public static int GetMaxHunger(Character chara) => System.Math.Max(chara.EnchantController?.GetMaxHunger() ?? 100, 1);

    /// <summary>The character that is played gets hungry from now on.</summary>
    public void OnStartHungryGauge(Character chara)
    {
        HungryGauge.Follow(chara);
        SelectFood(null);
    }

    /// <summary>
    /// Without a chosen food the heal is 0, which empties the preview bar. The heal is worked out
    /// from the max passed in, so a changed maximum changes the preview too.
    /// </summary>
    public void OnUpdateHp(int current, int max) =>
        SetGauge(HpGauge, ProspectHpGauge, current, max, selectedFood?.CalcRecoverHpVal(max) ?? 0);

    public void OnUpdateSp(int current, int max) =>
        SetGauge(SpGauge, ProspectSpGauge, current, max, selectedFood?.CalcRecoverSpVal(max) ?? 0);

    public void UpdateEnchantIcons()
    {
        // The list is shared with ShowSelected, so each use must empty it first. Without a
        // character, no icons are left.
        iconIds.Clear();
        if (LocalPlayer.MainChara() is { } character)
            character.EnchantController?.GetEnchantIconIds(iconIds);
        EnchantIconRoot.UpdateIcons(iconIds);
    }

    public override bool CheckBackKeyReact() => TakesInput;

    /// <summary>An event that has opened the panel also closes it.</summary>
    public override void OnPressBackKey()
    {
        if (!EventManager.I.IsPlayingVistrelEvent)
            OnClickCloseButton();
    }

    /// <summary>The first tap shows what the food does, the second one eats it.</summary>
    internal void SelectFood(PanelFoodItemIcon? icon)
    {
        // The null check matters: SelectFood(null) while nothing is chosen would otherwise count
        // as a second tap and try to eat nothing.
        if (icon != null && icon == selected)
        {
            Eat(icon);
            return;
        }

        if (selected != null)
            selected.ChosenFrame.Active = false;
        selected = icon;
        if (icon != null)
            icon.ChosenFrame.Active = true;
        selectedFood = icon == null ? null : MasterDataManager.I.GetMasterFood(icon.UserFood.FoodId);
        ShowSelected();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemIconTemplate.Object.Active = DragIconRoot.Object.Active = false;
        // Input can be locked while a finger is still dragging. When it is unlocked again,
        // CancelDrags finds TakesInput true on an open panel and does nothing.
        InputLocker.OnStateChanged += CancelDrags;
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        NoneText.Active = false;
        // Counts the entries before AddItemButton passes any over: 6 give the low sheet, 7 the
        // high one.
        var isLow = GlobalDataManager.I.ItemManager.UserFoods.Count <= Columns;
        PanelRoot.SizeDelta = PanelRoot.SizeDelta with { Y = isLow ? LowHeight : HighHeight };
        UpdateEnchantIcons();
        if (LocalPlayer.MainChara() is { } character)
            OnStartHungryGauge(character);
        // Two builds at once would fill the same lists. The routine runs on UIManager, not on the
        // panel, so BuildButtons itself checks whether the panel still exists.
        building?.Stop();
        building = UIManager.I.Run(BuildButtons());
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        CancelDrags();
        CloseTargetBalloon();
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        // Not earlier, so that the icons stay on the sheet while it moves away.
        DestroyButtons();
    }

    protected override void OnDestroyed()
    {
        itemButtonTemplateAsset.Release();
        ReleaseBalloon();
        base.OnDestroyed();
    }

    static void SetGauge(Gauge gauge, Image prospectGauge, int current, int max, int prospectHeal)
    {
        gauge.SetValue(current, max);
        // With 30 of 100 and a heal of 20 the bar behind is filled to 0.5. The cast comes before
        // the division, as whole numbers would give 0 there.
        prospectGauge.FillAmount = prospectHeal > 0 ? (float)(current + prospectHeal) / max : 0;
    }

    void ShowSelected()
    {
        // The hint needs something to choose from, so it stays hidden until icons have been built.
        HintText.Active = selectedFood is null && itemButtons.Count > 0;
        DetailRoot.Active = selectedFood is not null;
        if (LocalPlayer.MainChara() is not Human character)
            return;
        OnUpdateHp(character.Hp, character.MaxHp);
        OnUpdateSp(character.Sp, character.MaxSp);
        // A food of 30 points with a maximum of 120 gives 0.25; no food gives 0 and so takes back
        // the last preview.
        HungryGauge.SetFood((float)(selectedFood?.HungryPoint ?? 0) / GetMaxHunger(character));
        // Only the texts are skipped without a food; the bars above must be redrawn even then, or
        // the old preview would stay.
        if (selectedFood is not { } food)
            return;
        FoodName.Text = food.Name;
        HpHeal.Text = (food.IsRecoveryAll ? "みんな " : "") + Describe(character.HpOf(food), character.SpOf(food));
        HungerPoint.Text = $"まんぷく+{food.HungryPoint}";
        iconIds.Clear();
        foreach (var effect in food.FoodEffects)
            if (MasterDataManager.I.MasterDataEnchant.Get(effect.EnchantId) is { } enchant)
                iconIds.Add(enchant.IconId);
        BuffUis.UpdateIcons(iconIds);
    }

    /// <summary>
    /// 20 and 5 give "HP+20 SP+5", 20 and 0 give "HP+20", and two zeros give an empty text.
    /// </summary>
    static string Describe(int hp, int sp) => $"{(hp > 0 ? $"HP+{hp}" : "")}{(hp > 0 && sp > 0 ? " " : "")}{(sp > 0 ? $"SP+{sp}" : "")}";

    /// <summary>A row in each frame, newest first.</summary>
    IEnumerator BuildButtons()
    {
        yield return LoadTemplates();
        if (this == null || !itemButtonTemplateAsset.HasAsset)
            yield break;
        // Icons of an earlier opening may still be there, for instance if the panel was reopened
        // before its closing tween ended.
        DestroyButtons();
        sortedUserFoods.Clear();
        // Without a user model the comparison is false, so the list stays empty as it does before
        // the lesson.
        if (UserManager.I.MyUserModel?.TutorialStatus >= FoodLesson)
            sortedUserFoods.AddRange(GlobalDataManager.I.ItemManager.UserFoods);
        sortedUserFoods.Sort(comparer);
        for (var i = 0; i < sortedUserFoods.Count; i++)
        {
            // Also waits before the first row: 13 foods pause at 0, 6 and 12.
            if (i % Columns == 0)
                yield return null;
            // The panel may have been destroyed or begun to close during the pause. Icons made so
            // far are left to DestroyButtons.
            if (this == null || OpenCloseState is not (OpenCloseState.Opening or OpenCloseState.CompleteOpend))
                yield break;
            // The loop checked its condition before the pause, so the index is checked again in
            // case the list has become shorter meanwhile.
            if (i < sortedUserFoods.Count)
                AddItemButton(sortedUserFoods[i]);
        }

        ShowNone();
        // Now that itemButtons is filled, the hint can appear.
        ShowSelected();
    }

    IEnumerator LoadTemplates()
    {
        LoadBalloon();
        // A build stopped by OnStartOpen may have left its load running; this waits for it instead
        // of starting a second one.
        while (itemButtonTemplateAsset.IsLoading)
            yield return null;
        if (!itemButtonTemplateAsset.HasAsset)
            yield return itemButtonTemplateAsset.LoadUITemplate("IconButton/IconButton");
        // Made once and kept for later openings, unlike the icons in the grid.
        if (this != null && itemButtonTemplateAsset.Asset != null && DragIcon == null)
            DragIcon = Instantiate(itemButtonTemplateAsset.Asset, DragIconRoot).Get<IconButton>()!;
    }

    void AddItemButton(UserFood food)
    {
        // Foods without a master row are left out, so SelectFood finds a row for the icons it
        // gets.
        if (food.Amount < 1 || MasterDataManager.I.GetMasterFood(food.FoodId) is null)
            return;
        var icon = Instantiate(ItemIconTemplate, ContentsRoot);
        icon.Object.Active = true;
        icon.SetUpFoodIcon(this, itemButtonTemplateAsset.Asset!, food);
        itemButtons.Add(icon);
    }

    void DestroyButtons()
    {
        // The choice points at an icon that is about to go; kept, the next SelectFood would touch
        // a destroyed frame.
        selected = null;
        selectedFood = null;
        foreach (var icon in itemButtons)
            Destroy(icon.Object);
        itemButtons.Clear();
    }

    /// <summary>A lesson about food doesn't wait for somebody who has none.</summary>
    void ShowNone()
    {
        NoneText.Active = itemButtons.Count == 0;
        if (NoneText.Active)
            TellLesson();
    }

    void CancelDrags()
    {
        if (TakesInput)
            return;
        foreach (var icon in itemButtons)
            icon.CancelDrag();
    }
}
