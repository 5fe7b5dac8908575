namespace Yarv;

// How the party fares.
public sealed partial class MyUser
{
    /// <summary>Few hit points are left.</summary>
    public static bool IsPinch(Character? chara) => chara != null && chara.Hp > 0 && chara.StateParam.IsPinch;

    /// <summary>Shows the warning while the main character is in danger.</summary>
    public void OnChangeIsPinch(Character chara, bool isPinch)
    {
        if (chara == MainChara && LocalPlayer.Hud() is { } hud)
            hud.OpenCloseWarningLine(isPinch);
    }

    /// <summary>New titles make the whole party stronger.</summary>
    public void OnGetHonoraryTitle()
    {
        foreach (var chara in Charas)
        {
            chara.EnchantController?.SetupHonoraryTitles(GlobalDataManager.I.ItemManager.HonoraryTitleIds);
            chara.CalcCurrentStatus();
        }
    }
}
