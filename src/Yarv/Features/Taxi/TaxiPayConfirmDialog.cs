/*
 * Fills a yes/no dialog with a landmark's name and one of two questions, shows it, and passes the
 * answer to the callbacks of the latest set-up; it doesn't hide itself on an answer.
 */
using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Asks whether to ride to a place. The question goes on from the place's name.</summary>
public sealed class TaxiPayConfirmDialog : Component
{
    [Stored] public Label LocationName;
    [Stored] public Label QuestionMessage;

    Action? onClickYes;
    Action? onClickNo;

    public void SetupForTaxi(MasterLandmark landmark, Action onYes, Action onNo) => Setup(landmark, "まで、タクシーで移動しますか？", onYes, onNo);

    public void SetupForMeeting(MasterLandmark landmark, Action onYes, Action onNo) => Setup(landmark, "まで、タクシーで合流しますか？", onYes, onNo);

    public void OnClickNo() => onClickNo?.Invoke();

    public void OnClickOk() => onClickYes?.Invoke();

    /// <summary>
    /// Swaps both callbacks along with the texts, so an answer can't reach an earlier caller.
    /// </summary>
    void Setup(MasterLandmark landmark, string question, Action onYes, Action onNo)
    {
        (LocationName.Text, QuestionMessage.Text, onClickYes, onClickNo) = (landmark.Name, question, onYes, onNo);
        Object.Active = true;
    }
}
