using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv;

// Finds, moves and dresses the characters of an event.
public static partial class CommonEventAction
{
    /// <summary>By <see cref="FacialEffectType"/>.</summary>
    static readonly int[] FacialEffects =
    [
        0, Effects.ExclamationMark, Effects.QuestionMark, Effects.LightBulb, Effects.Heart, Effects.Glint, Effects.Sparkle, Effects.SmallSweat,
        Effects.BigSweat, Effects.AngerMark, Effects.Surprise,
    ];

    static readonly Dictionary<Character, EffectTicket> PlayingFacialEffects = [];

    static Character? characterBeforeChange;

    /// <summary>What a position of an event counts from.</summary>
    public enum PosType
    {
        BY_PLAYER = 0,
        BY_SELF = 1,
        BY_PLAYER_START_POS = 2,
        ABSOLUTE = 3,
    }

    /// <summary>Marks over a character's head.</summary>
    public enum FacialEffectType
    {
        None = 0,
        exclamationMark = 1,
        questionMark = 2,
        lightBulb = 3,
        heart = 4,
        Kira = 5,
        KiraKira = 6,
        smallSweat = 7,
        bigSweat = 8,
        angerMark = 9,
        surprise = 10,
    }

    public enum FadeType
    {
        IN = 0,

        /// <summary>Fades out.</summary>
        ONT = 1,
    }

    public enum DrawUserCharacterType
    {
        EnableAllUser = 0,
        EnableMyUser = 1,
        DisableAllUser = 2,
        DisableOtherUser = 3,
    }

    /// <summary>Where the player's character stood when the event began.</summary>
    public static Vector3 PlayerPosAtEventStarted { get; private set; }

    /// <summary>An event wanted the player's own character on the stage and has placed it already.</summary>
    public static bool SetPlayerByPopEventCharacter { get; set; }

    /// <summary>An event begins.</summary>
    public static void Init()
    {
        PlayerPosAtEventStarted = LocalPlayer.MainChara() is { } player ? player.Transform.LocalPosition : default;
        SetPlayerByPopEventCharacter = false;
    }

    /// <param name="characterId">0 for the player's own, below that for the partner, above for a person of the field.</param>
    /// <param name="near">Of several such people, the one nearest to this place.</param>
    public static Character? GetCharacter(int characterId, Vector2? near = null) => characterId switch
    {
        0 => LocalPlayer.MainChara(),
        < 0 => characterId == -1 ? PartnerController.Partner : null,
        _ => CharacterManager.I.GetAliveCharaList(TeamID.NPC).Where(one => one.NpcCharaData != null && one.NpcCharaData.NpcId == characterId)
            .MinBy(one => near is { } place ? Vector2.DistanceSquared(one.GetPosition2D(), place) : 0),
    };

    /// <param name="checkOnlyMainChara">The one that the player plays counts, not the whole party.</param>
    public static bool CheckPartyCharacter(int characterId, bool checkOnlyMainChara)
    {
        if (checkOnlyMainChara)
            return IsOfBase(LocalPlayer.MainChara(), characterId);
        if (LocalPlayer.User() is { } user)
            foreach (var chara in user.Charas)
                if (IsOfBase(chara, characterId))
                    return true;
        return false;
    }

    public static Vector2 ConvertPosition(Character character, Vector2 position, PosType posType) =>
        ConvertPosition(character.GetPosition2D(), position, posType);

    /// <param name="own">Where the thing that moves is now.</param>
    public static Vector2 ConvertPosition(Vector2 own, Vector2 position, PosType posType) => position + posType switch
    {
        PosType.BY_PLAYER => LocalPlayer.MainChara() is { } player ? player.GetPosition2D() : default,
        PosType.BY_SELF => own,
        PosType.BY_PLAYER_START_POS => PlayerPosAtEventStarted.AsVector2(),
        _ => default,
    };

    static bool IsOfBase(Character? chara, int baseCharaId) => chara != null && chara.DataSet.MasterBaseCharacter?.Id == baseCharaId;

    /// <summary>The character is there with the next physics step.</summary>
    public static void Warp(Character character, Vector2 toPos, PosType posType) => character.SetMovePosition(ConvertPosition(character, toPos, posType));

    /// <param name="onEndAction">Always runs.</param>
    public static void FadeChara(Character? character, FadeType fade, float duration, Action? onEndAction)
    {
        if (character == null)
            onEndAction?.Invoke();
        else if (fade == FadeType.IN)
            character!.FadeIn(duration, onEndAction);
        else
            character!.FadeOut(duration, onEndAction);
    }

    public static void DrawCharacter(DrawUserCharacterType drawType)
    {
        if (drawType is DrawUserCharacterType.EnableAllUser or DrawUserCharacterType.EnableMyUser)
            UserManager.I.EnableUserCharacters(drawType == DrawUserCharacterType.EnableMyUser);
        else
            UserManager.I.DisableUserCharacters(drawType == DrawUserCharacterType.DisableOtherUser);
    }

    /// <summary>Shows a character that is in view, from nothing.</summary>
    public static void FadeInChara(Character character, float seconds)
    {
        if (character.IsInsideCulling())
            character.FadeOut(0, () => character.FadeIn(seconds));
    }

    public static void StartFacialEffectPlay(Character character, FacialEffectType type)
    {
        StopFacialEffect(character);
        if (type != FacialEffectType.None)
            character.PlayAssociatedEffect(
                FacialEffects[(int)type], character.GetBalloonPosition() - character.Transform.Position, effect =>
                {
                    if (effect != null)
                        PlayingFacialEffects[character] = new EffectTicket(effect!);
                });
    }

    public static void StopFacialEffect(Character character)
    {
        if (PlayingFacialEffects.Remove(character, out var ticket))
            Character.DestroyEffectData(ticket.Effect);
    }

    /// <summary>Lets another of the party play, if it is there and doesn't already.</summary>
    /// <param name="restoreOrigin">The end of the event brings the first one back.</param>
    /// <param name="onChanged">Always runs.</param>
    /// <returns>Who plays then.</returns>
    public static Character AppearCharaInDeck(Predicate<Character> isWanted, bool restoreOrigin, Action onChanged, bool playChangeAnime)
    {
        var user = UserManager.I.MyUser;
        if (isWanted(user.MainChara) || user.Charas.Find(isWanted) is not { } next)
        {
            onChanged();
            return user.MainChara;
        }

        if (!restoreOrigin)
            characterBeforeChange = null;
        else if (characterBeforeChange == null)
            characterBeforeChange = user.MainChara;
        user.Run(user.CharacterChangeBattle(next, onChanged, playChangeAnime, isPlayChangeVoice: true));
        return next;
    }

    /// <summary>The event is over.</summary>
    public static void RestoreOriginPlayer()
    {
        var (user, origin) = (UserManager.I.MyUser, characterBeforeChange);
        characterBeforeChange = null;
        if (origin != null && origin != user.MainChara)
            user.Run(user.CharacterChangeBattle(origin, null, playChangeAnimeFlag: false, isPlayChangeVoice: true));
    }

    /// <summary>What the player's own character of that body wears and can do. It gets null if the player has none.</summary>
    public static IEnumerator SetupCharaEquipByGettedCharas(int baseCharaId, Action<UserCharacter?> onComplete)
    {
        var user = UserManager.I.MyUser;
        yield return user.SetupPlayableCharacters();
        onComplete(user.PlayableCharacters.FirstOrDefault(one => one.BaseCharaId == baseCharaId));
    }
}
