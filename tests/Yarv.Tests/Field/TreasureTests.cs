/*
 * Tries out things in a field that the player can gather from, break or strike. The constructor
 * stands the character inside the trigger of a Spot, teaches him the work and waits until the
 * balloon offers it. Tests start the work through the Collecting trigger, disturb it with Happen,
 * and then check that character, spot and balloon agree again. Spot shows its inner state through
 * Fruit, Hand and Emptied, while Make builds the spot, the pot and the bell in the same way.
 */
using System;
using System.Numerics;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The player's character on bare ground, beside a spot where something can be had.</summary>
public sealed class TreasureTests : PlayerTest
{
    /// <summary>
    /// The same id has to be used for the stored action table, the character's list of actions and
    /// the ActionId that Spot sets.
    /// </summary>
    const int Work = 1;

    readonly Spot spot;

    public TreasureTests()
    {
        TimeManager.CreateObject();
        StageManager.CreateObject();
        var user = UserManager.I.MyUser;

        Land();
        // The trigger from Make reaches from -2 to 2, so he stands inside it but still has a way
        // to go to the spot.
        Player.Transform.Position = new Vector3(-1.5f, 0, 0);
        user.MainChara = Player;
        user.ActionBalloon = ActionBalloonTests.Create();
        // The action must be known before any work starts, because Spot only names it by its id.
        Learn();
        spot = Make<Spot>(1, 50, 1, 1, 0);
        // Gives the spot time to notice the character, as the tests expect the offer to be there
        // from the start.
        Play(1);
    }

    /// <summary>
    /// Asks for the user's balloon anew at each call, so it follows whatever balloon is set at the
    /// time.
    /// </summary>
    bool IsOffered => UserManager.I.MyUser.ActionBalloon.IsOpen(ActionBalloonType.Harvesting);

