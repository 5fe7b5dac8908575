using System;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A title in the tree. Its sign fills with colour as the player comes nearer to it.</summary>
public sealed class HonoraryTitleListItem : Component
{
    /// <summary>Seconds in which a line gets down by a row.</summary>
    public const double LineTime = 0.37;

    static readonly Color Neutral = new(0.74f, 0.74f, 0.74f);
    static readonly Color DarkNeutral = new(0.3f, 0.3f, 0.3f);

    /// <summary>The sign, in the colour of its column and in grey behind it.</summary>
    [Stored] public Image Icon;

    [Stored] public Image IconBase;
    [Stored] public Image BgPlate;
    [Stored] public Label NameText;
    [Stored] public Label ParamText;

    /// <summary>Leads to the next title of the column.</summary>
    [Stored] public Image Line;

    /// <summary>Runs down over it once both titles are earned.</summary>
    [Stored] public Image FillLine;

    [Stored] public Color ColumnColor;

    /// <summary>Plates for what is still to come, what is earned, and what the player works on.</summary>
    [Stored] public Sprite[] BackImages = [];

    readonly AssetHolder<Sprite> iconHolder = new();

    /// <summary>Null before the first set-up.</summary>
    public UserTitleMissionStatus? MyUserMissionStatus { get; private set; }

    public MasterHonoraryTitle? MyMasterHonoraryTitleData { get; private set; }

    /// <summary>Has to be earned first; null for the first of a column.</summary>
    public MasterHonoraryTitle? PrevMasterData { get; private set; }

    public void Setup(UserTitleMissionStatus status, UserTitleMissionStatus? before)
    {
        var masters = MasterDataManager.I.MasterHonoraryTitleList;
        (MyUserMissionStatus, MyMasterHonoraryTitleData) = (status, masters.Get(status.HonoraryTitleId));
        PrevMasterData = before is null ? null : masters.Get(before.HonoraryTitleId);
        if (MyMasterHonoraryTitleData is not { } title)
            return;
        var (isComplete, isDuring) = (PanelSmartPhoneHonoraryTitle.IsComplete(status), status.UserMissionGroup.Status == UserMissionStatus.During);
        NameText.Text = title.Name;
        ParamText.Text = $"+{(title.EnchantEffects is [{ } effect, ..] ? effect.EnchantEffectArg / 100f : 0):0.0}";
        ParamText.Colour = isComplete ? ColumnColor : DarkNeutral;
        BgPlate.Sprite = BackImages[isComplete ? 1 : isDuring ? 2 : 0];
        IconBase.Colour = Line.Colour = Neutral;
        Icon.Colour = isComplete || isDuring ? ColumnColor : Neutral;
        Icon.FillAmount = isComplete ? 1 : ShareOf(status, title);
        iconHolder.Load(
            AssetPath.HonoraryTitle.TypeIcon.Of(title.IconId),
            sign => Icon.Sprite = IconBase.Sprite = sign);
    }

    /// <param name="next">Null below the last title of the column.</param>
    /// <param name="from">When the column's line gets here, or has got here.</param>
    public void ShowLine(UserTitleMissionStatus? next, double from)
    {
        Tween.Kill(FillLine);
        Line.Object.Active = next is not null;
        FillLine.Object.Active = IsEarned(MyUserMissionStatus) && IsEarned(next);
        FillLine.FillAmount = from > Clock.Time ? 0 : 1;
        if (from > Clock.Time)
            FillLine.FillTo(1, LineTime).Delay(from - Clock.Time);
    }

    protected override void OnDestroyed()
    {
        iconHolder.Release();
        base.OnDestroyed();
    }

    static bool IsEarned(UserTitleMissionStatus? status) => status is not null && PanelSmartPhoneHonoraryTitle.IsComplete(status);

    /// <summary>In fifths, the last of which only an earned title has.</summary>
    static float ShareOf(UserTitleMissionStatus status, MasterHonoraryTitle title) =>
        title.MasterMissions is [{ NeedNum: > 0 } mission, ..] && status.UserMissionGroup.ChildUserMissions is [{ } own, ..]
            ? MathF.Ceiling(MathF.Min((float)own.Progress / mission.NeedNum, 1) * 4) / 5
            : 0;
}
