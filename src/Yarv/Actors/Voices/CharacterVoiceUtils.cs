/*
 * Picks the numbers of voice lines and decides by chance whether a character speaks. The Get
 * methods only return a number, while the Play methods hand theirs to the character. Apart from
 * the one for the start of a dungeon, the Play methods ask IsFree first, so they don't cut off a
 * line that is still running. A skill with two lines leaves the second to a routine on the
 * character, which waits for the first to end.
 */
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What characters say when, by the numbers of their lines, and how often they speak at all.</summary>
public static class CharacterVoiceUtils
{
    public const int voiceIdResult = 12;
    public const int voiceIdIdle = 20;
    public const int voiceIdFindDungeon = 33;
    public const int voiceIdCharaChangeOut = 75;
    public const int voiceIdFindTarget = 76;
    public const int voiceIdPinch = 104;
    public const int voiceIdDie = 105;
    public const int voiceIdRevive = 106;
    public const int voiceIdUnbalance = 109;
    public const int voiceIdJump = 110;
    public const int VOICE_CATCH_ITEM = 114;
    public const int voiceIdAngry = 219;

    /// <summary>The skill lines are counted from here.</summary>
    const int SpecialSkill = 53;

    public static int GetVoiceIdFishing() => RandomId(14, 15);

    /// <summary>−1 for weather that nobody remarks on.</summary>
    public static int GetVoiceIdChangeWeather(Weather next) => next switch
    {
        Weather.Rain => RandomId(23, 24),
        Weather.Snow => RandomId(25, 26),
        _ => -1,
    };

    /// <summary>−1 for a time of day that nobody remarks on.</summary>
    public static int GetVoiceIdChangeTimeZone(Timezone next) => next switch
    {
        Timezone.Night => RandomId(27, 28),
        Timezone.Day => RandomId(29, 30),
        _ => -1,
    };

    /// <summary>What the character says that takes the place of another.</summary>
    public static int GetViceIdCharaChangeIn(Character outChara)
    {
        // The lookup is tried in one case of two, and not while the voice data is still loading. A
        // character without a base character counts as voice 0. If no data is found for the one
        // who leaves, a line from 61 to 63 takes its place.
        if (!SoundManager.I.IsLoadingVoiceDataList() && Random.Int(0, 2) == 0
            && SoundManager.I.GetPlayableCharacterData(outChara.DataSet.MasterBaseCharacter?.VoiceId ?? 0) is { } former)
            return former.ChangeInId;
        return RandomId(61, 62, 63);
    }

    public static int GetVoiceIdDamageS() => RandomId(77, 78);

    public static int GetVoiceIdDamageM() => RandomId(79, 80);

    public static int GetVoiceIdDamageL() => RandomId(81, 82);

    public static int GetVoiceIdRunning() => RandomId(111, 112, 113);

    public static int GetVoiceIdCatchItem() => VOICE_CATCH_ITEM;

    public static int GetVoiceIdOpenSmartPhone() => RandomId(168, 169);

    public static void PlayVoiceStartDungeon(Character chara, int memberNum) => chara.PlayOneShotVoice(memberNum >= 1 ? 34 : 38);

    public static void PlayVoiceDamage(Character chara, float damageValue)
    {
        if (!IsFree(chara))
            return;
        // The share of the full health sets the chance: above 0.5 the character speaks each time,
        // above 0.2 in three cases of four, below that in one of five. With a MaxHp of 1000, 300
        // damage gives 0.3 and takes the middle branch.
        var share = damageValue / chara.MaxHp;
        if (share > 0.5f)
            chara.PlayVoice(GetVoiceIdDamageL());
        else if (share > 0.2f)
        {
            if (Random.Int(0, 4) <= 2)
                chara.PlayVoice(GetVoiceIdDamageM());
        }
        else if (Random.Int(0, 5) == 0)
            chara.PlayVoice(GetVoiceIdDamageS());
    }

    /// <param name="skillVoiceId">1 to 3, from light to heavy; the heavier, the more often.</param>
    public static void PlayVoiceNormalAttack(Character chara, int skillVoiceId)
    {
        // The roll goes from 0 to 9. Voice 1 passes with 0 to 3, which is 40 percent, and voice 3
        // with 0 to 5, which is 60 percent.
        if (!IsFree(chara) || skillVoiceId is < 1 or > 3 || Random.Int(0, 10) > skillVoiceId + 2)
            return;
        chara.PlayVoice(skillVoiceId switch
        {
            1 => RandomId(83, 84, 85),
            2 => RandomId(86, 87, 88, 89),
            _ => RandomId(90, 91, 92),
        });
    }

    public static void PlayVoiceDiveAttack(Character chara)
    {
        if (IsFree(chara))
            chara.PlayVoice(RandomId(93, 94, 95));
    }

    public static void PlayVoiceRoll(Character chara)
    {
        if (IsFree(chara) && Random.Int(0, 5) == 0)
            chara.PlayOneShotVoice(RandomId(119, 120));
    }

    public static void PlayVoiceHeal(Character chara)
    {
        if (IsFree(chara) && Random.Int(0, 5) == 0)
            chara.PlayOneShotVoice(RandomId(121, 122));
    }

    public static void PlayVoiceAddEnchant(Character chara, EnchantEntity enchant)
    {
        // Food is left out, as PlayVoiceFood has a line of its own for it.
        if (IsFree(chara) && !enchant.IsFood)
            chara.PlayOneShotVoice(enchant.IsBad ? RandomId(124, 125) : 123);
    }

    public static void PlayVoiceRemoveEnchant(Character chara, EnchantEntity enchant)
    {
        if (IsFree(chara) && enchant is { IsBad: true, IsFood: false })
            chara.PlayOneShotVoice(126);
    }

    public static void PlayVoiceFood(Character chara)
    {
        if (IsFree(chara))
            chara.PlayOneShotVoice(130);
    }

    /// <summary>Says the skill's line, or its two lines one after the other.</summary>
    public static void PlayVoiceSpecialSkill(Character chara, MasterSkill? skill)
    {
        if (skill is null or { VoiceId: 0 } || !IsFree(chara))
            return;
        // A single digit stands for one line: 3 gives 53 + 3 = 56.
        if (skill.VoiceId < 10)
        {
            chara.PlayVoice(SpecialSkill + skill.VoiceId);
            return;
        }

        // Two digits stand for two lines: 12 gives 54 from the tens now, and 55 from the units
        // afterwards.
        chara.PlayVoice(SpecialSkill + skill.VoiceId / 10);
        // If nothing is playing after the first call, the second line is dropped too.
        if (chara.VoiceController is { IsPlaying: true } voice)
            chara.Run(SayAfter(chara, voice, SpecialSkill + skill.VoiceId % 10));
    }

    static IEnumerator SayAfter(Character chara, CharacterVoiceController voice, int voiceId)
    {
        // IsPlaying follows whatever the controller is saying now, so a line that cuts in is
        // waited for as well. The character may die during the wait, which is why that is checked
        // afterwards.
        while (voice.IsPlaying)
            yield return null;
        if (!chara.IsDead())
            chara.PlayVoice(voiceId);
    }

    /// <summary>Only the player's own characters comment on what they do, and not while they say something else.</summary>
    static bool IsFree(Character chara) =>
        chara.CharacterType == CharacterControlType.User && chara.VoiceController is not { IsPlaying: true };

    /// <summary>
    /// The result is used as an index, so Random.Int has to stay below its upper bound, and at
    /// least one id is needed.
    /// </summary>
    static int RandomId(params System.ReadOnlySpan<int> ids) => ids[Random.Int(0, ids.Length)];
}
