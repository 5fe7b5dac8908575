using Engine;

namespace Yarv;

/// <summary>Adds up how long this installation has been played. Time without the focus doesn't count.</summary>
sealed class PlayTimer : Component
{
    const string SaveName = "PlayTime";

    /// <summary>Game seconds between two saves.</summary>
    const double SaveInterval = 300;

    double playTime;
    double? startAt;        // null while nobody plays
    double sinceSave;
    bool isInit;

    public float PlayTime => (float)(playTime + (Clock.RealTime - startAt ?? 0));

    /// <summary>Hours, minutes and seconds, such as 12:05:09.</summary>
    public string PlayTimeText
    {
        get
        {
            var seconds = (int)PlayTime;
            return $"{seconds / 3600}:{seconds / 60 % 60:D2}:{seconds % 60:D2}";
        }
    }

    public void Save()
    {
        if (isInit)
            Restart(PlayTime);
    }

    /// <summary>Stores these seconds and goes on from them.</summary>
    public void Restart(float seconds)
    {
        playTime = seconds;
        if (startAt is not null)
            startAt = Clock.RealTime;
        sinceSave = 0;
        isInit = true;
        Settings.Set(SaveName, seconds);
        Settings.Flush();
    }

    protected override void OnFirstFrame()
    {
        if (!isInit)
            playTime = Settings.Float(SaveName);
        startAt = Clock.RealTime;
        isInit = true;
    }

    protected override void OnFrame()
    {
        sinceSave += Clock.Delta;
        if (sinceSave > SaveInterval)
            Save();
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            Save();
        startAt = focused ? startAt ?? Clock.RealTime : null;
    }

    protected override void OnQuit() => Save();

    protected override void OnDestroyed() => Save();
}
