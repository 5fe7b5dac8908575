/*
 * Couples a shader with the values and keywords it is drawn with. Values go straight into a
 * property block, while keywords are held as a sorted array and, joined by spaces, as the text
 * that the preprocessor names come from. Both forms of the keywords change only in Switch and in
 * the copying constructor, which keeps them in step.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>A shader with values for its properties. Changes show wherever the material is used.</summary>
public sealed class Material : EngineObject
{
    static readonly int ColourId = Shader.Id("_Color");

    string[] keywords = [];

    public Material(Shader shader)
    {
        Name = shader.Name;
        Shader = shader;
    }

    /// <summary>A copy that can be changed alone.</summary>
    public Material(Material other) : this(other.Shader)
    {
        Name = other.Name;
        // Both materials may share this array, since Switch puts a new one in its place before
        // sorting.
        keywords = other.keywords;
        KeywordText = other.KeywordText;
        Values.CopyFrom(other.Values);
    }

    public Shader Shader { get; set; }

    public PropertyBlock Values { get; } = new();

    public Color Colour
    {
        // Without a value of its own this gives white, and the shader's defaults aren't asked.
        get => Values.Has(ColourId) ? Values.Colour(ColourId) : Color.White;
        set => Values.Set(ColourId, value);
    }

    /// <summary>Names defined for the preprocessor, in alphabetical order.</summary>
    internal string KeywordText { get; private set; } = "";

    public void Set(int id, float value) => Values.Set(id, value);

    public void Set(int id, Vector4 value) => Values.Set(id, value);

    public void Set(int id, Color value) => Values.Set(id, value);

    public void Set(int id, Texture value) => Values.Set(id, value);

    public bool Has(string keyword) => Array.IndexOf(keywords, keyword) >= 0;

    public void Switch(string keyword, bool on)
    {
        // Leaving early keeps a keyword from being listed twice.
        if (Has(keyword) == on)
            return;
        keywords = on ? [.. keywords, keyword] : Array.FindAll(keywords, k => k != keyword);
        // The same set gives the same text in whatever order it was switched on: B, then A,
        // becomes "A B".
        Array.Sort(keywords, StringComparer.Ordinal);
        KeywordText = string.Join(' ', keywords);
    }
}
