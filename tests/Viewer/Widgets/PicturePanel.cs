/*
 * Loads icons by name when buttons are pressed, and fills the item row once. The first frame makes
 * the same calls as the buttons, so one picture and three slides are there before any press. The
 * slideshow's own count decides what is added next, and the label is rewritten after each change.
 */
using Yarv;

namespace Viewer;

/// <summary>Has pictures loaded while the player watches.</summary>
sealed class PicturePanel : PanelBase
{
    /// <summary>Icons; each lies in a bundle of its name.</summary>
    public static readonly string[] Pictures = ["sword", "paint", "onigiri", "bulb", "stamp"];

    [Stored] public LoadAsyncImage Single = null!;
    [Stored] public LoadAsyncImageSlideshow Show = null!;
    [Stored] public Label ShowCount = null!;
    [Stored] public ItemIconImage[] Things = [];
    [Stored] public Label[] Names = [];
    [Stored] public NumIcon Number = null!;

    int turned;
    int number = 2;

    public void Turn()
    {
        // The sixth call gives "sword" again, as 5 % 5 = 0.
        var picture = Pictures[turned++ % Pictures.Length];
        Single.LoadAsync(new(picture, picture));
    }

    public void AddPicture()
    {
        // With two slides the next is Pictures[2], "onigiri"; with five nothing is added.
        if (Show.Count < Pictures.Length)
            Show.Add(Show.Count, new(Pictures[Show.Count], Pictures[Show.Count]));
        TellCount();
    }

    public void TakePicture()
    {
        Show.Remove(Show.Count - 1);
        TellCount();
    }

    public void CountUp() => Number.SetNum(++number);

    /// <summary>
    /// Stops at zero, and stores the result so that CountUp goes on from there.
    /// </summary>
    public void CountDown() => Number.SetNum(number = System.Math.Max(number - 1, 0));

    protected override void OnFirstFrame()
    {
        Turn();
        for (var i = 0; i < 3; i++)
            AddPicture();
        for (var i = 0; i < Things.Length; i++)
            Things[i].SetThumbnailImage(ItemExhibits.Things[i], Names[i]);
        Number.SetNum(number);
    }

    void TellCount() => ShowCount.Text = $"{Show.Count}枚";
}
