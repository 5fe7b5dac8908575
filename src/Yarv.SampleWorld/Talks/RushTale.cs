using static Yarv.SampleWorld.Mood;
using static Yarv.SampleWorld.Speaker;

namespace Yarv.SampleWorld;

/// <summary>Why there is a boss rush at all, told to whoever comes there for the first time.</summary>
static class RushTale
{
    public const int Id = 52000301;

    public static TalkScript Script => new TalkScript().At("backstage")
        .Tell("戸の むこうから、\nドンドンと 音が する。")
        .Enter(Hinata, Kei)
        .Say(Hinata, "だれか いるの？", Surprise)
        .Tell("すきまから、紙が 一まい。\n「たいくつ。けいこの 相手して」")
        .Say(Hinata, "三分だけなら、いいよ！\n本気で たたくよ？", Joy)
        .Say(Kei, "点は、わたしが 数えます。\nつづけて たおすと、高得点です。", Normal)
        .Tell("紙が、もう 一まい。\n「上手な 人には、エンブレム」");
}