    /// <summary>What the room and the player do while the character works, and whether there is still something to be had.</summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("run", true)]
    [InlineData("wait jump", true)]
    [InlineData("wait reward", true)]
    [InlineData("wait reward empty", false)]
    [InlineData("wait empty reward", false)]
    [InlineData("empty", false)]
    public void Whatever_ends_the_work_the_character_is_free_and_the_spot_looks_as_it_is(string events, bool isFull)
    {
        Assert.True(IsOffered);
        Player.StateParam.Trigger.Collecting = true;
        // One second is enough to walk to the spot and begin; the hand shows that the spot counts
        // as being worked on.
        Play(1);
        Assert.Equal((CharacterStateType.Collecting, true), (Player.CurrentStateType, spot.Hand.Active));
        // Splitting an empty string gives one empty word, for which Happen does nothing, so the
        // first case lets the work run undisturbed.
        foreach (var what in events.Split(' '))
            Happen(what);

        Play(5);
        Assert.Equal((CharacterStateType.Idle, false, isFull, isFull), (Player.CurrentStateType, spot.Hand.Active, spot.Fruit.Active, IsOffered));
        // The last one counts as taken only if a reward came and the spot is empty, whichever of
        // the two was first. A reward from a spot that is still full gives 0, and so does a spot
        // emptied without a reward.
        Assert.Equal(events.Contains("reward") && !isFull ? 1 : 0, spot.Emptied);
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));
    }

    [Fact]
    public void Whoever_is_replaced_on_the_way_leaves_the_work()
    {
        Player.StateParam.Trigger.Collecting = true;
        Play(0.1);
        // The hand appears as soon as the character sets out, not only when he arrives, so it must
        // also go if he never does.
        Assert.True(spot.Hand.Active);
        UserManager.I.MyUser.MainChara = TestCharacter.Create();
        Play(0.1);
        Assert.False(spot.Hand.Active);
    }

    /// <summary>Somebody else was first, an enemy strikes, or the field makes way for another.</summary>
    [Theory]
    [InlineData("empty")]
    [InlineData("hit")]
    [InlineData("gone")]
    public void Whatever_ends_the_way_to_the_spot_the_character_is_free(string what)
    {
        Player.StateParam.Trigger.Collecting = true;
        Play(0.1);
        Assert.True(spot.Hand.Active);
        Happen(what);
        Play(0.1);
        // Besides the state, the lock for the forced move has to be released, or the character
        // could not be steered any more.
        Assert.Equal((CharacterStateType.Idle, false), (Player.CurrentStateType, Player.StateParam.Locks.EventMove));
        Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));
    }

    /// <summary>An opened chest still hangs there to be seen.</summary>
    [Fact]
    public void What_is_empty_is_no_target_until_it_has_grown_back()
    {
        Assert.True(TargetUtils.IsTargetable(spot));
        spot.ChangeState(PlacementObjectState.Completed, false);
        Assert.False(TargetUtils.IsTargetable(spot));
        spot.ChangeState(PlacementObjectState.Active, false);
        Assert.True(TargetUtils.IsTargetable(spot));
    }

    [Fact]
    public void What_has_grown_back_is_offered_to_whoever_stands_there()
    {
        // The spot is reported empty for three more seconds. After 1 second it must still be bare,
        // and after 6 it has to offer itself again without further word from the room.
        spot.ParseParameters(new StatusGimmickApiParam { State = 2, Expires = TimeManager.I.UtcNow().AddSeconds(3) });
        Pass(1);
        Assert.Equal((false, false), (IsOffered, spot.Fruit.Active));
        Pass(5);
        Assert.Equal((true, true), (IsOffered, spot.Fruit.Active));
    }

    /// <summary>
    /// 125 seconds are 2 * 60 + 5, so both parts appear; 45 seconds have no minutes, so that part
    /// is left out. The tail is put directly behind the seconds.
    /// </summary>
    [Theory]
    [InlineData(125, "", "あと2分5秒")]
    [InlineData(45, "", "あと45秒")]
    [InlineData(0, "", "あと0秒")]
    [InlineData(3725, "", "あと2分5秒")]
    [InlineData(90, "で回復", "あと1分30秒で回復")]
    public void The_time_left_has_minutes_only_if_there_are_any(int seconds, string tail, string text) =>
        Assert.Equal(text, CollectionItemRepopTime.GetRemnantTime(TimeSpan.FromSeconds(seconds), tail));

    [Fact]
    public void A_breakable_thing_counts_blows_and_a_bell_hears_only_the_players()
    {
        var pot = MakePot();
        // The pot is made for 3 blows. The state is checked before each one, so it must survive
        // the first two, and the rising values of 100, 200 and 300 must make no difference.
        for (var blow = 1; blow <= 3; blow++)
        {
            Assert.Equal(PlacementObjectState.Active, pot.MyState);
            pot.Damage(Blow(Player, blow * 100));
        }

        Assert.Equal(PlacementObjectState.Completed, pot.MyState);

        var bell = Make<AttackHitSwitch>(0, 1, 0);
        // A blow without an attacker is refused. After one that counts, the bell is deaf for a
        // while: it refuses the next after 1 second and takes one again after 2.1.
        Assert.False(bell.Damage(Blow(null, 5)));
        Assert.True(bell.Damage(Blow(Player, 5)));
        Play(1);
        Assert.False(bell.Damage(Blow(Player, 5)));
        Play(1.1);
        Assert.True(bell.Damage(Blow(Player, 5)));
    }

    [Fact]
    public void A_breakable_thing_that_goes_with_its_field_takes_its_gauge_along()
    {
        var pot = MakePot();
        // The gauge has no parent, so destroying the pot does not remove it by itself; it has to
        // notice that its owner is gone.
        var sign = new SceneObject("gauge");
        sign.Add<Gauge>();
        sign.Add<AttachedHPGauge>().SetOwner(pot);
        EngineObject.Destroy(pot.Object);
        Play(0.1);
        Assert.False(sign.Active);
    }

    /// <summary>
    /// The hit collider is the box that Make has already added, which is why the parts are set in
    /// the dressing step. The 3 is the number of blows.
    /// </summary>
    static BreakObject MakePot() => Make<BreakObject>(static thing =>
    {
        (thing.ObjectRoot, thing.HitCollider) = (new SceneObject("root", thing.Transform), thing.Get<BoxCollider2D>()!);
    }, 1, 3);

    static DamageData Blow(BaseObject? by, int value) => new(value, by, false, false, ElementType.None, 0);

    static T Make<T>(params int[] parameters) where T : PlacementObject, new() => Make<T>(static _ => { }, parameters);

    /// <summary>
    /// The order matters: the collider and the lists come first, then the caller's own parts, and
    /// SetupSaveData last, when everything it may need is in place. The box is 4 wide and 2 high
    /// and stands on the ground.
    /// </summary>
    static T Make<T>(Action<T> dress, params int[] parameters) where T : PlacementObject, new()
    {
        var body = new SceneObject("thing");
        var area = body.Add<BoxCollider2D>();
        (area.Size, area.Offset, area.Trigger) = (new Vector2(4, 2), new Vector2(0, 1), true);
        var made = body.Add<T>();
        made.TaskCharas = body.Add<GimmickTaskCharacterListManager>();
        made.TouchEventMask = 1 << LayerID.PlayerCharacter;
        dress(made);
        made.SetupSaveData(new PlacementSaveData { IntParams = [.. parameters], FloatParams = [60] });
        return made;
    }

    /// <summary>
    /// Counts down in steps of 0.02, so Play(0.1) is about five frames; rounding can add one. Zero
    /// runs none.
    /// </summary>
    static void Play(double seconds)
    {
        for (; seconds > 0; seconds -= 0.02)
            Frame(0.02);
    }

    /// <summary>
    /// Turns one word of a test case into an event. A word that is not listed, the empty one
    /// included, does nothing.
    /// </summary>
    void Happen(string what)
    {
        switch (what)
        {
            case "run":
                Player.StateParam.MoveType = CharacterMoveType.Run;
                Play(0.1);
                Player.StateParam.MoveType = CharacterMoveType.Stop;
                break;
            case "wait":
                Play(1.5);
                break;
            case "jump":
                // The jump is pressed for a single frame and then released, so that it counts as
                // one press.
                Player.StateParam.JumpedCurrentInput = true;
                Frame();
                Player.StateParam.JumpedCurrentInput = false;
                break;
            case "hit":
                // Sets the state directly, so no hit points are lost and no attacker is needed.
                Player.SetState(CharacterStateType.Damaged);
                break;
            case "gone":
                EngineObject.Destroy(spot.Object);
                break;
            case "reward":
                spot.OnReward();
                break;
            case "empty":
                // Without an expiry time, unlike in the test of growing back, so the spot stays
                // empty while the test runs.
                spot.ParseParameters(new StatusGimmickApiParam { State = 2 });
                break;
        }
    }

    /// <summary>Teaches the character to work until it has enough.</summary>
    void Learn()
    {
        var writer = new BundleWriter();
        // The first action loops, so the work does not end by itself; the second follows once the
        // loop is left.
        writer.Add(AssetPath.ActionObjectTable.GetAssetName(Work), new ActionObjectTable
        {
            ActionObjects = [new() { Time = 0.2f, FinishType = ActionFinishType.Loop }, new() { Time = 0.2f }],
        });
        ShippedBundles.Add(AssetPath.ActionObjectTable.GetAssetBundleName(Work), writer);
        var work = new ActionObjectInfo();
        work.Load(Player, Work);
        // The table is loaded over several frames, and the action is handed to the character only
        // when it is there.
        Until(() => work.Table != null);
        Player.ActionObjectInfos.Add(Work, work);
    }

    sealed class Spot : CollectionObjectBase
    {
        public SceneObject Fruit { get; private set; } = null!;

        public SceneObject Hand { get; private set; } = null!;

        /// <summary>How often the player has taken the last.</summary>
        public int Emptied { get; private set; }

        /// <summary>
        /// The base class switches the two lists on and off, so Fruit is seen while there is
        /// something to be had and Hand while somebody is at work. Hand starts hidden.
        /// </summary>
        protected override void OnCreated()
        {
            base.OnCreated();
            (Fruit, Hand) = (new SceneObject("fruit", Transform), new SceneObject("hand", Transform) { Active = false });
            (ActivateInActiveObjects, ActivateInCollectingObjects) = ([Fruit], [Hand]);
        }

        protected override void OnCompleteForceMove(Human worker)
        {
            // The id is set before the state changes, so that the Collecting state finds its
            // action when it begins.
            worker.StateParam.ActionId = Work;
            worker.SetState(CharacterStateType.Collecting);
        }

        protected override void OnCompleteAll() => Emptied++;
    }
}
