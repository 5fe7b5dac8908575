/*
 * Runs one API call as a routine that the manager owns. The first MoveNext starts Steps, which
 * alternates Send with Accept or Settle until no retry is asked for, then closes the indicator and
 * calls onComplete. Send leaves its result in error and answer, which pick and feed the step after
 * it. Settle alone sets retry, which sends the loop round again.
 */
using System;
using System.Collections;
using Dravik;
using Dravik.Http;
using Engine;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A call to the web API, from the loading indicator to the last dialog.</summary>
public sealed class NetworkRequest<R> : IEnumerator where R : ProtoGenModelBase, new()
{
    const string MustUpdate = "アプリのバージョンアップが必要です\nストアから最新バージョンを\nダウンロードしてください";
    const string MayUpdate = "最新バージョンのアプリがあります\n\nストアでダウンロードしますか？";

    readonly ProtoGenApi<R> api;
    readonly Action<R>? onSuccess;
    readonly Action<ErrorBase>? onError;
    readonly Action? onComplete;
    Routine? routine;
    HttpError? error;
    R? answer;
    bool waiting;
    bool retry;

    internal NetworkRequest(ProtoGenApi<R> api, Action<R>? onSuccess, Action<ErrorBase>? onError, Action? onComplete)
    {
        this.api = api;
        this.onSuccess = onSuccess;
        this.onError = onError;
        this.onComplete = onComplete;
    }

    /// <summary>Null until the call has succeeded.</summary>
    public R? Response { get; private set; }

    /// <summary>It ended without a response, and the player knows.</summary>
    public bool Failed => routine is { Ended: true } && Response is null;

    object? IEnumerator.Current => routine;

    static NetworkManager Manager => NetworkManager.I;

    static INetworkUI? UI => NetworkManager.UI;

    /// <summary>The manager runs the call; whoever started it only waits.</summary>
    bool IEnumerator.MoveNext()
    {
        // Starts the call on the first step only; later steps just poll the same routine, so
        // waiting on never sends a second request.
        routine ??= Manager.Run(Steps());
        return routine.Waiting;
    }

    void IEnumerator.Reset() => throw new NotSupportedException();

    IEnumerator Steps()
    {
        UI?.OpenLoadUI();
        do
        {
            yield return Send();
            yield return error is null ? Accept() : Settle(error);
        }
        while (retry);

        UI?.CloseLoadUI();
        if (onComplete is not null)
            Manager.Tell(onComplete);
    }

    IEnumerator Send()
    {
        // Raised before the request goes out: a callback that came at once would otherwise be
        // overwritten, and the loop below would never end.
        waiting = true;
        // Repeat takes no callbacks, so a retry relies on those given with the first Request to
        // fill error and answer and to clear waiting.
        if (retry)
            Manager.Communicator.Repeat();
        else
            Manager.Communicator.Request(
                api, (failure, response) => (error, answer, waiting) = (failure, response, false), progress => UI?.ProgressLoadUI(progress));
        // Cleared only once it has picked the branch. Left set, a repeat that succeeds would be
        // sent again, since Accept doesn't touch it.
        retry = false;
        CrashReporter.SetAPIRequest(Manager.Communicator.GetURL(api));
        CrashReporter.SetAPIRequestStatus(true);
        while (waiting)
            yield return null;
        CrashReporter.SetAPIRequestStatus(false);
    }

    /// <summary>An answer counts only if this program is new enough, or the player wants to go on with it.</summary>
    IEnumerator Accept()
    {
        Manager.Communicator.DeleteAndCheckQueue();
        if (UI is { } ui && (api.AppForceUpdate || api.AppRecommendUpdate))
        {
            var update = new Choice();
            if (api.AppForceUpdate)
                ui.OpenDialog(MustUpdate, update.Yes);
            else
                ui.OpenDialog(MayUpdate, update.Yes, update.No);
            yield return update;
            if (update.IsYes)
            {
                Device.Store?.ShowGame();
                NetworkManager.RebootTitle?.Invoke();
                // Response stays null, so Failed becomes true; onSuccess, onError and the version
                // events are skipped, but Steps still runs onComplete.
                yield break;
            }
        }

        // Set ahead of the callbacks, so they can already read it.
        Response = answer;
        Manager.Tell(() => Manager.TellVersions(api));
        if (onSuccess is not null)
            Manager.Tell(() => onSuccess(answer!));
    }

    /// <summary>The call keeps its place in the queue until the player has given it up.</summary>
    IEnumerator Settle(HttpError failure)
    {
        // ForceTitle outranks the error's own type: a Close error with it set becomes Title, which
        // shows the OK dialog and then reboots.
        var action = failure.ForceTitle ? ErrorActionType.Title : failure.ErrorActionType;
        if (UI is { } ui)
        {
            var message = failure.GetErrorMessageForDialog();
            var other = failure.ErrorOtherAction is { OtherActionType: not ErrorOtherActionType.None } offered ? offered : null;
            var choice = new Choice();
            // The single button answers No, so retry is false and the call is given up below.
            if (action is ErrorActionType.Close or ErrorActionType.Title)
                ui.ErrorOkDialog(message, other, choice.No);
            else
                ui.ErrorRetryDialog(message, other, choice.Yes, choice.No);
            yield return choice;
            retry = choice.IsYes;
            if (retry)
                yield break;
        }

        Manager.Communicator.DeleteAndCheckQueue();
        if (onError is not null)
            Manager.Tell(() => onError(failure));
        // Also reached when the player cancels the retry of a RetryTitle error; a plain retryable
        // error ends without leaving the screen.
        if (UI is not null && action is (ErrorActionType.RetryTitle or ErrorActionType.Title))
            NetworkManager.RebootTitle?.Invoke();
    }

    /// <summary>The first answer to a dialog counts.</summary>
    sealed class Choice : IWaitable
    {
        bool? yes;

        public bool Waiting => yes is null;

        public bool IsYes => yes is true;

        public void Yes() => yes ??= true;

        public void No() => yes ??= false;
    }
}
