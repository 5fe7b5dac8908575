using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells who the other players in the field are. Where several stand on one spot, the player chooses.</summary>
public sealed class PanelSelectCharacters : PanelBase
{
    /// <summary>Around a finger, in field units.</summary>
    const float Reach = 1.5f;

    [Stored] public SelectCharactersView SelectCharactersView;

    PanelVisit<OtherUserProfile>? profile;

    /// <summary>Null while nobody's profile is shown.</summary>
    public OtherUserProfile? OtherUserProfileWindow => profile?.Panel;

    static bool IsFree => !LocalPlayer.IsInEvent && !CommonEventAction.IsPlayingEventOrTalk()
        && LocalPlayer.MainChara() is { CurrentStateType: not CharacterStateType.Fishing };

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <param name="targetPosition">In the field.</param>
    public void OpenSelectCharactersUI(IReadOnlyList<UserBase> users, Vector3 targetPosition)
    {
        if (users.Count == 1)
            OnClick(users[0]);
        SelectCharactersView.Show(users.Count > 1 ? users : [], targetPosition, OnClick);
    }

    /// <summary>Shows somebody's profile in place of the one that is open.</summary>
    public void OnClick(UserBase data)
    {
        if (!IsFree || OtherUserProfileWindow.Alive() is { } open && open.IsSameUser(data))
            return;
        CloseProfile();
        profile = OtherUserProfile.Show(data);
    }

    public void CloseProfile() => profile?.Cancel();

    protected override void OnFirstFrame()
    {
        if (InputManager.I.Detector is { } detector)
            detector.OnTapOtherPlayer += Tap;
    }

    protected override void OnDestroyed()
    {
        if (InputManager.IsValid && InputManager.I.Detector is { } detector)
            detector.OnTapOtherPlayer -= Tap;
        CloseProfile();
        base.OnDestroyed();
    }

    /// <summary>In a dungeon, friends say more about themselves only as long as the party waits in its lobby.</summary>
    void Tap(Vector2 screenPosition)
    {
        if (MmoManager.I.CurrentRoomType == RoomType.Dungeon)
        {
            GlobalDataManager.I.DungeonManager.TapOtherPlayer(screenPosition);
            return;
        }

        if (CameraManager.I.MainCamera == null)
            return;
        var place = CameraManager.I.MainCamera.MyCamera.ScreenToWorld(new Vector3(screenPosition, 0));
        var area = Rect.Around(place.AsVector2(), new Vector2(2 * Reach));
        UserBase[] touched =
        [
            .. UserManager.I.Users.Where(user => user != UserManager.I.MyUser && user.HasMainChara && area.Contains(user.MainChara.GetCenterPosition().AsVector2())),
        ];
        OpenSelectCharactersUI(touched, place with { Z = 0 });
    }
}
