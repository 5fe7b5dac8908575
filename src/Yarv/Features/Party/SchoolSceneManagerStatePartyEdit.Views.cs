using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Between the whole party, one member, and the screens that lie beyond.
public sealed partial class SchoolSceneManagerStatePartyEdit
{
    const float MoveTime = 0.25f;
    const int FirstLesson = 10001004;

    static readonly int FrameIn = Crc32.Of("FrameIn");
    static readonly int FrameOut = Crc32.Of("FrameOut");

    /// <summary>Brings the camera to a member, and the others out of its view.</summary>
    /// <returns>False for an empty place.</returns>
    public bool ChangeCharaFocus(int id, bool isImmediate)
    {
        if (id < 0 || id >= members.Length || !members[id].IsTaken)
            return false;
        if (panel!.IsOpened)
            panel.Close();
        var duration = isImmediate ? 0 : MoveTime;
        members[id].Appear(0);
        MoveCamera(members[id].Human!.Transform.Position, members[id].FocusSize, duration);
        foreach (var other in members.Where(other => other != members[id]))
            other.Disappear(duration);
        return true;
    }

    /// <summary>Back to the whole party.</summary>
    public void ReturnBackDefaultScene()
    {
        MoveCamera(Middle, ViewSize, MoveTime);
        foreach (var member in members)
            member.Appear();
        panel!.Open();
    }

    /// <summary>The screen that was opened for a member has gone. Who has changed there shows it, and the member's window is there again.</summary>
    /// <param name="newUserCharacters">Those that the screen has saved.</param>
    public void OnReturnBackEditCharacter(int clickedId, IReadOnlyCollection<UserCharacter>? newUserCharacters) =>
        Run(ReturnFromScreen(clickedId, newUserCharacters ?? []));

    /// <summary>The members go over to the screen of the decks.</summary>
    public void OnClickDeckEdit()
    {
        if (Owner.IsChangePossible)
            Run(EditDeck());
    }

    IEnumerator EditDeck()
    {
        var menu = UIManager.I.PanelGlobalMenu!;
        using var moves = Owner.MoveLocker.Hold(this);
        using var input = panel!.InputLocker.Hold(this);
        menu.Close();
        panel.Close();
        foreach (var member in members)
            member.Play(FrameOut);
        yield return Wait.Seconds(MoveTime);
        yield return PanelDeck.Show([.. members.Select(static member => member.Human)]).Attend();

        var request = NetworkManager.Request(new DeckCurrentApi());
        yield return request;
        var party = request.Response is { } answer
            ? answer.UserDeck.DeckCharas.Select(slot => answer.UserCharacters.Find(character => character.Id == slot.UserCharaId))
            : members.Select(static member => member.Record);
        yield return UpdateAtReturnbackFromDeckEdit([.. party.Concat(new UserCharacter?[PartyMember.Count]).Take(PartyMember.Count)]);
        menu.Open();
        panel.Open();
    }

    /// <summary>Fills the stage with another party.</summary>
    IEnumerator UpdateAtReturnbackFromDeckEdit(IReadOnlyList<UserCharacter?> party)
    {
        isDeckUpdate = true;
        try
        {
            foreach (var member in members)
                member.Disappear(0);
            yield return SetupCharacters(party);
            foreach (var member in members)
                member.Play(FrameIn);
        }
        finally
        {
            isDeckUpdate = false;
        }
    }

    void MoveCamera(Vector3 place, float size, float duration)
    {
        Tween.Kill(cameraTarget!);
        cameraTarget!.Transform.MoveTo(place, duration).On(cameraTarget);
        mainCamera!.UpdateScreenSize(size, duration, Ease.OutQuad);
        if (duration > 0)
            return;
        cameraTarget.Transform.Position = place;
        mainCamera.MoveForceTargetPos();
    }

    /// <summary>A piece may have come from another member, who changes too. The window opens after the last of them.</summary>
    IEnumerator ReturnFromScreen(int clickedId, IReadOnlyCollection<UserCharacter> saved)
    {
        using var input = panel!.InputLocker.Hold(this);
        List<Routine> changes = [];
        foreach (var member in members)
            if (member.Record is { } before && saved.LastOrDefault(record => record.Id == before.Id) is { } after && CharacterUtils.IsNeedChangeModel(before, after))
                changes.Add(Run(member.Dress(after)));
        foreach (var change in changes)
            yield return change;
        if (ChangeCharaFocus(clickedId, true))
            panel.OnCompleteClickChara(clickedId);
    }

    /// <summary>A newcomer is led to the equipment at once, and back to the field afterwards.</summary>
    IEnumerator StartForTutorial()
    {
        if (!EventManager.I.IsFirstLookParty)
            yield break;
        var screen = panel!.OpenEditScreen(members[0].Record!, static _ => { });
        yield return screen.AttendOpening();
        while (screen.Panel.Alive() is { IsOpened: true, InputLocker.IsLocked: true })
            yield return null;      // he may be on his way out already
        if (screen.Panel.Alive() is { IsOpened: true })
            EventManager.I.PlayEvent(FirstLesson, doCharaFade: false);
        Run(ReturnAfter(screen));
    }

    IEnumerator ReturnAfter(IWaitable screen)
    {
        yield return screen;
        do
            yield return null;
        while (ScreenTransitionManager.I.IsFading);
        Owner.OnClickMove(SchoolSceneState.Schoolyard);
    }
}
