/*
 * Follows what happens once a data update is detected: a question, a countdown after a no, then a
 * notice of the new login. Detect sets the player's tutorial status and reports the update; Pass
 * lets time go by.
 */
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class ResourceVersionTests : DialogTest
{
    const string Question = "データの更新があります\n更新しますか？\n(いいえを選択した場合5分後に自動で再ログインします)";
    const string Notice = "データ更新のため再ログインします";

    readonly ResourceVersion versions = ResourceVersion.I;

    public ResourceVersionTests()
    {
        AddDialogs();
        RoutineHost.CreateObject();
        UserManager.CreateObject();
        // The instance is shared, so what an earlier test left in it is cleared first.
        versions.Cleanup();
        versions.ActivateNotification();
    }

    [Fact]
    public void An_update_is_offered_and_comes_five_minutes_after_a_no()
    {
        Detect(tutorialStatus: 110);
        Assert.True(versions.ShowDialogIfNeeded());
        Assert.Equal([Question], Shown);

        Pass(400);
        Assert.Equal([Question], Shown);
        Top.ClickNO();
        Pass(150);
        versions.OnDetectUpdate();      // as each answer does
        // 150 and 149 make 299 seconds since the no, just under 300. The detection in between must
        // not restart the countdown, as two more seconds bring the notice.
        Pass(149);
        Assert.Empty(Shown);
        Assert.False(versions.ShowDialogIfNeeded());
        Pass(2);
        Assert.Equal([Notice], Shown);
    }

    [Fact]
    public void The_first_lessons_are_not_interrupted()
    {
        Detect(tutorialStatus: 109);
        Pass(301);
        Assert.False(versions.ShowForceReloginDialogIfUpdateAvailable());
        Assert.Empty(Shown);
    }

    void Detect(int tutorialStatus)
    {
        UserManager.I.SetUserModels(new User { Id = 1, TutorialStatus = tutorialStatus });
        versions.OnDetectUpdate();
    }
}
