using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Puts a mark to somebody's head: at his face, above or behind it on the stage of a talk, above his name in the field.</summary>
[Needs(typeof(EffectController))]
public sealed class TalkEffectController : BehaviourBase
{
    /// <summary>Above all people on the stage, and below its front board.</summary>
    internal const int OrderOnStage = 55;

    /// <summary>The stage's camera sees less of the world than that of the field.</summary>
    const float StageScale = 0.4f;

    static readonly string[] LocatorName = ["FrontLocator", "TopLocator", "BackLocator", "FacialLocator"];

    [Stored] public EffectPositionType MyPosType = EffectPositionType.Center;

    /// <summary>Parts of the effect that stand farther apart around larger people.</summary>
    [Stored] public Transform[] Effects = [];

    /// <summary>It looks the same on both sides.</summary>
    [Stored] public bool NotReverseEffect;

    [Stored] public string SeName = "";

    /// <summary>In seconds.</summary>
    [Stored] public float SeDelay;

    Character? target;
    PanelTalk.TalkFrameType mode;
    Vector3[] defaultPosition = [];
    bool isFollowing;

    public enum EffectPositionType
    {
        Front = 0,
        Top = 1,
        Back = 2,
        Center = 3,
    }

    /// <summary>Plays an effect at somebody. One without this component just stands there.</summary>
    public static void Play(int effectId, Character target, PanelTalk.TalkFrameType mode, bool isFollowing, bool hasSound) =>
        EffectManager.I.Create(effectId, target.GetBalloonPosition(), Quaternion.Identity, effect =>
        {
            if (target == null || effect.Get<TalkEffectController>() is not { } mark)
                return;
            mark.Init(target, mode, isFollowing);
            if (hasSound)
                mark.PlaySE();
        });

    public void Init(Character whom, PanelTalk.TalkFrameType frame, bool follows)
    {
        (target, mode, isFollowing) = (whom, frame, follows);
        var spread = whom is HumanBase human ? human.PhysiqueBodyScale : 1;
        for (var i = 0; i < Effects.Length; i++)
            Effects[i].LocalPosition = defaultPosition[i] * new Vector3(spread, spread, 1);
        var effect = Get<EffectController>()!;
        var isOnStage = mode == PanelTalk.TalkFrameType.OutGame;
        if (isOnStage)
            effect.ShowOnScreen(OrderOnStage);
        effect.LocalScale = new Vector3(NotReverseEffect || whom.IsLeft ? 1 : -1, 1, 1) * (isOnStage ? StageScale : 1);
        UpdatePosition();
    }

    public void PlaySE()
    {
        if (SeName.Length > 0)
            Tween.Call(SeDelay, () => SoundManager.I.PlayOnce(SoundType.SE, SeName, SoundGroup.Event)).RealTime();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        defaultPosition = Array.ConvertAll(Effects, static part => part.LocalPosition);
    }

    protected override void OnFrame()
    {
        if (isFollowing)
            UpdatePosition();
    }

    /// <summary>Whoever gets the effect out of its pool next may place it himself.</summary>
    protected override void OnDisabled()
    {
        isFollowing = false;
        base.OnDisabled();
    }

    void UpdatePosition()
    {
        if (target == null)
            return;
        Get<EffectController>()!.LocalPosition = mode == PanelTalk.TalkFrameType.OutGame && target is TalkHumanBase person
            ? person.GetFaceRootPosition(LocatorName[(int)MyPosType])
            : target!.GetBalloonPosition() + target.PositionOffset;
    }
}
