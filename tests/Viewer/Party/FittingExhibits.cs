/*
 * Opens the fitting room and the panels around it, with data made from the master tables. Show is
 * the centre: it prepares the character, one plain and one fashion piece for each row of
 * equipment, and a running event, then opens the edit panel and calls itself when that ends.
 * Compare and Lesson start with Show and go on from there, by a coroutine that waits for the panel
 * or by a timer. Jobs and SuperSkill open panels of their own.
 */
using System;
using System.Collections;
using System.Linq;
using Yarv;
using Yarv.Network;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The fitting room, with one of each thing to wear.</summary>
static class FittingExhibits
{
    /// <param name="state">What the player changes first.</param>
    public static Action<Stage> Open(EditState state) => stage => TrialStage.Open(stage, () => Show(state));

    /// <param name="detail">The job to tell about; 0 for the choice alone.</param>
    public static Action<Stage> Jobs(int detail = 0) => stage => TrialStage.Open(stage, () =>
    {
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        var character = UserManager.I.MyUser.MainChara!.DataSet.UserCharacter!;
        // Levels are 1, 2, 3 in the order of the table. With detail 0 the first job is the enabled
        // one, otherwise the job whose id is detail, so the job told about is also the one in use.
        character.Jobs = [.. new MasterTables().PlayerCharacterJob.Where(job => job.PlayerCharaId == character.PlayerCharaId).Select((job, i) =>
            new UserCharacterJob { UserCharaId = character.Id, PlayerCharacterJobId = job.Id, Level = i + 1, IsEnabled = detail == 0 ? i == 0 ? 1 : 0 : job.Id == detail ? 1 : 0 })];
        if (detail == 0)
            UIManager.I.PreparePanel<PanelChangeJob>(panel => panel.Setup(character, null!));
        else
            UIManager.I.ShowPanel<PanelJobDetail>(panel => panel.Setup(null!, character, detail));
    });

    /// <summary>
    /// Takes the first ability that has a super skill. First throws if the tables hold none.
    /// </summary>
    public static void SuperSkill(Stage stage) => TrialStage.Open(stage, static () => UIManager.I.ShowPanel<PanelSuperSkillInformation>(
        static panel => panel.SetParam(new() { SuperSkillId = new MasterTables().Ability.First(static ability => ability.SuperSkillId > 0).SuperSkillId })));

    /// <summary>The player looks at one of his pieces beside the one that his character wears.</summary>
    public static Action<Stage> Compare(PanelEditCharacter.TabType tab) => stage => TrialStage.Open(stage, () =>
    {
        Show(EditState.Battle);
        // Show only asks for the panel, so the choice is left to a coroutine that can wait until
        // it is open.
        UIManager.I.Run(Choose(tab));
    });

    /// <summary>A new player learns to dress his pupil.</summary>
    public static void Lesson(Stage stage) => TrialStage.Open(stage, () =>
    {
        Show(EditState.Battle);
        SampleWeb.Open(("/user/change-tutorial-status", new UserChangeTutorialStatusApiResponse()), ("/chara/equip", new CharaEquipApiResponse()));
        EngineObject.DestroyNow(BattleSceneManager.I.Object);        // events would wait for its field
        UIManager.I.After(4, static () => EventManager.I.PlayEvent(10001004, doCharaFade: false));
    });

    static IEnumerator Choose(PanelEditCharacter.TabType tab)
    {
        // Nothing may touch the draft before the panel is opened, so this looks again each frame.
        // A panel that isn't there yet fails the pattern too.
        while (UIManager.I.FindPanel<PanelEditCharacter>() is not { IsOpened: true })
            yield return null;
        var panel = UIManager.I.FindPanel<PanelEditCharacter>()!;
        var draft = panel.Draft;
        // The sword is put on first, so that there is a known piece to compare with and a super
        // skill for the same weapon type.
        draft.Wear(EquipPositionType.Weapon, false, Find(ItemSubCategory.Sword));
        draft.Equip(draft.Edited.SuperSkills.Find(static skill => skill.WeaponType == WeaponType.Sword));
        // The weapon tab sets the worn sword beside a large sword. Any other tab compares heads,
        // whatever it is.
        if (tab == PanelEditCharacter.TabType.Weapon)
            panel.Compare(tab, draft.FindWorn(EquipPositionType.Weapon, false), Find(ItemSubCategory.LargeSword), static () => { });
        else
            panel.Compare(tab, draft.FindWorn(EquipPositionType.Head, false), Find(ItemSubCategory.Head), static () => { });

        // Fashion pieces are passed over, because each row has a twin of the same kind that is
        // only for looks.
        UserEquipment Find(ItemSubCategory kind) => draft.Pieces.First(piece => !piece.IsFashion && ItemIds.Kind(piece.EquipmentId) == kind);
    }

    static void Show(EditState state)
    {
        if (UIManager.I == null)
            return;     // the exhibit ends
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        // Comes after both managers are made, since it reads the time from one and gives the event
        // to the other.
        BeginFestival();
        var character = UserManager.I.MyUser.MainChara!.DataSet.UserCharacter!;
        character.SuperSkills = [.. new MasterTables().Ability.Where(static ability => ability.SuperSkillId > 0).Select(static ability => new UserSuperSkill
        {
            Id = ability.Id, AbilityId = ability.Id, SuperSkillId = ability.SuperSkillId, WeaponType = (WeaponType)ability.AbilityEnabledCondId1,
        })];
        // Each row yields two pieces: row 3 gives 103 to wear and 503 as fashion. The ids stay
        // apart while there are no more than 400 rows. Rows that stand for invisible fashion are
        // left out.
        var answer = new CharaGetApiResponse
        {
            UserCharacter = character,
            UserEquipments = [.. new MasterTables().Equipment.Where(static row => !Enum.IsDefined((InvisibleFashion)row.Id)).SelectMany(static (row, i) =>
                new[] { Piece(row, 100 + i, false), Piece(row, 500 + i, true) })],
        };
        // Puts on the first head piece that belongs to an event. If there is none, Find gives null
        // and the head stays bare.
        character.Head = answer.UserEquipments.Find(static piece => MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId) is { EventId: > 0, Head: true });
        UIManager.I.PreparePanel<PanelEditCharacter>(
                panel => panel.Prepare(answer, state, PanelEditCharacter.TabType.Weapon))
            .OnEnded(() => Show(state));
    }

    /// <summary>What was made for it gives its bonus.</summary>
    static void BeginFestival()
    {
        // The event ends a day from now, so it is running whenever the exhibit is opened.
        var end = TimeManager.I.UtcNow().AddDays(1);
        GlobalDataManager.I.OnReceiveSchoolLogin(new SchoolLoginApiResponse
        {
            User = new User(), UserSetting = new UserSetting(), UserUnlockPlayerCharacters = [], BannerInfoList = [new() { EventId = 1, EndAt = end, CloseAt = end }],
        });
    }

    /// <summary>
    /// Every fifth id is locked, such as 100 and 105, so locked and free pieces are both seen. As
    /// 400 is a multiple of 5, a piece and its fashion twin agree.
    /// </summary>
    static UserEquipment Piece(MasterEquipment row, int id, bool isFashion) =>
        new() { Id = id, EquipmentId = row.Id, IsFashion = isFashion, BaseParams = row.BaseParams, IsLock = id % 5 == 0 ? 1 : 0 };
}
