/*
 * Swaps the player's strength for the rest room menu and back. SetRestRoom only starts the slides,
 * by setting what is wanted; CompleteRestRoom then ends them at once, so it has to come second.
 */
using Engine;

namespace Yarv;

// What a safe field shows in place of the player's strength.
public sealed partial class PanelBattle
{
    [Stored] public RestRoomMenu RestRoomMenu;

    /// <param name="immidiate">The player arrives there.</param>
    public void OnEnterRestRoom(bool immidiate = false)
    {
        SetRestRoom(true);
        if (immidiate)
            CompleteRestRoom();
        DeckMembers.OnEnterRestRoom();
    }

    public void OnExitRestRoom()
    {
        SetRestRoom(false);
        DeckMembers.OnExitRestRoom();
    }

    void SyncRestRoom()
    {
        // Without a stage the field counts as no rest room.
        SetRestRoom(StageManager.IsValid && StageManager.I.IsRestRoom());
        CompleteRestRoom();
    }

    void SetRestRoom(bool isRestRoom)
    {
        if (isRestRoom)
            RestRoomMenu.OnStartOpen();
        else
            RestRoomMenu.OnStartClose((float)CloseTime);
        TweenRestRoomMenu.IsWanted = isRestRoom;
        TweenPlayerStatus.IsWanted = !isRestRoom;
        // With no event banner buttons both of these are wanted outside a rest room too.
        TweenEventBanner.IsWanted = TweenBonusPlate.IsWanted = isRestRoom || eventBannerButton.Count == 0;
    }

    void CompleteRestRoom()
    {
        TweenRestRoomMenu.Complete();
        TweenPlayerStatus.Complete();
        TweenEventBanner.Complete();
        TweenBonusPlate.Complete();
    }
}
