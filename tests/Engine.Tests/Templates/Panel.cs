/*
 * Provides the components and data that the copy and message tests work on, with stored members
 * from plain numbers to events. Samples fills a Panel and later compares it. The On methods append
 * to Heard, so one string shows which calls came, in which order and with what argument.
 */
using System.Collections.Generic;
using System.Numerics;

public enum Mood
{
    Calm,
    /// <summary>
    /// The value differs from the position in the list, so storing one for the other would show.
    /// </summary>
    Angry = 5,
}

public abstract class Step
{
    [Stored] public string Label = "";
    /// <summary>
    /// Steps may form a ring, as in Samples, so copying must remember the steps it has already met
    /// and keep their derived types.
    /// </summary>
    [Stored] public Step? Next;
}

public sealed class WaitStep : Step
{
    [Stored] public float Seconds { get; private set; } = 1;

    public WaitStep For(float seconds)
    {
        Seconds = seconds;
        return this;
    }
}

public sealed class ShowStep : Step
{
    [Stored] public SceneObject? Target;
}

public struct Cell
{
    [Stored] public int Chip;
    [Stored] public string? Note;
}

public abstract class PanelBase : Component
{
    /// <summary>
    /// Private to the base class and so out of reach for Panel itself, yet a copy must have it.
    /// </summary>
    [Stored] int depth;

    public int Depth
    {
        get => depth;
        set => depth = value;
    }
}

/// <summary>Has a field of every kind that a template keeps.</summary>
public sealed class Panel : PanelBase
{
    [Stored] public string Title = "";
    [Stored] public Mood Mood;
    [Stored] public Vector3 Place;
    [Stored] public Color Tint = Color.White;
    [Stored] public int[] Numbers = [];
    [Stored] public List<string> Lines = [];
    [Stored] public Cell[] Cells = [];
    [Stored] public List<Step> Steps = [];
    [Stored] public SceneObject? Icon;
    [Stored] public Panel? Other;
    [Stored] public DataAsset? Data;
    [Stored] public UiEvent Closed { get; } = new();
    [Stored] public UiEvent<int> Chosen { get; } = new();

    public int Running;
    public string Heard = "";

    public void OnClose() => Heard += "closed ";

    public void OnChoose(int index) => Heard += $"{index} ";

    public void OnMood(Mood mood) => Heard += $"{mood} ";

    public void OnText(string text) => Heard += $"{text} ";

    public void OnObject(SceneObject part) => Heard += $"{part.Name} ";
}

public sealed class Table : DataAsset
{
    [Stored] public List<int> Rows = [];
    [Stored] public Table? Other;
    [Stored] public Panel? Form;
}
