/*
 * Checks what GlobalDataManager takes from a school login: running events and their bonuses,
 * changes between two logins, and read news. The constructor links the master data from bonus
 * group to effect to info, which must be there before Login hands over a response. Banners end
 * relative to the test clock, so passing time and turning a frame ends an event.
 */
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class LoginTests : ServiceTest
{
    readonly GlobalDataManager data;

    public LoginTests() : base("informed_news", "readed_news", "OmbrPhoneWallPaperId")
    {
        TimeManager.CreateObject();
        data = GlobalDataManager.CreateObject();
        var masters = MasterDataManager.CreateObject();
        // Group 1 leads through effect 10 and info 20 to icon 30. Effect 99 of group 2 has no
        // master entry, so that group yields no bonus.
        masters.MasterBonusGroups.Set(
        [
            new() { Id = 1, EnchantEffectId = 10, EnchantEffectArg = 1500, Desc = "攻撃" },
            new() { Id = 2, EnchantEffectId = 99 },
        ]);
        masters.MasterEnchantEffects.Set([new() { Id = 10, InfoId = 20 }]);
        masters.MasterEnchantEffectInfos.Set([new() { Id = 20, IconId = 30 }]);
    }

    [Fact]
    public void The_first_running_event_with_bonuses_gives_them_until_its_end()
    {
        Login(Banner(1, hours: -1, chara: 5), Banner(2, hours: 3), Banner(3, hours: 1, chara: 6), Banner(4, hours: 2, chara: 7));

        // Banner 1 ended an hour ago but still counts as visible. Banner 2 is the first that runs,
        // though without bonuses, so these come from banner 3.
        Assert.Equal((2, 4), (data.GetBonusEventId(), data.VisibleBannerCount));
        var bonus = Assert.Single(data.CharaBonuses).Value;
        Assert.Equal((6, 3), (bonus.UserCharaId, bonus.EventId));
        // The argument is in ten-thousandths: 1500 becomes 0.15.
        Assert.Equal([new Bonus(10, 0.15f, "攻撃", 30)], bonus.Bonuses);

        // One second past the hour of banner 3; the frame lets the manager notice, and banner 4
        // takes over.
        Time.Pass(3601);
        Frame();
        Assert.Equal([7L], data.CharaBonuses.Keys);
    }

    /// <summary>
    /// Only the set of events counts: another order is no change, a new or missing event is.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 2 }, new[] { 2, 1 }, false)]
    [InlineData(new[] { 1, 2 }, new[] { 1, 3 }, true)]
    [InlineData(new[] { 1, 2 }, new[] { 1 }, true)]
    public void Two_logins_show_whether_events_have_changed(int[] before, int[] after, bool changed)
    {
        Login([.. before.Select(id => Banner(id, 1))]);
        // The first login has nothing to be compared with.
        Assert.False(data.IsCrossingEvent());

        Login([.. after.Select(id => Banner(id, 1))]);
        Assert.Equal(changed, data.IsCrossingEvent());
    }

    [Fact]
    public void News_are_new_until_the_player_has_seen_the_line_and_opened_them()
    {
        Login();
        Assert.Equal(0, Settings.Int("informed_news"));       // the line waits for a field
        Assert.False(data.IsReadedNews(data.NewsId));
        // Opening stores the news id of the login, 8, as the one read.
        data.OnOpenNews();
        Assert.True(data.IsReadedNews(data.NewsId));
        Assert.Equal(8, Settings.Int("readed_news"));
    }

    /// <summary>
    /// The unlocked character is named twice, so each login also has to cope with a duplicate.
    /// </summary>
    void Login(params BannerInfo[] banners) => data.OnReceiveSchoolLogin(new SchoolLoginApiResponse
    {
        MasterNewsId = 8,
        User = new User { TutorialStatus = 110 },
        UserSetting = new UserSetting(),
        UserUnlockPlayerCharacters = [3, 3],
        BannerInfoList = [.. banners],
    });

    static UserCharacterActiveBonusGroup Bonuses(long chara) => new() { UserCharaId = chara, ActiveBonusGroupIds = [1, 2] };

    BannerInfo Banner(int id, int hours, params long[] chara) => new()
    {
        BannerId = id,
        EventId = id,
        EndAt = Time.Clock.AddHours(hours),
        UserCharacterActiveBonusGroups = [.. chara.Select(Bonuses)],
    };
}
