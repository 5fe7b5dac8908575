using System.Linq;
using System.Numerics;

namespace Yarv.SampleWorld;

/// <summary>Somebody who lives in a field.</summary>
/// <param name="Number">In the table of people.</param>
/// <param name="Greeting">Said to who comes near; empty for nothing.</param>
/// <param name="Reach">How far around the place one can talk to it. Whoever roams does so within it, to the right of its place.</param>
/// <param name="Mind">0 for the common one, which stays where it is.</param>
sealed record Inhabitant(int Number, string Greeting, Vector2 Reach, int Mind = 0)
{
    static readonly Vector2 Chat = new(7, 3);
    static readonly Vector2 Ground = new(5.5f, 3);

    public static Inhabitant Of(int number) => Staff.All.FirstOrDefault(one => one.Id == number) is { } person
        ? new(number, person.Greeting, Chat)
        : new(number, "", Ground, Animals.IsPlayful(number) ? InhabitantContent.PlayingMind : InhabitantContent.RoamingMind);

    public NPCPointParams Told => new() { Person = Number, Greeting = Greeting, Reach = Reach, Mind = Mind };
}
