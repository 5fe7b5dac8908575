using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What a pupil puts on and becomes at school holds in the field.</summary>
public sealed class FittingTests : GameTest
{
    const int Crown = 620000401;
    const int Scissors = 603000101;
    const int Cutter = 102;
    const string Bonus = "ダメージ +20%";

    public FittingTests() => StartItems = [ItemIds.Amount(Crown), ItemIds.Amount(Scissors)];

    static Character Pupil => UserManager.I.MyUser.MainChara;

    static float Strength => Pupil.EnchantController.CalcKillerDamageRatio(Pupil, 0, 0);

    [Fact]
    public void A_crown_of_the_festival_makes_stronger()
    {
        GoToSchool();
        PutOn(Crown, PanelEditCharacter.TabType.Head);
        Read(Bonus);
        LeaveFitting();
        GoBack();

        Assert.Equal(1.2f, Strength, 0.001f);
        var (wearer, bonus) = Assert.Single(GlobalDataManager.I.CharaBonuses);
        Assert.Equal(Pupil.DataSet.UserCharacterId, wearer);
        Assert.Equal(Bonus, Assert.Single(bonus.Bonuses).Desc);
    }

    [Fact]
    public void A_new_job_goes_into_the_field_with_its_weapon()
    {
        GoToSchool();
        Open(0, PanelEditCharacter.TabType.Weapon).OnClickJobChange();
        Await<PanelChangeJob>().OnClickJobContent(Cutter);
        Await<PanelJobDetail>().OnClickChange();
        Until(static () => UIManager.I.FindPanel<PanelChangeJob>() == null, "the new job");
        LeaveFitting();
        PutOn(Scissors, PanelEditCharacter.TabType.Weapon);
        LeaveFitting();
        GoBack();

        Assert.Equal(WeaponType.LargeSword, Pupil.DataSet.UserCharacter.GetEquippedWeaponType());
    }

    void GoToSchool()
    {
        Register("ひなた");
        ArriveInField();
        Assert.Equal(1, Strength);
        BattleSceneManager.I.OnClickMove(SchoolSceneState.PartyEdit, force: true);
        Until(static () => UIManager.I.FindPanel<PanelParty>() is { IsOpened: true } && !ScreenTransitionManager.I.IsFading, "the party's place");
    }

    void GoBack()
    {
        UIManager.I.OnBackKey();
        Tap("はい");
        ArriveInField();
        Assert.DoesNotContain(Logged, IsFault);
    }

    static void PutOn(int id, PanelEditCharacter.TabType tab) =>
        Open(GlobalDataManager.I.ItemManager.UserEquipments.Find(piece => piece.EquipmentId == id && !piece.IsFashion)!.Id, tab);

    static PanelEditCharacter Open(long piece, PanelEditCharacter.TabType tab)
    {
        PanelEditCharacter.Show(Pupil.DataSet.UserCharacter!, static _ => { }, EditState.Battle, tab, piece);
        return Await<PanelEditCharacter>();
    }

    static T Await<T>() where T : PanelBase
    {
        Until(static () => UIManager.I.FindPanel<T>() is { IsOpened: true, InputLocker.IsLocked: false }, typeof(T).Name);
        return UIManager.I.FindPanel<T>()!;
    }

    static void LeaveFitting()
    {
        Await<PanelEditCharacter>().OnClickReturn();
        Until(static () => UIManager.I.FindPanel<PanelEditCharacter>() == null, "the way back");
    }
}
