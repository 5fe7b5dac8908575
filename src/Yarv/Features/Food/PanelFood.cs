using System;
using Engine;

namespace Yarv;

/// <summary>What the player has to eat, for himself or somebody near. There is nothing to eat yet.</summary>
public sealed class PanelFood : DrawerPanel
{
    [Stored] public Gauge HpGauge;
    [Stored] public Gauge SpGauge;

    /// <summary>Shown while there is nothing to eat.</summary>
    [Stored] public SceneObject NoneText;

    protected override float ClosedY => -395;

    /// <summary>The character that is played gets hungry from now on.</summary>
    public void OnStartHungryGauge(Character chara)
    {
    }

    public void OnUpdateHp(int current, int max) => HpGauge.SetValue(current, max);

    public void OnUpdateSp(int current, int max) => SpGauge.SetValue(current, max);

    public void UpdateEnchantIcons()
    {
    }

    /// <summary>The room says whether somebody may eat.</summary>
    public void OnReceiveByOwn(int foodId, bool toUserIsOwn, bool success)
    {
    }

    /// <summary>Hands food to somebody else, who has it when the callback runs.</summary>
    public void DeliverItem(int foodId, UserBase from, UserBase to, Action? onComplete = null) => onComplete?.Invoke();

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        NoneText.Active = true;
        if (LocalPlayer.MainChara() is Human character)
        {
            OnUpdateHp(character.Hp, character.MaxHp);
            OnUpdateSp(character.Sp, character.MaxSp);
        }
    }
}
