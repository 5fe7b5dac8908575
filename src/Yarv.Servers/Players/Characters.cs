/*
 * Creates the player's characters, raises their grades, abilities and jobs, and turns them into
 * the records that clients get. LearnAbilities runs after a new job or grade and adds only what is
 * missing, so running it again does no harm. The job whose IsEnabled is set and the weapon held
 * decide which abilities count and which skills there are, so a change of either shows in the next
 * ToRecord, which reckons these afresh. Wishes that can't be granted end in a Refusal before the
 * character is changed.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The player's characters: what they wear, how they grow, and what follows from it.</summary>
sealed class Characters(Player player)
{
    /// <summary>Skills that everybody has: feelings, using items, collecting, changing places.</summary>
    static readonly int[] SharedSkillGroups = [1001, 2001];

    /// <summary>
    /// Percentage points on the base values, which BaseParams adds together instead of compounding
    /// them.
    /// </summary>
    const int PercentPerGrade = 5;
    const int PercentPerJobLevel = 2;

    WorldData World => player.Game.World;

    /// <summary>Whom the player steers: the leader, unless he has changed to another one of the party.</summary>
    public OwnedCharacter Played =>
        player.Decks.Current.DeckCharas.Exists(member => member.UserCharaId == player.Place.CharaId)
        && player.State.Characters.Find(owned => owned.Id == player.Place.CharaId) is { } character
            ? character
            : player.Decks.Leader;

    public OwnedCharacter this[long id] =>
        player.State.Characters.Find(character => character.Id == id)
        ?? throw new Refusal(StatusCode.ErrCharNotPossession, "そのキャラクターは仲間にいません。");

    public bool Owns(long id) => player.State.Characters.Exists(character => character.Id == id);

    public OwnedCharacter Add(int playerCharaId)
    {
        var character = new OwnedCharacter { Id = player.NextId(), PlayerCharaId = playerCharaId };
        // The job of type 1 is switched on at once. Without such a job the character goes by the
        // weapon type of its master row.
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
        // Comes after the first job is in the list, because the talents of that job are learned
        // here too.
        LearnAbilities(character);
        // LearnAbilities leaves PrevLevel unset; setting it here keeps the abilities a character
        // starts with from looking newly risen.
        foreach (var ability in character.Abilities)
            ability.PrevLevel = ability.AbilityLevel;
        return character;
    }

    /// <summary>Brings the character along if the player doesn't have it yet.</summary>
    /// <returns>False for a job that the character has already.</returns>
    public bool AddJob(int jobId)
    {
        var job = World.Jobs[jobId];
        var owned = player.State.Characters.Find(character => character.PlayerCharaId == job.PlayerCharaId);
        var character = owned ?? Meet(job.PlayerCharaId);
        // A character met just now may have received this very job from Add; that still counts as
        // new, so the answer is true.
        if (character.Jobs.Exists(one => one.PlayerCharacterJobId == jobId))
            return owned is null;
        // IsEnabled isn't set, so the job rests until ChangeJob turns it on.
        character.Jobs.Add(new UserCharacterJob { UserCharaId = character.Id, PlayerCharacterJobId = jobId, Level = job.FirstLevel });
        LearnAbilities(character);
        return true;
    }

    /// <summary>A new friend has his own things on.</summary>
    OwnedCharacter Meet(int playerCharaId)
    {
        var character = Add(playerCharaId);
        if (World.NewPlayer.Friends?.Find(friend => friend.PlayerCharaId == playerCharaId) is { } look)
            Registration.Dress(player, character, look);
        return character;
    }

    /// <summary>Experience beyond the highest grade is lost.</summary>
    /// <returns>Grade by grade how the gauge moves, up to where it stands now; at least one step.</returns>
    public List<GradeUpInfo> GainExp(OwnedCharacter character, int exp)
    {
        var highest = World[GeneralParamsGroupId.MaxPlayerCharaGrade];
        List<GradeUpInfo> steps = [];
        do
        {
            // Take 450 points at grade 1 with an empty gauge. Grade 1 needs 100, so the first step
            // ends at 100 of 100 and 350 are left; grade 2 needs 400, so the second ends at 350 of
            // 400.
            var (need, known) = (ExpToNext(character.Grade), character.Abilities.Count);
            var step = new GradeUpInfo { Grade = character.Grade, BeforeExp = character.GradeExp, NeedExp = need, NewAbilities = [] };
            steps.Add(step);
            // At the highest grade both the gauge and the rest of the points are emptied, so the
            // step ends at 0 and the loop with it.
            if (character.Grade >= highest)
                exp = character.GradeExp = 0;
            else if (exp < need - character.GradeExp)
                (character.GradeExp, exp) = (character.GradeExp + exp, 0);
            else
            {
                exp -= need - character.GradeExp;
                (character.Grade, character.GradeExp, step.AfterExp) = (character.Grade + 1, 0, need);
                LearnAbilities(character);
                // LearnAbilities appends to the list, so whatever lies beyond the count noted
                // above is new.
                step.NewAbilities = character.Abilities[known..];
                // Goes on to the loop's condition, which holds because AfterExp equals NeedExp.
                // The next step is therefore made even with no points left, and shows the empty
                // gauge of the new grade.
                continue;
            }

            step.AfterExp = character.GradeExp;
        }
        while (steps[^1].AfterExp == steps[^1].NeedExp);
        // Brings abilities within the grade that are still missing, even when no grade was gained.
        LearnAbilities(character);
        return steps;
    }

    /// <summary>Practice with everything that counts now.</summary>
    /// <returns>What has risen by it.</returns>
    public List<UserCharacterAbility> Practise(OwnedCharacter character, int exp)
    {
        List<UserCharacterAbility> risen = [];
        foreach (var ability in CountingAbilities(character))
        {
            var before = ability.AbilityLevel;
            // Each ability gets the full amount, not a share. True also comes back when only the
            // gauge has moved, so the levels are compared.
            if (Practise(ability, exp) && ability.AbilityLevel > before)
                risen.Add(ability);
        }

        return risen;
    }

    /// <returns>False at the highest level, where nothing is left to learn.</returns>
    public bool Practise(UserCharacterAbility ability, int exp)
    {
        if (!CanRise(ability))
            return false;
        var row = World.Abilities[ability.AbilityId];
        ability.AbilityExp += exp;
        // Each level takes its own cost off the gauge. At level 1, with an Exp2 of 100 and an Exp3
        // of 300, 250 points make level 2 with 150 left. The loop ends at MaxLevel, where the rest
        // is dropped.
        for (int need; ability.AbilityLevel < row.MaxLevel && ability.AbilityExp >= (need = ExpTo(row, ability.AbilityLevel + 1)); ability.AbilityLevel++)
            ability.AbilityExp -= need;
        if (ability.AbilityLevel == row.MaxLevel)
            ability.AbilityExp = 0;
        return true;
    }

    /// <summary>Of those that count now the first that can still rise; any other if none can.</summary>
    public UserCharacterAbility AbilityToPractise(OwnedCharacter character)
    {
        var counting = CountingAbilities(character);
        // The last resort is the first ability known, so the character must have at least one.
        return counting.Find(CanRise) ?? counting.FirstOrDefault() ?? character.Abilities[0];
    }

    bool CanRise(UserCharacterAbility ability) => World.Abilities.TryGetValue(ability.AbilityId, out var row) && ability.AbilityLevel < row.MaxLevel;

    /// <summary>
    /// The cost of reaching a level from the one below; level 1 reads Exp1. Past the tenth the
    /// answer is 0, not an exception.
    /// </summary>
    static int ExpTo(MasterAbility row, int level) =>
        new[] { row.Exp1, row.Exp2, row.Exp3, row.Exp4, row.Exp5, row.Exp6, row.Exp7, row.Exp8, row.Exp9, row.Exp10 }.ElementAtOrDefault(level - 1);

    /// <summary>Brings what the character's grade brings. The app shows it as new.</summary>
    void LearnAbilities(OwnedCharacter character)
    {
        // Walks over the talents, not the abilities, so the list of abilities may grow during the
        // loop.
        foreach (var talent in TalentsOf(character).Where(talent => talent.Grade <= character.Grade))
        {
            if (!character.Abilities.Exists(known => known.AbilityId == talent.AbilityId))
                character.Abilities.Add(new UserCharacterAbility { UserCharaId = character.Id, AbilityId = talent.AbilityId, AbilityLevel = 1 });
            // Asked for known abilities as well, so a super skill that is still missing is made up
            // for.
            LearnSuperSkill(character, talent.AbilityId);
        }
    }

    /// <summary>What the character can learn by itself and by its jobs.</summary>
    IEnumerable<WorldAbility> TalentsOf(OwnedCharacter character) =>
        World.Talents[character.PlayerCharaId].Concat(character.Jobs.SelectMany(job => World.JobTalents[job.PlayerCharacterJobId]));

    /// <summary>Without those of its other jobs.</summary>
    public List<UserCharacterAbility> UsableAbilities(OwnedCharacter character)
    {
        // Jobs with IsEnabled 0 rest; the character keeps their abilities, but they are left out
        // here.
        var resting = character.Jobs.Where(static job => job.IsEnabled == 0)
            .SelectMany(job => World.JobTalents[job.PlayerCharacterJobId]).Select(static talent => talent.AbilityId).ToHashSet();
        return character.Abilities.FindAll(ability => !resting.Contains(ability.AbilityId));
    }

    /// <summary>Some abilities are for one type of weapon. Without it they give nothing, neither in fights nor on screens.</summary>
    List<UserCharacterAbility> CountingAbilities(OwnedCharacter character)
    {
        var held = player.Wardrobe.WeaponTypeOf(character.Equip.WeaponId);
        // A condition of 0 fits any weapon, and an ability without a row in World.Abilities counts
        // too.
        return UsableAbilities(character).FindAll(
            ability => !World.Abilities.TryGetValue(ability.AbilityId, out var row) || row.AbilityEnabledCondId1 == 0 || row.AbilityEnabledCondId1 == held);
    }

    void LearnSuperSkill(OwnedCharacter character, int abilityId)
    {
        if (!World.Abilities.TryGetValue(abilityId, out var ability) || ability.SuperSkillId == 0
            || character.SuperSkills.Exists(known => known.AbilityId == abilityId))
            return;
        var skill = new UserSuperSkill
        {
            Id = player.NextId(), SuperSkillId = ability.SuperSkillId, AbilityId = abilityId, Level = 1, WeaponType = (WeaponType)ability.AbilityEnabledCondId1,
        };
        character.SuperSkills.Add(skill);
        // The first skill for a type of weapon is put on by itself. One for any weapon isn't,
        // because only EquipSuperSkills can say which type it is meant for.
        if (skill.WeaponType != WeaponType.None && !character.EquippedSuperSkills.Exists(other => other.WeaponType == skill.WeaponType))
            character.EquippedSuperSkills.Add(skill);
    }

    /// <summary>
    /// Grade 1 needs 100, grade 2 needs 400 and grade 10 needs 10000. The gauge starts at 0 in each
    /// grade, so these aren't totals.
    /// </summary>
    static int ExpToNext(int grade) => 100 * grade * grade;

    /// <summary>What the character's job allows, or what it is born to.</summary>
    public IEnumerable<int> UsableWeapons(OwnedCharacter character) => CurrentJob(character) is { } owned
        ? ((int[])[World.Jobs[owned.PlayerCharacterJobId].WeaponType1, World.Jobs[owned.PlayerCharacterJobId].WeaponType2]).Where(type => type > 0)
        : [World.PlayerCharacters[character.PlayerCharaId].WeaponType];

    public int GenderOf(OwnedCharacter character) =>
        World.BaseCharacters.GetValueOrDefault(World.PlayerCharacters[character.PlayerCharaId].BaseCharaId)?.Gender ?? 0;

    /// <summary>Equips one super skill for each type of weapon. Those for any weapon say for which one they are meant.</summary>
    public void EquipSuperSkills(OwnedCharacter character, IEnumerable<UserSuperSkill> wish)
    {
        List<UserSuperSkill> equipped = [];
        foreach (var one in wish)
        {
            // Only the id and, for a skill that fits any weapon, the type are taken from the wish;
            // the rest comes from what the character has learned.
            var owned = character.SuperSkills.Find(known => known.Id == one.Id)
                ?? throw new Refusal(StatusCode.ErrCharNotAvailable, "その奥義は、まだおぼえていません。");
            var type = owned.WeaponType != WeaponType.None ? owned.WeaponType : one.WeaponType;
            // The first wish for a type wins; later ones are passed over, as are undefined types.
            // A new object is made so that the learned skill keeps its own type, None.
            if (Enum.IsDefined(type) && !equipped.Exists(other => other.WeaponType == type))
                equipped.Add(new()
                {
                    Id = owned.Id, SuperSkillId = owned.SuperSkillId, AbilityId = owned.AbilityId, Level = owned.Level, WeaponType = type,
                });
        }

        // Set only at the end, so a refusal on the way leaves the old choice. An empty wish takes
        // everything off.
        character.EquippedSuperSkills = equipped;
    }

    /// <summary>The character begins anew with the skill of its weapon, and drops what the job can't use.</summary>
    public void ChangeJob(OwnedCharacter character, int jobId)
    {
        if (!character.Jobs.Exists(job => job.PlayerCharacterJobId == jobId))
            throw new Refusal(StatusCode.ErrCharNotAvailable, "そのジョブは、まだ使えません。");
        // Read before DropUnfit, which may take the weapon off.
        var held = (WeaponType)player.Wardrobe.WeaponTypeOf(character.Equip.WeaponId);
        // Removing first keeps it to one skill for the type. If the character has learned none for
        // this weapon, the place stays empty.
        character.EquippedSuperSkills.RemoveAll(skill => skill.WeaponType == held);
        if (held != WeaponType.None && character.SuperSkills.Find(skill => skill.WeaponType == held) is { } own)
            character.EquippedSuperSkills.Add(own);
        // CurrentJob goes by this flag, so it must be set before DropUnfit judges what fits.
        foreach (var job in character.Jobs)
            job.IsEnabled = job.PlayerCharacterJobId == jobId ? 1 : 0;
        player.Wardrobe.DropUnfit(character);
    }

    /// <summary>Raises a job by a level, for what that takes.</summary>
    /// <returns>The item that was used, with what is left of it.</returns>
    public UserItem BreakLimit(OwnedCharacter character, int jobId, int level)
    {
        var job = character.Jobs.Find(job => job.PlayerCharacterJobId == jobId)
            ?? throw new Refusal(StatusCode.ErrCharNotAvailable, "そのジョブは、まだ使えません。");
        // Only the very next level is accepted, so the same request sent twice raises the job
        // once: at level 4 the wish for 5 passes, and after that only 6 would.
        if (level != job.Level + 1 || level > World.Jobs[jobId].MaxLevel
            || World.JobMaterials.Find(row => row.PlayerCharacterJobId == jobId && row.Level == level) is not { } needed)
            throw new Refusal(StatusCode.ErrCharNotAvailable, "このジョブは、これ以上のびません。");
        if (player.State.Items.Find(stack => stack.ItemId == needed.MaterialId) is not { } stack || stack.Amount < needed.MaterialNum)
            throw new Refusal(StatusCode.ErrItemNotPossessionNum, "材料が足りません。");
        // All checks lie behind, so the material is taken only when the level rises too.
        stack.Amount -= needed.MaterialNum;
        stack.UpdatedAt = player.Game.Clock.Now;
        job.Level = level;
        return stack;
    }

    /// <summary>What the character knows, and what it will learn.</summary>
    public UserCharacterAbilitiesForDisplay ShowAbilities(OwnedCharacter character)
    {
        var usable = UsableAbilities(character);
        return new()
        {
            UserCharaId = character.Id,
            NeedExpToNextGrade = ExpToNext(character.Grade) - character.GradeExp,
            Abilities = [.. TalentsOf(character).Select(talent =>
            {
                // A talent not learned yet gets an ability without a level in its place. One that
                // is known but belongs to a resting job is shown as Locked.
                var known = character.Abilities.Find(ability => ability.AbilityId == talent.AbilityId);
                return new UserCharacterAbilityForDisplay
                {
                    Ability = known ?? new UserCharacterAbility { UserCharaId = character.Id, AbilityId = talent.AbilityId },
                    UnlockConditions = [],
                    ReqGrade = talent.Grade,
                    LockState = known is null ? AbilityLockState.Unacquired : usable.Contains(known) ? AbilityLockState.Acquired : AbilityLockState.Locked,
                    PlayerCharaJobId = talent.JobId,
                };
            })],
        };
    }

    /// <summary>Also those whom the player doesn't have yet.</summary>
    public List<UserCharacter> WithStrangers() =>
    [
        .. ToRecords(),
        .. World.PlayerCharacters.Values.Where(master => !player.State.Characters.Exists(owned => owned.PlayerCharaId == master.Id))
            .Select(master =>
            {
                // Made only for the record and not put into the player's state, so it has no id of
                // its own and no jobs. ToRecord marks it as active, which the next line takes
                // back.
                var stranger = ToRecord(new OwnedCharacter { PlayerCharaId = master.Id });
                stranger.IsActivate = 0;
                return stranger;
            }),
    ];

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
            Abilities = CountingAbilities(character),
            Jobs = character.Jobs,
        };
    }

    /// <summary>
    /// Null if the player has no such piece, which leaves the slot in the record empty.
    /// </summary>
    UserEquipment? Piece(long id) => player.State.Equipments.Find(piece => piece.Id == id);

    BaseParam BaseParams(OwnedCharacter character, MasterPlayerCharacter master)
    {
        // Grade 11 adds 50 and a job 5 levels above its first adds 10, so 160 percent: 250 Hp
        // become 400. Multiplying before dividing keeps fractions from being lost until the last
        // step.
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
        // Without a weapon the type from the master row is used.
        var weaponType = weapon is null ? master.WeaponType : World.Equipments[weapon.EquipmentId].WeaponType;

        List<int> groups = [weaponType, .. SharedSkillGroups];
        var body = World.BaseCharacters.GetValueOrDefault(master.BaseCharaId);
        groups.Add(body?.SkillGroup ?? 0);
        // The second attack group is for WeaponType2 only; with whatever else is held, the first
        // one is taken.
        if (CurrentJob(character) is { } owned && World.Jobs[owned.PlayerCharacterJobId] is var job)
            groups.Add(weaponType == job.WeaponType2 ? job.AtkGroup2 : job.AtkGroup1);
        else
            groups.Add(body?.AtkGroup ?? 0);

        var super = character.EquippedSuperSkills.Find(skill => (int)skill.WeaponType == weaponType);
        // Groups can coincide, for example when several are 0. The second Distinct is needed
        // because several special skills may turn into the same super skill.
        return [.. groups.Distinct()
            .SelectMany(group => World.LearnSkills[group])
            .Where(learned => learned.Level <= character.Grade)
            .Select(learned => super is not null && World.SpecialSkillIds.Contains(learned.SkillId) ? super.SuperSkillId : learned.SkillId)
            .Distinct()];
    }

    /// <summary>
    /// Null when no job is enabled; callers then do without the job's share or fall back on the
    /// character's own values.
    /// </summary>
    static UserCharacterJob? CurrentJob(OwnedCharacter character) => character.Jobs.Find(job => job.IsEnabled > 0);
}
