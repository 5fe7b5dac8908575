using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>How friends come into the player's party: some are invited, to others he tells its number.</summary>
[Template("Dungeon/PanelFriendInvite")]
public sealed class PanelFriendInvite : PanelBase
{
    const double GrowTime = 0.25;
    const string TitleStr = "友達招待";
    const string FlavorStr = "ここで手に入る特別な番号を友達に伝えて、\n番号を入力してもらえば、\n手軽にパーティーに招待できる！";

    [Stored] public RectTransform RootContent;
    [Stored] public Label TitleText;
    [Stored] public Label FlavorText;
    [Stored] public Label NumberText;

    static string Number => GlobalDataManager.I.DungeonManager.PartyNumber.ToString("D5");

    /// <summary>Opens over the lobby, which takes no input meanwhile. It goes together with the lobby.</summary>
    public static IEnumerator OpenDialog(PanelBase lobby) => lobby.ShowPanel<PanelFriendInvite>().Attend();

    public void OnClickFriendButton() => PanelInviteFollowList.OpenDialog(this);

    public void OnClickClipboardButton()
    {
        Clipboard.Text = Number;
        UIManager.I.OpenDialog($" {Number} をコピーしました", DialogType.Yes);
    }

    public void OnClickClose() => OnPressBackKey();

    protected override void OnStartOpen()
    {
        RootContent.LocalScale = Vector3.Zero;
        (TitleText.Text, FlavorText.Text, NumberText.Text) = (TitleStr, FlavorStr, Number);
    }

    protected override Tween CreateOpenTween() => RootContent.ScaleTo(1, GrowTime).Ease(Ease.OutBack);

    protected override Tween CreateCloseTween() => RootContent.ScaleTo(0, GrowTime).Ease(Ease.InBack);
}
