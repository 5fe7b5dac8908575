using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;

namespace Yarv.SampleWorld;

/// <summary>
/// Whoever looks after a place tells that it has opened, and takes the player there if he likes. Nobody takes him into the dungeon: he hasn't
/// fought yet, and hasn't even learnt to walk.
/// </summary>
static class NewPlaces
{
    /// <summary>A place's number follows.</summary>
    const int FirstEvent = 10_000_000;

    public static int EventOf(SchoolSceneState place) => FirstEvent + (int)place;

    public static void AddTo(WorldBuilder world)
    {
        Announce(SchoolSceneState.PartyEdit, Speaker.Washi, "ひなたさん、そうたさん、\nつむぎさんは、交代で 走ります。\n先頭は、「パーティ」で どうぞ。");       // the player knows it already
        Announce(SchoolSceneState.CoopDungeon, Speaker.Oriha, "わたしは おりは。\n「協力」が あいたわ。\n四人まで、ダンジョンへ 行けるの。");
        Offer(SchoolSceneState.Gacha, Speaker.Chiyo, "わたし、ちよ。ふくびきの 券を\nどうぞ。はずれは、ないの！", "ふくびきを引きに行きますか？");
        Offer(SchoolSceneState.Craft, Speaker.Dan, "工作室を あけたぞ！\nレシピと 材料を 持ってこい！", "工作室を見に行きますか？");
        Offer(SchoolSceneState.Shop, Speaker.Chiyo, "売店、あいたよ！\nオンブーは お金。食べないでね。", "売店へ行きますか？");

        void Announce(SchoolSceneState place, Speaker host, string text) =>
            new EventPlan(EventOf(place)).Tell(host, text).GoOnWith(Guide.Id).Write(world);

        void Offer(SchoolSceneState place, Speaker host, string text, string question)
        {
            var plan = new EventPlan(EventOf(place));
            var answer = plan.Add(new FsmBool { Name = "Answer" });
            plan.Tell(host, text)
                .Then(new OpenConfirmDialog { Description = question, Result = answer.Name })
                .When(new CompareBool { Variable = answer, Expected = new FsmBool { Value = true } }, steps => steps.LeadTo(place, comesAgain: false).End())
                .GoOnWith(Guide.Id)
                .Write(world);
        }
    }
}
