using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What the pupils write when the player hasn't come for one, three and five days.</summary>
static class Reminders
{
    static readonly Dictionary<int, string[]> All = new()
    {
        [Pupils.Hinata] = ["今日の工作、まだだよ！\\n部室で待ってるね！", "じょうぎが、ほこりをかぶっちゃうよ？", "さみしいから、きみの席をあたためてるよ。"],
        [Pupils.Sota] = ["おーい、走りに行こうぜ！", "ひとりで走るの、もうあきた！", "おまえのえんぴつ、かじっちゃうぞ。"],
        [Pupils.Tsumugi] = ["今日の空、きみに見せたい色です。", "絵の具が、かわいてしまいそう。", "きみの絵を、かきはじめました。"],
        [Pupils.Riku] = ["おやつ、一こ取ってある。", "おやつ、三こになった。", "おやつ、食べきれない。たすけて。"],
    };

    /// <summary>Fit everywhere: the areas -1, -2 and -3 stand for the first, second and last reminder.</summary>
    public static IEnumerable<MasterInnerPushMessage> Rows => All.SelectMany(pupil => pupil.Value.Select((text, index) =>
        new MasterInnerPushMessage { Id = pupil.Key * 10 + index + 1, AreaId = -1 - index, PlayerCharaId = pupil.Key, Message = text }));
}
