using System;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Keeps speech balloons readable: each rises above the characters that it would hide, and above all newer balloons.</summary>
public sealed class BalloonStack
{
    /// <summary>Between two balloons, in canvas units.</summary>
    const float Gap = 8;

    /// <summary>From the one that has been silent longest to the latest.</summary>
    readonly List<EventMessageBalloon> balloons = new(5);

    public void Add(EventMessageBalloon balloon)
    {
        if (!balloons.Contains(balloon))
            balloons.Add(balloon);
    }

    /// <summary>The balloon has a new message.</summary>
    public void Touch(EventMessageBalloon balloon)
    {
        if (balloons.Remove(balloon))
            balloons.Add(balloon);
    }

    public void Remove(EventMessageBalloon balloon) => balloons.Remove(balloon);

    /// <param name="clearCharacters">How far a rectangle of the canvas must rise to hide nobody, and at least the given way.</param>
    public void Update(Func<Rect, float, float> clearCharacters)
    {
        foreach (var balloon in balloons)
            balloon.UpdateOffsetHeightValue = LiftOverCharacters(balloon, clearCharacters);
        for (var newer = balloons.Count - 1; newer > 0; newer--)
            for (var older = newer - 1; older >= 0; older--)
                Push(balloons[older], BaseRect(balloons[newer]));
    }

    static float LiftOverCharacters(EventMessageBalloon balloon, Func<Rect, float, float> clearCharacters) =>
        balloon.IsClosedAnimation ? balloon.UpdateOffsetHeightValue : clearCharacters(BaseRect(balloon), balloon.UpdateOffsetHeightValue);

    static void Push(EventMessageBalloon older, Rect newer)
    {
        var rect = BaseRect(older);
        if (older.IsClosedAnimation)
            older.UpdateOffsetHeightValue = older.OffsetHeight;
        else if (newer.Overlaps(rect))
            older.UpdateOffsetHeightValue += newer.Top - rect.Y + Gap;
    }

    /// <summary>Where the balloon would stand without its lift.</summary>
    static Rect BaseRect(EventMessageBalloon balloon)
    {
        var (size, place) = (balloon.BgTransform.Rect.Size, balloon.MyRectTransform.LocalPosition);
        return new Rect(place.X - size.X / 2, place.Y - balloon.OffsetHeight, size.X, size.Y);
    }
}
