using System;
using System.Collections.Generic;
using Engine;
using Yarv.MMO;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;
using Environment = Yarv.WebAPI.Model.Environment;

namespace Yarv;

// Which sky is over the field: that of its place at this weather and time of day. The room may ask for another in a zone, and scenes and
// stories have the last word. Whoever lets go leaves it to those before him.
public sealed partial class StageManager
{
    /// <summary>Seconds in which one sky becomes the next.</summary>
    const float ChangeTime = 2;

    /// <summary>What the room asks for, by zone; negative ids ask for nothing.</summary>
    readonly Dictionary<int, (int EnvId, int WeatherId, int TimezoneId)> environmentNotifyList = [];

    MapGroup? environmentMap;
    MasterEnvironment? forcedEnvironment;
    GameTime gameTime;
    bool isGameTimeHeld;

    /// <summary>By which the clock of a player with a sky of his own differs from that of the others.</summary>
    int hoursAhead;

    Weather weather;
    Timezone timezone = Timezone.Day;
    int scheduledZoneId;
    DateTime nextWeatherChangeTime;
    DateTime nextTimeZoneChangeTime;
    (Environment Id, Weather Weather, Timezone Timezone) next = (Environment.City, Weather.Fine, Timezone.Day);
    MasterEnvironment? nextEnvironment;
    float changeTimer;
    EnvironmentLight lightBefore = EnvironmentLight.White;
    EnvironmentLight light = EnvironmentLight.White;

    public MasterEnvironment? CurrentEnvironment { get; private set; }

    public Weather CurrentWeather { get; private set; } = Weather.Fine;

    public Timezone CurrentTimeZone { get; private set; } = Timezone.Day;

    /// <summary>It fits the sky that the room has asked for.</summary>
    public int GameHour => AskedTimezone is null ? gameTime.Hour : (gameTime.Hour + hoursAhead) % 24;

    public float GameMinute => gameTime.Minute;

    /// <summary>Speed at which skies change. At 0 they do so at once, and leave the music as it is.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>The weather stays as it is.</summary>
    public bool IsLockWeather { get; set; }

    /// <summary>Null when there is no such sky.</summary>
    public static MasterEnvironment? FindEnvironment(Environment environmentId, Timezone timeZone, Weather weather)
    {
        foreach (var row in MasterDataManager.I.MasterEnvironment.FindAll((int)environmentId))
            if (row.TimezoneId == (int)timeZone && row.WeatherId == (int)weather)
                return row;
        return null;
    }

    /// <summary>The sun's way over the sky, from 0 to 1.</summary>
    public float CalcSunlightRate() => (gameTime with { Hour = GameHour }).SunlightRate;

    public void SetUpGameTime()
    {
        if (isGameTimeHeld)
            return;
        gameTime = GameTime.At(TimeManager.I.UnixTimeStampDouble());
        if (AskedTimezone is { } wanted && GameTime.GetTimeZone(GameHour) != wanted)
            hoursAhead = GameTime.FirstHourOf(wanted) - gameTime.Hour + 24;
    }

    Timezone? AskedTimezone =>
        !isGameTimeHeld && environmentMap is { ZoneId: var zone } && environmentNotifyList.TryGetValue(zone, out var asked)
        && (Timezone)asked.TimezoneId is >= Timezone.Morning and <= Timezone.Night and var timeZone ? timeZone : null;

    /// <summary>Stops the clock at some time of day, for a story; <see cref="ResetEnvironment"/> lets it go on.</summary>
    public void HoldGameTime(int hour, float minute)
    {
        (isGameTimeHeld, gameTime) = (true, gameTime with { Hour = hour, Minute = minute });
        timezone = GameTime.GetTimeZone(hour);
        ChooseEnvironment(true);
    }

    /// <summary>Until the next change that is due, or longer with <see cref="IsLockWeather"/>.</summary>
    public void ChangeWeather(Weather newWeather, bool isImmediate)
    {
        if (IsLockWeather)
            return;
        weather = newWeather;
        ChooseEnvironment(isImmediate);
    }

    /// <summary>Takes the sky of a loaded field. Only fields that all share have weather; elsewhere it stays as it was on entering.</summary>
    /// <param name="isForced">Works out weather and time of day anew.</param>
    public void ChangeEnvironmentInRoomType(int fieldId, bool isForced, bool isImmidiate)
    {
        environmentMap = fieldDataManager.Find(fieldId)?.MapGroup;
        if (isForced)
            scheduledZoneId = 0;
        SetUpGameTime();
        ChooseEnvironment(isImmidiate);
        UpdateEnvDatas(true, isImmidiate ? 0 : 1);
    }

    /// <summary>Shows one sky, whatever place and time it is.</summary>
    public void ForceChangeEnvironment(MasterEnvironment env, bool isImmidiate)
    {
        forcedEnvironment = env;
        ChooseEnvironment(isImmidiate);
        UpdateEnvDatas(true, isImmidiate ? 0 : 1);
    }

    /// <summary>Shows the sky of another place, at this time and weather.</summary>
    /// <returns>False when it has none.</returns>
    public bool ForceChangeEnvironment(Environment place)
    {
        if (FindEnvironment(place, CurrentTimeZone, CurrentWeather) is not { } found)
            return false;
        ForceChangeEnvironment(found, true);
        return true;
    }

