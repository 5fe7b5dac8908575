/*
 * Keeps a party member's icon within the edge of the view and turns its cursor towards him.
 * SetupUser names the member; each call of Follow then projects his character onto the interface,
 * holds the icon within bounds and refreshes strength and distance. Reset forgets him and hides
 * the icon until Follow can place it again.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Another player of the party at the edge of the view: face, strength, and how far he is in which direction.</summary>
public sealed class TeamMemberIcon : Component
{
    [Stored] public Image HpGauge;
    [Stored] public Image DeadMask;
    [Stored] public RawImage Icon;

    /// <summary>Points at him.</summary>
    [Stored] public RectTransform Cursor;

    [Stored] public Label LengthText;

    /// <summary>All that shows only while he is out of view.</summary>
    [Stored] public AlphaGroup Marks;

    UserBase? owner;
    Character? targetChara;
    /// <summary>
    /// No rounded length is negative, so -1 makes the first distance get written.
    /// </summary>
    int shownLength = -1;

    public void SetupUser(UserBase user) => owner = user;

    public void Reset()
    {
        (owner, targetChara) = (null, null);
        Object.Active = false;
    }

    /// <summary>Shows the member's profile.</summary>
    public void OnClick()
    {
        if (owner != null)
            UIManager.I.ShowOtherUserProfile(owner);
    }

    /// <param name="positions">Where the icon may stand, around the middle.</param>
    /// <returns>Whether it is shown.</returns>
    internal bool Follow(Rect positions, Rect view)
    {
        if (owner == null || owner.MainChara == null)
            return false;
        // Compared by reference: the face is asked for once per character object, and again when
        // the owner's character is replaced or after Reset.
        if (!ReferenceEquals(owner.MainChara, targetChara))
            SetupFace(owner.MainChara);
        if (!CameraManager.I.TryGet2DPosition(targetChara!.GetBalloonPosition(), Vector3.Zero, out var place))
            return false;
        Object.Active = true;
        // Set in the world first, so that LocalPosition then gives the same place in the
        // coordinates of the two rectangles.
        Transform.Position = place;
        var wanted = Transform.LocalPosition;
        var isSeen = view.Contains(new Vector2(wanted.X, wanted.Y));
        var stands = NaviCursor.Keep(wanted, positions);
        Transform.LocalPosition = stands;
        (Marks.Alpha, Marks.BlocksPointer) = (isSeen ? 0 : 1, !isSeen);
        // In view the object stays active with transparent marks; cursor, gauge and distance keep
        // their last values.
        if (isSeen)
            return false;
        Cursor.LocalAngles = new Vector3(0, 0, Rotations.AngleOf((wanted - stands).AsVector2()) + 180);
        HpGauge.FillAmount = (float)targetChara.Hp / targetChara.MaxHp;
        DeadMask.Object.Active = targetChara.IsDead();
        ShowLength();
        return true;
    }

    void SetupFace(Character chara)
    {
        targetChara = chara;
        chara.SetupFaceIconTexture(() =>
        {
            // The texture may arrive after the icon was destroyed, reset or given another
            // character; then it is ignored.
            if (this != null && ReferenceEquals(targetChara, chara))
                Icon.Texture = chara.GetFaceIcon(true);
        });
    }

    void ShowLength()
    {
        if (LocalPlayer.MainChara() is not { } player)
            return;
        var way = targetChara!.Transform.Position - player.Transform.Position;
        // Height counts but depth doesn't. Halves round to the even number: a way of (1.5, 2) is
        // 2.5 long and shows as 2.
        var length = (int)MathF.Round(new Vector2(way.X, way.Y).Length());
        if (length == shownLength)
            return;
        shownLength = length;
        LengthText.Text = ImageTargetCursor.GetLengthText(length);
    }
}
