/*
 * Checks how a QuestBoardList folds, unfolds and remembers its state. The constructor adds two
 * stories and arranges them, and the tests read the height of the root and the sideways place of
 * the slips. Fold animations run while Pass lets time go by.
 */
namespace Yarv.Tests;

/// <summary>A list of the quest board with two stories.</summary>
public sealed class QuestBoardListTests : ServiceTest
{
    const string Setting = "QuestBoardOpenStringTest";
    const float Aside = 600;

    readonly QuestBoardList list = new SceneObject("list").Add<QuestBoardList>();

    public QuestBoardListTests() : base(Setting)
    {
        list.SettingName = "Test";
        list.Root = new SceneObject("stories").MakeRect();
        list.Note = new SceneObject("note").Add<AlphaGroup>();
        Add();
        Add();
        list.Arrange();
    }

    [Fact]
    public void A_fold_that_is_broken_off_ends_at_the_height_of_what_is_there()
    {
        // Each story takes 105 in height: two make 210, three 315.
        Assert.Equal(210, list.Root.SizeDelta.Y);
        list.OnClickFold();
        Pass(0.5);
        Add();
        // Arranging in the midst of the fold jumps to its end: the height is 0, and the story
        // added late lies aside like the others.
        list.Arrange();
        Assert.Equal((0, Aside), (list.Root.SizeDelta.Y, list.Contents[2].ButtonRoot.LocalPosition.X));
        list.OnClickFold();
        Pass(3);
        Assert.Equal((315, 0), (list.Root.SizeDelta.Y, list.Contents[2].ButtonRoot.LocalPosition.X));
    }

    [Fact]
    public void The_player_finds_the_list_as_he_left_it()
    {
        list.Fold(false, isForce: true);
        list.Save();
        // This opening is not saved, so Restore must bring back the closed state.
        list.Fold(true, isForce: true);
        list.Restore();
        Assert.False(list.IsOpen);
        list.Contents.Clear();
        list.Fold(true, isForce: true);
        // An open list without stories keeps a height of 90 and shows its note.
        Assert.Equal((90, 1), (list.Root.SizeDelta.Y, list.Note.Alpha));
    }

    void Add()
    {
        var content = new SceneObject("story").Add<QuestBoardContent>();
        // The slip must be there before the list is arranged, as Arrange moves it.
        content.ButtonRoot = new SceneObject("slip", content.Transform).MakeRect();
        list.Contents.Add(content);
    }
}
