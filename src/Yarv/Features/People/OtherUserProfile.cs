/*
 * Fills a small window with a nearby player's name, title, equipment and four values. The static
 * Show opens it and runs Setup, which reads the values through ShowStatus and then draws the
 * equipment through the private Show. ShowStatus leaves the upgrade levels in an array that Show
 * reads, so it has to run first. The values of another network player may not have arrived by
 * then; in that case OnFirstFrame starts AskAgain, which asks the room until they are there and
 * draws both parts again.
 */
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A small window about a player who is near: what his character wears, and how strong he is.</summary>
[Template("PanelOtherUserProfile")]
public sealed class OtherUserProfile : PanelBase
{
    const double GrowTime = 0.5;
    const double ShrinkTime = 0.2;

    /// <summary>Until the room has described the player.</summary>
    const double AskAgainTime = 1;

    /// <summary>
    /// Upper bound for a value whose limit has no row in the master data.
    /// </summary>
    const int HighestValue = 9999;
    /// <summary>
    /// Is also a mark: OnFirstFrame compares the HP text with it to learn whether the values are
    /// still missing.
    /// </summary>
    const string Unknown = "???";

    // Of what is worn for its looks.
    static readonly Color AvatarEquipmentNameColor = new Color32(217, 255, 250);
    static readonly Color AvatarEquipmentIconColor = new Color32(178, 255, 245);

    /// <summary>
    /// One index runs through these places, the names, icons, badges and levels, so all must keep
    /// the same order.
    /// </summary>
    static readonly EquipPositionType[] Places = [EquipPositionType.Weapon, EquipPositionType.Head, EquipPositionType.Body];

    /// <summary>
    /// In the order of StatusTexts and of the values given to Write, which pairs them by index.
    /// </summary>
    static readonly GeneralParamsGroupId[] Limits =
        [GeneralParamsGroupId.MaxHp, GeneralParamsGroupId.MaxSp, GeneralParamsGroupId.MaxAtk, GeneralParamsGroupId.MaxDef];

    [Stored] public RectTransform WindowTransform;
    [Stored] public CharacterIcon CharacterIcon;
    [Stored] public Label UserTitle;
    [Stored] public Label UserName;
    [Stored] public Image RankIcon;

    /// <summary>HP, SP, attack and defence.</summary>
    [Stored] public Label[] StatusTexts = [];

    /// <summary>Weapon, head and body.</summary>
    [Stored] public Label[] EquipNames = [];

    [Stored] public Image[] EquipIcons = [];
    [Stored] public UpgradeBadge[] UpgradeLevels = [];
    [Stored] public Label EquipSuperSkillName;

    /// <summary>Not shown with what is worn for its looks.</summary>
    [Stored] public SceneObject EquipSuperSkillRoot;

    /// <summary>What the button between both kinds of equipment leads to, while each is shown.</summary>
    [Stored] public SceneObject[] ChangeButtonLooks = [];

    [Stored] public YarvButton FollowButton;
    [Stored] public YarvButton UnfollowButton;

    readonly AssetHolder<Sprite> rankIconHolder = new();
    /// <summary>
    /// Upgrade levels by the index of Places, written by ShowStatus and read by Show.
    /// </summary>
    readonly int[] levels = new int[3];
    PanelVisit<PanelSmartPhoneProfile>? profile;
    UserBase? user;
    User? data;
    UserCharacter character = null!;
    /// <summary>
    /// Handed back to the rank icon's loader with each call, which returns the id to keep for the
    /// next.
    /// </summary>
    int prevRankIconId;
    EquipmentState nowState;

    /// <summary>0 while it shows nobody.</summary>
    public int UserId => data?.Id ?? 0;

    public static PanelVisit<OtherUserProfile> Show(UserBase user) =>
        UIManager.I.ShowPanel<OtherUserProfile>(panel => panel.Setup(user));

    public void Setup(UserBase shown)
    {
        // Nothing is stored before this check, so a window that closes here still has no user, and
        // UserId stays 0.
        if (shown == null || shown.UserModel is not { } model || shown.MainChara == null || shown.MainChara.DataSet.UserCharacter is not { } played)
        {
            CloseImmediate();
            return;
        }

        (user, data, character) = (shown, model, played);
        CharacterIcon.SetUp(character);
        (UserTitle.Text, UserName.Text) = (ProfileTexts.TitleOf(model.HonoraryTitleId), model.Name);
        EquipSuperSkillName.Text = ProfileTexts.NameOfSuperSkill(character);
        // Before Show, which draws the levels that this call fills in.
        ShowStatus();
        Show(EquipmentState.Battle);
        // For the player himself both buttons are hidden; for anybody else exactly one is shown,
        // to unfollow if he is followed already, or else to follow.
        var (isFollow, isOwn) = (UserManager.I.IsFollow(UserId), UserId == UserManager.I.MyUserModel?.Id);
        (FollowButton.Object.Active, UnfollowButton.Object.Active) = (!isFollow && !isOwn, isFollow && !isOwn);
    }

    /// <summary>
    /// The character counts too: a player who has changed to another one since the window opened is
    /// not the same, so his window can be opened anew.
    /// </summary>
    public bool IsSameUser(UserBase other) => data is not null && other != null && other.UserModel?.Id == UserId
        && other.MainChara != null && other.MainChara.DataSet.UserCharacter?.BaseCharaId == character.BaseCharaId;

    /// <summary>One change is enough for a visit.</summary>
    public void OnClickFollow()
    {
        var input = InputLocker.Hold(this);
        UserManager.I.FollowOrUnfollow(UserId, _ =>
        {
            // Released before the check below, so that input comes back even if the window went
            // away during the request.
            input.Dispose();
            if (this == null)
                return;
            FollowButton.SetEnable(false);
            UnfollowButton.SetEnable(false);
        });
    }

