/*
 * A character whose states are only recorded and never played, for tests of code that acts on
 * characters. Create builds one that is set up and listed as alive. Whatever calls SetState ends
 * up in Context, and States shows the calls in order. CharacterManager must exist before Create is
 * called.
 */
using System;
using System.Collections.Generic;
using Yarv;
using Yarv.WebAPI.Model;

/// <summary>A character that does what it is told and tells what it was asked to do.</summary>
sealed class TestCharacter : Character
{
    readonly Context context = new();

    protected override ICharacterStateContext StateContext => context;

    public List<CharacterStateType> States => context.Entered;

    /// <summary>Ready to act, with a body of one unit.</summary>
    public static TestCharacter Create(CharacterControlType type = CharacterControlType.NPC)
    {
        var body = new SceneObject("character");
        var renderer = body.Add<SkinnedRenderer>();
        renderer.Mesh = Mesh.Quad("body", new Rect(-0.5f, 0, 1, 1));
        var character = body.Add<TestCharacter>();
        character.IsInvisibleDamageEffect = true;
        (character.MaxHp, character.Hp) = (100, 100);
        // The type is set before the setup is completed, so that whatever asks for it there gets
        // the right one.
        character.AddController<TestController>().Type = type;
        character.PartsCompleteSetup();
        // It joins the NPC team whatever its control type; a test that needs another team has to
        // move it.
        CharacterManager.I.AddAliveCharaList(TeamID.NPC, character);
        return character;
    }

    public override string GetCommonAnimeInfoFileName() => "";

    protected override MoveController CreateMoveController() => new(5);

    protected override void SetupOrderingActionDelegates()
    {
    }

    sealed class TestController : ControllerBase
    {
        public CharacterControlType Type { get; set; }

        public override CharacterControlType CharacterType => Type;

        public override float GetPositionZ() => 0;
    }

    /// <summary>
    /// Keeps a list instead of state objects, so updates and transitions do nothing and a state
    /// stays until the next one is set.
    /// </summary>
    sealed class Context : ICharacterStateContext
    {
        public List<CharacterStateType> Entered { get; } = [];

        public ICharacterState? CurrentState => null;

        /// <summary>
        /// The last state entered, or None as long as there is none.
        /// </summary>
        public CharacterStateType CurrentStateType => Entered is [.., var last] ? last : CharacterStateType.None;

        public CharacterStateType PrevStateType => CharacterStateType.None;

        /// <summary>
        /// Forgets what was entered before, so the record starts with the setup.
        /// </summary>
        public void Initialize(Character owner) => Entered.Clear();

        /// <summary>
        /// Each call is recorded, also one for the state that is already current. The initializer
        /// is not run, as there is no state object to give it.
        /// </summary>
        public void SetState(CharacterStateType stateType, Action<ICharacterState>? initializer) => Entered.Add(stateType);

        public void OnUpdate()
        {
        }

        public void OnFixedUpdate()
        {
        }

        public void UpdateTransition()
        {
        }
    }
}
