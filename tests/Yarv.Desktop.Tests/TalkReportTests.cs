/*
 * Brings quest 1001 to the point where it can be reported, then plays a talk that reports it. The
 * talk's script is loaded first and its text replaced, so the test itself decides on the frame,
 * the speaker and the closing line. After that the messages must appear in their order: the
 * thanks, the closing line, the news of quests.
 */
using Dravik;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A talk in which a quest is reported.</summary>
public sealed class TalkReportTests : GameTest
{
    const int Quest = 1001;
    const string Talk = "talk_00010011";

    public TalkReportTests() => StartPlace = (102, 42, 8);

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    [Theory]
    [InlineData("INFRAME")]
    [InlineData("OUTFRAME")]
    public void The_player_sees_what_it_has_brought_and_hears_of_new_quests(string frame)
    {
        Register("ひなた");
        GetFree();
        Until(Quests.StartQuest(Quest, 0));
        Until(() =>
        {
            UserManager.I.MyUser.MainChara.DefenseStateController.SetStateTimer(DefenseState.AvoidDamage, 60);
            // The copy keeps the loop apart from the manager's list, which the blows may change.
            foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy).ToArray())
                HpNpc.Send(-10_000, enemy);
            Frames(60);
            return Quests.GetUserOpenQuest(Quest)!.QuestState == QuestState.Clearable;
        }, "the last enemy");

        TextAsset? script = null;
        // StartStory must come after this: おわり is only seen if the talk reads the text replaced
        // here.
        AssetManager.LoadAsync<TextAsset>(new("talk/" + Talk, Talk + ".txt"), loaded => script = loaded.Asset, _ => { });
        Until(() => script != null, "the script");
        script!.Text = $"TALKFRAME,,,{frame},,,\nPOPCHARA,C,,4100000,R,,\nFINISHQUEST,,,,,,{Quest},0,\nTALK,C,だん,Normal,,0,おわり,";
        var (hasEnded, isOver) = (false, false);
        // Without "talk_" the name leaves 00010011, which is parsed to talk 10011.
        TalkManager.I.StartStory(int.Parse(Talk[5..]), () => isOver = true);
        Read("やったね！");
        Until(() =>
        {
            if (Texts().Find(static label => label.Text == "やったね！").Alive() is { } end)
                Tap(end);
            // A sighting is kept, since the line may be gone again in the round in which the talk
            // ends.
            hasEnded |= Sees("おわり");
            if (TalkManager.I.Panel.Alive() is { } panel)
                panel.OnClick();
            return isOver;
        }, "the end");
        Assert.True(hasEnded);
        Read(MessageManager.QuestUpdateText());
        GetFree();
        Assert.DoesNotContain(Logged, IsFault);
    }
}
