using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What loading screens tell, beside a picture or one of the pupils.</summary>
static class Tips
{
    const int picture = 1;
    const int character = 2;

    static readonly (int Layout, int File, string Title, string Desc)[] all =
    [
        (picture, 1, "オンブリン", "きりえ学園の生徒たちが、厚紙から切りぬいた世界。\\n国ひとつ分の大きさの、舞台です。"),
        (picture, 2, "モンスターのきもち", "わすれものばこで、長いこと待っていた文ぼうぐたち。\\nたおすと、ふでばこへ帰っていきます。"),
        (picture, 3, "停留所", "一度さわった停留所には、いつでも行けます。\\n運賃は、無料です。"),
        (picture, 4, "工作室", "材料とレシピがあれば、だいたい作れます。\\nないものは、テープでがんばりましょう。"),
        (picture, 5, "おなかがすいたら", "たべものは、HPを回復します。\\nおにぎりは、歩きながらでもだいじょうぶ。"),
        (picture, 6, "カプセル", "モンスターをたおすと、カプセルにエネルギーがたまります。\\nあけるときは、耳をすませて。"),
        (character, 1000100, "ひなた", "三回つづけてこうげきすると、さいごがいちばん強いんだよ！"),
        (character, 2000100, "そうた", "ジャンプしてから急降下！ かっこいいだろ？"),
        (character, 1000200, "つむぎ", "池にうつった雲も、雲にかぞえていいと思う。"),
        (character, 2000200, "りく", "あぶないときは、ころがってよける。それだけで、ちがう。"),
    ];

    public static IEnumerable<MasterTips> Rows => all.Select((tip, index) => new MasterTips
    {
        Id = index + 1,
        Title = tip.Title,
        Desc = tip.Desc,
        Layout = tip.Layout,
        FileId = tip.File,
        Priority = 100,
    });
}
