/*
 * Writes one small event per question: a confirm dialog stores the answer in a variable, and
 * Choose then branches to the story for yes or the one for no, before both ways meet and the event
 * ends.
 */
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>Questions at the end of talks. Each answer is a talk of its own.</summary>
static class ChapterChoices
{
    public const int OldTale = 20000002;
    public const int Encore = 20000003;

    public static void AddTo(WorldBuilder world)
    {
        Write(OldTale, "ざらじいの昔話を聞きますか？", 10032, 10033);
        Write(Encore, "大王に「アンコール！」と言いますか？", 10052, 10053);

        void Write(int id, string question, int yes, int no)
        {
            var plan = new EventPlan(id);
            // The dialog is given this variable by name, the comparison the object itself.
            var answer = plan.Add(new FsmBool { Name = "Answer" });
            plan.Then(new OpenConfirmDialog { Description = question, Result = answer.Name })
                .Choose(new CompareBool { Variable = answer, Expected = new FsmBool { Value = true } },
                    new PlayStory { StoryID = yes }, new PlayStory { StoryID = no })
                .Write(world);
        }
    }
}
