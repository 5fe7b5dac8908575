using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The player's characters: what they wear, how they grow, and what follows from it.</summary>
sealed class Characters(Player player)
{
    /// <summary>Skills that everybody has: feelings, using items, collecting, changing places.</summary>
    static readonly int[] SharedSkillGroups = [1001, 2001];

    const int PercentPerGrade = 5;
    const int PercentPerJobLevel = 2;

    WorldData World => player.Game.World;

    public OwnedCharacter this[long id] =>
        player.State.Characters.Find(character => character.Id == id)
        ?? throw new Refusal(StatusCode.ErrCharNotPossession, "そのキャラクターは仲間にいません。");

    public bool Owns(long id) => player.State.Characters.Exists(character => character.Id == id);

    public OwnedCharacter Add(int playerCharaId)
    {
        var character = new OwnedCharacter { Id = player.NextId(), PlayerCharaId = playerCharaId };
        var firstJob = World.Jobs.Values.FirstOrDefault(job => job.PlayerCharaId == playerCharaId && job.JobType == 1);
        if (firstJob is not null)
            character.Jobs.Add(new UserCharacterJob
            {
                UserCharaId = character.Id,
                PlayerCharacterJobId = firstJob.Id,
                IsEnabled = 1,
                Level = firstJob.FirstLevel,
            });

        player.State.Characters.Add(character);
        LearnAbilities(character);
        foreach (var ability in character.Abilities)
            ability.PrevLevel = ability.AbilityLevel;
        return character;
    }

    /// <summary>Experience beyond the highest grade is lost.</summary>
    public void GainExp(OwnedCharacter character, int exp)
    {
        var highest = World[GeneralParamsGroupId.MaxPlayerCharaGrade];
        character.GradeExp += exp;
        while (character.Grade < highest && character.GradeExp >= ExpToNext(character.Grade))
        {
            character.GradeExp -= ExpToNext(character.Grade);
            character.Grade++;
        }

        if (character.Grade >= highest)
            character.GradeExp = 0;
        LearnAbilities(character);
    }

    /// <summary>Practice with everything that the character knows.</summary>
    /// <returns>What has risen by it.</returns>
    public List<UserCharacterAbility> Practise(OwnedCharacter character, int exp)
    {
        List<UserCharacterAbility> risen = [];
        foreach (var ability in character.Abilities)
        {
            if (!World.Abilities.TryGetValue(ability.AbilityId, out var row) || ability.AbilityLevel >= row.MaxLevel)
                continue;
            ability.AbilityExp += exp;
            var before = ability.AbilityLevel;
            for (int need; ability.AbilityLevel < row.MaxLevel && ability.AbilityExp >= (need = ExpTo(row, ability.AbilityLevel + 1)); ability.AbilityLevel++)
                ability.AbilityExp -= need;
            if (ability.AbilityLevel == row.MaxLevel)
                ability.AbilityExp = 0;
            if (ability.AbilityLevel > before)
                risen.Add(ability);
        }

        return risen;
    }

    static int ExpTo(MasterAbility row, int level) =>
        new[] { row.Exp1, row.Exp2, row.Exp3, row.Exp4, row.Exp5, row.Exp6, row.Exp7, row.Exp8, row.Exp9, row.Exp10 }.ElementAtOrDefault(level - 1);

    /// <summary>Brings what the character's grade brings. The app shows it as new.</summary>
    void LearnAbilities(OwnedCharacter character)
    {
        foreach (var talent in World.Talents[character.PlayerCharaId])
            if (talent.Grade <= character.Grade && !character.Abilities.Exists(known => known.AbilityId == talent.AbilityId))
                character.Abilities.Add(new UserCharacterAbility { UserCharaId = character.Id, AbilityId = talent.AbilityId, AbilityLevel = 1 });
    }

    static int ExpToNext(int grade) => 100 * grade * grade;

    public List<UserCharacter> ToRecords() => [.. player.State.Characters.Select(ToRecord)];

    public UserCharacter ToRecord(OwnedCharacter character)
    {
        var master = World.PlayerCharacters[character.PlayerCharaId];
        return new()
        {
            Id = character.Id,
            PlayerCharaId = master.Id,
            BaseCharaId = master.BaseCharaId,
            IsActivate = 1,
            Grade = character.Grade,
            GradeExp = character.GradeExp,
            Weapon = Piece(character.Equip.WeaponId),
            Head = Piece(character.Equip.HeadId),
            Body = Piece(character.Equip.BodyId),
            AvatarWeapon = Piece(character.Equip.AvatarWeaponId),
            AvatarHead = Piece(character.Equip.AvatarHeadId),
            AvatarBody = Piece(character.Equip.AvatarBodyId),
            SkillIds = SkillIds(character, master),
            EquippedSuperSkills = character.EquippedSuperSkills,
            SuperSkills = character.SuperSkills,
            BaseParams = BaseParams(character, master),
            Abilities = character.Abilities,
            Jobs = character.Jobs,
        };
    }

    UserEquipment? Piece(long id) => player.State.Equipments.Find(piece => piece.Id == id);

    BaseParam BaseParams(OwnedCharacter character, MasterPlayerCharacter master)
    {
        var percent = 100 + PercentPerGrade * (character.Grade - 1);
        if (CurrentJob(character) is { } job)
            percent += PercentPerJobLevel * (job.Level - World.Jobs[job.PlayerCharacterJobId].FirstLevel);

        var first = master.BaseParams ?? new BaseParam();
        return new()
        {
            Hp = first.Hp * percent / 100,
            Sp = first.Sp * percent / 100,
            Atk = first.Atk * percent / 100,
            Def = first.Def * percent / 100,
        };
    }

    List<int> SkillIds(OwnedCharacter character, MasterPlayerCharacter master)
    {
        var weapon = Piece(character.Equip.WeaponId);
        var weaponType = weapon is null ? master.WeaponType : World.Equipments[weapon.EquipmentId].WeaponType;

        List<int> groups = [weaponType, .. SharedSkillGroups];
        if (World.BaseCharacters.TryGetValue(master.BaseCharaId, out var body))
            groups.AddRange([body.AtkGroup, body.SkillGroup]);
        if (CurrentJob(character) is { } owned && World.Jobs[owned.PlayerCharacterJobId] is var job)
            groups.Add(weaponType == job.WeaponType2 ? job.AtkGroup2 : job.AtkGroup1);

        return [.. groups.Distinct()
            .SelectMany(group => World.LearnSkills[group])
            .Where(learned => learned.Level <= character.Grade)
            .Select(learned => learned.SkillId)
            .Distinct()];
    }

    static UserCharacterJob? CurrentJob(OwnedCharacter character) => character.Jobs.Find(job => job.IsEnabled > 0);
}
