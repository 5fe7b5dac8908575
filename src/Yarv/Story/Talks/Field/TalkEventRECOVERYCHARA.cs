namespace Yarv;

/// <summary>The whole party is well again, at the latest at the end of the talk.</summary>
public sealed class TalkEventRECOVERYCHARA : TalkStep
{
    public override void Release() => Do();

    protected override void Do()
    {
        if (LocalPlayer.User() is not { } user)
            return;
        foreach (var chara in user.Charas)
            if (!chara.IsDead())
                chara.Heal(new HealData(chara.MaxHp, null, isDrawFont: true) { HasHealEffect = false });
    }
}
