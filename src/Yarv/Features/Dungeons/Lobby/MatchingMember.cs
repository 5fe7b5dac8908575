using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>One place of a party's lobby, taken or free.</summary>
public sealed class MatchingMember : Component
{
    [Stored] public RectTransform NoEntryRoot;
    [Stored] public SceneObject FreeInfo;
    [Stored] public SceneObject AwaitedInfo;
    [Stored] public RectTransform EntryRoot;
    [Stored] public CharacterIcon CharacterIcon;
    [Stored] public Image RankIcon;
    [Stored] public Label UserName;

    readonly AssetHolder<Sprite> rankIconHolder = new();
    int prevRankIconId;
    int currentRank;
    UserBase? currentUser;
    int currentUserId;
    int currentBaseCharaId;

    /// <summary>Somebody has this place and isn't here: the party doesn't set out without him.</summary>
    public bool IsAwaited
    {
        set => (FreeInfo.Active, AwaitedInfo.Active) = (!value, value);
    }

    /// <summary>Told of the player whose place was touched.</summary>
    public Action<UserBase>? OnClickUser { get; set; }

    public void OnClick()
    {
        if (currentUser != null)
            OnClickUser?.Invoke(currentUser!);
    }

    /// <param name="user">Null for a free place. Whoever hasn't got his character yet counts as nobody.</param>
    public void UpdateInfoIfNeeded(UserBase? user)
    {
        if (user == null || user.MainChara == null || user.MainChara.DataSet.UserCharacter is not { } character)
        {
            SetNoEntryInfo();
            return;
        }

        if (currentUser == null || user.UserModel?.Id != currentUserId || character.BaseCharaId != currentBaseCharaId)
        {
            (currentUser, currentUserId, currentBaseCharaId, currentRank) = (user, user.UserModel?.Id ?? 0, character.BaseCharaId, -1);
            Show(isTaken: true);
            CharacterIcon.SetUp(character);
            UserName.Text = user.UserModel?.Name ?? "";
        }

        UpdateRank(user, character);
    }

    public void SetNoEntryInfo()
    {
        if (currentBaseCharaId == 0)
            return;
        (currentUser, currentBaseCharaId) = (null, 0);
        Show(isTaken: false);
    }

    protected override void OnDestroyed() => rankIconHolder.Release();

    void Show(bool isTaken) => (NoEntryRoot.Object.Active, EntryRoot.Object.Active) = (!isTaken, isTaken);

    /// <summary>A friend's rank comes later than he does.</summary>
    void UpdateRank(UserBase user, WebAPI.Model.UserCharacter character)
    {
        var rank = 0;
        if (user is NetworkUser friend)
            friend.TryGetStatus(out _, out _, out _, out _, out rank);
        if (rank == currentRank)
            return;
        currentRank = rank;
        prevRankIconId = user is NetworkUser
            ? CharacterUtils.RankIcon.LoadAsync(rankIconHolder, RankIcon, rank, prevRankIconId)
            : CharacterUtils.RankIcon.LoadAsync(rankIconHolder, RankIcon, character, prevRankIconId);
    }
}
