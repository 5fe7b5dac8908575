using System;
using System.Diagnostics;
using System.Reflection.Metadata;
using Dravik;

[assembly: MetadataUpdateHandler(typeof(Viewer.ExhibitScene))]

namespace Viewer;

/// <summary>The scene that makes an exhibit. It begins anew when code has been edited, under "dotnet watch".</summary>
sealed class ExhibitScene : Component
{
    static Exhibit? shown;

    /// <summary>It takes the former one's place at the end of the frame.</summary>
    public static void Load(Exhibit exhibit)
    {
        shown = exhibit;
        var scene = SceneObject.Template(exhibit.Name);
        scene.Add<ExhibitScene>();
        World.Load(scene);
    }

    /// <summary>Called by the runtime, on a thread of its own.</summary>
    internal static void UpdateApplication(Type[]? edited) => World.Post(() => Load(shown!));

    protected override void OnCreated()
    {
        var start = Stopwatch.GetTimestamp();
        AssetManager.ClearMemoryCache();        // or templates would stay as they were
        Resources.Close();
        Assets.ForgetPaths();
        Draw.Erase(Screen.Stage, new Rect(0, 0, Screen.Width, Screen.Height));
        shown!.Open(new Stage());
        Log.Info($"{shown.Name} has opened in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s.");
    }
}
