/*
 * Checks the limit of other users in a field: 0 for a beginner in the field named by the master
 * data, 10 elsewhere or once enough lessons are done.
 */
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class BeginnerTests() : ServiceTest("is_limited_user_num", "userId")
{
    const int QuietField = 20;

    [Fact]
    public void Beginners_are_alone_in_quiet_fields_until_they_have_learned_enough_once()
    {
        MasterDataManager.CreateObject().MasterGeneralParamLists.Set(
        [
            new() { Id = 1, GroupId = (int)GeneralParamsGroupId.NeedTimeDecreaseHunger, Val = 1000 },
            new() { Id = 2, GroupId = (int)GeneralParamsGroupId.NoOtherUserField, Val = QuietField },
        ]);
        var players = UserManager.CreateObject();
        Assert.Equal((0, 10), (LimitAt(QuietField, 159), LimitAt(1, 159)));
        // The order matters: 160 lessons lift the limit, and the same UserManager must remember
        // that when the count is back at 0.
        Assert.Equal((10, 10), (LimitAt(QuietField, 160), LimitAt(QuietField, 0)));

        int LimitAt(int fieldId, int lessons)
        {
            players.SetUserModels(new User { Id = 1, TutorialStatus = lessons });
            players.OnSetField(fieldId);
            return players.CurrentLimitUserNum;
        }
    }
}