    /// <summary>The other kind of equipment, of what counts or of what is seen.</summary>
    public void OnClickToggleFashion() => Show(nowState == EquipmentState.Battle ? EquipmentState.Fashion : EquipmentState.Battle);

    /// <summary>
    /// Needs a Setup that went through, as data is null otherwise. Both input locks are handed over
    /// to the visit, which is kept so that closing this window can cancel it.
    /// </summary>
    public void OnClickOpenProfile() =>
        profile = PanelSmartPhoneProfile.OpenProfile(data!.ToStranger(), this).Hold(InputLocker.Hold(this)).Hold(InputManager.I.Lock(this));

    public void OnTouchClose() => Close();

    protected override void OnFirstFrame()
    {
        // A hidden HP value means that the room may not have answered yet. The player's own values
        // are computed here and need no asking.
        if (user is NetworkUser other && StatusTexts[0].Text == Unknown)
            Run(AskAgain(other));
    }

    /// <summary>It grows out of the player.</summary>
    protected override Tween CreateOpenTween()
    {
        var grown = new TweenSequence().Join(WindowTransform.ScaleTo(1, GrowTime).From(new(0, 0, 1)).Ease(Ease.OutBack));
        // The resting place has to be read before the window is moved to the player, since the
        // tween leads back to it.
        var place = WindowTransform.Position;
        // Without a point on the screen for the player, the window grows where it stands.
        if (user == null || !CameraManager.I.TryGet2DPosition(user.MainChara.GetBalloonPosition(), Vector3.Zero, out var origin))
            return grown;
        WindowTransform.Position = origin with { Z = place.Z };
        return grown.Join(WindowTransform.MoveTo(place, GrowTime).Ease(Ease.OutQuad));
    }

    protected override void OnStartClose(bool isAllClose) => profile?.Cancel();

    protected override Tween CreateCloseTween() => WindowTransform.ScaleTo(new Vector3(0, 0, 1), ShrinkTime);

    protected override void OnDestroyed()
    {
        rankIconHolder.Release();
        base.OnDestroyed();
    }

    /// <summary>Others are as the room describes them; the player's own values are known.</summary>
    void ShowStatus()
    {
        if (user is NetworkUser other)
        {
            // The results of both calls go unchecked: Write shows a value below 1 as unknown, and
            // AskAgain repeats the reading once the status is there.
            other.TryGetStatus(out var hp, out var sp, out var atk, out var def, out var rank);
            other.TryGetEquipmentLevels(out levels[0], out levels[1], out levels[2]);
            prevRankIconId = CharacterUtils.RankIcon.LoadAsync(rankIconHolder, RankIcon, rank, prevRankIconId);
            Write(hp, sp, atk, def);
            return;
        }

        Status.GetDisplayStatus(character, out var status);
        var own = status.BaseParams;
        Write(own.GetValue(BaseParamType.Hp), own.GetValue(BaseParamType.Sp), own.GetValue(BaseParamType.Atk), own.GetValue(BaseParamType.Def));
        prevRankIconId = CharacterUtils.RankIcon.LoadAsync(rankIconHolder, RankIcon, status, prevRankIconId);
        // Counts the equipment that is worn for battle; an empty place has level 0.
        for (var i = 0; i < Places.Length; i++)
            levels[i] = character.GetEquipment(Places[i], false) is { } piece ? EnchantUtils.GetTotalEnchantSlotLevel(piece) : 0;
    }

    /// <summary>What can't be true isn't told.</summary>
    void Write(params int[] values)
    {
        // With the fallback limit of 9999, 0 and 10000 become ???, while 1 and 9999 are written as
        // they are.
        for (var i = 0; i < values.Length; i++)
            StatusTexts[i].Text = values[i] < 1 || values[i] > (MasterDataManager.I.MasterGeneralParamLists.GetFirst(Limits[i])?.Val ?? HighestValue)
                ? Unknown : values[i].ToString();
    }

    IEnumerator AskAgain(NetworkUser other)
    {
        // Tries first and sends only on failure, then waits a second before the next try. It ends
        // when the status has come or the player is gone.
        while (other != null && !other.TryGetStatus(out _, out _, out _, out _, out _))
        {
            InfoPc.Send(MmoManager.I.MainRoom, UserId);
            yield return Wait.Seconds(AskAgainTime);
        }

        if (other == null)
            yield break;
        ShowStatus();
        // Draws the new levels in the kind of equipment now chosen, which may have been switched
        // while waiting.
        Show(nowState);
    }

    void Show(EquipmentState state)
    {
        nowState = state;
        var isFashion = state == EquipmentState.Fashion;
        for (var i = 0; i < Places.Length; i++)
        {
            EquipNames[i].Text = ProfileTexts.NameOf(character.GetEquipment(Places[i], isFashion));
            // Levels belong to battle equipment, so the badge gets 0 for what is worn for its
            // looks.
            UpgradeLevels[i].SetLevel(isFashion ? 0 : levels[i]);
            EquipNames[i].Colour = isFashion ? AvatarEquipmentNameColor : Color.White;
            EquipIcons[i].Colour = isFashion ? AvatarEquipmentIconColor : Color.White;
        }

        EquipSuperSkillRoot.Active = !isFashion;
        // The looks are picked by the number of the state, so the array must follow the order of
        // EquipmentState.
        for (var i = 0; i < ChangeButtonLooks.Length; i++)
            ChangeButtonLooks[i].Active = i == (int)state;
    }
}
