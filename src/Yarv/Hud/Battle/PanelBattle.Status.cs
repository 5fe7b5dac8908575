/*
 * Shows HP, SP, weapon type, enchants and face of the played character. AttachPlayingCharacter
 * stores the character and refreshes the parts; later updates read the stored one and do nothing
 * while there is none. HP, SP and enchant changes are also passed on to the deck members and,
 * while it is open, to the food panel. CreateStatus has to run before the first HP update, which
 * needs the gauge it makes.
 */
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// How the character is that the player steers.
public sealed partial class PanelBattle
{
    /// <summary>Of the face, while it is in view and after it has left.</summary>
    const float FaceY = 3;

    const float FaceAwayY = -200;
    const double FaceTime = 0.25;

    /// <summary>Seconds for which one sees behind the phone that one has been hit.</summary>
    const float AlarmTime = 0.8f;

    [Stored] public Gauge PlayingCharacterHPGauge;
    [Stored] public Gauge PlayingCharacterSPGauge;

    /// <summary>Behind the bar; shows what was just lost.</summary>
    [Stored] public Image PlayingCharacterDamagedHPGauge;

    [Stored] public FaceIcon MyCharaFaceIcon;
    [Stored] public RectTransform FaceIconRoot;
    [Stored] public Image FaceIconBackGround;
    [Stored] public Image WeaponTypeIcon;
    [Stored] public SceneObject WeaponIconRoot;
    [Stored] public EnchantIconRoot EnchantIconRoot;
    [Stored] public WarningLine WarningLine;
    [Stored] public PanelBattleDeckMembers DeckMembers;
    [Stored] public PanelBattleEtherBonus EtherBonus;

    readonly AssetHolder<Sprite> weaponTypeIconHolder = new();
    /// <summary>
    /// Created hidden at the end of SetupAsync; a hit before that shows no alarm.
    /// </summary>
    readonly FieldPanel<FieldUIPanel> hitAlarm = new("HitAlarm");
    DamagedGauge damaged = null!;
    Character? playingChara;
    Tween<float>? faceTween;

    /// <summary>Above the player's strength, in the world of the interface.</summary>
    public float LowerEdge
    {
        get
        {
            var bar = (RectTransform)PlayingCharacterHPGauge.Transform;
            // The bar's upper edge is in its own coordinates; the matrix brings in its position
            // and scale.
            return Vector3.Transform(new Vector3(0, bar.Rect.Top, 0), bar.Matrix).Y;
        }
    }

    /// <summary>
    /// The field is set first, because the update methods called below read it and not the
    /// parameter.
    /// </summary>
    public void AttachPlayingCharacter(Character playingCharaTarget)
    {
        playingChara = playingCharaTarget;
        MyCharaFaceIcon.Attach(playingCharaTarget, true);
        UpdateWeaponIcon();
        UpdateSkillSp();
        // Jumps, or the gap between the former character's HP and this one's would look like
        // damage.
        OnUpdateHp(immidiateDamageGauge: true);
        OnUpdateSp();
        playingCharaTarget.EnchantController?.UpdateEnchantIcons();
        playingCharaTarget.EnchantController?.UpdateLabelNameEnchantIcons();
        if (UIManager.I.PanelFood.Alive() is { } food && food.Object.Active)
            food.OnStartHungryGauge(playingCharaTarget);
    }

    public void UpdateWeaponIcon()
    {
        if (playingChara == null)
            return;
        // A character without user data or weapon type falls back to type 0.
        var type = (WeaponType)(playingChara.DataSet.UserCharacter?.GetEquippedWeaponType() ?? 0);
        FaceIconBackGround.Colour = WeaponTypeColor.GetWeaponTypeColor(type);
        AssetLoad.WeaponTypeIcon(weaponTypeIconHolder, type, sprite =>
        {
            // The sprite may arrive after the panel has been destroyed.
            if (this == null)
                return;
            WeaponIconRoot.Active = sprite != null;     // bare hands have no sign
            WeaponTypeIcon.Sprite = sprite;
        });
    }

