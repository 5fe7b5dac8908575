/*
 * Checks fishing from the rod offered on the bank to the fish among the items. The first test
 * plays whole casts by tapping; the others check where the rod is offered and how the HUD behaves
 * when a cast ends early or a skill's picture plays during it. Those last two start from Cast,
 * which returns once the state is Fishing and the panel is closed. Monsters can drive the player
 * away, so the waits put him back on his place again and again.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class FishingTests : GameTest
{
    public FishingTests() => StartPlace = (103, 228, 8);

    [Fact]
    public void Who_taps_in_time_and_goes_on_tapping_has_the_fish()
    {
        Register("ひなた");
        ArriveInField();
        var items = GlobalDataManager.I.ItemManager;
        var before = items.CalcUserItemCount();
        var distance = float.NaN;
        // Stops at the first cast that adds an item; ten without one fail the assert below.
        for (var cast = 0; cast < 10 && items.CalcUserItemCount() == before; cast++)       // strong ones may get away
        {
            var waited = 0;
            Until(() =>
            {
                // One counter serves both waits of a cast: here each 200th check puts him back, in
                // the wait for a bite each 100th.
                if (++waited % 200 == 0)        // monsters have driven him away
                    GoBack();
                return UserManager.I.MyUser.MainChara.StateParam.IsFishing && IsInField;
            }, "the rod");
            Frames(50);
            Tap();
            Until(() =>
            {
                if (Sees("わかった！"))
                    Tap("わかった！");
                // The counter grows only while the HUD is open, so a cast that is under way isn't
                // disturbed.
                if (IsInField && ++waited % 100 == 0)       // they came between him and his cast
                {
                    GoBack();
                    Frames(50);
                    Tap();
                }

                return IsBiting;
            }, "a bite");

            Until(() =>
            {
                Tap();
                // Keeps the last distance seen during a hit. If there was none it stays NaN, which
                // lies outside the range asked for below.
                if (UserManager.I.MyUser.MainChara.Get<Lure>(Scope.Children) is { State: LureState.Hit } lure)
                    distance = lure.GetDistance();
                return !BattleSceneManager.I.Panel.IsClosed;        // one tap more would cast again
            }, "the end of the fight");
            var wait = 0;
            // Gives up after 200 checks without failing, so that the loop can cast again when the
            // fish got away.
            Until(() => items.CalcUserItemCount() > before || ++wait > 200, "the fish");
        }

        Assert.True(items.CalcUserItemCount() > before);
        Assert.InRange(distance, 0, 0.3f);      // it has counted down to the shore
        Assert.DoesNotContain(Logged, IsFault);

        void GoBack() => UserManager.I.MyUser.MainChara.Transform.Position = new Vector3(StartPlace!.Value.X, StartPlace.Value.Y, 0);
    }

    [Theory]
    [InlineData(229.5f, 5, true)]
    [InlineData(230.6f, 3.5f, false)]       // in the water, close to the bank
    public void Only_who_stands_on_the_bank_has_the_rod(float x, float y, bool isOffered)
    {
        Register("ひなた");
        ArriveInField();
        var player = UserManager.I.MyUser.MainChara;
        // Each round sets him down anew, and the flag must be right in all three.
        for (var i = 0; i < 3; i++)         // monsters may drive him away
        {
            player.Transform.Position = new Vector3(x, y, 0);
            Frames(30);
            Assert.Equal(isOffered, player.StateParam.IsFishing);
        }
    }

    [Fact]
    public void The_HUD_comes_back_though_the_cast_ends_while_somebody_answers()
    {
        Cast();
        var user = UserManager.I.MyUser;
        // The cast ends inside the hold, and the hold ends before a frame has passed.
        using (user.HoldEvent(false))       // as every word of a person does
            user.MainChara.SetState(CharacterStateType.Idle);
        Frames(90);
        Assert.True(IsInField);
    }

    [Fact]
    public void A_special_skill_whose_picture_still_goes_away_leaves_the_view_free()
    {
        Cast();
        BattleSceneManager.I.Panel.PlaySkillCutIn();
        // Checked only while the cast lasts, at most 160 frames, since the HUD may come back after
        // it.
        for (var i = 0; i < 160 && UserManager.I.MyUser.MainChara.CurrentStateType == CharacterStateType.Fishing; i++)
        {
            Assert.True(BattleSceneManager.I.Panel.IsClosed);
            Frame();
        }
    }

    void Cast()
    {
        Register("ひなた");
        ArriveInField();
        EventManager.I.IsFirstFishing = false;
        Until(() =>
        {
            // Set down before each tap, so a push by a monster costs one round and not the test.
            UserManager.I.MyUser.MainChara.Transform.Position = new Vector3(StartPlace!.Value.X, 5.1f, 0);
            Frames(50);
            Tap();
            return UserManager.I.MyUser.MainChara.CurrentStateType == CharacterStateType.Fishing;
        }, "the cast");
        Until(static () => BattleSceneManager.I.Panel.IsClosed, "a free view");
    }

    /// <summary>The help speaks of it, too.</summary>
    static bool IsBiting => Texts().Exists(static label => label.Text == "タップ！");

    static void Tap()
    {
        // The place is fixed and needs no label. One tap takes five frames, two pressed and three
        // released.
        var place = new Vector2(288, 100);
        Input.Press(0, place);
        Frames(2);
        Input.Release(0, place);
        Frames(3);
    }
}
