/*
 * Builds the sample fields, creates the game's managers and lets a Flight move over the maps of
 * the chosen fields. Fly returns the action that does this; Plaza and Await call it first and then
 * add their own work to StageManager, which exists only after it.
 */
using System;
using System.Collections;
using Dravik;
using Yarv;
using Yarv.MMO;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>The fields as the game builds them, seen by its own camera.</summary>
static class FieldExhibits
{
    /// <summary>Flies from one end to the other.</summary>
    public static Action<Stage> Fly(params int[] fields) => stage =>
    {
        // Build writes the world into the folder it is given, through BuiltWorld.
        BuiltWorld.Open("fields", Build);
        MasterDataManager.CreateObject();
        GlobalDataManager.CreateObject();
        TimeManager.CreateObject();
        PlacementObjectManager.CreateObject();
        CharacterManager.CreateObject();
        EventManager.CreateObject();
        InputManager.CreateObject();
        UIManager.CreateObject();
        MmoManager.CreateObject().MainRoom.CurrentRoomType = RoomType.Field;
        UserManager.CreateObject().MyUser = new SceneObject("user").Add<MyUser>();
        var tables = new MasterTables();
        // Environment and zones are filled from the sample tables before StageManager and its
        // Flight are created.
        MasterDataManager.I.MasterEnvironment.Set([.. tables.Environment]);
        MasterDataManager.I.MasterZones.Set([.. tables.Zone]);
        SoundManager.CreateObject();
        EffectManager.CreateObject();
        NetworkManager.CreateObject();
        CameraManager.CreateObject();
        var flight = StageManager.CreateObject().Add<Flight>();
        flight.Maps = FieldContent.MapsOf(fields);
        stage.Camera.Enabled = false;
    };

    /// <summary>Without a server to bring the film, somebody has to put it in.</summary>
    public static void Plaza(Stage stage)
    {
        Fly(301)(stage);
        var film = BuiltWorld.Film("festival");
        // Looks again every 0.1, since the Movie may not be there yet. One that has stopped is
        // started again, so the film repeats.
        StageManager.I.Every(0, 0.1, () =>
        {
            if (World.Find<Movie>() is { Playing: false } movie)
                movie.Play(film);
        });
    }

    /// <summary>What stands for a neighbour until it is built: it comes, clears up and comes again.</summary>
    public static Action<Stage> Await(int field, int neighbour) => stage =>
    {
        Fly(field)(stage);
        StageManager.I.Run(Show());

        IEnumerator Show()
        {
            var data = new AssetHolder<FieldData>();
            // Fly returns before the field is there, so this waits frame by frame until both the
            // field and the character's camera exist.
            while (StageManager.CurrentField == null || CameraManager.I.CachedCharacterCamera == null)
                yield return null;
            yield return data.Load(AssetPath.FieldData.Of(neighbour));
            CameraManager.I.CachedCharacterCamera!.FieldBoundaries.Enabled = false;
            // A round takes 5 seconds: the sketch stands for 3, then its removal falls within the
            // pause of 2, so two never overlap. The data is loaded once and serves all rounds.
            while (true)
            {
                var sketch = EngineObject.Instantiate(StageManager.I.FieldThumbnailView!, StageManager.I.Transform);
                sketch.Setup(neighbour, data.Asset!);
                yield return Wait.Seconds(3);
                sketch.Destroy(0.5);
                yield return Wait.Seconds(2);
            }
        }
    };

    static void Build(string folder)
    {
        var world = BuiltWorld.Begin();
        FieldContent.AddTo(world);
        world.Write(folder);
    }
}
