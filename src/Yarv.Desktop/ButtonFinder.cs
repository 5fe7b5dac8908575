using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Threading;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// For programs that play the game: for each line of the standard input, the log answers which buttons have that name or text, and where a finger
/// meets them now. An empty line asks for all buttons.
/// </summary>
static class ButtonFinder
{
    /// <summary>Where a button is touched, in shares of its size: in the middle, or beside what covers that.</summary>
    static readonly Vector2[] Spots = [new(0.5f, 0.5f), new(0.25f, 0.5f), new(0.75f, 0.5f), new(0.5f, 0.25f), new(0.5f, 0.75f)];

    static readonly List<Graphic> Hits = [];

    public static void Start() => new Thread(Listen) { IsBackground = true, Name = "Button finder" }.Start();

    static void Listen()
    {
        while (Console.In.ReadLine() is { } text)
            World.Post(() => Log.Info($"Buttons with '{text}': {string.Join(" | ", Find(text))}"));
    }

    static IEnumerable<string> Find(string text)
    {
        List<IClick> buttons = [];
        List<IFieldButton> fieldButtons = [];
        World.FindAll(buttons);
        World.FindAll(fieldButtons);
        foreach (var button in buttons.OfType<Component>().Union(fieldButtons.OfType<Component>()))
            if (Words(button) is var words && (text == "" || words.Contains(text)) && PlaceOf(button) is var (x, y))
                yield return $"{x:0},{y:0} {string.Join(" / ", words)}";
    }

    /// <summary>Its name, and what can be read on it.</summary>
    static List<string> Words(Component button)
    {
        List<Label> labels = [];
        button.GetAll(Scope.Children, labels, activeOnly: true);
        if (labels.Count == 0 && IsWholePart(button))
            button.Transform.Parent!.GetAll(Scope.Children, labels, activeOnly: true);
        return [.. labels.Select(static label => label.Text.ReplaceLineEndings("")).Prepend(button.Name).Where(static word => word != "").Distinct()];
    }

    /// <summary>Some buttons lie over a part of the screen, not around it.</summary>
    static bool IsWholePart(Component button)
    {
        var parent = button.Transform.Parent;
        return parent != null && button.Transform is RectTransform own && parent is RectTransform part && own.Size == part.Size && own.Size.X < Screen.Width / 2;
    }

    /// <summary>From the upper left corner of the stage; null if no finger gets there.</summary>
    static (float X, float Y)? PlaceOf(Component button)
    {
        if (!button.Working || button.Transform is not RectTransform transform || button.Get<Canvas>(Scope.Parents) is not { } canvas)
            return null;
        var area = EngineUtility.GetScreenRectFromRectTransform(transform, canvas.Root);
        foreach (var spot in Spots)
        {
            var (x, y) = (area.X + spot.X * area.Width, area.Y + spot.Y * area.Height);
            if (x >= 0 && y >= 0 && x < Screen.Width && y < Screen.Height && IsAt(button, new Vector2(x, Screen.Height - y)))
                return (x, y);
        }

        return null;
    }

    static bool IsAt(Component button, Vector2 place)
    {
        Pointer.HitsAt(place, Hits);
        return Hits.Count > 0 && (Holds(Hits[0].Get<IClick>(Scope.Parents)) || Holds(Hits[0].Get<IFieldButton>(Scope.Parents)));

        bool Holds(object? nearest) => nearest is Component other && other.Object == button.Object;
    }
}
