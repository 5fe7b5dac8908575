/*
 * Checks two rules that depend on the user's data: which places the tutorial still locks, and the
 * limits of money. Both work on the user model that the test puts into the UserManager.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class SchoolTests : ServiceTest
{
    public SchoolTests() : base("userId") => UserManager.CreateObject();

    /// <summary>
    /// The shop opens at exactly 140; at 254 the dormitory is still locked.
    /// </summary>
    [Theory]
    [InlineData(SchoolSceneState.Shop, 139, true)]
    [InlineData(SchoolSceneState.Shop, 140, false)]
    [InlineData(SchoolSceneState.Dormitory, 254, true)]
    public void Places_open_one_after_the_other(SchoolSceneState place, int tutorialStatus, bool locked)
    {
        UserManager.I.SetUserModels(new User { Id = 1, TutorialStatus = tutorialStatus });
        Assert.Equal(locked, SchoolSceneManager.IsLocked(place));
    }

    /// <summary>
    /// Amounts outside 0 to 9,999,999 are set to the nearer limit.
    /// </summary>
    [Theory]
    [InlineData(-5, 0)]
    [InlineData(12, 12)]
    [InlineData(99_999_999, 9_999_999)]
    public void Nobody_has_more_money_than_fits(int money, int kept)
    {
        UserManager.I.SetUserModels(new User { Id = 1 });
        UserManager.I.Money = money;
        Assert.Equal(kept, UserManager.I.Money);
    }
}
