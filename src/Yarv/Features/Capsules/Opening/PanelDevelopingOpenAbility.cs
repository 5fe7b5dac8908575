/*
 * Shows what a character gained in an ability, with a gauge that fills level by level. Setup fills
 * in names and icons and has to finish before Play, which runs Steps. A new ability, or a skipped
 * show, goes straight to the final level; otherwise ShowLevel puts up the old state and Rise moves
 * it to the new one. Rise and ShowLevel both work on the gauge's FillAmount, which Rise also reads
 * to see where the gauge stands.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An ability that a character has learnt, or is better at now.</summary>
public sealed class PanelDevelopingOpenAbility : ResultWindow
{
    const double FadeTime = 0.25;
    const double LookTime = 0.5;
    const string Highest = "MAX";

    [Stored] public RectTransform GaugeRoot;
    [Stored] public Image GaugeImage;

    /// <summary>The light at the gauge's end.</summary>
    [Stored] public Image GaugeLine;

    /// <summary>The level.</summary>
    [Stored] public Label Proficiency;

    [Stored] public SceneObject ExpRoot;
    [Stored] public Label CurrentExp;
    [Stored] public Label MaxExp;
    [Stored] public Image NewImage;
    [Stored] public Image CharacterFaceImage;
    [Stored] public Label CharacterName;
    [Stored] public Image WeaponIcon;
    [Stored] public Label AbilityName;
    [Stored] public Label AbilityEfficacy;

    /// <summary>Plays when it brings a super skill.</summary>
    [Stored] public Animator OugiAnimator;

    AbilityNotifyData abilityData = null!;
    DevelopingResourceLoader resources = null!;

    /// <summary>
    /// Levelup must not be null; ShowWindow opens this window only for data that has one.
    /// </summary>
    AbilityData Gain => abilityData.Levelup!;

    /// <summary>
    /// Null for an id that the tables don't know. The texts then stay empty, and Steps ends once
    /// the window has unfolded.
    /// </summary>
    MasterAbility? Ability => MasterDataManager.I.MasterAbilities.Get(Gain.Id);

    public IEnumerator Setup(AbilityNotifyData data, DevelopingResourceLoader loader)
    {
        (abilityData, resources) = (data, loader);
        var owner = MasterDataManager.I.MasterDataBaseCharas.Get(data.Character.BaseCharaId);
        (CharacterName.Text, AbilityName.Text) = (owner?.Name ?? "", Ability?.Name ?? "");
        AbilityEfficacy.Text = WithBreaks(Ability?.EffectCondDesc ?? "");
        if (owner is not null)
            yield return loader.LoadCharacterFaceSprite(owner, sprite => CharacterFaceImage.Sprite = sprite);
        yield return loader.LoadWeaponTypeIcon((WeaponType)data.Character.GetEquippedWeaponType(), sprite => WeaponIcon.Sprite = sprite);
    }

    /// <param name="isSkip">Shows only where the ability stands now.</param>
    public Routine Play(bool isSkip) => Run(Steps(isSkip));

    protected override void OnCreated()
    {
        base.OnCreated();
        // Everything that Steps reveals later starts folded, at zero size, transparent or switched
        // off.
        Fold(GaugeRoot);
        NewImage.Transform.LocalScale = Vector3.Zero;
        GaugeLine.Colour = Color.White.Faded(0);
        OugiAnimator.Object.Active = false;
    }

    IEnumerator Steps(bool isSkip)
    {
        yield return Unfold(Window);
        if (Ability is not { } ability)
            yield break;
        if (AbilityUtils.IsSuperSkill(ability))
        {
            resources.OugiGetSound.Play();
            OugiAnimator.Object.Active = true;
            yield return Wait.Seconds(1);
        }

        // A level of 0 before means that the ability has just been learnt. There is no old state
        // to rise from, so the gauge shows the result directly.
        var isNew = Gain.BeforeLv == 0;
        if (isNew)
            yield return NewImage.Transform.ScaleTo(1, FadeTime).From(new Vector3(2));
        if (isSkip || isNew)
        {
            ShowLevel(ability, Gain.Lv, Gain.Exp);
            yield return Unfold(GaugeRoot);
            yield return Wait.Seconds(LookTime);
            yield break;
        }

        ShowLevel(ability, Gain.BeforeLv, Gain.BeforeExp);
        yield return Unfold(GaugeRoot);
        // Runs beside the filling: the light and the darker gauge fade in while Rise already
        // moves.
        GaugeLine.FadeTo(1, FadeTime);
        GaugeImage.ColourTo(new Color(0.5f, 0.5f, 0.5f), FadeTime);
        yield return Rise(ability);
        GaugeImage.ColourTo(Color.White, FadeTime);
        GaugeLine.FadeTo(0, FadeTime);
    }

    void ShowLevel(MasterAbility ability, int level, int exp)
    {
        // Experience counts towards the next level, hence level + 1. At the highest level the
        // numbers are hidden and the text replaces the level.
        var need = AbilityController.GetNeedExp(ability, level + 1);
        var isHighest = level >= ability.MaxLevel;
        Proficiency.Text = isHighest ? Highest : $"{level}";
        ExpRoot.Active = !isHighest;
        (CurrentExp.Text, MaxExp.Text) = ($"{exp}", $"{need}");
        GaugeImage.FillAmount = GaugeFilling.Share(exp, need);
        GaugeFilling.PutLight(GaugeLine, GaugeImage.FillAmount);
    }

    /// <summary>Level by level.</summary>
    IEnumerator Rise(MasterAbility ability)
    {
        // From level 2 with 30 points to level 4 with 10, the gauge runs from 30 to full, from 0
        // to full, then from 0 to 10. If 4 is the highest level, the loop ends after level 3,
        // whose ShowLevel has already put up the final text.
        for (var level = Gain.BeforeLv; level <= Gain.Lv && level < ability.MaxLevel; level++)
        {
            var need = AbilityController.GetNeedExp(ability, level + 1);
            var end = level < Gain.Lv ? need : Gain.Exp;
            var share = GaugeFilling.Share(end, need);
            // The gauge is there already, for instance when the new level was reached with 0
            // points left over.
            if (System.Math.Abs(share - GaugeImage.FillAmount) < 1e-4f)
                continue;
            var start = level == Gain.BeforeLv ? Gain.BeforeExp : 0;
            yield return GaugeFilling.Run(
                GaugeImage, GaugeLine, CurrentExp, (start, end), share, () => resources.PlayOneShot(SoundType.SE, Cues.Tick));
            // A gauge that isn't full has reached the final level, so there is no next level to
            // announce.
            if (share < 1)
                continue;
            resources.PlayOneShot(SoundType.SE, Cues.Healed);
            // Puts the gauge back to the start of the next level. The next pass compares against
            // this value and fills from it.
            ShowLevel(ability, level + 1, 0);
            Proficiency.Transform.Punch(Placement.Scale, Vector3.One, FadeTime, 10);
        }
    }
}
