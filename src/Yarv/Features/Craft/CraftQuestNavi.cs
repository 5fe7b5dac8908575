/*
 * Shows a quest badge and keeps it moving in an endless tween while the state is anything but
 * None. Setup stores the state and starts or stops the movement; disabling the component stops it,
 * and enabling it again starts it from the stored state.
 */
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A mark that hops as long as a quest asks for what it stands at.</summary>
public sealed class CraftQuestNavi : BehaviourBase
{
    const float Hop = 13;
    const float Slide = 8;

    [Stored] public RectTransform QuestBadge;

    /// <summary>Hops up and down; otherwise it knocks from the side.</summary>
    [Stored] public bool IsVertical = true;

    Tween? badgeSeq;
    QuestNaviState naviState;

    public void Setup(QuestNaviState state)
    {
        naviState = state;
        QuestBadge.Object.Active = state != QuestNaviState.None;
        Rest();
        if (state != QuestNaviState.None)
            Move();
    }

    protected override void OnEnabled()
    {
        if (naviState != QuestNaviState.None)
            Move();
    }

    protected override void OnDisabled() => Rest();

    void Rest()
    {
        // Killing a tween leaves the badge wherever it was in mid-hop, so place and scale are put
        // back by hand.
        badgeSeq?.Kill();
        badgeSeq = null;
        (QuestBadge.LocalPosition, QuestBadge.LocalScale) = (Vector3.Zero, Vector3.One);
    }

    void Move()
    {
        // Setup and OnEnabled both lead here, so a loop that still runs is ended first; two would
        // pull at the same badge.
        badgeSeq?.Kill();
        // An upright round takes 0.15 + 0.15 + 0.9 = 1.2, a sideways one 0.75 + 0.5 + 0.25 = 1.5,
        // as joined tweens run beside the one before them.
        badgeSeq = (IsVertical
            ? new TweenSequence()
                .Interval(0.15).Append(QuestBadge.LocalMoveTo(Axis.Y, Hop, 0.15)).Append(QuestBadge.LocalMoveTo(Axis.Y, 0, 0.9))
            : new TweenSequence()
                .Append(QuestBadge.LocalMoveTo(Axis.X, 0, 0.75).From(-Slide).Ease(Ease.OutBounce))
                .Join(QuestBadge.ScaleTo(1.1f, 0.75).Ease(Ease.OutBounce))
                .Interval(0.5)
                .Append(QuestBadge.LocalMoveTo(Axis.X, -Slide, 0.25)).Join(QuestBadge.ScaleTo(0.9f, 0.25))).Loops(-1).On(this);
    }
}
