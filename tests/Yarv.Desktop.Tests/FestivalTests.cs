/*
 * Compares a pupil's damage ratio before and after he puts on a festival crown. The way leads from
 * the field to the party's place, through the fitting room and back into the field, where the
 * bonus must be in force and listed for its wearer alone.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>What is worn for the school festival helps in the field while the festival lasts.</summary>
public sealed class FestivalTests : GameTest
{
    const int Crown = 620000401;
    const string Bonus = "ダメージ +20%";

    public FestivalTests() => StartItems = [ItemIds.Amount(Crown)];

    static Character Pupil => UserManager.I.MyUser.MainChara;

    /// <summary>
    /// The pupil is measured against himself. The ratio is 1 without a bonus, and the crown's +20%
    /// makes it 1.2.
    /// </summary>
    static float Strength => Pupil.EnchantController.CalcKillerDamageRatio(Pupil, 0, 0);

    [Fact]
    public void A_crown_of_the_festival_makes_stronger()
    {
        Register("ひなた");
        ArriveInField();
        Assert.Equal(1, Strength);

        BattleSceneManager.I.OnClickMove(SchoolSceneState.PartyEdit, force: true);
        // The panel can be open while the screen is still fading, so both are awaited before the
        // fitting room is opened.
        Until(static () => UIManager.I.FindPanel<PanelParty>() is { IsOpened: true } && !ScreenTransitionManager.I.IsFading, "the party's place");
        PutOnCrown();
        Read(Bonus);
        UIManager.I.FindPanel<PanelEditCharacter>()!.OnClickReturn();
        Until(static () => UIManager.I.FindPanel<PanelEditCharacter>() == null, "the way back");
        UIManager.I.OnBackKey();
        // The way back asks for a confirmation, and only after it does he arrive in the field
        // again.
        Tap("はい");
        ArriveInField();

        Assert.Equal(1.2f, Strength, 0.001f);
        var (wearer, bonus) = Assert.Single(GlobalDataManager.I.CharaBonuses);
        Assert.Equal(Pupil.DataSet.UserCharacterId, wearer);
        Assert.Equal(Bonus, Assert.Single(bonus.Bonuses).Desc);
        Assert.DoesNotContain(Logged, IsFault);
    }

    static void PutOnCrown()
    {
        // The constant names the kind of crown, but the fitting room wants the Id of the piece he
        // owns. It must be in his bag already, which StartItems provides.
        var crown = GlobalDataManager.I.ItemManager.UserEquipments.Find(static piece => piece is { EquipmentId: Crown, IsFashion: false })!;
        PanelEditCharacter.Show(Pupil.DataSet.UserCharacter!, static _ => { }, EditState.Battle, PanelEditCharacter.TabType.Head, crown.Id);
        Until(static () => UIManager.I.FindPanel<PanelEditCharacter>() is { IsOpened: true, InputLocker.IsLocked: false }, "the fitting room");
    }
}
