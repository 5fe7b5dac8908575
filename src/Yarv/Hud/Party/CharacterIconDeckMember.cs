/*
 * Shows one party member's gauges, enchant icons and heal animation. Setup, called before the
 * heal, binds the character and keeps the old strength in prevHp. After the heal come
 * OnStartHealTween, then OnUpdateHealTween with rising progress, ShowLabelDamage while that runs,
 * and OnEndHealTween. The gap between prevHp and the current strength decides whether the face
 * turns green and which number rises.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>One of the party beside the character that is played, with strength, what has a hold on him, and the heal that he gets.</summary>
public sealed class CharacterIconDeckMember : CharacterIcon
{
    static readonly Color HealColor = new(0.4f, 1, 0.4f);

    [Stored] public Image HpGauge;
    [Stored] public Image SpGauge;
    [Stored] public RectTransform LabelDamageRoot;
    [Stored] public LoadAsyncImage[] EnchantIcons = [];

    readonly WaitedTemplate labelDamageAsset = new("LabelDamage");
    /// <summary>
    /// Ids in the order of the slots: those shown since the last update, and those wanted now. Both
    /// lists are refilled rather than made anew.
    /// </summary>
    readonly List<int> prevEnchantIconIds = new(3);
    readonly List<int> newEnchantIconIds = new(3);
    LabelDamage? labelDamage;
    Character? targetChara;
    int prevHp;
    bool isHealing;
    (float Hp, float Sp) from;
    (float Hp, float Sp) to;

    public bool MatchChara(Character target) => ReferenceEquals(targetChara, target);

    /// <param name="forcelyShowValue">The next heal counts from nothing, as after a revival.</param>
    public void Setup(Character chara, bool forcelyShowValue)
    {
        targetChara = chara;
        // With 0, a character revived to 300 shows 300 as healed; otherwise only the gain since
        // this call counts.
        prevHp = forcelyShowValue ? 0 : chara.Hp;
        Show(Shares(chara));
        UpdateEnchantIcons();
        SetUp(chara.DataSet.UserCharacter!);
        RefreshColor(chara.IsDead());
    }

    public void Reset()
    {
        targetChara = null;
        if (labelDamage != null)
            labelDamage.Object.Active = false;
    }

    public void UpdateEnchantIcons()
    {
        newEnchantIconIds.Clear();
        if (targetChara != null)
            targetChara.EnchantController?.GetEnchantIconIds(newEnchantIconIds);
        for (var i = 0; i < EnchantIcons.Length; i++)
        {
            // An id of 0 means an empty slot in both lists, so only slots that differ are touched.
            // Going from 5, 7 to 5 alone skips the first slot and cleans up the second.
            var id = i < newEnchantIconIds.Count ? newEnchantIconIds[i] : 0;
            if (id == (i < prevEnchantIconIds.Count ? prevEnchantIconIds[i] : 0))
                continue;
            if (id == 0)
                EnchantIcons[i].Cleanup();
            else
                EnchantIcons[i].LoadAsync(AssetPath.EnchantIcon.Of(id));
        }

        prevEnchantIconIds.Clear();
        prevEnchantIconIds.AddRange(newEnchantIconIds);
    }

    /// <summary>Lets the number of what was healed rise.</summary>
    public void ShowLabelDamage()
    {
        // No number rises without a gain, nor before the label's template has arrived.
        if (targetChara == null || labelDamage == null || targetChara.Hp <= prevHp)
            return;
        if (UIManager.I.PanelLabelDamage != null)
            labelDamage.SetupMoveYCurve(UIManager.I.PanelLabelDamage!.MoveYCurve);
        labelDamage.InitForDecache();
        labelDamage.Setup(targetChara.Hp - prevHp, HitEfficacy.Normal, ParameterEffectData.ColorType.Heal);
        // The gain counts as shown, so a second call without a further heal does nothing.
        // isHealing isn't affected, as OnStartHealTween has set it before.
        prevHp = targetChara.Hp;
    }

    /// <summary>Remembers where the gauges come from and go to.</summary>
    public void OnStartHealTween()
    {
        // Starts from what the gauges show now, which may be midway through an earlier tween.
        // Without a character both ends are equal and the gauges stand still.
        from = to = (HpGauge.FillAmount, SpGauge.FillAmount);
        isHealing = targetChara != null && prevHp < targetChara.Hp;
        if (targetChara != null)
            to = Shares(targetChara);
    }

    /// <param name="progress">From 0 to 1. The face turns green and back.</param>
    public void OnUpdateHealTween(float progress)
    {
        Show((float.Lerp(from.Hp, to.Hp, progress), float.Lerp(from.Sp, to.Sp, progress)));
        // The green is strongest halfway: progress 0.25 gives 0.5, 0.5 gives 1, and 0.75 gives 0.5
        // again.
        if (isHealing)
            CharacterFaceIcon.Colour = Color.Lerp(Color.White, HealColor, progress < 0.5f ? 2 * progress : 2 * (1 - progress));
    }

    public void OnEndHealTween()
    {
        Show(to);
        if (targetChara != null)
            prevHp = targetChara.Hp;
        RefreshColor(targetChara != null && targetChara.IsDead());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The label is made only when the template is handed over, so labelDamage can be null
        // until then; Reset and ShowLabelDamage check for it.
        labelDamageAsset.Get(template =>
        {
            labelDamage = Instantiate(template, LabelDamageRoot).Get<LabelDamage>()!;
            labelDamage.Transform.LocalPosition = Vector3.Zero;
            labelDamage.Object.Active = false;
        });
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        labelDamageAsset.Release();
    }

    /// <summary>
    /// Fill amounts as fractions of the maximum. Sp is read only from a Human; for others that
    /// gauge is empty.
    /// </summary>
    static (float Hp, float Sp) Shares(Character chara) =>
        ((float)chara.Hp / chara.MaxHp, chara is Human human ? (float)human.Sp / human.MaxSp : 0);

    void Show((float Hp, float Sp) shares) => (HpGauge.FillAmount, SpGauge.FillAmount) = shares;
}
