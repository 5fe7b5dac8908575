using static Yarv.SampleWorld.Mood;
using static Yarv.SampleWorld.Speaker;

namespace Yarv.SampleWorld;

/// <summary>Why there is a boss rush at all, told to whoever comes there for the first time.</summary>
static class RushTale
{
    public const int Id = 52000301;

    public static TalkScript Script => new TalkScript().At("backstage")
        .Tell("ものさし橋の むこうから、\nドンドンと 音が する。")
        .Say(King, "大王、たいくつ。\nだれか、けいこの 相手して。")
        .Enter(Hinata, Kei)
        .Say(Hinata, "三分だけなら、いいよ！\n本気で たたくよ？", Joy)
        .Say(Kei, "点は、わたしが 数えます。\nつづけて たおすと、高得点です。", Normal)
        .Say(King, "大王は、何回でも 起きる。\n上手な 人には、エンブレム。");
}
