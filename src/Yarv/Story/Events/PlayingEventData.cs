using System;
using System.Collections.Generic;
using Dravik;
using Engine;
using Vistrel;

namespace Yarv;

/// <summary>The event that plays: its script and what that has loaded. All of it goes when the event ends.</summary>
sealed class PlayingEventData(EventStandby request)
{
    readonly AssetHolder<VistrelAsset> eventAsset = new();
    readonly AssetPool assetPool = new();
    readonly List<ISoundSource> sounds = [];

    public EventStandby Request => request;

    public int EventId => request.EventId;

    /// <summary>Runs the script. Null before that begins.</summary>
    public VistrelBehaviour? Behaviour { get; private set; }

    /// <summary>Null until it was loaded.</summary>
    public StateMachine? Script => eventAsset.Asset.Alive() is { } asset ? asset.Root : null;

    /// <summary>No light comes back after a skip: the script has left the screen black to somebody else.</summary>
    public bool LeavesBlack { get; set; }

    public IWaitable LoadEvent() => eventAsset.Load(AssetPath.EventData.Of(EventId));

    /// <summary>The script begins with the next frame. Its settings count at once.</summary>
    /// <param name="parent">Carries the <see cref="EventManager"/>, by which the script finds the player's character.</param>
    public void Start(Transform parent)
    {
        var root = new SceneObject("Event" + Script!.Name, parent);
        Behaviour = FsmUtility.AddBehaviour(root, Script);
        if (Behaviour.StateMachine.GetSettingNode() is State settings)
            settings.EnterActions();
    }

    public AssetBundleLoading LoadAsset<T>(AssetAddress asset, Action<T> onComplete) where T : EngineObject =>
        assetPool.LoadAsset(asset, onComplete);

    public void PlaySound(SoundType type, string soundName, int groupId)
    {
        if (FindSound(soundName) is not { } sound)
            sounds.Add(sound = SoundManager.I.Load(type, soundName, groupId: groupId));
        sound.Play();
    }

    public void StopSound(string soundName) => FindSound(soundName)?.Stop();

    public ISoundSource? FindSound(string soundName) => sounds.Find(sound => sound.GetCueName() == soundName);

    public void Release()
    {
        if (Behaviour != null)
        {
            Behaviour.Disable();
            EngineObject.Destroy(Behaviour.Object);
        }

        foreach (var sound in sounds)
        {
            sound.Stop();
            sound.Release();
        }

        sounds.Clear();
        eventAsset.Release();
        assetPool.Cleanup();
    }
}
