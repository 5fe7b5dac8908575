/*
 * Plays the craft room through its visible buttons, from the shop in the field to the finished
 * piece and back. Each test registers a player, waits for the field and enters the room; the
 * helpers below hold the taps that several tests share. Refused and lost replies are arranged
 * through NextReplies before the tap that sends the request. The outcome is then read from the
 * player's items, money and characters, or from the text on the screen.
 */
using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The first sword of one's own: made in the craft room, put into somebody's hand, and taken along into the field.</summary>
public sealed class CraftRoomTests : GameTest
{
    const int Pin = 211000101, Crumbs = 221000101, Ruler = 601000201;
    const int DrawingPaper = 221000601, Glue = 218000201, Button = 211000301, RiceBall = 800000101;
    const int FashionLesson = 10001011;
    const string Sword = "名人のじょうぎ";
    const string Refusal = "また こんど";

    /// <summary>
    /// Pins and crumbs are enough for exactly one sword: making it brings both from 3 to 0, so a
    /// second one can't be made unnoticed.
    /// </summary>
    public CraftRoomTests() => StartItems =
        [ItemIds.Amount(Pin, 3), ItemIds.Amount(Crumbs, 3), ItemIds.Amount(DrawingPaper), ItemIds.Amount(Glue), ItemIds.Amount(Button)];

    static ItemManager Items => GlobalDataManager.I.ItemManager;

    static UserCharacter Pupil => UserManager.I.MyUser.MainChara.DataSet.UserCharacter!;

    /// <summary>
    /// Counts pieces and not kinds, so a sword that was granted twice would show as 2.
    /// </summary>
    static int Swords => Items.UserEquipments.Count(static piece => piece.EquipmentId == Ruler);

    [Fact]
    public void A_player_makes_a_sword_and_strikes_with_it_whatever_is_refused_on_the_way()
    {
        Register("ひなた");
        ArriveInField();
        // Set before the room is entered, so the first visit ends in the refusal and, after OK, in
        // the field again. The second visit gets a normal answer.
        Refuse("/craft/top");
        EnterRoom();
        Tap("OK");
        ArriveInField();
        EnterRoom();
        Read("なにをつくりますか？");

        ChooseSword();
        // The first tap to make the sword meets the refusal and the second goes through. One sword
        // and no materials left show that the refused try neither gave nor took anything.
        Refuse("/craft/make");
        Tap("つくる");
        Tap("OK");
        Tap("つくる");
        AwaitResult();
        Assert.Equal((1, 0, 0), (Swords, Items.GetAmountItem(Pin), Items.GetAmountItem(Crumbs)));

        Dress();
        Tap("もどる");
        Tap("校庭");
        ArriveInField();
        Assert.Equal(Ruler, Pupil.Weapon!.EquipmentId);
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Theory]
    [InlineData("/craft/make")]
    [InlineData("/chara/equip")]
    public void Whoever_leaves_before_the_answer_finds_everything_once(string path)
    {
        Register("ひなた");
        ArriveInField();
        EnterRoom();
        ChooseSword();
        // The loss must be arranged before the request it is meant for. Making is therefore
        // spoiled before the tap, while equipping is spoiled after the sword has been made.
        if (path == "/craft/make")
            NextReplies.Lose(path);
        Tap("つくる");
        if (path != "/craft/make")
        {
            AwaitResult();
            NextReplies.Lose(path);
            Dress();
        }

        // The request must have gone out before the game starts anew, or there would be no
        // unanswered call to recover from.
        Until(() => Calls(path).Any(), path);
        Start();
        ArriveInField();
        EnterRoom();
        Read("工作室");
        Assert.Equal((1, 0, 0), (Swords, Items.GetAmountItem(Pin), Items.GetAmountItem(Crumbs)));
    }

    [Fact]
    public void Equipment_grows_also_after_a_refusal()
    {
        Register("ひなた");
        ArriveInField();
        EnterRoom();
        Tap("強化");
        Tap("30センチじょうぎ");
        Refuse("/craft/grow-tree");
        // Taken before the first try: the refused one must leave the money as it is, and the
        // accepted one must cost at least 1 without going below 0.
        var before = UserManager.I.Money;
        Grow();
        Tap("OK");
        Assert.Equal(before, UserManager.I.Money);
        Grow();
        Until(static () => Items.UserEquipments.Exists(static piece => piece.EnchantSlotLevel1 == 1), "the first leaf");
        Assert.InRange(UserManager.I.Money, 0, before - 1);
    }

    [Fact]
    public void The_list_knows_what_is_used_up_also_when_it_is_left_at_that()
    {
        const string lack = "材料不足";
        Register("ひなた");
        ArriveInField();
        EnterRoom();
        Tap("武器");
        Read(Sword);
        // The materials still suffice for one sword here, so the notice that is read at the end
        // can come only from what has been used up since.
        Assert.False(Sees(lack));
        Tap(Sword);
        Tap("つくる");
        AwaitResult();
        // Opens the recipe again but leaves without making anything, so the list has to learn of
        // the missing materials from the earlier work.
        Tap("もう一度つくる");
        Tap("もどる");
        Read(lack);
    }

    [Fact]
    public void A_search_leads_to_a_recipe_of_any_workshop()
    {
        Register("ひなた");
        ArriveInField();
        EnterRoom();
        Tap("さがす");
        Tap("裁縫");
        Tap("みる");
        Tap("紙かぶと");
        Read("材料");
        // Leaves the search result so that the same recipe can be looked up through the armour
        // list, which must still show it after the search.
        Tap("もどる");
        Tap("もどる");
        Tap("防具");
        Tap("頭");
        Read("紙かぶと");
    }

