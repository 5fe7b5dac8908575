/*
 * Passes hour, minute and weather to EventManager in a single call, with one lock flag for the
 * time and another for the weather.
 */
using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Chooses hour and weather of a story.</summary>
public sealed class SetEnvironment : EventStep
{
    [Stored] public int Hour;
    [Stored] public int Minute;
    [Stored] public bool IsTimeLock;
    [Stored] public Weather Weather;
    [Stored] public bool IsWeatherLock;

    protected override void Do() => EventManager.I.SetEnvironment(Hour, Minute, IsTimeLock, Weather, IsWeatherLock);
}
