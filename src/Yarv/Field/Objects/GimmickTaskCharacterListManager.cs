using System;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Keeps the characters that are inside a trigger area, each once, in the order in which they came.</summary>
public sealed class GimmickTaskCharacterListManager : Component
{
    public List<Character> TaskCharacters { get; } = new(20);

    /// <summary>Told of the character's collider.</summary>
    public Action<Collider2D>? OnEnterAction { get; set; }

    /// <inheritdoc cref="OnEnterAction"/>
    public Action<Collider2D>? OnExitAction { get; set; }

    public void Cleanup() => TaskCharacters.Clear();

    public void AddTaskCharacterList(Character character)
    {
        if (!TaskCharacters.Contains(character))
            TaskCharacters.Add(character);
    }

    public void RemoveTaskCharacterList(Character character) => TaskCharacters.Remove(character);

    protected override void OnTriggerBegin(Collider2D other)
    {
        if (!other.Trigger || other.Get<Character>() is not { } character)
            return;
        AddTaskCharacterList(character);
        OnEnterAction?.Invoke(other);
    }

    protected override void OnTriggerEnd(Collider2D other)
    {
        if (!other.Trigger || other.Get<Character>() is not { } character)
            return;
        RemoveTaskCharacterList(character);
        OnExitAction?.Invoke(other);
    }
}
