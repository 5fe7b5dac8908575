/*
 * Brings characters back to life along two paths that share StandUp and SetupHPGauge.
 * ResetParameter restores one at once, with no effect or voice. FinishRevived runs at the end of
 * the late frame, after the dying have moved to the dead lists, and hands each character queued by
 * AddReviveCharas and found among the dead to Revive, which adds the effect, shadow, labels and a
 * spell without hits.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed partial class CharacterManager
{
    const float ReviveNoHitSeconds = 5;

    /// <summary>Makes a character whole again, without anything to see. It may be dead or alive.</summary>
    public void ResetParameter(Character chara)
    {
        // On a living character these two calls change nothing: it isn't in the dead list, and
        // AddAliveCharaList refuses a second entry.
        deadCharaLists[chara.TeamId].Remove(chara);
        AddAliveCharaList(chara.TeamId, chara);
        chara.Hp = chara.MaxHp;
        if (chara is Human human)
            human.Sp = human.MaxSp;
        chara.SetState(CharacterStateType.Idle);
        chara.PlayAnime(AnimationID.Idle, false);
        StandUp(chara);
        SetupHPGauge(chara);
    }

    void FinishRevived()
    {
        // Fixed before the loop, so that whoever is queued during a Revive stays for the next
        // frame; RemoveRange drops only these first entries.
        var count = revivingCharas.Count;
        // Leaving the dead list is also the test: a character queued twice is revived once, since
        // the second Remove finds nothing.
        for (var i = 0; i < count; i++)
            if (revivingCharas[i].Alive() is { } character && deadCharaLists[character.TeamId].Remove(character))
                Revive(character);
        revivingCharas.RemoveRange(0, count);
    }

    void Revive(Character character)
    {
        var panel = BattleSceneManager.IsValid ? BattleSceneManager.I.Panel : null;
        var isOwn = character.CharacterType == CharacterControlType.User;
        AddAliveCharaList(character.TeamId, character);
        character.HealOnRevive();
        if (isOwn && panel != null)
        {
            panel.OnUpdateHp(true);
            panel.OnUpdateSp();
            character.PlayVoice(CharacterVoiceUtils.voiceIdRevive, true, true, true, true);
        }

        EffectManager.I.Create(Effects.Revived, character, effect =>
        {
            if (isOwn)
                effect.SetVisible(true);
        });
        character.SetState(CharacterStateType.Idle);
        character.PlayAnime(AnimationID.GetUp, true);
        StandUp(character);
        // Has to follow StandUp, which clears the enchants and would take this one away again.
        if (isOwn && StageManager.IsValid && StageManager.I.GetCurrentFieldEnchantId() is > 0 and var enchant)
            character.EnchantController?.AddFieldEnchant(enchant);

        CreateCharacterShadow(character);
        character.DefenseStateController.SetStateTimer(DefenseState.NoHit, ReviveNoHitSeconds);
        UIManager.I.CreateLabelLevelAndName(character, true);
        if (panel != null && !isOwn)
            panel.MiniMap.CreateIcon(character);
        SetupHPGauge(character);
        character.SetEnabledColliders(true);
        Log.Info($"{character.GetName()} has got up");
    }

    static void StandUp(Character character)
    {
        character.StateParam.Enabled = true;
        character.EnchantController?.Clear(true);
        character.ResetDeadFlags();
    }

    static void SetupHPGauge(Character character) =>
        character.SetupHPGauge(character.CharacterType is CharacterControlType.User or CharacterControlType.OtherUser);
}
