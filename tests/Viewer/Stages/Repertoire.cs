/*
 * Makes the player's character attack a monster on a trial stage without anybody at the keys. The
 * Open with a weapon adds this component, which goes through Wishes by the time since the round
 * began and then starts over; the Open with a skill runs Repeat instead.
 */
using System;
using System.Collections;
using Dravik;
using Yarv;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>Plays the finger: it asks for every attack of the player's weapon in turn, in a rhythm in which a player would.</summary>
[UpdateOrder(UpdateOrders.Controller + 1)]
sealed class Repertoire : Component
{
    /// <summary>From one round to the next, in seconds.</summary>
    const double Round = 16;

    /// <summary>
    /// Must stay sorted by time, as OnFrame stops at the first wish that is not yet due.
    /// </summary>
    static readonly (double Time, Action<Human> Ask)[] Wishes =
    [
        (1, Strike), (1.3, Strike), (1.6, Strike), (2, Strike),
        (4, static human => human.StateParam.Trigger.Roll = Direction.Right), (4.1, Strike),
        (6, Jump), (6.25, Strike), (6.6, Strike),
        (8, Jump), (8.35, static human => human.StateParam.Trigger.DiveAttack = true),
        (11, static human => human.PlaySpecialSkill()),
    ];

    double start;
    int next;

    public static void Open(Stage stage, WeaponType weapon, int monster = 2010) => TrialStage.Open(stage, () =>
    {
        TrialStage.AddMonster(monster, 5, level: 5);
        new SceneObject("finger").Add<Repertoire>();
    }, weapon);

    /// <summary>Nothing but a special skill, again and again.</summary>
    public static void Open(Stage stage, int skill) => TrialStage.Open(stage, () =>
    {
        TrialStage.AddMonster(2010, 5, level: 5);
        // The character exists by now, as TrialStage calls this only after the player is set up.
        var human = (Human)UserManager.I.MyUser.MainChara;
        human.Run(Repeat(human));
    }, superSkill: skill);

    static IEnumerator Repeat(Human human)
    {
        while (true)
        {
            yield return Wait.Seconds(5);
            human.AddSp(human.MaxSp);
            human.PlaySpecialSkill();
        }
    }

    protected override void OnFirstFrame() => start = Clock.Time;

    protected override void OnFrame()
    {
        var human = (Human)UserManager.I.MyUser.MainChara;
        // A long frame asks for everything that came due in it: from 0.9 to 1.4 s both first
        // strikes, which then set the same trigger.
        for (; next < Wishes.Length && Clock.Time - start >= Wishes[next].Time; next++)
            Wishes[next].Ask(human);
        // The next round starts 16 s after the last start, not at the present frame, so late
        // frames do not add up.
        if (Clock.Time - start < Round)
            return;
        (start, next) = (start + Round, 0);
        human.FullRecover();
    }

    static void Strike(Human human) => human.StateParam.Trigger.NormalAttack = true;

    static void Jump(Human human) => human.StateParam.Trigger.Jump = true;
}
