using Vistrel.Actions.YarvEvent;

namespace Yarv.SampleWorld;

/// <summary>
/// Somebody explains each place of the school over its open screen, when the player comes there for the first time. It is nobody who stands on that
/// screen already.
/// </summary>
static class NewPlaces
{
    public static void AddTo(WorldBuilder world)
    {
        Explain(SchoolSceneState.Gacha, Speaker.Chiyo, "ちよの ふくびきへ ようこそ！\n券は、もう もってるかな？\nはずれは、ないの！");
        Explain(SchoolSceneState.Shop, Speaker.Chiyo, "ちよの 売店へ ようこそ！\nオンブーは お金。食べないでね。");
        Explain(SchoolSceneState.Craft, Speaker.Washi, "レシピと 材料が あれば、\n何でも 作れますぞ。\n……何を 作るのでしたかな。");
        Explain(SchoolSceneState.CoopDungeon, Speaker.Kei, "おりはさんの とびらです。\nむこうは ダンジョン、四人まで。\nはかりました。ぴったりです。");

        void Explain(SchoolSceneState place, Speaker who, string text) => new EventPlan(EventManager.EventOf(place))
            .Then(new SettingEndEvent { IsNonBattleUI = true })       // the screen may lie over the field
            .Tell(who, text).Write(world);
    }
}
