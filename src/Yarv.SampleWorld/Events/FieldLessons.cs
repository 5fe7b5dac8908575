using System.Collections.Generic;
using System.Linq;
using Vistrel.Actions.YarvEvent;
using Vistrel.Conditions;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What new players learn on the way: a line or two, and it is over. Each plays once.</summary>
static class FieldLessons
{
    /// <summary>Leads to the quest board.</summary>
    public const int Board = 20000001;

    public const int Marks = 20000011;
    public const int Jump = 20000012;
    public const int Strike = 20000013;
    public const int Roll = 20000014;
    public const int Food = 20000015;
    public const int Change = EventManager.ChangeLesson;
    public const int Special = EventManager.SpecialLesson;
    public const int Charm = 20000021;
    public const int Glove = 20000022;
    public const int Dizziness = 20000023;

    /// <summary>Where the king's fall is reported: his stage lies in another province than the board.</summary>
    public const int Report = 20000019;

    /// <summary>Whoever leads the party.</summary>
    const int Leader = 0;

    /// <summary>By the quest that leads past them.</summary>
    static readonly (int Quest, int[] Lessons)[] Ways =
        [(RunawayPins.Chase, [Board, Marks, Jump, Strike, Roll, Food, Special, Change]), (Festival.Rumour, [Glove, Dizziness]), (Festival.Store, [Charm])];

    /// <summary>Fewer aren't offered to somebody who may need them.</summary>
    const int EnoughRiceBalls = 5;

    public static IEnumerable<WorldLesson> OnTheWay =>
        from way in Ways from lesson in way.Lessons select new WorldLesson { EventId = lesson, QuestId = way.Quest };

    public static void AddTo(WorldBuilder world)
    {
        AddBoard(world);
        Write(new EventPlan(Marks).OnlyIf(
                Quests.Rows.Select(quest => (Condition[])[new IsQuesting { QuestingId = quest.Id }]),
                static plan => Say(plan, Animals.Boxer, "けいじばんは もう 見た？\nクエストを ポン！ 左だよ。")),
            Animals.Boxer, "まよったら、左上の\nクエストマークを ポン！");
        Write(new EventPlan(Jump), Leader, "ゆびを 上へ はじいて、ジャンプ！\nてきも とびこせる。");
        Write(new EventPlan(Strike).EndWhen(Has(ItemCategory.Item, Materials.EraserCrumbs)).EndWhen(Has(ItemCategory.Item, Materials.GoldPin)),
            Leader, "タップで こうげき！ とまったら、\nもう一度 タップ！ てきの 下の\n赤い やじるしの 武器が 効くよ！");
        Write(new EventPlan(Roll), Leader, "横へ はじいて、コロン！\nこうげきを よけよう。");
        Write(new EventPlan(Food).OnlyIf([[Has(ItemCategory.Food, Foods.Onigiri, EnoughRiceBalls)]]),
            Leader, "HPが へったら、下の\nおにぎりを タップ！", showsHud: true);
        Write(new EventPlan(Special), Leader, "長おしから 光る丸へ\nすべらせて、奥義！ そのあとは、\nもう一度 タップで こうげき！");
        Write(new EventPlan(Charm), Leader, "花の しるしは、おまもり。\n草花が 早く とれる！\nむらさきの しずくは、毒だ。");
        Write(new EventPlan(Glove), Leader, "てぶくろや 道具の しるしは、\nタップで 何か とれる！");
        Write(new EventPlan(Dizziness), Leader, "テープに 当たると、目が 回る！\n少しの 間、左右が ぎゃくだ。");
        var pairs = from one in Pupils.All from other in Pupils.All where one.Id < other.Id select (Condition[])[IsInParty(one), IsInParty(other)];
        Write(new EventPlan(Change).OnlyIf(pairs), Leader, "効く 武器の なかまに 交代！\n長おしから、顔へ すべらせて。");

        Write(new EventPlan(Report).OnlyIf([[new IsQuesting { QuestingId = Festival.Finale }, Has(ItemCategory.Item, Keepsakes.EncoreTicket)]]),
            Leader, "大王は、のりで もとに もどる！\nけいさんに 知らせよう。\n校庭の けいじばんだ！");

        void Write(EventPlan plan, int speaker, string text, bool showsHud = false) => Say(plan, speaker, text, showsHud).Write(world);
    }

    static EventPlan Say(EventPlan plan, int speaker, string text, bool showsHud = false)
    {
        plan.Then(new SetEventMode());
        if (showsHud)
            plan.Then(new EnabledBattleUI { EnabledUI = true });
        var actor = plan.Call(speaker);
        if (speaker != Leader)
            plan.Then(new FadeChara { Character = actor, Type = CommonEventAction.FadeType.IN, Duration = 0.2f });
        return plan.Say(actor, text, interruptsFight: speaker == Leader);
    }

    static CompareMyItem Has(ItemCategory category, int item, int amount = 1) =>
        new() { Category = category, ItemId = item, Num = amount, Comparer = FloatComparer.GreaterOrEqual };

    static IsPartyCharacter IsInParty(Pupils.Pupil pupil) => new() { CharacterId = pupil.BaseCharacter };

    /// <summary>
    /// As long as the board is closed, its first quest could be taken and never reported. The board's own button can't be pressed while an
    /// event plays, so the tap only says that the player has understood.
    /// </summary>
    static void AddBoard(WorldBuilder world)
    {
        var plan = new EventPlan(Board);
        plan.EndWhen(new IsQuesting { QuestingId = RunawayPins.Chase }).OnlyIf([[new CheckTutorialStatus { Expected = TutorialStatus.UnlockBoard }]]);
        plan.Say(plan.Call(Staff.Kei), "画びょうが にげました！\nけいじばんを 見てください。")
            .Then(Signs(true), new MaskForceUIButton { ObjectButtonAddress = "BoardLogoButton", IsForceButtonAction = true })
            .Then(Signs(false), new OpenQuestBoard { BoardId = 1 })
            .Write(world);
    }

    static PlayAnimationEventSchoolObject Signs(bool isOpen) => new() { SceneType = SchoolSceneState.TeamQuestSerect, IsOpenAnimation = isOpen };
}
