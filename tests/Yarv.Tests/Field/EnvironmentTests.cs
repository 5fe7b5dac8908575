/*
 * Checks which of several wishes decides the sky, the hour and the music of a place. The
 * constructor builds a field in Zone with one weather and one time of day, so whatever differs
 * comes from a test. Wishes come as notices for a zone, as forced environments or as changes of
 * weather, and ResetEnvironment takes back the latter two. The tests let time pass and read the
 * result through Sky, Red and Music.
 */
using Yarv.MMO;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;
using Environment = Yarv.WebAPI.Model.Environment;

namespace Yarv.Tests;

/// <summary>A place in the wilderness where it is always a fine day, unless somebody wants it otherwise.</summary>
public sealed class EnvironmentTests : StageTest
{
    const int Zone = 5;

    public EnvironmentTests()
    {
        MmoManager.CreateObject();
        MmoManager.I.MainRoom.CurrentRoomType = RoomType.Field;
        // The three rows differ in FogR, 0, 100 and 200, so the red of the fog tells which of them
        // is drawn or how far a change has gone.
        MasterDataManager.I.MasterEnvironment.Set(
        [
            Row(1, Environment.Wilderness, Weather.Fine, 0),
            Row(2, Environment.Wilderness, Weather.Rain, 100),
            Row(3, Environment.Craft, Weather.Fine, 200),
        ]);
        StoreField(1);
        Field? built = null;
        var map = Map(1);
        (map.ZoneId, map.EnvId, map.WeatherIds, map.TimezoneIds) = (Zone, (int)Environment.Wilderness, [0, 1], [0, (int)Timezone.Day]);
        Stage.CreateAsyncField(map, false, field => built = field);
        // The field has to stand before the environment is chosen and updates begin.
        Until(() => built != null);
        Stage.ChangeEnvironmentInRoomType(1, true, true);
        Stage.IsEnableUpdate = true;
    }

    string Sky => $"{(Environment)Stage.CurrentEnvironment!.EnvId} {Stage.CurrentWeather}";

    static string Music => SoundManager.I.GetRequestingBGMName(0);

    /// <summary>Red of the horizon, which tells the skies apart.</summary>
    static float Red => Shader.Globals.Colour(Shader.Id("_FogColor")).R * 255;

    [Fact]
    public void Who_lets_go_leaves_the_sky_to_those_before_him()
    {
        Assert.Equal("Wilderness Fine", Sky);
        // A -1 leaves that part to whoever comes next in line, so this notice changes the weather
        // alone.
        Stage.SetEnvironmentNotify(Zone, -1, (int)Weather.Rain, -1);
        Stage.SetEnvironmentNotify(Zone + 1, 3, -1, -1);       // another zone's business
        // A change takes 2 seconds, so it is over by then.
        Pass(2.1);
        Assert.Equal("Wilderness Rain", Sky);

        Stage.ForceChangeEnvironment(MasterDataManager.I.MasterEnvironment.Get(3)!, true);
        Assert.Equal("Craft Fine", Sky);
        Stage.ResetEnvironment(true);
        // Goes back to the notice, which is still in force, and not to the fine weather of the
        // field.
        Assert.Equal("Wilderness Rain", Sky);

        Stage.HoldGameTime(12, 0);      // a story begins
        Stage.ChangeWeather(Weather.Fine, true);
        Frame();
        Assert.Equal("Wilderness Fine", Sky);
        Stage.ResetEnvironment(true);
        Assert.Equal("Wilderness Rain", Sky);

        // With -1 for all three the notice is withdrawn, and the field's own weather is back.
        Stage.SetEnvironmentNotify(Zone, -1, -1, -1);
        Pass(2.1);
        Assert.Equal("Wilderness Fine", Sky);
    }

    [Theory]
    [InlineData(Timezone.Morning)]
    [InlineData(Timezone.Day)]
    [InlineData(Timezone.Evening)]
    [InlineData(Timezone.Night)]
    public void Under_a_sky_of_his_own_a_player_has_an_hour_that_fits(Timezone wanted)
    {
        // Waits until the common hour lies outside the wanted time of day; otherwise the notice
        // would have nothing to change.
        while (GameTime.GetTimeZone(Stage.GameHour) == wanted)
            Pass(GameTime.SecondsPerHour);
        Stage.SetEnvironmentNotify(Zone, -1, -1, (int)wanted);
        Frame();
        Assert.Equal(GameTime.FirstHourOf(wanted), Stage.GameHour);
        Pass(GameTime.SecondsPerHour);
        // The hour is not frozen: it runs on from the first one at the usual pace.
        Assert.Equal(GameTime.FirstHourOf(wanted) + 1, Stage.GameHour);
        Stage.SetEnvironmentNotify(Zone, -1, -1, -1);
        // Read without a frame in between, as the common hour counts again as soon as the notice
        // is withdrawn.
        var common = Stage.GameHour;
        Stage.SetEnvironmentNotify(Zone, -1, -1, (int)wanted);      // as in the next field
        Frame();
        // The player's own hour goes on where it was and does not start again at the first.
        Assert.Equal(GameTime.FirstHourOf(wanted) + 1, Stage.GameHour);
        Assert.Equal(GameTime.At(TimeManager.I.UnixTimeStampDouble()).Hour, common);
    }

    [Fact]
    public void A_sky_runs_into_the_next_also_when_the_change_is_turned_round()
    {
        Stage.ChangeWeather(Weather.Rain, false);
        Pass(1);
        // Half of the 2 seconds are gone, so red is half way from 0 to 100.
        Assert.Equal(50, Red, 6f);
        Stage.ChangeWeather(Weather.Fine, false);
        Pass(0.1);
        // The way back starts from the mixture reached, about 50, and not from 100: after 0.1 of 2
        // seconds 50 * 0.95 = 47.5 is left.
        Assert.Equal(47, Red, 8f);
        Pass(2);
        Assert.Equal(0, Red, 0.1f);

        Stage.ChangeWeather(Weather.Snow, false);       // it never snows there
        Pass(2.1);
        // No row fits snow, so the weather is noted while the sky keeps its colours.
        Assert.Equal((0f, Weather.Snow), (Red, Stage.CurrentWeather));
    }

    [Fact]
    public void An_event_keeps_its_music_whatever_the_sky()
    {
        SoundManager.CreateObject();
        Stage.IsAutoUpdate = true;
        Frame();
        Assert.Equal("BGM_Fine", Music);
        Stage.StartEventBGMMode("BGM_parade", "", "");
        Stage.ChangeWeather(Weather.Rain, false);
        Pass(2.1);
        Assert.Equal("BGM_parade", Music);
        Stage.StopEventBGMMode();
        Frame();
        // The weather changed during the event, so the music goes on with rain and not with the
        // piece from before.
        Assert.Equal("BGM_Rain", Music);
    }

    /// <summary>
    /// The name of the music comes from the weather, as in BGM_Rain, and the row counts for the
    /// day, the time that the field is set to.
    /// </summary>
    static MasterEnvironment Row(int id, Environment environment, Weather weather, byte red) => new()
    {
        Id = id, EnvId = (int)environment, WeatherId = (int)weather, TimezoneId = (int)Timezone.Day, FogR = red,
        Screen = "", DefaultBgmName = "BGM_" + weather, DefaultEnvSound = "", SkyTemplateName = "",
    };
}
