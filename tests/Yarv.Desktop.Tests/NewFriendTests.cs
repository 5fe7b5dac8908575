/*
 * Opens the friends' list on the phone, then follows another player and a resident from it. The
 * player registered through TestClient has followed first, while the resident does so only in
 * return. For both, the arrow of mutual following must appear in the list without its being opened
 * again.
 */
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A player with the list of his friends open, while others begin to follow him.</summary>
public sealed class NewFriendTests : GameTest
{
    [Fact]
    public async Task Whoever_follows_back_stands_as_a_friend_at_once()
    {
        Register("ひなた");
        ArriveInField();
        var phone = BattleSceneManager.I.Panel!.PanelSmartPhone!;
        phone.OpenAppDirectly(SmartPhoneButtonFlag.Friend);
        Until(() => Sees("あなたを おうえんしている人") && !phone.IsOpeningOrClosingPhone(), "the list");

        using var friend = await TestClient.Register(LocalServers!, "そうた");
        await friend.Call(new FollowFollowApi { Param = { ToUserIds = [UserManager.I.MyUserModel!.Id] } });
        Tap("さがす");
        Tap("近くにいた人");
        foreach (var name in (string[])["そうた", "のりまき"])       // a resident follows back when he is followed
        {
            Tap(name);
            Tap("フォロー");
            Tap("とじる");
            Until(() => RowOf(name).MutualArrow!.ActiveInTree, name);
            UIManager.I.OnBackKey();
            Frames(60);
        }
    }

    static FriendListItem RowOf(string name)
    {
        List<FriendListItem> rows = [];
        UIManager.I.GetAll(Scope.Children, rows, activeOnly: true);
        // Single throws unless exactly one active row bears the name, so a row shown twice fails
        // too.
        return rows.Single(row => row.Data.Name == name);
    }
}
