/*
 * Turns a table of short texts into the rows of the loading screen tips, numbering them by their
 * position.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What loading screens tell, beside a picture or one of the pupils.</summary>
static class Tips
{
    /// <summary>
    /// Goes with a small picture number in the File column, here 1 to 6.
    /// </summary>
    const int PictureLayout = 1;
    /// <summary>
    /// Goes with a character's number in the File column, the same for all tips under one name, as
    /// 1000100 for ひなた.
    /// </summary>
    const int CharacterLayout = 2;

    /// <summary>
    /// Layout and File must be changed together, since the layout decides which kind of number File
    /// holds.
    /// </summary>
    static readonly (int Layout, int File, string Title, string Desc)[] All =
    [
        (PictureLayout, 1, "オンブリン", "きりえ学園の生徒たちが、\\n厚紙から切りぬいた世界。\\n国ひとつ分の 大きな舞台です。"),
        (PictureLayout, 2, "モンスターのきもち", "わすれものばこで、長いこと待っていた文ぼうぐたち。\\nたおすと、ふでばこへ帰っていきます。"),
        (PictureLayout, 3, "停留所", "さわった停留所へは、すぐ行けます。\\n運賃は、無料です。"),
        (PictureLayout, 4, "工作室", "レシピがあれば、だいたい作れます。\\nないものは、テープでなんとか。"),
        (PictureLayout, 5, "おなかがすいたら", "たべものは、HPを回復します。\\nまんぷくでも、四分たてば もう一つ 入ります。"),
        (PictureLayout, 6, "カプセル", "たたかうと、エーテルがたまります。\\nあけるときは、耳をすませて。"),
        (CharacterLayout, 1000100, "ひなた", "三回つづけてこうげきすると、さいごがいちばん強いんだよ！"),
        (CharacterLayout, 1000100, "ひなた", "長おしすると、光る丸が出るよね。ゆびを そこへすべらせたら、奥義！"),
        (CharacterLayout, 1000100, "ひなた", "ケシゴロンは、なぐったあとに 身を守るの。「Guard!」が 出たら、ひと息 待とう！"),
        (CharacterLayout, 1000100, "ひなた", "テープマイマイに まかれると、右と左が ぎゃくになるよ。三つ数えたら、なおる！"),
        (CharacterLayout, 2000100, "そうた", "ノリガエルのノリで 足がくっついても、武器はふれるぞ！"),
        (CharacterLayout, 2000100, "そうた", "ジャンプしてから急降下！ かっこいいだろ？"),
        (CharacterLayout, 1000200, "つむぎ", "池にうつった雲も、雲にかぞえていいと思う。"),
        (CharacterLayout, 1000200, "つむぎ", "王冠の モンスターをたおすと、星の時計が出るの。五分だけ、カプセルが早くあたたまる……。"),
        (CharacterLayout, 2000200, "りく", "モンスターの名前の下に、赤い矢印。よくきく武器が、わかる。"),
        (CharacterLayout, 2000200, "りく", "あぶないときは、ころがってよける。それだけで、ちがう。"),
    ];

    /// <summary>
    /// Ids count from 1, so the first tip gets 1 and the seventh 7. A tip put in the middle shifts
    /// the Id of those after it; one added at the end leaves them alone.
    /// </summary>
    public static IEnumerable<MasterTips> Rows => All.Select((tip, index) => new MasterTips
    {
        Id = index + 1,
        Title = tip.Title,
        Desc = tip.Desc,
        Layout = tip.Layout,
        FileId = tip.File,
        Priority = 100,
    });
}
