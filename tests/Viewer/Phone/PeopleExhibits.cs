/*
 * Opens the phone's apps on canned replies, and holds the start-up that other exhibits share. App
 * creates the managers, lets an answer register its replies, builds the panel from a template,
 * sets it up and calls a follow-up once it has opened; the shorter overload uses Answer, which
 * describes the player and his friends. The remaining stages show a passer-by, a card and a choice
 * between characters, without App. First and Users serve them and other exhibits.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The phone's apps about players, and its settings.</summary>
static class PeopleExhibits
{
    /// <param name="template">Of the app.</param>
    /// <param name="onOpened">Goes on from there.</param>
    public static Action<Stage> App<T>(Func<Kit, T> template, Action<T>? onOpened = null) where T : PanelSmartPhoneBase => App(template, Answer, onOpened);

    /// <param name="answer">Stands in for the servers.</param>
    /// <param name="prepare">What the phone does before the app's set-up.</param>
    public static Action<Stage> App<T>(Func<Kit, T> template, Action answer, Action<T>? onOpened = null, Action<T>? prepare = null) where T : PanelSmartPhoneBase => stage => TrialStage.Open(stage, () =>
    {
        // The order counts: the managers exist before answer runs, so an answer may use them, and
        // the replies are registered before the panel is created, so they are there for whatever
        // its Setup asks.
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        TimeManager.I.SetSyncNow(DateTime.UtcNow);
        answer();
        // Read without a check, so the trial stage must have made this panel before it runs the
        // callback.
        UIManager.I.PanelDabpad!.Object.Active = false;
        UIManager.I.SetupLoading(
            LoadingScreen.Loading(stage.Kit).Object, CoverScreens.Transition(stage.Kit).Object, CoverScreens.TapReaction(stage.Kit).Object);
        ScreenTransitionManager.I.Fade(TransitionType.In, Color.Black, 0);
        var app = UIManager.I.CreatePanelToMain<T>(template(stage.Kit).Object)!;
        // Here the panel exists but has not been set up, which is the moment to hand it data that
        // Setup relies on. The follow-up runs straight after Open, so one that needs rows on the
        // screen has to wait by itself, for example with After.
        prepare?.Invoke(app);
        app.Setup(null, null, () =>
        {
            app.Open();
            onOpened?.Invoke(app);
        });
    });

    /// <summary>
    /// The player's own user plays the passer-by. No replies are registered here.
    /// </summary>
    public static void PasserBy(Stage stage) => TrialStage.Open(stage, () =>
    {
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        OtherUserProfile.Show(UserManager.I.MyUser);
    });

    /// <summary>A card about the player himself, who can't follow anybody here.</summary>
    public static void Card(Stage stage) => TrialStage.Open(stage, () =>
    {
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        Answer();
        var panel = stage.Kit.Screen<AlphaGroup>("Card");
        FriendScreens.Card(stage.Kit, panel);
        // The card built above serves as a template: it is instantiated under the main canvas, and
        // the popup is taken from the new object, not from the panel.
        EngineObject.Instantiate(panel, UIManager.I.MainCanvasTransform).Get<PopupCharacterProfile>(Scope.Children)!.Setup(UserManager.I.MyUser);
    });

    /// <summary>Several on one spot.</summary>
    public static void PassersBy(Stage stage) => TrialStage.Open(stage, () => UIManager.I.Run(Choose()));

    /// <summary>The first of its kind that is shown.</summary>
    public static T First<T>(Component app) where T : Component
    {
        // Fails when nothing of the kind is active, so callers wait until the app has shown its
        // rows. Which one is first depends on the order in which GetAll finds them.
        List<T> all = [];
        app.GetAll(Scope.Children, all, activeOnly: true);
        return all[0];
    }

    static IEnumerator Choose()
    {
        // The panel is read only after this routine has ended, since it is the one that makes it.
        // The same user is passed three times to fill the choice.
        yield return UIManager.I.CreatePanelSelectCharacters();
        var player = UserManager.I.MyUser;
        UIManager.I.PanelSelectCharacters!.OpenSelectCharactersUI([player, player, player], player.MainChara.GetCenterPosition());
    }

    /// <summary>Other players, the last one long gone.</summary>
    public static List<UserFollow> Users()
    {
        var pupils = new MasterTables().PlayerCharacter;
        // The time since the last login grows with the square of the index: 0, 5, 20, 45 hours for
        // the first four. The base character is looked up through the resident's first character,
        // so each resident needs one that the table knows.
        return [.. new ServerTables().Resident.Select((row, i) => new UserFollow
        {
            UserId = row.UserId, Name = row.Name, AppealComment = row.AppealComment, HonoraryTitleId = row.HonoraryTitleId,
            BaseCharaId = pupils.Find(player => player.Id == row.Characters[0].PlayerCharaId)!.BaseCharaId,
            EquipmentId = row.Characters[0].WeaponId, LastLogin = DateTime.UtcNow.AddHours(-5 * i * i),
        })];
    }

    /// <summary>
    /// Registers what the apps about players ask for, and also changes the UserManager by adding
    /// friends. The player's main character must exist already, because his own data is read from
    /// it.
    /// </summary>
    static void Answer()
    {
        var tables = new MasterTables();
        var own = UserManager.I.MyUser.MainChara!.DataSet.UserCharacter!;
        // The player's own character comes first, and rows with the same base character are left
        // out so that it doesn't appear twice. The others get Ids from 10 on, of which 10 and 11
        // are activated.
        List<UserCharacter> characters =
        [
            own, .. tables.PlayerCharacter.Where(row => row.BaseCharaId != own.BaseCharaId).Select((row, i) => new UserCharacter
            {
                Id = 10 + i, PlayerCharaId = row.Id, BaseCharaId = row.BaseCharaId, BaseParams = row.BaseParams, IsActivate = i < 2 ? 1 : 0, Abilities = [], Jobs = [],
            }),
        ];
        // One list serves both directions: the first four are added as followed, and the followers
        // start at the third. Indexes 2 and 3 are therefore in both.
        var users = Users();
        UserManager.I.AddFollowUser([.. users.Take(4)]);
        // The title that the profile wears, at index 1, is among the first five, which are the
        // active ones. The same characters list goes into the profile and the character list, so
        // the two agree.
        SampleWeb.Open(
            ("/follow/get-user-profile", new FollowGetUserProfileApiResponse
            {
                OpenId = "48291503", Name = "ひなた", AppealComment = "まっすぐ、進め！ 部員、ぼしゅう中。", SelectUserCharaId = own.Id, HonoraryTitleId = tables.HonoraryTitle[1].Id,
                HonoraryTitles = [.. tables.HonoraryTitle.Select(static (title, i) => new HonoraryTitleData { HonoraryTitleId = title.Id, IsActivate = i < 5 })],
                ProfileCharacters = characters,
            }),
            ("/follow/follower-list", new FollowFollowerListApiResponse { UserFollows = [.. users.Skip(2)], Page = 1, MaxPage = 1 }),
            ("/advanced/register-account", new AdvancedRegisterAccountApiResponse { State = "registration" }),
            ("/advanced/get-migration-number", new AdvancedGetMigrationNumberApiResponse { State = "not_found" }),
            ("/advanced/create-migration-number", new AdvancedCreateMigrationNumberApiResponse
            {
                State = "success", MigrationNumber = "482915037264", ExpireAt = "5月8日 12:00",
            }),
            ("/ability/list", new AbilityListApiResponse { UserCharacterAbilityArray = [], AbilityGainExpTypeCondDescs = [], UserCharacters = [] }),
            ("/chara/list", new CharaListApiResponse { UserCharacters = characters }),
            ("/chara/profile", new CharaProfileApiResponse
            {
                UserCharaProfileData = new UserCharaProfileData
                {
                    RomanizationName = "HINATA", SchoolYear = Line("2年1組"), Birthday = Line("4月4日"), Hobby = Line("いすとりゲーム"),
                    Dream = Line("学園を金色にぬること"), Config1 = Line("ペンケースのチャックは、いつもあいている。"),
                    Config2 = new ProfileData { ItemValue = "", CondType = ProfileReleaseCond.CharacterGrade, CondVal = 2 },
                }, UserCharacterVoices = [], UserCharacterGoodSuperSkills = [], UserCharacterGoodSuperSkillIds = [],
            }));

        // Lines made here are released. Config2 is written out above instead, because it has to
        // stay unreleased and name its condition, grade 2.
        static ProfileData Line(string text) => new() { ItemValue = text, IsRelease = true };
    }
}
