using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shares each frame between loading and the game.</summary>
public sealed class LoadingConfig
{
    /// <summary>For play: most of the frame is the game's.</summary>
    public static readonly LoadingConfig InGame = new() { CharacterLoad = 1, LoadingBudget = 2, DispatchTime = 0.008f, Download = 2 };

    /// <summary>For loading screens.</summary>
    public static readonly LoadingConfig Loading = new() { CharacterLoad = 50, LoadingBudget = 50, DispatchTime = 0.5f, Download = 4 };

    LoadingConfig()
    {
    }

    /// <summary>The one applied last.</summary>
    public static LoadingConfig Current { get; private set; } = Loading;

    /// <summary>How many enemies may set up their minds at once.</summary>
    public int CharacterLoad { get; private init; }

    /// <summary>Milliseconds of each frame for taking over what was loaded.</summary>
    double LoadingBudget { get; init; }

    /// <summary>Seconds of each frame for sliced tasks, at 60 frames a second.</summary>
    float DispatchTime { get; init; }

    /// <summary>How many files may come down at once.</summary>
    int Download { get; init; }

    public void Apply()
    {
        Current = this;
        Assets.Budget = LoadingBudget;
        TaskGroupManager.CreateObject().DispatchTime = DispatchTime;
        AssetManager.SetDownloadLimit(Download);
    }

    /// <summary>Keeps the tasks' share of a frame when frames get longer or shorter.</summary>
    public void UpdateDispatchTimeForTargetFrameRate(int fps) => TaskGroupManager.CreateObject().DispatchTime = DispatchTime * 60 / fps;
}
