/*
 * Fills one row of the ranking list and reports a click on it with the user it shows. Setup can be
 * called again for another user, as it sets every part anew. ShowRank picks one of three ways to
 * write the rank: medal, number images or plain text.
 */
using System;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A place in the ranking.</summary>
public sealed class RankingListItem : Component
{
    const int Medals = 3;

    /// <summary>Lower ranks are written in small numbers.</summary>
    const int LastInPictures = 100;

    [Stored] public Image BgImage;

    /// <summary>For the first three ranks, and for all else.</summary>
    [Stored] public Sprite[] BgSprites = [];

    /// <summary>Over the paper of the player's own place.</summary>
    [Stored] public Color MyBgColor;

    [Stored] public Label Rank;
    [Stored] public Image RankImage;
    [Stored] public Sprite[] TopThreeSprite = [];
    [Stored] public NumberImages RankCountImages;
    [Stored] public EmblemIcon Emblem;
    [Stored] public Label UserName;
    [Stored] public CharacterIcon CharaIcon;
    [Stored] public Label Score;

    Action? onClick;

    public void Setup(RushRankUser user, Action<RushRankUser> onClick)
    {
        // Captures the user of this call, so a later Setup also replaces whom a click reports.
        this.onClick = () => onClick(user);
        // With no user model loaded the comparison is false, and no row counts as the player's
        // own.
        var isOwn = user.UserId == UserManager.I.MyUserModel?.Id;
        (UserName.Text, UserName.Colour) = (user.Name, isOwn ? new Color(0, 0, 1) : Color.Black);
        Score.Text = user.Point.ToString();
        ShowRank(user.Rank, isOwn);
        Emblem.Setup(user.Emblem);
        CharaIcon.Object.Active = MasterDataManager.I.MasterDataBaseCharas.Get(user.BaseCharaId) is not null;
        if (CharaIcon.Object.Active)
            CharaIcon.SetUp(user.ToCharacter());
    }

    public void OnClick() => onClick?.Invoke();

    void ShowRank(int rank, bool isOwn)
    {
        var isMedal = rank is >= 1 and <= Medals;
        // Rank 2 takes sprite 1; rank 4, and also 0, takes sprite 3, so four sprites are needed.
        BgImage.Sprite = BgSprites[isMedal ? rank - 1 : Medals];
        // The first three keep their paper untinted, even when the place is the player's own.
        BgImage.Colour = isOwn && rank > Medals ? MyBgColor : Color.White;
        RankImage.Object.Active = isMedal;
        if (isMedal)
            RankImage.Sprite = TopThreeSprite[rank - 1];
        // Rank 57 is shown in images and rank 101 as text; the images get 0 whenever they aren't
        // the ones to show the rank.
        RankCountImages.Show(rank is > Medals and <= LastInPictures ? rank : 0);
        Rank.Object.Active = rank > LastInPictures;
        Rank.Text = rank.ToString();
    }
}
