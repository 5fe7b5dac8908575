/*
 * Keeps one label for each mind and renews its text and place in every late frame. Show creates a
 * label when a mind is first met; afterwards the labels of minds that are gone or inactive are
 * destroyed.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Writes over each character's head in which node its mind is.</summary>
sealed class Thoughts : Component
{
    static readonly Vector3 OverBalloon = new(0, 0.7f, 0);

    readonly Dictionary<VistrelBehaviour, WorldLabel> labels = [];

    protected override void OnLateFrame()
    {
        foreach (var team in (int[])[TeamID.None, TeamID.Character, TeamID.Enemy, TeamID.NPC])
            foreach (var character in CharacterManager.I.GetAliveCharaList(team))
                if (character.Get<VistrelBehaviour>() is { } mind)
                    Show(mind, character);
        // A dictionary key is never a real null, so this comparison finds destroyed minds. The
        // copy is needed because the loop removes entries from the dictionary it searches.
        foreach (var mind in labels.Keys.Where(static mind => mind == null || !mind.Object.ActiveInTree).ToArray())
        {
            labels.Remove(mind, out var label);
            Destroy(label!.Object);
        }
    }

    void Show(VistrelBehaviour mind, Character character)
    {
        if (!labels.TryGetValue(mind, out var label))
        {
            label = labels[mind] = new SceneObject("thought").Add<WorldLabel>();
            (label.Colour, label.Size, label.SortingLayerId) = (Palette.Ink.Base.ToColor(), 0.5f, SortingLayerID.Overlay);
        }

        label.Text = mind.ActiveNode?.Name ?? "";
        label.Transform.Position = character.GetBalloonPosition() + OverBalloon;
    }
}
