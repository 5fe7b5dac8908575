using System;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A new player chooses who leads his party: a short opening, a question with two answers, and the character that belongs to the answer, who
/// can still be sent back.
/// </summary>
[Template("Introduction/PanelIntroduction")]
public sealed partial class PanelIntroduction : PanelBase
{
    /// <summary>Of the music that the choice asks for.</summary>
    const int MusicPriority = SoundManager.TITLE_BGM_PRIORITY;

    const double OpenTime = 0.25;

    /// <summary>Shown while the question is open.</summary>
    [Stored] public SceneObject MotherCore;

    /// <summary>Takes its place once the question has an answer.</summary>
    [Stored] public SceneObject MotherCoreBreak;

    [Stored] public RectTransform FirstMessageRoot;

    /// <summary>Plays the opening. Its state "End" leads to the question.</summary>
    [Stored] public Animator MessageAnimator;

    [Stored] public RectTransform FirstQuestionRoot;

    /// <summary>In the order of <see cref="GenderType"/>.</summary>
    [Stored] public PanelIntroductionGenderButton[] FirstQuestionButtons = [];

    StateContext<PanelIntroduction> stateContext = null!;
    Vector2[] defaultFirstQuestionButtonPositions = [];

    /// <summary>Runs when the player has chosen before there is a field, where the choice can't be stored yet.</summary>
    public Action? OnEnd { get; set; }

    public GenderType Gender { get; set; }

    /// <summary>The answer that was given last. None after <see cref="OnClickRollBack"/>.</summary>
    public PanelIntroductionGenderButton? TargetFirstQuestionButton { get; set; }

    PanelIntroductionStateBase? State => stateContext?.CurrentState as PanelIntroductionStateBase;

    /// <summary>The first playable character with that body.</summary>
    public static MasterPlayerCharacter? SearchPlayerChara(int baseCharaId) =>
        MasterDataManager.I.MasterDataPlayerCharas.Values.FirstOrDefault(row => row.BaseCharaId == baseCharaId);

    /// <summary>To be called before the panel opens.</summary>
    public void Initialize()
    {
        PreDownload.Resume();
        backupBgmName = SoundManager.I.GetRequestingBGMName(MusicPriority);
        FirstMessageRoot.Object.Active = FirstQuestionRoot.Object.Active = FinalConfirmRoot.Object.Active = false;
        RememberCanvasGroup.Object.Active = MotherCoreBreak.Active = false;
        defaultFirstQuestionButtonPositions = Array.ConvertAll(FirstQuestionButtons, static button => button.RectTransform.AnchoredPosition);
        stateContext = new StateContext<PanelIntroduction>(this);
    }

    /// <summary>Begins with the opening. Until then the panel only stands there.</summary>
    public void StartFirstQuestion() => stateContext.SetState<PanelIntroductionStateFirstMessage>(static state => state.Initialize());

    public void OnClickOK() => State?.OnClickOK();

    public void OnClickChoice(int id) => State?.OnClickChoice(id);

    public void OnClickBack() => State?.OnClickBack();

    public void OnClickRollBack() => State?.OnClickRollBack();

    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        if (!InputLocker.IsLocked)
            OnClickBack();
    }

    public void ResetFirstQuestionButtonPosition(int id) =>
        FirstQuestionButtons[id].RectTransform.AnchoredPosition = defaultFirstQuestionButtonPositions[id];

    protected override void OnFrame() => stateContext?.Update();

    protected override Tween CreateOpenTween()
    {
        MyCanvasGroup.Alpha = 0;
        return MyCanvasGroup.FadeTo(1, OpenTime);
    }

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        CameraManager.I.SetMainCameraEnable(false);
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        CameraManager.I.SetMainCameraEnable(true);
    }

    /// <summary>Whatever ends the choice, the model and the music go with it.</summary>
    protected override void OnDestroyed()
    {
        stateContext?.Cleanup();
        if (SoundManager.IsValid)
            RestoreMusic();
        base.OnDestroyed();
    }
}
