/*
 * Swaps the main character for another member of the party. A request starts at once, is kept as a
 * reservation for RetryChange, goes through a revival if the member is dead, or is dropped.
 * CharacterChangeBattle raises IsChangingChara and runs Change, which puts the newcomer in the
 * former's place, makes it the main character and hands over camera and HUD. The former's exit
 * runs beside that as a task of its own and may outlast it; the set of those leaving links the
 * two, so that nobody called back is switched off.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// How another character of the party takes over.
public sealed partial class MyUser
{
    /// <summary>Whoever comes is safe for so many seconds more.</summary>
    const float SafeSeconds = 1;

    static readonly int FrameOut = Crc32.Of("FrameOut");

    /// <summary>Those on their way out. Who is called back meanwhile is taken from it, and stays.</summary>
    readonly HashSet<Character> leaving = [];

    Character? reservedChara;
    /// <summary>
    /// Kept with the reserved character, so that a retry passes on the same callback.
    /// </summary>
    Action? reservedOnStart;

    /// <summary>Further requests are dropped.</summary>
    public bool IsChangingChara { get; private set; }

    /// <summary>The player has asked for a change that has to wait.</summary>
    public bool HasReservedSelectChangeCharacter => reservedChara != null;

    public void ResetReservedSelectChangeCharacter() => (reservedChara, reservedOnStart) = (null, null);

    /// <summary>Takes the request back, with the skill that waits for it.</summary>
    public void CharacterReservationDelete()
    {
        // While the main character is dead, the reservation stays as it is.
        if (MainChara.IsDead())
            return;
        ResetReservedSelectChangeCharacter();
        DropSkill();
    }

    /// <summary>
    /// Asks for a change to this member of the party. It waits until the main character may leave; for a fallen one the player can pay.
    /// </summary>
    /// <param name="onStart">Runs when the change begins.</param>
    public void OnSelectChangeCharacter(Character character, Action? onStart = null)
    {
        // Cleared before any check, so a new request replaces the old one, and choosing the main
        // character itself just cancels the wait.
        ResetReservedSelectChangeCharacter();
        if (InputManager.I.IsLocked || character == MainChara)
            return;
        // Emotion is not among the states that may be left, so it is ended here; otherwise the
        // request would have to wait for it.
        if (MainChara.CurrentStateType == CharacterStateType.Emotion)
            MainChara.SetState(CharacterStateType.Idle);
        DropSkill();
        // A retry that comes during a running change ends here too, and its reservation is gone.
        if (IsChangingChara)
            return;
        // Party membership is only checked once the main character may leave, so a reserved member
        // who has left the party by then is dropped on the retry.
        if (!IsChangableMainChara())
            (reservedChara, reservedOnStart) = (character, onStart);
        else if (!Charas.Contains(character))
            return;
        else if (character.IsDead())
            Run(ReviveAndChange(character));
        else
        {
            onStart?.Invoke();
            StartChange(character);
        }
    }

    /// <summary>Whether the main character may leave now.</summary>
    public bool IsChangableMainChara() =>
        !MainChara.IsDying && !ParameterEffectManager.I.Contains(MainChara)
        && MainChara.CurrentStateType is CharacterStateType.Idle or CharacterStateType.Walk or CharacterStateType.Unbalance;

    /// <summary>The change itself: one goes, the other takes over place and controls.</summary>
    /// <param name="playChangeAnimeFlag">Both show it. Otherwise they just swap.</param>
    /// <param name="isPlayChangeVoice">Heard only after the animation.</param>
    public IEnumerator CharacterChangeBattle(Character chara, Action? onComplete, bool playChangeAnimeFlag, bool isPlayChangeVoice)
    {
        IsChangingChara = true;
        try
        {
            // MainChara is read here, before the swap, and so stays the former one throughout
            // Change.
            yield return Change(MainChara, chara, playChangeAnimeFlag, isPlayChangeVoice);
        }
        finally
        {
            // Also cleared when the iterator is disposed midway, or further requests would be
            // refused for good; onComplete doesn't run then.
            IsChangingChara = false;
        }

        onComplete?.Invoke();
    }

    static void SetFollow(bool isOn)
    {
        if (!CameraManager.IsValid || CameraManager.I.CachedCharacterCamera == null)
            return;
        CameraManager.I.CachedCharacterCamera.FollowY = isOn;
        CameraManager.I.CachedCharacterCamera.FollowX = isOn;
    }

    /// <summary>
    /// Changes only the newcomer: it takes over parent, place, facing and stage contact, but starts
    /// at speed 0 and without a forced move.
    /// </summary>
    static void SyncPosition(Character src, Character dst)
    {
        dst.Transform.SetParent(src.Transform.Parent, true);
        dst.Transform.Position = src.Transform.Position;
        dst.IsLeft = src.IsLeft;
        dst.UpdatePosture();
        dst.ClearForceMove();
        dst.StageHitCheck.CopyOnChange(src.StageHitCheck);
        dst.MoveController.OnCharacterChange();
        dst.MoveSpeed = 0;
    }

    static void SetShadowVisible(Character chara, bool isVisible)
    {
        if (chara.Shadow != null)
            chara.Shadow.Object.Active = isVisible;
    }

    void StartChange(Character character) => UserManager.I.Run(CharacterChangeBattle(character, null, true, true));

    /// <summary>Tries again each frame until the change goes through.</summary>
    void RetryChange()
    {
        if (reservedChara != null)
            OnSelectChangeCharacter(reservedChara, reservedOnStart);
    }

    /// <summary>
    /// A skill already being performed keeps its id; one that only waits is forgotten.
    /// </summary>
    void DropSkill()
    {
        if (MainChara.CurrentStateType != CharacterStateType.SkillAttack)
            MainChara.StateParam.SkillId = 0;
    }

    IEnumerator Change(Character former, Character chara, bool isAnimated, bool hasVoice)
    {
        // Chosen before the wait for a revival, so a character that was dead at the start still
        // gets NoHit once it lives again.
        var defense = former.IsDead() || chara.IsDead() ? DefenseState.NoHit : DefenseState.AvoidDamage;
        former.ClearDamageMotion();
        ((UserController)former.Controller!).RemoveDabpadEvents();
        chara.IsThrough = false;
        SyncPosition(former, chara);
        // The camera stops following on both axes until the newcomer has made its entrance.
        SetFollow(false);
        if (isAnimated && LocalPlayer.Hud() is { } hud)
            hud.PlayRemoveMainCharaFaceIcon();
        // Not waited for: the exit plays while the newcomer comes in.
        CharacterManager.I.RunTask(FrameOutCharacterEnumerator(former, isAnimated));
        if (CameraManager.IsValid && CameraManager.I.CachedCharacterCamera != null)
            CameraManager.I.CachedCharacterCamera!.ChangeOwner(chara);
        // Until a revival has taken effect, the former one remains the main character.
        while (chara.IsDead())
            yield return null;

        DestroyRescueCircle();
        // If the newcomer is itself still going out from an earlier change, this calls it back:
        // its exit task then finds it missing from the set and stops before hiding it. Example: A
        // gives way to B, and B to A while A's exit still plays.
        leaving.Remove(chara);
        SetMainChara(chara);
        if (BattleSceneManager.IsValid)
            ShowInBattle(chara);
        chara.DefenseStateController.SetStateForce(defense);
        // Must follow ShowInBattle, which creates the shadow; it stays hidden until the entrance
        // is over.
        SetShadowVisible(chara, false);
        if (LocalPlayer.Hud() != null)
            yield return ShowOnPanel(former, chara);

        chara.Object.Active = true;
        if (isAnimated)
            yield return PlayEntrance(chara, former, hasVoice);
        else
            chara.SetVisible(true);

        SetFollow(true);
        chara.MoveController.IsEnablePhysics = true;
        SetShadowVisible(chara, true);
        // The forced state is lifted first, then the same protection is given again with a time
        // limit of SafeSeconds.
        chara.DefenseStateController.SetStateForce(DefenseState.None);
        chara.DefenseStateController.SetStateTimer(defense, SafeSeconds);
    }

    static void ShowInBattle(Character chara)
    {
        UIManager.I.CreateLabelLevelAndName(chara, true);
        CharacterManager.I.CreateCharacterShadow(chara);
        var information = UIManager.I.PanelCharacterInformation;
        if (information != null)
            information.CreateHPGauge(chara, PanelCharacterInformation.GetGaugeColor(chara.TeamId));
        GlobalDataManager.I.DungeonManager.MarkOwnCharacter();
    }

    /// <summary>
    /// Reads the panel without a check, so the caller must have made sure that there is a HUD.
    /// </summary>
    static IEnumerator ShowOnPanel(Character former, Character chara)
    {
        var panel = BattleSceneManager.I.Panel;
        panel.MiniMap.CharaChengeIcon(former, chara);
        panel.AttachPlayingCharacter(chara);
        panel.PlayAppearMainCharaFaceIcon();
        panel.NewAbilityButton.BadgeUpdate();
        yield return UIManager.I.PanelDabpad!.SkillButtons.Init(chara);
        panel.UpdateBonusPlateList();
    }

    static IEnumerator PlayEntrance(Character chara, Character former, bool hasVoice)
    {
        if (chara is Human human)
            human.PlayChangeAction();
        // Unseen until its action clip really plays, so that no earlier pose shows. The wait also
        // ends if the battle scene goes or the character dies.
        chara.SetVisible(false);
        while (BattleSceneManager.IsValid && !chara.AnimationController.IsPlaying(AnimationID.Action) && !chara.IsDead())
            yield return null;
        chara.SetVisible(true);
        // The change lasts as long as this state; only then comes the voice, picked by who has
        // left.
        while (chara.CurrentStateType == CharacterStateType.Change)
            yield return null;
        if (hasVoice)
            chara.PlayVoice(
                CharacterVoiceUtils.GetViceIdCharaChangeIn(former), checkVisible: false, checkEvent: false, checkPlaying: true,
                isConvertNonPlayableId: true);
    }

    /// <summary>Takes a character off the stage.</summary>
    IEnumerator FrameOutCharacterEnumerator(Character chara, bool isAnimated)
    {
        leaving.Add(chara);
        chara.SetActiveSight(false);
        chara.CleanupAdditionalObject();
        // Only a living character whose animation isn't paused plays its exit, as the others might
        // never finish the clip. They go at the end of the frame, or without any wait if nothing
        // is animated.
        if (isAnimated && !chara.IsDead() && !chara.AnimationController.IsPausing)
            yield return PlayExit(chara);
        else if (isAnimated)
            yield return Yielders.EndOfFrame;

        // Removal is also the test: false means that Change has called the character back, and it
        // must stay active and visible.
        if (!leaving.Remove(chara))
            yield break;
        // Takes back the AvoidDamage that PlayExit has set, so that it isn't carried into the next
        // appearance.
        chara.DefenseStateController.SetStateForce(DefenseState.None);
        chara.Object.Active = false;
        chara.SetVisible(false);
        chara.CharacterGimmickValue.ClearParameter();
    }

    IEnumerator PlayExit(Character chara)
    {
        chara.AnimationController.PlayAnime(FrameOut, false);
        PreloadSoundHolder.I.Play(Cues.Leaves);
        chara.PlayVoiceForEvent(CharacterVoiceUtils.voiceIdCharaChangeOut);
        chara.DefenseStateController.SetStateForce(DefenseState.AvoidDamage);
        EffectManager.I.Create(Effects.CharacterLeaves, chara.Transform.Position, System.Numerics.Quaternion.Identity, null);
        chara.SetIKActive(false);
        // The clip may not be playing yet right after the call, so the first loop waits for its
        // start and the second for its end. Both give up once the character is called back or
        // inactive.
        while (IsLeaving(chara) && !chara.AnimationController.IsPlaying(FrameOut))
            yield return null;
        while (IsLeaving(chara) && chara.AnimationController.IsPlaying(FrameOut))
            yield return null;
    }

    /// <summary>On a stage that was cleared, nothing plays any more.</summary>
    bool IsLeaving(Character chara) => leaving.Contains(chara) && chara.Object.ActiveInTree;
}
