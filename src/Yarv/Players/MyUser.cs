/*
 * Keeps the player's own party and decides which of its characters is played. SetMainChara does
 * the exchange: Retire takes the pad and the sight from the former character and passes on its
 * place, then the new one is made visible and connected. OnFrame does the work of each frame, and
 * OnLateFrame stores the rectangle for comparison in the next one. Cleanup drops the party and all
 * that belongs to it.
 */
using System.Collections.Generic;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player in front of this screen, with the party. One character plays, the others wait out of sight.</summary>
[UpdateOrder(UpdateOrders.MyUser)]
public sealed partial class MyUser : UserBase
{
    readonly List<AbilityController> abilityControllers = new(4);

    /// <summary>That of the main character.</summary>
    public AbilityController? MainAbilityController { get; private set; }

    internal BattleMusic BattleMusic { get; } = new();

    public AbilityController? GetAbilityController(Character? chara) => AbilityController.Find(abilityControllers, chara);

    public int GetTotalCharacterLevel()
    {
        var sum = 0;
        foreach (var chara in Charas)
            sum += chara.Level;
        return sum;
    }

    /// <summary>Hands the pad, the place and the fight over to this character.</summary>
    public void SetMainChara(Character chara)
    {
        var former = MainChara;
        // Has to come before the newcomer is connected, because it gives up the former one's pad
        // events and place. The first character of a party has nobody to retire.
        if (former != null)
            Retire(former, chara);

        MainChara = chara;
        MainAbilityController = GetAbilityController(chara);
        if (chara.EquipController != null)
        {
            chara.EquipController!.SetActive(true);
            // Needed only for the first character; a later exchange just switches the equipment
            // on.
            if (former == null)
                chara.EquipController.UpdateEquipmentEffect();
        }

        chara.MySkinnedMeshRenderer!.Enabled = true;
        var controller = (UserAutoController)chara.Controller!;
        controller.AddDabpadEvents();
        chara.SetActiveSight(true);
        chara.EnchantController?.OnChangeMainChara(true);
        // An attack left over from an earlier turn must not go on by itself when the character
        // takes over.
        controller.FinishAutoAttack();
        chara.StateParam.Trigger.NormalAttack = false;
        OnChangeIsPinch(chara, IsPinch(chara));
        if (LocalPlayer.Hud() is { } hud)
            hud.UpdateBonusPlateList();
        InfoPc.SendMainCharaParam(chara);
    }

    public override void Cleanup()
    {
        // Goes first, since it cleans up the controllers through the party list and then empties
        // that list.
        base.Cleanup();
        BattleMusic.Stop();
        ResetReservedSelectChangeCharacter();
        // The balloon goes before the asset is released.
        if (ActionBalloon != null)
            Destroy(ActionBalloon.Object);
        ActionBalloon = null!;
        actionBalloonAsset?.Release();
        actionBalloonAsset = null;
        MainChara = null!;
        MainAbilityController = null;
        abilityControllers.Clear();
        hungers.Clear();
    }

    protected override void OnFrame()
    {
        UpdateEnchants();
        UpdateValidRect();
        FollowField();
        RetryChange();
    }

    /// <summary>Between its own step and this, a difference to the old rectangle tells the field that the view has moved.</summary>
    protected override void OnLateFrame() => ValidateRectIntOld = ValidateRectInt;

    static void Retire(Character former, Character next)
    {
        if (former.Controller is UserController controller)
            controller.RemoveDabpadEvents();
        former.StateParam.Reset();
        former.SetActiveSight(false);
        former.EnchantController?.OnChangeMainChara(false);
        former.SetState(CharacterStateType.Idle);
        // Copies the local position, so both characters need the same parent to stand in the same
        // place.
        next.Transform.LocalPosition = former.Transform.LocalPosition;
    }
}