    /// <summary>Back to the sky of the place, the weather and the time.</summary>
    public void ResetEnvironment(bool isImmidiate)
    {
        (forcedEnvironment, isGameTimeHeld, IsLockWeather, TimeScale, scheduledZoneId) = (null, false, false, 1, 0);
        SetUpGameTime();
        ChooseEnvironment(isImmidiate);
    }

    /// <summary>The room asks for something in a zone, or takes it back with three negative ids.</summary>
    /// <param name="envId">A row, which settles the other two.</param>
    public void SetEnvironmentNotify(int zoneId, int envId, int weatherId, int timezoneId)
    {
        if (envId < 0 && weatherId < 0 && timezoneId < 0)
            environmentNotifyList.Remove(zoneId);
        else
            environmentNotifyList[zoneId] = (envId, weatherId, timezoneId);
    }

    public void ResetEnvironmentNotify() => environmentNotifyList.Clear();

    void UpdateEnvironment()
    {
        SetUpGameTime();
        ChooseEnvironment(false);
        if (changeTimer <= 0)
            return;
        changeTimer -= (float)Clock.Delta * TimeScale;
        if (changeTimer > 0)
            light = EnvironmentLight.Lerp(lightBefore, new EnvironmentLight(nextEnvironment!), 1 - changeTimer / ChangeTime);
        else
        {
            TellChange();
            ShowNextEnvironment();
        }
    }

    /// <summary>Finds out what is wanted now, and begins the change when that is something else than before.</summary>
    void ChooseEnvironment(bool isImmediate)
    {
        UpdateSchedule();
        var wanted = GetWantedEnvironment();
        if (wanted != next || nextEnvironment is null)
        {
            next = wanted;
            var found = forcedEnvironment ?? FindEnvironment(wanted.Id, wanted.Timezone, wanted.Weather);
            if (found is not null && found != nextEnvironment)
                (nextEnvironment, lightBefore, changeTimer) = (found, light, ChangeTime);
        }

        var isDue = changeTimer > 0
            ? isImmediate || CurrentEnvironment is null || TimeScale <= 0
            : (CurrentWeather, CurrentTimeZone) != (next.Weather, next.Timezone);
        if (isDue)
            ShowNextEnvironment();
    }

    void ShowNextEnvironment()
    {
        changeTimer = 0;
        (CurrentWeather, CurrentTimeZone) = (next.Weather, next.Timezone);
        if (nextEnvironment is null)
            return;
        CurrentEnvironment = nextEnvironment;
        light = new EnvironmentLight(nextEnvironment);
    }

    (Environment Id, Weather Weather, Timezone Timezone) GetWantedEnvironment()
    {
        if (forcedEnvironment is not null)
            return KeyOf(forcedEnvironment);
        if (environmentMap is null)
            return next;
        var isStory = isGameTimeHeld || IsLockWeather;
        if (isStory || !environmentNotifyList.TryGetValue(environmentMap.ZoneId, out var asked))
            return ((Environment)environmentMap.EnvId, weather, timezone);
        if (asked.EnvId >= 0 && MasterDataManager.I.MasterEnvironment.Get(asked.EnvId) is { } row)
            return KeyOf(row);
        return (
            (Environment)environmentMap.EnvId,
            asked.WeatherId >= 0 ? (Weather)asked.WeatherId : weather,
            asked.TimezoneId >= 0 ? (Timezone)asked.TimezoneId : timezone);
    }

    static (Environment, Weather, Timezone) KeyOf(MasterEnvironment row) =>
        ((Environment)row.EnvId, (Weather)row.WeatherId, (Timezone)row.TimezoneId);

    /// <summary>Takes over what is due in the present zone.</summary>
    void UpdateSchedule()
    {
        if (environmentMap is null)
            return;
        var isNew = scheduledZoneId != environmentMap.ZoneId;
        if (!isNew && MmoManager.I.CurrentRoomType != RoomType.Field)
            return;
        scheduledZoneId = environmentMap.ZoneId;
        var now = TimeManager.I.UtcNow();
        if (!isGameTimeHeld && (isNew || now >= nextTimeZoneChangeTime))
            timezone = FieldSchedule.GetTimeZone(environmentMap.TimezoneIds, gameTime, out nextTimeZoneChangeTime);
        if (!IsLockWeather && (isNew || now >= nextWeatherChangeTime))
            weather = FieldSchedule.GetWeather(
                environmentMap.WeatherIds, environmentMap.WeatherSeed, TimeManager.I.UnixTimeStamp(), out nextWeatherChangeTime);
    }

    /// <summary>Now and then the player's character has something to say about it.</summary>
    void TellChange()
    {
        const int OneOf = 10;
        var voiceId = next.Weather != CurrentWeather ? CharacterVoiceUtils.GetVoiceIdChangeWeather(next.Weather)
            : next.Timezone != CurrentTimeZone && BattleSceneManager.IsValid ? CharacterVoiceUtils.GetVoiceIdChangeTimeZone(next.Timezone)
            : 0;
        if (voiceId > 0 && Engine.Random.Int(0, OneOf) == 0 && LocalPlayer.MainChara() is { } character
            && !character.IsDead() && !LocalPlayer.IsInEvent && !EventManager.I.IsPlayingVistrelEvent && !TalkManager.I.IsPlayingStory)
            character.PlayOneShotVoice(voiceId);
    }
}
