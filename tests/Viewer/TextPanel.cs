/*
 * Adds the time passed to a count of characters and lets Story show that many, tags left out,
 * until the whole text is reached.
 */
using Yarv;

namespace Viewer;

/// <summary>Writes a text character by character.</summary>
sealed class TextPanel : Component
{
    const double CharactersPerSecond = 20;

    [Stored] public YarvText Story = null!;

    /// <summary>
    /// Starts beyond the story's length, so that the text stands complete until Write is called.
    /// </summary>
    double written = 10_000;

    public void Write() => written = 0;

    protected override void OnFrame()
    {
        written += Clock.Delta * CharactersPerSecond;
        Story.LengthOfView = written < Story.GetNonTagLength() ? (int)written : -1;
    }
}
