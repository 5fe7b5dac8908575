/*
 * Fills a dialog about one ability: its sign, name, effect, weapon, level and what its effects are
 * worth. Setup looks up the master row and hands it to the Show methods, each of which fills one
 * part of the dialog. OnStartOpen reads OnEquip to choose between the back button and the equip
 * menu, so OnEquip has to be set before the panel starts to open. The panel equips nothing itself;
 * it only runs OnEquip, and the code that set it does the work.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells all about one ability, and how to get it. A super skill can be equipped here, if the screen that opened it allows that.</summary>
[Template("Ability/PanelAbilityInformation")]
public sealed class PanelAbilityInformation : PanelBase
{
    /// <summary>
    /// Seconds for each of the two steps of opening or closing, which run one after the other, so
    /// 0.2 in all.
    /// </summary>
    const double MoveTime = 0.1;
    const float MaskAlpha = 0.5f;

    static readonly Color Grey = new(0.5f, 0.5f, 0.5f);
    /// <summary>
    /// Colours the way to get an ability as long as its conditions aren't all met.
    /// </summary>
    static readonly Color Wanting = new(0.74f, 0.23f, 0.28f);

    [Stored] public Image Background;
    [Stored] public RectTransform DialogRoot;
    [Stored] public Label TitleLabel;

    /// <summary>Behind the sign of an ability, and of a super skill.</summary>
    [Stored] public Image AbilityIconFrameNormal;

    [Stored] public Image AbilityIconFrameSpecial;
    [Stored] public LoadAsyncImage AbilityIcon;
    [Stored] public Label AbilityName;

    /// <summary>The weapon that it takes.</summary>
    [Stored] public Image WeaponTypeIcon;

    [Stored] public SceneObject LevelRoot;
    [Stored] public Label LevelText;
    [Stored] public Label ExpText;
    [Stored] public Label ExpNextText;
    [Stored] public Image LevelUpGaugeFill;

    /// <summary>It can't grow any more.</summary>
    [Stored] public SceneObject LevelMaxMark;

    [Stored] public Label AbilityEffectDesc;
    [Stored] public Label GrowthBarLabel;
    [Stored] public Label AbilityGrowthDesc;
    /// <summary>
    /// Their number is the limit of what ShowEffects can show; effects beyond it are dropped.
    /// </summary>
    [Stored] public EnchantUI[] EnchantUIs = [];

    /// <summary>The character's job can't use it.</summary>
    [Stored] public SceneObject UnavailableImage;

    [Stored] public SceneObject BackButton;
    [Stored] public SceneObject EquipMenuButtonsRoot;

    readonly AssetHolder<Sprite> weaponTypeIcon = new();

    /// <summary>Runs when the player wants to equip what he reads about, and closes the panel if that is possible. Without it there is no such button.</summary>
    public Action? OnEquip { get; set; }

    /// <param name="target">Whose ability it is; what some effects are worth depends on him.</param>
    /// <param name="jobId">0 for his current job.</param>
    public void Setup(UserCharacterAbilityForDisplay shown, IReadOnlyList<AbilityGainExpTypeCondDesc>? gainDescriptions, UserCharacter target, int jobId = 0)
    {
        // An ability that the tables don't know leaves the panel as it was.
        if (MasterDataManager.I.MasterAbilities.Get(shown.Ability.AbilityId) is not { } master)
            return;
        var (level, isSpecial, isLocked) = ((int)shown.Ability.AbilityLevel, AbilityUtils.IsSuperSkill(master), shown.LockState == AbilityLockState.Locked);
        TitleLabel.Text = isSpecial ? "奥義詳細" : "スキル詳細";
        (AbilityIconFrameSpecial.Object.Active, AbilityIconFrameNormal.Object.Active) = (isSpecial, !isSpecial);
        AbilityIcon.LoadAsync(AssetPath.Ability.IconTypeOf(master.IconId));
        // Level 0 and a lock both turn the sign grey, but only level 0 hides the name below: a
        // locked ability of level 3 is grey and still named.
        AbilityIcon.Image.Colour = AbilityIconFrameNormal.Colour = AbilityIconFrameSpecial.Colour = level == 0 || isLocked ? Grey : Color.White;
        AbilityName.Text = level == 0 ? "???" : master.Name;
        AbilityEffectDesc.Text = AbilityUtils.GetEffectDescription(master);
        // The heading splits at the same level as ShowGrowth: at 0 it announces how to get the
        // ability, above 0 how to raise it.
        GrowthBarLabel.Text = level == 0 ? "入手方法" : "成長方法";
        ShowGrowth(shown, master, gainDescriptions);
        UnavailableImage.Active = isLocked;
        ShowWeaponType(master);
        ShowLevel(master, shown.Ability);
        ShowEffects(master, level, target, jobId);
    }

    public void OnClickClose() => Close();

    public void OnClickEquipButton()
    {
        // Ignores taps while the panel isn't open, and does nothing if no action was given.
        if (IsOpened)
            OnEquip?.Invoke();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        (BackButton.Active, EquipMenuButtonsRoot.Active) = (OnEquip is null, OnEquip is not null);
        // Takes away only the opacity and keeps the colour. Together with the scale of zero this
        // is where CreateOpenTween starts from.
        Background.Colour = Background.Colour with { A = 0 };
        DialogRoot.LocalScale = Vector3.Zero;
    }

    /// <summary>
    /// The dialog grows first and then the background darkens; closing runs the same steps in
    /// reverse order.
    /// </summary>
    protected override Tween CreateOpenTween() =>
        new TweenSequence().Append(DialogRoot.ScaleTo(1, MoveTime)).Append(Background.FadeTo(MaskAlpha, MoveTime));

    protected override Tween CreateCloseTween() =>
        new TweenSequence().Append(Background.FadeTo(0, MoveTime)).Append(DialogRoot.ScaleTo(0, MoveTime));

    protected override void OnDestroyed()
    {
        // The holder keeps the weapon's sprite loaded, so it has to be let go with the panel.
        weaponTypeIcon.Release();
        base.OnDestroyed();
    }

    void ShowGrowth(UserCharacterAbilityForDisplay shown, MasterAbility master, IReadOnlyList<AbilityGainExpTypeCondDesc>? descriptions)
    {
        var isOwned = shown.Ability.AbilityLevel > 0;
        // An owned ability counts as having no conditions, so the text below tells how it gains
        // experience. One that isn't owned and has no conditions gets that text too, but in the
        // colour Wanting.
        var conditions = isOwned ? [] : shown.UnlockConditions ?? [];
        AbilityGrowthDesc.Text = conditions.Count == 0
            ? AbilityUtils.GetExpDescription(master, descriptions)
            : string.Concat(conditions.Select(condition => AbilityUtils.GetUnlockDescription(master, condition)));
        // The count is checked because TrueForAll is true for an empty list, which would give an
        // ability without conditions the normal colour.
        AbilityGrowthDesc.Colour = isOwned || conditions.Count > 0 && conditions.TrueForAll(static condition => condition.IsMet)
            ? AbilityEffectDesc.Colour
            : Wanting;
    }

    void ShowWeaponType(MasterAbility master)
    {
        // Hidden first and shown again only when a sprite has arrived, so that the icon of an
        // earlier ability can't stay.
        WeaponTypeIcon.Object.Active = false;
        // The first condition is a weapon only if its number lies from Sword to Rod, both
        // included; otherwise the icon stays hidden.
        if (master.AbilityEnabledCondId1 is < (int)WeaponType.Sword or > (int)WeaponType.Rod)
            return;
        AssetLoad.WeaponTypeIcon(weaponTypeIcon, (WeaponType)master.AbilityEnabledCondId1, sprite =>
        {
            // The sprite may come after the image is gone, hence the check.
            if (WeaponTypeIcon != null)
                (WeaponTypeIcon.Sprite, WeaponTypeIcon.Object.Active) = (sprite, sprite != null);
        });
    }

    void ShowLevel(MasterAbility master, UserCharacterAbility owned)
    {
        // The experience that the next level takes; it is looked up at the highest level too, but
        // shown only below it.
        var (level, next) = ((int)owned.AbilityLevel, AbilityUtils.GetAbilityExp(master, owned.AbilityLevel + 1));
        LevelMaxMark.Active = level == master.MaxLevel;
        // Level 0 shows neither the gauge nor the mark, the highest level only the mark, and the
        // levels between only the gauge.
        LevelRoot.Active = level > 0 && level < master.MaxLevel;
        if (!LevelRoot.Active)
            return;
        LevelText.Text = $"Lv {level}";
        ExpText.Text = owned.AbilityExp.ToString();
        ExpNextText.Text = next.ToString();
        // With 30 of 120 the gauge is filled to 0.25. The cast keeps the fraction, and a need of 0
        // leaves the gauge empty instead of dividing by zero.
        LevelUpGaugeFill.FillAmount = next > 0 ? (float)owned.AbilityExp / next : 0;
    }

    /// <summary>Effects that find no row are left out.</summary>
    void ShowEffects(MasterAbility master, int level, UserCharacter target, int jobId)
    {
        // Counts the rows filled so far. It rises only when an effect is shown, so no gaps arise:
        // if the second of three effects has no id or is worth 0, the third moves up to the second
        // row.
        var row = 0;
        for (var i = 0; level > 0 && i < 3; i++)
            if (AbilityUtils.GetEnchantEffectId(master, i) is > 0 and var effect
                && AbilityUtils.CalcEnchantEffectArg(master, i, level, null, target, jobId) is not 0 and var value
                && row < EnchantUIs.Length)
                EnchantUIs[row++].Setup(effect, value, master);

        // Ailments follow the ability's own effects and take what rows are left.
        if (level > 0 && AbilityUtils.IsSuperSkill(master))
            foreach (var (enchant, value) in FindAilments(master.SuperSkillId))
                if (row < EnchantUIs.Length)
                    EnchantUIs[row++].Setup(enchant.Name + "付与", value.ToString(), enchant.IconId);
        // Hides the rows that weren't filled, which may still hold an earlier ability. At level 0
        // that is all of them.
        for (var i = 0; i < EnchantUIs.Length; i++)
            EnchantUIs[i].Object.Active = i < row;
    }

    /// <summary>What a skill does to its targets besides the damage.</summary>
    static IEnumerable<(MasterEnchant Enchant, int Value)> FindAilments(int skillId) =>
        (MasterDataManager.I.MasterDataSkills.Get(skillId)?.Hits ?? []).Where(static hit => hit.Enchant != 0).DistinctBy(static hit => hit.Enchant)
            .Select(static hit => (Enchant: MasterDataManager.I.MasterDataEnchant.Get(hit.Enchant)!, hit.EnchantValue))
            .Where(static hit => hit.Enchant is not null && EnchantUtils.IsBad(hit.Enchant));
}
