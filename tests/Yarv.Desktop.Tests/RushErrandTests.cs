using System.Linq;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>An errand that a boss rush fulfils. Its points count at the end, when there is no HUD any more.</summary>
public sealed class RushErrandTests : GameTest
{
    const int Errand = 23001, Points = 1500;

    public RushErrandTests() => (StartPlace, StartAfter) = ((202, 131, 6), 10004);

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    [Fact]
    public void The_player_hears_in_the_field_that_it_is_done_and_where_to_report_it()
    {
        Register("ひなた");
        GetFree();
        UIManager.I.Run(Quests.StartQuestAndEffect(Errand, 0));
        Until(static () => Quests.GetUserOpenQuest(Errand) is { IsQuesting: true }, "the errand");
        GetFree();
        Fight();
        Until(static () =>
        {
            if (UIManager.I.FindPanel<PanelItemDetail>() is { IsOpened: true } reward)
                reward.Close();
            else if (UIManager.I.FindPanel<PanelRankingResult>() is { IsOpened: true } result)
                result.OnTouchClose();
            return IsInField && !BattleSceneManager.I.IsRushOver && !BattleSceneManager.IsRushRunning;
        }, "the way back");
        Read("たっせい！");

        var errand = Quests.GetUserOpenQuest(Errand)!;
        Assert.Equal(QuestState.Clearable, errand.QuestState);
        BattleSceneManager.I.Panel.QuestNaviInfomation.Open(errand, isNotFound: true);
        Read("掲示板報告しよう！\nタクシーで");
    }

    /// <summary>Beats whoever is there, and gives up.</summary>
    static void Fight()
    {
        BeginRush();
        Until(static () =>
        {
            foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Where(static enemy => enemy.Hp > 0).ToList())
                HpNpc.Send(-enemy.Hp, enemy);
            return Texts().Exists(static label => int.TryParse(label.Text, out var score) && score >= Points);
        }, "enough points");
        BattleSceneManager.I.Failed(BattleFailedType.Retire);
    }
}
