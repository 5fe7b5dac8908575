using System;
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The game service's list of deeds. Whoever opens it signs in there, and the service learns what he has done.</summary>
public sealed class PanelSmartPhoneAchievement : PanelSmartPhoneBase
{
    [Stored] public AchievementRow[] Rows = [];

    [Stored] public Label Count;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        Run(Prepare(onComplete));
    }

    /// <summary>Without an answer, the list shows what the service knew before.</summary>
    IEnumerator Prepare(Action? onComplete)
    {
        GameService.SignIn();
        yield return NetworkManager.Request(
            new AchievementUnlockedListApi(), static answer => answer.UnlockedAchievemetIds.ForEach(GameService.UnlockAchievement));
        var done = 0;
        foreach (var row in Rows)
        {
            var isDone = GameService.HasAchievement(row.Achievement);
            row.Show(isDone);
            done += isDone ? 1 : 0;
        }

        Count.Text = $"{done} / {Rows.Length}";
        onComplete?.Invoke();
    }
}
