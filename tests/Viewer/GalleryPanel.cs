/*
 * Counts taps and letters into one label and fills a list of 5000 rows; a screen that leaves
 * Counter or Rows empty goes without that part.
 */
namespace Viewer;

/// <summary>Lets the parts of a gallery answer to the player.</summary>
sealed class GalleryPanel : Component
{
    [Stored] public Label? Counter;
    [Stored] public RecyclingList? Rows;

    int clicks;

    public void Count()
    {
        if (Counter != null)
            Counter.Text = (++clicks).ToString();
    }

    public void CountLetters(string text)
    {
        if (Counter != null)
            Counter.Text = $"{text.Length}/10";
    }

    protected override void OnCreated()
    {
        if (Rows == null)
            return;
        Rows.Count = 5000;
        // Indexes start at zero and the names at one, so index 4 reads 5番目の品物.
        Rows.OnRow = static (index, row, _) => row.Get<Label>(Scope.Children)!.Text = $"{index + 1}番目の品物";
    }
}
