/*
 * Tests what a character does from frame to frame: being seen, being hit, playing motions and
 * returning from the pool. Most tests create TestCharacters, change them and let frames pass, then
 * read the renderer, the animator or the recorded states. Those about being in view first make a
 * camera, which the manager needs as its main one. The last test demands that a settled crowd
 * allocates no memory.
 */
using System.Numerics;
using Yarv;
using Yarv.Network;
using Yarv.WebAPI.Model;

public sealed class CharacterTests : EngineTest
{
    public CharacterTests()
    {
        MasterDataManager.CreateObject();
        CharacterManager.CreateObject();
        ParameterEffectManager.CreateObject();
    }

    [Fact]
    public void Somebody_hidden_by_an_event_stays_hidden_when_he_comes_into_view_again()
    {
        MakeCamera();
        var (guest, hidden) = (TestCharacter.Create(), TestCharacter.Create());
        Frames(60);
        // From here on two things can hide this character, the event and the distance to the
        // camera. Coming back into view lifts just the second; the first ends with
        // EnableCharacter.
        hidden.DisableCharacter();
        Assert.Equal((true, false), (Shown(guest), Shown(hidden)));

        guest.Transform.Position = hidden.Transform.Position = new Vector3(1000, 0, 0);
        Frames(60);
        Assert.Equal((false, false), (Shown(guest), Shown(hidden)));
        Assert.False(guest.IsPlayableEffect);       // nor is he heard when he is hit

        guest.Transform.Position = hidden.Transform.Position = Vector3.Zero;
        Frames(60);
        Assert.Equal((true, false), (Shown(guest), Shown(hidden)));
        Assert.True(guest.IsPlayableEffect);
        hidden.EnableCharacter();
        Assert.Equal((true, 1f), (Shown(hidden), hidden.BaseMulColor.A));
    }

    [Fact]
    public void Of_several_blows_in_a_frame_the_first_decides_where_somebody_is_thrown()
    {
        var (left, target, right) = (TestCharacter.Create(), TestCharacter.Create(), TestCharacter.Create());
        left.Transform.Position = new Vector3(-3, 0, 0);
        right.Transform.Position = new Vector3(3, 0, 0);
        // The states entered so far are cleared, so the list below holds just what the blows
        // cause.
        target.CalcCurrentStatus();
        target.States.Clear();
        // The blow from the right comes first, so the target ends up facing right, with IsLeft
        // false. Both blows of 10 still cost life, leaving 80, but they cause a single HitBack.
        foreach (var attacker in new[] { right, left })
            Assert.True(target.Damage(new DamageData(10, attacker, true, true, ElementType.None, 0)));
        Frames(2);
        Assert.Equal((80, false), (target.Hp, target.IsLeft));
        Assert.Equal([CharacterStateType.HitBack], target.States);
    }

    [Fact]
    public void Pause_blow_and_speed_hold_the_motion_each_for_itself()
    {
        var character = TestCharacter.Create();
        var animator = character.Get<Animator>()!;
        character.AnimationController.Pause();
        character.StartHitStop();
        character.ChangeMotionSpeed(0.5f);
        // The end of the hit stop must not lift the pause, so the speed stays 0. Resume then
        // brings out the 0.5 that was set in the meantime, not 1.
        character.FinishHitStop();
        Assert.Equal(0, animator.Speed);
        character.AnimationController.Resume();
        Assert.Equal(0.5f, animator.Speed);
    }

    [Fact]
    public void All_actions_play_through_one_state_of_the_graph()
    {
        // The switch starts as true, which would lead from Action straight back to Idle;
        // IsEndAction is therefore set to false below before anything is played.
        var graph = new StateGraph("body").Switch("IsEndAction", true);
        graph.State("Idle", "Idle");
        graph.State("Action", "ActionBase").To("Idle", 0.1f).When("IsEndAction");
        var character = TestCharacter.Create();
        character.StateParam.IsEndAction = false;       // an action begins, also the first one of a life
        var animator = character.AnimationController.MyCharacterAnimator!;
        animator.SetBaseControllerAsset(new ClipTable(graph));
        animator.Attach("Idle", new Clip("stand", 1, loops: true), isCommon: true);
        // Both clips go to the same slot, ActionBase, so the name passed to PlayAnime has to
        // choose between them.
        animator.Attach("ActionBase", new Clip("slash", 2), isCommon: false);
        animator.Attach("ActionBase", new Clip("stab", 3), isCommon: false);
        animator.OverrideCommon();

        // Slash comes twice, with other motions between, to show that a clip can be put back into
        // the shared state and starts again at time 0.
        foreach (var (name, length) in new[] { ("slash", 2f), ("Idle", 1f), ("stab", 3f), ("slash", 2f) })
        {
            character.PlayAnime(name, false);
            Assert.False(animator.IsInTransition);
            var state = animator.State;
            // The id is the checksum of the state's name, so slash and stab share the one of
            // Action and differ in length alone.
            Assert.Equal((Crc32.Of(name == "Idle" ? name : "Action"), length, 0f), (state.Id, state.Length, state.Time));
        }

        // An unknown name changes nothing: the action from the last round plays on.
        character.PlayAnime("unknown", false);
        Assert.True(animator.IsPlaying(AnimationID.Action));
    }

    [Fact]
    public void A_character_comes_out_of_the_pool_as_new()
    {
        var character = TestCharacter.Create();
        // Defence, fade and direction are all changed first, so that each has something to be
        // reset.
        character.DefenseStateController.SetStateForce(DefenseState.NoHit);
        character.FadeOut(1);
        character.IsLeft = true;
        character.Cleanup();
        Assert.Equal(CharacterControlType.None, character.CharacterType);
        character.FadeIn(1);        // by a scene that has missed it
        character.FadeOut(1);
        character.InitForDecache();
        // These frames give a fade left over from the former life time to show, should it still be
        // running.
        Frames(60);
        Assert.Equal((true, 1f), (Shown(character), character.BaseMulColor.A));
        Assert.Equal((false, false), (character.IsLeft, character.DefenseStateController.IsNoHit));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_crowd_in_view_allocates_nothing()
    {
        MakeCamera();
        for (var i = 0; i < 20; i++)
            TestCharacter.Create();
        // Lets the characters settle, so that what is allocated once at the start is not counted.
        Frames(60);
        Assert.Equal(0, AllocatedBy(10));
    }

    /// <summary>
    /// Asks the renderer and not the object, since a character out of view is hidden by switching
    /// its renderer off.
    /// </summary>
    static bool Shown(Character character) => character.MySkinnedMeshRenderer!.Enabled;

    static void MakeCamera()
    {
        var view = new SceneObject("camera");
        view.Add<Camera>().Orthographic = true;
        CameraManager.CreateObject().SetMainCamera(view.Add<TestCamera>());
    }

    sealed class TestCamera : GameCameraBase;
}
