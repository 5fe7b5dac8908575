using System.Numerics;

namespace Yarv.Tests;

/// <summary>The end of the second chapter.</summary>
public sealed class PostmanTests : ParcelTest
{
    const int ParcelHill = 9115, Delivery = 10004, Postman = 2911;

    public PostmanTests() => StartAfter = 10003;

    [Fact]
    public void Whoever_has_beaten_the_postman_sees_the_evening_in_the_yard()
    {
        Enter(ParcelHill, Delivery);
        Player.Transform.Position = new Vector3(30, 5, 0);
        GoOn(static () => Find(Postman) is { Hp: > 0 } && !EventManager.I.IsPlayingVistrelEvent, "the postman");
        Beat(Postman, Delivery);
        Report();
        GoOn(static () => Quests.GetUserOpenQuest(Delivery) is null, "the end of the story");
        GoOn(static () => IsInField, "the field");
        Assert.DoesNotContain(Logged, IsFault);
    }
}
