/*
 * Feeds Player.Keys once a frame, either from the keyboard or from the steps in Show. The first
 * key pressed ends the show for good; until then Next walks through the steps and starts over
 * after the last. It needs a Player on the same object by its first frame.
 */
namespace Viewer;

/// <summary>Hands the player what is pressed. Until then it shows what there is.</summary>
[UpdateOrder(-400)]
sealed class Director : Component
{
    const Keys Jump = Keys.Right | Keys.Up;

    /// <summary>Keys to hold until the player has come so far, or for so many seconds at most.</summary>
    static readonly (Keys Keys, float X, float Seconds)[] Show =
    [
        (Keys.None, 0, 0.8f), (Keys.Left, 3, 0.3f), (Keys.None, 0, 0.3f), (Keys.Right, 9, 9), (Jump, 99, 0.1f), (Keys.Right, 15.5f, 9), (Keys.None, 0, 0.6f),
        (Keys.Right, 19.4f, 9), (Keys.Strike, 99, 0.1f), (Keys.None, 0, 0.5f), (Keys.Right, 99, 0.15f), (Keys.Strike, 99, 0.1f),
        (Keys.None, 0, 0.3f), (Keys.Right, 99, 0.2f), (Keys.Strike, 99, 0.1f), (Keys.None, 0, 1.6f),
        (Keys.Right, 27.7f, 9), (Keys.None, 0, 0.4f), (Jump, 99, 0.1f), (Keys.Right, 31, 9), (Keys.None, 0, 0.6f), (Keys.Right, 37.9f, 3),
        (Keys.Up, 99, 3), (Keys.None, 0, 0.8f), (Keys.Right, 44, 9), (Jump, 99, 0.5f), (Keys.Right, 49.5f, 9),
        (Keys.Strike, 99, 0.1f), (Keys.None, 0, 0.4f), (Jump, 99, 0.2f), (Keys.Strike | Keys.Right, 99, 0.1f), (Keys.Right, 58, 9),
        (Keys.None, 0, 0.5f), (Keys.Left, 5, 20),
    ];

    bool played;
    int at;
    double until;

    Player player = null!;

    protected override void OnFirstFrame()
    {
        player = Get<Player>()!;
        // Later steps get their end in Next, but nothing leads up to the first, so its time starts
        // here.
        until = Clock.Time + Show[0].Seconds;
    }

    protected override void OnFrame()
    {
        var held = Keyboard.Held;
        played |= held != Keys.None;
        // Next is not called once somebody plays, so the script stays where it was.
        player.Keys = played ? held : Next();
    }

    Keys Next()
    {
        var (keys, x, _) = Show[at];
        // X counts only while a side key is held: Right ends at or beyond it, Left at or before
        // it. Other steps, such as None with X 0, end by time alone. Right is asked first, so it
        // would decide for a step with both.
        var arrived = keys.HasFlag(Keys.Right) ? player.Place.X >= x : keys.HasFlag(Keys.Left) && player.Place.X <= x;
        if (arrived || Clock.Time >= until)
        {
            // At most one step is passed in a frame, and its keys are returned in that same frame.
            at = (at + 1) % Show.Length;
            until = Clock.Time + Show[at].Seconds;
        }

        return Show[at].Keys;
    }
}
