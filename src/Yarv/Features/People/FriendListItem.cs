using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Another player in a list, and how he and the player stand to each other.</summary>
public class FriendListItem : Component
{
    const float StartPosX = 700;
    const double SlideTime = 0.2;
    const double SlideInterval = 0.1;

    /// <summary>Rows further down stand in their places at once.</summary>
    const int Sliding = 7;

    /// <summary>Slides in from the right.</summary>
    [Stored] public RectTransform Body;

    [Stored] public Label UserNameText;
    [Stored] public Label HonorTitleText;
    [Stored] public Label UserCommentText;
    [Stored] public CharacterIcon CharaButton;
    [Stored] public Label LastLoginText;

    /// <summary>The player follows him, is followed, or both. Lists of people who are all the same to him have no marks.</summary>
    [Stored] public SceneObject? FollowArrow;

    [Stored] public SceneObject? FollowerArrow;
    [Stored] public SceneObject? MutualArrow;

    Action<FriendListItem>? onClick;

    public UserFollow Data { get; private set; } = null!;

    public void Setup(UserFollow userData, Action<FriendListItem>? onClick)
    {
        (Data, this.onClick) = (userData, onClick);
        (UserNameText.Text, UserCommentText.Text) = (userData.Name, userData.AppealComment);
        HonorTitleText.Text = ProfileTexts.TitleOf(userData.HonoraryTitleId);
        LastLoginText.Text = ProfileTexts.DescribeLogin(TimeManager.I.UtcNow() - userData.LastLogin);
        CharaButton.SetUp(userData.ToCharacter());
        ShowRelation();
        Object.Active = true;
    }

    public void ShowRelation()
    {
        var (isFollow, isFollower) = (UserManager.I.IsFollow(Data.UserId), UserManager.I.IsFollower(Data.UserId));
        Show(FollowArrow, isFollow && !isFollower);
        Show(FollowerArrow, isFollower && !isFollow);
        Show(MutualArrow, isFollow && isFollower);
    }

    /// <param name="index">Its place from the top.</param>
    public void Open(int index)
    {
        Tween.Kill(Body);
        Body.AnchoredPosition = new(index < Sliding ? StartPosX : 0, 0);
        if (index < Sliding)
            Body.AnchorTo(Axis.X, 0, SlideTime).Delay(index * SlideInterval);
    }

    public void OnClickFriend() => onClick?.Invoke(this);

    static void Show(SceneObject? mark, bool isShown)
    {
        if (mark != null)
            mark.Active = isShown;
    }
}
