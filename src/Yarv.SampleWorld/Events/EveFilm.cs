using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>On the festival's eve a film runs in the open air. Whoever comes by for the first time may see it from the front row.</summary>
static class EveFilm
{
    public const int Id = 20000062;

    public static void AddTo(WorldBuilder world)
    {
        var plan = new EventPlan(Id);
        var answer = plan.Add(new FsmBool { Name = "Answer" });
        plan.Then(new OpenConfirmDialog { Description = "野外上映会です。\nいちばん前で 見ますか？", Result = answer.Name })
            .When(new CompareBool { Variable = answer, Expected = new FsmBool { Value = true } }, static steps => steps
                .Then(new PlayMovie { MovieName = "festival.film" })
                .Then(Line(0.4f, "朝が きました。"))
                .Then(Line(2, "学校が、ひらきます。"))
                .Then(Line(4, "さあ、みんなの 文化祭！"))
                .Then(new ClearMovieSubtitle { StartTime = new FsmFloat { Value = 7 } })
                .Then(new WaitForMovieEnd())
                .Then(new GalleryRegist { GalleryId = Galleries.Festival }))
            .Write(world);
    }

    static PlayMovieSubtitle Line(float time, string text) =>
        new() { Subtitle = text, StartTime = new FsmFloat { Value = time }, PlayDuration = new FsmFloat { Value = 0.06f } };
}
