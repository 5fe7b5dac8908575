/*
 * Starts five quests for a player at the pond, then checks where the game sends him for one of
 * them and how the notebook opens for two. The way must lead to an X between 0 and 100. For each
 * of the two, the HUD's quest notice is opened first, as the notebook is to open at the quest it
 * shows.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A player at the pond asks what has to be done, and where.</summary>
public sealed class NotebookTests : GameTest
{
    const int Work = 4001;

    /// <summary>Above the buttons at the notebook's foot.</summary>
    const float ListEnd = 0.9f;

    public NotebookTests() => (StartPlace, StartAfter) = ((103, 210, 6), 10004);

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    [Fact]
    public void An_errand_leads_to_the_workshop_and_the_notebook_opens_where_it_tells_of_it()
    {
        Register("ひなた");
        GetFree();
        foreach (var quest in new[] { Work, 2001, 21001, 22001, 24001 })
        {
            // Each quest has to be in progress before the next one is started.
            UIManager.I.Run(Quests.StartQuestAndEffect(quest, 0));
            Until(() => Quests.GetUserOpenQuest(quest) is { IsQuesting: true }, $"quest {quest}");
        }

        GetFree();
        Until(static () => UIManager.I.PanelTargetNavi!.GoalOf(Work) is not null, "the way there");
        Assert.InRange(UIManager.I.PanelTargetNavi!.GoalOf(Work)!.Value.X, 0, 100);     // in the schoolyard

        var hud = BattleSceneManager.I.Panel!;
        foreach (var quest in new[] { Work, 24001 })
        {
            hud.QuestNaviInfomation.Open(Quests.GetUserOpenQuest(quest)!, isNotFound: false);
            hud.OnClickOpenAdventureNotebook();
            // It isn't enough that the text exists somewhere in the list. It must be the message
            // of its own story's button and lie in view: on a screen 1000 high, above 900.
            Until(() => Texts().Exists(label => label.Get<AdventureNotebookQuestGroupButton>(Engine.Scope.Parents) is { } story
                && story.MessageText == label && label.Text == TaleOf(quest) && PlaceOf(label).Y < ListEnd * Engine.Screen.Height), $"the tale of {quest}");
            Until(static () =>
            {
                var notebook = UIManager.I.FindPanel<PanelSmartPhoneAdventureNotebook>();
                if (notebook != null)
                    notebook.OnTouchClose();        // which the unfolding holds up
                return notebook == null;
            }, "the end of reading");
            GetFree();
        }
    }

    static string TaleOf(int quest) => Quests.GetMasterOpenQuest(quest)!.GetFlavor(
        QuestState.Questing, Quests.GetMasterScenario(Quests.GetMasterOpenQuest(quest)!.ScenarioId)!);
}
