/*
 * Joins a number, a drawn body and its clips into one record for each animal, made once when the
 * type is first used and shared from then on. Cat and Earl come from one maker, Boxer and Doctor
 * from another, and Bird has its own. Clips are written as keys, each a time in seconds and a pose
 * in text that names parts of the body. Only the raccoon dogs fill Acts, with clips that the
 * timelines in TanukiMotions call by name.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>An animal that lives in a field: its body and all that it does.</summary>
sealed record Animal(int Id, MonsterBody Body, IReadOnlyList<Clip> Clips)
{
    /// <summary>Clips that only timelines play.</summary>
    public IReadOnlyList<Clip> Acts { get; init; } = [];

    public static Animal Cat { get; } = MakeCat(new MonsterBody(Animals.Cat, new SKPoint(40, -80)));

    public static Animal Bird { get; } = MakeBird(new MonsterBody(Animals.Bird, new SKPoint(40, -50)));

    /// <summary>
    /// MakeCat puts the cat's number into each record that it makes, whatever body it gets, so the
    /// number has to be replaced here. The body already carries the right one.
    /// </summary>
    public static Animal Earl { get; } = MakeCat(new MonsterBody(Animals.Earl, new SKPoint(40, -86))) with { Id = Animals.Earl };

    public static Animal Boxer { get; } = MakeTanuki(Animals.Boxer);

    public static Animal Doctor { get; } = MakeDoctor();

    /// <summary>Whatever makes it glad goes off with a puff.</summary>
    static Animal MakeDoctor()
    {
        // MakeTanuki builds a new body and new lists at each call, so the call added to this clip
        // is not in Boxer's list. Single throws unless exactly one clip is named "Happy"; 0.58 is
        // the time of the key for its second hop.
        var doctor = MakeTanuki(Animals.Doctor);
        doctor.Clips.Single(clip => clip.Name == "Happy").Call(0.58f, nameof(RaccoonDogDoctor.PlaySmokeEffect));
        return doctor;
    }

    /// <summary>
    /// The states and the acts are built on the same body, which the record then holds too.
    /// </summary>
    static Animal MakeTanuki(int id)
    {
        var body = new MonsterBody(id, new SKPoint(40, -50));
        return new(id, body, TanukiMotions.States(body)) { Acts = TanukiMotions.Acts(body) };
    }

    /// <summary>
    /// Looping clips have no key at their end, since they go on with the first one. The others
    /// close with an empty pose at full length, except "Dead", whose last key keeps the body flat.
    /// In "Walk" the legs at 0.45, half of 0.9, swing opposite to those at 0.
    /// </summary>
    static Animal MakeCat(MonsterBody cat) => new(Animals.Cat, cat,
    [
        cat.Act("Idle", 2.6f, loops: true)
            .At(0, "tail r-4").At(0.5f, "body h1.03; head y-1; tail r10").At(1.1f, "head r-3; tail r-8").At(1.7f, "body h1.03; head y-1; tail r14")
            .At(2.1f, "head r4; tail r2").Clip,
        cat.Act("Walk", 0.9f, loops: true)
            .At(0, "leg_front_near r-24; leg_back_near r20; leg_front_far r22; leg_back_far r-20; tail r6; head y1")
            .At(0.22f, "all y-3; tail r-4; head y-1")
            .At(0.45f, "leg_front_near r22; leg_back_near r-20; leg_front_far r-24; leg_back_far r20; tail r6; head y1")
            .At(0.67f, "all y-3; tail r-4; head y-1").Clip,
        cat.Act("Happy", 1)
            .At(0).At(0.12f, "body w1.05 h.9; head y5").At(0.3f, "all y-22 r-10; tail r30; head r-8; leg_front_near r-40; leg_front_far r-30")
            .At(0.5f, "body w1.06 h.9; head y5; tail r-10").At(0.7f, "head r-8; tail r24").At(1).Clip,
        cat.Act("Surprise", 0.7f)
            .At(0).At(0.08f, "all y-26; body h1.15; tail r-30 w1.2 h1.2; head y-8").At(0.25f, "body w1.06 h.88; head y6; tail r-24").At(0.7f).Clip,
        cat.Act("Angry", 1)
            .At(0).At(0.15f, "body h1.2; head y4 r14; tail r-34 w1.25 h1.25").At(0.8f, "body h1.2; head y4 r10; tail r-30 w1.25 h1.25").At(1).Clip,
        cat.Act("Damaged", 0.4f).At(0, "all x-10 r-10; tail r-20").At(0.4f).Clip,
        cat.Act("Dead", 0.6f).At(0).At(0.6f, "all y20 w1.1 h.4").Clip,
    ]);

    /// <summary>
    /// Uses part names of its own, such as wing and foot_near, so these poses don't fit the cat's
    /// body. "Walk" is a hop: both feet swing the same way while the whole body is off the ground.
    /// </summary>
    static Animal MakeBird(MonsterBody bird) => new(Animals.Bird, bird,
    [
        bird.Act("Idle", 2.2f, loops: true)
            .At(0).At(0.5f, "head r-10; tail r6").At(0.7f, "head r-10").At(1.1f, "head r14; body h1.03").At(1.5f, "head r14; tail r-6").At(1.7f, "wing r-8").Clip,
        bird.Act("Walk", 0.36f, loops: true)
            .At(0, "body h.92; head y2").At(0.1f, "all y-14 r-4; foot_near r30; foot_far r24; tail r-10; wing r-14").At(0.24f, "all y-10 r4; tail r8").Clip,
        bird.Act("Happy", 1)
            .At(0).At(0.1f, "body h.9").At(0.22f, "all y-26; wing r-70 h-1; tail r12").At(0.34f, "all y-30; wing r10").At(0.46f, "all y-22; wing r-70 h-1")
            .At(0.6f, "body h.9; head y2").At(1).Clip,
        bird.Act("Surprise", 0.6f).At(0).At(0.08f, "all y-30 r-12; wing r-80 h-1; head y-4").At(0.2f, "all y-24 r-6; wing r10").At(0.4f, "body h.88").At(0.6f).Clip,
        bird.Act("Angry", 0.9f).At(0).At(0.1f, "body w1.15 h1.15; head r16; wing r-30; tail r20").At(0.75f, "body w1.15 h1.15; head r10; wing r-24; tail r20").At(0.9f).Clip,
        bird.Act("Damaged", 0.4f).At(0, "all x-10 r-20; wing r-60").At(0.4f).Clip,
        bird.Act("Dead", 0.6f).At(0).At(0.6f, "all y16 w1.1 h.4").Clip,
    ]);
}
