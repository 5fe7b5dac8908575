using System.Collections.Generic;
using Yarv.Network;
using Yarv.WebAPI.Model;
using AbilityData = Yarv.Proto.Game2room.AbilityData;
using Random = Engine.Random;

namespace Yarv;

/// <summary>Lets one of the player's characters have what its abilities, its equipment and the player's titles give.</summary>
public sealed class AbilityController
{
    /// <summary>Until then, the first lessons only count what is learnt.</summary>
    const int LessonOfAbilities = 47;

    // First line and number of lines of what the character says, for abilities to fight and to live.
    static readonly (int First, int Count) NewToFight = (177, 2);
    static readonly (int First, int Count) NewToLive = (179, 2);
    static readonly (int First, int Count) BetterToFight = (181, 3);
    static readonly (int First, int Count) BetterToLive = (184, 3);

    readonly Character owner;
    readonly AbilityBadges badges;

    public AbilityController(Character owner)
    {
        this.owner = owner;
        var character = owner.DataSet.UserCharacter!;
        badges = AbilityBadges.Load(character.Id);
        owner.EnchantController.SetupAbilities(character);
        owner.EnchantController.SetupEquipmentBonuses(character);
        owner.EnchantController.SetupHonoraryTitles(GlobalDataManager.I.ItemManager.HonoraryTitleIds);
        UpdateOwner();
    }

    /// <summary>What is learnt now is counted, and comes to light with the lesson.</summary>
    public static bool IsBeforeLesson =>
        EventManager.IsValid && EventManager.I.IsTutorial && UserManager.I.MyUserModel is { TutorialStatus: < LessonOfAbilities };

    public static AbilityController? Find(List<AbilityController> list, Character? character) =>
        list.Find(controller => controller.owner == character);

    /// <summary>The player has seen what the character has learnt.</summary>
    public static void ClearUpdateBadges(UserCharacter userCharacter)
    {
        var present = LocalPlayer.User() is { } user
            ? user.GetAbilityController(user.Charas.Find(chara => chara.DataSet.UserCharacterId == userCharacter.Id))
            : null;
        (present?.badges ?? AbilityBadges.Load(userCharacter.Id)).Clear();
    }

    /// <summary>What a level takes; beyond the highest, what that one took.</summary>
    public static int GetNeedExp(MasterAbility masterAbility, int level) =>
        AbilityUtils.GetAbilityExp(masterAbility, System.Math.Min(level, masterAbility.MaxLevel));

    /// <summary>The picture that an ability gives to a skill; 0 for the skill's own.</summary>
    public int GetSkillIconId(int skillId) => owner.EnchantController?.GetSkillIconId(skillId) ?? 0;

    /// <summary>The room says that an ability has grown.</summary>
    public void OnRecieveLevelUp(AbilityData data) => Rise(data.Id, data.Lv, isShown: true);

    /// <summary>A capsule has raised an ability; its own screen shows that.</summary>
    public void OnReceiveAbilityCore(AbilityNotifyData data)
    {
        if (data.Levelup is { } risen)
            Rise(risen.Id, risen.Lv, isShown: false);
    }

    /// <summary>Gives the character all abilities as far as the player has been told of them.</summary>
    public void ApllyAllAbility()
    {
        foreach (var known in AbilityProductionManager.I.GetCharacterAbilityPreviewData(owner.DataSet.UserCharacterId) ?? [])
            if (MasterDataManager.I.MasterAbilities.Get(known.Id) is { } ability)
                owner.EnchantController.AddAbility(ability, known.Level);
        UpdateOwner();
    }

    void Rise(int abilityId, int level, bool isShown)
    {
        badges.OnLevelUp(abilityId, level);
        if (MasterDataManager.I.MasterAbilities.Get(abilityId) is not { } ability)
            return;
        AbilityProductionManager.I.AddAbilityPreviewData(owner.DataSet.UserCharacterId, abilityId, level, 0);
        if (LocalPlayer.Hud() is { } hud)
            hud.NewAbilityButton.BadgeUpdate();
        if (IsBeforeLesson)
            return;

        if (owner.IsMainCharacter)
        {
            Rejoice(ability, level);
            if (level == 1 && ability.ExSkillId > 0 && owner is Human human)
                CharacterManager.I.Run(human.AddExSkill(ability.ExSkillId));
        }

        owner.EnchantController.AddAbility(ability, level);
        UpdateOwner();
        if (isShown && LocalPlayer.Hud() is { } panel)
            panel.ShowIdea();
    }

    void Rejoice(MasterAbility ability, int level)
    {
        var fights = (AbilityType)ability.Type is AbilityType.Battle or AbilityType.UniqueBattle;
        var (first, count) = level == 1 ? fights ? NewToFight : NewToLive : fights ? BetterToFight : BetterToLive;
        owner.PlayVoice(Random.Int(first, first + count), checkVisible: false, checkEvent: false, checkPlaying: true);
    }

    void UpdateOwner()
    {
        owner.CalcCurrentStatus();
        if (owner.IsMainCharacter && LocalPlayer.Hud() is { } hud)
            hud.UpdateSkillSp();
    }
}
