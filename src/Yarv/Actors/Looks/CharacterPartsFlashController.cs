using System;
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv;

/// <summary>Lets single parts of a boss flash, by the colours of their vertices.</summary>
public sealed class CharacterPartsFlashController
{
    /// <summary>In seconds.</summary>
    const float FlashTime = 0.5f;

    readonly Dictionary<string, int[]> parts = new(4);
    readonly Character owner;

    public CharacterPartsFlashController(Character owner)
    {
        this.owner = owner;
        if (owner.MySkinnedMeshRenderer != null)
            Array.Clear(owner.MySkinnedMeshRenderer!.Colours);
        if (owner.OutlineController is MonsterOutlineController outline)
        {
            outline.DefaultMaterial = CharacterManager.I.MonsterPartFlashDefaultMaterial;
            outline.OutlineMaterial = CharacterManager.I.MonsterPartFlashOutlineMaterial;
        }
    }

    /// <summary>Gives a name to some parts of the body. The first of a name stays.</summary>
    public void AddParts(string partsName, IEnumerable<ActiveListener> listeners) =>
        parts.TryAdd(partsName, [.. listeners.SelectMany(static part => part.KeepIndicies!.Take(part.IndexCount)).Distinct()]);

    /// <summary>Lights a part up and lets it fade. Nothing happens to a part that has no name.</summary>
    public void Flash(string targetPartsName, Color color)
    {
        if (parts.TryGetValue(targetPartsName, out var vertices))
            Tween.To(static () => 1f, weight => Paint(vertices, Color.Lerp(Color.Clear, color, weight)), 0, FlashTime).On(owner);
    }

    void Paint(int[] vertices, Color color)
    {
        if (owner.MySkinnedMeshRenderer == null)
            return;
        var colours = owner.MySkinnedMeshRenderer.Colours;
        foreach (var vertex in vertices)
            colours[vertex] = (Color32)color;
        owner.SetMeshDirty();
    }
}