    [Fact]
    public void Rice_boils_in_the_large_pot_until_it_is_done()
    {
        Register("ひなた");
        ArriveInField();
        EnterRoom();
        Tap("料理");
        Tap("おにぎり");
        var before = Items.GetAmountFood(RiceBall);
        // Keeps hold of the pot itself, so that one object can be seen idle before the work,
        // active during it and idle again with the result.
        var pot = UIManager.I.FindPanel<PanelCraftRoom>()!.CraftRoom.CookingWorkShop.Zundo;
        Assert.False(pot.Active);
        Tap("つくる");
        Until(() => pot.Active, "the pot");
        AwaitResult();
        Assert.Equal((false, before + 1), (pot.Active, Items.GetAmountFood(RiceBall)));
    }

    [Fact]
    public void The_game_service_remembers_the_first_work_also_when_it_hears_no_more_of_it()
    {
        Register("ひなた");
        ArriveInField();
        LookAtAchievements("0 / 8");
        EnterRoom();
        Tap("料理");
        Tap("おにぎり");
        Tap("つくる");
        AwaitResult();
        Tap("工作室へ");
        Tap("校庭");
        ArriveInField();
        LookAtAchievements("1 / 8");
        // Refuses the next request for the list, so the count of 1 that is read after OK can't
        // come from a fresh answer.
        Refuse("/achievement/unlocked-list");
        BattleSceneManager.I.Panel!.PanelSmartPhone!.OpenAppDirectly(SmartPhoneButtonFlag.Achievement);
        Tap("OK");
        Read("1 / 8");
    }

    [Fact]
    public void Stories_know_who_has_given_away_a_uniform()
    {
        Register("ひなた");
        ArriveInField();
        Assert.Equal(3, CountDressed());
        // Sets the history entry before the room is entered, ahead of the choice of a uniform as
        // material.
        EventManager.I.ForceSetVistrelHistoryCash(FashionLesson, true);
        EnterRoom();
        Tap("オシャレ");
        Read("30センチじょうぎ");
        Tap("体");
        Tap("制服");
        Tap("つくる");
        Tap("はい");
        AwaitResult();
        Tap("工作室へ");
        Tap("校庭");
        ArriveInField();
        // One uniform has gone into the work, so of the 3 dressed characters 2 remain.
        Assert.Equal(2, CountDressed());
    }

    /// <summary>
    /// Loads the characters anew and waits for the callback before counting, so the result doesn't
    /// rest on a list from before the crafting. A character without a body piece counts as
    /// undressed.
    /// </summary>
    static int CountDressed()
    {
        var player = UserManager.I.MyUser;
        var isKnown = false;
        player.Run(player.SetupPlayableCharacters(() => isKnown = true));
        Until(() => isKnown, "the player's characters");
        return player.PlayableCharacters.Count(static character => character.Body is not null);
    }

    static void LookAtAchievements(string count)
    {
        var phone = BattleSceneManager.I.Panel!.PanelSmartPhone!;
        phone.OpenAppDirectly(SmartPhoneButtonFlag.Achievement);
        Read(count);
        // Closes the phone and waits for the field, so that the next taps of a test find the
        // field's buttons.
        phone.AllClose();
        ArriveInField();
    }

    /// <summary>
    /// Applies to a coming reply on this path, so call it before the action that sends the request.
    /// The message is one that the dialog shows with an OK to close it.
    /// </summary>
    void Refuse(string path) => NextReplies.Refuse(path, new ErrorInfo { Message = Refusal, ActionType = ErrorActionType.Close });

    static void EnterRoom()
    {
        Tap("売店");
        Read("お店");
        Tap("クラフト");
    }

    static void ChooseSword()
    {
        Tap("武器");
        Tap(Sword);
    }

    static void Grow()
    {
        // The node is touched directly and not through the screen, so the wait for the input lock
        // has to be made here. After a refusal this also covers the time until the panel is usable
        // again.
        Until(static () => UIManager.I.FindPanel<PanelEquipmentUpgrade>() is { IsOpened: true, InputLocker.IsLocked: false }, "the vine");
        // Takes the node at index 1 of the first line that is active; the panel may hold other
        // lines that are not shown.
        Array.Find(UIManager.I.FindPanel<PanelEquipmentUpgrade>()!.UpgradeNodeRoots, static line => line.Object.Active)!.GetNodeObject(1).OnTouchAction();
        Tap("育てる");
    }

    static void AwaitResult() =>
        Until(static () => UIManager.I.FindPanel<PanelCraftRoom>()!.PanelCraftRecipeList.CraftResult.IsOpen, "the result");

    /// <summary>
    /// Expects the result of a crafted piece on the screen. It waits for the character's panel to
    /// open and unlock before going back, since the return is called directly.
    /// </summary>
    static void Dress()
    {
        Tap("だれかに持たせる");
        Tap("ひなた");
        Tap("装備する");
        Until(static () => UIManager.I.FindPanel<PanelEditCharacter>() is { IsOpened: true, InputLocker.IsLocked: false }, "the pupil with the sword");
        UIManager.I.FindPanel<PanelEditCharacter>()!.OnClickReturn();
    }
}
