using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The card of a campaign with its days, and who stamps it. It waits beside the stage until it slides in.</summary>
public class LoginBonusWindow : BehaviourBase
{
    /// <summary>From the middle of the stage.</summary>
    const float EscapePointX = 1000;

    const double SlideTime = 0.5;
    const double GrowTime = 0.2;

    /// <summary>Seconds for which the player can read what is said before the stamp flies.</summary>
    const double TalkTime = 2;

    /// <summary>All that comes and goes with the character.</summary>
    [Stored] public RectTransform CharaBg;

    /// <summary>Where the stamp is held.</summary>
    [Stored] public RectTransform CharacterRoot;

    /// <summary>Its grid tells how many days a line has.</summary>
    [Stored] public RectTransform DailyItemsRoot;

    [Stored] public Image CompleteStampForThrow;
    [Stored] public LoginBonusDayItem DayItemBase;

    Tween? sliding;
    LoginBonusDayItem? today;

    public LoginBonusDataSet Dataset { get; private set; } = null!;

    /// <summary>A dialog tells what the player has got.</summary>
    public virtual bool IsOpenDisplayDialog => false;

    protected List<LoginBonusDayItem> DayItems { get; } = [];

    protected GridLayout Grid => DailyItemsRoot.Get<GridLayout>()!;

    protected int DaysInLine => Grid.ConstraintCount;

    /// <summary>Ends when the card can be shown.</summary>
    public virtual IEnumerator Setup(LoginBonusDataSet dataset)
    {
        Dataset = dataset;
        CharaBg.LocalScale = Vector3.Zero;
        CompleteStampForThrow.Object.Active = false;
        Transform.LocalPosition = new Vector3(EscapePointX, 0, 0);
        foreach (var present in dataset.LineUp[GetDisplayLineUp(dataset.LineUp.Count, dataset.TargetIndex)])
        {
            var day = Instantiate(DayItemBase, DailyItemsRoot);
            day.Object.Active = true;
            day.SetCompleted(present.Times < dataset.TargetBonusMaster.Times);
            DayItems.Add(day);
            if (present == dataset.TargetBonusMaster)
                today = day;
            yield return day.Setup(present);
        }

        Layout.RebuildNow(DailyItemsRoot);
    }

    public Tween PlaySlideIn() => Slide(0);

    public Tween PlaySlideOut(bool toLeft) => Slide(toLeft ? -EscapePointX : EscapePointX);

    /// <summary>Today gets its stamp.</summary>
    public Tween PlayGetAnimation()
    {
        var grant = new TweenSequence().On(this).Append(CharaBg.ScaleTo(1, GrowTime).Ease(Ease.OutBack));
        if (today != null)
            grant.Interval(TalkTime).Append(today.PlayCompleteStamp(CharacterRoot, CompleteStampForThrow));
        return grant.Interval(GrowTime).Append(CharaBg.ScaleTo(0, GrowTime));
    }

    /// <summary>What happens once the player has read what he has got.</summary>
    public virtual Tween PlayAnimationAfterDialog() => new TweenSequence();

    protected virtual Range GetDisplayLineUp(int count, int today)
    {
        var room = DaysInLine * 2;
        return LoginBonusDays.Choose(count, today, room, room - 2);
    }

    Tween Slide(float x)
    {
        sliding?.Complete();
        return sliding = Transform.LocalMoveTo(Axis.X, x, SlideTime).Ease(Ease.OutQuad).On(this);
    }
}
