/*
 * Checks when the camera presents an enemy that a quest wants. AskFor adds a quest for the kind of
 * enemy already found on the hill, and IsPresenting tells from the character camera whether the
 * presentation runs. One test follows it from beginning to end, the other starts a fight first and
 * expects none.
 */
using System.Numerics;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>The first enemy that a quest wants is presented to the player.</summary>
public sealed class SightingTests : GameTest
{
    const int Quest = 99_000_001;
    const int Hill = 102;

    public SightingTests() => StartPlace = (Hill, 60, 8);

    /// <summary>
    /// False as well while there is no character camera yet.
    /// </summary>
    static bool IsPresenting => CameraManager.I.CachedCharacterCamera is { IsZoomingEvent: true };

    [Fact]
    public void A_wanted_enemy_is_presented_once_and_gives_the_view_back()
    {
        Register("ひなた");
        ArriveInField();
        Until(static () => CommonEnemy is not null, "an enemy");
        var view = CameraManager.I.MainCamera!.MyCamera;
        // The mask is kept from before the presentation, which changes it, to prove later that the
        // view was given back.
        var (mask, target) = (view.Mask, CommonEnemy!);
        AskFor(target);
        UserManager.I.MyUser.MainChara.Transform.Position = target.Transform.Position + new Vector3(2, 0, 0);        // between two lessons

        Until(static () => IsPresenting, "the presentation");
        // For this moment the camera draws the overlay layer and nothing else.
        Until(() => view.Mask == 1 << LayerID.Overlay, "the print");
        Until(static () => UIManager.I.IsPlayingLogo, "the logo");
        Until(static () => !IsPresenting && IsInField, "the field");
        Assert.Equal((mask, false, false), (view.Mask, InputManager.I.IsLocked, UserManager.I.MyUser.IsEvent));
        // The quest is still open and the enemy may still be near, so a second presentation would
        // have time to show.
        Frames(200);
        Assert.False(IsPresenting);
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void Nobody_is_presented_to_who_strikes_already()
    {
        Register("ひなた");
        ArriveInField();
        Until(static () => CommonEnemy is not null, "an enemy");
        var (player, target) = (UserManager.I.MyUser.MainChara, CommonEnemy!);
        Until(() =>
        {
            // Repeated in each round, since the enemy may move away before the tap becomes a blow.
            player.Transform.Position = target.Transform.Position + new Vector3(1, 0.2f, 0);
            Tap(new Vector2(Screen.Width / 3, Screen.Height / 6));
            return player.CurrentStateType == CharacterStateType.NormalAttack && player.Controller is UserAutoController { IsFighting: true };
        }, "a blow");
        // Asked for only now, when the fight is on; earlier, the presentation could come before
        // the first blow.
        AskFor(target);
        Frames(60);
        Assert.False(IsPresenting);
    }

    static void AskFor(Character target)
    {
        var quests = GlobalDataManager.I.QuestManager;
        // The quest's master record and the player's own share one id. The wanted kind is read
        // from the target.
        quests.UpdateMasterOpenQuest(new MasterOpenQuest
        {
            Id = Quest, TargetParams = [new() { TargetType = TargetType.Enemy, TargetValue = target.SpawnModel!.EnemyId, TargetNum = 3 }],
        });
        quests.AddQuest(new UserOpenQuest { QuestId = Quest, QuestState = QuestState.Questing, QuestProgress = [3] });
    }
}
