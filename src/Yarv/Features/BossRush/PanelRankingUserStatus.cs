/*
 * Shows a ranked player's name, title, emblem and party, with details of the character chosen.
 * Setup requests the party, builds the characters side by side and chooses the first place that is
 * taken. They stay hidden until the opening tween is done and StepIn brings them on. OnClickChara
 * marks a place and fills the details through ShowDetail. The close button lets the party step out
 * before the window closes, while the back key hides it at once.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A player of the ranking, with his party and what each of them wears.</summary>
[Template("BossRush/PanelRankingUserStatus")]
public sealed class PanelRankingUserStatus : PanelBase
{
    const double GrowTime = 0.25;
    const double InTime = 1;
    const double OutTime = 0.5;

    [Stored] public RectTransform DialogRoot;
    [Stored] public Label PlayerNameText;
    [Stored] public Label HonoraryTitleText;
    [Stored] public EmblemIcon Emblem;
    [Stored] public RankedCharacter[] Charas = [];

    /// <summary>What is told about the chosen one. Nothing of it is there without anybody.</summary>
    [Stored] public SceneObject DetailRoot;

    /// <summary>The chosen one's place in the party.</summary>
    [Stored] public Image RoleIcon;

    /// <summary>
    /// Indexed by the place in Charas, so it needs a sprite for each place.
    /// </summary>
    [Stored] public Sprite[] RoleSprites = [];
    [Stored] public CharacterBaseColor BaseColor;
    [Stored] public Label CharaName;
    [Stored] public CharacterIcon FaceIcon;
    [Stored] public Label GradeText;

    /// <summary>Names and growth of weapon, head and body.</summary>
    [Stored] public Label[] EquipTexts = [];

    /// <summary>
    /// Runs parallel to EquipTexts: 0 is the weapon, 1 the head, 2 the body.
    /// </summary>
    [Stored] public UpgradeBadge[] EquipGrades = [];
    [Stored] public Label AbilityText;

    /// <summary>Points at the chosen one.</summary>
    [Stored] public RectTransform SpikeImage;

    [Stored] public SceneObject FollowButton;
    [Stored] public SceneObject UnfollowButton;

    /// <summary>
    /// Set at the start of Setup; ShowFollow compares it with the player's own id, and the follow
    /// button sends it.
    /// </summary>
    int userId;

    /// <summary>Ends when all can step in. A party that can't be had leaves its places empty.</summary>
    public IEnumerator Setup(RushInfo season, RushRankUser user)
    {
        userId = user.UserId;
        (DialogRoot.LocalScale, MyCanvasGroup.Alpha, DetailRoot.Active) = (Vector3.Zero, 0, false);
        (PlayerNameText.Text, HonoraryTitleText.Text) = (user.Name, "");
        // Taken from what the game already knows, so the buttons are right even if the request
        // below fails.
        ShowFollow(UserManager.I.IsFollow(userId));
        // Waited for only at the end, so that the request needn't stand behind it.
        var emblem = Emblem.Setup(user.Emblem);
        var request = NetworkManager.Request(
            new RushUserDetailApi { Param = { UserId = userId, RushId = season.RushId, Season = season.Season } });
        yield return request;
        if (request.Response is not { } answer)
            yield break;

        HonoraryTitleText.Text = ProfileTexts.TitleOf(answer.HonoraryTitleId);
        // Zip stops at the shorter side: two characters for three places leave the third empty.
        // The list is filled at once, which starts all builds before the first is waited for, so
        // they overlap.
        List<Routine> builds = [.. (answer.Characters ?? []).Zip(Charas, (character, place) => Run(place.Setup(character)))];
        foreach (var build in builds)
            yield return build;
        yield return emblem;
        // IsTaken is true only after a successful build, so this has to follow the waits. If
        // nobody could be built, the details stay hidden.
        if (System.Array.Find(Charas, static place => place.IsTaken) is { } first)
            OnClickChara(first);
    }

    public void OnClickChara(RankedCharacter place)
    {
        // A taken place has been through Setup, so its Data and Character can be used below
        // without a check.
        if (!place.IsTaken)
            return;
        // The pointer moves sideways only and keeps its height.
        SpikeImage.Position = SpikeImage.Position with { X = place.CharacterPos.Position.X };
        foreach (var other in Charas)
            other.CharaBgBaseImage.Object.Active = other == place;
        ShowDetail(place.Data!, place.Character!, System.Array.IndexOf(Charas, place));
    }

    /// <summary>His party goes first.</summary>
    public void OnClickCloseButton() => Run(Leave());

    public void OnClickFollowButton() => UserManager.I.FollowOrUnfollow(userId, isFollow =>
    {
        // The answer may arrive after the window has been destroyed, and its buttons can't be
        // touched then.
        if (this != null)
            ShowFollow(isFollow);
    });

    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        // Nothing happens during the opening, or while StepIn or Leave holds the input.
        if (!IsOpened || InputLocker.IsLocked)
            return;
        // The characters don't shrink and fade with the dialog, so they are hidden before it
        // closes.
        foreach (var place in Charas)
            place.Disappear();
        Close();
    }

    protected override Tween CreateOpenTween() => Grow(1);

    protected override void OnCompleteOpenTween() => Run(StepIn());

    protected override Tween CreateCloseTween() => Grow(0);

    static string NameOf(int equipmentId) => PartyTopStatusWindow.GetEquipmentName(equipmentId);

    Tween Grow(float size) => new TweenSequence()
        .Append(DialogRoot.ScaleTo(size, GrowTime))
        .Join(MyCanvasGroup.FadeTo(size, GrowTime))
        .On(this);

    IEnumerator StepIn()
    {
        // Input stays locked for the whole second, so nobody can be sent out while still coming
        // in.
        using var input = InputLocker.Hold(this);
        foreach (var place in Charas)
            place.StepIn();
        yield return Wait.Seconds(InTime);
    }

    IEnumerator Leave()
    {
        // The lock covers the walk out and is given back before the window closes.
        using (InputLocker.Hold(this))
        {
            foreach (var place in Charas)
                place.StepOut();
            yield return Wait.Seconds(OutTime);
        }

        Close();
    }

    void ShowDetail(RushRankUserCharacter data, UserCharacter character, int index)
    {
        DetailRoot.Active = true;
        RoleIcon.Sprite = RoleSprites[index];
        // A character missing from the master data leaves the name blank.
        CharaName.Text = MasterDataManager.I.MasterDataBaseCharas.Get(data.BaseCharaId)?.RubyName ?? "";
        BaseColor.SetColor(data.BaseCharaId);
        FaceIcon.SetUp(character);
        GradeText.Text = data.Grade.ToString();
        (int Id, int Level)[] pieces =
            [(data.WeaponId, data.WeaponEnchantLevel), (data.HeadId, data.HeadEnchantLevel), (data.BodyId, data.BodyEnchantLevel)];
        // The order of the pieces sets the index into both arrays, each of which needs three
        // entries.
        for (var i = 0; i < pieces.Length; i++)
        {
            EquipTexts[i].Text = NameOf(pieces[i].Id);
            EquipGrades[i].SetLevel(pieces[i].Level);
        }

        // An unknown ability is shown with the name that equipment id 0 has.
        AbilityText.Text = MasterDataManager.I.MasterAbilities.Get(data.AbilityId)?.Name ?? NameOf(0);
    }

    void ShowFollow(bool isFollow)
    {
        // On the player's own entry both buttons are hidden; for others just one shows, depending
        // on whether he follows them.
        var isOwn = userId == UserManager.I.MyUserModel?.Id;
        (FollowButton.Active, UnfollowButton.Active) = (!isFollow && !isOwn, isFollow && !isOwn);
    }
}
