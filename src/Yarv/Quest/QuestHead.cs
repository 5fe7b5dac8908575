using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The upper part of a quest's sheet: its kind, who gives it, and its name.</summary>
public sealed class QuestHead : Component
{
    [Stored] public Image Frame;

    /// <summary>By <see cref="QuestLooks"/>, as those below.</summary>
    [Stored] public Sprite[] FrameSprites = [];

    [Stored] public Image Tape;
    [Stored] public Sprite[] TapeSprites = [];
    [Stored] public Label Kind;
    [Stored] public Label QuestName;
    [Stored] public QuestGiver Giver;

    public void Show(MasterOpenQuest quest, MasterScenario? scenario)
    {
        var category = scenario?.Category ?? quest.QuestCategory;
        Frame.Sprite = FrameSprites[category.Look];
        Tape.Sprite = TapeSprites[category.Look];
        Kind.Text = category.Title;
        QuestName.Text = scenario?.Name ?? quest.Name;
        Giver.Show(quest.StartNpcId, category);
    }
}
