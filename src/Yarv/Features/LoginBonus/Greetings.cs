using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// What awaits the player after a login, one thing after the other, each when he has time for it. One that fails doesn't keep the others from
/// him, and what he couldn't see to its end comes again.
/// </summary>
public static class Greetings
{
    static readonly (Func<bool> IsDue, Func<IEnumerator> Show)[] All =
    [
        (static () => GlobalDataManager.I.PolicyAgreement is { Agreement: false }, ConfirmChangePolicy),
        (static () => LoginBonusManager.I.HasLoginBonus, ShowLoginBonus),
        (static () => LoginLotteryManager.I.HasNews, static () => LoginLotteryManager.I.OpenPanel()),
        (static () => GlobalDataManager.I.PopupNewsURL.Count > 0, OpenPopupNews),
    ];

    static MyUser User => UserManager.I.MyUser;

    /// <param name="host">All ends with it.</param>
    public static IEnumerator Play(Component host)
    {
        foreach (var (isDue, show) in All)
        {
            if (!isDue())
                continue;
            while (CommonEventAction.IsPlayingEventOrTalk() || User.IsEvent || InputManager.I.IsLocked)
                yield return null;
            yield return host.Run(InPeace(host, show()));
        }
    }

    /// <summary>Neither the player's touches nor anybody in the field disturb it.</summary>
    static IEnumerator InPeace(Component host, IEnumerator greeting)
    {
        using var input = FieldInput.Lock(host);
        using var peace = User.HoldEvent(false);
        yield return greeting;
    }

    static IEnumerator ConfirmChangePolicy()
    {
        var policy = GlobalDataManager.I.PolicyAgreement!;
        var isAgreed = false;
        yield return UIManager.I.PreparePanel<PanelChangePolicy>(panel =>
        {
            panel.OnAgree = () => isAgreed = true;
            return panel.Setup(policy.Change);
        }).Attend();
        if (!isAgreed)
            yield break;
        var agreement = NetworkManager.Request(new PolicyAgreeApi());
        yield return agreement;
        policy.Agreement = !agreement.Failed;
    }

    static IEnumerator ShowLoginBonus()
    {
        yield return UIManager.I.PreparePanel<PanelLoginBonus>(static panel => panel.Setup()).Attend();
        LoginBonusManager.I.ClearLoginBonus();
    }

    static IEnumerator OpenPopupNews()
    {
        var pages = GlobalDataManager.I.PopupNewsURL;
        foreach (var url in pages.ToArray())
            yield return new WaitForCallback(done => UIManager.I.CreateWebPage(url, true, WebviewType.News, done));
        pages.Clear();
    }
}
