using System;

namespace Yarv.Servers;

/// <summary>Keeps count of wrong answers, so that nobody finds the right one by trying all.</summary>
/// <param name="most">How many may be wrong within the time, which begins with the first of them.</param>
sealed class Guesses(GameClock clock, int most, TimeSpan time)
{
    DateTime ends;
    int wrong;

    public bool AreTooMany => wrong >= most && clock.Now < ends;

    public void CountWrong()
    {
        if (clock.Now >= ends)
            (wrong, ends) = (0, clock.Now + time);
        wrong++;
    }
}
