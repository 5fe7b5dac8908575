/*
 * Shows the capsule machine's screens with prizes made from the sample tables. Begin loads sound
 * and a stage through a DevelopingResourceLoader and calls the exhibit back once loading has
 * ended, so panels are set up with a loader that is ready. Draw, DrawForMedals and Prizes then go
 * round in Repeat, one PanelDevelopingOpen after another, until the UIManager is gone. The smaller
 * windows come through Window, which creates a TimeManager first.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>Capsules and draws, as their servers would answer.</summary>
static class CapsuleExhibits
{
    /// <summary>A draw, again and again.</summary>
    /// <param name="stars">Of the finest prize.</param>
    public static Action<Stage> Draw(int count, int stars) => stage => TrialStage.Open(stage, () => Begin(stage, 2, loader =>
    {
        // The middle prize, at count / 2, gets the given stars and the others alternate between 1
        // and 2. A draw of 10 thus has rarities 1, 2, 1, 2, 1, stars, 1, 2, 1, 2. If Food has
        // fewer than count rows, the list is shorter.
        var prizes = new MasterTables().Food.Take(count).Select((food, i) => new GachaResultItem
        {
            Type = GachaItemType.Food, Rarity = i == count / 2 ? stars : 1 + i % 2, Item = ItemIds.Amount(food.Id, 1 + i % 3), IsNew = i % 2 == 0,
        }).ToList();
        var response = default(ModelGachaDrawApiResponse);
        response.SetPayment(new GachaDrawApiResponse { ResultItemList = prizes, GachaTicketList = [], Gold = 300 });
        var button = new ModelGachaButton(new GachaButton { Name = "1回", DrawCount = count, PaymentType = GachaPaymentType.Gold, NeedNum = 30, ButtonImgId = 1 }, null);
        Repeat(panel => panel.SetupForGacha(loader, Below(), response, button), static panel => panel.PlayForGacha(null));
    }));

    /// <summary>A draw for medals.</summary>
    /// <param name="place">Of the prize in the machine's list.</param>
    public static Action<Stage> DrawForMedals(int place) => stage => TrialStage.Open(stage, () => Begin(stage, 2, loader =>
    {
        // Machines without a medal draw drop out at OfType; one must remain, or First throws.
        // place then counts from 0 within its ItemList.
        var gacha = new ServerTables().Gacha.Select(static row => row.MedalGacha).OfType<MedalGacha>().First();
        Repeat(panel =>
        {
            var prize = gacha.ItemList[place];
            var response = default(ModelGachaDrawApiResponse);
            response.SetMedal(new MedalGachaDrawApiResponse
            {
                ResultItemList = [new() { Type = prize.Type, Rarity = prize.Rarity, Item = prize.Item, IsNew = true }], UserMedal = new() { Amount = 9 },
            });
            return panel.SetupForGacha(loader, Below(), response, new ModelGachaButton(null, gacha.GachaButtonList[0]));
        }, static panel => panel.PlayForGacha(null));
    }));

    /// <summary>One prize after the other, without its capsule.</summary>
    public static Action<Stage> Prizes(int first) => stage => TrialStage.Open(stage, () => Begin(stage, 1, loader =>
    {
        var next = first;
        // next outlives the rounds, so the prizes move on and wrap: with six results, first = 4
        // shows 4, 5, 0, 1. A negative first would give a negative index.
        Repeat(panel => panel.SetupDetail(loader, Below(), [Results()[next++ % Results().Count]]), static panel => panel.PlayDetail(enableBackButton: false));
    }));

    /// <summary>The list of what many capsules held.</summary>
    public static void ManyPrizes(Stage stage) => TrialStage.Open(stage, () => Begin(stage, 1, static loader =>
        UIManager.I.PreparePanel<PanelDevelopingOpenMultiResult>(panel => panel.Setup(Below(), Results(), loader, isSkip: true, static () => { }))));

    /// <summary>How star capsules are earned.</summary>
    public static void StarCapsule(Stage stage) => Window<PanelDevelopingStarCapsule>(
        stage, static (panel, _) => panel.Setup(DateTime.UtcNow.AddDays(3.5), TimeSpan.FromDays(7)));

    /// <summary>
    /// One ticket lasts for days, the other runs out 40 seconds after opening. The times are taken
    /// when the panel is set up, not when the exhibit is chosen.
    /// </summary>
    public static void MachineTickets(Stage stage) => Window<PanelDevelopingTicket>(stage, static (panel, _) => panel.Setup(
        [
            new() { Id = 1, ExpireAt = DateTime.UtcNow.AddDays(6), Memo = "入学おめでとう！" },
            new() { Id = 2, ExpireAt = DateTime.UtcNow.AddSeconds(40), Memo = "ログインボーナス" },
        ], 30, default));

    public static void TicketPoints(Stage stage) => Window<PanelDevelopingTicketPointTips>(stage, static (_, _) => { });

    public static void NewStarCapsule(Stage stage) => Window<PanelDevelopingGetStarCapsule>(
        stage, static (panel, loader) => panel.Setup(loader, 2));

    /// <summary>Opens what lies over the capsule machines.</summary>
    static void Window<T>(Stage stage, Action<T, DevelopingResourceLoader> setUp) where T : PanelBase => TrialStage.Open(stage, () =>
    {
        // Comes before Begin so that the window finds the time while it is set up; the other
        // exhibits here create none.
        TimeManager.CreateObject();
        Begin(stage, 1, loader => UIManager.I.ShowPanel<T>(panel => setUp(panel, loader)));
    });

    static AlphaGroup Below() => new SceneObject("below").Add<AlphaGroup>();

    static void Begin(Stage stage, int id, Action<DevelopingResourceLoader> show)
    {
        var (ui, kit) = (UIManager.I, stage.Kit);
        ui.SetupLoading(LoadingScreen.Loading(kit).Object, CoverScreens.Transition(kit).Object, CoverScreens.TapReaction(kit).Object);
        ui.PanelDabpad!.Object.Active = false;
        CameraManager.I.MainCamera!.Object.Active = false;
        var loader = new DevelopingResourceLoader();
        loader.LoadSound(ui.Transform);
        loader.LoadStageAsset(id);
        // Loading goes on over several frames, so the rest is a coroutine: LoadStage needs the
        // asset requested above and has to wait for WaitForLoadEnd, and show comes after both.
        ui.Run(Wait());

        System.Collections.IEnumerator Wait()
        {
            yield return loader.WaitForLoadEnd();
            loader.LoadStage().RequestIdle();
            show(loader);
        }
    }

    /// <summary>
    /// setUp and play are called again for each round, which lets a caller change what it shows.
    /// setUp's coroutine goes to PreparePanel; play starts when the panel has opened. The next
    /// round hangs on OnEnded, so rounds follow one another without overlapping.
    /// </summary>
    static void Repeat(Func<PanelDevelopingOpen, System.Collections.IEnumerator> setUp, Func<PanelDevelopingOpen, System.Collections.IEnumerator> play)
    {
        if (UIManager.I == null)
            return;     // the exhibit ends
        UIManager.I.PreparePanel<PanelDevelopingOpen>(panel =>
        {
            panel.OnCompleteOpen = () => panel.Run(play(panel));
            return setUp(panel);
        }).OnEnded(() => Repeat(setUp, play));
    }

    /// <summary>
    /// Six results with different contents: money, an item, a recipe, an ability level, a grade and
    /// an item with a bonus. Prizes picks them by place, so a changed order shifts what its
    /// argument shows. The main character must be set, and the Item table needs three rows.
    /// </summary>
    internal static List<CoreResult> Results()
    {
        var tables = new MasterTables();
        var character = UserManager.I.MyUser.MainChara.DataSet.UserCharacter!;
        var sword = tables.Recipe.Find(static recipe => recipe.CraftItemCategory == ItemCategory.Equipment)!;
        // The evolution's figures belong together: grade 1 goes from 40 to its 100, grade 2 from 0
        // to 30 of 400, and GradeExp repeats those last 30.
        return
        [
            new() { Money = 300, CoreId = 400000101 },
            new() { Item = new UserItem { ItemId = tables.Item[2].Id, Type = tables.Item[2].Type, Amount = 3 }, CoreResultRare = CoreResultRare.B, CoreId = 400000201 },
            new() { RecipeId = sword.Id, CoreResultRare = CoreResultRare.A, CoreId = 400000101, CoreRare = CoreRare.A },
            new()
            {
                AbilityNotifyData = new AbilityNotifyData
                {
                    Character = character, Levelup = new AbilityData { Id = character.Abilities[0].AbilityId, BeforeLv = 1, Lv = 2, BeforeExp = 10, Exp = 20 },
                },
                CoreResultRare = CoreResultRare.B, CoreId = 400000201,
            },
            new()
            {
                EvolutionInfo = new EvolutionInfo
                {
                    Character = character, GradeExp = 30,
                    Grades = [new() { Grade = 1, BeforeExp = 40, AfterExp = 100, NeedExp = 100 }, new() { Grade = 2, BeforeExp = 0, AfterExp = 30, NeedExp = 400 }],
                },
                CoreResultRare = CoreResultRare.S, CoreId = 400000301, CoreRare = CoreRare.S,
            },
            new()
            {
                Item = new UserItem { ItemId = 201000101, Type = ItemSubCategory.Medal, Amount = 6 }, Bonus = ItemIds.Amount(201000101),
                CoreResultRare = CoreResultRare.A, CoreId = 400000401, CoreRare = CoreRare.Ss,
            },
        ];
    }
}
