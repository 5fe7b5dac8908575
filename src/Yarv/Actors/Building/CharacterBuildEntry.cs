using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A character that was asked for. It waits for its turn, is built, and ends exactly once.</summary>
/// <param name="onComplete">Gets the character, or null when it could not be built. A cancelled entry calls nobody.</param>
public sealed class CharacterBuildEntry(CharacterBuilder builder, int teamId, Action<Character?>? onComplete) : IWaitable
{
    public CharacterBuilder Builder => builder;

    /// <summary>The team that the character joins.</summary>
    public int TeamId => teamId;

    public bool IsWaitQueue { get; private set; } = true;

    public bool IsBuilding => builder.IsBuilding;

    public bool IsCompleted { get; private set; }

    public bool IsCanceled { get; private set; }

    /// <summary>Neither done nor given up.</summary>
    public bool IsProcessing => !IsCompleted && !IsCanceled;

    bool IWaitable.Waiting => IsProcessing;

    public Character? Character => builder.CharacterInstance;

    public Task StartBuild()
    {
        IsWaitQueue = false;
        return builder.Build();
    }

    public void OnComplete()
    {
        IsCompleted = true;
        onComplete?.Invoke(builder.CharacterInstance);
    }

    /// <summary>Undoes the entry at whatever stage it is; a character in play leaves it.</summary>
    public void Cancel()
    {
        if (IsCanceled)
            return;
        IsCanceled = true;
        IsWaitQueue = false;
        if (CharacterManager.IsValid)
            CharacterManager.I.BuildCancel(this);
        builder.Cleanup();
    }
}
