using System.Numerics;

namespace Yarv.Tests;

/// <summary>The school yard is safe.</summary>
public sealed class EscapeTests : GameTest
{
    const int Hill = 102;

    /// <summary>The yard lies to its left.</summary>
    const float Border = 80;

    public EscapeTests() => StartPlace = (Hill, 60, 8);

    [Fact]
    public void Nobody_is_chased_into_the_school_yard()
    {
        Register("ひなた");
        ArriveInField();
        Until(static () => CommonEnemy is not null, "an enemy");
        var (enemy, player) = (CommonEnemy!, UserManager.I.MyUser.MainChara);
        var mind = (BattleAIController)enemy.Controller!;
        var sight = enemy.SpawnModel!.Range[2] / 200f * enemy.BaseScale;
        Place(enemy, Border + 1);
        Place(player, Border + 2);
        mind.SetTarget(player);
        Frames(2);
        Assert.Equal(player, mind.Target);

        Place(player, Border + 1 - sight * 1.3f);       // out of its sight, but not yet far enough for it to give up
        Frames(2);
        Assert.NotEqual(player, mind.Target);
        Assert.DoesNotContain(Logged, IsFault);
    }

    static void Place(Character chara, float x) => chara.Transform.Position = new Vector3(x, 8, chara.Transform.Position.Z);
}
