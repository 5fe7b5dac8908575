using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.MMO;

namespace Yarv;

/// <summary>The school: one screen or place at a time, and the ways between them.</summary>
public sealed class SchoolSceneManager : SingletonComponent<SchoolSceneManager>
{
    const int Never = int.MaxValue;
    const double FadeTime = 0.25;

    /// <summary>How far the player must have got in the lessons.</summary>
    static readonly Dictionary<SchoolSceneState, int> StatusLockTable = new()
    {
        [SchoolSceneState.PartyEdit] = 99,
        [SchoolSceneState.Gacha] = 99,
        [SchoolSceneState.Craft] = 120,
        [SchoolSceneState.CoopDungeon] = 130,
        [SchoolSceneState.Shop] = 140,
        [SchoolSceneState.TeamQuestSerect] = 160,
        [SchoolSceneState.BossRush] = 160,
        [SchoolSceneState.Dormitory] = Never,
        [SchoolSceneState.None] = Never,
    };

    /// <summary>The places that there are. A new one is a state and a line here.</summary>
    static readonly Dictionary<SchoolSceneState, (Type State, Func<SchoolSceneManager, Routine> Enter)> Places = new()
    {
        [SchoolSceneState.Schoolyard] = PlaceOf<SchoolSceneManagerStateSchoolyard>(),
        [SchoolSceneState.PartyEdit] = PlaceOf<SchoolSceneManagerStatePartyEdit>(),
        [SchoolSceneState.Shop] = PlaceOf<SchoolSceneManagerStateShop>(),
        [SchoolSceneState.CoopDungeon] = PlaceOf<SchoolSceneManagerStateCoopDungeon>(),
        [SchoolSceneState.Craft] = PlaceOf<SchoolSceneManagerStateCraft>(),
        [SchoolSceneState.Gacha] = PlaceOf<SchoolSceneManagerStateGacha>(),
        [SchoolSceneState.BossRush] = PlaceOf<SchoolSceneManagerStateBossRush>(),
    };

    StateBehaviourContext<SchoolSceneManager> stateContext = null!;
    DialogControl? toFieldDialog;
    bool isMoving;

    /// <summary>Where the school opens. It is set before the school starts.</summary>
    public SchoolSceneState First { private get; set; } = SchoolSceneState.Schoolyard;

    public IStateBehaviour<SchoolSceneManager>? CurrentState => stateContext.CurrentState;

    /// <summary>Where the last move led.</summary>
    public SchoolSceneState NextStateType { get; private set; }

    /// <summary>False from an accepted move until its screen begins, and as long as anybody holds <see cref="MoveLocker"/>.</summary>
    public bool IsChangePossible => !isMoving && !MoveLocker.IsLocked;

    /// <summary>Keeps the player where he is, while the present place can't be left.</summary>
    public Locker MoveLocker { get; } = new();

    /// <summary>Work of the present screen that a move waits for. The screen takes it back when it ends.</summary>
    public Func<IEnumerator>? OnMoveState { get; set; }

    /// <summary>The player hasn't got far enough in the lessons, or nobody has built the place yet.</summary>
    public static bool IsLocked(SchoolSceneState state) => !HasPlace(state) || IsTooEarly(state);

    /// <summary>Somebody has built the place.</summary>
    public static bool HasPlace(SchoolSceneState state) => Places.ContainsKey(state);

    /// <summary>The player hasn't got far enough in the lessons.</summary>
    public static bool IsTooEarly(SchoolSceneState state) =>
        (UserManager.I.MyUserModel?.TutorialStatus ?? 0) < StatusLockTable.GetValueOrDefault(state);

    /// <summary>Goes to another place, if no other move is under way and the player isn't there already.</summary>
    public void OnClickMove(SchoolSceneState state)
    {
        if (!IsChangePossible || !Places.TryGetValue(state, out var place) || place.State.IsInstanceOfType(CurrentState))
            return;
        isMoving = true;
        NextStateType = state;
        TimeManager.I.SavePlayTime();
        UIManager.I.CloseBottomPanels();
        GlobalDataManager.I.ExpireBonusAction = null;
        SoundManager.I.StopBGM(0.1f, 0.5f);
        ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, FadeTime, () =>
        {
            if (state == SchoolSceneState.Schoolyard)
                ReturnMMOField();
            else
                place.Enter(this);
        }, useTips: true);
    }

    /// <summary>Leaves the school for the field. The screen has to be covered.</summary>
    public void ReturnMMOField() => ExitSchoolScene(MmoManager.I.ReturnMMOField);

    /// <summary>Ends the present place, also when something else than the player's wish leads out of the school.</summary>
    public void ExitSchoolScene(Action onComplete) => Run(ExitSchoolSceneRoutine(onComplete));

    /// <summary>Goes to a state at once. The screen has to be covered.</summary>
    public Routine ChangeState<T>(Action<T>? initializer = null) where T : SchoolSceneManagerStateBase, new() =>
        Run(ChangeState_Impl(initializer));

    /// <summary>Enters the first place, without a move.</summary>
    public void Enter(SchoolSceneState state)
    {
        if (!Places.TryGetValue(state, out var place))
            throw new InvalidOperationException($"Unexpected {state}");
        NextStateType = state;
        place.Enter(this);
    }

    /// <summary>Asks whether to go back to the field, or closes that question.</summary>
    public void OnBackKeyEvent()
    {
        if (toFieldDialog != null)
            toFieldDialog.Close();
        else if (!IsLocked(SchoolSceneState.Schoolyard))
            toFieldDialog = UIManager.I.OpenDialog(
                "フィールドに戻りますか？", DialogType.YesCancel, () => OnClickMove(SchoolSceneState.Schoolyard),
                onCompleteClose: _ => toFieldDialog = null);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        stateContext = new StateBehaviourContext<SchoolSceneManager>(this);
        UIManager.I.SceneBackKey = OnBackKeyEvent;
    }

    protected override void OnDestroyed()
    {
        if (UIManager.IsValid)
            UIManager.I.SceneBackKey = null;
        base.OnDestroyed();
    }

    protected override void OnFirstFrame() => stateContext.SetState<SchoolSceneManagerStateSetup>(setup => setup.Next = First);

    static (Type State, Func<SchoolSceneManager, Routine> Enter) PlaceOf<T>() where T : SchoolSceneManagerStateBase, new() =>
        (typeof(T), static school => school.ChangeState<T>());

    IEnumerator ChangeState_Impl<T>(Action<T>? initializer) where T : SchoolSceneManagerStateBase, new()
    {
        yield return EndCurrentPlace();
        isMoving = false;
        stateContext.SetState(initializer);
    }

    IEnumerator ExitSchoolSceneRoutine(Action onComplete)
    {
        yield return EndCurrentPlace();
        if (!ResourceVersion.I.ShowForceReloginDialogIfUpdateAvailable())
            onComplete();
    }

    IEnumerator EndCurrentPlace()
    {
        if (CurrentState is SchoolSceneManagerStateBase current)
        {
            current.OnCompleteFadeOutChangeState();
            while (!current.IsEnableChangeState())
                yield return null;
        }

        if (OnMoveState is { } work)
            yield return work();
    }
}
