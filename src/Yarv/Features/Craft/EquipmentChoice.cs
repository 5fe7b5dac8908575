using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Has the player pick the pieces of equipment that are to be used up.</summary>
static class EquipmentChoice
{
    /// <param name="owner">Takes no input until the choice is over.</param>
    /// <param name="onChosen">Isn't called if the player thinks better of it.</param>
    public static IWaitable Ask(
        PanelBase owner, int equipmentId, int amount, IReadOnlyList<UserEquipment> pieces, IReadOnlyList<UserCharacter> characters,
        Action<List<long>> onChosen) => UIManager.I.PreparePanel<PanelEquipmentSelect>(picker => Prepare(picker, done => picker.Open(
        MessageManager.I.Get(MessageKey.MATERIAL_CHOICE), MessageManager.I.Get(MessageKey.MATERIAL_CHOICE_SELECT), amount, pieces,
        MasterDataManager.I.GetMasterDataEquipment(equipmentId)!, characters, onChosen, onCompleteOpen: done)), owner).Hold(owner.InputLocker.Hold(owner));

    static IEnumerator Prepare(PanelEquipmentSelect picker, Action<Action> open)
    {
        picker.Object.Active = true;
        yield return new WaitForCallback(open);
    }
}
