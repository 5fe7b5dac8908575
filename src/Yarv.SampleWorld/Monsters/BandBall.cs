using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.MonsterContent;

namespace Yarv.SampleWorld;

/// <summary>まんまるワゴピョン: where there are walls and a ceiling, ワゴピョン bounces about as a ball. It strikes with all of itself, as long as it rolls.</summary>
sealed class BandBall() : BandRabbit(Number)
{
    public new const int Number = 2930;

    const int MostTurns = 20;

    public override Monsters.Monster Row =>
        new(Number, "band_ball", "まんまるワゴピョン", Monsters.StageProps, ElementType.Wood, Hp: 700, Atk: 60, Def: 20, Drop: 0);

    public override bool HasStrongOnes => false;

    public override IReadOnlyList<MonsterSkill> Skills => [new(Number, 1, "まんまるアタック", Power: 40, Reach: 900) { Height = 1200 }];

    public override IEnumerable<Clip> Attacks => [Roll("BandRabbitRoll")];

    internal override Timeline Attack => new Timeline().Motion("BandRabbitRoll", 0.6f, ActionFinishType.Loop, MostTurns)
        .Sound(0.02f, Cues.Swing).Hit(0.02f, 0.56f, 1.3f, 1.3f, 0, 0, bone: "Root");

    public override void AddTo(WorldBuilder world) => Add<RabbitMonster>(world, Number, Capsule(0.8f, 0.9f), Mind.Bouncer, MonsterGraph.BuildBouncing());

    public override Puppet Draw() => base.Draw() with { Name = "band_ball" };
}
