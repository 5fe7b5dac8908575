/*
 * Runs the show for many capsules in one coroutine, ProcessRoutine, which starts when the open
 * tween is complete. It copies a capsule for each pair of machine and result, gathers the copies,
 * charges and bursts them, then hands over to the list panel and closes. Setup must come before
 * opening, since the routine works on the lists and the loader stored there. A skip doesn't stop
 * the routine: it sets isOnSkip, which shortens the charging, bursting and pauses, so the list and
 * the closing steps are still reached.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Many capsules at once: they gather under the stars, charge and burst. A list tells what was in them.</summary>
[Template("Developing/PanelDevelopingMultiResult")]
public sealed class PanelDevelopingMultiResult : PanelBase
{
    const double ButtonTime = 0.25;
    const double DriftTime = 15;
    const float DriftWidth = 60;
    const int MusicPriority = 11;

    [Stored] public Image Background;

    /// <summary>Turns slowly.</summary>
    [Stored] public RectTransform FullscreenStars;

    /// <summary>Is copied for each capsule.</summary>
    [Stored] public DevelopingCapsule CapsuleBase;

    [Stored] public RectTransform CapsuleRoot;
    [Stored] public SceneObject Stars;
    [Stored] public ParticleSystem EventItemParticle;
    [Stored] public YarvButton SkipButton;

    /// <summary>
    /// Filled by SetupCapsules in the order of the machines; gathering uses this order, charging
    /// and bursting a shuffled copy.
    /// </summary>
    readonly List<DevelopingCapsule> capsules = [];

    AlphaGroup developingCanvasGroup = null!;
    DevelopingResourceLoader resources = null!;
    List<CoreResult> results = [];
    List<DevelopingNode> nodes = [];
    /// <summary>
    /// Set by the first skip and not reset in this class. It also tells the list panel that the
    /// show was cut short.
    /// </summary>
    bool isOnSkip;

    /// <param name="parent">The screen below. It is hidden while the show plays.</param>
    /// <param name="targets">The opened machines, one for each result.</param>
    public void Setup(AlphaGroup parent, DevelopingResourceLoader resourceLoader, List<CoreResult> opened, List<DevelopingNode> targets)
    {
        (developingCanvasGroup, resources, results, nodes) = (parent, resourceLoader, opened, targets);
        // The copies stay hidden as well until Gather switches them on one by one.
        CapsuleBase.Object.Active = false;
        SkipButton.Transform.LocalScale = Vector3.Zero;
        Background.Colour = Background.Colour.Faded(0);
    }

    public void OnClickSkipButton()
    {
        // Later clicks are dropped, so the white fade is started only once by the button.
        if (isOnSkip)
            return;
        isOnSkip = true;
        FadeWhite(TransitionType.Out, 0.3);
        SkipButton.Transform.ScaleTo(0, ButtonTime);
    }

    /// <summary>There is no way back: the capsules are open.</summary>
    public override void OnPressBackKey()
    {
    }

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        Run(ProcessRoutine());
    }

    static void FadeWhite(TransitionType type, double seconds) =>
        ScreenTransitionManager.I.Fade(type, Color.White, seconds, isLoad: true, useTips: false);

    IEnumerator ProcessRoutine()
    {
        SoundManager.I.RequestBGM("BGM_cupsuleopen", 0.1f, 0, MusicPriority);
        yield return SetupCapsules();
        yield return SetupEventItemParticle();
        Background.FadeTo(1, 1);
        FullscreenStars.LocalTurnTo(new Vector3(0, 0, 360), 300, Turn.ByLocal).Ease(Ease.Linear).Loops(-1);
        // The background needs one second to become opaque, so the machines are hidden only when
        // it covers them.
        After(1, HideMachines, realTime: true);
        SkipButton.Transform.ScaleTo(1, ButtonTime);
        yield return Gather();
        yield return Wait.Seconds(0.3);

        // Sorting by random keys shuffles. Charging and bursting get the same array, so capsules
        // burst in the order in which they were charged.
        DevelopingCapsule[] shuffled = [.. capsules.OrderBy(static _ => Engine.Random.Float(0, 1))];
        yield return ChargeAll(shuffled);
        yield return Pause(2);
        // After a skip the button has already started its own, quicker fade. The white stays until
        // the list calls the callback from PlayRewardFinalList.
        if (!isOnSkip)
            FadeWhite(TransitionType.Out, 1.5);
        yield return BurstAll(shuffled);
        yield return Pause(1.5);
        // Done while the screen is white, so the stars and capsules are gone when the list
        // appears.
        Stars.Active = CapsuleRoot.Object.Active = false;
        SkipButton.Transform.ScaleTo(0, ButtonTime);
        yield return PlayRewardFinalList();
        SoundManager.I.StopBGM(1, 0.5f, MusicPriority);
        Close();
    }

    /// <summary>Lets each capsule appear where its machine stands.</summary>
    IEnumerator SetupCapsules()
    {
        // Zip pairs by position and stops at the shorter list, so the two lists must have the same
        // order.
        foreach (var (node, result) in nodes.Zip(results))
        {
            // The core held by the machine decides the look; the result's own core stands in when
            // the machine holds none.
            var core = node.Machine.UserCore is { } held ? (held.CoreId, held.CoreRare) : (result.CoreId, result.CoreRare);
            Texture? picture = null;
            yield return resources.LoadCapsuleTexture(core.CoreId, core.CoreRare, texture => picture = texture);
            var capsule = Instantiate(CapsuleBase, CapsuleRoot);
            // World position, because the copy has another parent than the machine.
            capsule.Transform.Position = node.Rare.Transform.Position;
            capsule.Setup(core.CoreId, core.CoreRare, picture, result.Money, DevelopingExtensions.GetEventItem(result).Amount);
            capsules.Add(capsule);
        }
    }

    IWaitable? SetupEventItemParticle()
    {
        // The particle system is shared by all capsules, so the first result with an event item
        // settles the picture. Null is returned when there is none, as there is nothing to load.
        var medals = results.ConvertAll(DevelopingExtensions.GetEventItem).Find(static item => item.Id != 0);
        if (medals is null || MasterDataManager.I.GetMasterDataItem(medals.Id) is not { } row)
            return null;
        return resources.LoadEventItemParticleTexture(row.IconId, texture =>
        {
            var look = new PropertyBlock();
            look.Set(Shaders.MainTexture, texture);
            EventItemParticle.SetBlock(look);
        });
    }

    void HideMachines()
    {
        developingCanvasGroup.Alpha = 0;
        if (resources.HasStage)
            resources.Stage.RequestStop();
    }

    /// <summary>Their middle moves to that of the screen. From there they drift apart.</summary>
    IEnumerator Gather()
    {
        var places = capsules.ConvertAll(static capsule => capsule.Transform.LocalPosition);
        // The centre of the bounding box, not the average: X values of 0, 10 and 50 give 25.
        // Aggregate without a seed throws on an empty list, so there must be at least one capsule.
        var middle = (places.Aggregate(Vector3.Min) + places.Aggregate(Vector3.Max)) / 2;
        foreach (var capsule in capsules)
        {
            capsule.Object.Active = true;
            // The square root spreads the targets evenly over a disc with a radius of 60; without
            // it they would crowd near the centre. A random 0.25 gives a distance of 30.
            var (transform, angle, width) = (capsule.Transform, Engine.Random.Float(0, MathF.Tau), DriftWidth * MathF.Sqrt(Engine.Random.Float(0, 1)));
            // Z is left out of the shift, so each capsule keeps its depth.
            var place = transform.LocalPosition - middle with { Z = 0 };
            new TweenSequence()
                .Append(transform.LocalMoveTo(place, 0.5).Ease(Ease.InOutCubic))
                .Append(transform.LocalMoveTo(place + new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * width, DriftTime))
                .Join(capsule.CapsuleRoot.LocalTurnTo(new Vector3(0, 0, Engine.Random.Float(-180, 180)), DriftTime, Turn.Full))
                .On(capsule);
            // One capsule sets off per frame, which staggers the movement.
            yield return null;
        }
    }

    IEnumerator ChargeAll(DevelopingCapsule[] shuffled)
    {
        for (var i = 0; i < shuffled.Length && !isOnSkip; i++)
        {
            shuffled[i].PlayChargeEffect();
            // One sound for three capsules, at indices 0, 3, 6 and so on, half a second after the
            // charge begins.
            if (i % 3 == 0)
                After(0.5, () => resources.CapsuleLightSound.Play(), realTime: true);
            yield return Wait.Seconds(0.05);
        }
    }

    IEnumerator BurstAll(DevelopingCapsule[] shuffled)
    {
        // A skip is checked only between capsules, so one that has begun to open still emits its
        // coins two frames later.
        for (var i = 0; i < shuffled.Length && !isOnSkip; i++)
        {
            shuffled[i].PlayOpenEffect();
            yield return null;
            yield return null;
            shuffled[i].EmitCoins();
            if (i % 2 == 0)
                resources.CapsuleBreakSound.Play();
        }
    }

    /// <summary>A skip ends it.</summary>
    IEnumerator Pause(double seconds)
    {
        for (var end = Clock.Time + seconds; Clock.Time < end && !isOnSkip;)
            yield return null;
    }

    IEnumerator PlayRewardFinalList()
    {
        // The list still needs the loaded pictures, so the cleanup is tied to its end. The
        // callback lets the list choose when the white clears, which takes 0.3 s after a skip and
        // 2 s otherwise.
        yield return UIManager.I.PreparePanel<PanelDevelopingOpenMultiResult>(list =>
        {
            list.ParentPanel = this;
            return list.Setup(MyCanvasGroup, results, resources, isOnSkip, () => FadeWhite(TransitionType.In, isOnSkip ? 0.3 : 2));
        }, this).OnEnded(resources.CleanupResources);
    }
}
