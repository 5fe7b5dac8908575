using Engine;

namespace Yarv;

/// <summary>Parts of the scene that depend on whom the player plays. It looks whenever it is enabled; of two rows that apply the later one counts.</summary>
public sealed class UserConditionDrawObject : Component
{
    [Stored] public UserConditionDrawObjectSetting[] Settings = [];

    protected override void OnEnabled()
    {
        if (LocalPlayer.MainChara() is not { } player)
            return;
        foreach (var setting in Settings)
            if (setting.InfluenceObject != null && setting.IsEqual == (player.DataSet.BaseCharacterId == setting.UserMainCharacterBaseId))
                setting.InfluenceObject!.Active = setting.IsDrawAgreement;
    }
}
