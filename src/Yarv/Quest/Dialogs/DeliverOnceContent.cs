using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A piece of equipment that the player could give away.</summary>
public sealed class DeliverOnceContent : Component
{
    [Stored] public RectTransform IconRoot;
    [Stored] public Label ItemName;
    [Stored] public SceneObject MaskObj;
    [Stored] public SceneObject ToggleSelectObject;
    [Stored] public Label StateText;

    Action<DeliverOnceContent>? clickAction;
    State state;

    public enum State
    {
        None = 0,

        /// <summary>It goes for the place that is being filled.</summary>
        MySelect = 1,

        /// <summary>It goes for another place.</summary>
        OtherSelect = 2,

        /// <summary>Somebody wears it, or the player has locked it.</summary>
        Using = 3,
    }

    public long PieceId { get; private set; }

    public void SetUpContent(UserEquipment piece, State first, Action<DeliverOnceContent> onClick)
    {
        (PieceId, clickAction) = (piece.Id, onClick);
        IconButton.CreateIcon(IconRoot, icon => icon.SetUpIcon(piece));
        ItemName.Text = MessageManager.I.GetItemName(piece.EquipmentId, 1);
        StateText.Text = first == State.Using && piece.EquipedCharaId <= 0 ? "ロック中" : first == State.Using ? "装備中" : "選択中";
        SetState(first);
    }

    public void SetState(State next)
    {
        state = next;
        MaskObj.Active = StateText.Object.Active = next is State.OtherSelect or State.Using;
        ToggleSelectObject.Active = next is State.MySelect or State.OtherSelect;
    }

    public void OnClickContent()
    {
        if (state == State.None)
            clickAction?.Invoke(this);
    }
}
