/*
 * Books the contents of opened capsules in the local data. Take removes the capsules, applies each
 * result, queues super skills and brings new characters into the party. Abilities and the need for
 * a reload are only noted, in openedAbilities and mustReload, until OnCompleteCloseTween passes
 * them on through ApplyAbilities and TellRoom. changeSkills is filled anew by each Take and worked
 * off by OpenChangeSSkillIfNeed, which shows one dialog after the other and sends a request for an
 * offered skill that the player accepts.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// What opened capsules change: belongings, characters, abilities and super skills.
public sealed partial class PanelDeveloping
{
    /// <summary>They count when the screen has closed.</summary>
    readonly List<AbilityNotifyData> openedAbilities = [];

    readonly Queue<ChangeSkillDialogData> changeSkills = [];
    bool mustReload;

    /// <summary>
    /// Looks only among the characters in the field, by the id of the player's own character. Null
    /// means that there is no local user or that the character is not in the party.
    /// </summary>
    static Character? FindMember(long userCharaId) =>
        LocalPlayer.User() is { } user ? user.Charas.Find(member => member.DataSet.UserCharacterId == userCharaId) : null;

    /// <summary>Books what was in the capsules, which are gone now.</summary>
    IEnumerator Take(List<UserCore> cores, List<CoreResult> results, List<CoreResultUserSuperSkill>? superSkills, UserDeck? deck)
    {
        // Set before anything that waits, so the room is told on closing even if the rest is cut
        // short.
        mustReload = true;
        PageCores.RemoveAll(cores.Contains);
        // The count may lag behind the capsules: 2 known and 3 opened gives 0, not -1.
        UserManager.I.UserCoreCompletedCount = System.Math.Max(UserManager.I.UserCoreCompletedCount - cores.Count, 0);
        foreach (var result in results)
            ApplyResult(result);
        ApplySuperSkill(superSkills ?? []);
        if (deck is not null)
            yield return WelcomeMembers(results, deck);
    }

    void ApplyResult(CoreResult result)
    {
        // The first kind found wins, so a result with both an item and a recipe books only the
        // item. Money and bonus below are tested apart and come on top of it.
        if (result.AbilityNotifyData is { } gain)
            openedAbilities.Add(gain);
        else if (result.EvolutionInfo is { } grown)
            Evolve(grown);
        else if (result.Item is { } item)
            TakeItem(ItemIds.Amount(item.ItemId, item.Amount));
        else if (result.RecipeId > 0)
            TakeItem(ItemIds.Amount(result.RecipeId));

        // Both amounts are added before the test: 30 and 20 are booked once as 50, and a sum of 0
        // books nothing.
        if (result.Money + result.ExchangedMoney is > 0 and var money)
            UserManager.I.Money += money;
        if (result.Bonus is { } bonus)
            TakeItem(bonus);
    }

    void TakeItem(GeneralItem prize)
    {
        GlobalDataManager.I.ItemManager.AddItemData(prize);
        // The event item's own count must rise as well, because UpdateEventItemNum writes its
        // label from it.
        if (eventItem?.Id == prize.Id)
            eventItem.Amount += prize.Amount;
    }

    void Evolve(EvolutionInfo grown)
    {
        var character = grown.Character;
        // One result can climb several grades. Two steps with two new abilities each add four
        // entries, which then wait like abilities that came straight from a capsule.
        foreach (var step in grown.Grades ?? [])
            foreach (var ability in step.NewAbilities ?? [])
                openedAbilities.Add(new() { Character = character, Levelup = new() { Id = ability.AbilityId, Lv = ability.AbilityLevel } });
        if (FindMember(character.Id) is Human human)
        {
            // The new record goes in first, so that the status is worked out from it.
            human.SetupUserCharacterModel(character);
            human.CalcCurrentStatus();
        }

        // Keeps the best grade so far: with 7 stored, a character of grade 5 changes nothing.
        if (UserManager.I.MyUserModel is { } user)
            user.EvaluationAtk = System.Math.Max(user.EvaluationAtk, character.Grade);
    }

    /// <summary>New friends join the party in the field, if there is room.</summary>
    static IEnumerator WelcomeMembers(List<CoreResult> results, UserDeck deck)
    {
        if (LocalPlayer.User() is not { } user)
            yield break;
        // The |= keeps a flag that an earlier result has set.
        user.WillUpdatePlayableCharacters |= results.Exists(static result => result.Character is not null);
        // Compares the party in the field with the filled slots of the deck; an id of 0 is an
        // empty slot. Three characters for three filled slots means that nobody is missing.
        if (user.Charas.Count >= deck.DeckCharas.Count(static slot => slot is { UserCharaId: > 0 }))
            yield break;
        EventManager.I.FirstChara.OnSatisfyCondition();
        // Adds only characters from these results. One that is in the deck but neither in the
        // field nor among the results is passed over.
        foreach (var slot in deck.DeckCharas)
            if (FindMember(slot.UserCharaId) == null && results.Find(result => result.Character?.Id == slot.UserCharaId)?.Character is { } friend)
                yield return user.AddDeckChara(friend);
        if (UIManager.I.PanelDabpad.Alive() is { } pad)
            user.Run(pad.SkillButtons.Init(user.MainChara));
    }

    void ApplySuperSkill(List<CoreResultUserSuperSkill> superSkills)
    {
        changeSkills.Clear();
        // A skill that is set already takes effect here and is queued only as news. Otherwise each
        // candidate becomes a question of its own, so three candidates give three dialogs.
        foreach (var gained in superSkills)
            if (gained.SetUserSuperSkill is { SuperSkillId: > 0 } set)
            {
                ChangeSpecialSkill(gained.CharaId, set.SuperSkillId);
                changeSkills.Enqueue(new(gained.CharaId, set, IsSet: true));
            }
            else
                foreach (var offered in gained.CandidateUserSuperSkills ?? [])
                    changeSkills.Enqueue(new(gained.CharaId, offered, IsSet: false));
    }

    static void ChangeSpecialSkill(long userCharaId, int skillId)
    {
        // The change runs on CharacterManager and is not waited for; callers go on at once.
        if (FindMember(userCharaId) is Human human)
            CharacterManager.I.Run(human.ChangeSpecialSkill(skillId));
    }

    /// <summary>Tells of new super skills, and lets the player choose.</summary>
    IEnumerator OpenChangeSSkillIfNeed()
    {
        // The tutorial is tested before the queue is touched, so during it the entries stay where
        // they are.
        while (!IsPlayingTutorial && changeSkills.TryDequeue(out var next))
        {
            var member = FindMember(next.UserCharaId);
            // The entry has left the queue by now, so one whose character is not in the field or
            // whose skill has no master data is dropped for good.
            if (member == null || member.DataSet.UserCharacter is not { } owner
                || Tables.MasterDataSkills.Get(next.Skill.SuperSkillId) is not { } skill)
                continue;
            var answer = new Answer();
            var key = next.IsSet ? MessageKey.COREMACHINE_SKILLSET : MessageKey.COREMACHINE_SKILLCONFIRM;
            UIManager.I.OpenDialog(
                Message(key, member.DataSet.MasterBaseCharacter?.Name ?? "", skill.Name, skill.Desc, ProfileTexts.NameOfSuperSkill(owner)), next.IsSet ? DialogType.Close : DialogType.YesNo, answer.Yes, answer.No);
            yield return answer;
            // Closing the news about a skill that is set must not equip it again, so only an
            // offered one goes on to Equip.
            if (answer.IsYes && !next.IsSet)
                yield return Equip(owner, next.Skill);
        }
    }

    static IEnumerator Equip(UserCharacter owner, UserSuperSkill skill)
    {
        var before = owner.EquippedSuperSkills ?? [];
        // EquipSuperSkill works on this copy, which leaves the old list untouched for the way back
        // if the request fails. The change comes before the request because the request sends the
        // list from the owner.
        owner.EquippedSuperSkills = [.. before];
        CharacterUtils.EquipSuperSkill(owner, skill);
        var request = NetworkManager.Request(new CharaEquipApi
        {
            Param =
            {
                UserCharaId = owner.Id,
                UserCharaEquips = new UserCharaEquip { HeadId = owner.Head?.Id ?? 0, BodyId = owner.Body?.Id ?? 0, WeaponId = owner.Weapon?.Id ?? 0 },
                UserSuperSkills = owner.EquippedSuperSkills,
            },
        });
        yield return request;
        if (request.Response is null)
            owner.EquippedSuperSkills = before;     // the request has told the player
        else
            ChangeSpecialSkill(owner.Id, skill.SuperSkillId);
    }

    /// <summary>Characters are better now at what capsules have taught them.</summary>
    void ApplyAbilities()
    {
        // Without a local user the method returns before Clear, so the entries are kept for a
        // later call.
        if (openedAbilities.Count == 0 || LocalPlayer.User() is not { } user)
            return;
        foreach (var gain in openedAbilities)
            if (user.GetAbilityController(FindMember(gain.Character.Id)) is { } controller)
                controller.OnReceiveAbilityCore(gain);
        openedAbilities.Clear();
        UIManager.I.Run(user.SyncSkillIcon());
    }

    /// <summary>The room reads the player's record anew, if there is one. A new room does so by itself.</summary>
    void TellRoom()
    {
        // The flag is lowered afterwards, so one batch of opened capsules makes the room reload
        // once, however often this is called.
        if (mustReload)
            ReloadInfo.Send([ReloadType.User]);
        mustReload = false;
    }

    /// <summary>A super skill that is set already, or offered.</summary>
    readonly record struct ChangeSkillDialogData(long UserCharaId, UserSuperSkill Skill, bool IsSet);
}
