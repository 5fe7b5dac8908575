using System.Collections.Generic;
using System.Linq;

namespace Yarv.Tests;

/// <summary>A pupil among the monsters of the forest, who can't be hurt.</summary>
public sealed class CrowdTests : GameTest
{
    const int Seconds = 20;

    public CrowdTests() => StartPlace = (104, 312, 8);

    static IEnumerable<VistrelBehaviour> Minds =>
        CharacterManager.I.GetAliveCharaList(TeamID.Enemy).Select(static monster => monster.Get<VistrelBehaviour>()!)
            .Where(static mind => mind != null);

    /// <summary>So each blow can be seen and answered. Only who has waited for very long doesn't wait any longer.</summary>
    [Fact]
    public void Monsters_strike_one_after_another()
    {
        Register("ひなた");
        ArriveInField();
        UserManager.I.MyUser.MainChara.DefenseStateController.SetStateTimer(DefenseState.NoHit, float.MaxValue);
        Until(() => Minds.Any(static mind => mind.ActiveNode!.Name == "Attack"), "the first blow");
        HashSet<VistrelBehaviour> strikers = [];
        var together = 0;
        for (var frame = 0; frame < Seconds * 50; frame++)
        {
            Frame();
            var striking = Minds.Where(static mind => mind.ActiveNode!.Name == "Attack").ToArray();
            strikers.UnionWith(striking);
            together += striking.Length > 1 ? 1 : 0;
        }

        Assert.InRange(strikers.Count, 2, int.MaxValue);
        Assert.InRange(together, 0, Seconds * 50 / 5);      // one or two blows of those who have waited for too long
    }
}
