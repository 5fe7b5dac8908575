/*
 * Flies a point across the stage's fields and lets the game's camera follow it. Begin runs as a
 * coroutine from the first frame: it initialises the stage, builds the maps one after another,
 * creates the camera and sets view at its very end. OnFrame waits for that field; from then on it
 * moves the point, enters another field when the id under the point changes, tells the fields what
 * is in view and steps through Skies by the clock.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Yarv;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>
/// Takes the game's camera over fields, twice as fast as a pupil runs, through all times of day and weathers. The arrow keys steer, too.
/// </summary>
[UpdateOrder(UpdateOrders.MyUser)]
sealed class Flight : Component
{
    const float Speed = 18;
    const double SkyTime = 4;

    static readonly (int Hour, Weather Weather)[] Skies =
        [(12, Weather.Fine), (19, Weather.Fine), (22, Weather.Fine), (5, Weather.Fine), (12, Weather.Rain), (12, Weather.Snow), (12, Weather.Cloud),
            (22, Weather.Rain)];

    CharacterCamera? view;
    Vector2 place;
    int sky;
    double skyEnd = SkyTime;

    public List<MapGroup> Maps { get; set; } = [];

    protected override void OnFirstFrame() => Run(Begin());

    protected override void OnFrame()
    {
        if (view == null)
            return;
        var keys = Keyboard.Held;
        var way = new Vector2(Step(keys, Keys.Left, Keys.Right), Step(keys, Keys.Down, Keys.Up));
        // Without keys it flies to the right. Any held key replaces that, so Strike alone, or Left
        // with Right, makes it stand still. At 60 frames a second a step is 18 / 60 = 0.3 units.
        place += (keys == Keys.None ? Vector2.UnitX : way) * Speed * (float)Clock.Delta;
        var stage = StageManager.I;
        place.X = System.Math.Clamp(place.X, stage.Fields[0].BaseLeft + 1, stage.Fields[^1].BaseRight - 1);
        view.OwnerTransform!.Position = new Vector3(place, 0);
        // A negative id means that no field lies here; the last one entered then stays current.
        if (stage.GetFieldId(place) is >= 0 and var id && id != StageManager.CurrentFieldId)
            Enter(stage.GetFieldData(place)!);
        var seen = new RectInt(view.GetValidateRect(new Vector3(place, 0)), RectInt.CastType.Round);
        foreach (var field in stage.Fields)
            field.OnChangeValidateRect(seen);

        if (Clock.Time < skyEnd)
            return;
        // Counts on Clock.Time, loading included. If Begin ends at 10 s, the first two frames move
        // this from 4 to 8 and 12, passing one sky each, before the rhythm settles.
        skyEnd += SkyTime;
        ShowSky(++sky);
    }

    static int Step(Keys held, Keys back, Keys forth) => (held.HasFlag(forth) ? 1 : 0) - (held.HasFlag(back) ? 1 : 0);

    IEnumerator Begin()
    {
        var stage = StageManager.I;
        yield return stage.Initialize();
        yield return CameraManager.I.LoadAsyncAssetBundles();
        foreach (var map in Maps)
        {
            // Waiting for the callback before the next map keeps the fields in the order of Maps.
            var built = false;
            stage.CreateAsyncField(map, false, _ => built = true);
            while (!built)
                yield return null;
        }

        CharacterCamera? camera = null;
        AssetManager.LoadAsync<SceneObject>(
            AssetPath.Camera.Of("MainCamera"),
            asset => camera = Instantiate(asset.Asset).Get<CharacterCamera>());
        while (camera == null)
            yield return null;
        CameraManager.I.SetMainCamera(camera);
        place = new Vector2(stage.Fields[0].BaseLeft + 10, 5);
        camera.SetOwner(new SceneObject("flyer").Transform);
        Enter(stage.Fields[0]);
        camera.MoveImmediately(new Vector3(place, 0));
        camera.MoveForceTargetPos();
        (stage.IsEnableUpdate, stage.IsAutoUpdate) = (true, true);
        ShowSky(0);
        // Has to come last: it releases OnFrame, which needs the place, the camera's owner and the
        // fields.
        view = camera;
    }

    static void Enter(Yarv.Field field)
    {
        var stage = StageManager.I;
        stage.SetField(field, field.FieldId);
        // Reads the cached camera unchecked, so a main camera must be set before the first Enter.
        CameraManager.I.CachedCharacterCamera!.SetupField(field);
        stage.ChangeEnvironmentInRoomType(field.FieldId, false, false);
        stage.SetBackGround(field);
    }

    static void ShowSky(int index)
    {
        // The index only grows; with eight skies, 8 leads back to the first.
        var (hour, weather) = Skies[index % Skies.Length];
        StageManager.I.IsLockWeather = false;
        StageManager.I.ChangeWeather(weather, false);
        StageManager.I.IsLockWeather = true;
        StageManager.I.HoldGameTime(hour, 0);
    }
}
