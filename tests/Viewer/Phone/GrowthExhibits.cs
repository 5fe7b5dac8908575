/*
 * Builds the viewer's stages for presents, abilities, achievements, titles and missions. All but
 * Missions come from PeopleExhibits.App: it opens the trial stage, runs the given answer, which
 * registers canned replies by address with SampleWeb, then creates the app's panel, sets it up and
 * runs an optional follow-up on the opened app. Missions asks for no replies and puts its rows
 * straight on the stage. The replies are built from the sample tables, so most ids in them point
 * at rows that exist there.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>What a player has earned, and what waits for him.</summary>
static class GrowthExhibits
{
    /// <summary>
    /// The reply carries the capsules and up to twelve items, while TotalNum speaks of 64 on three
    /// pages. Items get Ids 1 to 12. Only i == 1, so Id 2, runs out, three days from now; the
    /// others keep the default date. The two texts take turns by even and odd i.
    /// </summary>
    public static readonly Action<Stage> Presents = PeopleExhibits.App(PresentScreen.Build, static () => SampleWeb.Open(("/present/list", new PresentListApiResponse
    {
        Page = 1, MaxPage = 3, TotalNum = 64,
        UserPresents = [Capsules(3), .. new MasterTables().Item.Take(12).Select(static (item, i) => new UserPresent
        {
            Id = i + 1, Info = i % 2 == 0 ? "入学おめでとう！" : "文化祭の のこりです", ExpireAt = i == 1 ? DateTime.UtcNow.AddDays(3) : default,
            Item = new GeneralItem { Category = ItemCategory.Item, Type = item.Type, Id = item.Id, Amount = i + 1 },
        })],
    })));

    /// <summary>Somebody has sent a job.</summary>
    public static readonly Action<Stage> JobPresent = PeopleExhibits.App(PresentScreen.Build, static () =>
    {
        Settings.Set("IsFirstGetJob", 0);       // no help here
        // The result is used without a check, so the Item table must hold a row of type
        // JobReleaseItem.
        var job = new MasterTables().Item.Find(static item => item.Type == ItemSubCategory.JobReleaseItem)!;
        var present = new UserPresent { Id = 1, Info = "部長より", Item = new GeneralItem { Category = ItemCategory.Item, Type = job.Type, Id = job.Id, Amount = 1 } };
        // One present object serves both replies, so what the list shows is also what is handed
        // out. The job's id is the item's id without its millions: an item 12000345 would give job
        // 345. Ability[1] needs at least two rows in that table. The follow-up waits half a second
        // before it touches the present, because First fails while no button is active.
        SampleWeb.Open(
            ("/present/list", new PresentListApiResponse { Page = 1, MaxPage = 1, TotalNum = 1, UserPresents = [present] }),
            ("/present/get", new PresentGetApiResponse
            {
                User = UserManager.I.MyUserModel!, UserItems = [], UserFoods = [], ActiveBadgeList = [], UserPresents = [present], Page = 1, MaxPage = 1, TotalNum = 1,
                Job = new GachaJob { JobId = job.Id % 1_000_000, AbilityId = new ServerTables().Ability[1].AbilityId },
            }));
    }, static app => app.After(0.5, () => app.OnTouchPresent(PeopleExhibits.First<PresentButton>(app))));

    /// <summary>ひなた has won two jobs, and all have something new to show.</summary>
    public static readonly Action<Stage> Abilities = Skills(isNews: true);

    /// <summary>Somebody uncovers what is new as soon as he may.</summary>
    public static readonly Action<Stage> NewAbilities = Skills(isNews: true, static app => app.Every(1, 0.5, () =>
    {
        // The rows are gathered anew each time this step repeats, so rows that have become active
        // since the last time are found too. Rows without IsGetAnimation are left alone, as a
        // click on them would do something else than uncover.
        List<AbilityListButton> rows = [];
        app.GetAll(Scope.Children, rows, activeOnly: true);
        foreach (var row in rows)
            if (row.IsGetAnimation)
                row.OnClick();
    }));

    /// <summary>
    /// With isNews false each talent's PrevLevel equals its level. The switch to the job tab comes
    /// one second after the app has opened.
    /// </summary>
    public static readonly Action<Stage> JobAbilities = Skills(isNews: false, static app => app.After(1, () => app.TabButtonClick(AbilityListViewType.Job)));

    /// <summary>The first title of each stat is earned, the second under way.</summary>
    public static readonly Action<Stage> Achievements = PeopleExhibits.App(AchievementScreen.Build, static () => SampleWeb.Open(
        ("/achievement/unlocked-list", new AchievementUnlockedListApiResponse { UnlockedAchievemetIds = ["first_craft", "patrol", "angler"] })));

    /// <param name="explained">One of them, or −1.</param>
    public static Action<Stage> Titles(int explained = -1) => PeopleExhibits.App(TitleTreeScreen.Build, static () =>
    {
        // GroupBy is lazy, so both lists below run through the titles again, but the groups come
        // in the same order each time, that in which their types first appear. Within a group the
        // titles keep the table's order, which decides what row Status gets.
        var columns = new MasterTables().HonoraryTitle.GroupBy(static title => title.MissionEnchantType);
        // Effects are taken from the first title of each column alone, to agree with Status, which
        // marks just row 0 as cleared.
        SampleWeb.Open(("/honorary-title/list", new HonoraryTitleListApiResponse
        {
            UserTitleMissionStatuses = [.. columns.Select(static column =>
                new UserTitleMissionStatusList { MissionEnchantType = column.Key, UserTitleMissionStatuses = [.. column.Select(Status)] })],
            EnchantEffects = [.. columns.SelectMany(static column => column.First().EnchantEffects)],
        }));
    }, app => app.After(0.6, () =>
    {
        // The number counts the active titles in the order in which GetAll finds them, so it must
        // be smaller than their count. With −1 the list is gathered but nothing is clicked.
        List<HonoraryTitleListItem> titles = [];
        app.GetAll(Scope.Children, titles, activeOnly: true);
        if (explained >= 0)
            app.OnClickInfo(titles[explained]);
    }));

    /// <summary>One under way, one done, and how many there are.</summary>
    public static void Missions(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<AlphaGroup>("Missions");
        kit.Ground(panel);
        for (var i = 0; i < 3; i++)
            TitleTreeScreen.Mission(kit, panel, Place.Top(140 + 110 * i));
        // The three rows were placed at 140, 250 and 360. They are looked up in what Show returns,
        // not in the panel built above, and the indexes below rely on all three being found.
        List<HonoraryTitleMissionUI> rows = [];
        stage.Show(panel).GetAll(Scope.Children, rows);
        var mission = new MasterMission { Title = "ノリガエルを{0}体たおす", NeedNum = 20 };
        // Both of the first rows share one mission that needs 20: 7 of 20 is under way, 20 of 20
        // is done. The third row uses the other SetUp, which takes two plain numbers and no
        // mission.
        rows[0].SetUp(new UserMission { Progress = 7 }, mission);
        rows[1].SetUp(new UserMission { Progress = 20 }, mission);
        rows[2].SetUp(1, 2);
    }

    /// <summary>
    /// Makes the party at once, when the static fields are set, and not each time the stage opens.
    /// The same objects go into the reply and, through the last argument, to the app before its
    /// Setup, so both speak of the same characters. A change to one of them stays for the next
    /// opening.
    /// </summary>
    static Action<Stage> Skills(bool isNews, Action<PanelSmartPhoneNewAbility>? onOpened = null)
    {
        var tables = new MasterTables();
        // Up to three pupils, each at grade 3, with the first equipment that fits his weapon type;
        // a type without equipment fails here. Only the first job is enabled, and the levels
        // climb: with FirstLevel 1 for all, three jobs get 1, 2 and 3.
        List<UserCharacter> party = [.. tables.PlayerCharacter.Take(3).Select(pupil => new UserCharacter
        {
            Id = pupil.Id, PlayerCharaId = pupil.Id, BaseCharaId = pupil.BaseCharaId, Grade = 3, GradeExp = 400, SuperSkills = [], EquippedSuperSkills = [],
            Weapon = new UserEquipment { Id = 1, EquipmentId = tables.Equipment.Find(row => row.WeaponType == pupil.WeaponType)!.Id },
            Jobs = [.. tables.PlayerCharacterJob.Where(job => job.PlayerCharaId == pupil.Id).Select(static (job, i) =>
                new UserCharacterJob { PlayerCharacterJobId = job.Id, Level = job.FirstLevel + i, IsEnabled = i == 0 ? 1 : 0 })],
        })];
        // A character gets the talents that are his own and those of his jobs. The index i counts
        // within this filtered list, so levels start over for each character.
        return PeopleExhibits.App(
            AbilityListScreen.Build,
            () => SampleWeb.Open(
                ("/ability/list", new AbilityListApiResponse
                {
                    UserCharacters = party, AbilityGainExpTypeCondDescs = [],
                    UserCharacterAbilityArray = [.. party.Select(one => new UserCharacterAbilitiesForDisplay
                    {
                        UserCharaId = one.Id, NeedExpToNextGrade = 500, Abilities = [.. new ServerTables().Ability
                            .Where(talent => talent.PlayerCharaId == one.PlayerCharaId || one.Jobs.Exists(job => job.PlayerCharacterJobId == talent.JobId))
                            .Select((talent, i) => Ability(talent, one.Grade, i, isNews))],
                    })],
                }),
                ("/ability/update-prev-level-list", new AbilityUpdatePrevLevelListApiResponse { Success = true, UserCharacterAbilities = [] })),
            onOpened, app => app.SetupUserCharacters(party));
    }

    static UserCharacterAbilityForDisplay Ability(WorldAbility talent, int grade, int i, bool isNew)
    {
        // A talent that asks for a higher grade has level 0, which makes it unacquired below. The
        // others go round 1, 2, 3: i = 4 gives 1 + 4 % 3 = 2.
        var level = talent.Grade > grade ? 0 : 1 + i % 3;
        // For an acquired talent that is new, an even i sets PrevLevel to 0, as if just learned,
        // and an odd i sets it one below: i = 4 goes from 0 to 2, i = 5 from 2 to 3. Otherwise
        // both levels are equal.
        return new()
        {
            ReqGrade = talent.Grade, PlayerCharaJobId = talent.JobId, LockState = level == 0 ? AbilityLockState.Unacquired : AbilityLockState.Acquired,
            Ability = new UserCharacterAbility { AbilityId = talent.AbilityId, AbilityLevel = (sbyte)level, PrevLevel = isNew ? i % 2 * (level - 1) : level },
        };
    }

    /// <summary>
    /// Id 100 keeps this present apart from the items beside it, which end at 12. The Type is
    /// worked out from the core's own id, so the two can't disagree.
    /// </summary>
    static UserPresent Capsules(int amount)
    {
        var core = new MasterTables().Core[0];
        return new()
        {
            Id = 100, Info = "ふくびきの のこりです", CoreRare = CoreRare.A,
            Item = new GeneralItem { Category = ItemCategory.StarCore, Type = ItemIds.Kind(core.Id), Id = core.Id, Amount = amount },
        };
    }

    /// <summary>
    /// Reports the first mission of the title only, so each title needs one. With NeedNum 20, row 0
    /// gives 20 * 2 / 2 = 20 and is clear, row 1 gives 10 and row 2 gives 0. The product comes
    /// before the division, because (2 - row) / 2 in whole numbers would already be 0 for row 1.
    /// </summary>
    static UserTitleMissionStatus Status(MasterHonoraryTitle title, int row) => new()
    {
        HonoraryTitleId = title.Id,
        UserMissionGroup = new()
        {
            Status = row == 0 ? UserMissionStatus.Clear : UserMissionStatus.During,
            ChildUserMissions = [new UserMission { MissionId = title.MasterMissions[0].Id, Progress = title.MasterMissions[0].NeedNum * (2 - row) / 2 }],
        },
    };
}