    /// <param name="immidiateDamageGauge">Doesn't show what was lost.</param>
    public void OnUpdateHp(bool immidiateDamageGauge)
    {
        if (playingChara == null)
            return;
        PlayingCharacterHPGauge.SetValue(playingChara.Hp, playingChara.MaxHp);
        // Read after SetValue, since the fill comes from the gauge just set. Below 1 HP the rear
        // bar goes to 0, whatever fill the front gauge reports.
        var fill = playingChara.Hp < 1 ? 0 : PlayingCharacterHPGauge.FillAmount;
        if (immidiateDamageGauge)
            damaged.Jump(fill);
        else
        {
            damaged.Follow(fill);
            // HP isn't compared with its former value here: the caller's false alone makes the
            // rear bar follow and the alarm flash.
            TellHit();
        }

        if (OpenFood() is { } food)
            food.OnUpdateHp(playingChara.Hp, playingChara.MaxHp);
        DeckMembers.OnUpdateMainCharaHpSp();
    }

    public void OnUpdateSp()
    {
        // Only a Human has SP; for other characters the gauge keeps its last value.
        if (playingChara == null || playingChara is not Human human)
            return;
        PlayingCharacterSPGauge.SetValue(human.Sp, human.MaxSp);
        if (OpenFood() is { } food)
            food.OnUpdateSp(human.Sp, human.MaxSp);
        DeckMembers.OnUpdateMainCharaHpSp();
    }

    /// <summary>The price of the special skill may have changed.</summary>
    public void UpdateSkillSp()
    {
        // Nothing happens unless a live UserController steers the character and has a skill item.
        if (playingChara != null && (playingChara.Controller as UserController).Alive() is { } controller && controller.SkillItem is { } skill)
            skill.UpdateSp();
    }

    public void UpdateEnchantIcons(Character enchantOwner, IReadOnlyList<EnchantEntity> enchants)
    {
        // Calls may concern other characters too, so the icons beside the face change only for the
        // played one.
        if (ReferenceEquals(enchantOwner, playingChara))
            EnchantIconRoot.UpdateIcons(enchants);
        if (OpenFood() is { } food)
            food.UpdateEnchantIcons();
        DeckMembers.UpdateEnchantIcons(enchantOwner);
    }

    /// <summary>The character that was played leaves.</summary>
    public void PlayRemoveMainCharaFaceIcon() => MoveFace(FaceAwayY).Ease(Ease.InQuad);

    /// <summary>
    /// Starts from the outer position, even if the former face was stopped halfway out.
    /// </summary>
    public void PlayAppearMainCharaFaceIcon() => MoveFace(FaceY).From(FaceAwayY).Ease(Ease.OutQuad);

    public void OpenCloseWarningLine(bool isPinch)
    {
        if (isPinch)
            WarningLine.Open();
        else
            WarningLine.Close();
    }

    /// <inheritdoc cref="PanelBattleDeckMembers.SyncPrevHeal"/>
    public void SyncDeckMembersPrevHeal(bool fullRecovery) => DeckMembers.SyncPrevHeal(fullRecovery);

    /// <inheritdoc cref="PanelBattleDeckMembers.ShowHeal"/>
    public void ShowDeckMembersHeal() => DeckMembers.ShowHeal();

    /// <summary>
    /// Does nothing unless a panel covers the screen. The alarm appears at full strength at once,
    /// fades for 0.8 seconds and is then switched off.
    /// </summary>
    void TellHit()
    {
        if (!IsOpenedCoverScreenPanel || hitAlarm.Panel.Alive() is not { } alarm)
            return;
        alarm.Object.Active = true;
        alarm.FadeIn(0);
        alarm.FadeOut(AlarmTime, () => alarm.Object.Active = false);
    }

    static PanelFood? OpenFood() => UIManager.I.PanelFood.Alive() is { } food && food.IsOpened ? food : null;

    /// <summary>The next one may come before the former has gone.</summary>
    Tween<float> MoveFace(float y)
    {
        // Without this, two tweens would move the same Y when a switch comes within 0.25 seconds.
        faceTween?.Kill();
        return faceTween = MyCharaFaceIcon.MyRectTransform.AnchorTo(Axis.Y, y, FaceTime);
    }

    void CreateStatus() => damaged = new DamagedGauge(PlayingCharacterDamagedHPGauge);
}
