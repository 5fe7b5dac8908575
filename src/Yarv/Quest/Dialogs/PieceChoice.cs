using System;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Which of several equal pieces of equipment the player gives away.</summary>
public sealed class PieceChoice : Component
{
    [Stored] public RectTransform ListParent;
    [Stored] public SceneObject OnceContentBase;

    /// <summary>Shown when the player has none.</summary>
    [Stored] public SceneObject OnceNoneItemAttend;

    readonly List<DeliverOnceContent> contents = [];
    Action<long>? onChosen;
    long before;
    long chosen;

    /// <summary>Nobody wears it, and the player hasn't locked it.</summary>
    public static bool IsFree(UserEquipment piece) => piece is { EquipedCharaId: <= 0, IsLock: 0 };

    /// <param name="present">The one that would go now; 0 for none.</param>
    /// <param name="takenIds">Those that go in any case, the present one among them.</param>
    /// <param name="onClose">Gets the chosen one.</param>
    public void Open(int equipmentId, long present, IReadOnlySet<long> takenIds, Action<long> onClose)
    {
        (before, chosen, onChosen) = (present, present, onClose);
        contents.ForEach(static content => Destroy(content.Object));
        contents.Clear();
        OnceContentBase.Active = false;
        foreach (var piece in GlobalDataManager.I.ItemManager.GetEquips(equipmentId))
        {
            var content = Instantiate(OnceContentBase, ListParent).Get<DeliverOnceContent>()!;
            content.Object.Active = true;
            content.SetUpContent(piece, StateOf(piece, takenIds), Choose);
            contents.Add(content);
        }

        OnceNoneItemAttend.Active = contents.Count == 0;
        Object.Active = true;
    }

    public void OnClickOKButton() => Close(chosen);

    public void OnClickReturnButton() => Close(before);

    DeliverOnceContent.State StateOf(UserEquipment piece, IReadOnlySet<long> takenIds)
    {
        if (!IsFree(piece))
            return DeliverOnceContent.State.Using;
        if (piece.Id == chosen)
            return DeliverOnceContent.State.MySelect;
        return takenIds.Contains(piece.Id) ? DeliverOnceContent.State.OtherSelect : DeliverOnceContent.State.None;
    }

    void Choose(DeliverOnceContent content)
    {
        foreach (var other in contents)
            if (other.PieceId == chosen)
                other.SetState(DeliverOnceContent.State.None);
        chosen = content.PieceId;
        content.SetState(DeliverOnceContent.State.MySelect);
    }

    void Close(long piece)
    {
        Object.Active = false;
        onChosen?.Invoke(piece);
    }
}
